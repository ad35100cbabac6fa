import type { ReactNode } from 'react';
import {
  hideGlobalModal,
  showGlobalModal,
} from '@/components/user-interface/modals/showGlobalModal';
import { GetRandomUUID } from '@/platform/random';

/** Opens a legal text above whatever page is open; what is drawn gets the function that closes it. */
export function showLegalModal(
  label: string,
  draw: (close: () => void) => ReactNode,
  fullScreen = false,
): void {
  const modalKey = GetRandomUUID();
  const close = () => hideGlobalModal(modalKey);
  showGlobalModal({ modalKey, label, fullScreen, Component: () => draw(close) });
}
