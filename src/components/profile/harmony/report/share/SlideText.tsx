import { StyleSheet, Text, View } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { slideFont } from './canvas';
import type { SlideLook } from './slideLooks';

type Props = { look: SlideLook; title: string; text: string; lines: number };

/** A text of the report as a slide's middle, cut where it would get too long. */
export const SlideText = ({ look, title, text, lines }: Props) => (
  <View style={[styles.area, { gap: look.gap }]}>
    <Text style={[styles.title, look.title]}>{title}</Text>
    <Text numberOfLines={lines} style={[styles.text, look.text]}>
      {text}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  area: { flex: 1, justifyContent: 'center' },
  title: { ...slideFont, textAlign: 'center', color: Colors.VVText1 },
  text: { ...slideFont, textAlign: 'center', color: Colors.VVText2 },
});
