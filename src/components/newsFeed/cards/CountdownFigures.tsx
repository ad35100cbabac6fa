/*
 * Lays out three titled figures in a row with colons between them. It keeps no time itself: the
 * parent passes a new countdown for each change, and the values are printed just as they arrive.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import type { Countdown } from './calculateCountdown';

/** Hours, minutes and seconds; pink while the stream is live. */
export function CountdownFigures({ countdown }: { countdown: Countdown }) {
  const { stage, hour, minute, second } = countdown;
  // The order here is the order on screen. A colon goes before each figure but the first, so 2, 5
  // and 9 read 2 : 5 : 9. The titles also serve as React keys and must differ from one another in
  // every language.
  const figures = [
    [Language('home_stream_hours'), hour],
    [Language('home_stream_minutes'), minute],
    [Language('home_stream_seconds'), second],
  ] as const;
  return (
    <View style={styles.row}>
      {figures.map(([title, value], index) => (
        <View key={title} style={styles.row}>
          {index > 0 && <Text style={styles.value}>:</Text>}
          <View style={styles.figure}>
            <Text style={styles.title}>{title}</Text>
            <Text style={[styles.value, stage === 3 && styles.live]}>{value}</Text>
          </View>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: VVStyle.responsiveSize(8) },
  figure: { alignItems: 'center' },
  title: { ...textStyles.badge, color: Colors.VVText2 },
  value: { ...textStyles.heading, color: Colors.Black },
  live: { color: Colors.BrandBackgroundColor },
});
