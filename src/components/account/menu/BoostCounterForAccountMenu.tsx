import { useEffect, useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { countdownText } from './countdownText';

/** The time that is left of a running boost. */
export function BoostCounterForAccountMenu({ expiresAt }: { expiresAt: Date }) {
  const end = expiresAt.getTime();
  const [now, setNow] = useState(Date.now);
  useEffect(() => {
    const timer = setInterval(() => {
      const time = Date.now();
      setNow(time);
      if (time >= end) clearInterval(timer);
    }, 1000);
    return () => clearInterval(timer);
  }, [end]);
  return (
    <Text role="timer" numberOfLines={1} style={styles.text}>
      {countdownText(end - now)}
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
