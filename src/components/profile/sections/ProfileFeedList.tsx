/*
 * Loads a member's posts by their ID and draws them with the `Post` component from `joints`; until
 * they are loaded, `NotLoaded` stands in for the list.
 */
import { View } from 'react-native';
import { NotLoaded } from '@/components/lists/NotLoaded';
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
  // Handed to each post: it refreshes the surrounding page and reloads this list, without waiting
  // for the reload.
  function refresh() {
    refreshPageFunction();
    void feed.reload();
  }
  if (feed.phase !== 'loaded') return <NotLoaded testID="profile_feed" of={feed} />;
  // Without a `Post` in `joints` the view stays empty.
  return (
    <View testID="profile_feed_list">
      {Post &&
        feed.answer.map((post) => (
          <Post key={post.news_feed_id} post={post} refreshNewsFeed={refresh} />
        ))}
    </View>
  );
}
