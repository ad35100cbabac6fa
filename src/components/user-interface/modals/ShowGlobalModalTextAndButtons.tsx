import type { ReactNode } from 'react';
import { GetRandomUUID } from '@/platform/random';
import { type GlobalModalButton, GlobalModalTextAndButtons } from './GlobalModalTextAndButtons';
import { hideGlobalModal, showGlobalModal } from './showGlobalModal';

/** Shows a card with a text and buttons; every button closes it after its own handler. */
export function ShowGlobalModalTextAndButtons(
  text = '',
  buttons: GlobalModalButton[] = [],
  icon: ReactNode = null,
  onCancel: () => void = () => {},
): void {
  const modalKey = GetRandomUUID();
  const body = () => (
    <GlobalModalTextAndButtons
      text={text}
      buttons={buttons}
      icon={icon}
      onCancel={onCancel}
      hideMe={() => hideGlobalModal(modalKey)}
    />
  );
  showGlobalModal({ modalKey, fullScreen: true, label: text, Component: body });
}
