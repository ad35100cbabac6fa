import { api } from '@/api/api';
import { genericErrorCaller } from '@/member/genericErrorCaller';
import { failureOf } from '../waysIn/openRegistration';

/** Fails with `false`, once the member has been told why. */
export async function ApiChangeForgottenPassword(
  email: string,
  newPassword: string,
  code: string,
): Promise<true> {
  try {
    await api.settings.put.MePasswordForgotten(email, code, newPassword);
    return true;
  } catch (error) {
    await genericErrorCaller(failureOf(error).answer);
    throw false;
  }
}
