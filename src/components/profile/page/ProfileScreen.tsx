import { useEffect, useRef, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { LoadFailed } from '@/components/lists/LoadFailed';
import { useRecord } from '@/components/lists/useRecord';
import { Colors } from '@/components/user-interface/Colors';
import { LoadingIndicatorComp } from '@/components/user-interface/header/LoadingIndicatorComp';
import { PostLoginDataChange } from '@/member/postLogin';
import { useRoute } from '@/navigation/router';
import { useStore } from '@/store/store';
import { ProfileHeader } from '../head/ProfileHeader';
import { type PrefetchedProfile, ProfilePhotoArea } from '../photos/ProfilePhotoArea';
import { EProfileTabs } from '../sections/EProfileTabs';
import { ProfileTabs } from '../sections/ProfileTabs';
import { GetUser } from '../UserActions';
import { BottomFade } from './BottomFade';
import { type ProfileRow, profileRows } from './profileRows';
import { useHeaderState } from './useHeaderState';
import { useProfileFocus } from './useProfileFocus';

type Params = {
  userId: number;
  getProfilePointer: string;
  prefetchedData?: PrefetchedProfile | null;
  /** Another text asks for the same member anew. */
  forceRefresh?: string;
};

const noRows: readonly ProfileRow[] = [];

/** Any member's profile, one's own included. Another member is shown in the same place. */
export function ProfileScreen() {
  const { params } = useRoute() as { params?: Partial<Params> };
  const {
    userId = 0,
    getProfilePointer = '',
    prefetchedData = null,
    forceRefresh = '',
  } = params ?? {};
  const bottom = useStore(({ temporaryAppState }) => temporaryAppState.safeAreaInsets.bottom);
  const loaded = useRecord({ userId, forceRefresh }, () => GetUser(userId, getProfilePointer));
  const [selectedTab, setSelectedTab] = useState<EProfileTabs>(EProfileTabs.about);
  const [firstPictureOf, setFirstPictureOf] = useState<number>();
  const list = useRef<FlatList<ProfileRow>>(null);
  const { headerState, onScroll } = useHeaderState();
  useProfileFocus();

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each member who is shown
  useEffect(() => {
    void PostLoginDataChange({ actionType: 'profileVisited', actionCount: 1 });
    list.current?.scrollToOffset({ offset: 0, animated: false });
  }, [userId]);

  const profile = loaded.answer?.user ?? null;
  const refresh = () => void loaded.reload();
  const isFirstPictureLoaded = firstPictureOf === userId;
  const photos = (
    <ProfilePhotoArea
      profile={profile}
      refreshFunction={refresh}
      prefetchedData={prefetchedData}
      isFirstPictureLoaded={isFirstPictureLoaded}
      setIsFirstPictureLoaded={(isLoaded) => setFirstPictureOf(isLoaded ? userId : undefined)}
    />
  );
  return (
    <View testID="profile_screen" style={styles.screen}>
      <ProfileHeader
        profile={profile}
        refreshFunction={refresh}
        state={loaded.phase === 'loading' ? 'loading' : headerState}
        prefetchedData={prefetchedData}
      />
      {loaded.phase === 'failed' ? (
        <LoadFailed testID="profile_load_failed" error={loaded.error} onTryAgain={refresh} />
      ) : (
        <FlatList
          ref={list}
          data={profile ? profileRows[selectedTab] : noRows}
          keyExtractor={({ key }) => key}
          renderItem={({ item }) =>
            profile && item.draw({ profile, refreshFunction: refresh, isFirstPictureLoaded })
          }
          extraData={loaded}
          initialNumToRender={5}
          ListHeaderComponent={
            <>
              {photos}
              {profile ? (
                <ProfileTabs selectedTab={selectedTab} changeTab={setSelectedTab} />
              ) : (
                <LoadingIndicatorComp />
              )}
            </>
          }
          ListFooterComponent={<View style={{ height: bottom }} />}
          onScroll={onScroll}
          scrollEventThrottle={16}
        />
      )}
      <BottomFade />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.White },
});
