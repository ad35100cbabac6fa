import { useEffect, useEffectEvent, useState } from 'react';
import { api } from '@/api/api';
import { LoadingArea } from '@/components/lists/LoadingArea';
import {
  answerArrived,
  keepAnswer,
  withWrittenAnswer,
} from '@/components/registration/questions/writtenAnswers';
import { BottomSheet } from '@/components/user-interface/modals/BottomSheet';
import { useOneRequest } from '@/components/user-interface/useOneRequest';
import { changeFrontendFieldNameToBackendFieldName } from './changeFrontendFieldNameToBackendFieldName';
import { editorOf } from './editorOf';
import type { AnswerPair, QuestionDefinition } from './frame/QuestionEditorProps';

type Props = {
  fieldName?: string;
  onClose?: () => void;
  /** Follows every attempt: without an answer the server may have saved it all the same. */
  refreshFunction?: (isSaved: boolean) => void;
};

const nothing = () => {};
const isWritten = ({ field_type }: QuestionDefinition) => ['text', 'textarea'].includes(field_type);

/** Asks one question of the member's own profile and saves the answer. */
export function GlobalModalProfileEditQuestions({
  fieldName = '',
  onClose = nothing,
  refreshFunction = nothing,
}: Props) {
  const [question, setQuestion] = useState<QuestionDefinition>();
  const { running, run } = useOneRequest();
  const close = useEffectEvent(onClose);
  useEffect(() => {
    let isWanted = true;
    setQuestion(undefined);
    api.questions.get
      .QuestionRegistrationSingle(changeFrontendFieldNameToBackendFieldName(fieldName))
      .then(
        (answer) => {
          if (isWanted) setQuestion(withWrittenAnswer(answer.question));
        },
        () => {
          if (isWanted) close();
        },
      );
    return () => {
      isWanted = false;
    };
  }, [fieldName]);

  // What fails leaves the sheet as it is, with all that was written. If it has gone, the text waits for the next.
  const save = (answers: AnswerPair[]) =>
    run('save', async () => {
      const written = question && isWritten(question) ? answers : [];
      const texts = written.map(({ key, value }) => [key, String(value ?? '')] as const);
      for (const text of texts) keepAnswer(...text);
      let isSaved = false;
      try {
        await api.user.put.Me(Object.fromEntries(answers.map(({ key, value }) => [key, value])));
        isSaved = true;
      } finally {
        refreshFunction(isSaved);
      }
      for (const text of texts) answerArrived(...text);
      onClose();
    });

  const Editor = question && editorOf(question);
  return (
    // An editor brings a head of its own.
    <BottomSheet onClose={onClose} head={Editor ? false : undefined}>
      {!question && <LoadingArea testID="profile_edit_question_loading" />}
      {Editor && (
        <Editor
          question={question}
          giveAnswer={save}
          closeEditPanel={onClose}
          isSaving={running === 'save'}
        />
      )}
    </BottomSheet>
  );
}
