/*
 * Fills the shared announcement card with the texts, colour and artwork for boosts; `isGift`
 * changes only the header and the description. Its main button leads on to the boost sheet.
 */
import { EVVGenericButtonStyle } from '@/components/user-interface/VVGenericButton';
import { GetUserProfilePicture } from '@/store/session';
import { TryBoostPicture } from '../pictures/TryBoostPicture';
import { ShowBoostModal } from '../ShowBoostModal';
import { SuperLikeTryThisIcon } from './SuperLikeTryThisIcon';
import { TryThis } from './TryThis';
import type { TryThisProps } from './TryThisProps';

/** Invites the member to start a boost. */
export const GlobalModalTryBoost = ({ isGift = false, onClose = () => {} }: TryThisProps) => (
  <TryThis
    testID="try_boost"
    color="#7879F1"
    header={isGift ? 'try_modal_boost_new_gift' : 'try_modal_boost_new_feature'}
    title="try_modal_boost_title"
    picture={
      <SuperLikeTryThisIcon
        image={GetUserProfilePicture()}
        sizeWidth={186}
        art={<TryBoostPicture />}
      />
    }
    description={isGift ? 'try_modal_boost_description_gift' : 'try_modal_boost_description'}
    tryButton={{
      text: 'try_modal_boost_try_button',
      style: EVVGenericButtonStyle.boost,
      // `TryThis` doesn't close itself when this button is pressed, so the handler must do it.
      onPress: () => {
        // This card is told to go before the sheet is asked for. Called without arguments, the
        // sheet starts in `LOADING` and looks up the member's boosts.
        onClose();
        ShowBoostModal();
      },
    }}
    laterText="try_modal_boost_later_button"
    onClose={onClose}
  />
);
