/*
 * Draws one member of the likes page as a tile: the picture opens the profile, and the row below
 * it either answers the like or, on the mutual page, opens the chat. An answer runs through the
 * `decision` that the page shares among its tiles: it is sent, then the member is marked as
 * answered, then the page is loaded again. Whatever lies over the picture lets touches through to
 * it.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, Text, View } from 'react-native';
import type { LikeItem } from '@/api/records';
import {
  IconClose,
  IconInstagram,
  IconPhone,
  IconSendMessage,
  IconSwipeMatchButtonHeart,
} from '@/components/icons/Icons';
import { NoPhoto } from '@/components/profile/photos/NoPhoto';
import { Colors } from '@/components/user-interface/Colors';
import { Photo } from '@/components/user-interface/Photo';
import type { useOneRequest } from '@/components/user-interface/useOneRequest';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { markLater } from '@/member/marks';
import { NavigateToChat, NavigateToProfile } from '@/navigation/NavigationFunctions';
import { useWindowWidth } from '@/platform/screen/useWindowWidth';
import { SwipeACardToLeftWithPointer, SwipeACardToRightWithPointer } from '../SwipeServices';
import { SwipeMatchReceivedItemHarmonyArea } from './SwipeMatchReceivedItemHarmonyArea';
import { SwipeMatchReceivedItemSuperLikeArea } from './SwipeMatchReceivedItemSuperLikeArea';
import { TileButton } from './TileButton';

type Props = {
  item: LikeItem;
  /** Loads the page again. */
  getSwipeMatches: () => Promise<void>;
  /** Of the page: the next tile moves up to where this one was. */
  decision: ReturnType<typeof useOneRequest>;
  /** They like each other already. */
  mutualPage?: boolean;
};

/** A member who likes the viewer, with what can be done about it. */
export function SwipeMatchReceivedItems({
  item,
  getSwipeMatches,
  decision: { running, run },
  mutualPage = false,
}: Props) {
  // Two of them and the gaps just fit: a fraction more would put each on a line of its own.
  const width = Math.floor((useWindowWidth() - VVStyle.responsiveSize(48)) / 2);
  // The pointers come with the item and are handed back as they are: one for the answer, one for
  // the profile and one for the chat.
  const { user_id, profile, badges, interaction, pointers } = item;
  // Makes the props that differ between the two buttons. Kind and id together name the request:
  // while "like 5" is running, the heart of member 5 is busy, but neither the cross beside it nor
  // the heart of member 6.
  const decide = (kind: 'pass' | 'like', send: (pointer: string) => Promise<unknown>) => ({
    onPress: () =>
      run(`${kind} ${user_id}`, async () => {
        // Called before the request goes out, while the mark itself is set only after the answer.
        const mark = markLater();
        // If this rejects, the two steps below are skipped: the member isn't marked, and the tile
        // stays where it is.
        await send(pointers.swipe_pointer);
        // Takes the tile off the page at once, since the list of received likes leaves out whoever
        // is marked as answered. It comes before the reload so that the tile doesn't linger until
        // the new page is there.
        mark('answered', user_id, true);
        // Ends right away while other tiles remain. After the last one it lasts until the reload
        // is through, which keeps the shared decision running for as long.
        await getSwipeMatches();
      }),
    isBusy: running === `${kind} ${user_id}`,
  });
  const iconSize = VVStyle.responsiveSize(20);
  // Phone and Instagram share one look; either shows only if the member has that badge.
  const badge = { size: VVStyle.responsiveSize(16), active: true, color: Colors.White };
  // Later children lie above earlier ones, so the order matters: picture, shade, harmony, name,
  // buttons and at last the frame. A super like brings its own tint in place of the dark shade
  // that otherwise keeps the white name readable. The height follows the width at 239 to 165: in a
  // window of 375, unscaled, the width is 163.5 cut to 163 and the height about 236.
  return (
    <View
      testID={`swipe_match_item_${user_id}`}
      style={[styles.tile, { width, height: (width * 239) / 165 }]}
    >
      <VVButton
        testID="swipe_match_item_picture"
        accessibilityLabel={profile.name}
        activeOpacity={0.8}
        onPress={() =>
          NavigateToProfile(user_id, pointers.get_profile_pointer, false, {
            name: profile.name,
            age: profile.age,
            profilePictureUrl: profile.thumbnail_url_retina,
          })
        }
        style={styles.picture}
      >
        {profile.thumbnail_url_retina === '' ? (
          <NoPhoto />
        ) : (
          <>
            <View style={styles.ground} />
            <Photo
              source={profile.thumbnail_url_retina}
              draggable={false}
              transition={200}
              style={StyleSheet.absoluteFill}
            />
          </>
        )}
      </VVButton>
      {interaction.is_superlike === 1 ? (
        <SwipeMatchReceivedItemSuperLikeArea />
      ) : (
        <LinearGradient colors={['rgba(0,0,0,0)', 'rgba(0,0,0,0.6)']} style={styles.scrim} />
      )}
      <SwipeMatchReceivedItemHarmonyArea harmony={interaction.harmony} />
      <View style={styles.nameRow}>
        <Text numberOfLines={1} style={styles.name}>
          {profile.name}
        </Text>
        {badges.phone && <IconPhone {...badge} />}
        {badges.instagram && <IconInstagram {...badge} />}
      </View>
      <View style={styles.buttons}>
        {mutualPage ? (
          <TileButton
            testID="swipe_match_chat_button"
            label={Language('my_profile_send_message')}
            onPress={() =>
              NavigateToChat(user_id, pointers.get_message_pointer, pointers.get_profile_pointer)
            }
          >
            <IconSendMessage size={iconSize} />
          </TileButton>
        ) : (
          <>
            <TileButton
              testID="swipe_match_pass_button"
              label={Language('swipe_pass')}
              {...decide('pass', SwipeACardToLeftWithPointer)}
            >
              <IconClose size={iconSize} color={Colors.VVText3} />
            </TileButton>
            <View style={styles.line} />
            <TileButton
              testID="swipe_match_like_button"
              label={Language('profile_like')}
              {...decide('like', SwipeACardToRightWithPointer)}
            >
              <IconSwipeMatchButtonHeart size={iconSize} />
            </TileButton>
          </>
        )}
      </View>
      <View style={[styles.frame, interaction.is_notseen && styles.newFrame]} />
    </View>
  );
}

/**
 * Shared by the tile, the ground, the button row and the frame, so that their corners lie on one
 * another.
 */
const radius = VVStyle.responsiveSize(8);
/**
 * The picture and the shade end where the buttons begin, and the name sits 8 above that, at 44
 * unscaled. All of them count from this value, so a new height moves them together.
 */
const buttonHeight = VVStyle.responsiveSize(36);

/**
 * Where `absoluteFill` is spread, an override such as the picture's `bottom` has to come after it,
 * or the spread would win. The frame always has its border of 2 and merely changes from
 * transparent to a colour for a like that hasn't been seen. It covers the buttons as well, and
 * without `pointerEvents: 'none'` it would swallow every touch on the tile.
 */
const styles = StyleSheet.create({
  tile: { borderRadius: radius, overflow: 'hidden' },
  picture: { ...StyleSheet.absoluteFill, bottom: buttonHeight },
  // A little smaller than the picture, so that no dark line shows around its round corners.
  ground: {
    ...StyleSheet.absoluteFill,
    margin: 1,
    borderTopLeftRadius: radius,
    borderTopRightRadius: radius,
    backgroundColor: Colors.Black,
  },
  scrim: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: buttonHeight,
    height: VVStyle.responsiveSize(90),
    pointerEvents: 'none',
  },
  frame: {
    ...StyleSheet.absoluteFill,
    borderWidth: 2,
    borderColor: 'transparent',
    borderRadius: radius,
    pointerEvents: 'none',
  },
  newFrame: { borderColor: '#FFB140' },
  nameRow: {
    position: 'absolute',
    left: VVStyle.responsiveSize(8),
    right: VVStyle.responsiveSize(8),
    bottom: buttonHeight + VVStyle.responsiveSize(8),
    flexDirection: 'row',
    alignItems: 'center',
    gap: VVStyle.responsiveSize(8),
    pointerEvents: 'none',
  },
  name: {
    flexShrink: 1,
    fontSize: VVStyle.responsiveSize(18),
    lineHeight: VVStyle.responsiveSize(24),
    color: Colors.White,
    ...VVStyle.fontWeights.fontBold,
  },
  buttons: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: buttonHeight,
    flexDirection: 'row',
    borderWidth: 1,
    borderTopWidth: 0,
    borderColor: Colors.VVStroke1,
    borderBottomLeftRadius: radius,
    borderBottomRightRadius: radius,
    backgroundColor: Colors.White,
  },
  line: { width: 1, backgroundColor: Colors.VVStroke1 },
});
