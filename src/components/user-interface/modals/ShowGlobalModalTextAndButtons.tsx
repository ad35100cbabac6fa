import type { ReactNode } from 'react';
import { type GlobalModalButton, GlobalModalTextAndButtons } from './GlobalModalTextAndButtons';
import { showModal } from './showGlobalModal';

/** Shows a card with a text and buttons; every button closes it after its own handler. */
export function ShowGlobalModalTextAndButtons(
  text = '',
  buttons: GlobalModalButton[] = [],
  icon: ReactNode = null,
  onCancel: () => void = () => {},
): void {
  showModal(text, (close) => (
    <GlobalModalTextAndButtons
      text={text}
      buttons={buttons}
      icon={icon}
      onCancel={onCancel}
      hideMe={close}
    />
  ));
}
