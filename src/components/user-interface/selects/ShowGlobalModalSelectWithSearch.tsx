import { showModal } from '../modals/showGlobalModal';
import { GlobalModalSelectWithSearch } from './GlobalModalSelectWithSearch';
import type { SelectOption } from './SelectOption';

/** Opens the searchable list; `onSelect` gets the chosen option, or nothing is called. */
export function ShowGlobalModalSelectWithSearch(
  options: SelectOption[],
  selectedOption: SelectOption | null | undefined,
  title: string,
  onSelect: (option: SelectOption) => void,
  /** Taken so that both openers can be called alike; a list has no wheel. */
  _visibleRest = 2,
): void {
  const choice = { title, options, selectedOption, refreshFunction: onSelect };
  showModal(title, (close) => <GlobalModalSelectWithSearch {...choice} onClose={close} />);
}
