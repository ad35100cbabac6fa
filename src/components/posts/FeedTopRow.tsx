/*
 * Draws the head of a post: avatar with an online mark, name, age, boost badge, date and the
 * button for further options. Name and picture come from the session when the viewer wrote the
 * post, and from the post itself otherwise. Avatar and name both open the author's profile, while
 * the options button hands the post and the refresh callback to `ThreeDotsForTheFeedItem`.
 */
import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { activityOf } from '@/components/icons/activityOf';
import { IconActivity } from '@/components/icons/Icons';
import { NewIconFeedBoostBadge, NewIconFeedThreeDot } from '@/components/icons/NewIcons';
import { ageText } from '@/components/user-interface/ageText';
import { Colors } from '@/components/user-interface/Colors';
import { Photo } from '@/components/user-interface/Photo';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { NavigateToProfile } from '@/navigation/NavigationFunctions';
import { GetUserId, GetUserName, GetUserProfilePictureFromSession } from '@/store/session';
import { useStore } from '@/store/store';
import type { FeedObject } from './FeedObject';
import { ThreeDotsForTheFeedItem } from './ThreeDotsForTheFeedItem';

type Props = { feedItem: FeedObject; refreshNewsFeed: () => void };

/**
 * The icon gets no props, so with `memo` a new render of the row doesn't draw it again.
 */
const ThreeDots = memo(NewIconFeedThreeDot);
/**
 * Shared by the button, the photo and its radius; half the size as radius makes the square a
 * circle.
 */
const avatarSize = VVStyle.responsiveSize(40);

/** Who wrote a post and when, and what can be done about it. */
export function FeedTopRow({ feedItem, refreshNewsFeed }: Props) {
  const { news_feed_id, user_id, userAge, onlineStatus } = feedItem;
  // A member who has just changed them finds the new ones on older posts, too.
  const isOwn = user_id === GetUserId();
  // The selector ignores the state it could take and asks the session instead; going through
  // `useStore` ties the result to store changes. For another member's post `isOwn` is false and
  // the getter isn't called. An empty own name falls through `||` to the one recorded in the post.
  const userName = useStore(() => (isOwn && GetUserName()) || feedItem.userName);
  // Same rule as for the name: an own picture that is missing or empty gives way to the post's.
  const profile_picture_url = useStore(
    () => (isOwn && GetUserProfilePictureFromSession()) || feedItem.profile_picture_url,
  );
  // Prefix of the test IDs, so post 5 has `feed_item_5_three_dot_button`. It is also the recycling
  // key of the avatar, which therefore differs from post to post when a list reuses the row.
  const id = `feed_item_${news_feed_id}`;
  // A falsy result leaves the online mark out altogether.
  const activity = activityOf(onlineStatus);
  // Passes on the name and picture as resolved above, so the profile starts with what the row
  // shows, not with older values from the post.
  const openProfile = () =>
    NavigateToProfile(user_id, feedItem.get_profile_pointer, false, {
      name: userName,
      age: userAge,
      profilePictureUrl: profile_picture_url,
    });
  return (
    <View style={styles.row}>
      <VVButton
        testID={`${id}_top_row_avatar_button`}
        accessibilityLabel={userName}
        onPress={openProfile}
        style={styles.portrait}
      >
        <Photo source={profile_picture_url} recyclingKey={id} style={styles.avatar} />
        {activity && (
          <View testID={`${id}_online_status`} style={styles.activity}>
            <IconActivity size={VVStyle.responsiveSize(12)} status={activity} />
          </View>
        )}
      </VVButton>
      <VVButton
        testID={`${id}_top_row_name_button`}
        onPress={openProfile}
        style={styles.author}
        hitSlop={{}}
      >
        <View style={styles.line}>
          <Text style={styles.name} numberOfLines={1}>
            {userName}
          </Text>
          <Text style={styles.age}>{ageText(userAge)}</Text>
          {feedItem.is_boost === 1 && <NewIconFeedBoostBadge size={VVStyle.responsiveSize(27)} />}
        </View>
        <Text testID={`${id}_last_activty_text`} style={styles.date} numberOfLines={1}>
          {feedItem.news_feed_pretty_date}
        </Text>
      </VVButton>
      <VVButton
        testID={`${id}_three_dot_button`}
        accessibilityLabel={Language('more_options')}
        onPress={() => ThreeDotsForTheFeedItem(feedItem, refreshNewsFeed)}
        style={styles.options}
      >
        <ThreeDots />
      </VVButton>
    </View>
  );
}

/**
 * In a narrow row the name gives way first: `author` may shrink below its content through
 * `minWidth: 0`, `name` shrinks and is cut to one line, and `age` keeps its width. Without this a
 * long name would push the options button aside.
 */
const styles = StyleSheet.create({
  row: {
    height: VVStyle.responsiveSize(66),
    flexDirection: 'row',
    alignItems: 'center',
    gap: VVStyle.responsiveSize(12),
    paddingHorizontal: VVStyle.responsiveSize(20),
  },
  portrait: { width: avatarSize, height: avatarSize },
  avatar: {
    width: avatarSize,
    height: avatarSize,
    borderRadius: avatarSize / 2,
    backgroundColor: Colors.GreyFill,
  },
  activity: {
    position: 'absolute',
    right: VVStyle.responsiveSize(-2),
    bottom: VVStyle.responsiveSize(-2),
    borderRadius: VVStyle.responsiveSize(6),
    backgroundColor: Colors.White,
  },
  author: {
    flex: 1,
    minWidth: 0,
    height: VVStyle.responsiveSize(44),
    justifyContent: 'center',
  },
  line: { flexDirection: 'row', alignItems: 'center' },
  name: { ...textStyles.heading, flexShrink: 1 },
  age: {
    ...textStyles.heading,
    ...VVStyle.fontWeights.fontRegular,
    flexShrink: 0,
    marginRight: VVStyle.responsiveSize(4),
  },
  date: { ...textStyles.note, lineHeight: VVStyle.responsiveSize(16), color: Colors.VVText3 },
  options: { width: VVStyle.responsiveSize(24), height: VVStyle.responsiveSize(44) },
});
