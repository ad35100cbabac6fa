/*
 * Closes the character questionnaire with a heading, a check mark and two buttons, one to the
 * report and one to the home page. CharacterQuestionnaire mounts it as soon as the index has
 * reached the question count, which can already be so at the first drawing. Being mounted is what
 * sets off the work: the session is refreshed and a cookie is set before any button is pressed.
 */
import { useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { IconEmptyCircleCheck } from '@/components/icons/Icons';
import { Colors } from '@/components/user-interface/Colors';
import { textStyles } from '@/components/user-interface/textStyles';
import {
  EVVGenericButtonStyle,
  VVGenericButton,
} from '@/components/user-interface/VVGenericButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { RefreshSession } from '@/member/sessionActions';
import { NavigateToCharacterAnalysisPage, NavigateToHome } from '@/navigation/NavigationFunctions';
import { CookieStore } from '@/store/cookies';

/** All questions are answered: the report is there. */
export function CharacterAnalysisSuccessPage() {
  // The empty dependency list ties this to mounting, not to each drawing. A member who steps back
  // and answers the last question again mounts the page anew, and both calls run once more.
  useEffect(() => {
    // The session says that there is a report. Home asks for the questions no more.
    RefreshSession();
    // The expiry date is worked out at each run, so a later mount replaces the earlier one.
    CookieStore.set(
      'hideSlidingCard_completePersonality',
      'true',
      CookieStore.generateExpireDate(1, 'day'),
    );
  }, []);
  return (
    <View testID="character_success" style={styles.page}>
      <View style={styles.middle}>
        <Text role="heading" style={styles.title}>
          {Language('payment_text_20').trim()}
        </Text>
        <IconEmptyCircleCheck size={VVStyle.responsiveSize(100)} color={Colors.BrandPink} />
        <Text style={styles.text}>{Language('character_analysis_report_is_ready')}</Text>
      </View>
      <VVGenericButton
        testID="character_report_button"
        title={Language('ios_help_page_start_text')}
        style={EVVGenericButtonStyle.primary}
        onPress={() => NavigateToCharacterAnalysisPage('home')}
      />
      <VVGenericButton
        testID="character_home_button"
        title={Language('ui_iap_goto_homepage')}
        onPress={() => NavigateToHome()}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, gap: VVStyle.responsiveSize(12), paddingHorizontal: VVStyle.responsiveSize(16) },
  middle: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: VVStyle.responsiveSize(24),
  },
  title: { ...textStyles.page, textAlign: 'center' },
  text: { ...textStyles.body, textAlign: 'center', color: Colors.VVText2 },
});
