import { useStore } from './store';

/** How far the phone's own bars and corners reach into the window. */
export const useSafeArea = () =>
  useStore(({ temporaryAppState }) => temporaryAppState.safeAreaInsets);
