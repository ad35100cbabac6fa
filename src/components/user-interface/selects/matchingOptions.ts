import type { SelectOption } from './SelectOption';

/** The options whose text holds the searched one in any letter case, by the rules of no language. */
export function matchingOptions(options: SelectOption[], searched: string): SelectOption[] {
  const wanted = searched.toLowerCase();
  return options.filter(({ text }) => text.toLowerCase().includes(wanted));
}
