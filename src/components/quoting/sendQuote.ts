import { queueMessage } from '@/components/chat/conversation/outgoing';
import { rememberedOf } from '@/components/chat/conversation/remembered';
import { askThreadOf, deliver, type Outcome } from '@/components/chat/conversation/sending';
import { QuoteObject, type QuotingModalState } from '@/components/chat/QuoteObject';

/**
 * Sends what was written about a quoted item. `earlier` names the message of a press that failed; the answer
 * names this one's. Until it has arrived it waits in the chat with its member, and when it fails, its text
 * stands in the composer there.
 */
export async function sendQuote(
  state: QuotingModalState,
  text: string,
  earlier: number | undefined,
): Promise<{ id: number; outcome: Outcome }> {
  const { userId, getProfilePointer, sendMessagePointer } = state.customPayload;
  const quote = new QuoteObject();
  quote.ConfigureQuoteObjectFromModalState(state);
  const sentAfter = rememberedOf(userId).msgList?.[0]?._id;
  const message = queueMessage(userId, { text, quote, sentAfter }, earlier);
  const outcome = await deliver({
    otherUserId: userId,
    message,
    getPointer: () => sendMessagePointer,
    askThread: askThreadOf(userId, getProfilePointer),
  });
  return { id: message._id, outcome };
}
