/*
 * Shows the current selection as a sideways strip of tiles, or a single placeholder when nothing
 * is selected. It holds no state: a tap on a tile's close button reports the photo's id, and the
 * owner passes back a shorter selection.
 */
import { StyleSheet, Text, View } from 'react-native';
import { IconClose } from '@/components/icons/Icons';
import { Colors } from '@/components/user-interface/Colors';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { PhotoTile } from './PhotoTile';
import type { ChosenPhoto } from './selection';
import { TileStrip } from './TileStrip';

/** The photos that were chosen, each with a button that takes it out again. */
export function SelectedPhotos({
  selection,
  onRemove,
}: {
  selection: readonly ChosenPhoto[];
  onRemove: (id: string) => void;
}) {
  // The placeholder takes the place of one tile, so the count is at least 1; a count of 0 would
  // centre the row for the wrong width. Removal goes by id, while the number in the testID is the
  // position and moves up when an earlier photo is taken out.
  return (
    <TileStrip count={Math.max(1, selection.length)}>
      {selection.length === 0 && (
        <View testID="photo_upload_placeholder" style={styles.placeholder}>
          <Text style={styles.placeholderText}>{'Fotoğraf\nSeçiniz'}</Text>
        </View>
      )}
      {selection.map(({ id, imageUrl }, index) => (
        <PhotoTile key={id} picture={imageUrl}>
          <VVButton
            testID={`photo_upload_remove_${index}`}
            accessibilityLabel={Language('msg_delete_button')}
            onPress={() => onRemove(id)}
            style={styles.remove}
          >
            <IconClose size={VVStyle.responsiveSize(14)} color={Colors.White} />
          </VVButton>
        </PhotoTile>
      ))}
    </TileStrip>
  );
}

/**
 * Side of the round close button; the radius is half of it, which makes the square a circle.
 */
const remove = VVStyle.responsiveSize(28);
/**
 * Negative, so the button sticks out over the tile's top right corner. TileStrip's vertical
 * padding leaves room for it; with less, the scroll view would cut the top off.
 */
const overhang = -VVStyle.responsiveSize(8);

const styles = StyleSheet.create({
  placeholder: {
    width: 130,
    height: 130,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: VVStyle.responsiveSize(14),
    backgroundColor: Colors.White,
  },
  placeholderText: { ...textStyles.body, textAlign: 'center', color: Colors.VVText3 },
  remove: {
    position: 'absolute',
    top: overhang,
    right: overhang,
    width: remove,
    height: remove,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: remove / 2,
    backgroundColor: Colors.VVText1,
  },
});
