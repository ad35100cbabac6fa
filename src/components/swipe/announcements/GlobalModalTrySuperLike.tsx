/*
 * Fills the shared announcement card with the texts, colour and artwork for super likes; `isGift`
 * changes only the header and the description. The artwork is chosen by the opposite of the
 * member's own sex: when `IsUserMale()` is true, `isForMan` is false.
 */
import { EVVGenericButtonStyle } from '@/components/user-interface/VVGenericButton';
import { NavigateToSwipe } from '@/navigation/NavigationFunctions';
import { GetUserProfilePicture, IsUserMale } from '@/store/session';
import { TrySuperLikePicture } from '../pictures/TrySuperLikePicture';
import { SuperLikeTryThisIcon } from './SuperLikeTryThisIcon';
import { TryThis } from './TryThis';
import type { TryThisProps } from './TryThisProps';

/** Invites the member to send a super like. */
export const GlobalModalTrySuperLike = ({ isGift = false, onClose = () => {} }: TryThisProps) => (
  <TryThis
    testID="try_super_like"
    color="#35A8A8"
    header={isGift ? 'try_modal_superlike_new_gift' : 'try_modal_superlike_new_feature'}
    title="try_modal_superlike_title"
    picture={
      <SuperLikeTryThisIcon
        image={GetUserProfilePicture()}
        sizeWidth={186}
        art={<TrySuperLikePicture isForMan={!IsUserMale()} />}
      />
    }
    description={
      isGift ? 'try_modal_superlike_description_gift' : 'try_modal_superlike_description'
    }
    tryButton={{
      text: 'try_modal_superlike_try_button',
      style: EVVGenericButtonStyle.superlike,
      // Leads to the deck, where the boost announcement opens a sheet instead. The card must be
      // closed here too, since `TryThis` only calls what it is given.
      onPress: () => {
        NavigateToSwipe();
        onClose();
      },
    }}
    laterText="try_modal_superlike_later_button"
    onClose={onClose}
  />
);
