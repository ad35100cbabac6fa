import { StyleSheet, Text } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { fullTime } from '@/components/user-interface/timeParts';
import { useTimeLeft } from '@/components/user-interface/useTimeLeft';
import { VVStyle } from '@/components/user-interface/VVStyle';

/** The time that is left of a running boost. */
export function BoostCounterForAccountMenu({ expiresAt }: { expiresAt: Date }) {
  return (
    <Text role="timer" numberOfLines={1} style={styles.text}>
      {fullTime(useTimeLeft(expiresAt))}
    </Text>
  );
}

const styles = StyleSheet.create({
  text: {
    fontSize: VVStyle.responsiveSize(14),
    lineHeight: VVStyle.responsiveSize(20),
    color: Colors.White,
    textAlign: 'center',
    fontVariant: ['tabular-nums'],
    ...VVStyle.fontWeights.fontSemiBold,
  },
});
