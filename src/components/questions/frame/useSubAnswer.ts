import { useState } from 'react';
import type { AnswerValue } from '@/api/records';
import { heldAnswer } from '@/components/registration/questions/RegistrationQuestion';
import type { AnswerPair, QuestionDefinition } from './QuestionEditorProps';

/** The question below the main one. An answer to it goes back also when nothing shows it. */
export function useSubAnswer({ sub_question }: QuestionDefinition) {
  const subQuestion = sub_question?.[0];
  const [subAnswer, setSubAnswer] = useState<AnswerValue | undefined>(() =>
    heldAnswer(subQuestion),
  );
  const name = subQuestion?.field_name;
  const subPairs: AnswerPair[] = name ? [{ key: name, value: subAnswer }] : [];
  return { subQuestion: name ? subQuestion : undefined, subAnswer, setSubAnswer, subPairs };
}
