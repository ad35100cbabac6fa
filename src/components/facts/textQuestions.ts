import type { AboutDetailKey } from '@/api/records';
import { Colors } from '@/components/user-interface/Colors';
import { Language } from '@/localization/Language';
import { textQuestionDrawings } from './drawings/textQuestions';
import { drawnTable, type FactDrawing } from './factTable';

export type TextQuestionEntry = {
  /** In the member's language at the moment of reading. */
  readonly title: string;
  readonly key: string;
  /** The field's name in profile editing. */
  readonly editKey: string;
  readonly icon?: FactDrawing;
  /** The gradient behind the drawing. */
  readonly color: readonly [string, string];
};

/** Each question's name in editing, and its gradient, in the order in which profiles show them. */
const questions = [
  ['three_things_want', 'wantthreethings', '#F19FB4', '#EE7B95'],
  ['three_things_dont_want', 'donotwantthreethings', '#FFE3B8', '#FE6638'],
  ['three_things_keep_close', 'keepthreethings', '#A4DCD3', '#6FC1BB'],
  ['animals', 'animals', '#ADABF4', '#55ADFF'],
  ['television', 'tv', '#FFD09B', '#FFB37B'],
  ['music', 'music', '#D1C8FC', '#B9B2FF'],
  ['theater', 'movie', '#FDBAB0', '#EE9692'],
  ['books', 'book', '#ECA9E1', '#DA85C9'],
  ['sport', 'sports', '#CAF2CF', '#1DB954'],
  ['holiday', 'holiday', '#FFD787', '#FFB961'],
  ['abroad', 'foreigncountries', '#A2E2FD', '#88C5F1'],
  ['taste', 'cooking', '#FFBE99', '#FD9094'],
  ['video_games', 'boardgames', '#C186E8', '#E5CDF5'],
  ['cartoons', 'cartoon', '#FDAE9D', '#E374CA'],
  ['astrology', 'astrology', '#5896E1', '#BCD5F3'],
] as const satisfies readonly [AboutDetailKey, string, string, string][];

const icons = drawnTable(textQuestionDrawings, { size: 24, color: Colors.White });

export const TextQuestionIcons: readonly (TextQuestionEntry & { key: AboutDetailKey })[] =
  questions.map(([key, editName, first, second]) => ({
    get title() {
      return Language(`about_details_${key}`);
    },
    key,
    editKey: `aboutdetail_${editName}`,
    icon: icons[key],
    color: [first, second],
  }));

const entryOf = (key: string) => TextQuestionIcons.find((question) => question.key === key);

/** A key that is no text question gets an entry without words, drawing and colour. */
export function GetTextQuestionInsideByKey(key: string): TextQuestionEntry {
  return entryOf(key) ?? { title: '', key, editKey: '', color: ['#FFFFFF', '#FFFFFF'] };
}

export function ReturnReadableStringForProfileTextQuestionsKey(key: string): string {
  return entryOf(key)?.title ?? '';
}

/** Says nothing of any question: their look is in `TextQuestionIcons`. */
export function ProfileTextQuestionExporter(_key?: string, _second?: unknown) {
  return { icon: '', colors: '' };
}
