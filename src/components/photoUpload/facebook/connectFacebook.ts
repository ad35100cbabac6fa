import { api } from '@/api/api';
import { lacksTracking } from '@/member/lacksTracking';
import { RefreshSessionWithPromise } from '@/member/sessionActions';
import { facebook } from '@/platform/services/facebook';
import { GetUserId } from '@/store/session';

export type FacebookConnection =
  | { name: 'connected' | 'cancelled' | 'untracked' }
  /** Facebook's own words, or the server's failure. */
  | { name: 'loginFailed' | 'refused'; failure: unknown };

/** Asks the member for Facebook's permission, usually to show their photos, and tells the server. */
export async function connectFacebook(permissions = ['user_photos']): Promise<FacebookConnection> {
  const memberId = GetUserId();
  let access: Awaited<ReturnType<typeof facebook.logIn>>;
  try {
    access = await facebook.logIn(permissions);
  } catch (failure) {
    return { name: 'loginFailed', failure };
  }
  if (access && !access.accessToken && (await lacksTracking())) return { name: 'untracked' };
  // Who agrees and brings no token has not come any further than who cancels.
  if (!access?.accessToken || GetUserId() !== memberId) return { name: 'cancelled' };
  try {
    await api.socialNetworks.post.MeConnectsFacebook(access.accessToken);
  } catch (failure) {
    return { name: 'refused', failure };
  }
  await RefreshSessionWithPromise();
  return { name: 'connected' };
}
