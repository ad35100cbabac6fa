import { GetUserId } from '@/store/session';
import { store } from '@/store/store';
import type { ConversationState } from './conversation';

/**
 * What the logged-in member has seen of their conversations: a chat shows it from its first moment, while
 * the thread is on its way. It goes with the login.
 */
const remembered = new Map<number, Partial<ConversationState>>();
/** A phone has little room, and older ones are hardly opened again. */
const mostRemembered = 30;
let owner = GetUserId();
store.subscribe(() => {
  if (GetUserId() === owner) return;
  owner = GetUserId();
  remembered.clear();
});

export const rememberedOf = (otherUserId: number): Partial<ConversationState> =>
  remembered.get(otherUserId) ?? {};

export function remember(otherUserId: number, seen: Partial<ConversationState>): void {
  remembered.delete(otherUserId);
  remembered.set(otherUserId, seen);
  const [oldest] = remembered.keys();
  if (remembered.size > mostRemembered && oldest !== undefined) remembered.delete(oldest);
}

export const forgetConversation = (otherUserId: number) => void remembered.delete(otherUserId);

type Introduction = Pick<ConversationState, 'otherUserName' | 'otherUserAge' | 'profilePicture'> & {
  isOnline?: boolean;
};

/** Takes over what a list shows of a member whose chat is about to open. */
export function introduce(otherUserId: number, seen: Introduction): void {
  if (!rememberedOf(otherUserId).isLoaded) remember(otherUserId, seen);
}
