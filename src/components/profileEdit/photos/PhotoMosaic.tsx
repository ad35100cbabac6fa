/*
 * Lays out the photo tiles and ties them to the dragging and saving of their order.
 * `usePhotoOrder` holds the pictures in their present order along with the hold and drag indexes;
 * the geometry functions turn these and the window width into sizes and positions. Tiles report
 * back through callbacks, and both uploading and editing are given `refreshFunction` to bring the
 * profile up to date.
 */
import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { ShowVVPhotoUploadModal } from '@/components/photoUpload/ShowVVPhotoUploadModal';
import { Colors } from '@/components/user-interface/Colors';
import { holdPageStill, watchFingers } from '@/platform/screen/stillPage';
import { useWindowWidth } from '@/platform/screen/useWindowWidth';
import type { RefreshProfile } from '../model/RefreshProfile';
import type { UserEditObject } from '../model/UserEditObject';
import { ProfileEditPhotoSingleItem } from './ProfileEditPhotoSingleItem';
import {
  CalculatePhotoAreaSizes,
  CalculateSinglePhotoPosition,
  tileSizeIn,
} from './photoAreaGeometry';
import { showPhotoEdit } from './showPhotoEdit';
import { usePhotoOrder } from './usePhotoOrder';

type Props = { userEditObject: UserEditObject; refreshFunction: RefreshProfile };

/** The tiles of the member's photos. */
export function PhotoMosaic({ userEditObject, refreshFunction }: Props) {
  const size = tileSizeIn(useWindowWidth());
  // One order serves the whole mosaic. Each tile gets both indexes, not just the one being
  // dragged, because the others' positions depend on them too.
  const order = usePhotoOrder(userEditObject, refreshFunction);
  const { pictures, holdIndex, draggedIndex } = order;
  // This lives here and not in a tile because lifting one photo hides the delete buttons of them
  // all.
  const [isReOrderStateOpen, setIsReOrderStateOpen] = useState(false);
  // The function is itself the effect: it runs once after mounting, and if it returns a function,
  // React calls that at unmount.
  useEffect(watchFingers, []);
  return (
    <GestureHandlerRootView
      testID="profile_edit_photos"
      style={[styles.area, CalculatePhotoAreaSizes({ Pictures: pictures }, size)]}
    >
      {pictures.map((picture, index) => (
        <ProfileEditPhotoSingleItem
          // A photo keeps its tile when it gets another place.
          key={picture.IsExist ? picture.Id : `empty ${index}`}
          picture={picture}
          index={index}
          lastIndex={pictures.length - 1}
          size={size}
          holdIndex={holdIndex}
          draggedIndex={draggedIndex}
          isReOrderStateOpen={isReOrderStateOpen}
          position={CalculateSinglePhotoPosition(index, holdIndex, draggedIndex, size)}
          openPhotoUpload={() => ShowVVPhotoUploadModal(() => refreshFunction(true))}
          openPhotoEdit={(chosen, startWithDeleteMode) =>
            showPhotoEdit({ picture: chosen, startWithDeleteMode, refreshFunction })
          }
          setIsReOrderStateOpen={(isOpen) => {
            // The page and the state get the same flag, so a tile that reports true must later
            // report false, or the page stays held and the delete buttons stay away.
            holdPageStill(isOpen);
            setIsReOrderStateOpen(isOpen);
          }}
          onCarry={order.onCarry}
          onGivenUp={order.onGivenUp}
          reOrderCompleted={order.reOrderCompleted}
        />
      ))}
      {order.isSaving && (
        <View testID="profile_edit_photos_saving" style={styles.cover}>
          <ActivityIndicator size="large" color={Colors.BrandColor} />
        </View>
      )}
    </GestureHandlerRootView>
  );
}

/**
 * Tiles are positioned absolutely and give their parent no height, so the area needs its
 * calculated size, and the flex values keep it from growing or shrinking. The cover fills that
 * area while the order is being saved; it is half transparent, so the photos remain visible.
 */
const styles = StyleSheet.create({
  area: { flexGrow: 0, flexShrink: 0, flexBasis: 'auto' },
  cover: {
    ...StyleSheet.absoluteFill,
    zIndex: 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255,255,255,0.5)',
  },
});
