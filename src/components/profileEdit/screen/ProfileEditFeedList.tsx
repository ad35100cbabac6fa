/*
 * Loads the member's own posts and draws them one below the other. Until they are there, the state
 * of loading is shown instead, and an empty answer gets its own notice.
 */
import { View } from 'react-native';
import { EmptyNotice } from '@/components/lists/EmptyNotice';
import { NotLoaded } from '@/components/lists/NotLoaded';
import { useRecord } from '@/components/lists/useRecord';
import { MemberPost } from '@/components/posts/MemberPost';
import { GetUserFeed } from '@/components/profile/UserActions';
import { Language } from '@/localization/Language';
import { GetUserId, GetUserPointers } from '@/store/session';

/** What the member has posted. */
export function ProfileEditFeedList() {
  const userId = GetUserId();
  const feed = useRecord(userId, () => GetUserFeed(userId, GetUserPointers().profile));
  // Has to come first: feed.answer is read only once the phase is 'loaded'.
  if (feed.phase !== 'loaded') return <NotLoaded testID="profile_edit_feed" of={feed} />;
  if (feed.answer.length === 0)
    return <EmptyNotice testID="profile_edit_feed_empty" title={Language('empty_feed_message')} />;
  // Each post gets feed.reload, so it can have the whole list fetched again.
  return (
    <View testID="profile_edit_feed_list">
      {feed.answer.map((post) => (
        <MemberPost key={post.news_feed_id} post={post} refreshNewsFeed={feed.reload} />
      ))}
    </View>
  );
}
