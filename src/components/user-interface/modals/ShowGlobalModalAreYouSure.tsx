import { GetRandomUUID } from '@/platform/random';
import { type Confirmation, GlobalModalAreYouSure } from './GlobalModalAreYouSure';
import { hideGlobalModal, showGlobalModal } from './showGlobalModal';

/** Asks before something that matters. A tap beside the buttons counts as `cancel`. */
export function ShowGlobalModalAreYouSure(
  text: string,
  success: Confirmation,
  cancel: Confirmation,
): void {
  const modalKey = GetRandomUUID();
  const thenClose = ({ text: title, onPress }: Confirmation): Confirmation => ({
    text: title,
    onPress: () => {
      onPress();
      hideGlobalModal(modalKey);
    },
  });
  const body = () => (
    <GlobalModalAreYouSure text={text} success={thenClose(success)} cancel={thenClose(cancel)} />
  );
  showGlobalModal({ modalKey, fullScreen: true, label: text, Component: body });
}
