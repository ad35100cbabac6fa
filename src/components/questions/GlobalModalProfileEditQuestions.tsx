import { useEffect, useEffectEvent, useState } from 'react';
import { api } from '@/api/api';
import { LoadingArea } from '@/components/lists/LoadingArea';
import { answerPlace } from '@/components/registration/questions/writtenAnswers';
import { BottomSheet } from '@/components/user-interface/modals/BottomSheet';
import { useOneRequest } from '@/components/user-interface/useOneRequest';
import { sendDraft } from '@/member/drafts';
import { changeFrontendFieldNameToBackendFieldName } from './changeFrontendFieldNameToBackendFieldName';
import { editorOf } from './editorOf';
import type { AnswerPair, QuestionDefinition } from './frame/QuestionEditorProps';

type Props = {
  fieldName?: string;
  onClose?: () => void;
  /** Hears the name of the question once it is there. */
  onAsked?: (fieldName: string) => void;
  /** Follows every attempt: without an answer the server may have saved it all the same. */
  refreshFunction?: (isSaved: boolean) => void;
};

const nothing = () => {};

/** Asks one question of the member's own profile and saves the answer. */
export function GlobalModalProfileEditQuestions({
  fieldName = '',
  onClose = nothing,
  onAsked = nothing,
  refreshFunction = nothing,
}: Props) {
  const [question, setQuestion] = useState<QuestionDefinition>();
  const { running, run } = useOneRequest();
  const close = useEffectEvent(onClose);
  const tell = useEffectEvent(onAsked);
  useEffect(() => {
    let isWanted = true;
    setQuestion(undefined);
    api.questions.get
      .QuestionRegistrationSingle(changeFrontendFieldNameToBackendFieldName(fieldName))
      .then(
        (answer) => {
          if (!isWanted) return;
          tell(answer.question.field_name);
          setQuestion(answer.question);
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
      const record = Object.fromEntries(answers.map(({ key, value }) => [key, value]));
      let isSaved = false;
      try {
        await sendDraft(answerPlace(question?.field_name ?? ''), () => api.user.put.Me(record));
        isSaved = true;
      } finally {
        refreshFunction(isSaved);
      }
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
