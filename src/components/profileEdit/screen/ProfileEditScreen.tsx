import { useCallback } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { LoadFailed } from '@/components/lists/LoadFailed';
import { LoadingArea } from '@/components/lists/LoadingArea';
import { Colors } from '@/components/user-interface/Colors';
import {
  NavigationHeaderAndFooterStatusChange,
  SetCurrentRouteIdentifier,
} from '@/navigation/NavigationFunctions';
import { useFocusEffect } from '@/navigation/router';
import { useStore } from '@/store/store';
import { ProfileEditPhotoArea } from '../photos/ProfileEditPhotoArea';
import { ProfileEditCompletePercent } from './ProfileEditCompletePercent';
import { ProfileEditHeader } from './ProfileEditHeader';
import { useOwnProfile } from './useOwnProfile';

/** Where members change their own profile. */
export function ProfileEditScreen() {
  const { top, bottom } = useStore(({ temporaryAppState }) => temporaryAppState.safeAreaInsets);
  const { phase, answer: userEditObject, error, reload } = useOwnProfile();

  useFocusEffect(
    useCallback(() => {
      SetCurrentRouteIdentifier('ProfileEdit', '');
      NavigationHeaderAndFooterStatusChange('hideBoth', false);
    }, []),
  );

  return (
    <View testID="profile_edit_screen" style={[styles.screen, { paddingTop: top }]}>
      <ProfileEditHeader />
      {phase === 'loading' && <LoadingArea testID="profile_edit_loading_area" />}
      {phase === 'failed' && (
        <LoadFailed
          testID="profile_edit_load_failed"
          error={error}
          onTryAgain={() => void reload()}
        />
      )}
      {userEditObject && (
        <ScrollView
          testID="profile_edit_scroll_area"
          contentContainerStyle={{ paddingBottom: bottom }}
        >
          <ProfileEditCompletePercent userEditObject={userEditObject} />
          <ProfileEditPhotoArea userEditObject={userEditObject} refreshFunction={reload} />
        </ScrollView>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.White },
});
