import { pause } from '@/platform/pause';
import { GetUserId } from '@/store/session';
import { getStoreState } from '@/store/store';

const firstPause = 1000;
const pauseWhileWaiting = 10_000;
const pauseAfterFailure = 5000;

/**
 * Reads whether the server has done what it was asked for: fewer boosts than before, the new post in the
 * list. It has to be silent, and to fail when it can't tell.
 */
export type WasDone = () => Promise<boolean>;

type OnceOnly = {
  wasDone: WasDone;
  /** How long the server may take. */
  limit: number;
  isUnanswered: (failure: unknown) => boolean;
};

export const isOffline = () =>
  getStoreState().temporaryAppState.networkStatus.isConnected === false;

/**
 * Waits for the answer to a request that mustn't happen twice, and looks meanwhile whether the server has done it:
 * then it gives "done", as the answer may never come. After a failure without an answer a "no" counts only when the
 * server has had its time, and a line that is down is given as long again. Only what a phone without a connection
 * sends has certainly not arrived.
 */
export async function followOnceOnly<Answer>(
  sent: Promise<Answer>,
  { wasDone, limit, isUnanswered }: OnceOnly,
): Promise<Answer | 'done'> {
  const sentAt = Date.now();
  const memberId = GetUserId();
  const hasLeft = !isOffline();
  const look = async () =>
    GetUserId() === memberId ? await wasDone().catch(() => undefined) : false;

  let looking: ReturnType<typeof setInterval> | undefined;
  const seen = new Promise<'done'>((resolve) => {
    looking = setInterval(async () => {
      if (await look()) resolve('done');
    }, pauseWhileWaiting);
  });
  try {
    return await Promise.race([sent, seen]).finally(() => clearInterval(looking));
  } catch (failure) {
    while (hasLeft && isUnanswered(failure) && GetUserId() === memberId) {
      const waited = Date.now() - sentAt;
      const answer = await look();
      if (answer) return 'done';
      if (waited >= (answer === false ? 1 : 2) * limit) break;
      await pause(pauseAfterFailure);
    }
    throw failure;
  }
}

/**
 * Sends a request that may arrive twice again by itself, as long as nothing comes back for it and the server still has
 * time: `send` is told how much. What is swallowed rather than broken off uses up all of it.
 */
export async function insist<Answer>(
  send: (timeLeft: number) => Promise<Answer>,
  { limit, isUnanswered }: Omit<OnceOnly, 'wasDone'>,
): Promise<Answer> {
  const memberId = GetUserId();
  const endsAt = Date.now() + limit;
  for (let wait = firstPause; ; wait *= 2) {
    try {
      return await send(endsAt - Date.now());
    } catch (failure) {
      const isWorthIt = isUnanswered(failure) && !isOffline() && Date.now() + wait < endsAt;
      if (!isWorthIt) throw failure;
      await pause(wait);
      if (GetUserId() !== memberId) throw failure;
    }
  }
}
