import { StyleSheet, Text, View } from 'react-native';
import { Colors } from '../Colors';
import { VVStyle } from '../VVStyle';

type Props = {
  count: number;
  /** Counts from 0. */
  index: number;
  gap: number;
  look: { fill: string; border: string; restingFill?: string; restingBorder: string };
};

/** More dots than this can't be told apart at a glance. */
const mostDots = 11;

/** Which photo is in view: a dot for each, or "3 / 40". Draws nothing for a single photo. */
export function PhotoDots({ count, index, gap, look }: Props) {
  if (count < 2) return null;
  const place = `${index + 1} / ${count}`;
  if (count > mostDots) {
    return (
      <View pointerEvents="none" style={styles.number}>
        <Text style={styles.numberText}>{place}</Text>
      </View>
    );
  }
  return (
    <View
      accessible
      role="img"
      aria-label={place}
      pointerEvents="none"
      style={[styles.row, { gap }]}
    >
      {Array.from({ length: count }, (_, dot) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its place
          key={dot}
          style={[
            styles.dot,
            dot === index
              ? { backgroundColor: look.fill, borderColor: look.border }
              : { backgroundColor: look.restingFill, borderColor: look.restingBorder },
          ]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    alignItems: 'center',
  },
  number: {
    alignSelf: 'center',
    paddingHorizontal: VVStyle.responsiveSize(12),
    borderRadius: VVStyle.responsiveSize(14),
    // On a photo of any colour the figures can be read.
    backgroundColor: 'rgba(0,0,0,0.6)',
  },
  numberText: {
    fontSize: VVStyle.responsiveSize(13),
    lineHeight: VVStyle.responsiveSize(28),
    color: Colors.White,
    ...VVStyle.fontWeights.fontMedium,
  },
  dot: {
    width: VVStyle.responsiveSize(8),
    height: VVStyle.responsiveSize(8),
    borderRadius: VVStyle.responsiveSize(4),
    borderWidth: 1,
  },
});
