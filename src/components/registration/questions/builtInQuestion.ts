import { Language, type TextKey } from '@/localization/Language';
import type { RegistrationQuestionState } from './RegistrationQuestionState';

/** A step of the app's own in the look of the server's questions. */
export const builtInQuestion = (
  name: string,
  title: TextKey,
  detail: TextKey,
  progressPercent: number,
): RegistrationQuestionState => ({
  question: {
    field_name: name,
    field_type: name,
    question_text: Language(title),
    question_detail: Language(detail),
    show_back_button: false,
  },
  progressPercent,
  answer: {},
  errorMessage: '',
  isWaiting: false,
});
