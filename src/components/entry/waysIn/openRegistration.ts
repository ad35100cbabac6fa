import { registrationStarted } from '@/analytics/milestones';
import { type FailureEnvelope, QuillhavenError } from '@/api/errors';
import type { SignUpAnswer } from '@/api/records';
import { SetABTest } from '@/member/experiment';
import { SaveJWT } from '@/member/jwtStorage';
import { forgetCampaign, keepLogin, makeRoomFor } from '@/member/logins';
import { SaveSessionForRegistrationAction } from '@/member/sessionActions';
import { NavigateToRegistration } from '@/navigation/NavigationFunctions';

/**
 * Goes on with the questions once a sign-up is accepted. An answer without the tokens that the next start
 * needs is a failure.
 */
export async function openRegistration(
  answer: SignUpAnswer | null | undefined,
  beforeLeaving = () => {},
): Promise<void> {
  if (!answer?.access_token || !answer.refresh_token) throw new Error('Sign-up without tokens');
  void forgetCampaign();
  await keepLogin(answer);
  makeRoomFor(answer.user_id);
  SaveJWT(answer.jwt);
  SaveSessionForRegistrationAction(answer.user_id, answer.facebook_extended_access_token);
  registrationStarted(answer.user_id);
  beforeLeaving();
  await SetABTest(answer.active_ab_test);
  NavigateToRegistration(false);
}

/** What the error messages need: the server's answer, null when none came. */
export function failureOf(error: unknown): { code: number; answer: FailureEnvelope | null } {
  if (error instanceof QuillhavenError) {
    return { code: error.errorCode, answer: error.payloadFromBackend };
  }
  return { code: -1, answer: {} };
}
