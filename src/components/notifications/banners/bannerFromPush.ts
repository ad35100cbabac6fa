/*
 * Turns the raw data of a push message into a banner, with a table that maps message types to the
 * page they lead to. The fields are read as texts and a number first, and the navigation is
 * wrapped in clickPath, so nothing opens until the caller or a press runs it.
 */
import {
  NavigateToChat,
  NavigateToMatches,
  NavigateToMessages,
  NavigateToProfile,
  NavigateToProfileEdit,
} from '@/navigation/NavigationFunctions';
import type { PushData } from '@/platform/services/pushMessages';
import type { ENotificationType } from '../push/pushTypes';
import { textOf } from '../textOf';
import type { InAppNotification } from './InAppNotification';

/**
 * One signature for every way, so that the caller needn't know which of them use the sender.
 */
type Leading = (userId: number, profilePointer: string) => void;
const openProfile: Leading = (userId, profilePointer) => NavigateToProfile(userId, profilePointer);
const openMatches: Leading = () => NavigateToMatches();
const openProfileEdit: Leading = () => NavigateToProfileEdit();

/** Where a banner leads that shows a push message; null for those that show none. */
const ways: { [Type in ENotificationType]?: Leading | null } = {
  ntf_new_message: (userId, profilePointer) => NavigateToChat(userId, '', profilePointer),
  ntf_new_wink: openProfile,
  ntf_new_favorite: openProfile,
  ntf_new_like: openProfile,
  ntf_new_visit: openProfile,
  ntf_new_match: openProfile,
  ntf_new_picture: openProfile,
  ntf_new_online_user: openProfile,
  ntf_unread_messages: () => NavigateToMessages('received'),
  ntf_match_completed: openMatches,
  ntf_new_users: openMatches,
  ntf_profile_approval: openProfileEdit,
  ntf_picture_approval: openProfileEdit,
  ntf_picture_deny: openProfileEdit,
  ntf_picture_check: openProfileEdit,
  ntf_upload_picture: openProfileEdit,
  ntf_first_profile_approval: openProfileEdit,
  ntf_suggested_user: null,
  ntf_registration_not_completed: null,
  ntf_happy_birthday: null,
  ntf_login_everyday: null,
  ntf_badge_count_reset: null,
  ntf_badge_count_update: null,
  ntf_read_message: null,
};

/** The banner for a push message, if it has one. */
export function bannerFromPush(data: PushData): InAppNotification | undefined {
  const type = textOf(data.type);
  // Three outcomes: a listed function leads somewhere, null means no banner, and an unlisted type
  // still gets a banner whose press goes nowhere. The own-property check keeps inherited names
  // such as "toString" from being taken for entries.
  const way = Object.hasOwn(ways, type) ? ways[type as ENotificationType] : () => {};
  if (!way) return undefined;
  // "42" and 42 both give 42; a missing or unreadable id gives NaN, which becomes 0.
  const userId = Number.parseInt(String(data.sender_user_id), 10) || 0;
  // Types other than a new message count as "forced", even winks and visits.
  return {
    image: textOf(data.image),
    textTop: textOf(data.other_user_name),
    textBottom: textOf(data.message_text_short),
    notificationType: type === 'ntf_new_message' ? 'message' : 'forced',
    clickPath: () => way(userId, textOf(data.get_profile_pointer)),
  };
}
