/*
 * Loads the questions about the member, keeps those that are answered with free text, and hands
 * them to IntroductionQuestions. The exit button stands above the content in every phase, so the
 * member can also leave during the load or after a failure. When no question is left after the
 * filter, the screen goes to the home page instead of showing an empty questionnaire.
 */
import { useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { api } from '@/api/api';
import { NotLoaded } from '@/components/lists/NotLoaded';
import { useRecord } from '@/components/lists/useRecord';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { NavigateToHome } from '@/navigation/NavigationFunctions';
import { confirmExit } from './confirmExit';
import { IntroductionQuestions } from './IntroductionQuestions';

/** Only these can be answered here. */
const loadQuestions = async () =>
  (await api.questions.get.QuestionsAboutDetail()).filter(
    ({ field_type }) => field_type === 'textarea',
  );

/** Leads members through the questions in which they tell of themselves. */
export function IntroduceYourselfQuestionsActionComp() {
  const loading = useRecord('questions', loadQuestions);
  const questions = loading.answer;
  // Stays false while the answer is undefined, so neither a running nor a failed load counts as an
  // empty list.
  const hasNone = questions?.length === 0;
  useEffect(() => {
    // Navigation is a side effect and has to wait until the drawing is done. The dependency is a
    // boolean, so redraws with the same result don't navigate again.
    if (hasNone) NavigateToHome();
  }, [hasNone]);

  return (
    <View testID="introduction_screen" style={styles.screen}>
      <View style={styles.bar}>
        <VVButton testID="introduction_exit_button" onPress={confirmExit} style={styles.exit}>
          <Text style={styles.exitText}>{Language('acc_quit')}</Text>
        </VVButton>
      </View>
      <NotLoaded testID="introduction" of={loading} text="error_tryagain_later" />
      {questions && !hasNone && <IntroductionQuestions questions={questions} />}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  bar: { flexDirection: 'row', justifyContent: 'flex-end' },
  exit: {
    minHeight: VVStyle.responsiveSize(44),
    justifyContent: 'center',
    paddingHorizontal: VVStyle.responsiveSize(16),
  },
  exitText: textStyles.label,
});
