/*
 * Lays out tiles in a horizontal scroll view, centred by a side padding that it calculates from
 * the number of tiles.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { useWindowWidth } from '@/platform/screen/useWindowWidth';
import { photoTileSize } from './PhotoTile';

const gap = 20;

/** Tiles in a row that scrolls sideways, in the middle while they fit. */
export function TileStrip({ count, children }: { count: number; children: ReactNode }) {
  const windowWidth = useWindowWidth();
  // One gap fewer than tiles: 2 tiles give 2 * 150 - 20 = 280.
  const width = count * (photoTileSize + gap) - gap;
  // In a window 390 wide, 280 + 60 fits and the padding is 55; 3 tiles need 430, so they scroll
  // with 30 at either side.
  const fits = windowWidth > width + 3 * gap;
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={[
        styles.tiles,
        { paddingHorizontal: fits ? (windowWidth - width) / 2 : 30 },
      ]}
    >
      {children}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0 },
  tiles: { gap, paddingVertical: VVStyle.responsiveSize(14) },
});
