/*
 * Builds the plain objects that describe profile questions. The list helpers produce the options
 * or subQuestions passed to question() through its last argument.
 */
import type { AnswerValue, QuestionFieldType } from '../../../src/api/records';
import { noText, sameText, type Text } from '../language';

export type Option = { value: AnswerValue; text: Text; icon: string };

export type Question = {
  field: string;
  type: QuestionFieldType;
  title: Text;
  detail: Text;
  options: Option[];
  subQuestions: Question[];
};

export function question(
  field: string,
  type: QuestionFieldType,
  title: Text,
  more: Partial<Omit<Question, 'field' | 'type' | 'title'>> = {},
): Question {
  // Spread last, so entries in more replace the empty defaults.
  return { field, type, title, detail: noText, options: [], subQuestions: [], ...more };
}

/** Options numbered from 1 in the order given. */
export const options = (...texts: Text[]): Option[] =>
  texts.map((text, index) => ({ value: index + 1, text, icon: '' }));

/**
 * Values follow position from 1, so reordering entries changes what a value means.
 */
export const keyed = (...entries: [icon: string, ...text: Text][]): Option[] =>
  entries.map(([icon, ...text], index) => ({ value: index + 1, text, icon }));

/**
 * Both ends are included and the value is the number itself: numbers(140, 210) gives 71 options,
 * 140 to 210.
 */
export const numbers = (from: number, to: number): Option[] =>
  Array.from({ length: to - from + 1 }, (_, index) => ({
    value: from + index,
    text: sameText(`${from + index}`),
    icon: '',
  }));

export const yesNo = (): Option[] => [
  { value: 1, text: ['Evet', 'Yes', 'Ja'], icon: '' },
  { value: 0, text: ['Hayır', 'No', 'Nein'], icon: '' },
];

/**
 * The checkbox gets its own field, such as weight_hidden for weight.
 */
export const hide = (field: string): Question[] => [
  question(`${field}_hidden`, 'single-checkbox', [
    'Profilimde gizle',
    'Hide on my profile',
    'In meinem Profil verbergen',
  ]),
];
