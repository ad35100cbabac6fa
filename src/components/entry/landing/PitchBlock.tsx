/*
 * Draws a titled, centred column of numbered points on a grey band. The component holds no state:
 * it maps a fixed list of localisation keys to views and looks the texts up while rendering. Sizes
 * are worked out once, when the module loads, and the shared entry look supplies the base of the
 * column and text styles.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { entryLook } from '../look/entryLook';

/**
 * Pairs of a subtitle key and the key of the text below it. Their order is the numbering on
 * screen: index 0 is shown as 1, index 2 as 3. Subtitles must stay distinct, because they are also
 * the React keys.
 */
const points = [
  ['home_subtitle_1', 'home_text_1'],
  ['home_subtitle_2', 'home_text_2'],
  ['home_subtitle_3', 'home_text_3'],
] as const;

/** What the service does for its members, in three points. */
export function PitchBlock() {
  return (
    <View style={styles.block}>
      <View style={styles.column}>
        <Text accessibilityRole="header" style={styles.title}>
          {Language('home_title_1')}
        </Text>
        {points.map(([subtitle, text], index) => (
          <View key={subtitle} style={styles.point}>
            <View style={styles.head}>
              <View style={styles.disc}>
                <Text style={styles.number}>{index + 1}</Text>
              </View>
              <Text style={styles.subtitle}>{Language(subtitle)}</Text>
            </View>
            <Text style={styles.text}>{Language(text).trim()}</Text>
          </View>
        ))}
      </View>
    </View>
  );
}

/**
 * Serves as width and height, and half of it as the corner radius, which makes the border a
 * circle.
 */
const disc = VVStyle.responsiveSize(32);

/**
 * Shared entry styles are spread first, so that the values written after them win. `flexShrink`
 * lets a long subtitle wrap beside its disc instead of running out of the row.
 */
const styles = StyleSheet.create({
  block: { backgroundColor: Colors.BackgroundGrey },
  column: {
    ...entryLook.column,
    paddingHorizontal: VVStyle.responsiveSize(24),
    paddingVertical: VVStyle.responsiveSize(48),
    gap: VVStyle.responsiveSize(36),
  },
  title: {
    textAlign: 'center',
    fontSize: VVStyle.responsiveSize(22),
    lineHeight: VVStyle.responsiveSize(32),
    color: Colors.BrandBackgroundColor,
    ...VVStyle.fontWeights.fontSemiBold,
  },
  point: { gap: VVStyle.responsiveSize(12) },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: VVStyle.responsiveSize(12),
  },
  disc: {
    width: disc,
    height: disc,
    borderRadius: disc / 2,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderColor: Colors.BrandBackgroundColor,
  },
  number: {
    fontSize: VVStyle.responsiveSize(15),
    lineHeight: VVStyle.responsiveSize(22),
    color: Colors.BrandBackgroundColor,
    ...VVStyle.fontWeights.fontSemiBold,
  },
  subtitle: {
    flexShrink: 1,
    fontSize: VVStyle.responsiveSize(15),
    lineHeight: VVStyle.responsiveSize(22),
    letterSpacing: 0.6,
    color: Colors.VVText1,
    ...VVStyle.fontWeights.fontSemiBold,
  },
  text: { ...entryLook.text, lineHeight: VVStyle.responsiveSize(24), textAlign: 'center' },
});
