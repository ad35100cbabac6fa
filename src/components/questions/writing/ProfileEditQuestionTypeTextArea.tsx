import type { QuestionEditorProps } from '../frame/QuestionEditorProps';
import { ProfileEditQuestionTypeText } from './ProfileEditQuestionTypeText';

/** A question that is answered in a few sentences. */
export const ProfileEditQuestionTypeTextArea = (props: QuestionEditorProps) => (
  <ProfileEditQuestionTypeText {...props} isLong />
);
