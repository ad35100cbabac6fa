/*
 * Shows what is new and offers the way to the store. `readUpdate` turns the route's parameters
 * into a release list, an address and whether the update is required, and the rest follows from
 * these three. A required update removes the quit button and makes the system's back action do
 * nothing.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { openStore } from '@/member/openStore';
import { leaveUpdatePage } from '@/member/updatePage';
import { useRoute } from '@/navigation/router';
import { onSystemBack } from '@/platform/screen/systemBack';
import { useSafeArea } from '@/store/useSafeArea';
import { EntryButton } from '../look/EntryButton';
import { entryLook } from '../look/entryLook';
import { ReleaseCard } from './ReleaseCard';
import { readUpdate } from './readUpdate';
import { UpdatePicture } from './UpdatePicture';

/** Says that there is a newer app. A required update leaves no way past this page but the store. */
export function UpdateRequiredPage() {
  const { params } = useRoute<'UpdateRequired'>();
  // The initializer runs on the first render only, so the page keeps these values even if the
  // route's parameters change later.
  const [{ releases, link, isRequired }] = useState(() => readUpdate(params));
  const { top, bottom } = useSafeArea();

  // The inner arrow returns what `onSystemBack` gives, and React runs that as the effect's cleanup
  // on unmount or before a new handler is set.
  useEffect(
    () =>
      onSystemBack(() => {
        if (!isRequired) leaveUpdatePage();
        // Returned in both cases, so a back press is reported as handled even when the page stays.
        return true;
      }),
    [isRequired],
  );

  // The heading depends on whether there is a list, not on `isRequired`: an empty list is truthy
  // and takes the first text with no cards, while undefined takes the second. A store that fails
  // to open is ignored, and the button remains for another try.
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <ScrollView contentContainerStyle={styles.content}>
        <UpdatePicture />
        <Text accessibilityRole="header" style={styles.heading}>
          {Language(
            releases
              ? 'app_update_required_update_description_non_required'
              : 'app_update_required_update_description_less',
          )}
        </Text>
        {releases?.map((release) => (
          <ReleaseCard key={release.version_number} release={release} />
        ))}
      </ScrollView>
      <View style={[styles.bar, { paddingBottom: bottom + VVStyle.responsiveSize(12) }]}>
        <View style={styles.buttons}>
          {!isRequired && (
            <View style={styles.button}>
              <EntryButton title={Language('acc_quit')} onPress={leaveUpdatePage} />
            </View>
          )}
          <View style={styles.button}>
            <EntryButton
              title={Language('app_update_update_now')}
              color={entryLook.green}
              onPress={() => void openStore(link).catch(() => {})}
            />
          </View>
        </View>
      </View>
    </View>
  );
}

/**
 * Each button has `flex: 1`: two share the row equally, and the store button alone fills it.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.White },
  content: {
    ...entryLook.column,
    flexGrow: 1,
    padding: VVStyle.responsiveSize(24),
    gap: VVStyle.responsiveSize(16),
  },
  heading: {
    textAlign: 'center',
    fontSize: VVStyle.responsiveSize(16),
    lineHeight: VVStyle.responsiveSize(25),
    color: Colors.VVText1,
    ...VVStyle.fontWeights.fontSemiBold,
  },
  bar: {
    paddingTop: VVStyle.responsiveSize(12),
    paddingHorizontal: VVStyle.responsiveSize(24),
    borderTopWidth: 1,
    borderTopColor: Colors.GreyStroke,
  },
  buttons: { ...entryLook.column, flexDirection: 'row', gap: VVStyle.responsiveSize(12) },
  button: { flex: 1 },
});
