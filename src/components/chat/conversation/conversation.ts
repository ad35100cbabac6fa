import { AppState } from 'react-native';
import { messageSent } from '@/analytics/milestones';
import { api } from '@/api/api';
import type { Thread, ThreadMessage } from '@/api/records';
import { followRecords, markLater, markOf } from '@/member/marks';
import { createListeners } from '@/platform/listeners';
import { createRetries } from '@/platform/retries';
import { store } from '@/store/store';
import { noteFirstMessage } from './firstMessage';
import { bringToFront, chatInView } from './inView';
import {
  type ChatBubbleMessage,
  mergeFreshMessages,
  messageFormatterForChatList,
} from './messages';
import {
  decidable,
  draftTo,
  type PendingMessage,
  queueDraft,
  settlePending,
  typeOn,
} from './outgoing';
import { remember, rememberedOf } from './remembered';
import { deliver, findLost } from './sending';
import { tellUnsent } from './tellUnsent';

const typingSignalPause = 5_000;
const typingShownFor = 20_000;

/** What the chat knows of its conversation; what isn't remembered comes with the first answer. */
export type ConversationState = {
  /** A thread has been there, now or at an earlier visit. */
  isLoaded: boolean;
  /** The first answer hasn't come; the screen says why. */
  failed?: { error: unknown };
  /** What the member is told of a message that wasn't sent. */
  unsent?: string;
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
  // Both together, or "online" would stand there without its colour.
  isOnline: data.user_data.is_online,
  otherUserLastActivityDatetimeText: data.user_data.last_activity_datetime_text,
  isShowArchiveButton: data.show_archive_button,
});

/** What only the first answer gives; who they are may be known from before. */
const introduced = ({ data }: Answer, known: ConversationState) => ({
  otherUserName: data.header_name || known.otherUserName || '',
  otherUserAge: data.user_data.age || known.otherUserAge,
  profilePicture: data.user_data.profile_picture_url_retina || known.profilePicture,
  isFavored: data.is_favorite,
  authCode: data.show_profile_auth_code,
  addFavoritePointer: data.pointers.add_favorite_pointer,
  getProfilePointer: data.pointers.get_profile_pointer,
});

/** What an opened chat shows until its first answer comes. */
const stateBefore = (otherUserId: number, getMessagePointer: string): ConversationState => ({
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
  failed: undefined,
  unsent: undefined,
  isOtherUserIsTyping: false,
});

/**
 * The conversation with one member, for as long as its chat is open. It belongs to that member alone, so
 * that no late answer can reach another one's chat; after `close` nothing changes any more.
 */
export function createConversation(otherUserId: number, getMessagePointer: string) {
  let state = stateBefore(otherUserId, getMessagePointer);
  const listeners = createListeners();
  let isOpen = false;
  /** The first request of this visit has ended, and there is a thread to follow. */
  let isFollowing = false;
  /** Something has happened that the first answer may not hold yet. */
  let isOvertaken = false;
  let wasCovered = false;
  let appState: { remove: () => void } | undefined;
  let lastAsked = 0;
  let lastShown = 0;
  let lastLost = 0;
  let canISendIAmTyping = true;
  let isFavoriteChanging = false;
  let isFirstMessageNoted = false;

  function change(changes: Partial<ConversationState>) {
    if (!isOpen) return;
    state = { ...state, ...changes };
    remember(otherUserId, state);
    listeners.tell();
  }

  /**
   * Asks for the thread. Who sees the chat waits for it, so that what gets lost is asked for again, and nobody has
   * to be told.
   */
  async function ask(
    pointer: string,
    show: (answer: Answer, fresh: ChatBubbleMessage[]) => Partial<ConversationState>,
  ): Promise<void> {
    lastAsked += 1;
    const request = lastAsked;
    const decided = decidable(otherUserId);
    const { MeConversationsOtherUserId } = api.conversations.get;
    const note = followRecords();
    const mark = markLater();
    const answer = await MeConversationsOtherUserId(otherUserId, pointer, {
      isSilenced: true,
    }).catch((error) => {
      if (request > lastShown && isOpen) {
        lastLost = Math.max(lastLost, request);
        retries.later();
      }
      throw error;
    });
    // An answer that a newer one has overtaken would bring back what has changed since.
    if (request < lastShown) return;
    lastShown = request;
    // An older one may lack what a lost one would have brought.
    if (request > lastLost) retries.stop();
    note('favorite', otherUserId, answer.data.is_favorite);
    mark('unread', otherUserId, false);
    const fresh = messageFormatterForChatList(answer.items ?? []);
    const changes = show(answer, fresh);
    const draft = draftTo(otherUserId);
    settlePending(otherUserId, fresh, decided);
    // What had come back has arrived after all.
    if (draftTo(otherUserId) !== draft) change({ unsent: undefined });
    change(changes);
  }

  /** Asks for the thread again; resolves with whether it answered. When it fails, what is shown stays. */
  const reload = () =>
    ask(state.getProfilePointer, (answer, fresh) => ({
      ...renewed(answer),
      msgList: mergeFreshMessages(state.msgList, fresh),
      isOtherUserIsTyping: false,
    })).then(
      () => true,
      () => false,
    );

  /** Something has happened in the conversation. Who doesn't see the chat gets it on their return. */
  const getMessages = () => {
    const isSeen = isOpen && chatInView(otherUserId);
    if (isSeen && state.failed) void load();
    else if (!isFollowing) isOvertaken = true;
    else if (isSeen) void reload().then(() => findLost(otherUserId, reload));
  };
  const retries = createRetries(getMessages);

  /** The member sees the chat again. */
  const comeBack = () => {
    retries.stop();
    getMessages();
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
  const isRegistered = () => store.getState().chatStore.getMessagesFunction === getMessages;

  async function load() {
    isOvertaken = false;
    try {
      await ask(getMessagePointer, (answer, fresh) => ({
        ...renewed(answer),
        ...introduced(answer, state),
        msgList: fresh,
        failed: undefined,
      }));
    } catch (error) {
      // What is remembered can be read and answered all the same.
      if (!state.isLoaded) {
        change({ failed: { error } });
        return;
      }
    }
    if (!isOpen) return;
    isFollowing = true;
    store.getState().functions.refreshCounts?.(true);
    // Also for what was sent from an earlier visit and taken while this thread was on its way.
    if (isOvertaken || decidable(otherUserId).size > 0) getMessages();
  }

  async function send(message: PendingMessage) {
    const getPointer = () => state.sendMessagePointer;
    const outcome = await deliver({ otherUserId, message, getPointer, askThread: reload });
    if (outcome.name === 'abandoned') return;
    if (outcome.name === 'sent') messageSent({ receiverUserId: otherUserId, isPhoto: false });
    else if (!outcome.isTold)
      tellUnsent({ otherUserId, name: state.otherUserName ?? '', reason: outcome.reason });
    // The member may have left this chat and opened it anew.
    const { chatStore } = store.getState();
    if (chatStore.otherUserId === otherUserId) chatStore.getMessagesFunction?.();
  }

  return {
    subscribe: listeners.add,
    getState: () => state,
    getMessages,
    /** The member doesn't wait until the app tries again by itself. */
    tryAgain() {
      change({ failed: undefined });
      return load();
    },

    open() {
      isOpen = true;
      appState = AppState.addEventListener('change', (now) => now === 'active' && comeBack());
      void load();
    },
    close() {
      isOpen = false;
      retries.stop();
      appState?.remove();
      // Another chat or the inbox may have taken the place meanwhile.
      if (isRegistered()) store.dispatch({ type: 'StoredChatClosed', object: {} });
      // What came and was read meanwhile still counts as new in the badges, which show again now.
      if (isFollowing) store.getState().functions.refreshCounts?.(true);
    },
    /** The chat is in front, for the first time or again. Returns what ends that. */
    focus() {
      const leaveFront = bringToFront({
        otherUserId,
        reload,
        tellUnsent: (unsent) => change({ unsent }),
      });
      // Something else may have taken the live events meanwhile.
      if (!isRegistered()) register();
      if (wasCovered) comeBack();
      return () => {
        wasCovered = true;
        leaveFront();
      };
    },

    /** The member has read it. */
    closeUnsent: () => change({ unsent: undefined }),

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
      change({ unsent: undefined });
      const sentAfter = state.msgList[0]?._id;
      for (const message of queueDraft(otherUserId, text, sentAfter)) void send(message);
      return true;
    },

    iAmWritingSomething(text: string) {
      typeOn(otherUserId, text);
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
      const isFavored = markOf('favorite', otherUserId) ?? state.isFavored;
      const { addFavoritePointer } = state;
      const mark = markLater();
      const show = (next: boolean) => {
        mark('favorite', otherUserId, next);
        change({ isFavored: next });
      };
      show(!isFavored);
      try {
        await (isFavored
          ? api.favorites.delete.MeFavorites(otherUserId)
          : api.favorites.post.MeFavorites(addFavoritePointer));
        show(!isFavored);
      } catch {
        show(isFavored);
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
