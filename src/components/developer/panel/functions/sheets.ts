/*
 * Asks the developer to pick from an action sheet, passes the pick to a callback and then confirms
 * it with a notice. chooseTime is built on chooseFrom: it makes the texts from the spans and turns
 * the chosen index back into a time.
 */
import { showNotice } from '@/localization/showNotice';
import { showActionSheet } from '@/platform/screen/dialogs';
import { timeUnitLength } from '@/store/time';

/**
 * The position matters: the same index finds the text on the sheet and the span behind it.
 */
const spans: [amount: number, unit: string, title: string][] = [
  [1, 'minute', 'Dakika'],
  [30, 'minute', 'Dakika'],
  [1, 'hour', 'Saat'],
  [2, 'hour', 'Saat'],
  [5, 'hour', 'Saat'],
  [12, 'hour', 'Saat'],
  [1, 'day', 'Gün'],
  [2, 'day', 'Gün'],
  [5, 'day', 'Gün'],
  [7, 'day', 'Gün'],
  [1, 'month', 'Ay'],
  [2, 'month', 'Ay'],
  [3, 'month', 'Ay'],
  [6, 'month', 'Ay'],
];

/** Lets the developer choose one of the texts, and says what was done with it. */
export function chooseFrom<Option extends string>(
  title: string,
  options: readonly Option[],
  keep: (option: Option, index: number) => void,
  done: string,
): void {
  showActionSheet({
    title,
    options: [...options],
    cancelText: 'Vazgeç',
    onSelect: (index) => {
      const option = options[index];
      // An index without an option, such as the -1 of a cancelled sheet, ends here without a
      // change or a notice.
      if (option === undefined) return;
      keep(option, index);
      showNotice('BAŞARILI!', done);
    },
  });
}

/** Lets the developer choose a moment in the past. */
export const chooseTime = (title: string, keep: (time: number) => void, done: string): void =>
  chooseFrom(
    title,
    spans.map(([amount, , unitTitle]) => `${amount} ${unitTitle} Önce`),
    (_, index) => {
      // The fallback is there for the compiler, since chooseFrom passes on only an index that it
      // has found. Index 3 gives 2 and "hour", so two hours are taken from the present time.
      const [amount, unit] = spans[index] ?? [0, ''];
      keep(Date.now() - amount * timeUnitLength(unit));
    },
    done,
  );
