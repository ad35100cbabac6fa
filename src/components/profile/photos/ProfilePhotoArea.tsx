/*
 * Shows a member's large photos with score, marks, location and buttons laid over them, and the
 * neighbours' photos at the edges. A picture address known beforehand is enough to show a first
 * photo before the profile arrives; with neither, a grey block fills the place. The gallery
 * reports that its first photo has settled, this component compares that with the profile's first
 * address, and only a match goes up to the parent. The parent's isFirstPictureLoaded then comes
 * back down and lets the other photos and the neighbours' thumbnails be drawn.
 */
import { useCallback, useEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { VVStyle } from '@/components/user-interface/VVStyle';
import type { ParamsFor } from '@/navigation/routes';
import type { UserObject } from '../record/UserModels';
import { PhotoOverActionButtons } from './over/PhotoOverActionButtons';
import { PhotoOverLocation } from './over/PhotoOverLocation';
import { PhotoOverMatchScore } from './over/PhotoOverMatchScore';
import { PhotoOverProfileFillIndicators } from './over/PhotoOverProfileFillIndicators';
import { ProfilePhotoAreaAdjacentProfiles } from './ProfilePhotoAreaAdjacentProfiles';
import { ProfilePhotoAreaGallery } from './ProfilePhotoAreaGallery';
import { photoMargin, usePhotoHeight } from './photoSize';

/** What the opener of a profile knows already. */
export type PrefetchedProfile = NonNullable<ParamsFor<'Detail'>['prefetchedData']>;

type Props = {
  profile: UserObject | null;
  /**
   * Only passed through to the action buttons, which give it to the superlike modal.
   */
  refreshFunction: () => void;
  prefetchedData?: PrefetchedProfile | null;
  isFirstPictureLoaded: boolean;
  setIsFirstPictureLoaded: (isLoaded: boolean) => void;
};

/** The large photos of a member, and what can be seen and done at once. */
export function ProfilePhotoArea({
  profile,
  refreshFunction,
  prefetchedData = null,
  isFirstPictureLoaded,
  setIsFirstPictureLoaded,
}: Props) {
  const height = usePhotoHeight();
  // Without a profile the known address becomes a single stand-alone photo with id 0, or the list
  // is empty. With a profile whose photos are a and b and a known address k, the result is a with
  // thumbnail k, then b unchanged. A profile without photos gives an empty list even when an
  // address was known.
  const pictures = useMemo(() => {
    const known = prefetchedData?.profilePictureUrl;
    if (!profile) return known ? [{ id: 0, url: known, thumbnail: known, caption: '' }] : [];
    const [first, ...others] = profile.Pictures;
    // The photo that is shown already stays until the large one has come.
    return first && known ? [{ ...first, thumbnail: known }, ...others] : profile.Pictures;
  }, [profile, prefetchedData]);

  // The photo that the opener knew may have come before the profile says that it is the first one.
  const address = pictures[0]?.url;
  // Holds the address that has settled and not a mere yes or no, so a change of the first address
  // makes the old answer invalid without a reset.
  const [settled, setSettled] = useState<string>();
  const settle = useCallback(() => setSettled(address), [address]);
  // If known.jpg has settled and the profile then names large.jpg as its first photo, this is
  // false until large.jpg settles too. A first photo without an address counts as settled, since
  // nothing would ever report it. Without a profile it stays false.
  const isFirstSettled = profile !== null && (!address || address === settled);
  // An effect is needed because the profile can arrive after its photo has settled, when no
  // further load would report it. It only ever passes true; going back to false is up to the owner
  // of the state.
  useEffect(() => {
    if (isFirstSettled) setIsFirstPictureLoaded(true);
  }, [isFirstSettled, setIsFirstPictureLoaded]);
  return (
    <View style={styles.area}>
      {profile || pictures.length > 0 ? (
        <ProfilePhotoAreaGallery
          pictures={pictures}
          isFirstPictureLoaded={isFirstPictureLoaded}
          setIsFirstPictureLoaded={settle}
        />
      ) : (
        <View style={styles.unknown} />
      )}
      <View pointerEvents="box-none" style={[styles.frame, { height }]}>
        {profile ? (
          <>
            <View pointerEvents="none" style={styles.top}>
              <PhotoOverMatchScore profile={profile} />
              <PhotoOverProfileFillIndicators instagram={profile.InstagramPhotos.length > 0} />
            </View>
            <View pointerEvents="box-none" style={styles.bottom}>
              <PhotoOverLocation locationText={profile.LocationText} />
              <PhotoOverActionButtons profile={profile} refreshFunction={refreshFunction} />
            </View>
          </>
        ) : (
          // Who presses "next" again before the next member is there doesn't mean the photo.
          <View style={styles.buttonsToCome} />
        )}
      </View>
      <ProfilePhotoAreaAdjacentProfiles
        profile={profile}
        isFirstPictureLoaded={isFirstPictureLoaded}
      />
    </View>
  );
}

/**
 * The frame gives the area its height, as the gallery, the grey block and the neighbours are all
 * positioned absolutely. The area's hidden overflow cuts the neighbours' photos down to the strip
 * that peeps in.
 */
const styles = StyleSheet.create({
  area: { paddingHorizontal: photoMargin, overflow: 'hidden' },
  unknown: {
    ...StyleSheet.absoluteFill,
    left: photoMargin,
    right: photoMargin,
    borderRadius: VVStyle.responsiveSize(12),
    backgroundColor: Colors.GreyFill,
  },
  frame: {
    justifyContent: 'space-between',
    padding: VVStyle.responsiveSize(16),
    // The bullets stand below.
    paddingBottom: VVStyle.responsiveSize(42),
  },
  top: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
  buttonsToCome: { height: VVStyle.responsiveSize(70), marginTop: 'auto' },
  bottom: { gap: VVStyle.responsiveSize(16) },
});
