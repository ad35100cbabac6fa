import { GetRandomUUID } from '@/platform/random';
import { hideGlobalModal, showGlobalModal } from '../modals/showGlobalModal';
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
  const modalKey = GetRandomUUID();
  const body = () => (
    <GlobalModalSelect
      title={title}
      options={options}
      selectedOption={selectedOption}
      onClose={() => hideGlobalModal(modalKey)}
      refreshFunction={onSelect}
      visibleRest={visibleRest}
    />
  );
  showGlobalModal({ modalKey, fullScreen: true, label: title, Component: body });
}
