import type { FeedImage, FeedItemFlat, FeedItemNested } from '@/api/records';

/** What a post shows and what its actions send, whichever list it came from. */
export type FeedObject = Readonly<{
  news_feed_id: number;
  /** 9 photos, 10 a changed profile, 11 a text; a newer server may know more. */
  news_type: number;
  image_links_detailed_array: readonly FeedImage[];
  user_id: number;
  profile_picture_url: string;
  is_online: boolean;
  /** "online", "recently_online" or anything else. */
  onlineStatus: string;
  userName: string;
  userAge: number;
  news_feed_pretty_date: string;
  status_text: string;
  updated_field_name: string;
  multiple_fields: boolean;
  new_value: string;
  likeCount: number;
  is_liked: boolean;
  is_favorite: boolean;
  unread_message_this_user: boolean;
  news_feed_like_pointer: string;
  add_wink_pointer: string;
  add_favorite_pointer: string;
  get_message_pointer: string;
  send_message_pointer: string;
  get_profile_pointer: string;
  is_boost: number;
  is_superliked: boolean;
}>;

/** A post of the common feed. */
export function postOfFeed(item: FeedItemFlat): FeedObject {
  const { name, age, user_info, news_feed_like_count, ...same } = item;
  return {
    ...same,
    onlineStatus: user_info.online_status,
    userName: name,
    userAge: age,
    likeCount: news_feed_like_count,
    is_online: item.is_online === 1,
    is_liked: item.is_liked === 1,
    is_favorite: item.is_favorite === 1,
    is_superliked: item.is_superliked === 1,
    unread_message_this_user: item.unread_message_this_user === 1,
    multiple_fields: item.multiple_fields === 1,
  };
}

/** A post of one member's own feed, whose parts stand deeper. */
export function postOfMember(item: FeedItemNested): FeedObject {
  const { user_info, datetime_news_feed, like_users, interaction, pointers, ...same } = item;
  const { name: userName, age: userAge, online_status: onlineStatus, ...author } = user_info;
  const { sent_message_pointer: send_message_pointer, ...samePointers } = pointers;
  return {
    ...same,
    ...author,
    ...interaction,
    ...samePointers,
    userName,
    userAge,
    onlineStatus,
    send_message_pointer,
    get_message_pointer: pointers.get_message_pointer || pointers.get_profile_pointer,
    news_feed_pretty_date: datetime_news_feed.pretty_date,
    likeCount: like_users.data.news_feed_like_count,
    multiple_fields: Number(item.multiple_fields) === 1,
    is_superliked: false,
  };
}
