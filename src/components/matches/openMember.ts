/*
 * Leads from a row in a list to the member's profile or chat, taking along what the list already
 * knows. Rows that hold the server's record convert it with listedMember first; rows with a
 * prepared list item pass it directly.
 */
import { introduce } from '@/components/chat/conversation/remembered';
import type { PrefetchedProfile } from '@/components/profile/photos/ProfilePhotoArea';
import { NavigateToChat, NavigateToProfile } from '@/navigation/NavigationFunctions';
import type { ProfileListContent } from './ProfileListContent';
import type { ProfileListItemObject } from './ProfileListItemObject';

/**
 * Only what both ways need, so a whole ProfileListItemObject fits as well.
 */
type ListedMember = Pick<
  ProfileListItemObject,
  'userId' | 'name' | 'age' | 'thumbnailURL' | 'isOnline' | 'pointers'
>;

/**
 * Must map the fields as GenerateListItemObjectForProfileListV3 does; only the exact status
 * "online" counts, so "recently_online" gives false.
 */
export const listedMember = ({ user_id, profile, pointers }: ProfileListContent): ListedMember => ({
  userId: user_id,
  name: profile.name,
  age: profile.age,
  thumbnailURL: profile.thumbnail_url_retina,
  isOnline: profile.online_status === 'online',
  pointers: { getProfile: pointers.get_profile_pointer, getMessage: pointers.get_message_pointer },
});

/** Opens a profile, which shows what the list knows until the rest is there. */
export function openProfile({ userId, name, age, thumbnailURL, pointers }: ListedMember): void {
  const known: PrefetchedProfile = { name, age, profilePictureUrl: thumbnailURL };
  NavigateToProfile(userId, pointers.getProfile, false, known);
}

/** Opens the chat, which shows at once whom it is with. */
export function openChat({ userId, name, age, thumbnailURL, isOnline, pointers }: ListedMember) {
  // Comes before the navigation, so that the details are stored when the chat opens.
  introduce(userId, {
    otherUserName: name,
    otherUserAge: age,
    profilePicture: thumbnailURL,
    isOnline,
  });
  NavigateToChat(userId, pointers.getMessage, pointers.getProfile);
}
