/*
 * Fills the screen with the announcement of a match and offers the chat, a menu and a close
 * button. The user record and one flag choose between two fixed looks, which supply the title,
 * colours, badge and button style. The modal does not take itself away: each way out calls
 * onClose, and the owner removes it. It also closes by itself when the viewer blocks or unmatches
 * the member while it is open.
 */
import { useEffect, useEffectEvent } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import {
  IconClose,
  IconSlidingCardAvatarWithHeart,
  IconSwipeSuperLike,
  IconThreeDot,
} from '@/components/icons/Icons';
import { ProfileThreeDot } from '@/components/profile/head/ProfileThreeDot';
import type { UserObject } from '@/components/profile/record/UserModels';
import { Colors } from '@/components/user-interface/Colors';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVButton } from '@/components/user-interface/VVButton';
import {
  EVVGenericButtonStyle,
  VVGenericButton,
} from '@/components/user-interface/VVGenericButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { NavigateToChat } from '@/navigation/NavigationFunctions';
import { GetUserProfilePicture } from '@/store/session';
import { useSafeArea } from '@/store/useSafeArea';
import { MatchGroundPicture } from '../pictures/MatchGroundPicture';
import { MatchPictures } from './MatchPictures';
import { SuperLikeNote } from './SuperLikeNote';
import { useHasLeft } from './useHasLeft';

type Props = {
  userObject: UserObject;
  /**
   * Has to remove the modal as well, since nothing in here hides it.
   */
  onClose: () => void;
  /** The like came from the member's own super like. */
  superLikedByMe?: boolean;
};

const barIcon = '#4F525F';
/**
 * Leaves a rim of 9 around the icon in the badge circle of MatchPictures: (54 - 36) / 2, before
 * scaling.
 */
const badgeSize = VVStyle.responsiveSize(36);
/**
 * Built once when the module loads and shared by all renders. Both looks need the same keys,
 * because the component reads whichever is chosen without asking which one it is.
 */
const matchLook = {
  title: 'swipe_is_match',
  color: Colors.BrandPink,
  ground: <MatchGroundPicture color={Colors.BrandPink} ground={Colors.PinkFill} />,
  badge: <IconSlidingCardAvatarWithHeart size={badgeSize} color={Colors.BrandPink} />,
  button: EVVGenericButtonStyle.primary,
} as const;
const superLikeLook = {
  title: 'swipe_is_match_superlike',
  color: Colors.SuperLikeGreen,
  ground: <MatchGroundPicture color={Colors.SuperLike} ground="#EAF6F6" />,
  badge: <IconSwipeSuperLike size={badgeSize} />,
  button: EVVGenericButtonStyle.superlike,
} as const;

/** Two members like each other: their pictures, and the way into the chat. */
export function VVSwipeMatchModal({ userObject: user, onClose, superLikedByMe = false }: Props) {
  const { top, bottom } = useSafeArea();
  // A super like from either side is enough for the super like look.
  const look = user.IsSuperLike || superLikedByMe ? superLikeLook : matchLook;
  // Without pictures this is an empty string, which makes MatchPictures show its icon and
  // SuperLikeNote leave out the photo.
  const thumbnail = user.Pictures[0]?.thumbnail ?? '';
  const message = user.SuperLikeMessage;

  const closeIt = () => onClose();
  // Compares with the marks found at the first render, so a member who was already blocked or
  // unmatched then does not close the modal at once.
  const hasLeft = useHasLeft(user.UserId);
  // Lets the effect call the latest onClose without depending on it. closeIt is a new function at
  // every render, so as a dependency it would run the effect again and could close twice while
  // hasLeft stays true.
  const closeForGood = useEffectEvent(closeIt);
  useEffect(() => {
    if (hasLeft) closeForGood();
  }, [hasLeft]);
  // The chat is asked for first, and only then is the owner told to remove the modal.
  function openChat() {
    NavigateToChat(user.UserId, user.Pointers.getMessages);
    closeIt();
  }
  // The name and the sentence after it are joined without a space, so the translated text has to
  // bring its own separator. The bar and the footer stand outside the ScrollView and stay in reach
  // when a long message makes the content scroll.
  return (
    <View testID="swipe_match_modal" style={[styles.page, { paddingTop: top }]}>
      <View style={styles.bar}>
        <VVButton
          testID="swipe_match_modal_close_button"
          accessibilityLabel={Language('ui_close')}
          onPress={closeIt}
          style={styles.barButton}
        >
          <IconClose color={barIcon} />
        </VVButton>
        <VVButton
          testID="swipe_match_modal_three_dot_button"
          accessibilityLabel={Language('more_options')}
          onPress={() => ProfileThreeDot(user, undefined, { beforeReport: closeIt })}
          style={styles.barButton}
        >
          <IconThreeDot color={barIcon} />
        </VVButton>
      </View>
      <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
        <Text role="heading" style={[styles.title, { color: look.color }]}>
          {Language(look.title)}
        </Text>
        <MatchPictures
          own={GetUserProfilePicture()}
          other={thumbnail}
          badge={look.badge}
          ground={look.ground}
        />
        <View style={styles.texts}>
          <Text style={styles.text}>
            <Text style={styles.name}>{user.Name}</Text>
            {Language(
              message === ''
                ? 'swipe_is_match_description'
                : 'swipe_is_match_description_with_special_message',
            )}
          </Text>
          {message !== '' && <SuperLikeNote thumbnail={thumbnail} message={message} />}
        </View>
      </ScrollView>
      <View style={[styles.footer, { paddingBottom: bottom + VVStyle.responsiveSize(16) }]}>
        <VVGenericButton
          testID="swipe_match_modal_message_button"
          title={Language('profile_send_msg')}
          style={look.button}
          onPress={openChat}
        />
      </View>
    </View>
  );
}

/**
 * flexGrow centres short content in the free height and still lets taller content grow and scroll.
 */
const styles = StyleSheet.create({
  page: { width: '100%', height: '100%', backgroundColor: Colors.White },
  bar: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    padding: VVStyle.responsiveSize(12),
  },
  barButton: {
    width: VVStyle.responsiveSize(40),
    height: VVStyle.responsiveSize(40),
    borderRadius: VVStyle.responsiveSize(20),
    alignItems: 'center',
    justifyContent: 'center',
  },
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: VVStyle.responsiveSize(40),
    paddingHorizontal: VVStyle.responsiveSize(24),
    paddingBottom: VVStyle.responsiveSize(24),
  },
  title: {
    textAlign: 'center',
    fontSize: VVStyle.responsiveSize(30),
    lineHeight: VVStyle.responsiveSize(40),
    ...VVStyle.fontWeights.fontBold,
  },
  texts: { alignSelf: 'stretch', gap: VVStyle.responsiveSize(16) },
  text: { ...textStyles.body, textAlign: 'center' },
  name: VVStyle.fontWeights.fontSemiBold,
  footer: { paddingTop: VVStyle.responsiveSize(12), paddingHorizontal: VVStyle.responsiveSize(16) },
});
