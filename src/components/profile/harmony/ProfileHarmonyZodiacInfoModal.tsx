/*
 * Explains the zodiac's terms in a column of grey boxes, followed by a line and a general note.
 * The sun and the moon have an icon, while Venus and Mars share one box without. All words come
 * from Language, and nothing here has state or closes the sheet around it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { IconZodiacMoon, IconZodiacSun } from '@/components/icons/Icons';
import { Colors } from '@/components/user-interface/Colors';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';

/**
 * Without an icon the title simply moves to the start of its row.
 */
type BoxProps = { icon?: ReactNode; title: string; text: string };
/**
 * Adds the colon itself, so a title that already ended in one would show two.
 */
const Box = ({ icon, title, text }: BoxProps) => (
  <View style={styles.box}>
    <View style={styles.head}>
      {icon}
      <Text style={styles.title}>{title}:</Text>
    </View>
    <Text style={styles.text}>{text}</Text>
  </View>
);

/**
 * One size for both icons, so the two titles begin at the same distance from the edge.
 */
const iconSize = VVStyle.responsiveSize(20);

/** What the signs on the zodiac page stand for. */
export const ProfileHarmonyZodiacInfoModal = () => (
  <View testID="zodiac_info" style={styles.content}>
    <Box
      icon={<IconZodiacSun size={iconSize} />}
      title={Language('zodiac_sun')}
      text={Language('zodiac_sun_description')}
    />
    <Box
      icon={<IconZodiacMoon size={iconSize} />}
      title={Language('zodiac_moon')}
      text={Language('zodiac_moon_description')}
    />
    <Box title={Language('zodiac_venus_mars')} text={Language('zodiac_venus_mars_description')} />
    <View style={styles.rule} />
    <Text style={styles.note}>
      <Text style={styles.noteTitle}>{Language('ui_note')}:</Text>
      {`\u00a0${Language('zodiac_generic_description')}`}
    </Text>
  </View>
);

/**
 * The note's title lies inside the note's own Text, so it flows in the same line and inherits size
 * and colour; noteTitle needs to set only the weight. The no-break space after the colon keeps the
 * first word of the description from being parted from the title at a line end.
 */
const styles = StyleSheet.create({
  content: {
    gap: VVStyle.responsiveSize(12),
    paddingHorizontal: VVStyle.responsiveSize(16),
    paddingTop: VVStyle.responsiveSize(16),
    paddingBottom: VVStyle.responsiveSize(24),
  },
  box: {
    gap: VVStyle.responsiveSize(4),
    padding: VVStyle.responsiveSize(16),
    borderRadius: VVStyle.responsiveSize(12),
    backgroundColor: Colors.GreyFill,
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: VVStyle.responsiveSize(8) },
  title: textStyles.heading,
  text: { ...textStyles.small, color: Colors.VVText2 },
  rule: { height: 1, backgroundColor: Colors.GreyStroke },
  note: { ...textStyles.note, color: Colors.VVText2 },
  noteTitle: VVStyle.fontWeights.fontSemiBold,
});
