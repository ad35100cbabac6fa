/*
 * Draws one tile of the mosaic and decides what a touch on it does. `useCarrying` takes the tile's
 * props and returns the gesture, the animated pose and a check for real presses. A press on a
 * photo opens its edit view, and one on an empty place opens the upload. The delete button opens
 * the same edit view, but starts with the question.
 */
import { StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { IconPhotoAdd } from '@/components/icons/Icons';
import { Colors } from '@/components/user-interface/Colors';
import { Photo } from '@/components/user-interface/Photo';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { DeletePhotoButton } from './DeletePhotoButton';
import { PhotoLabel } from './PhotoLabel';
import { CalculateImageSizes } from './photoAreaGeometry';
import { standingOf } from './standingOf';
import { type TileProps, useCarrying } from './useCarrying';

/** One place of the mosaic: a photo, or room for one. A long press lifts it. */
export function ProfileEditPhotoSingleItem(tile: TileProps) {
  const { picture, index, size, holdIndex, draggedIndex, isReOrderStateOpen } = tile;
  const { gesture, pose, isPress } = useCarrying(tile);
  const press = () => {
    // The carrying gesture and the button share one touch, so this asks first whether it counts as
    // a press; otherwise nothing opens.
    if (!isPress()) return;
    if (picture.IsExist) tile.openPhotoEdit(picture, false);
    else tile.openPhotoUpload();
  };
  // A screen reader hears the place and, if there is one, the standing: index 2 gives the photo
  // word with "3", then a comma and the standing. The filter drops a missing standing, so no comma
  // is left at the end.
  const name = picture.IsExist
    ? [`${Language('one_photo')} ${index + 1}`, standingOf(picture)].filter(Boolean).join(', ')
    : Language('mobile_photo_add_photo');
  // On the web, `pan-y` leaves vertical scrolling to the browser. `pose` comes last in the style
  // list so that it wins over the fixed styles and sizes. The delete button is a sibling of the
  // large button, not its child, so a press on it doesn't open the photo too; it is gone while
  // photos are being put in order.
  return (
    <GestureDetector gesture={gesture} touchAction="pan-y">
      <Animated.View
        style={[styles.tile, CalculateImageSizes(index, holdIndex, draggedIndex, size), pose]}
      >
        <VVButton
          testID={`photo_add_button_${index}`}
          accessibilityLabel={name}
          onPress={press}
          // Dimmed, a lifted photo would show the colour behind it.
          activeOpacity={0.9}
          style={[
            styles.press,
            !picture.IsExist && styles.empty,
            picture.IsExtraPicture && styles.extra,
          ]}
        >
          {picture.IsExist ? (
            <Photo source={picture.Url} draggable={false} style={styles.photo} />
          ) : (
            <IconPhotoAdd size={VVStyle.responsiveSize(44)} />
          )}
          {picture.IsExist && <PhotoLabel picture={picture} />}
        </VVButton>
        {picture.IsExist && !isReOrderStateOpen && (
          <View style={styles.corner}>
            <DeletePhotoButton index={index} onPress={() => tile.openPhotoEdit(picture, true)} />
          </View>
        )}
      </Animated.View>
    </GestureDetector>
  );
}

/**
 * Tile and button share this radius, so their corners match.
 */
const radius = VVStyle.responsiveSize(12);

/**
 * Each tile starts from the area's top left corner, and the styles added at render do the rest.
 * `extra` follows `empty` in the button's list, so its thicker red border would win if both
 * applied.
 */
const styles = StyleSheet.create({
  tile: { position: 'absolute', left: 0, top: 0, borderRadius: radius },
  press: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: radius,
    backgroundColor: Colors.GreyFill,
  },
  // A picture that is asked for again would take the finger's touch along.
  photo: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  empty: { borderWidth: 1, borderColor: Colors.GreyStroke, backgroundColor: Colors.BackgroundGrey },
  extra: { borderWidth: 2, borderColor: '#E5484D' },
  corner: {
    position: 'absolute',
    top: VVStyle.responsiveSize(6),
    right: VVStyle.responsiveSize(6),
  },
});
