/*
 * Shows a slide of full canvas size shrunk into a frame of whatever size the layout gives. The
 * slide keeps its own measures; only a transform makes it smaller.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { canvasSize, fitting, type Size } from './canvas';

type Props = { borderColor: string; children: ReactNode };

/** A frame in which a slide is seen whole. */
export function PersonalityReportShareContainer({ borderColor, children }: Props) {
  // With no size yet the scale is 0, so the slide stays unseen until the frame has been measured.
  const [inner, setInner] = useState<Size>({ width: 0, height: 0 });
  // Scaling works around the centre, so the canvas is centred at full size first. An inner size of
  // 270 by 480 gives left -405, top -720 and scale 0.25.
  const place = {
    left: (inner.width - canvasSize.width) / 2,
    top: (inner.height - canvasSize.height) / 2,
    transform: [{ scale: fitting(canvasSize, inner) }],
  };
  // The measured size includes the border of 1 on either side, hence the 2.
  return (
    <View
      onLayout={({ nativeEvent: { layout } }) =>
        setInner({ width: layout.width - 2, height: layout.height - 2 })
      }
      style={[styles.frame, { borderColor }]}
    >
      <View style={[styles.canvas, place]}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    flex: 1,
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: VVStyle.responsiveSize(14),
    backgroundColor: Colors.White,
  },
  canvas: { position: 'absolute', ...canvasSize },
});
