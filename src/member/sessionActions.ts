import { api } from '@/api/api';
import type { SessionObject } from '@/api/records';
import { growthbook } from '@/platform/services/featureFlags';
import {
  GenerateSessionObjectWithMinimumValue,
  GetDeviceAppText,
  GetUserId,
} from '@/store/session';
import { dispatchWithPromise, store } from '@/store/store';

/** Saves a session record and tells the feature flags whose it is. */
export function SaveSessionActions(session: SessionObject): Promise<true> {
  const { user_id, gender } = session.profile;
  growthbook.setAttributes({
    user_id,
    user_id_last_digit: Number(user_id) % 10,
    gender: gender === '0' ? 'male' : 'female',
    deviceType: GetDeviceAppText(),
  });
  return dispatchWithPromise({ type: 'SaveSession', object: session });
}

/** While the registration questions run there is no session yet, only an id. */
export function SaveSessionForRegistrationAction(userId: number, facebookExtendedToken = ''): void {
  const session = GenerateSessionObjectWithMinimumValue(userId);
  void SaveSessionActions({
    ...session,
    social_media: {
      ...session.social_media,
      facebook_extended_accesstoken: facebookExtendedToken,
    },
  });
}

/**
 * Asks the server for the session and saves it; fails as the request does. An answer that comes after the
 * member has gone is not kept.
 */
export async function GetSession(isSilenced = false): Promise<{ session: SessionObject }> {
  const memberId = GetUserId();
  const session = await api.session.get.Session(isSilenced);
  if (GetUserId() === memberId) await SaveSessionActions(session);
  return { session };
}

export const RefreshSession = () => store.getState().functions.refreshSession?.();

export const RefreshSessionWithPromise = (): Promise<boolean> =>
  GetSession().then(
    () => true,
    () => false,
  );
