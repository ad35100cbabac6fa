/*
 * Decides whether something on a profile can be quoted, and hands it with the member's details to
 * the handler that `joints.quotes` has for its source.
 */
import type { EQuotingSource } from '@/components/chat/QuoteObject';
import { joints, type QuotedItem } from '../joints';
import { isOwnProfile } from '../record/isOwnProfile';
import type { UserObject } from '../record/UserModels';

export const canQuote = (user: UserObject, source: EQuotingSource): boolean =>
  !isOwnProfile(user) && joints.quotes[source] !== undefined;

/** Starts a message to a member about something on their profile. */
export function quoteItem(user: UserObject, source: EQuotingSource, item: QuotedItem): void {
  if (!canQuote(user, source)) return;
  // The age goes on as a whole number: "37" gives 37, while an empty age parses to NaN and so
  // gives 0.
  joints.quotes[source]?.(item, {
    userId: user.UserId,
    name: user.Name,
    age: Number.parseInt(String(user.Age), 10) || 0,
    getProfilePointer: user.Pointers.getProfile,
    sendMessagePointer: user.Pointers.sendMessage,
  });
}
