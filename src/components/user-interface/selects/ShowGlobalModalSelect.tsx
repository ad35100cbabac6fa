import { showModal } from '../modals/showGlobalModal';
import { GlobalModalSelect } from './GlobalModalSelect';
import type { SelectOption } from './SelectOption';

/** Opens the wheel over everything else; `onSelect` gets the chosen option, or nothing is called. */
export function ShowGlobalModalSelect(
  options: SelectOption[],
  selectedOption: SelectOption | null | undefined,
  title: string,
  onSelect: (option: SelectOption) => void,
  visibleRest = 2,
): void {
  const choice = { title, options, selectedOption, refreshFunction: onSelect, visibleRest };
  showModal(title, (close) => <GlobalModalSelect {...choice} onClose={close} />);
}
