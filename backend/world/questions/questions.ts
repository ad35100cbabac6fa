/*
 * Merges the four question lists into one map by field, from which both the lookup and the list
 * for the own profile are drawn.
 */
import { aboutDetailQuestions } from './aboutDetail';
import { characterQuestions } from './character';
import { lifeQuestions } from './life';
import type { Question } from './question';
import { registrationQuestions } from './signUp';

/**
 * Keeps the order of the lists. Sub-questions aren't entered by themselves; they stay inside their
 * parent entry.
 */
const allQuestions = new Map(
  [...registrationQuestions, ...lifeQuestions, ...aboutDetailQuestions, ...characterQuestions].map(
    (entry) => [entry.field, entry],
  ),
);

export const findQuestion = (field: string): Question | undefined => allQuestions.get(field);

/** The questions whose answers the own profile lists, answered or not. */
export const listedQuestions: Question[] = [...allQuestions.values()].filter(
  ({ field }) =>
    !field.startsWith('character_analysis_') &&
    ![
      'email_or_phone_number',
      'password',
      'name',
      'gender',
      'birthday_day',
      'district_id',
      'hobbies',
      'life_types',
      'character_general',
    ].includes(field),
);
