import { View } from 'react-native';
import { useStore } from '@/store/store';

/** Keeps the end of a page clear of the phone's edge. */
export function BottomSpace() {
  const height = useStore(({ temporaryAppState }) => temporaryAppState.safeAreaInsets.bottom);
  return <View style={{ height }} />;
}
