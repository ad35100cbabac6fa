/*
 * Puts a title and a text into the middle of a slide and limits the text to the lines that fit.
 * The height comes from a layout measurement; until then ShareSlide is told that the slide isn't
 * laid out.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { clamp } from '@/components/user-interface/clamp';
import { slideFont } from './canvas';
import { ShareSlide, type SlideProps } from './ShareSlide';
import type { SlideLook } from './slideLooks';

type Props = SlideProps & { look: SlideLook; title: string; text: string; lines: number };

/** A slide with a text of the report, cut where it would get too long or has no more room. */
export function SlideText({ look, title, text, lines, ...slide }: Props) {
  const [height, setHeight] = useState(0);
  // Counts whole lines below a title of one line: with the detailed look and a height of 1200,
  // (1200 - 45 - 30) / 45 = 25, fewer than the 27 allowed there.
  const room = Math.floor((height - look.title.lineHeight - look.gap) / look.text.lineHeight);
  return (
    <ShareSlide {...slide} look={look} isLaidOut={height > 0}>
      <View
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        style={[styles.area, { gap: look.gap }]}
      >
        <Text style={[styles.title, look.title]}>{title}</Text>
        <Text numberOfLines={clamp(lines, 1, room)} style={[styles.text, look.text]}>
          {text}
        </Text>
      </View>
    </ShareSlide>
  );
}

/**
 * The area fills the middle whatever the text's length, so cutting the text doesn't change the
 * measured height.
 */
const styles = StyleSheet.create({
  area: { flex: 1, justifyContent: 'center' },
  title: { ...slideFont, textAlign: 'center', color: Colors.VVText1 },
  text: { ...slideFont, textAlign: 'center', color: Colors.VVText2 },
});
