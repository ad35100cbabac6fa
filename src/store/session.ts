/*
 * Gives code outside the views plain functions for reading the member's session. The session
 * getters ask the store at the moment of the call, so nothing is cached here, and a value taken
 * earlier may be stale once the session changes. They are not hooks: calling one doesn't subscribe
 * a view to later changes. Pointers go through one table that maps short names to the fields of
 * the session record.
 */
import type { SessionPointers } from '@/api/records';
import { isIOS } from '@/platform/platform';
import { settings } from '@/platform/settings';
import { defaultSession } from './slices/session';
import { store } from './store';

const current = () => store.getState().session;

export const GetUserSessionObject = () => current();
/**
 * An id that is missing or not a number, even a numeric string, gives -1, so callers can compare
 * the result without a null check.
 */
export const GetUserId = (): number => {
  const id: unknown = current().profile.user_id;
  return typeof id === 'number' ? id : -1;
};
/**
 * Both -1 and 0 count as no session.
 */
export const IsUserHasSession = () => GetUserId() > 0;
/**
 * An id of 1234 gives 4. Without an id the result is -1, because the remainder takes the sign of
 * its left operand.
 */
export const GetUserLastDigit = () => GetUserId() % 10;
export const GetUserGender = () => current().profile.gender;
/**
 * The gender is compared as text, so a number 0 or 1 would match neither of these two checks.
 */
export const IsUserMale = () => GetUserGender() === '0';
export const IsUserFemale = () => GetUserGender() === '1';
/**
 * Anything other than '1', an unset gender included, reads as 'male'.
 */
export const GetUserGenderText = () => (IsUserFemale() ? 'female' : 'male');
export const GetUserAge = () => current().profile.age;
export const GetUserName = () => current().profile.name;
/** "turkish", "english" or "german"; a server may add others. */
export const GetUserLanguage = (): string => current().user_state.language;
export const GetUserHostOriginMarket = () => current().user_state.host_origin_market ?? '';
export const GetUserPusherChannel = () => current().user_state.pusher_channel;
export const GetUserProfileFillPercentage = () => current().user_state.percent_fill_profile;
/**
 * This flag is the text '1', while the report and confirmation flags below are compared with the
 * number 1.
 */
export const DoUserHaveProfilePicture = () => current().user_state.has_profile_picture === '1';
export const IsCharacterAnalysisReady = () => current().profile.has_personality_report === 1;
export const GetUserProfilePictureFromSession = () => current().profile.profile_picture_url_retina;
/**
 * An empty or absent picture falls back to an anonymous one from the static host. Here the name is
 * 'female' for anything other than '0'.
 */
export const GetUserProfilePicture = () =>
  GetUserProfilePictureFromSession() ||
  `${settings.staticImageHost}/i/siluet/${IsUserMale() ? 'male' : 'female'}_anonymous_70px.png`;
export const IsUserConfirmedFacebook = () => current().social_media.facebook_confirmation === 1;
export const IsUserConfirmedInstagram = () => current().social_media.instagram_confirmation === 1;
export const IsUserFacebookExtendedTokenExist = () =>
  current().social_media.facebook_extended_accesstoken_exists === 1;
export const GetUserFacebookExtendedToken = () =>
  current().social_media.facebook_extended_accesstoken;
export const GetUserInstagramExtendedToken = () =>
  current().social_media.instagram_extended_accesstoken;
export const GetDeviceAppText = () => (isIOS() ? 'iphone_app' : 'android_app');

/**
 * satisfies checks each value against the fields of SessionPointers, and as const keeps the
 * literal names, so PointerName follows the table by itself.
 */
const pointerKeys = {
  profileVisitors: 'get_profile_visitors_pointer',
  visitedProfiles: 'get_visited_profiles_pointer',
  incomingWinks: 'get_incoming_winks_pointer',
  sentWinks: 'get_sent_winks_pointer',
  profile: 'get_profile_pointer',
  favorites: 'get_favorites_pointer',
  favoredBy: 'get_favored_by_pointer',
  matches: 'get_matches_pointer',
  conversations: 'get_conversations_pointer',
  sentConversations: 'get_sent_conversations_pointer',
  archivedConversations: 'get_archived_conversations_pointer',
  blockedProfiles: 'get_blocked_profiles_pointer',
  notInterestedMatches: 'get_not_interested_matches_pointer',
  selfAuthCode: 'self_auth_code',
  blockUserAuthCode: 'block_user_auth_code',
  newsFeed: 'get_news_feed_pointer',
  searchResult: 'get_search_result_pointer',
  accessToken: 'access_token_pointer',
} as const satisfies Record<string, keyof SessionPointers>;
type PointerName = keyof typeof pointerKeys;

/**
 * A pointer that the session lacks reads as an empty string, so callers test for '' and not for
 * undefined.
 */
const pointer = (name: PointerName): string => current().pointers[pointerKeys[name]] ?? '';

/**
 * Builds a new object at each call, so comparing two results by identity doesn't tell whether a
 * pointer has changed.
 */
export const GetUserPointers = (): Record<PointerName, string> =>
  Object.fromEntries(
    (Object.keys(pointerKeys) as PointerName[]).map((name) => [name, pointer(name)]),
  ) as Record<PointerName, string>;

export const GetProfileVisitorsPointer = () => pointer('profileVisitors');
export const GetVisitedProfilesPointer = () => pointer('visitedProfiles');
export const GetIncomingWinksPointer = () => pointer('incomingWinks');
export const GetSentWinksPointer = () => pointer('sentWinks');
export const GetSelfProfilePointer = () => pointer('profile');
export const GetFavoritesPointer = () => pointer('favorites');
export const GetFavoredByPointer = () => pointer('favoredBy');
export const GetMatchesPointer = () => pointer('matches');
export const GetConversationsPointer = () => pointer('conversations');
/**
 * Reads the same pointer as GetConversationsPointer; the table has no separate entry for new
 * conversations.
 */
export const GetNewConversationsPointer = () => pointer('conversations');
export const GetSentConversationsPointer = () => pointer('sentConversations');
export const GetArchivedConversationsPointer = () => pointer('archivedConversations');
export const GetBlockedProfilesPointer = () => pointer('blockedProfiles');
export const GetNotInterestedMatchesPointer = () => pointer('notInterestedMatches');
export const GetBlockUserAuthCode = () => pointer('blockUserAuthCode');
export const GetNewsFeedPointer = () => pointer('newsFeed');

/** A default record that holds only the member's id, for an unfinished registration. */
export function GenerateSessionObjectWithMinimumValue(userId: number) {
  // The record and its profile are both copied, so the default record is left as it was.
  const record = defaultSession();
  return { ...record, profile: { ...record.profile, user_id: userId } };
}
