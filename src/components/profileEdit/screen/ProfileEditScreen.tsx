/*
 * Puts together the screen on which members edit their profile. One FlatList serves both tabs: it
 * has rows only on the edit tab with a loaded profile, and its empty state shows either the posts
 * or the state of loading. Sections ask for a question through openEditPanelFunction, which sets
 * the panel state; after an attempt to save, the panel calls refresh, and the new profile flows
 * back into the rows.
 */
import { useEffect, useRef, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { NotLoaded } from '@/components/lists/NotLoaded';
import { Colors } from '@/components/user-interface/Colors';
import { useRoute } from '@/navigation/router';
import { useScreenInFront } from '@/navigation/useScreenInFront';
import { useSafeArea } from '@/store/useSafeArea';
import { ProfileEditSeparator } from '../sections/ProfileEditSeparator';
import { EProfileEditTabs } from './EProfileEditTabs';
import { ProfileEditFeedList } from './ProfileEditFeedList';
import { ProfileEditHeader } from './ProfileEditHeader';
import { ProfileEditPanel } from './ProfileEditPanel';
import { ProfileEditTabSwitcher } from './ProfileEditTabSwitcher';
import { type ProfileEditRow, profileEditRows } from './profileEditRows';
import { useOwnProfile } from './useOwnProfile';

/**
 * One shared empty array, so the list gets the same data object on each render without rows.
 */
const noRows: readonly ProfileEditRow[] = [];

/** Where members change their own profile. */
export function ProfileEditScreen() {
  const { top, bottom } = useSafeArea();
  // The rows depend on the answer and not on the phase, so they stay as long as there is an
  // answer.
  const { phase, answer: userEditObject, error, refresh } = useOwnProfile();
  const [activeTab, setActiveTab] = useState(EProfileEditTabs.edit);
  // Visibility and field change together, so the panel never opens with the field of an earlier
  // question. Closing empties the name again.
  const [panel, setPanel] = useState({ isVisible: false, fieldName: '' });
  const openEditPanelFunction = (fieldName: string) => setPanel({ isVisible: true, fieldName });

  // The question that the member came for is asked once.
  const { openEditFieldName } = useRoute<'ProfileEdit'>().params ?? {};
  // A ref keeps its first value, so later renders don't overwrite it, and emptying it causes no
  // render.
  const fieldToOpen = useRef(openEditFieldName);
  // Waits for the profile, then runs again for each new one. The name is taken out at the first
  // run, so a refresh after saving doesn't ask the same question again.
  useEffect(() => {
    if (!userEditObject) return;
    const fieldName = fieldToOpen.current;
    fieldToOpen.current = '';
    // Without a parameter the name is undefined, and nothing opens.
    if (typeof fieldName === 'string' && fieldName) setPanel({ isVisible: true, fieldName });
  }, [userEditObject]);

  useScreenInFront('ProfileEdit', '', 'hideBoth', false);

  // The panel is mounted on the edit tab only; changing to the posts unmounts it.
  return (
    <View testID="profile_edit_screen" style={[styles.screen, { paddingTop: top }]}>
      <ProfileEditHeader />
      <FlatList
        testID="profile_edit_scroll_area"
        data={userEditObject && activeTab === EProfileEditTabs.edit ? profileEditRows : noRows}
        keyExtractor={({ key }) => key}
        renderItem={({ item }) =>
          userEditObject
            ? item.draw({ userEditObject, openEditPanelFunction, refreshFunction: refresh })
            : null
        }
        extraData={userEditObject}
        initialNumToRender={5}
        ItemSeparatorComponent={ProfileEditSeparator}
        ListHeaderComponent={
          <ProfileEditTabSwitcher activeTab={activeTab} setActiveTab={setActiveTab} />
        }
        ListEmptyComponent={
          phase === 'loaded' ? (
            <ProfileEditFeedList />
          ) : (
            <NotLoaded testID="profile_edit" of={{ phase, error, reload: refresh }} />
          )
        }
        contentContainerStyle={[styles.list, { paddingBottom: bottom }]}
      />
      {activeTab === EProfileEditTabs.edit && (
        <ProfileEditPanel
          {...panel}
          setIsVisible={(isVisible) =>
            setPanel({ isVisible, fieldName: isVisible ? panel.fieldName : '' })
          }
          refreshProfileEdit={(isSaved) => void refresh(isSaved)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.White },
  list: { flexGrow: 1 },
});
