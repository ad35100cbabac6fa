/*
 * Turns a nested feed record into a feed object with `postOfMember` and draws it as an ordinary
 * `FeedItem`.
 */
import type { FeedItemNested } from '@/api/records';
import { FeedItem } from './FeedItem';
import { postOfMember } from './FeedObject';

type Props = { post: FeedItemNested; refreshNewsFeed: () => void };

/** A post among those of one member. */
export const MemberPost = ({ post, refreshNewsFeed }: Props) => (
  <FeedItem feedItem={postOfMember(post)} refreshNewsFeed={refreshNewsFeed} />
);
