import { api } from '@/api/api';
import { QuillhavenError } from '@/api/errors';
import type { AnswerValue } from '@/api/records';
import { toldByCaller } from '@/api/services/serviceCall';
import { changeDraft, sendDraft } from '@/member/drafts';
import { isLeaving } from '@/member/logout';
import { GetUserId } from '@/store/session';
import { answerWith, goesOnByItself, stateWith } from './questionRules';
import {
  EmptyRegistrationQuestionState,
  type RegistrationAnswer,
  type RegistrationQuestionState,
} from './RegistrationQuestionState';
import { answerPlace, withWrittenAnswer } from './writtenAnswers';

type Options = {
  draw: (state: RegistrationQuestionState) => void;
  /** All questions are answered. */
  onEnd: () => void;
};

/** Milliseconds in which the member sees the choice, and can still take another. */
const pauseAfterChoice = 200;

/** Walks through the server's questions, one at a time. One call runs at a time, too. */
export function createQuestionnaire({ draw, onEnd }: Options) {
  let state = { ...EmptyRegistrationQuestionState, isWaiting: false };
  let isClosed = false;
  /** A choice that is about to be sent, and the answers without it. */
  let choice: { timer: ReturnType<typeof setTimeout>; before: RegistrationAnswer } | undefined;

  const show = (next: RegistrationQuestionState) => {
    state = next;
    draw(next);
  };
  const dropChoice = () => {
    clearTimeout(choice?.timer);
    choice = undefined;
  };

  /** Ends in the next state, or where it began; nothing when the answer ends the questions. */
  async function ask(
    call: () => Promise<RegistrationQuestionState | undefined>,
    answerAfterFailure = state.answer,
  ) {
    if (state.isWaiting) return;
    dropChoice();
    const memberId = GetUserId();
    // Whoever has logged out meanwhile is taken nowhere.
    const isWanted = () => !isClosed && !isLeaving() && GetUserId() === memberId;
    show({ ...state, errorMessage: '', isWaiting: true });
    try {
      const next = await call();
      if (!isWanted()) return;
      if (next) show(next);
      else onEnd();
    } catch (failure) {
      const isTold = failure instanceof QuillhavenError;
      const errorMessage = isTold ? failure.errorMessage : '';
      if (isWanted()) {
        const answer = answerAfterFailure;
        show({ ...state, answer, errorMessage, error: failure, isWaiting: false });
      }
      if (!isTold) throw failure;
    }
  }

  const send = (answerAfterFailure?: RegistrationAnswer) =>
    ask(async () => {
      const { answer, question } = state;
      const place = answerPlace(question?.field_name ?? '');
      const { data } = await sendDraft(place, () => api.user.put.Me(answer));
      const { next_question, percent_complete, move_to_picture_upload } = data;
      if (!next_question || move_to_picture_upload === true) return undefined;
      return stateWith(withWrittenAnswer(next_question), percent_complete);
    }, answerAfterFailure);

  return {
    /** Asks for the question that the member has come to. The page shows its failure. */
    start: () =>
      ask(async () => {
        const first = await toldByCaller(() => api.questions.get.QuestionsRegistrationFirst());
        return stateWith(withWrittenAnswer(first.next_question), first.percent_complete);
      }),
    /** Sends the answers. */
    next: () => send(),
    previous: () =>
      ask(async () => {
        const { previous_question, percent_complete } =
          await api.questions.get.QuestionRegistrationPrevious(state.question?.field_name ?? '');
        return stateWith(withWrittenAnswer(previous_question), percent_complete);
      }),
    answer(fieldName: string, value: AnswerValue) {
      const { question, isWaiting } = state;
      if (!question || isWaiting) return;
      const before = choice?.before ?? state.answer;
      dropChoice();
      if (question.field_type === 'textarea') changeDraft(answerPlace(fieldName), String(value));
      show({ ...state, answer: answerWith(question, state.answer, fieldName, value) });
      if (!goesOnByItself(question)) return;
      choice = { before, timer: setTimeout(() => void send(before), pauseAfterChoice) };
    },
    close() {
      isClosed = true;
      dropChoice();
    },
  };
}
