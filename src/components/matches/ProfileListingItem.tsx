/*
 * Draws one member as a row of fixed height, with a large press area that opens the profile and a
 * smaller button in the lower right corner. The listing type decides through the row actions
 * whether that button opens the chat or takes the member off the list, and whether a long press
 * offers anything. Requests go through one shared runner into act, which calls the server, sets
 * the mark and then refreshes the list. The row is memoized, so a changed member must arrive as a
 * new content object to be drawn.
 */
import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { IconLockThin } from '@/components/icons/Icons';
import {
  NewIconBadgeFacebook,
  NewIconBadgeInstagram,
  NewIconBadgePhone,
  NewIconMessagesPage,
} from '@/components/icons/NewIcons';
import { ageText } from '@/components/user-interface/ageText';
import { Colors } from '@/components/user-interface/Colors';
import { LISTING } from '@/components/user-interface/testIdentifiers/LISTING';
import { textStyles } from '@/components/user-interface/textStyles';
import { useOneRequest } from '@/components/user-interface/useOneRequest';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { showActionSheet } from '@/platform/screen/dialogs';
import { MemberPicture } from './MemberPicture';
import { NameLine } from './NameLine';
import { listedMember, openChat, openProfile } from './openMember';
import { EmptyIProfileListContent, type ProfileListContent } from './ProfileListContent';
import { placeLine } from './placeLine';
import { act, longPressAction, type RefreshList, removeAction } from './rowActions';
import { visitCount } from './visitCount';

type Props = {
  /**
   * Left out, the row draws the empty record, with user id 0 and no name.
   */
  content?: ProfileListContent;
  /** "match", "favorite", "visits", "wink", "notinterested" and "blocked" have something of their own. */
  listingType?: string;
  /**
   * Matters only to the long press, and there only for "favorite": "myFavorites" offers removal,
   * another tab offers nothing.
   */
  listingTabType?: string;
  /**
   * Called by act after the server call has succeeded and the same viewer is still signed in. A
   * promise it returns is awaited.
   */
  refreshList?: RefreshList;
  /** Follows the press that opens the profile. */
  clickFunction?: () => void;
};

/**
 * Default for both callbacks, so they can be called without a check.
 */
const nothing = () => {};
/**
 * Also the least height of the badge row, so that the visit count stands equally low for a member
 * without badges.
 */
const badgeSize = VVStyle.responsiveSize(20);
/**
 * These are listing types, so it is "wink" here, not the "winks" of ListSource. In other lists an
 * unseen entry gets no badge.
 */
const marksNews = ['visits', 'match', 'favorite', 'wink'];
/**
 * Keyed by the online_status of the profile. A status without an entry here, such as the empty
 * one, gives no dot.
 */
const dots: Record<string, { backgroundColor: string; borderColor: string }> = {
  online: { backgroundColor: '#45BF55', borderColor: '#2FA73F' },
  recently_online: { backgroundColor: '#ffd400', borderColor: '#dfbb07' },
};

/** A member in the list of suitable ones: large, with all that is known. A long press takes them out. */
export const ProfileListingItem = memo(function ProfileListingItem({
  content = EmptyIProfileListContent,
  listingType = 'profile',
  listingTabType = '',
  refreshList = nothing,
  clickFunction = nothing,
}: Props) {
  const { user_id, profile, badges, interaction } = content;
  const { run } = useOneRequest();
  // Defined only for "notinterested" and "blocked". Besides choosing the corner button, it hides
  // the badges.
  const remove = removeAction(listingType);
  // Defined only for "match" and for the "myFavorites" tab of "favorite", so no row has both this
  // and the remove button.
  const onLongPress = longPressAction(listingType, listingTabType);
  // The dot follows online_status, while the written online line and the top padding follow
  // interaction.is_online.
  const dot = dots[profile.online_status];

  const goToProfile = () => {
    openProfile(listedMember(content));
    clickFunction();
  };
  const goToChat = () => openChat(listedMember(content));
  const removeFromNotInterestedorBlocked = () => {
    // These actions carry no question, so act sends the request right after the press.
    if (remove) run(`remove ${user_id}`, () => act(remove, content, refreshList));
  };
  const handleLongPress = () => {
    // The handler is attached to each row, so lists without a long press action end here. The
    // question is needed too, since it names the option in the sheet.
    if (!onLongPress?.question) return;
    showActionSheet({
      title: profile.name + ageText(profile.age),
      options: [Language(onLongPress.question.title)],
      cancelText: Language('acc_quit'),
      destructiveIndex: 0,
      // The index counts the options, and there is one, so 0 is the removal. Any other value
      // leaves the member alone.
      onSelect: (index) => {
        // The action still holds its question, so act asks once more before it sends. For "match"
        // the member picks the unmatch option, then confirms it under the same title; a refusal
        // there ends without a request or a refresh.
        if (index === 0) run(`remove ${user_id}`, () => act(onLongPress, content, refreshList));
      },
    });
  };

  // The corner button is a sibling of the large one, not a child, and comes after it. It therefore
  // lies on top and its press doesn't open the profile as well.
  return (
    <View style={styles.item}>
      <VVButton
        testID="listing_item_button"
        onPress={goToProfile}
        onLongPress={handleLongPress}
        style={styles.row}
      >
        <MemberPicture
          url={profile.thumbnail_url_retina}
          userId={user_id}
          size={VVStyle.responsiveSize(70)}
        >
          {dot && <View testID="listing_online_dot" style={[styles.dot, dot]} />}
        </MemberPicture>
        <View style={[styles.texts, interaction.is_online === false && styles.threeLines]}>
          <NameLine
            name={profile.name}
            age={profile.age}
            isNew={marksNews.includes(listingType) && interaction.is_notseen}
          />
          <Text numberOfLines={1} style={styles.text}>
            {placeLine(`${profile.district_text}, ${profile.city_text}`)}
          </Text>
          <Text numberOfLines={1} style={styles.text}>
            {profile.occupation_text}
          </Text>
          {interaction.is_online === true && (
            <Text style={[styles.text, styles.online]}>{Language('my_profile_online')}</Text>
          )}
        </View>
        <View style={styles.side}>
          {!remove && (
            <View style={styles.badges}>
              {badges.facebook && <NewIconBadgeFacebook size={badgeSize} />}
              {badges.instagram && <NewIconBadgeInstagram size={badgeSize} />}
              {badges.phone && <NewIconBadgePhone size={badgeSize} />}
            </View>
          )}
          {listingType === 'visits' && (
            <Text style={styles.visits}>{visitCount(interaction.number_of_visits)}</Text>
          )}
        </View>
      </VVButton>
      {remove ? (
        <VVButton
          testID={LISTING.BUTTONS.DELETE_NOT_INTERESTED_USER}
          accessibilityLabel={`${Language('three_dot_conversation_unblock')}, ${profile.name}`}
          onPress={removeFromNotInterestedorBlocked}
          hitSlop={{}}
          style={styles.action}
        >
          <IconLockThin size={VVStyle.responsiveSize(24)} color={Colors.VVText3} />
        </VVButton>
      ) : (
        <VVButton
          testID="listing_chat_button"
          accessibilityLabel={`${Language('my_profile_send_message')}, ${profile.name}`}
          onPress={goToChat}
          hitSlop={{}}
          style={styles.action}
        >
          <NewIconMessagesPage size={VVStyle.responsiveSize(24)} />
        </VVButton>
      )}
    </View>
  );
});

const padding = VVStyle.responsiveSize(16);
const dotSize = VVStyle.responsiveSize(14);
/**
 * Larger than the icon of 24, which leaves 10 on each side. The style takes those 10 off the right
 * padding, 16 - 10 = 6, so that the icon itself ends 16 from the edge, in line with the side
 * column.
 */
const actionSize = VVStyle.responsiveSize(44);

/**
 * The heights depend on each other. With the online line the texts take 22 + 3 * 18 = 76, exactly
 * the height of "texts". Without it they take 58, and the 10 of "threeLines" bring them near the
 * middle. A changed line height here or in NameLine needs the others adjusted.
 */
const styles = StyleSheet.create({
  item: {
    height: VVStyle.responsiveSize(111),
    backgroundColor: Colors.White,
    borderBottomWidth: 1,
    borderBottomColor: Colors.VVStroke1,
  },
  row: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: VVStyle.responsiveSize(14),
    paddingHorizontal: padding,
    userSelect: 'none',
  },
  dot: {
    position: 'absolute',
    right: VVStyle.responsiveSize(3),
    bottom: VVStyle.responsiveSize(3),
    width: dotSize,
    height: dotSize,
    borderRadius: dotSize / 2,
    borderWidth: 1,
  },
  texts: { flex: 1, height: VVStyle.responsiveSize(76) },
  threeLines: { paddingTop: VVStyle.responsiveSize(10) },
  text: {
    fontSize: VVStyle.responsiveSize(13),
    lineHeight: VVStyle.responsiveSize(18),
    color: Colors.VVText2,
    ...VVStyle.fontWeights.fontRegular,
  },
  online: { color: Colors.OnlineStatus },
  // Only as wide as what stands in it: the names need the room on a small phone.
  side: {
    minWidth: VVStyle.responsiveSize(36),
    height: VVStyle.responsiveSize(76),
    alignItems: 'flex-end',
    gap: VVStyle.responsiveSize(4),
  },
  badges: { minHeight: badgeSize, flexDirection: 'row', gap: VVStyle.responsiveSize(4) },
  visits: { ...textStyles.note, color: Colors.VVText2 },
  action: {
    position: 'absolute',
    right: padding - VVStyle.responsiveSize(10),
    bottom: VVStyle.responsiveSize(8),
    width: actionSize,
    height: actionSize,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
