/*
 * Renders nothing itself: while visible, it has useShownPanel show a FacebookPanel whose ticked
 * photos go to closeModal; the last callback passes an empty list, so the owner hears of a close
 * without a choice too.
 */
import type { FacebookPhoto } from '@/api/records';
import { FacebookPanel } from './FacebookPanel';
import { useShownPanel } from './useShownPanel';

type Props = {
  isVisible?: boolean;
  allowedNumberOfFacebookPhoto?: number;
  /** Gets the ticked photos, or none. */
  closeModal?: (photos: readonly FacebookPhoto[]) => void;
};

const nothing = () => {};

export function PhotoUploadFacebookModal({
  isVisible = false,
  allowedNumberOfFacebookPhoto = 10,
  closeModal = nothing,
}: Props) {
  useShownPanel(
    isVisible,
    "Facebook'tan Seç",
    () => <FacebookPanel allowed={allowedNumberOfFacebookPhoto} onClose={closeModal} />,
    () => closeModal([]),
  );
  return null;
}
