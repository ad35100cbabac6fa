import { pause } from '@/platform/pause';
import { GetUserId } from '@/store/session';
import { getStoreState } from '@/store/store';

/** How long the server may take over a request that mustn't happen twice. */
export const onceOnlyLimit = 60_000;
const pauseBetweenReads = 5000;

/**
 * Reads whether the server has done what it was asked for: fewer boosts than before, the new post in the
 * list. It has to be silent, and to fail when it can't tell.
 */
export type WasDone = () => Promise<boolean>;

const isOffline = () => getStoreState().temporaryAppState.networkStatus.isConnected === false;

/**
 * For a request that mustn't happen twice. `learn` says, once no answer has come, whether it was done all the
 * same: a "no" counts only when the server has had its time, and a line that is down is given as long again.
 * Only what a phone without a connection sends has certainly not arrived.
 */
export function watchOnceOnly(wasDone: WasDone): { learn: () => Promise<boolean> } {
  const sentAt = Date.now();
  const memberId = GetUserId();
  const isSent = !isOffline();
  return {
    async learn() {
      while (isSent && GetUserId() === memberId) {
        const waited = Date.now() - sentAt;
        const answer = await wasDone().catch(() => undefined);
        if (answer) return true;
        if (waited >= (answer === false ? 1 : 2) * onceOnlyLimit) return false;
        await pause(pauseBetweenReads);
      }
      return false;
    },
  };
}
