/*
 * Slides its children in over the page and out again as `isOpen` changes. The children stay
 * mounted after closing; they are only moved one window width to the right and covered. Focus
 * follows the same flag: it enters the layer on opening and goes back on closing.
 */
import { type ReactNode, useEffect, useRef } from 'react';
import { StyleSheet, type View } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { CoverableLayer } from '@/components/user-interface/modals/CoverableLayer';
import { DoubleTapShield } from '@/components/user-interface/modals/DoubleTapShield';
import { ARRIVING } from '@/components/user-interface/modals/motion';
import { rememberFocus } from '@/platform/screen/layerFocus';
import { TransitionView } from '@/platform/screen/TransitionView';
import { useWindowWidth } from '@/platform/screen/useWindowWidth';
import { SLIDE_DURATION } from './useSlide';

type Props = { isOpen: boolean; testID: string; children: ReactNode };

/** A page over the page, which comes in from the right and goes back there. */
export function SlideLayer({ isOpen, testID, children }: Props) {
  const layer = useRef<View>(null);
  // On a phone that is unfolded it would reach into the page again.
  const away = { opacity: 1, translateX: useWindowWidth() };
  // The cleanup runs when `isOpen` turns false and also when the layer is unmounted while open, so
  // the focus is given back either way. `moveTo` needs the layer to accept focus, hence its
  // `tabIndex` of -1, which keeps it out of the tab order.
  useEffect(() => {
    if (!isOpen) return;
    const focus = rememberFocus();
    if (layer.current) focus.moveTo(layer.current);
    return focus.giveBack;
  }, [isOpen]);
  // The shield's key changes with the direction, so a fresh one is mounted for each slide.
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
