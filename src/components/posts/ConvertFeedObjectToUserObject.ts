/*
 * Builds a user record out of a post, for callers such as the super like modal that take a whole
 * user. The age becomes text, 31 turning into "31", and the single picture uses one address for
 * both sizes, with -1 as its id because the post brings only the address.
 */
import { type UserObject, userOf } from '@/components/profile/record/UserModels';
import type { FeedObject } from './FeedObject';

/** The author as far as a post knows them; the rest of the profile reads as unsaid. */
export function ConvertFeedObjectToUserObject(post: FeedObject): UserObject {
  const { profile_picture_url: url } = post;
  return userOf({
    pointers: {
      user_id: post.user_id,
      add_favorite: post.add_favorite_pointer,
      get_messages: post.get_message_pointer,
      get_profile: post.get_profile_pointer,
      send_message: post.send_message_pointer,
    },
    personal_information: {
      name: { value: post.userName, is_liked: false },
      age: { value: String(post.userAge), is_liked: false },
    },
    interaction: {
      is_liked: post.is_liked,
      is_favorite: post.is_favorite,
      status: post.is_online ? 'online' : 'offline',
      last_activity: post.status_text,
    },
    pictures: [{ picture_id: -1, url, thumbnail: url, caption: '' }],
  });
}
