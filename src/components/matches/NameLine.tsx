/*
 * Draws a name, an age and, for a new entry, a badge on one row. The name and the age are two
 * separate texts in an inner row, so that only the name gives way when room runs out. What the
 * caller passes as children sits outside that inner row and keeps its place next to the age.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { ageText } from '@/components/user-interface/ageText';
import { Colors } from '@/components/user-interface/Colors';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';

type Props = {
  name: string;
  age: number;
  /** The viewer hasn't seen the entry yet. */
  isNew?: boolean;
  /** Stands between the age and the badge. */
  children?: ReactNode;
};

/** "Mehmet, 34". A long name is cut, the age never. */
export const NameLine = ({ name, age, isNew = false, children }: Props) => (
  <View style={styles.line}>
    <View style={styles.texts}>
      <Text numberOfLines={1} style={[styles.text, styles.name]}>
        {name}
      </Text>
      <Text style={[styles.text, styles.age]}>{ageText(age)}</Text>
    </View>
    {children}
    {isNew && (
      <View style={styles.badge}>
        <Text style={styles.new}>{Language('ui_new')}</Text>
      </View>
    )}
  </View>
);

/**
 * The cut needs flexShrink on two levels: "texts" shrinks within the line and "name" within
 * "texts". Views in React Native don't shrink by default, so without either one a long name would
 * push the age and the badge out.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: VVStyle.responsiveSize(8) },
  texts: { flexShrink: 1, flexDirection: 'row' },
  text: {
    fontSize: VVStyle.responsiveSize(15),
    lineHeight: VVStyle.responsiveSize(22),
    color: Colors.VVText1,
    ...VVStyle.fontWeights.fontSemiBold,
  },
  name: { flexShrink: 1 },
  age: { flexShrink: 0, ...VVStyle.fontWeights.fontRegular },
  badge: {
    paddingHorizontal: VVStyle.responsiveSize(8),
    borderRadius: VVStyle.responsiveSize(9),
    backgroundColor: Colors.PinkFill,
  },
  new: { ...textStyles.badge, lineHeight: VVStyle.responsiveSize(18), color: Colors.BrandColor },
});
