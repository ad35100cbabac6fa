import { StyleSheet, Text } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { useTimeLeft } from '@/components/user-interface/useTimeLeft';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { countdownText } from './countdownText';

/** The time that is left of a running boost. */
export function BoostCounterForAccountMenu({ expiresAt }: { expiresAt: Date }) {
  return (
    <Text role="timer" numberOfLines={1} style={styles.text}>
      {countdownText(useTimeLeft(expiresAt))}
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
