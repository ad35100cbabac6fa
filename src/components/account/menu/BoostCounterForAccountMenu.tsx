/*
 * Prints the time left until expiresAt: useTimeLeft works out the remainder and fullTime turns it
 * into text.
 */
import { StyleSheet, Text } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { textStyles } from '@/components/user-interface/textStyles';
import { fullTime } from '@/components/user-interface/timeParts';
import { useTimeLeft } from '@/components/user-interface/useTimeLeft';

/** The time that is left of a running boost. */
export function BoostCounterForAccountMenu({ expiresAt }: { expiresAt: Date }) {
  return (
    <Text role="timer" numberOfLines={1} style={styles.text}>
      {fullTime(useTimeLeft(expiresAt))}
    </Text>
  );
}

/**
 * Tabular figures are all equally wide, so the centred text doesn't shift sideways as the digits
 * change.
 */
const styles = StyleSheet.create({
  text: {
    ...textStyles.label,
    color: Colors.White,
    textAlign: 'center',
    fontVariant: ['tabular-nums'],
  },
});
