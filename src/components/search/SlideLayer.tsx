import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { CoverableLayer } from '@/components/user-interface/modals/CoverableLayer';
import { ARRIVING } from '@/components/user-interface/modals/motion';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { TransitionView } from '@/platform/screen/TransitionView';
import { SLIDE_DURATION } from './useSlide';

type Props = { isOpen: boolean; testID: string; children: ReactNode };

const away = { opacity: 1, translateX: VVStyle.deviceWidth };

/** A page over the page, which comes in from the right and goes back there. */
export function SlideLayer({ isOpen, testID, children }: Props) {
  const [wasOpen, setWasOpen] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setWasOpen(isOpen), SLIDE_DURATION);
    return () => clearTimeout(timer);
  }, [isOpen]);
  return (
    <>
      <TransitionView
        testID={testID}
        pose={isOpen ? { opacity: 1, translateX: 0 } : away}
        from={away}
        duration={SLIDE_DURATION}
        curve={ARRIVING}
        style={styles.layer}
      >
        <CoverableLayer isCovered={!isOpen} style={styles.content}>
          {children}
        </CoverableLayer>
      </TransitionView>
      {/* While it moves, the second tap of a double tap would reach what has just come under the finger. */}
      {isOpen !== wasOpen && <View style={StyleSheet.absoluteFill} />}
    </>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, backgroundColor: Colors.White },
  content: { flex: 1 },
});
