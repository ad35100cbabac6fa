/*
 * Draws a day as a small rounded label in the middle of its row, with the wording left to
 * dayLabel.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { GetUserLanguage } from '@/store/session';
import { dayLabel } from './threadRows';

/** Stands above a day's first message. */
export function DayHeading({ day }: { day: Date }) {
  // The language is asked for at each render, so the label follows it from the next one on.
  return (
    <View style={styles.row}>
      <Text testID="chat_day_heading" style={styles.label}>
        {dayLabel(day, GetUserLanguage())}
      </Text>
    </View>
  );
}

/**
 * Before scaling, a line of 16 with 4 above and below gives 24, twice the radius of 12. Without
 * overflow hidden, iOS can paint a text's background past its round corners.
 */
const styles = StyleSheet.create({
  row: { alignItems: 'center', paddingTop: 4, paddingBottom: VVStyle.responsiveSize(16) },
  label: {
    paddingHorizontal: VVStyle.responsiveSize(12),
    paddingVertical: VVStyle.responsiveSize(4),
    borderRadius: VVStyle.responsiveSize(12),
    overflow: 'hidden',
    fontSize: VVStyle.responsiveSize(12),
    lineHeight: VVStyle.responsiveSize(16),
    color: Colors.VVText2,
    backgroundColor: Colors.GreyFill,
    ...VVStyle.fontWeights.fontMedium,
  },
});
