import { GetRandomUUID } from '@/platform/random';
import { hideGlobalModal, showGlobalModal } from '../modals/showGlobalModal';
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
  const modalKey = GetRandomUUID();
  const body = () => (
    <GlobalModalSelectWithSearch
      title={title}
      options={options}
      selectedOption={selectedOption}
      onClose={() => hideGlobalModal(modalKey)}
      refreshFunction={onSelect}
    />
  );
  showGlobalModal({ modalKey, fullScreen: true, label: title, Component: body });
}
