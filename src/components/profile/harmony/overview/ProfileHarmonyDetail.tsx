/*
 * Lays out the overview screen: a header, and below it the row of scores and the radar in one
 * scroll view. The record arrives through HarmonyOfRoute's render function, so both parts get the
 * same object, and the header does not depend on it.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { Language } from '@/localization/Language';
import { useScreenInFront } from '@/navigation/useScreenInFront';
import { HarmonyOfRoute } from '../HarmonyOfRoute';
import { ProfileHeaderForSubPages } from '../ProfileHeaderForSubPages';
import { ProfileHarmonyProgressSummaryRow } from './ProfileHarmonyProgressSummaryRow';
import { ProfileHarmonyRadarArea } from './ProfileHarmonyRadarArea';

/** How well the viewer and a member fit, at a glance. */
export function ProfileHarmonyDetail() {
  useScreenInFront('ProfileHarmonyDetail', '', 'hideBoth', false);
  return (
    <View testID="harmony_screen" style={styles.screen}>
      <ProfileHeaderForSubPages title={Language('profile_match_analysis')} type="main" />
      <HarmonyOfRoute>
        {(harmony) => (
          <ScrollView contentContainerStyle={styles.content} alwaysBounceVertical={false}>
            <ProfileHarmonyProgressSummaryRow harmony={harmony} />
            <ProfileHarmonyRadarArea harmony={harmony} />
          </ScrollView>
        )}
      </HarmonyOfRoute>
    </View>
  );
}

/**
 * The content grows to at least the height of the scroll view. The radar area, which grows too,
 * can then spread its parts over a tall screen, while on a short one the page scrolls.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.White },
  content: { flexGrow: 1 },
});
