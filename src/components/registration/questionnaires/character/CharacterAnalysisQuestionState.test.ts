/*
 * Checks where the analysis resumes and where it goes after an answer, with questions reduced to
 * their stored values.
 */
import type { CharacterAnalysisQuestion } from '@/api/records';
import { withAnswer, withQuestions } from './CharacterAnalysisQuestionState';

/**
 * The first value belongs to q0, the second to q1 and so on; the cast allows null and undefined as
 * values.
 */
const questions = (...values: unknown[]) =>
  values.map(
    (answer_value, index) =>
      ({
        field_name: `q${index}`,
        question_text: '',
        answers: [],
        answer_value,
      }) as CharacterAnalysisQuestion,
  );

// Zero, null and undefined count as open and stay out of the answers. With nothing open, the index
// equals the number of questions.
test.each([
  { given: [2, 0, 1, 0], index: 1, answers: { q0: 2, q2: 1 } },
  { given: [1, 2], index: 2, answers: { q0: 1, q1: 2 } },
  { given: [null, undefined, 0], index: 2, answers: {} },
  { given: [], index: 0, answers: {} },
])('goes on at the first open question: $given', ({ given, index, answers }) => {
  expect(withQuestions(questions(...given))).toMatchObject({
    currentQuestionIndex: index,
    questionCount: given.length,
    answers,
  });
});

test('a changed answer leads to the next open question, not to its neighbour', () => {
  // Only q3 is open, and the index is set back to 0 as if the member had returned to q0.
  const state = { ...withQuestions(questions(1, 1, 1, 0)), currentQuestionIndex: 0 };
  const next = withAnswer(state, 'q0', 2);
  expect(next.currentQuestionIndex).toBe(3);
  expect(next.answers).toEqual({ q0: 2, q1: 1, q2: 1 });
  expect(withAnswer(next, 'q3', 1).currentQuestionIndex).toBe(4);
});
