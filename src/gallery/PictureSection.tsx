/*
 * Renders a wrapping grid of illustrations, each in a box of the same size with its name below.
 * The pictures are built once, when the module loads, and kept in a record by name; each render
 * turns that record into pairs, drops the ones the gallery's search does not ask for and lays out
 * the rest. The search text comes from a React context through useSearch, so the section takes no
 * props and keeps no state of its own. Adding a picture takes an import and an entry in the
 * record, nothing in the component.
 */
import type { ReactElement } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { AllPhotosPicture } from '@/components/helpCenter/pictures/AllPhotosPicture';
import { AppsWithPhotosPicture } from '@/components/helpCenter/pictures/AppsWithPhotosPicture';
import { CameraSwitchPicture } from '@/components/helpCenter/pictures/CameraSwitchPicture';
import { OpenSettingsPicture } from '@/components/helpCenter/pictures/OpenSettingsPicture';
import { PhotosOrCameraPicture } from '@/components/helpCenter/pictures/PhotosOrCameraPicture';
import { PrivacySettingsPicture } from '@/components/helpCenter/pictures/PrivacySettingsPicture';
import { CalendarPicture } from '@/components/newsFeed/pictures/CalendarPicture';
import { CameraPicture } from '@/components/newsFeed/pictures/CameraPicture';
import { ConfirmedPhonePicture } from '@/components/newsFeed/pictures/ConfirmedPhonePicture';
import { CountdownPicture } from '@/components/newsFeed/pictures/CountdownPicture';
import { LivePicture } from '@/components/newsFeed/pictures/LivePicture';
import { MagnifierPicture } from '@/components/newsFeed/pictures/MagnifierPicture';
import { QuestionPicture } from '@/components/newsFeed/pictures/QuestionPicture';
import { StarsPicture } from '@/components/newsFeed/pictures/StarsPicture';
import { AdvertisingPhoto } from '@/components/photoUpload/pictures/AdvertisingPhoto';
import { BareSkinPhoto } from '@/components/photoUpload/pictures/BareSkinPhoto';
import { ChildPhoto } from '@/components/photoUpload/pictures/ChildPhoto';
import { CloseUpPhoto } from '@/components/photoUpload/pictures/CloseUpPhoto';
import { GroupPhoto } from '@/components/photoUpload/pictures/GroupPhoto';
import { ManPortraitPhoto } from '@/components/photoUpload/pictures/ManPortraitPhoto';
import { ManWithGuitarPhoto } from '@/components/photoUpload/pictures/ManWithGuitarPhoto';
import { PhotosFailedPicture } from '@/components/photoUpload/pictures/PhotosFailedPicture';
import { PhotosUploadedPicture } from '@/components/photoUpload/pictures/PhotosUploadedPicture';
import { SomebodyElsePhoto } from '@/components/photoUpload/pictures/SomebodyElsePhoto';
import { WomanHikingPhoto } from '@/components/photoUpload/pictures/WomanHikingPhoto';
import { WomanPortraitPhoto } from '@/components/photoUpload/pictures/WomanPortraitPhoto';
import { HarmonyMiddlePicture } from '@/components/profile/harmony/pictures/HarmonyMiddlePicture';
import { HarmonyRadar } from '@/components/profile/harmony/pictures/HarmonyRadar';
import { HeartArrowPicture } from '@/components/profile/harmony/pictures/HeartArrowPicture';
import { MagnetPicture } from '@/components/profile/harmony/pictures/MagnetPicture';
import { PartyPopperPicture } from '@/components/profile/harmony/pictures/PartyPopperPicture';
import { BirthdayPicture } from '@/components/registration/pictures/BirthdayPicture';
import { FindingPeoplePicture } from '@/components/swipe/pictures/FindingPeoplePicture';
import { NoBoostPicture } from '@/components/swipe/pictures/NoBoostPicture';
import { NoLikesPicture } from '@/components/swipe/pictures/NoLikesPicture';
import { NoMoreMenPicture } from '@/components/swipe/pictures/NoMoreMenPicture';
import { NoMoreWomenPicture } from '@/components/swipe/pictures/NoMoreWomenPicture';
import { NoSuperLikePicture } from '@/components/swipe/pictures/NoSuperLikePicture';
import { TryBoostPicture } from '@/components/swipe/pictures/TryBoostPicture';
import { TrySuperLikePicture } from '@/components/swipe/pictures/TrySuperLikePicture';
import { Colors } from '@/components/user-interface/Colors';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { useSearch } from './searched';

/**
 * The key does three jobs: it is the caption, the React key and the text the search looks through,
 * so it has to be unique and should match the component's name. Object.entries yields such keys in
 * the order they are written here, which makes this order the order on screen. The elements are
 * immutable descriptions, so one set can serve every render; a picture that needs props gets them
 * here, as TrySuperLikePicture does with isForMan.
 */
const pictures: Record<string, ReactElement> = {
  AllPhotosPicture: <AllPhotosPicture />,
  AppsWithPhotosPicture: <AppsWithPhotosPicture />,
  CameraSwitchPicture: <CameraSwitchPicture />,
  OpenSettingsPicture: <OpenSettingsPicture />,
  PhotosOrCameraPicture: <PhotosOrCameraPicture />,
  PrivacySettingsPicture: <PrivacySettingsPicture />,
  CalendarPicture: <CalendarPicture />,
  CameraPicture: <CameraPicture />,
  ConfirmedPhonePicture: <ConfirmedPhonePicture />,
  CountdownPicture: <CountdownPicture />,
  LivePicture: <LivePicture />,
  MagnifierPicture: <MagnifierPicture />,
  QuestionPicture: <QuestionPicture />,
  StarsPicture: <StarsPicture />,
  AdvertisingPhoto: <AdvertisingPhoto />,
  BareSkinPhoto: <BareSkinPhoto />,
  ChildPhoto: <ChildPhoto />,
  CloseUpPhoto: <CloseUpPhoto />,
  GroupPhoto: <GroupPhoto />,
  ManPortraitPhoto: <ManPortraitPhoto />,
  ManWithGuitarPhoto: <ManWithGuitarPhoto />,
  PhotosFailedPicture: <PhotosFailedPicture />,
  PhotosUploadedPicture: <PhotosUploadedPicture />,
  SomebodyElsePhoto: <SomebodyElsePhoto />,
  WomanHikingPhoto: <WomanHikingPhoto />,
  WomanPortraitPhoto: <WomanPortraitPhoto />,
  HarmonyMiddlePicture: <HarmonyMiddlePicture />,
  HarmonyRadar: <HarmonyRadar />,
  HeartArrowPicture: <HeartArrowPicture />,
  MagnetPicture: <MagnetPicture />,
  PartyPopperPicture: <PartyPopperPicture />,
  BirthdayPicture: <BirthdayPicture />,
  FindingPeoplePicture: <FindingPeoplePicture />,
  NoBoostPicture: <NoBoostPicture />,
  NoLikesPicture: <NoLikesPicture />,
  NoMoreMenPicture: <NoMoreMenPicture />,
  NoMoreWomenPicture: <NoMoreWomenPicture />,
  NoSuperLikePicture: <NoSuperLikePicture />,
  TryBoostPicture: <TryBoostPicture />,
  TrySuperLikePicture: <TrySuperLikePicture isForMan />,
};

/** Every illustration; those without a size of their own fill the box. */
export function PictureSection() {
  // Reads the search context, so a change of the search text renders the section again with a new
  // predicate. As a hook it has to be called here at the top level and not within the filter
  // below, where the number of calls would depend on the record.
  const isSearched = useSearch();
  // The word 'pictures' is searched along with each name, so typing it shows the whole section,
  // even HarmonyRadar, whose own name lacks it. A search for "heart pic" is tested against
  // "pictures heartarrowpicture" and keeps that entry, because both parts occur in it. An empty
  // search keeps every entry, and one that matches nothing leaves an empty View. Filtering comes
  // before mapping so that a picture not looked for is not mounted at all.
  return (
    <View style={styles.pictures}>
      {Object.entries(pictures)
        .filter(([name]) => isSearched('pictures', name))
        .map(([name, picture]) => (
          <View key={name} style={styles.piece}>
            <View style={styles.frame}>{picture}</View>
            <Text style={styles.name} selectable>
              {name}
            </Text>
          </View>
        ))}
    </View>
  );
}

/**
 * A piece is 300 wide and its frame 240 high whatever the picture measures, which keeps the rows
 * even. Three pieces side by side need 3 × 300 + 2 × 12 = 924; in less width the third wraps. The
 * hidden overflow cuts larger pictures off at the frame and also makes them follow its rounded
 * corners. The font style is spread last, so a property it shares with the lines above would win
 * over them.
 */
const styles = StyleSheet.create({
  pictures: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  piece: { width: 300 },
  frame: {
    height: 240,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: 12,
    backgroundColor: Colors.White,
  },
  name: {
    marginTop: 4,
    textAlign: 'center',
    fontSize: 11,
    lineHeight: 16,
    color: Colors.VVText2,
    ...VVStyle.fontWeights.fontRegular,
  },
});
