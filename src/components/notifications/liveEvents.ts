/*
 * Turns events from the server into changes on screen: badge counts, reloads of a chat or inbox, a
 * typing sign, banners or a logout. handleLiveEvent checks name and data, then a table picks the
 * handler. Handlers keep no state of their own; they read the route and the screens' callbacks
 * from the store as an event arrives, and hand banners to the addNotification they are given.
 * catchUp stands apart from the table and reloads without an event.
 */
import type {
  ConversationRow,
  LiveEventName,
  LiveEvents,
  LiveNewMessageEvent,
  LiveTypingEvent,
  LiveVisitorEvent,
} from '@/api/records';
import { Language } from '@/localization/Language';
import { LogoutTheUser } from '@/member/logout';
import { setMark } from '@/member/marks';
import {
  NavigateToChat,
  NavigateToHome,
  NavigateToProfile,
} from '@/navigation/NavigationFunctions';
import { GetUserId } from '@/store/session';
import { store } from '@/store/store';
import type { InAppNotification } from './banners/InAppNotification';
import { textOf } from './textOf';

type AddNotification = (notification: InAppNotification) => void;

/**
 * Takes ids as numbers or text: '1002' matches 1002, while undefined becomes NaN, which equals no
 * id.
 */
const isSameMember = (id: unknown, memberId: number) =>
  Number.parseInt(String(id), 10) === memberId;
const routeOnScreen = () => store.getState().temporaryAppState.currentRouteIdentifier;
/**
 * Asks for the route as well as the member, so a chat that the store still holds doesn't count
 * while another route is in front.
 */
const isChatOnScreen = (otherId: unknown) =>
  routeOnScreen().name === 'Chat' && isSameMember(otherId, store.getState().chatStore.otherUserId);

function refreshBadges(event: LiveVisitorEvent): void {
  const messages: unknown = event.menu_count_unread_message_count;
  const notifications: unknown = event.menu_count_unseen_notifications_count;
  // Both counts or none: if either is no number, undefined is passed on, so half an event never
  // sets one badge alone.
  const areCounts = typeof messages === 'number' && typeof notifications === 'number';
  store
    .getState()
    .functions.refreshCounts?.(true, areCounts ? { messages, notifications } : undefined);
}

/** What a banner shows of an event. A broken one would take the whole app down. */
const shownOf = (event: LiveVisitorEvent) => ({
  image: textOf(event.image),
  textTop: textOf(event.other_user_name),
  textBottom: textOf(event.message_text_short),
});

/** The chat that the event is about shows the change at once. */
function reloadOpenChat(otherId: unknown): void {
  // Unlike isChatOnScreen this doesn't look at the route, so a chat that is open behind another
  // screen is reloaded too.
  const { isChatOpen, otherUserId, getMessagesFunction } = store.getState().chatStore;
  if (isChatOpen && isSameMember(otherId, otherUserId)) getMessagesFunction?.();
}

function onNewMessage(event: LiveNewMessageEvent, addNotification: AddNotification): void {
  // Stands before the check for the chat on screen, since the badges change even when that returns
  // early.
  refreshBadges(event);
  const { getMessagesFunction, refreshInboxFunction } = store.getState().chatStore;
  const { sender_user_id, get_message_pointer, get_profile_pointer } = event;
  if (isChatOnScreen(sender_user_id)) {
    getMessagesFunction?.();
    return;
  }
  setMark('unread', sender_user_id, true);
  if (routeOnScreen().name === 'Message') refreshInboxFunction?.();
  addNotification({
    ...shownOf(event),
    notificationType: 'message',
    clickPath: () => NavigateToChat(sender_user_id, get_message_pointer, get_profile_pointer),
  });
}

/**
 * Called with a kind while the table is built, and gives back the handler for that kind.
 */
const onVisitor =
  (notificationType: InAppNotification['notificationType']) =>
  (event: LiveVisitorEvent, addNotification: AddNotification): void => {
    refreshBadges(event);
    // What the banner tells belongs to a badge that the event brings no count for.
    store.getState().functions.refreshCounts?.(true);
    const shown = shownOf(event);
    addNotification({
      ...shown,
      notificationType,
      clickPath: () =>
        NavigateToProfile(event.sender_user_id, event.get_profile_pointer, false, {
          name: shown.textTop,
          profilePictureUrl: shown.image,
        }),
    });
  };

/** Once the connection stands, first or again: what is on screen shows what has happened without it. */
export function catchUp(): void {
  const { chatStore, functions } = store.getState();
  functions.refreshCounts?.(true);
  const { name } = routeOnScreen();
  if (name === 'Chat') chatStore.getMessagesFunction?.();
  if (name === 'Message') chatStore.refreshInboxFunction?.();
}

/** The typing member's rows in the inbox say so until the inbox loads its list again. */
function onTyping({ typing_user_id, sender_user_id }: LiveTypingEvent): void {
  const { messages, triggerOtherUserIsTypingFunction } = store.getState().chatStore;
  if (isChatOnScreen(typing_user_id)) {
    triggerOtherUserIsTypingFunction?.();
    return;
  }
  const { name, subName } = routeOnScreen();
  // Rows change only in the received list, and only if its array is stored; otherwise the event
  // passes without a trace.
  if (name !== 'Message' || subName !== 'received' || !messages.array) return;
  const message_text_short = Language('mobile_msg_status_writing');
  // With rows for 1002 and 1003 and sender 1002, the first becomes a copy with the typing text and
  // the second stays the same object.
  const asTyping = (row: ConversationRow) =>
    isSameMember(sender_user_id, Number(row.receiver_user.user_id))
      ? { ...row, message_text_short }
      : row;
  messages.function?.(messages.array.map(asTyping));
}

/**
 * The mapped type asks for a handler for every LiveEventName, so a new name doesn't compile until
 * it has one here.
 */
const handlers: {
  [Name in LiveEventName]: (event: LiveEvents[Name], addNotification: AddNotification) => void;
} = {
  wsm_new_message: onNewMessage,
  wsm_new_visit: onVisitor('visit'),
  wsm_new_like: onVisitor('like'),
  wsm_new_favorite: onVisitor('favorite'),
  wsm_new_wink: onVisitor('wink'),
  wsm_read_message: ({ read_user_id }) => reloadOpenChat(read_user_id),
  wsm_new_picture_in_message: ({ sender_user_id }) => reloadOpenChat(sender_user_id),
  wsm_deleted_picture_in_message: ({ sender_user_id }) => reloadOpenChat(sender_user_id),
  wsm_user_is_typing: onTyping,
  // The kind 'forced' takes this banner past the member's settings and the limit on disturbance.
  wsm_match_completed: ({ receiver_user_id }, addNotification) => {
    if (receiver_user_id !== GetUserId()) return;
    addNotification({
      image: '',
      textTop: 'Velvano',
      textBottom: Language('wsm_matches_are_completed'),
      notificationType: 'forced',
      clickPath: () => NavigateToHome(['refreshHomeSearch']),
    });
    store.getState().functions.refreshNewsFeed?.();
  },
  wsm_logout: ({ user_id }) => {
    // The comparison is strict: an id sent as text logs nobody out.
    if (user_id === GetUserId()) void LogoutTheUser();
  },
};

/**
 * hasOwn leaves out inherited names: 'toString' is no event, though the table has it from its
 * prototype.
 */
const isLiveEvent = (event: string): event is LiveEventName => Object.hasOwn(handlers, event);

/** Does what an event of the member's channel asks for; events of other names are none of ours. */
export function handleLiveEvent(
  event: string,
  data: unknown,
  addNotification: AddNotification,
): void {
  // typeof null is 'object', so null needs its own check before a handler takes the data apart.
  if (!isLiveEvent(event) || typeof data !== 'object' || data === null) return;
  // The server's own events carry the records that their names stand for.
  handlers[event](data as never, addNotification);
}
