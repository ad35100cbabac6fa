import { useEffect, useEffectEvent, useState } from 'react';
import { api } from '@/api/api';
import { LoadingArea } from '@/components/lists/LoadingArea';
import { BottomSheet } from '@/components/user-interface/modals/BottomSheet';
import { useOneRequest } from '@/components/user-interface/useOneRequest';
import { changeFrontendFieldNameToBackendFieldName } from './changeFrontendFieldNameToBackendFieldName';
import { editorOf } from './editorOf';
import type { AnswerPair, QuestionDefinition } from './frame/QuestionEditorProps';
import { forgetText, withUnsavedText } from './writing/unsavedTexts';

type Props = {
  fieldName?: string;
  onClose?: () => void;
  /** Follows a saved answer. */
  refreshFunction?: () => void;
};

const nothing = () => {};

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
          if (isWanted) setQuestion(withUnsavedText(answer.question));
        },
        () => {
          if (isWanted) close();
        },
      );
    return () => {
      isWanted = false;
    };
  }, [fieldName]);

  // A text waits for the next time, unless it has arrived or the member gives it up.
  const giveUp = () => {
    if (question && running === undefined) forgetText(question);
    onClose();
  };
  // What fails leaves the sheet as it is, with all that was written.
  const save = (answers: AnswerPair[]) =>
    run('save', async () => {
      await api.user.put.Me(Object.fromEntries(answers.map(({ key, value }) => [key, value])));
      if (question) forgetText(question);
      refreshFunction();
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
          closeEditPanel={giveUp}
          isSaving={running === 'save'}
        />
      )}
    </BottomSheet>
  );
}
