import { GetUserId, IsUserHasSession } from '@/store/session';
import { HttpError, type HttpResponse } from '../httpClient';
import { GetAuthorisationToken } from '../platformConfig';

const sessionEnded = 1999;

/** Opens a new session for the member who is in; fails when there is none to be had. */
let renewSession = (): Promise<void> => Promise.reject(new Error('Nobody renews sessions'));
export const setSessionRenewal = (renew: typeof renewSession) => {
  renewSession = renew;
};

let renewing: Promise<void> | undefined;

/** Calls that are refused side by side share one renewal. */
function renewOnce(): Promise<void> {
  renewing ??= renewSession().finally(() => {
    renewing = undefined;
  });
  return renewing;
}

/** The server doesn't know the session that a call was sent in. */
export function hasSessionEnded(failure: unknown): boolean {
  if (!(failure instanceof HttpError) || failure.response?.status !== 401) return false;
  return (failure.response.data as { error_code?: unknown } | null)?.error_code === sessionEnded;
}

/**
 * Sends a call of a member. When the server has ended their session, a new one is opened behind their back
 * and the call is sent once more, so that they stay where they are.
 */
export async function sendInSession(
  send: () => Promise<HttpResponse<unknown>>,
): Promise<HttpResponse<unknown>> {
  const token = GetAuthorisationToken();
  const memberId = GetUserId();
  try {
    return await send();
  } catch (failure) {
    if (!IsUserHasSession() || !hasSessionEnded(failure)) throw failure;
    if (GetAuthorisationToken() === token) await renewOnce();
    if (GetUserId() !== memberId) throw failure;
    return send();
  }
}
