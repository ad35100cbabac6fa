import { changeDraft, draftTo, dropDraft } from '@/member/drafts';
import { type PendingMessage, queueMessage, withdraw } from './outgoing';

/**
 * What is written to a member outside their chat, in a sheet. It waits for the same sheet, and from the press on
 * "send" on in the chat, so that it stands in one place only.
 */
export function createSheetNote(otherUserId: number, place: string) {
  let sent: PendingMessage | undefined;
  /** One that failed stands in the chat's composer, but also in the open sheet. */
  const takeBack = () => {
    sent = sent && (withdraw(otherUserId, sent._id) ?? sent);
  };
  return {
    text: () => draftTo(place),
    write(text: string) {
      takeBack();
      changeDraft(place, text);
    },
    /** Takes it into the chat; tried again, it is the same message as long as its text is. */
    queue(written: Parameters<typeof queueMessage>[1]): PendingMessage {
      dropDraft(place);
      sent = queueMessage(otherUserId, written, sent);
      return sent;
    },
    /** The member has closed the sheet. What is on its way goes on. */
    drop() {
      takeBack();
      dropDraft(place);
    },
  };
}

export type SheetNote = ReturnType<typeof createSheetNote>;
