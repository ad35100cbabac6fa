/*
 * Shows tiles as squares in a scrolling grid, or a notice if there are none. The caller gives each
 * tile its picture, name and action; the grid adds the size, the label for screen readers and the
 * strip that carries a name.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { BlurredView } from '@/components/user-interface/modals/BlurredView';
import { Photo } from '@/components/user-interface/Photo';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { useWindowWidth } from '@/platform/screen/useWindowWidth';
import { Notice } from './Notice';

/**
 * The id serves as React key, so it has to be unique within the list. Without a name a tile has no
 * strip and is labelled by its place, such as 1 for the first; an empty name gets that label too,
 * but keeps the strip.
 */
export type Tile = { id: string; picture?: string; name?: string; onPress: () => void };

/** Photos or albums to choose from, three in a row. */
export function PhotoGrid({ tiles }: { tiles: Tile[] }) {
  // At a window width of 400 and a scale of 1 this gives (400 - 64) / 3 = 112, which leaves 64 for
  // the margins and the gaps. The hook has to stay above the early return, so that it runs on
  // every render.
  const side = (useWindowWidth() - VVStyle.responsiveSize(64)) / 3;
  if (tiles.length === 0)
    return <Notice testID="photo_upload_empty" text={Language('photo_upload_empty')} />;
  // Five tiles leave two in the last row (5 % 3 = 2); without the filler, space-between would push
  // the second of them to the right edge. A single one stays on the left by itself.
  return (
    <ScrollView
      alwaysBounceVertical={false}
      style={styles.scroll}
      contentContainerStyle={styles.grid}
    >
      {tiles.map(({ id, picture, name, onPress }, index) => (
        <VVButton
          key={id}
          testID={`photo_upload_tile_${index}`}
          accessibilityLabel={name || `${Language('one_photo')} ${index + 1}`}
          onPress={onPress}
          style={[styles.tile, { width: side, height: side }]}
        >
          {picture && <Photo source={picture} transition={150} style={StyleSheet.absoluteFill} />}
          {name !== undefined && (
            <BlurredView blurType="dark" blurAmount={10} style={styles.strip}>
              <Text numberOfLines={1} style={styles.name}>
                {name}
              </Text>
            </BlurredView>
          )}
        </VVButton>
      ))}
      {/* Keeps the last row in line with the others. */}
      {tiles.length % 3 === 2 && <View style={{ width: side }} />}
    </ScrollView>
  );
}

/**
 * The scroller is as tall as its tiles and shrinks, then scrolls, when the sheet has less room. No
 * column gap is set: space-between shares out the width that three tiles leave.
 */
const styles = StyleSheet.create({
  scroll: { width: '100%', flexGrow: 0, flexShrink: 1 },
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: VVStyle.responsiveSize(8),
  },
  tile: {
    justifyContent: 'flex-end',
    overflow: 'hidden',
    borderRadius: VVStyle.responsiveSize(8),
    backgroundColor: Colors.GreyFill,
  },
  strip: {
    width: '100%',
    paddingHorizontal: VVStyle.responsiveSize(6),
    paddingVertical: VVStyle.responsiveSize(4),
  },
  name: { ...textStyles.note, color: Colors.White, textAlign: 'center' },
});
