/*
 * Draws a score as a number inside a ring, built from layers of the same size: a grey track, the
 * coloured progress and the centred text.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { ProgressCircle } from '@/components/user-interface/ProgressCircle';
import { textStyles } from '@/components/user-interface/textStyles';

type Props = {
  /** 0 to 100, or -1 where there is no score. */
  total: number;
  size: number;
  testID?: string;
};

/** The whole score in a ring that it fills. */
export function MatchScoreRing({ total, size, testID }: Props) {
  // ProgressCircle takes a fraction, so a total of 72 becomes 0.72. A negative total is shown as
  // --, while 0 is a real score and is shown as 0.
  return (
    <View style={{ width: size, height: size }}>
      <View style={[StyleSheet.absoluteFill, styles.track, { borderRadius: size / 2 }]} />
      <ProgressCircle size={size} thickness={5} progress={total / 100} color={Colors.BrandPink} />
      <View style={[StyleSheet.absoluteFill, styles.centre]}>
        <Text testID={testID} style={styles.score}>
          {total < 0 ? '--' : total}
        </Text>
      </View>
    </View>
  );
}

/**
 * The track's border must stay as wide as the ring's thickness, 5 in both places, or grey would
 * show beside the colour.
 */
const styles = StyleSheet.create({
  track: { borderWidth: 5, borderColor: Colors.VVStroke1 },
  centre: { alignItems: 'center', justifyContent: 'center' },
  score: textStyles.label,
});
