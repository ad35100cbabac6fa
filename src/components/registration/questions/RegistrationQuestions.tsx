/*
 * Ties the questionnaire to the page: useQuestionnaire supplies the state and the actions, and
 * this component turns them into a body, a button and a way back. The body is the question, a
 * loading sign or a failure, depending on whether a question is there and whether a call is
 * running. When the server has no further question, goOnWithPhotos takes the member to the photo
 * upload.
 */
import { LogoutPopup } from '@/components/account/LogoutPopup';
import { LoadFailed } from '@/components/lists/LoadFailed';
import { LoadingIndicatorComp } from '@/components/user-interface/header/LoadingIndicatorComp';
import {
  EVVGenericButtonStyle,
  VVGenericButton,
} from '@/components/user-interface/VVGenericButton';
import { Language } from '@/localization/Language';
import { CheckPostLogin } from '@/member/postLogin';
import { LogNotificationPermission } from '@/member/pushPermission';
import { NavigateToRegisterSubPages } from '@/navigation/NavigationFunctions';
import { RegistrationStep } from '../frame/RegistrationStep';
import { QuestionBody } from './QuestionBody';
import { continueButtonStyle } from './questionRules';
import { useQuestionnaire } from './useQuestionnaire';
import { useSessionLanguage } from './useSessionLanguage';

function goOnWithPhotos() {
  // Not awaited, so the move to the photos doesn't wait for its result.
  void CheckPostLogin('regComplete');
  LogNotificationPermission();
  NavigateToRegisterSubPages('RegistrationPhotoUpload');
}

/** Asks a new member the server's questions, one at a time. */
export function RegistrationQuestions() {
  const { questionState, questionnaire } = useQuestionnaire(goOnWithPhotos);
  const { question, isWaiting, error } = questionState;
  useSessionLanguage(question?.field_name);
  // True only when a load has ended without any question. If a later call fails, the former
  // question stays in the state, so the page keeps it instead of turning to the failure view.
  const hasFailed = !question && !isWaiting;
  const buttonStyle = continueButtonStyle(questionState);

  const goOn = () => {
    // The button's look is also its lock: in any other style a press does nothing.
    if (buttonStyle !== EVVGenericButtonStyle.primary) return;
    // Without a question the same button serves as the retry and asks for the first one again.
    void (question ? questionnaire.next() : questionnaire.start());
  };
  const goBack = () => {
    // Three cases: a step back where the question allows it, the logout popup where it doesn't or
    // the load has failed, and nothing while the first question is still loading.
    if (question?.show_back_button) void questionnaire.previous();
    else if (question || hasFailed) LogoutPopup();
  };

  return (
    <RegistrationStep
      questionState={questionState}
      onBack={goBack}
      onLongBack={LogoutPopup}
      isStill={question?.field_type === 'birthday'}
      footer={
        <VVGenericButton
          testID="registration_next_question_button"
          title={Language(hasFailed ? 'try_again' : 'ios_help_page_continue_text')}
          style={buttonStyle}
          onPress={goOn}
        />
      }
    >
      {question && (
        <QuestionBody questionState={questionState} answerSetter={questionnaire.answer} />
      )}
      {!question && isWaiting && <LoadingIndicatorComp />}
      {hasFailed && <LoadFailed testID="registration_load_failed" error={error} />}
    </RegistrationStep>
  );
}
