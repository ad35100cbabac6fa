import { rememberedOf } from '@/components/chat/conversation/remembered';
import { askThreadOf, deliver, type Outcome } from '@/components/chat/conversation/sending';
import type { SheetNote } from '@/components/chat/conversation/sheetNote';
import { QuoteObject, type QuotingModalState } from '@/components/chat/QuoteObject';

/**
 * Sends what was written about a quoted item. Until it has arrived it waits in the chat with its member, and when it
 * fails, its text stands in the composer there.
 */
export function sendQuote(
  state: QuotingModalState,
  note: SheetNote,
  text: string,
): Promise<Outcome> {
  const { userId, getProfilePointer, sendMessagePointer } = state.customPayload;
  const quote = new QuoteObject();
  quote.ConfigureQuoteObjectFromModalState(state);
  const sentAfter = rememberedOf(userId).msgList?.[0]?._id;
  return deliver({
    otherUserId: userId,
    message: note.queue({ text, quote, sentAfter }),
    getPointer: () => sendMessagePointer,
    askThread: askThreadOf(userId, getProfilePointer),
  });
}
