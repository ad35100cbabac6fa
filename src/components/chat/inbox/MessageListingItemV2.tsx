/*
 * Draws a row of the inbox with picture, name, preview, marks and time, and leads from it to the
 * chat or to the conversation's options. A press introduces the other member and then navigates. A
 * long press and the three dots share one handler, which passes the list's refresh on to the
 * options. The row keeps no state of its own, so whatever it shows changes only through its props.
 */
import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { serviceAccountId } from '@/api/serviceAccount';
import { NewIconMessagesSuperLike, NewIconMessagesThreeDot } from '@/components/icons/NewIcons';
import { OnlineMark } from '@/components/lists/OnlineMark';
import { Colors } from '@/components/user-interface/Colors';
import { Photo } from '@/components/user-interface/Photo';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { NavigateToChat } from '@/navigation/NavigationFunctions';
import { type ConversationListItem, ConversationObject } from '../ConversationObject';
import { introduce } from '../conversation/remembered';
import { ShowGlobalModalThreeDotForMessage } from '../options/ShowGlobalModalThreeDotForMessage';
import type { InboxTab } from './inboxTabs';

type Props = {
  /**
   * The row is memoised and props are compared by identity, so a changed conversation has to come
   * as a new object. One altered in place would leave the old row on the screen.
   */
  content: ConversationListItem;
  /** Its place in the page, from 0. */
  index: number;
  /**
   * Matters only for the options, which are told whether the conversation is archived.
   */
  currentTab: InboxTab;
  /**
   * A function made anew at each render of the list would make every row render again despite
   * memo.
   */
  refreshList: () => void;
  /** The preview says so. */
  isTyping?: boolean;
};

/** One conversation in the inbox. A long press opens its options, like the three dots. */
export const MessageListingItemV2 = memo(function MessageListingItemV2({
  content,
  index,
  currentTab,
  refreshList,
  isTyping = false,
}: Props) {
  const { receiver_user: other, unread_message_count: unread } = content;
  const isUnread = unread > 0;
  // The id follows the place and not the person, so a conversation that moves up the list gets
  // another one.
  const testID = `messages_list_item_${index}`;

  // The chat gets the name, age, picture and online state before it opens. Any status other than
  // "online" counts as not online here. Unlike a match tile, the row also has a profile pointer to
  // pass on.
  const goToChat = () => {
    const { UserId } = new ConversationObject(content);
    introduce(UserId, {
      otherUserName: other.name,
      otherUserAge: other.age,
      profilePicture: other.profile_picture_url_retina,
      isOnline: other.online_status === 'online',
    });
    NavigateToChat(UserId, content.get_message_pointer, content.get_profile_pointer);
  };
  // The ConversationObject is built at the press, so it holds the content and tab of the latest
  // render.
  const threeDotFunctionMessage = () =>
    ShowGlobalModalThreeDotForMessage(
      new ConversationObject(content, null, { isArchived: currentTab === 'archieved' }),
      refreshList,
    );

  // The three dots are a sibling of the row's button and come after it, so they lie on top and a
  // press on them doesn't open the chat as well. The service account is shown without an age.
  // While the other member types, the words still come from message_text_short, and isTyping
  // changes only their colour.
  return (
    <View style={styles.item}>
      <VVButton
        testID={testID}
        onPress={goToChat}
        onLongPress={threeDotFunctionMessage}
        style={styles.row}
      >
        <View>
          <Photo
            source={other.profile_picture_url}
            recyclingKey={String(content.conversation_id)}
            style={styles.picture}
            transition={150}
            draggable={false}
          />
          <OnlineMark status={other.online_status} />
        </View>
        <View style={styles.texts}>
          <View testID={`${testID}_name_and_age`} style={styles.name}>
            <Text numberOfLines={1} style={[styles.nameText, styles.cutName]}>
              {other.name}
            </Text>
            {other.user_id !== serviceAccountId && (
              <Text style={[styles.nameText, styles.age]}>{`, ${other.age}`}</Text>
            )}
          </View>
          <Text
            testID={`${testID}_message_text`}
            numberOfLines={2}
            style={[styles.preview, isUnread && styles.unreadPreview, isTyping && styles.typing]}
          >
            {content.message_text_short}
          </Text>
        </View>
        <View style={styles.side}>
          <View style={styles.marks}>
            {content.is_superliked && (
              <NewIconMessagesSuperLike size={VVStyle.responsiveSize(20)} />
            )}
            {isUnread && (
              <View style={styles.badge}>
                <Text style={styles.badgeText}>{unread}</Text>
              </View>
            )}
          </View>
          <Text testID={`${testID}_time_stamp`} numberOfLines={1} style={styles.time}>
            {content.formatted_label_timestamp_for_desktop}
          </Text>
        </View>
      </VVButton>
      <VVButton
        testID={`${testID}_three_dot_button`}
        accessibilityLabel={`${Language('three_dot_conversation_options')}, ${other.name}`}
        onPress={threeDotFunctionMessage}
        hitSlop={{}}
        style={styles.threeDots}
      >
        <NewIconMessagesThreeDot size={VVStyle.responsiveSize(24)} color={Colors.VVText3} />
      </VVButton>
    </View>
  );
});

/**
 * Width, height and twice the corner radius are all this value, which makes the picture a circle.
 */
const pictureSize = VVStyle.responsiveSize(58);
/**
 * The left padding is on the row and the right one on the side column, so the line below the row
 * reaches the right edge of the screen.
 */
const padding = VVStyle.responsiveSize(16);
/**
 * The side column moves left by this gap and pads itself by the same amount. Its content stays in
 * place, while its bottom border meets that of the texts in one unbroken line. With a gap of 12
 * there would otherwise be a hole of 12 in the line.
 */
const gap = VVStyle.responsiveSize(12);
/**
 * The square for the dots takes the top right corner. The side column sets its marks and time at
 * the bottom, which keeps them clear of it.
 */
const dotsSize = VVStyle.responsiveSize(44);

/**
 * In the preview a later style wins: an unread one whose writer is typing takes the brand colour
 * but keeps the medium weight. The badge has a least width instead of a fixed one, so it is round
 * for one digit and widens for more.
 */
const styles = StyleSheet.create({
  item: { width: '100%', backgroundColor: Colors.White },
  row: {
    minHeight: VVStyle.responsiveSize(90),
    flexDirection: 'row',
    alignItems: 'center',
    gap,
    paddingLeft: padding,
    userSelect: 'none',
  },
  picture: {
    width: pictureSize,
    height: pictureSize,
    borderRadius: pictureSize / 2,
    backgroundColor: Colors.GreyFill,
  },
  texts: {
    flex: 1,
    alignSelf: 'stretch',
    justifyContent: 'center',
    gap: VVStyle.responsiveSize(2),
    paddingVertical: VVStyle.responsiveSize(10),
    borderBottomWidth: 1,
    borderBottomColor: Colors.FeedBottomBorder,
  },
  name: { flexDirection: 'row' },
  nameText: {
    fontSize: VVStyle.responsiveSize(15),
    lineHeight: VVStyle.responsiveSize(22),
    color: Colors.VVText1,
    ...VVStyle.fontWeights.fontSemiBold,
  },
  cutName: { flexShrink: 1 },
  age: { flexShrink: 0, ...VVStyle.fontWeights.fontRegular },
  preview: {
    fontSize: VVStyle.responsiveSize(13),
    lineHeight: VVStyle.responsiveSize(19),
    color: Colors.FeedButtonText,
    ...VVStyle.fontWeights.fontRegular,
  },
  unreadPreview: { color: Colors.Black, ...VVStyle.fontWeights.fontMedium },
  typing: { color: Colors.BrandColor },
  side: {
    alignSelf: 'stretch',
    minWidth: VVStyle.responsiveSize(52),
    alignItems: 'flex-end',
    justifyContent: 'flex-end',
    gap: VVStyle.responsiveSize(6),
    marginLeft: -gap,
    paddingLeft: gap,
    paddingRight: padding,
    paddingBottom: VVStyle.responsiveSize(12),
    borderBottomWidth: 1,
    borderBottomColor: Colors.FeedBottomBorder,
  },
  marks: { flexDirection: 'row', alignItems: 'center', gap: VVStyle.responsiveSize(6) },
  badge: {
    minWidth: VVStyle.responsiveSize(20),
    height: VVStyle.responsiveSize(20),
    borderRadius: VVStyle.responsiveSize(10),
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: VVStyle.responsiveSize(6),
    backgroundColor: Colors.BrandColor,
  },
  badgeText: {
    fontSize: VVStyle.responsiveSize(11),
    lineHeight: VVStyle.responsiveSize(16),
    color: Colors.White,
    ...VVStyle.fontWeights.fontSemiBold,
  },
  time: {
    textAlign: 'right',
    fontSize: VVStyle.responsiveSize(11),
    lineHeight: VVStyle.responsiveSize(16),
    color: Colors.FeedButtonText,
    ...VVStyle.fontWeights.fontRegular,
  },
  threeDots: {
    position: 'absolute',
    top: 0,
    right: VVStyle.responsiveSize(2),
    width: dotsSize,
    height: dotsSize,
    alignItems: 'center',
    // The icon's dots stand at its upper edge.
    paddingTop: VVStyle.responsiveSize(19),
  },
});
