import { useCallback, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PhotoPager } from '@/components/user-interface/gallery/PhotoPager';
import { VVStyle } from '@/components/user-interface/VVStyle';
import type { ProfilePhoto } from '../record/profileParts';
import { GalleryPage } from './GalleryPage';
import { NoPhoto } from './NoPhoto';
import { OpenProfileLightBox } from './OpenProfileLightBox';
import { PhotoBullets } from './PhotoBullets';
import { PhotoScrim } from './PhotoScrim';
import { photoMargin, usePhotoWidth } from './photoSize';

type Props = {
  pictures: readonly ProfilePhoto[];
  /** Until the first photo is there, no other one shares the line with it. */
  isFirstPictureLoaded?: boolean;
  setIsFirstPictureLoaded?: (isLoaded: boolean) => void;
  /** As wide as the window. */
  hasNoPadding?: boolean;
  /** The member's name stands on the photos. */
  hasName?: boolean;
};

type Page = ProfilePhoto & { index: number };

const nothing = () => {};

/** A member's photos, one at a time and as large as the page allows; a tap shows them on the whole screen. */
export function ProfilePhotoAreaGallery({
  pictures,
  isFirstPictureLoaded = false,
  setIsFirstPictureLoaded = nothing,
  hasNoPadding = false,
  hasName = false,
}: Props) {
  const insetWidth = usePhotoWidth();
  const [index, setIndex] = useState(0);
  // A reload mostly brings the same photos: then the one in view stays.
  const addresses = JSON.stringify(pictures);
  const pages = useMemo(
    () =>
      (JSON.parse(addresses) as ProfilePhoto[]).map(
        (photo, place): Page => ({ ...photo, index: place }),
      ),
    [addresses],
  );
  const renderPhoto = useCallback(
    (photo: Page) =>
      photo.index === 0 || isFirstPictureLoaded ? (
        <GalleryPage
          photo={photo}
          index={photo.index}
          testID={`profile_photo_${photo.index}`}
          onPress={() => OpenProfileLightBox(pages, photo.index)}
          onSettled={photo.index === 0 ? () => setIsFirstPictureLoaded(true) : undefined}
        />
      ) : (
        <View />
      ),
    [pages, isFirstPictureLoaded, setIsFirstPictureLoaded],
  );
  return (
    <View style={[styles.gallery, !hasNoPadding && styles.inset]}>
      {pages.length === 0 ? (
        <NoPhoto />
      ) : (
        <>
          <PhotoPager
            photos={pages}
            firstIndex={0}
            onIndexChange={setIndex}
            renderPhoto={renderPhoto}
            width={hasNoPadding ? undefined : insetWidth}
          />
          <PhotoScrim hasName={hasName} />
          <PhotoBullets count={pages.length} index={index} />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  gallery: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  inset: { left: photoMargin, right: photoMargin, borderRadius: VVStyle.responsiveSize(12) },
});
