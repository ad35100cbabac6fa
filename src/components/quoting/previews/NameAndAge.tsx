/*
 * Writes name and age as one line, the name in a heavier weight.
 */
import { StyleSheet, Text } from 'react-native';
import type { QuotePayload } from '@/components/chat/QuoteObject';
import { ageText } from '@/components/user-interface/ageText';
import { Colors } from '@/components/user-interface/Colors';
import { VVStyle } from '@/components/user-interface/VVStyle';

/** The member whose item is quoted. */
export function NameAndAge({ name, age }: Pick<QuotePayload, 'name' | 'age'>) {
  // The name is nested in the outer Text, so both flow as one line and the limit of one line cuts
  // them together.
  return (
    <Text numberOfLines={1} style={styles.line}>
      <Text style={styles.name}>{name}</Text>
      {ageText(age)}
    </Text>
  );
}

/**
 * Shrinking lets the line give way to a mark beside it in a row.
 */
const styles = StyleSheet.create({
  line: {
    flexShrink: 1,
    textAlign: 'center',
    fontSize: VVStyle.responsiveSize(18),
    lineHeight: VVStyle.responsiveSize(26),
    color: Colors.VVText1,
    ...VVStyle.fontWeights.fontRegular,
  },
  name: VVStyle.fontWeights.fontSemiBold,
});
