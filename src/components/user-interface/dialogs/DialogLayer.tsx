/*
 * Lays a dialog's content over a shade that covers the whole area, and moves both in and out with
 * the same timing. While the dialog is open, a tap on the shade, the system's back and the
 * accessibility escape all lead to onDismiss. Once isLeaving is set, taps and back are no longer
 * answered here and the fade out runs; DialogHost unmounts the layer afterwards.
 */
import { type ReactNode, type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { LayerFocus } from '@/platform/screen/layerFocus';
import { onSystemBack } from '@/platform/screen/systemBack';
import { type Pose, TransitionView } from '@/platform/screen/TransitionView';
import { Colors } from '../Colors';
import { CoverableLayer } from '../modals/CoverableLayer';
import { DoubleTapShield } from '../modals/DoubleTapShield';
import { ARRIVING } from '../modals/motion';
import { TapOutsideArea } from '../modals/TapOutsideArea';
import { useLayerFocus } from '../modals/useLayerFocus';

/** Milliseconds. */
export const dialogFadeDuration = 180;
const glide = { duration: dialogFadeDuration, curve: ARRIVING };

export type DialogPlace = {
  focus: LayerFocus;
  /** Answered, and on its way out. */
  isLeaving: boolean;
};
type Props = DialogPlace & {
  children: ReactNode;
  role: 'alertdialog' | 'menu';
  label: string;
  /** A tap beside the dialog or the system's back; absent when only its buttons answer it. */
  onDismiss?: () => void;
  /** Where the dialog comes from, and goes to. */
  awayPose: Pose;
  atBottom?: boolean;
  ref?: Ref<View>;
};

/** The dimmed layer that a dialog lies on. Until it is answered, nothing below can be reached. */
export function DialogLayer({
  children,
  focus,
  isLeaving,
  role,
  label,
  onDismiss,
  awayPose,
  atBottom = false,
  ref,
}: Props) {
  const layer = useRef<View>(null);
  // The layer needs its own ref for useLayerFocus, so the caller's ref is given the same view
  // through this handle.
  useImperativeHandle<View | null, View | null>(ref, () => layer.current);

  useLayerFocus(layer, focus, isLeaving);

  // Callers such as AlertBox pass a new function at each drawing. The ref lets the back listener
  // call the latest one without being registered again every time.
  const dismiss = useRef(onDismiss);
  useEffect(() => {
    dismiss.current = onDismiss;
  }, [onDismiss]);
  useEffect(() => {
    // A leaving dialog gives up its back listener at once, so a press during the fade can't answer
    // it a second time.
    if (isLeaving) return;
    return onSystemBack(() => {
      dismiss.current?.();
      // True is returned even when there is no onDismiss: a dialog that only its buttons answer
      // treats the press as handled too.
      return true;
    });
  }, [isLeaving]);

  // The shade and the content are siblings, so the content can glide while the shade merely fades.
  // The content covers the whole area, and box-none lets taps beside the dialog fall through to
  // TapOutsideArea beneath it.
  return (
    <View style={StyleSheet.absoluteFill}>
      <TransitionView
        {...glide}
        pose={{ opacity: isLeaving ? 0 : 1 }}
        from={{ opacity: 0 }}
        style={[StyleSheet.absoluteFill, styles.shade]}
      >
        <TapOutsideArea onPress={() => !isLeaving && onDismiss?.()} />
      </TransitionView>
      <CoverableLayer
        ref={layer}
        isCovered={isLeaving}
        role={role}
        aria-modal
        aria-label={label}
        tabIndex={-1}
        onAccessibilityEscape={onDismiss}
        pointerEvents={isLeaving ? 'none' : 'box-none'}
        style={styles.layer}
      >
        <TransitionView
          {...glide}
          pose={isLeaving ? awayPose : { opacity: 1, translateY: 0 }}
          from={awayPose}
          pointerEvents="box-none"
          style={[styles.place, atBottom && styles.bottom]}
        >
          {children}
        </TransitionView>
      </CoverableLayer>
      {!isLeaving && <DoubleTapShield />}
    </View>
  );
}

const styles = StyleSheet.create({
  shade: { backgroundColor: `${Colors.Black}80` },
  layer: { flex: 1, outlineWidth: 0 },
  place: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  bottom: { justifyContent: 'flex-end' },
});
