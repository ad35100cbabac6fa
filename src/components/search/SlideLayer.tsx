import { type ReactNode, useEffect, useRef } from 'react';
import { StyleSheet, type View } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { CoverableLayer } from '@/components/user-interface/modals/CoverableLayer';
import { DoubleTapShield } from '@/components/user-interface/modals/DoubleTapShield';
import { ARRIVING } from '@/components/user-interface/modals/motion';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { rememberFocus } from '@/platform/screen/layerFocus';
import { TransitionView } from '@/platform/screen/TransitionView';
import { SLIDE_DURATION } from './useSlide';

type Props = { isOpen: boolean; testID: string; children: ReactNode };

const away = { opacity: 1, translateX: VVStyle.deviceWidth };

/** A page over the page, which comes in from the right and goes back there. */
export function SlideLayer({ isOpen, testID, children }: Props) {
  const layer = useRef<View>(null);
  useEffect(() => {
    if (!isOpen) return;
    const focus = rememberFocus();
    if (layer.current) focus.moveTo(layer.current);
    return focus.giveBack;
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
        <CoverableLayer ref={layer} isCovered={!isOpen} tabIndex={-1} style={styles.content}>
          {children}
        </CoverableLayer>
      </TransitionView>
      <DoubleTapShield key={isOpen ? 'coming' : 'going'} />
    </>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, backgroundColor: Colors.White },
  content: { flex: 1, outlineWidth: 0 },
});
