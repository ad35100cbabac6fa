import { View } from 'react-native';
import { LoadFailed } from '@/components/lists/LoadFailed';
import { LoadingArea } from '@/components/lists/LoadingArea';
import { useRecord } from '@/components/lists/useRecord';
import { joints } from '../joints';
import type { UserObject } from '../record/UserModels';
import { GetUserFeed } from '../UserActions';

type Props = { user: UserObject; refreshPageFunction?: () => void };

/** What a member has posted. */
export function ProfileFeedList({ user, refreshPageFunction = () => {} }: Props) {
  const { Post } = joints;
  const { UserId, Pointers } = user;
  const feed = useRecord(UserId, () => GetUserFeed(UserId, Pointers.getProfile));
  function refresh() {
    refreshPageFunction();
    void feed.reload();
  }
  if (feed.phase === 'loading') return <LoadingArea testID="profile_feed_loading_area" />;
  if (feed.phase === 'failed') {
    return (
      <LoadFailed
        testID="profile_feed_load_failed"
        error={feed.error}
        onTryAgain={() => feed.reload()}
      />
    );
  }
  return (
    <View testID="profile_feed_list">
      {Post &&
        feed.answer.map((post) => (
          <Post key={post.news_feed_id} post={post} refreshNewsFeed={refresh} />
        ))}
    </View>
  );
}
