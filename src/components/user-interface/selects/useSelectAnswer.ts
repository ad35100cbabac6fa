import { useRef } from 'react';
import type { SelectOption } from './SelectOption';

/**
 * Hands the choice back, if there is one, and closes. Only the first answer counts: the sheet can
 * still be touched while it fades.
 */
export function useSelectAnswer(
  refreshFunction: (option: SelectOption) => void,
  onClose: () => void,
) {
  const isAnswered = useRef(false);
  return (option?: SelectOption | null) => {
    if (isAnswered.current) return;
    isAnswered.current = true;
    if (option) refreshFunction(option);
    onClose();
  };
}
