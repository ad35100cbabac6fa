import { messageSent } from '@/analytics/milestones';
import { api } from '@/api/api';
import type { Thread, ThreadMessage } from '@/api/records';
import { PostLoginDataChange } from '@/member/postLogin';
import { store } from '@/store/store';
import { noteFirstMessage } from './firstMessage';
import {
  type ChatBubbleMessage,
  mergeFreshMessages,
  messageFormatterForChatList,
} from './messages';
import { changeDraft, type PendingMessage, sendText, settlePending, takenBy } from './outgoing';
import { remember, rememberedOf } from './remembered';

const typingSignalPause = 5_000;
const typingShownFor = 20_000;

/** What the chat knows of its conversation; what isn't remembered comes with the first answer. */
export type ConversationState = {
  /** A thread has been there, now or at an earlier visit. */
  isLoaded: boolean;
  /** The first answer never came. */
  hasFailed: boolean;
  /** The server's messages, newest first. */
  msgList: ChatBubbleMessage[];
  otherUserId: number;
  conversationId: number;
  otherUserName: string | null;
  otherUserAge: number | null;
  profilePicture: string | null;
  otherUserLastActivityDatetimeText: string;
  isOtherUserIsTyping: boolean;
  isOnline: boolean;
  isFavored: boolean;
  isMuted: boolean;
  isBlockByUser: boolean;
  isShowArchiveButton: boolean;
  authCode: string;
  sendMessagePointer: string;
  addFavoritePointer: string;
  getMessagePointer: string;
  getProfilePointer: string;
};

type Answer = { data: Thread; items?: ThreadMessage[] | null };

/** What every answer renews. */
const renewed = ({ data }: Answer) => ({
  isLoaded: true,
  sendMessagePointer: data.pointers.send_message_pointer,
  isMuted: data.is_muted,
  isBlockByUser: data.is_blocked_by_user,
  otherUserLastActivityDatetimeText: data.user_data.last_activity_datetime_text,
  isShowArchiveButton: data.show_archive_button,
});

/** What only the first answer gives. */
const introduced = ({ data }: Answer) => ({
  otherUserName: data.header_name,
  otherUserAge: data.user_data.age,
  profilePicture: data.user_data.profile_picture_url_retina,
  isOnline: data.user_data.is_online,
  isFavored: data.is_favorite,
  authCode: data.show_profile_auth_code,
  addFavoritePointer: data.pointers.add_favorite_pointer,
  getProfilePointer: data.pointers.get_profile_pointer,
});

/**
 * The conversation with one member, for as long as its chat is open. It belongs to that member alone, so
 * that no late answer can reach another one's chat; after `close` nothing changes any more.
 */
export function createConversation(otherUserId: number, getMessagePointer: string) {
  let state: ConversationState = {
    isLoaded: false,
    msgList: [],
    otherUserId,
    conversationId: otherUserId,
    otherUserName: null,
    otherUserAge: null,
    profilePicture: null,
    otherUserLastActivityDatetimeText: '',
    isOnline: false,
    isFavored: false,
    isMuted: false,
    isBlockByUser: false,
    isShowArchiveButton: true,
    authCode: '',
    sendMessagePointer: '',
    addFavoritePointer: '',
    getProfilePointer: '',
    ...rememberedOf(otherUserId),
    getMessagePointer,
    hasFailed: false,
    isOtherUserIsTyping: false,
  };
  const listeners = new Set<() => void>();
  let isOpen = false;
  /** The first request of this visit has ended, and there is a thread to follow. */
  let isFollowing = false;
  let lastAsked = 0;
  let lastShown = 0;
  let canISendIAmTyping = true;
  let isFavoriteChanging = false;
  let isFirstMessageNoted = false;

  function change(changes: Partial<ConversationState>) {
    if (!isOpen) return;
    state = { ...state, ...changes };
    remember(otherUserId, state);
    for (const listener of listeners) listener();
  }

  /** Asks for the thread; resolves with false when there is nothing to show of the answer. */
  async function ask(
    pointer: string,
    show: (answer: Answer, fresh: ChatBubbleMessage[]) => Partial<ConversationState>,
    options?: { isSilenced: boolean },
  ): Promise<boolean> {
    lastAsked += 1;
    const request = lastAsked;
    const taken = takenBy(otherUserId);
    const { MeConversationsOtherUserId } = api.conversations.get;
    const answer = await MeConversationsOtherUserId(otherUserId, pointer, options);
    // An answer that a newer one has overtaken would bring back what has changed since.
    if (!isOpen || request < lastShown) return false;
    lastShown = request;
    const fresh = messageFormatterForChatList(answer.items ?? []);
    const changes = show(answer, fresh);
    settlePending(otherUserId, fresh, taken);
    change(changes);
    return true;
  }

  /** Reloads the thread. Nobody asked for it, so nobody is told when it fails: what is shown stays. */
  const getMessages = () => {
    if (!isOpen || !isFollowing) return;
    const show = (answer: Answer, fresh: ChatBubbleMessage[]) => ({
      ...renewed(answer),
      msgList: mergeFreshMessages(state.msgList, fresh),
      isOtherUserIsTyping: false,
    });
    ask(state.getProfilePointer, show, { isSilenced: true }).catch(() => {});
  };

  const triggerOtherUserIsTyping = () => {
    change({ isOtherUserIsTyping: true });
    setTimeout(() => change({ isOtherUserIsTyping: false }), typingShownFor);
  };

  /** Live events of this member reach the chat from now on. */
  const register = () =>
    store.dispatch({
      type: 'StoredChatOpened',
      object: {
        otherUserId,
        getMessagesFunction: getMessages,
        triggerOtherUserIsTypingFunction: triggerOtherUserIsTyping,
      },
    });
  const isInFront = () => store.getState().temporaryAppState.currentRouteIdentifier.name === 'Chat';
  const isRegistered = () => store.getState().chatStore.getMessagesFunction === getMessages;

  async function load() {
    change({ hasFailed: false });
    try {
      const isShown = await ask(getMessagePointer, (answer, fresh) => ({
        ...renewed(answer),
        ...introduced(answer),
        msgList: fresh,
      }));
      if (!isShown) return;
    } catch {
      // What is remembered can be read and answered all the same.
      if (!state.isLoaded) {
        change({ hasFailed: true });
        return;
      }
    }
    if (!isOpen) return;
    isFollowing = true;
    store.getState().functions.refreshCounts?.(true);
    // Under another screen it waits for its return: the inbox may follow the events there.
    if (isInFront()) register();
    // Sent from an earlier visit and taken while this thread was on its way.
    if (takenBy(otherUserId).size > 0) getMessages();
  }

  return {
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => {
        listeners.delete(listener);
      };
    },
    getState: () => state,
    getMessages,
    load,

    open() {
      isOpen = true;
      void load();
    },
    close() {
      isOpen = false;
      // Another chat or the inbox may have taken the place meanwhile.
      if (isRegistered()) store.dispatch({ type: 'StoredChatClosed', object: {} });
      // What came and was read meanwhile still counts as new in the badges, which show again now.
      if (isFollowing) store.getState().functions.refreshCounts?.(true);
    },
    /** The chat is in front again; something else may have taken the live events meanwhile. */
    focus() {
      if (!isFollowing) return;
      if (!isRegistered()) register();
      if (!isInFront()) getMessages();
    },

    /** Sends what the composer holds, and empties it only for a message that is on its way. */
    sendTheMessageIWrote(written: string): boolean {
      const text = written.trim();
      if (!state.isLoaded || text === '') return false;
      if (!isFirstMessageNoted) {
        isFirstMessageNoted = true;
        noteFirstMessage().catch(() => {
          isFirstMessageNoted = false;
        });
      }
      const sentAfter = state.msgList[0]?._id;
      const getPointer = () => state.sendMessagePointer;
      void sendText({ otherUserId, text, getPointer, sentAfter }).then((isTaken) => {
        // Also after a failure: the message may be there, and only the answer lost.
        // The member may have left this chat and opened it anew.
        const { chatStore } = store.getState();
        if (isOpen) getMessages();
        else if (chatStore.otherUserId === otherUserId) chatStore.getMessagesFunction?.();
        if (!isTaken) return;
        void PostLoginDataChange({ actionType: 'messageSent', actionCount: 1 });
        messageSent({ receiverUserId: otherUserId, isPhoto: false });
      });
      changeDraft(otherUserId, '');
      return true;
    },

    iAmWritingSomething(text: string) {
      changeDraft(otherUserId, text);
      if (!canISendIAmTyping || !isFollowing) return;
      canISendIAmTyping = false;
      setTimeout(() => {
        canISendIAmTyping = true;
      }, typingSignalPause);
      api.conversations.put.MeConversationsIsTyping(otherUserId).catch(() => {});
    },

    /** Shows the change at once and takes it back when it fails. */
    async toggleFavorite() {
      if (!state.isLoaded || isFavoriteChanging) return;
      isFavoriteChanging = true;
      const { isFavored, addFavoritePointer } = state;
      change({ isFavored: !isFavored });
      try {
        await (isFavored
          ? api.favorites.delete.MeFavorites(otherUserId)
          : api.favorites.post.MeFavorites(addFavoritePointer));
      } catch {
        change({ isFavored });
      }
      isFavoriteChanging = false;
    },
  };
}

export type Conversation = ReturnType<typeof createConversation>;

/** Pending messages stand in front of the server's. */
export const shownMessages = (
  pending: readonly PendingMessage[],
  msgList: ChatBubbleMessage[],
): ChatBubbleMessage[] =>
  pending.length === 0 ? msgList : [...[...pending].reverse(), ...msgList];
