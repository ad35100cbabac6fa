import { useCallback, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { VVStyle } from '@/components/user-interface/VVStyle';

/** So far down the buttons on the photo have scrolled away, and the header offers to write. */
const farDown = 0.7 * VVStyle.deviceHeight;

export function useHeaderState() {
  const [headerState, setHeaderState] = useState<'normal' | 'message'>('normal');
  const onScroll = useCallback(
    ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
      setHeaderState(nativeEvent.contentOffset.y > farDown ? 'message' : 'normal'),
    [],
  );
  return { headerState, onScroll };
}
