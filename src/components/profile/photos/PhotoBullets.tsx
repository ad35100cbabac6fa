/*
 * Shows which of a member's photos is in view, as a row of bars or, for many photos, through
 * PhotoDots. It keeps no state: count and a zero-based index come from the caller, and touches
 * pass through to whatever lies beneath.
 */
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { PhotoDots } from '@/components/user-interface/gallery/PhotoDots';
import { VVStyle } from '@/components/user-interface/VVStyle';

/** From here on there is no room for them all. */
const tooMany = 12;
/**
 * Kept outside the component so that each render passes the same object.
 */
const numberLook = { fill: Colors.White, border: Colors.White, restingBorder: Colors.White };

/** A bar for each photo, the one in view bright; of many photos the number. */
export function PhotoBullets({ count, index }: { count: number; index: number }) {
  // Eleven photos still get bars; the twelfth switches to the number.
  if (count >= tooMany) {
    return (
      <View pointerEvents="none" style={styles.number}>
        <PhotoDots count={count} index={index} gap={0} look={numberLook} />
      </View>
    );
  }
  // The row is announced as a single image: index 0 of 5 photos reads as 1 / 5.
  return (
    <View
      pointerEvents="none"
      accessible
      role="img"
      aria-label={`${index + 1} / ${count}`}
      style={styles.row}
    >
      {Array.from({ length: count }, (_, place) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: a bullet is its place
          key={place}
          style={[styles.bullet, place === index && styles.current]}
        />
      ))}
    </View>
  );
}

/**
 * Bars share the width evenly up to a cap, so two photos don't get overlong bars but a short
 * centred pair.
 */
const styles = StyleSheet.create({
  row: {
    position: 'absolute',
    left: VVStyle.responsiveSize(16),
    right: VVStyle.responsiveSize(16),
    bottom: VVStyle.responsiveSize(16),
    flexDirection: 'row',
    justifyContent: 'center',
    gap: VVStyle.responsiveSize(10),
  },
  bullet: {
    flex: 1,
    maxWidth: VVStyle.responsiveSize(100),
    height: VVStyle.responsiveSize(4),
    borderRadius: VVStyle.responsiveSize(2),
    opacity: 0.4,
    backgroundColor: Colors.White,
  },
  current: { opacity: 1 },
  number: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: VVStyle.responsiveSize(8),
    alignItems: 'center',
  },
});
