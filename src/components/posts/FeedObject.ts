import type { FeedImage, FeedItemFlat, FeedItemNested } from '@/api/records';

/** What a post shows and what its actions send, whichever list it came from. */
const unknownPost = {
  news_feed_id: -1,
  /** 9 photos, 10 a changed profile, 11 a text; a newer server may know more. */
  news_type: 0 as number,
  image_links_detailed_array: [] as readonly FeedImage[],
  user_id: -1,
  profile_picture_url: '',
  is_online: false,
  /** "online", "recently_online" or anything else. */
  onlineStatus: '' as string,
  userName: '',
  userAge: 0,
  news_feed_pretty_date: '',
  status_text: '',
  updated_field_name: '',
  multiple_fields: false,
  new_value: '',
  likeCount: 0,
  is_liked: false,
  is_favorite: false,
  unread_message_this_user: false,
  news_feed_like_pointer: '',
  add_wink_pointer: '',
  add_favorite_pointer: '',
  get_message_pointer: '',
  send_message_pointer: '',
  get_profile_pointer: '',
  is_boost: 0 as number,
  is_superliked: false,
};
export type FeedObject = Readonly<typeof unknownPost>;

/** Servers leave keys out; the neutral value stands in for them. */
function filled(values: { [Key in keyof FeedObject]?: FeedObject[Key] | null }): FeedObject {
  const known = Object.entries(values).filter(([, value]) => value !== undefined && value !== null);
  return { ...unknownPost, ...Object.fromEntries(known) };
}

/** A post of the common feed. */
export function postOfFeed(item: FeedItemFlat): FeedObject {
  const { name, age, user_info, news_feed_like_count, ...same } = item;
  return filled({
    ...same,
    onlineStatus: user_info?.online_status,
    userName: name,
    userAge: age,
    likeCount: news_feed_like_count,
    is_online: item.is_online === 1,
    is_liked: item.is_liked === 1,
    is_favorite: item.is_favorite === 1,
    is_superliked: item.is_superliked === 1,
    unread_message_this_user: item.unread_message_this_user === 1,
    multiple_fields: item.multiple_fields === 1,
  });
}

/** A post of one member's own feed, whose parts stand deeper. */
export function postOfMember(item: FeedItemNested): FeedObject {
  const { user_info, datetime_news_feed, like_users, interaction, pointers, ...same } = item;
  return filled({
    ...same,
    profile_picture_url: user_info?.profile_picture_url,
    onlineStatus: user_info?.online_status,
    userName: user_info?.name,
    userAge: user_info?.age,
    status_text: user_info?.status_text,
    news_feed_pretty_date: datetime_news_feed?.pretty_date,
    likeCount: like_users?.data?.news_feed_like_count,
    is_online: Boolean(interaction?.is_online),
    is_liked: Boolean(interaction?.is_liked),
    is_favorite: Boolean(interaction?.is_favorite),
    unread_message_this_user: Boolean(interaction?.unread_message_this_user),
    multiple_fields: Boolean(item.multiple_fields),
    news_feed_like_pointer: pointers?.news_feed_like_pointer,
    add_wink_pointer: pointers?.add_wink_pointer,
    add_favorite_pointer: pointers?.add_favorite_pointer,
    get_message_pointer: pointers?.get_message_pointer || pointers?.get_profile_pointer,
    send_message_pointer: pointers?.sent_message_pointer,
    get_profile_pointer: pointers?.get_profile_pointer,
    is_superliked: false,
  });
}
