import { useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { VVStyle } from '@/components/user-interface/VVStyle';

/** The header offers to write once the buttons on the photo have scrolled away. */
export function useHeaderState() {
  const [headerState, setHeaderState] = useState<'normal' | 'message'>('normal');
  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    setHeaderState(nativeEvent.contentOffset.y > 0.7 * VVStyle.deviceHeight ? 'message' : 'normal');
  return { headerState, onScroll };
}
