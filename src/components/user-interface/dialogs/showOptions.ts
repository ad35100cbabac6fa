import { Language } from '@/localization/Language';
import { showActionSheet } from '@/platform/screen/dialogs';

export type Option = { title: string; run: () => void };

/** What three dots open: a sheet whose rows each do something. */
export const showOptions = (options: readonly Option[]): void =>
  showActionSheet({
    options: options.map(({ title }) => title),
    cancelText: Language('acc_quit'),
    onSelect: (index) => options[index]?.run(),
  });
