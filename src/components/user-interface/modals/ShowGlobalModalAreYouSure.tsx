import { type Confirmation, GlobalModalAreYouSure } from './GlobalModalAreYouSure';
import { showModal } from './showGlobalModal';

/** Asks before something that matters. A tap beside the buttons counts as `cancel`. */
export function ShowGlobalModalAreYouSure(
  text: string,
  success: Confirmation,
  cancel: Confirmation,
): void {
  showModal(text, (close) => {
    const thenClose = ({ text: title, onPress }: Confirmation): Confirmation => ({
      text: title,
      onPress: () => {
        onPress();
        close();
      },
    });
    return (
      <GlobalModalAreYouSure text={text} success={thenClose(success)} cancel={thenClose(cancel)} />
    );
  });
}
