import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** What the phone's own edges cover of the window. */
export const useSafeArea: () => { top: number; bottom: number } = useSafeAreaInsets;
