import { useMemo, useRef } from 'react';
import { StatusBar, StyleSheet, type View } from 'react-native';
import { TransitionView } from '@/platform/screen/TransitionView';
import { useSafeArea } from '@/store/useSafeArea';
import { VVStyle } from '../VVStyle';
import { CoverableLayer } from './CoverableLayer';
import { DoubleTapShield } from './DoubleTapShield';
import type { ModalEntry } from './modalStack';
import { CHILD_ANIM_DURATION, LAYOUT_ANIM_DURATION, MODAL_ANIM_DURATION } from './motion';
import { dismissTopModal } from './openModals';
import { useLayerFocus } from './useLayerFocus';

type Props = {
  entry: ModalEntry;
  /** True only for the top modal. */
  isEnabled: boolean;
  /** The first modal appears with its surroundings; a later one waits until the one below has faded. */
  ignoreDelay: boolean;
  /** All modals fade as one, each staying as visible as it is. */
  isHostClosing: boolean;
};

/** One modal of the stack. Its body keeps its state while others cover it. */
export function GlobalModalChildWrapper({ entry, isEnabled, ignoreDelay, isHostClosing }: Props) {
  const { Component, fullScreen = false, focus, isLeaving, label } = entry;
  const { top, bottom } = useSafeArea();
  const layer = useRef<View>(null);
  const margin = VVStyle.responsiveSize(20);
  const body = useMemo(() => <Component />, [Component]);
  const pause = isEnabled && !ignoreDelay ? CHILD_ANIM_DURATION + LAYOUT_ANIM_DURATION : 0;

  useLayerFocus(layer, focus, isLeaving);

  return (
    <TransitionView
      pose={{ opacity: isEnabled ? 1 : 0 }}
      from={{ opacity: 0 }}
      duration={isLeaving ? MODAL_ANIM_DURATION : CHILD_ANIM_DURATION}
      delay={isHostClosing ? MODAL_ANIM_DURATION : pause}
      pointerEvents={isEnabled ? 'box-none' : 'none'}
      style={StyleSheet.absoluteFill}
    >
      {!fullScreen && !isLeaving && <StatusBar barStyle="light-content" />}
      <CoverableLayer
        ref={layer}
        isCovered={!isEnabled}
        role="dialog"
        aria-modal
        aria-label={label}
        tabIndex={-1}
        onAccessibilityEscape={dismissTopModal}
        pointerEvents="box-none"
        style={[
          styles.layer,
          !fullScreen && {
            paddingHorizontal: margin,
            paddingTop: top + margin,
            paddingBottom: bottom + margin,
          },
        ]}
      >
        {body}
        {isEnabled && <DoubleTapShield />}
      </CoverableLayer>
    </TransitionView>
  );
}

const styles = StyleSheet.create({
  layer: {
    width: '100%',
    height: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    outlineWidth: 0,
  },
});
