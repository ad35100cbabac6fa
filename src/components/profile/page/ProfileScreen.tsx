/*
 * Loads the member named by the route and puts the header, the body and the fade at the bottom
 * together. The record from useRecord feeds both header and list, and one refresh callback serves
 * them, the retry after a failure and the return to one's own profile. The chosen tab and the
 * scroll state are held here, because the list reports them and the header needs the latter.
 */
import { useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useRecord } from '@/components/lists/useRecord';
import { useReturn } from '@/components/lists/useReturn';
import { Colors } from '@/components/user-interface/Colors';
import { PostLoginDataChange } from '@/member/postLogin';
import { useRoute } from '@/navigation/router';
import { useScreenInFront } from '@/navigation/useScreenInFront';
import { ProfileHeader } from '../head/ProfileHeader';
import { memberOf } from '../memberOf';
import type { PrefetchedProfile } from '../photos/ProfilePhotoArea';
import { isOwnProfile } from '../record/isOwnProfile';
import { EProfileTabs } from '../sections/EProfileTabs';
import { GetUser } from '../UserActions';
import { BottomFade } from './BottomFade';
import { ProfileList } from './ProfileList';
import { ProfileMissing } from './ProfileMissing';
import { useHeaderState } from './useHeaderState';

/** Any member's profile, one's own included. Another member is shown in the same place. */
export function ProfileScreen() {
  const { params } = useRoute<'Detail'>();
  const { userId, getProfilePointer } = memberOf(params);
  const prefetchedData = (params?.prefetchedData ?? null) as PrefetchedProfile | null;
  const forceRefresh = params?.forceRefresh ?? '';
  const { phase, answer, error, reload } = useRecord({ userId, forceRefresh }, () =>
    GetUser(userId, getProfilePointer),
  );
  // Drops the promise of reload, so callers get a plain function. It keeps its identity as long as
  // reload does, which spares the memoised list a redraw.
  const refresh = useCallback(() => void reload(), [reload]);
  // Held above the list, so the choice outlives the list being replaced by the failure view.
  const [selectedTab, setSelectedTab] = useState<EProfileTabs>(EProfileTabs.about);
  const { headerState, onScroll } = useHeaderState();
  useScreenInFront('ProfileDetail', '', 'hideBoth', false);

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each member who is shown
  useEffect(() => {
    // Runs on mount and whenever the id changes, not on a refresh. Nothing waits for it, and one's
    // own profile counts as well.
    void PostLoginDataChange({ actionType: 'profileVisited', actionCount: 1 });
  }, [userId]);

  // Null until an answer is there; the list then shows its loading indicator below the photo area.
  const profile = answer?.user ?? null;
  // Members come back to their own profile to see what they have changed.
  useReturn(() => profile && isOwnProfile(profile) && refresh());

  // Loading takes precedence over the scroll state in the header.
  return (
    <View testID="profile_screen" style={styles.screen}>
      <ProfileHeader
        profile={profile}
        refreshFunction={refresh}
        state={phase === 'loading' ? 'loading' : headerState}
        prefetchedData={prefetchedData}
      />
      {phase === 'failed' ? (
        <ProfileMissing error={error} onTryAgain={refresh} />
      ) : (
        <ProfileList
          userId={userId}
          profile={profile}
          prefetchedData={prefetchedData}
          refreshFunction={refresh}
          selectedTab={selectedTab}
          changeTab={setSelectedTab}
          onScroll={onScroll}
        />
      )}
      <BottomFade />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.White },
});
