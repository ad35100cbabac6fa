import { memo, useEffect, useRef, useState } from 'react';
import { FlatList, type FlatListProps, View } from 'react-native';
import { LoadingIndicatorComp } from '@/components/user-interface/header/LoadingIndicatorComp';
import { useSafeArea } from '@/store/useSafeArea';
import { type PrefetchedProfile, ProfilePhotoArea } from '../photos/ProfilePhotoArea';
import type { UserObject } from '../record/UserModels';
import type { EProfileTabs } from '../sections/EProfileTabs';
import { ProfileTabs } from '../sections/ProfileTabs';
import { type ProfileRow, profileRows } from './profileRows';

type Props = {
  userId: number;
  /** Missing while it is on its way. */
  profile: UserObject | null;
  prefetchedData: PrefetchedProfile | null;
  refreshFunction: () => void;
  selectedTab: EProfileTabs;
  changeTab: (tab: EProfileTabs) => void;
  onScroll: FlatListProps<ProfileRow>['onScroll'];
};

const noRows: readonly ProfileRow[] = [];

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
  const [firstPictureOf, setFirstPictureOf] = useState<number>();
  const list = useRef<FlatList<ProfileRow>>(null);
  const isFirstPictureLoaded = firstPictureOf === userId;

  // biome-ignore lint/correctness/useExhaustiveDependencies: another member begins at the top
  useEffect(() => list.current?.scrollToOffset({ offset: 0, animated: false }), [userId]);

  return (
    <FlatList
      ref={list}
      data={profile ? profileRows[selectedTab] : noRows}
      keyExtractor={({ key }) => key}
      renderItem={({ item }) =>
        profile && item.draw({ profile, refreshFunction, isFirstPictureLoaded })
      }
      initialNumToRender={5}
      ListHeaderComponent={
        <>
          <ProfilePhotoArea
            profile={profile}
            refreshFunction={refreshFunction}
            prefetchedData={prefetchedData}
            isFirstPictureLoaded={isFirstPictureLoaded}
            setIsFirstPictureLoaded={(isLoaded) => setFirstPictureOf(isLoaded ? userId : undefined)}
          />
          {profile ? (
            <ProfileTabs selectedTab={selectedTab} changeTab={changeTab} />
          ) : (
            <LoadingIndicatorComp />
          )}
        </>
      }
      ListFooterComponent={<View style={{ height: bottom }} />}
      onScroll={onScroll}
      scrollEventThrottle={16}
    />
  );
});
