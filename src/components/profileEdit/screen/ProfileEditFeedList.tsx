import { View } from 'react-native';
import { EmptyNotice } from '@/components/lists/EmptyNotice';
import { LoadFailed } from '@/components/lists/LoadFailed';
import { LoadingArea } from '@/components/lists/LoadingArea';
import { useRecord } from '@/components/lists/useRecord';
import { MemberPost } from '@/components/posts/MemberPost';
import { GetUserFeed } from '@/components/profile/UserActions';
import { Language } from '@/localization/Language';
import { GetUserId, GetUserPointers } from '@/store/session';

/** What the member has posted. */
export function ProfileEditFeedList() {
  const userId = GetUserId();
  const feed = useRecord(userId, () => GetUserFeed(userId, GetUserPointers().profile));
  if (feed.phase === 'loading') return <LoadingArea testID="profile_edit_feed_loading_area" />;
  if (feed.phase === 'failed')
    return (
      <LoadFailed
        testID="profile_edit_feed_load_failed"
        error={feed.error}
        onTryAgain={() => feed.reload()}
      />
    );
  if (feed.answer.length === 0)
    return <EmptyNotice testID="profile_edit_feed_empty" title={Language('empty_feed_message')} />;
  return (
    <View testID="profile_edit_feed_list">
      {feed.answer.map((post) => (
        <MemberPost key={post.news_feed_id} post={post} refreshNewsFeed={feed.reload} />
      ))}
    </View>
  );
}
