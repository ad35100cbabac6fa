import { View } from 'react-native';
import { useSafeArea } from '@/store/useSafeArea';

/** Keeps the end of a page clear of the phone's edge. */
export function BottomSpace() {
  const { bottom: height } = useSafeArea();
  return <View style={{ height }} />;
}
