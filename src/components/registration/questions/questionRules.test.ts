/*
 * Checks the pure rules of the registration questions without drawing anything: when the way on is
 * open, how an answer with several choices changes, and what a date starts with. Each case builds
 * a small question, lets stateWith derive the page's state from it, and compares the outcome.
 */
import type { AnswerValue } from '@/api/records';
import { answerWith, continueButtonStyle, stateWith } from './questionRules';
import type { RegistrationQuestion } from './RegistrationQuestion';

/**
 * The held values stand for what the server already has. An empty list means no answer, because
 * only its first entry counts as the held one.
 */
const ask = (
  field_name: string,
  field_type: string,
  held: AnswerValue[] = [],
  sub_question: RegistrationQuestion[] = [],
): RegistrationQuestion => ({ field_name, field_type, pre_selected_answer: held, sub_question });

/**
 * Options as a select or a wheel offers them; the order matters, since the date test expects the
 * first row.
 */
const rows = (...values: AnswerValue[]) =>
  values.map((value) => ({ value, text_value: String(value), image_keyword: '' }));
/**
 * The sub-question that goes with another occupation; without arguments it is unanswered.
 */
const detail = (...held: AnswerValue[]) => [ask('occupation_detail', 'text', held)];

// Each row gives a label, a question and the expected button style. Similar rows show where the
// rules differ: -1 leaves the income open but is a valid education, and 9999 needs the detail to
// be filled in as well.
test.each<[string, RegistrationQuestion, string]>([
  ['nothing typed', ask('name', 'text'), 'disabled'],
  ['a text', ask('name', 'text', ['Ece']), 'primary'],
  ['no last school', ask('last_school_name', 'text'), 'primary'],
  ['no sentence about oneself', ask('aboutyourself', 'textarea'), 'primary'],
  ['no hobby', ask('hobbies', 'multi-checkbox'), 'primary'],
  ['nothing selected', ask('income', 'select'), 'disabled'],
  ['the place of no choice', ask('income', 'select', [-1]), 'disabled'],
  ['any education', ask('minimum_education_requirement', 'select', [-1]), 'primary'],
  ['no education rule', ask('minimum_education_requirement', 'select'), 'disabled'],
  ['another occupation', ask('occupation_id', 'select', [9999], detail()), 'disabled'],
  [
    'another occupation that is known',
    ask('occupation_id', 'select', [9999], detail('Kuyumcu')),
    'primary',
  ],
  ['half a date', ask('birthday_day', 'birthday', [1]), 'disabled'],
])('%s: the way on is %s', (_, question, look) => {
  expect(continueButtonStyle(stateWith(question))).toBe(look);
});

// Starting from 3 and 1, choosing 2 gives 3, 1, 2. Choosing 3 a second time takes it out, which
// leaves 1 and 2 in their order.
test('what can be chosen several times is sent in the order of choice', () => {
  const question = ask('hobbies', 'multi-checkbox', [3, 1]);
  const { answer } = stateWith(question);
  const more = answerWith(question, answer, 'hobbies', 2);
  expect(answerWith(question, more, 'hobbies', 3)).toEqual({ hobbies: [1, 2] });
});

// The held day 7 stays, while month and year have no held value and take their first rows, 0 and
// 1990. The 0 has to survive as a real value and not be treated as missing.
test('a date without an answer is what its wheels show', () => {
  const wheel = (name: string, ...values: AnswerValue[]) => ({
    ...ask(name, 'select'),
    answers: rows(...values),
  });
  const question = {
    ...ask('birthday_day', 'birthday', [7]),
    sub_question: [wheel('birthday_month', 0, 1), wheel('birthday_year', 1990, 1989)],
  };
  expect(stateWith(question).answer).toEqual({
    birthday_day: 7,
    birthday_month: 0,
    birthday_year: 1990,
  });
});
