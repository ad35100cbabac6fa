/*
 * Builds the frame that the harmony pages share: a header, then a summary, a progress row and the
 * page's own content in one scroll view. HarmonyOfRoute supplies the harmony, and the same object
 * goes to all three parts. The header stands outside it, so the way back is there while the
 * harmony loads or has failed.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { Language, type TextKey } from '@/localization/Language';
import { useScreenInFront } from '@/navigation/useScreenInFront';
import type { HarmonyObject } from '../../record/UserModels';
import { HarmonyOfRoute } from '../HarmonyOfRoute';
import type { HarmonyType } from '../harmonyIcons';
import { ProfileHeaderForSubPages } from '../ProfileHeaderForSubPages';
import { ProfileHarmonyDetailProgressRow } from './ProfileHarmonyDetailProgressRow';
import { ProfileHarmonyDetailSummaryRow } from './ProfileHarmonyDetailSummaryRow';

type Props = {
  /**
   * A key and not a text; it is translated here.
   */
  title: TextKey;
  /**
   * Chooses the rows' content, the header's info icon and the test ID, such as
   * harmony_character_screen.
   */
  type: HarmonyType;
  /**
   * Called only once there is a harmony. The scroll view adds no space at its end, so the content
   * has to bring its own.
   */
  children: (harmony: HarmonyObject) => ReactNode;
};

/** What the pages about the four sides of a harmony have in common. */
export function HarmonyCategoryPage({ title, type, children }: Props) {
  useScreenInFront('ProfileZodiacHarmonyDetail', '', 'hideBoth', false);
  return (
    <View testID={`harmony_${type}_screen`} style={styles.screen}>
      <ProfileHeaderForSubPages
        title={Language(title)}
        type={type === 'zodiac' ? 'zodiac' : 'main'}
      />
      <HarmonyOfRoute>
        {(harmony) => (
          <ScrollView>
            <ProfileHarmonyDetailSummaryRow harmony={harmony} type={type} />
            <ProfileHarmonyDetailProgressRow harmony={harmony} type={type} />
            {children(harmony)}
          </ScrollView>
        )}
      </HarmonyOfRoute>
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: Colors.White } });
