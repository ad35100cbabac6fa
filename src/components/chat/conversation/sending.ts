import { api } from '@/api/api';
import { QuillhavenError } from '@/api/errors';
import { PostLoginDataChange } from '@/member/postLogin';
import { GetRandomUUID } from '@/platform/device/random';
import { createListeners } from '@/platform/listeners';
import { pause } from '@/platform/pause';
import { GetUserId } from '@/store/session';
import { chatInView } from './inView';
import { messageFormatterForChatList } from './messages';
import {
  changePending,
  decidable,
  hasLost,
  type PendingMessage,
  pendingTo,
  returnToComposer,
  settlePending,
} from './outgoing';

/** Between two questions on a line that doesn't answer. */
const pauseBetweenTries = 3_000;

type Delivery = {
  otherUserId: number;
  /** One that waits in the chat. */
  message: PendingMessage;
  /** Read when the message's turn has come. */
  getPointer: () => string;
  /** Asks for the thread once; resolves with whether it answered. */
  askThread: () => Promise<boolean>;
};

export type Outcome =
  | { name: 'sent' }
  /**
   * In the server's words, if it had any; `isUnanswered` says that none came. `isTold`: it went back with the one
   * before, whose failure is told.
   */
  | { name: 'failed'; reason: string; isUnanswered: boolean; isTold?: true }
  /** The member has logged out meanwhile. */
  | { name: 'abandoned' };

/** Asks for the thread with a member whose chat may not be open. */
export const askThreadOf = (otherUserId: number, getProfilePointer: string) => async () => {
  const decided = decidable(otherUserId);
  const { MeConversationsOtherUserId } = api.conversations.get;
  try {
    const { items } = await MeConversationsOtherUserId(otherUserId, getProfilePointer, {
      isSilenced: true,
    });
    settlePending(otherUserId, messageFormatterForChatList(items ?? []), decided);
    return true;
  } catch {
    return false;
  }
};

const searches = new Map<number, Promise<boolean>>();

/**
 * Finds out what became of messages without an answer, or they might be sent twice: asks for the thread until
 * it answers, or, when the member doesn't see the chat, just once. Resolves with whether that is known now.
 */
export function findLost(otherUserId: number, askThread: Delivery['askThread']): Promise<boolean> {
  if (!hasLost(otherUserId)) return Promise.resolve(true);
  const search = async () => {
    while (hasLost(otherUserId)) {
      const ask = chatInView(otherUserId)?.reload ?? askThread;
      if (await ask()) continue;
      if (!chatInView(otherUserId)) return false;
      await pause(pauseBetweenTries);
    }
    return true;
  };
  const running = searches.get(otherUserId) ?? search().finally(() => searches.delete(otherUserId));
  searches.set(otherUserId, running);
  return running;
}

/** The server itself has said something, and not somebody on the way. */
const isAnswer = (error: unknown): error is QuillhavenError =>
  error instanceof QuillhavenError &&
  typeof error.payloadFromBackend === 'object' &&
  error.payloadFromBackend !== null;

/** The server has said no. Without such an answer it may have taken the message all the same. */
const isRefusal = (error: unknown): error is QuillhavenError =>
  isAnswer(error) &&
  error.status < 500 &&
  typeof error.payloadFromBackend?.result_code === 'number';

async function send({ otherUserId, message, getPointer, askThread }: Delivery): Promise<Outcome> {
  const sender = message.user._id;
  const waiting = () => pendingTo(otherUserId).find(({ _id }) => _id === message._id);
  const fail = (reason: string, isUnanswered: boolean): Outcome => {
    returnToComposer(otherUserId, message._id);
    return { name: 'failed', reason, isUnanswered };
  };
  const isAbandoned = () => GetUserId() !== sender;

  if (isAbandoned()) return { name: 'abandoned' };
  const isCertain = await findLost(otherUserId, askThread);
  if (isAbandoned()) return { name: 'abandoned' };
  if (!waiting()) return { name: 'sent' };
  if (!isCertain) return fail('', true);
  const { requestId = GetRandomUUID() } = message;
  changePending(otherUserId, message._id, { hasLeft: true, requestId });
  try {
    const { text, quote } = message;
    await api.conversations.post.MeConversations(
      otherUserId,
      text,
      getPointer(),
      quote?.GetJson ?? '',
      { isSilenced: true, requestId },
    );
    if (isAbandoned()) return { name: 'abandoned' };
    changePending(otherUserId, message._id, { isPending: false });
    return { name: 'sent' };
  } catch (error) {
    if (isAbandoned()) return { name: 'abandoned' };
    // Sent again under the same id it would only be answered as before.
    if (isAnswer(error)) changePending(otherUserId, message._id, { requestId: undefined });
    if (isRefusal(error)) return fail(error.errorMessage, false);
    changePending(otherUserId, message._id, { isLost: true });
    await (chatInView(otherUserId)?.reload ?? askThread)();
    if (isAbandoned()) return { name: 'abandoned' };
    return waiting() ? fail('', !isAnswer(error)) : { name: 'sent' };
  }
}

/**
 * The last delivery between two members that still runs: the next one waits for it, so that messages arrive in
 * their order.
 */
const lastDeliveries = new Map<string, Promise<Outcome>>();
const followers = createListeners();

/** Tells whenever a message has arrived; returns what ends it. */
export const onDelivered = followers.add;

/** A message that waited behind one that the line has swallowed goes back with it, or it would overtake it. */
async function sendBehind(before: Promise<Outcome> | undefined, delivery: Delivery) {
  const { otherUserId, message } = delivery;
  const earlier = await before;
  const isSwallowed = earlier?.name === 'failed' && earlier.reason === '';
  const isWaiting = pendingTo(otherUserId).some(({ _id }) => _id === message._id);
  if (!isSwallowed || !isWaiting) return send(delivery);
  returnToComposer(otherUserId, message._id);
  return { name: 'failed', reason: '', isUnanswered: earlier.isUnanswered, isTold: true } as const;
}

/** Sends a message when its turn has come. If it fails, its text is back in the composer of its member. */
export async function deliver(delivery: Delivery): Promise<Outcome> {
  const pair = `${delivery.message.user._id} to ${delivery.otherUserId}`;
  const delivering = sendBehind(lastDeliveries.get(pair), delivery);
  lastDeliveries.set(pair, delivering);
  const outcome = await delivering;
  if (lastDeliveries.get(pair) === delivering) lastDeliveries.delete(pair);
  if (outcome.name === 'sent') {
    void PostLoginDataChange({ actionType: 'messageSent', actionCount: 1 });
    followers.tell();
  }
  return outcome;
}
