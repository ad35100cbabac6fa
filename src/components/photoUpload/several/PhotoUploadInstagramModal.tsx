/*
 * Renders nothing itself: while visible, it has useShownPanel show an InstagramPanel whose ticked
 * photos go to closeModal; the last callback passes an empty list, so the owner hears of a close
 * without a choice too.
 */
import type { InstagramPhoto } from '@/api/records';
import { InstagramPanel } from './InstagramPanel';
import { useShownPanel } from './useShownPanel';

type Props = {
  isVisible?: boolean;
  allowedNumberOfInstagramPhoto?: number;
  /** Gets the ticked photos, or none. */
  closeModal?: (photos: readonly InstagramPhoto[]) => void;
};

const nothing = () => {};

export function PhotoUploadInstagramModal({
  isVisible = false,
  allowedNumberOfInstagramPhoto = 10,
  closeModal = nothing,
}: Props) {
  useShownPanel(
    isVisible,
    "Instagram'tan Seç",
    () => <InstagramPanel allowed={allowedNumberOfInstagramPhoto} onClose={closeModal} />,
    () => closeModal([]),
  );
  return null;
}
