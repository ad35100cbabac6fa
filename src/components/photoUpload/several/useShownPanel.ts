import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { openModal } from '@/components/user-interface/modals/showGlobalModal';

/** Shows a panel while its owner wants it to; each opening begins anew. System back calls `onDismiss`. */
export function useShownPanel(
  isVisible: boolean,
  title: string,
  draw: () => ReactNode,
  onDismiss: () => void,
): void {
  const open = useEffectEvent(() => openModal(title, draw, true, onDismiss));
  useEffect(() => (isVisible ? open() : undefined), [isVisible]);
}
