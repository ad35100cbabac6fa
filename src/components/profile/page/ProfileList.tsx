/*
 * Lays out the scrolling body of a profile: the photo area on top, then the tabs and the sections
 * of the chosen tab, or a loading indicator while the record is missing. The photo area reports
 * when its first picture has loaded, and that flag is passed down to the sections. A change of
 * member scrolls the list back to the top.
 */
import { memo, useEffect, useRef, useState } from 'react';
import { ScrollView, type ScrollViewProps, View } from 'react-native';
import { LoadingIndicatorComp } from '@/components/user-interface/header/LoadingIndicatorComp';
import { useSafeArea } from '@/store/useSafeArea';
import { type PrefetchedProfile, ProfilePhotoArea } from '../photos/ProfilePhotoArea';
import type { UserObject } from '../record/UserModels';
import type { EProfileTabs } from '../sections/EProfileTabs';
import { ProfileTabs } from '../sections/ProfileTabs';
import { ProfileSections } from './ProfileSections';
import { profileRows } from './profileRows';

type Props = {
  userId: number;
  /** Missing while it is on its way. */
  profile: UserObject | null;
  prefetchedData: PrefetchedProfile | null;
  refreshFunction: () => void;
  selectedTab: EProfileTabs;
  changeTab: (tab: EProfileTabs) => void;
  onScroll: ScrollViewProps['onScroll'];
};

/** The photos of a member and all that the chosen tab says below them. */
export const ProfileList = memo(function ProfileList({
  userId,
  profile,
  prefetchedData,
  refreshFunction,
  selectedTab,
  changeTab,
  onScroll,
}: Props) {
  const { bottom } = useSafeArea();
  // Keeps the id of the member whose first picture has loaded instead of a plain yes or no. When
  // the page goes from member 5 to member 8, 5 === 8 is false in that very render, so the flag
  // needs no reset.
  const [firstPictureOf, setFirstPictureOf] = useState<number>();
  const list = useRef<ScrollView>(null);
  const isFirstPictureLoaded = firstPictureOf === userId;

  // biome-ignore lint/correctness/useExhaustiveDependencies: another member begins at the top
  useEffect(() => list.current?.scrollTo({ y: 0, animated: false }), [userId]);

  // The key on the sections remounts them for another member, so no state inside them carries
  // over.
  return (
    <ScrollView ref={list} onScroll={onScroll} scrollEventThrottle={16}>
      <ProfilePhotoArea
        profile={profile}
        refreshFunction={refreshFunction}
        prefetchedData={prefetchedData}
        isFirstPictureLoaded={isFirstPictureLoaded}
        setIsFirstPictureLoaded={(isLoaded) => setFirstPictureOf(isLoaded ? userId : undefined)}
      />
      {profile ? (
        <>
          <ProfileTabs selectedTab={selectedTab} changeTab={changeTab} />
          <ProfileSections
            key={userId}
            rows={profileRows[selectedTab]}
            profile={profile}
            refreshFunction={refreshFunction}
            isFirstPictureLoaded={isFirstPictureLoaded}
          />
        </>
      ) : (
        <LoadingIndicatorComp />
      )}
      <View style={{ height: bottom }} />
    </ScrollView>
  );
});
