import { api } from '@/api/api';

/** Fails with `false`, once the member has been told why. */
export async function ApiChangeForgottenPassword(
  email: string,
  newPassword: string,
  code: string,
): Promise<true> {
  try {
    await api.settings.put.MePasswordForgotten(email, code, newPassword);
    return true;
  } catch {
    throw false;
  }
}
