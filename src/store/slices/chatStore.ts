/*
 * Keeps which chat or inbox is open, with the operations that those screens offer to code
 * elsewhere. Opening or closing one starts again from the defaults, so the operations of the
 * earlier screen go. Only the inbox messages are carried over, until ClearStorage drops them too.
 */
import type { Reducer } from 'redux';
import type { ConversationRow } from '@/api/records';
import type { Action } from '../actions';

/** The inbox's present list and the operation that takes a changed copy of it. */
type InboxMessages = {
  array?: ConversationRow[];
  isActivePageInbox: boolean;
  function?: (changed: ConversationRow[]) => void;
};
type ChatStore = {
  isChatOpen: boolean;
  isInboxOpen: boolean;
  otherUserId: number;
  getMessagesFunction?: () => void;
  triggerOtherUserIsTypingFunction?: () => void;
  refreshInboxFunction?: () => void;
  messages: InboxMessages;
};
const chatDefaults: ChatStore = {
  isChatOpen: false,
  isInboxOpen: false,
  otherUserId: 0,
  messages: { isActivePageInbox: false },
};

export const chatStore: Reducer<ChatStore, Action> = (state = chatDefaults, action) => {
  const { messages } = state;
  switch (action.type) {
    case 'StoredChatOpened':
      // The payload is spread last, so it wins over the fields before it.
      return { ...chatDefaults, isChatOpen: true, messages, ...action.object };
    case 'StoredChatClosed':
      return { ...chatDefaults, messages };
    case 'StoredInboxOpened':
      return {
        ...chatDefaults,
        isInboxOpen: true,
        messages,
        refreshInboxFunction: action.object.function,
      };
    // Builds on the present state and not on the defaults, so isInboxOpen and refreshInboxFunction
    // stay as they were.
    case 'StoredInboxOpenedPutMessages':
      return {
        ...state,
        messages: {
          array: action.object.messagesArray,
          isActivePageInbox: true,
          function: action.object.function,
        },
      };
    case 'ClearStorage':
      return chatDefaults;
    default:
      return state;
  }
};
