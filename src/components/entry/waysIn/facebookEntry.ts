/*
 * Takes a Facebook access to an accepted sign-up, or hands over to the login when the server
 * refuses the member as known. `enterWithFacebook` starts with the access that the service already
 * holds, `signUpWith` asks for one if that is not usable, and `signUp` posts it and sorts the
 * refusals. A refusal for age leads back into `signUpWith` with a renewed access and `mayRenew`
 * off. The caller is busy from the start; `authLoginFacebook` receives it still busy, and an
 * answer that is no longer wanted leaves it untouched.
 */
import { api } from '@/api/api';
import { ErrorSystemShowErrorWithErrorCode } from '@/api/ErrorCodeSystem';
import { EAppErrorID } from '@/api/errorIds';
import { VVShowSimpleError } from '@/components/user-interface/modals/VVShowSimpleError';
import { Language } from '@/localization/Language';
import { genericErrorCaller } from '@/member/genericErrorCaller';
import { lacksTracking } from '@/member/lacksTracking';
import { beginEntry } from '@/member/laterLogin';
import { SetLastTriedLoginMethod } from '@/member/postLogin';
import { tellFacebookFailed } from '@/member/tellFacebookFailed';
import { type FacebookAccess, facebook } from '@/platform/services/facebook';
import type { LoginCaller } from '@/store/slices/functions';
import { store } from '@/store/store';
import { storedCampaign } from './campaign';
import { failureOf, openRegistration } from './openRegistration';
import { GenerateRegisterFacebookServiceParameters } from './RegisterServiceParametersHelpers';

const permissions = ['email', 'user_photos', 'public_profile'];
const alreadyMember = [1533, 1311];
const accessTooOld = 1538;

const errorIds = {
  login: {
    noAccess: EAppErrorID.FACEBOOK_LOGIN_LOGIN_ERROR,
    failed: EAppErrorID.FACEBOOK_LOGIN_LOGIN_ERROR_2,
  },
  landing: {
    noAccess: EAppErrorID.FACEBOOK_LOGIN_LANDING_ERROR,
    failed: EAppErrorID.FACEBOOK_LOGIN_LANDING_ERROR_2,
  },
} as const;

type Entry = {
  from: keyof typeof errorIds;
  /** The member's own: 0 man, 1 woman. */
  gender: 0 | 1;
  caller: LoginCaller;
};

/**
 * An access with an empty `userId` or `accessToken` counts as none, so the callers test for null
 * alone.
 */
const usable = (access: FacebookAccess | null): FacebookAccess | null =>
  access?.userId && access.accessToken ? access : null;

async function tellNoAccess(from: Entry['from']): Promise<void> {
  if (await lacksTracking())
    VVShowSimpleError(
      `${Language('facebook_needs_tracking')} ${Language('log_in_by_email_instead')}`,
    );
  else ErrorSystemShowErrorWithErrorCode(errorIds[from].noAccess);
}

/** Asks the member to sign in with Facebook, and tells them when that doesn't work. */
async function askForAccess(from: Entry['from']): Promise<FacebookAccess | null> {
  facebook.logOut();
  try {
    const access = await facebook.logIn(permissions);
    // Null means that the member cancelled, which needs no message; an access with empty fields
    // does.
    if (access && !usable(access)) await tellNoAccess(from);
    return usable(access);
  } catch {
    // A rejected `logIn` also ends as null, so `signUpWith` frees the caller just as after a
    // cancel.
    tellFacebookFailed(errorIds[from].failed);
    return null;
  }
}

async function signUp(entry: Entry, access: FacebookAccess, mayRenew: boolean): Promise<void> {
  const { from, gender, caller } = entry;
  const credentials = {
    source: '',
    facebook_user_id: access.userId,
    facebook_access_token: access.accessToken,
  };
  // Taken before the first await, so that `isWanted` can tell afterwards whether someone has come
  // in another way meanwhile.
  const isWanted = beginEntry();
  try {
    const campaign = from === 'login' ? await storedCampaign() : {};
    SetLastTriedLoginMethod('Facebook');
    const answer = await api.signUp.post.RegisterFacebook(
      GenerateRegisterFacebookServiceParameters({ gender, ...credentials, ...campaign }),
    );
    if (isWanted()) await openRegistration(answer, () => caller.setBusy(false));
  } catch (error) {
    if (!isWanted()) return;
    const { code, answer } = failureOf(error);
    const { authLoginFacebook } = store.getState().functions;
    // The store may hold no `authLoginFacebook` yet; a known member then gets the general error
    // below.
    if (alreadyMember.includes(code) && authLoginFacebook) {
      authLoginFacebook(credentials, caller);
    } else if (code === accessTooOld && mayRenew) {
      // A failed renewal becomes null, which makes `signUpWith` ask the member again. With `false`
      // passed on, a second 1538 ends in the general error instead of another round.
      await signUpWith(entry, await facebook.renewAccess().catch(() => null), false);
    } else {
      await genericErrorCaller(answer);
      caller.setBusy(false);
    }
  }
}

async function signUpWith(entry: Entry, known: FacebookAccess | null, mayRenew: boolean) {
  const access = usable(known) ?? (await askForAccess(entry.from));
  if (access) await signUp(entry, access, mayRenew);
  else entry.caller.setBusy(false);
}

/**
 * Signs up with Facebook, or logs in whoever the server already knows. An access that the server finds too
 * old is renewed once.
 */
export async function enterWithFacebook(entry: Entry): Promise<void> {
  // Set before anything is awaited, so that `whenFree` of `useBusy` turns away a second press
  // while the current access is still being read.
  entry.caller.setBusy(true);
  await signUpWith(entry, await facebook.currentAccess().catch(() => null), true);
}
