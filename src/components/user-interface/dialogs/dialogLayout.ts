import type { DialogButton } from '@/platform/screen/dialogQueue';

/** Longer titles than this don't fit side by side on a small phone. */
const shortTitle = 12;

type LaidOutButton = DialogButton & { emphasis: 'main' | 'quiet' | 'destructive' };

/**
 * Two short buttons stand side by side, the cancelling one on the left; others stand in a column with the
 * cancelling one last. One button at most is the main one: the last that neither cancels nor destroys.
 */
export function layOutButtons(buttons: readonly DialogButton[]): {
  inRow: boolean;
  buttons: LaidOutButton[];
} {
  const inRow = buttons.length === 2 && buttons.every(({ text }) => text.length <= shortTitle);
  const isCancel = ({ style }: DialogButton) => style === 'cancel';
  const main =
    buttons.findLast(({ style }) => style !== 'cancel' && style !== 'destructive') ??
    (buttons.length === 1 ? buttons[0] : undefined);
  const ordered = [...buttons].sort(
    (one, other) => (Number(isCancel(one)) - Number(isCancel(other))) * (inRow ? -1 : 1),
  );
  return {
    inRow,
    buttons: ordered.map((button) => ({
      ...button,
      emphasis: button === main ? 'main' : button.style === 'destructive' ? 'destructive' : 'quiet',
    })),
  };
}
