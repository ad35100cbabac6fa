/*
 * Draws the four buttons below a post and ties them to a request, the chat or a modal. The marks
 * start from the flags of the post, and colours, icons and the like count follow the marks, not
 * the post itself. Every press passes `forOthers`, which ignores it on the member's own post. What
 * a message opens depends on the type of the post and, for photos, on the one in view.
 */
import { memo, type ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { api } from '@/api/api';
import {
  NewIconFeedFavorite,
  NewIconFeedLike,
  NewIconFeedMessage,
  NewIconFeedSuperLike,
} from '@/components/icons/NewIcons';
import {
  StartQuotingForFeedImage,
  StartQuotingForFeedText,
} from '@/components/quoting/StartQuoting';
import { ShowSuperlikeModal } from '@/components/swipe/superlike/ShowSuperlikeModal';
import { Colors } from '@/components/user-interface/Colors';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { useMarked } from '@/member/marks';
import { NavigateToChat } from '@/navigation/NavigationFunctions';
import { GetUserId } from '@/store/session';
import { ConvertFeedObjectToUserObject } from './ConvertFeedObjectToUserObject';
import type { FeedObject } from './FeedObject';
import { useMark } from './marks';

type Props = {
  feedItem: FeedObject;
  /**
   * Runs after a favorite has been changed and is handed to the super like modal; a like does not
   * call it.
   */
  refreshNewsFeed: () => void;
  /**
   * Counts from 0 into `image_links_detailed_array` and matters only for posts of type 9.
   */
  currentImageScrollIndex?: number;
};

/** Four German words and their icons need all the room of a small phone. */
const isNarrow = VVStyle.deviceWidth < 390;
const isNarrowest = VVStyle.deviceWidth < 350;
/**
 * The narrowest case has to be tested first, since such a phone is narrow too. A width of 340
 * gives 17, 360 gives 20 and 390 gives 24, before scaling.
 */
const iconSize = VVStyle.responsiveSize(isNarrowest ? 17 : isNarrow ? 20 : 24);

// Most posts differ in none of these: a row that takes the next one leaves them as they are.
const LikeIcon = memo(NewIconFeedLike);
const FavoriteIcon = memo(NewIconFeedFavorite);
const MessageIcon = memo(NewIconFeedMessage);
const SuperLikeIcon = memo(NewIconFeedSuperLike);
/**
 * Both props are strings and compare by value, so an equal label is not drawn again even though
 * its button is.
 */
const Label = memo(function Label({ text, color }: { text: string; color: string }) {
  return (
    <Text style={[styles.label, { color }]} numberOfLines={1}>
      {text}
    </Text>
  );
});

type ButtonProps = {
  testID?: string;
  label: string;
  /**
   * Undefined draws no number, while 0 is drawn as one.
   */
  count?: number;
  color: string;
  /**
   * Left undefined by the message and super like buttons, which do not switch between two states.
   */
  isPressed?: boolean;
  onPress: () => void;
  children: ReactNode;
};

/**
 * Not memoised, unlike its parts: `children` and `onPress` are new on each render, so a comparison
 * would never find them equal.
 */
const Button = ({ testID, label, count, color, isPressed, onPress, children }: ButtonProps) => (
  <VVButton
    testID={testID}
    accessibilityLabel={label}
    aria-pressed={isPressed}
    onPress={onPress}
    style={styles.button}
    hitSlop={{}}
  >
    {count !== undefined && <Text style={[styles.label, { color }]}>{count}</Text>}
    {children}
    <Label text={label} color={color} />
  </VVButton>
);

/**
 * Photos are quoted by their picture, types 10 and 11 by their text along with the author's
 * profile picture. Anything else opens the chat without a quote.
 */
function startMessage(post: FeedObject, photoIndex: number) {
  const target = {
    userId: post.user_id,
    name: post.userName,
    age: post.userAge,
    getProfilePointer: post.get_profile_pointer,
    sendMessagePointer: post.send_message_pointer,
  };
  // An index past the end, or an empty list, gives undefined; a photo post then falls through to
  // the plain chat.
  const photo = post.image_links_detailed_array[photoIndex];
  if (post.news_type === 9 && photo)
    StartQuotingForFeedImage({ quotedImageUrl: photo.regular_src }, target);
  else if (post.news_type === 10 || post.news_type === 11)
    StartQuotingForFeedText(
      { quotedImageUrl: post.profile_picture_url, quotedText: post.status_text },
      target,
    );
  else NavigateToChat(post.user_id, post.get_message_pointer);
}

/** Like, favorite, message and super like; one's own post takes none of them. */
export function FeedItemButtonArea({
  feedItem,
  refreshNewsFeed,
  currentImageScrollIndex = 0,
}: Props) {
  const { news_feed_id, news_feed_like_pointer, user_id, likeCount } = feedItem;
  const id = `feed_item_${news_feed_id}`;
  // The callback receives the state that is wanted: true adds the like, false takes it away.
  const like = useMark('like', news_feed_id, feedItem.is_liked, (isLiked) =>
    isLiked
      ? api.newsFeeds.post.NewsFeedNewsFeedIdLikes(news_feed_id, news_feed_like_pointer)
      : api.newsFeeds.delete.NewsFeedNewsFeedIdLikes(news_feed_id, news_feed_like_pointer),
  );
  // Marked under the author's `user_id`, not the post's id, because a favorite is a person. Adding
  // needs the pointer from the post, removing only the user id.
  const favorite = useMark('favorite', user_id, feedItem.is_favorite, async (isFavorite) => {
    await (isFavorite
      ? api.favorites.post.MeFavorites(feedItem.add_favorite_pointer)
      : api.favorites.delete.MeFavorites(user_id));
    // Reached only when the request has succeeded; a failure is thrown past it to `useMark`.
    refreshNewsFeed();
  });
  const hasUnread = useMarked('unread', user_id, feedItem.unread_message_this_user);
  // Wraps an action into a press handler. The user id is read at the press, not while drawing, and
  // on one's own post the button stays visible but does nothing.
  const forOthers = (act: () => void) => () => {
    if (user_id !== GetUserId()) act();
  };
  // `likeCount` already includes the member's own like if the post came as liked, so that one is
  // taken off and the present mark added. A liked post with 5 shows 5 + 0 - 1 = 4 once the like is
  // gone; one not yet liked goes from 5 to 6.
  const likesShown = likeCount + Number(like.isMarked) - Number(feedItem.is_liked);
  const colorOf = (isMarked: boolean) => (isMarked ? Colors.BrandColor : Colors.FeedButtonText);
  // Also kept by author, so the colour speaks of the person and not of this post alone.
  const isSuperliked = useMarked('superliked', user_id, feedItem.is_superliked);
  const superLikeColor = isSuperliked ? Colors.SuperLike : Colors.FeedButtonText;
  return (
    <View style={styles.row}>
      <Button
        testID={`${id}_like_button`}
        label={Language(like.isMarked ? 'feed_liked' : 'profile_like')}
        count={likeCount > 0 ? likesShown : undefined}
        color={colorOf(like.isMarked)}
        isPressed={like.isMarked}
        onPress={forOthers(like.toggle)}
      >
        <LikeIcon size={iconSize} active={like.isMarked} color={colorOf(like.isMarked)} />
      </Button>
      <Button
        testID={`${id}_favorite_button`}
        label={Language('feed_favorite')}
        color={colorOf(favorite.isMarked)}
        isPressed={favorite.isMarked}
        onPress={forOthers(favorite.toggle)}
      >
        <FavoriteIcon
          size={iconSize}
          active={favorite.isMarked}
          color={colorOf(favorite.isMarked)}
        />
      </Button>
      <Button
        testID={`${id}_message_button`}
        label={Language('msg_msg_text_1')}
        color={Colors.FeedButtonText}
        onPress={forOthers(() => startMessage(feedItem, currentImageScrollIndex))}
      >
        <MessageIcon size={iconSize} color={Colors.FeedButtonText} indicator={hasUnread} />
      </Button>
      <Button
        label={Language('account_menu_consumable_superlike')}
        color={superLikeColor}
        onPress={forOthers(() =>
          ShowSuperlikeModal(ConvertFeedObjectToUserObject(feedItem), undefined, () =>
            refreshNewsFeed(),
          ),
        )}
      >
        <SuperLikeIcon size={iconSize} color={superLikeColor} />
      </Button>
    </View>
  );
}

/**
 * Buttons and labels may both shrink, and a label has a single line, so a long word is cut short
 * instead of pushing its neighbours out of the row.
 */
const styles = StyleSheet.create({
  row: {
    height: VVStyle.responsiveSize(45),
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: VVStyle.responsiveSize(isNarrowest ? 12 : 20),
    borderBottomWidth: 1,
    borderBottomColor: Colors.FeedBottomBorder,
  },
  button: {
    height: '100%',
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: VVStyle.responsiveSize(isNarrow ? 3 : 4),
  },
  label: {
    ...(isNarrow ? textStyles.badge : textStyles.note),
    ...VVStyle.fontWeights.fontMedium,
    lineHeight: VVStyle.responsiveSize(24),
    flexShrink: 1,
  },
});
