/*
 * Gives the inbox and the open chat the same set of answers about a conversation. Each getter asks
 * the row if there is one, otherwise the chat, and falls back to a fixed value. The choice is made
 * by the row's presence, not field by field: a row without a name gives an empty text even if the
 * chat has one. Nothing is stored, so the getters read the objects as they are at that moment.
 */
import type { ConversationRow } from '@/api/records';

/** One conversation as the inbox lists it. */
export type ConversationListItem = ConversationRow & { is_filtered?: boolean };

/** What the chat screen knows about the conversation that it shows. */
export type ConversationChatState = {
  otherUserId: number;
  conversationId?: number | null;
  isShowArchiveButton: boolean;
  isMuted: boolean;
  isBlockByUser: boolean;
  otherUserName?: string | null;
  profilePicture?: string | null;
  getProfilePointer: string;
  getMessagePointer: string;
  sendMessagePointer: string;
};

/**
 * Stands for nobody, so that callers get a number in any case.
 */
const missingId = -1;

/** One view of a conversation, whether it comes from the inbox or from the open chat; the inbox wins. */
export class ConversationObject {
  constructor(
    readonly messageListItemObject: ConversationListItem | null = null,
    readonly chatObject: ConversationChatState | null = null,
    readonly extraParameters: { isArchived?: boolean } = {},
  ) {}

  /**
   * Not the opposite of `IsMessageItem`: both are true when a row and a chat are given.
   */
  get IsChat(): boolean {
    return this.chatObject !== null;
  }

  get IsMessageItem(): boolean {
    return this.messageListItemObject !== null;
  }

  /**
   * From a row, the text `1002` becomes the number 1002, while 0 or text that is no number becomes
   * -1.
   */
  get UserId(): number {
    if (!this.messageListItemObject) return this.chatObject?.otherUserId ?? missingId;
    // The server writes some ids as text.
    return Number(this.messageListItemObject.receiver_user.user_id) || missingId;
  }

  /**
   * A chat may have no conversation yet; null, undefined and 0 all give -1.
   */
  get ConversationId(): number {
    if (this.messageListItemObject) return this.messageListItemObject.conversation_id;
    return this.chatObject?.conversationId || missingId;
  }

  /**
   * A row does not carry this itself, so whoever builds the object from one must pass
   * `isArchived`. For a chat it is the reverse of showing the archive button.
   */
  get IsArchived(): boolean {
    if (this.messageListItemObject) return this.extraParameters.isArchived === true;
    return this.chatObject ? !this.chatObject.isShowArchiveButton : false;
  }

  get IsMuted(): boolean {
    if (this.messageListItemObject) return this.messageListItemObject.receiver_user.is_muted;
    return this.chatObject?.isMuted ?? false;
  }

  /**
   * Only a row can say false; a missing flag, or no row, counts as filtered.
   */
  get IsFiltered(): boolean {
    return this.messageListItemObject?.is_filtered ?? true;
  }

  get IsBlocked(): boolean {
    if (this.messageListItemObject) return false;
    return this.chatObject?.isBlockByUser ?? false;
  }

  get Name(): string {
    if (this.messageListItemObject) return this.messageListItemObject.receiver_user.name || '';
    return this.chatObject?.otherUserName || '';
  }

  get ProfilePicture(): string {
    if (this.messageListItemObject)
      return this.messageListItemObject.receiver_user.profile_picture_url_retina || '';
    return this.chatObject?.profilePicture || '';
  }

  /**
   * A row has no pointer for sending, so that one is empty even when a chat is given as well.
   */
  get Pointers(): { getProfile: string; getMessages: string; sendMessages: string } {
    if (this.messageListItemObject) {
      const { get_profile_pointer, get_message_pointer } = this.messageListItemObject;
      return {
        getProfile: get_profile_pointer,
        getMessages: get_message_pointer,
        sendMessages: '',
      };
    }
    return {
      getProfile: this.chatObject?.getProfilePointer ?? '',
      getMessages: this.chatObject?.getMessagePointer ?? '',
      sendMessages: this.chatObject?.sendMessagePointer ?? '',
    };
  }
}
