/*
 * Shows the time left of a boost as one short text, small enough for the header's pill.
 */
import { StyleSheet, Text } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { textStyles } from '@/components/user-interface/textStyles';
import { shortTime } from '@/components/user-interface/timeParts';
import { useTimeLeft } from '@/components/user-interface/useTimeLeft';

/** The time that is left of a running boost, in the header's pill. */
export function BoostCounterForSwipeHeader({ expiresAt }: { expiresAt: Date }) {
  return (
    <Text role="timer" numberOfLines={1} style={styles.text}>
      {shortTime(useTimeLeft(expiresAt))}
    </Text>
  );
}

/**
 * White stands out on the pill's coloured ground, and digits of equal width keep the pill's
 * contents from jittering as the time runs.
 */
const styles = StyleSheet.create({
  text: {
    ...textStyles.note,
    fontWeight: '600',
    color: Colors.White,
    fontVariant: ['tabular-nums'],
  },
});
