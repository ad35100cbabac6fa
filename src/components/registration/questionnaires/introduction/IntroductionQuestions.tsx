/*
 * Shows one written question at a time and keeps two sets of texts: what the server has, and what
 * stands in the fields. Typing changes the second set and the draft. Going on sends the current
 * text, copies it into the saved set, and then moves a step or, at the last question, goes home.
 * Going back puts the saved text in place of the typed one.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { api } from '@/api/api';
import type { AboutDetailQuestion } from '@/api/records';
import { answerPlace } from '@/components/registration/questions/writtenAnswers';
import { Colors } from '@/components/user-interface/Colors';
import { LoadingIndicatorComp } from '@/components/user-interface/header/LoadingIndicatorComp';
import { useIsThere } from '@/components/user-interface/useIsThere';
import { useOneRequest } from '@/components/user-interface/useOneRequest';
import {
  EVVGenericButtonStyle,
  VVGenericButton,
} from '@/components/user-interface/VVGenericButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { changeDraft, draftTo, dropDraft, sendDraft } from '@/member/drafts';
import { NavigateToHome } from '@/navigation/NavigationFunctions';
import { KeyboardArea } from '@/platform/screen/KeyboardArea';
import { TextFieldTypeQuestion } from './TextFieldTypeQuestion';

type Answers = Readonly<Record<string, string>>;
type Props = { questions: AboutDetailQuestion[] };

/** What was typed here or in the profile, and hasn't been saved, comes back. */
const withUnsaved = (saved: Answers): Answers =>
  Object.fromEntries(
    Object.entries(saved).map(([name, text]) => [name, draftTo(answerPlace(name), text)]),
  );
const savedAnswers = (questions: AboutDetailQuestion[]): Answers =>
  Object.fromEntries(questions.map(({ field_name, answer_value }) => [field_name, answer_value]));

/** One question after the other; going on saves the answer, going back drops what was typed. */
export function IntroductionQuestions({ questions }: Props) {
  // Both sets are filled at mounting only. This one comes first, because the answers start from it
  // with the unsaved drafts laid over.
  const [saved, setSaved] = useState(() => savedAnswers(questions));
  const [answers, setAnswers] = useState(() => withUnsaved(saved));
  const [step, setStep] = useState(0);
  const { running, run } = useOneRequest();
  const isThere = useIsThere();
  const question = questions[step];
  const isLast = step === questions.length - 1;
  // Stands behind all hooks, so that they run in the same order at each drawing. It applies when
  // the step has no question, as with an empty list.
  if (!question) return null;

  const { field_name } = question;
  const nextQuestion = () =>
    run(field_name, async () => {
      // Only the question on the page is sent, and an untouched one goes out as the text it
      // started with. If the call throws, the lines below don't run: the step stays and the typed
      // text is kept.
      const text = answers[field_name] ?? '';
      await sendDraft(answerPlace(field_name), () => api.user.put.Me({ [field_name]: text }));
      // Has to follow the successful call, since going back later restores from this set. Storing
      // the text before it was sent would make an unsaved text look saved.
      setSaved({ ...saved, [field_name]: text });
      // Who has left meanwhile is somewhere else, and stays there.
      if (!isThere()) return;
      if (isLast) NavigateToHome();
      else setStep(step + 1);
    });
  const previousQuestion = () => {
    // While an answer is on its way, a step back would be undone by the step that nextQuestion
    // takes at its end, which counts from the old value.
    if (running) return;
    // The draft and the text in the field are dropped together. If the draft stayed, withUnsaved
    // would bring the dropped text back the next time the questions are opened.
    dropDraft(answerPlace(field_name));
    setAnswers({ ...answers, [field_name]: saved[field_name] ?? '' });
    setStep(step - 1);
  };

  return (
    <KeyboardArea style={styles.area}>
      <View
        role="progressbar"
        aria-valuemin={1}
        aria-valuemax={questions.length}
        aria-valuenow={step + 1}
        style={styles.track}
      >
        <View style={styles.stub} />
        <View style={styles.rest}>
          <View
            style={[styles.fill, { width: `${(step / Math.max(1, questions.length - 1)) * 100}%` }]}
          />
        </View>
      </View>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        {running ? (
          <LoadingIndicatorComp />
        ) : (
          <TextFieldTypeQuestion
            questionObject={question}
            answers={answers}
            iAmGivingAnswer={(text, name) => {
              // The saved text goes along so that the draft can be compared with it; the field
              // itself is fed from the answers below.
              changeDraft(answerPlace(name), text, saved[name]);
              setAnswers({ ...answers, [name]: text });
            }}
          />
        )}
      </ScrollView>
      <View style={styles.buttons}>
        <View style={styles.half}>
          {step > 0 && (
            <VVGenericButton
              testID="introduction_previous_button"
              title={Language('mobile_reg_previous')}
              onPress={previousQuestion}
            />
          )}
        </View>
        <View style={styles.half}>
          <VVGenericButton
            testID="introduction_next_button"
            title={Language(isLast ? 'popup_finish_button_text' : 'mobile_reg_next')}
            style={EVVGenericButtonStyle.primary}
            onPress={nextQuestion}
          />
        </View>
      </View>
    </KeyboardArea>
  );
}

/**
 * Shared by the track and the fill; half of it rounds the right end of the bar.
 */
const thickness = VVStyle.responsiveSize(5);

/**
 * The bar is the fixed stub plus a fill in the remaining width, so some colour shows even at the
 * first question. With three questions the fill is 0%, 50% and 100%; with a single one the divisor
 * is held at 1 and the fill stays at 0%.
 */
const styles = StyleSheet.create({
  area: { flex: 1 },
  track: { flexDirection: 'row', height: thickness, backgroundColor: Colors.VVStroke1 },
  stub: { width: VVStyle.responsiveSize(10), backgroundColor: Colors.BrandPink },
  rest: { flex: 1 },
  fill: {
    height: thickness,
    borderTopRightRadius: thickness / 2,
    borderBottomRightRadius: thickness / 2,
    backgroundColor: Colors.BrandPink,
  },
  content: {
    paddingVertical: VVStyle.responsiveSize(28),
    paddingHorizontal: VVStyle.responsiveSize(20),
  },
  buttons: {
    flexDirection: 'row',
    gap: VVStyle.responsiveSize(12),
    padding: VVStyle.responsiveSize(16),
  },
  half: { flex: 1 },
});
