import { chatInFront } from '@/components/chat/conversation/inView';
import { ShowGlobalModalTryBoost } from '@/components/swipe/announcements/ShowGlobalModalTryBoost';
import { ShowGlobalModalTrySuperLike } from '@/components/swipe/announcements/ShowGlobalModalTrySuperLike';
import { consoleLogPushNotification } from '@/member/pushLog';
import { openFromOutside } from '@/navigation/fromOutside';
import {
  NavigateToCharacterAnalysisSharePage,
  NavigateToChat,
  NavigateToDetailedAction,
  NavigateToHappyBirthday,
  NavigateToHome,
  NavigateToMessages,
  NavigateToNotifications,
  NavigateToProfile,
  NavigateToProfileEdit,
  NavigateToSwipe,
  NavigateToSwipeMatches,
} from '@/navigation/NavigationFunctions';
import { isIOS } from '@/platform/platform';
import { type PushData, pushMessages } from '@/platform/services/pushMessages';
import { GetUserId } from '@/store/session';
import { ShowGlobalModalPopupNotifications } from '../approval/ShowGlobalModalPopupNotifications';
import { textOf } from '../textOf';
import type { ENotificationType } from './pushTypes';

type Push = {
  userId: number;
  messagePointer: string;
  profilePointer: string;
  /** Goes to a page: above all that is open, if the member has asked for it. */
  go: (open: () => void) => void;
};
type Action = (push: Push) => void;

const page =
  (open: () => void): Action =>
  ({ go }) =>
    go(open);
const openNotifications = page(NavigateToNotifications);
const openHome = page(() => NavigateToHome());
const openSwipe = page(() => NavigateToSwipe());
const openLikes = page(() => NavigateToSwipeMatches());
const openProfileEdit = page(() => NavigateToProfileEdit());
const openChat: Action = ({ userId, messagePointer, profilePointer, go }) => {
  if (userId > 0) go(() => NavigateToChat(userId, messagePointer, profilePointer));
};
const openProfile: Action = ({ userId, profilePointer, go }) => {
  if (userId > 0) go(() => NavigateToProfile(userId, profilePointer));
};
/** The screen that the app opens with comes first. */
const showApproval =
  (type: Parameters<typeof ShowGlobalModalPopupNotifications>[0]): Action =>
  () => {
    const memberId = GetUserId();
    setTimeout(() => GetUserId() === memberId && ShowGlobalModalPopupNotifications(type), 500);
  };

/** Where a push message leads; one of any other type leads nowhere. */
export const PushNotificationActionTable: { [Type in ENotificationType]?: Action } = {
  ntf_new_wink: openNotifications,
  ntf_new_favorite: openNotifications,
  ntf_new_visit: openNotifications,
  ntf_new_picture: openNotifications,
  ntf_new_online_user: openNotifications,
  ntf_suggested_user: openNotifications,
  ntf_new_message: openChat,
  ntf_read_message: openChat,
  ntf_new_swipe_match: openChat,
  ntf_unread_messages: page(() => NavigateToMessages('new')),
  ntf_new_match: openProfile,
  ntf_new_users: openSwipe,
  ntf_new_swipe_candidates: openSwipe,
  ntf_profile_approval: showApproval('ntf_profile_approval'),
  ntf_first_profile_approval: showApproval('ntf_first_profile_approval'),
  ntf_picture_approval: showApproval('ntf_picture_approval'),
  ntf_new_like: openLikes,
  ntf_new_swipe_likes_waiting: openLikes,
  ntf_match_completed: openHome,
  ntf_login_everyday: openHome,
  ntf_upload_picture: openProfileEdit,
  ntf_picture_deny: openProfileEdit,
  ntf_picture_check: openProfileEdit,
  ntf_request_complete_personality_report: page(() =>
    NavigateToDetailedAction({}, 'PersonalityQuestions'),
  ),
  ntf_notify_completed_personality_report: page(NavigateToCharacterAnalysisSharePage),
  ntf_happy_birthday: page(NavigateToHappyBirthday),
  ntf_gift_superlike_credit: () => ShowGlobalModalTrySuperLike(true),
  ntf_gift_boost_credit: () => ShowGlobalModalTryBoost(true),
};

const isKnown = (type: string): type is ENotificationType =>
  Object.hasOwn(PushNotificationActionTable, type);

/** Opens what a push message is about. */
export function HandlePushNotificationInside(
  { type, ...data }: PushData,
  go: Push['go'] = openFromOutside,
): void {
  if (typeof type !== 'string' || !isKnown(type)) return;
  PushNotificationActionTable[type]?.({
    userId: Number.parseInt(String(data.user_id), 10) || 0,
    messagePointer: textOf(data.get_message_pointer),
    profilePointer: textOf(data.get_profile_pointer),
    go,
  });
}

/** Acts on the push message that launched the app. The iPhone only opens the app for it. */
export function CheckInitialNotification(): void {
  const message = pushMessages.takeLaunchMessage();
  if (!message) return;
  if (isIOS()) consoleLogPushNotification('log_019', { type: message.type });
  else HandlePushNotificationInside(message);
}

/** Nobody has pressed it: it stays below an open sheet, and leaves a chat alone. She may be writing in either. */
function openUnasked(message: PushData): void {
  if (!chatInFront()) HandlePushNotificationInside(message, (open) => open());
}

/**
 * Follows push messages as long as the logged-in area stands: on the iPhone the member presses them, on Android
 * they open their screen at once. Gives the operation that stops it.
 */
export const followPushMessages = (): (() => void) =>
  isIOS()
    ? pushMessages.onPress(HandlePushNotificationInside)
    : pushMessages.onMessage(openUnasked);
