/*
 * Draws a member from an object already prepared by GenerateListItemObjectForProfileListV3, not
 * from the server's record. It sends no requests itself: one press area opens the profile, and a
 * button over its lower right corner opens the chat. The source changes only whether a visit count
 * appears. The picture stands left of the underlined part, so the separator begins beside it and
 * not at the screen's edge.
 */
import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import {
  NewIconBadgeFacebook,
  NewIconBadgeInstagram,
  NewIconBadgePhone,
  NewIconMessagesPage,
  NewIconMessagesSuperLike,
} from '@/components/icons/NewIcons';
import { OnlineMark } from '@/components/lists/OnlineMark';
import { Colors } from '@/components/user-interface/Colors';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { MemberPicture } from './MemberPicture';
import { NameLine } from './NameLine';
import { openChat, openProfile } from './openMember';
import type { ProfileListItemObject } from './ProfileListItemObject';
import { placeLine } from './placeLine';
import { visitCount } from './visitCount';

/**
 * Sets the least height of the badge row as well, so a member without badges keeps the same
 * layout.
 */
const badgeSize = VVStyle.responsiveSize(22);

/** A member in the search results and among visitors, favorites and winks. */
export const ProfileListingItemV3 = memo(function ProfileListingItemV3({
  listItem,
}: {
  /**
   * Compared by reference because of memo: a new object draws the row again, while a change inside
   * the old one goes unnoticed.
   */
  listItem: ProfileListItemObject;
}) {
  // The count appears only for "visits" and only above 0; with 0 visits the place stays empty.
  const { badges, isSuperLiked, numberOfVisits, source } = listItem;
  // The object already has the fields that openProfile reads, so it needs no conversion through
  // listedMember.
  const goToProfile = () => openProfile(listItem);
  const goToChat = () => openChat(listItem);
  // The chat button comes after the large press area as its sibling. Nested inside, it would lie
  // within the area that opens the profile.
  return (
    <View style={styles.item}>
      <VVButton testID="listing_item_button" onPress={goToProfile} style={styles.row}>
        <MemberPicture
          url={listItem.thumbnailURL}
          userId={listItem.userId}
          size={VVStyle.responsiveSize(58)}
        >
          <OnlineMark status={listItem.onlineStatus} />
        </MemberPicture>
        <View style={styles.underlined}>
          <View style={styles.texts}>
            <NameLine name={listItem.name} age={listItem.age} isNew={listItem.isNew}>
              {isSuperLiked && <NewIconMessagesSuperLike size={VVStyle.responsiveSize(20)} />}
            </NameLine>
            <Text numberOfLines={1} style={styles.text}>
              {placeLine(listItem.location)}
            </Text>
            <Text numberOfLines={1} style={styles.text}>
              {listItem.occupation}
            </Text>
          </View>
          <View style={styles.side}>
            <View style={styles.badges}>
              {badges.facebook && <NewIconBadgeFacebook size={badgeSize} />}
              {badges.phone && <NewIconBadgePhone size={badgeSize} />}
              {badges.instagram && <NewIconBadgeInstagram size={badgeSize} />}
            </View>
            <View style={styles.besideChat}>
              {source === 'visits' && numberOfVisits > 0 && (
                <Text style={styles.visits}>{visitCount(numberOfVisits)}</Text>
              )}
              {isSuperLiked && <NewIconMessagesSuperLike size={VVStyle.responsiveSize(24)} />}
            </View>
          </View>
        </View>
      </VVButton>
      <VVButton
        testID="listing_chat_button"
        accessibilityLabel={`${Language('my_profile_send_message')}, ${listItem.name}`}
        onPress={goToChat}
        hitSlop={{}}
        style={styles.chat}
      >
        <NewIconMessagesPage size={VVStyle.responsiveSize(24)} />
      </VVButton>
    </View>
  );
});

/**
 * Used on the left of the picture and on the right of the side column, and the chat button is
 * placed from it too.
 */
const padding = VVStyle.responsiveSize(16);
/**
 * The icon of 24 has 10 free on each side. At right 16 - 10 = 6 it ends 16 from the edge, like the
 * badges above it. At bottom 5 + 10 = 15 it stands level with the visit count, whose column ends
 * above 14 of padding and 1 of border.
 */
const chatSize = VVStyle.responsiveSize(44);

/**
 * The texts need 22 + 19 + 19 and two gaps of 2, together 64; with 28 of padding and 1 of border
 * that makes 93, just under the minimum of 96. Rows thus stay equally high, yet can grow with
 * larger text. The 32 beside the chat button are its icon of 24 and a gap of 8.
 */
const styles = StyleSheet.create({
  item: { width: '100%', backgroundColor: Colors.White },
  row: {
    minHeight: VVStyle.responsiveSize(96),
    flexDirection: 'row',
    alignItems: 'center',
    gap: VVStyle.responsiveSize(12),
    paddingLeft: padding,
    userSelect: 'none',
  },
  underlined: {
    flex: 1,
    alignSelf: 'stretch',
    flexDirection: 'row',
    gap: VVStyle.responsiveSize(8),
    paddingVertical: VVStyle.responsiveSize(14),
    paddingRight: padding,
    borderBottomWidth: 1,
    borderBottomColor: Colors.VVStroke1,
  },
  texts: { flex: 1, justifyContent: 'center', gap: VVStyle.responsiveSize(2) },
  text: {
    fontSize: VVStyle.responsiveSize(13),
    lineHeight: VVStyle.responsiveSize(19),
    color: Colors.VVText2,
    ...VVStyle.fontWeights.fontRegular,
  },
  side: { alignItems: 'flex-end', justifyContent: 'space-between' },
  badges: { minHeight: badgeSize, flexDirection: 'row', gap: VVStyle.responsiveSize(4) },
  // Leaves the lower right corner to the chat button, which takes its own taps.
  besideChat: {
    minHeight: VVStyle.responsiveSize(24),
    flexDirection: 'row',
    alignItems: 'center',
    gap: VVStyle.responsiveSize(8),
    paddingRight: VVStyle.responsiveSize(32),
  },
  visits: { ...textStyles.note, color: Colors.VVText2 },
  chat: {
    position: 'absolute',
    right: padding - VVStyle.responsiveSize(10),
    bottom: VVStyle.responsiveSize(5),
    width: chatSize,
    height: chatSize,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
