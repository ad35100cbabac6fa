/*
 * Offers the actions for the member on the photo: previous, favourite, superlike, message and
 * next. On the viewer's own profile a single edit button replaces them all. Whether a button looks
 * active comes from the profile record combined with the marks read through useMarked. Favourites
 * are changed by a request from here, while superlikes and messages are handed on to a modal or
 * the chat.
 */
import { StyleSheet, View } from 'react-native';
import { SendAnalyticalEvent } from '@/analytics/AnalyticsSenders';
import {
  NewIconProfileMessage,
  NewIconProfileStar,
  NewIconProfileSuperLike,
} from '@/components/icons/NewIcons';
import { EGlobalModalSuperlikeStates } from '@/components/swipe/superlike/EGlobalModalSuperlikeStates';
import { ShowSuperlikeModal } from '@/components/swipe/superlike/ShowSuperlikeModal';
import { Colors } from '@/components/user-interface/Colors';
import { PROFILE } from '@/components/user-interface/testIdentifiers/PROFILE';
import { useOneRequest } from '@/components/user-interface/useOneRequest';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { useMarked } from '@/member/marks';
import { openChat } from '../../openChat';
import { isOwnProfile } from '../../record/isOwnProfile';
import type { UserObject } from '../../record/UserModels';
import { SendFavorite } from '../../UserActions';
import { EditProfileButton } from './EditProfileButton';
import { NeighbourButton } from './NeighbourButton';
import { PhotoButton } from './PhotoButton';

type Props = { profile: UserObject; refreshFunction: () => void };

/** What can be done about a member, on the photo; on one's own, the way to change it. */
export function PhotoOverActionButtons({ profile, refreshFunction }: Props) {
  const { isFavored, isWinked } = profile.Interactions;
  // The record's isFavored goes in as the third argument, next to the kind of mark and the
  // member's id.
  const isFavorite = useMarked('favorite', profile.UserId, isFavored);
  // The record says that the viewer has got one.
  const isSuperliked = useMarked('superliked', profile.UserId, false) || profile.IsSuperLike;
  const { run } = useOneRequest();

  // Stands below the hooks, so that they also run for one's own profile.
  if (isOwnProfile(profile)) return <EditProfileButton />;

  // The key names both the action and the member, so a request for one member is told apart from
  // that for another.
  const toggleFavorite = () =>
    run(`favorite ${profile.UserId}`, async () => {
      // isFavorite is the state before the press: a member who is a favourite now is about to be
      // removed, so the unfav event is sent.
      SendAnalyticalEvent[isFavorite ? 'profile_unfav_user' : 'profile_fav_user']();
      const { addFavorite } = profile.Pointers;
      await SendFavorite(isFavorite, profile.UserId, addFavorite, addFavorite);
    });
  // A member already superliked can't be superliked again from here; the press opens the chat
  // instead. Otherwise the modal starts in its loading state and receives refreshFunction.
  const superLike = () => {
    if (isSuperliked) openChat(profile);
    else ShowSuperlikeModal(profile, EGlobalModalSuperlikeStates.LOADING, refreshFunction);
  };
  const { prev, next } = profile.PrevAndNextProfiles;
  // With box-none the row itself takes no touches, so a swipe or tap between the buttons reaches
  // the photo beneath.
  return (
    <View pointerEvents="box-none" style={styles.row}>
      <NeighbourButton neighbour={prev} direction="prev" />
      <PhotoButton
        size={50}
        testID={PROFILE.ACTIONS.FAVORITE}
        label={Language('feed_favorite')}
        isPressed={isFavorite}
        onPress={toggleFavorite}
      >
        <NewIconProfileStar active={isFavorite} />
      </PhotoButton>
      <PhotoButton
        size={70}
        testID="profile_super_like_button"
        label={Language('account_menu_consumable_superlike')}
        color={isSuperliked ? Colors.SuperLike : Colors.White}
        onPress={superLike}
      >
        <NewIconProfileSuperLike
          size={VVStyle.responsiveSize(44)}
          active={isSuperliked || undefined}
        />
      </PhotoButton>
      <PhotoButton
        size={50}
        testID="profile_message_button"
        label={Language('my_profile_send_message')}
        color={isWinked ? '#3EDADA' : Colors.White}
        onPress={() => openChat(profile)}
      >
        <NewIconProfileMessage color={isWinked ? Colors.White : undefined} />
      </PhotoButton>
      <NeighbourButton neighbour={next} direction="next" />
    </View>
  );
}

/**
 * The buttons measure 40, 50, 70, 50 and 40, together 250 before scaling; what is left of the
 * width is shared equally among the four spaces. The tallest, 70, equals the height
 * ProfilePhotoArea reserves while the profile is still to come.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
