/*
 * Draws the upper band of the screen while a run exists. With a photo on its way, that photo
 * stands between two counters; once there is none, the processed photos appear in a sideways
 * strip, labelled with their outcome. Everything comes from the run, so the strip changes as the
 * run does.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { PhotoTile } from './PhotoTile';
import { TileStrip } from './TileStrip';
import type { UploadRun } from './useUploadRun';

/**
 * The line break in the caption puts the second word on a line of its own, keeping the counters
 * narrow beside the tile.
 */
const Count = ({ caption, count }: { caption: string; count: number }) => (
  <View style={styles.count}>
    <Text style={styles.caption}>{`${caption}\nFotoğraf`}</Text>
    <Text style={styles.number}>{count}</Text>
  </View>
);

/** The photo on its way between the numbers of those before and after it; at the end, what became of each. */
export function RunStrip({ run }: { run: UploadRun }) {
  const { current, waiting, processed } = run;
  // The photo on its way is in neither number. If 2 of 5 are processed and the third is current,
  // the strip shows 2 on the left and 2 on the right.
  if (current)
    return (
      <View style={styles.strip}>
        <Count caption="Yüklenen" count={processed.length} />
        <PhotoTile picture={current.imageUrl} label="Yükleniyor" isBusy />
        <Count caption="Kalan" count={waiting.length} />
      </View>
    );
  // The count has to match the number of tiles, because TileStrip centres the row by it.
  return (
    <TileStrip count={processed.length}>
      {processed.map(({ id, imageUrl, processingStatus }) => (
        <PhotoTile
          key={id}
          picture={imageUrl}
          label={processingStatus === 'done' ? 'Yüklendi' : 'Hata Oluştu'}
          isFailure={processingStatus === 'failed'}
        />
      ))}
    </TileStrip>
  );
}

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    paddingVertical: VVStyle.responsiveSize(14),
  },
  count: { alignItems: 'center' },
  caption: { ...textStyles.note, textAlign: 'center', color: Colors.VVText2 },
  number: {
    fontSize: VVStyle.responsiveSize(34),
    lineHeight: VVStyle.responsiveSize(44),
    color: Colors.VVText1,
    ...VVStyle.fontSetter('400'),
  },
});
