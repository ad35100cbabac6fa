import { StyleSheet, View } from 'react-native';
import { VVStyle } from '../VVStyle';

type Props = {
  count: number;
  /** Counts from 0. */
  index: number;
  gap: number;
  look: { fill: string; border: string; restingBorder: string };
};

/** A dot for each photo, the one in view filled. Draws nothing for a single photo. */
export function PhotoDots({ count, index, gap, look }: Props) {
  if (count < 2) return null;
  return (
    <View
      accessible
      role="img"
      aria-label={`${index + 1} / ${count}`}
      pointerEvents="none"
      style={[styles.row, { gap }]}
    >
      {Array.from({ length: count }, (_, place) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its place
          key={place}
          style={[
            styles.dot,
            place === index
              ? { backgroundColor: look.fill, borderColor: look.border }
              : { borderColor: look.restingBorder },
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
  dot: {
    width: VVStyle.responsiveSize(8),
    height: VVStyle.responsiveSize(8),
    borderRadius: VVStyle.responsiveSize(4),
    borderWidth: 1,
  },
});
