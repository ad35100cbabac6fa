/*
 * Turns the expiry of a boost into hours, minutes and seconds and shows each in its own box, with
 * colons between them.
 */
import { StyleSheet, Text, View } from 'react-native';
import { textStyles } from '@/components/user-interface/textStyles';
import { timeParts } from '@/components/user-interface/timeParts';
import { useTimeLeft } from '@/components/user-interface/useTimeLeft';
import { VVStyle } from '@/components/user-interface/VVStyle';

/** The time that is left of a running boost, in three boxes. */
export function BoostCounterForModal({ expiresAt }: { expiresAt: Date }) {
  const { hours, minutes, seconds } = timeParts(useTimeLeft(expiresAt));
  // A plain function and not a component, so the boxes belong to this component's own render and
  // aren't mounted anew at each tick.
  const box = (text: string) => (
    <View style={styles.box}>
      <Text style={styles.text}>{text}</Text>
    </View>
  );
  // `accessible` makes the row a single element for screen readers, which get the joined time
  // instead of five separate texts.
  return (
    <View
      testID="boost_modal_counter"
      accessible
      role="timer"
      aria-label={`${hours}:${minutes}:${seconds}`}
      style={styles.row}
    >
      {box(hours)}
      <Text style={styles.text}>:</Text>
      {box(minutes)}
      <Text style={styles.text}>:</Text>
      {box(seconds)}
    </View>
  );
}

/**
 * Digits of equal width keep the numbers from shifting within their boxes as they change.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: VVStyle.responsiveSize(8),
  },
  box: {
    width: VVStyle.responsiveSize(48),
    height: VVStyle.responsiveSize(48),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: VVStyle.responsiveSize(12),
    backgroundColor: '#F7F5FF',
  },
  text: { ...textStyles.title, fontVariant: ['tabular-nums'] },
});
