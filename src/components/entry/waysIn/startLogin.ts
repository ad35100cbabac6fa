import { GenerateQuillhavenErrorFromClientFunctions } from '@/api/QuillhavenAPISetup';
import { Language, type TextKey } from '@/localization/Language';
import type { Credentials, LoginCaller } from '@/store/slices/functions';
import { store } from '@/store/store';

const longest = { password: 128, email: 200 };

/** Why these can't be anybody's; whether they are somebody's is for the server to say. */
export function credentialsProblem({ email, password }: Credentials): TextKey | undefined {
  if (password.length > longest.password) return 'too_long_password_login_error';
  if (email.length > longest.email) return 'too_long_email_login_error';
  return undefined;
}

/** Logs in with an e-mail address or a phone number. */
export function startLogin(credentials: Credentials, caller: LoginCaller): void {
  const problem = credentialsProblem(credentials);
  if (problem) {
    GenerateQuillhavenErrorFromClientFunctions(Language(problem));
    return;
  }
  const { classicLogin } = store.getState().functions;
  if (!classicLogin) return;
  caller.setBusy(true);
  classicLogin(credentials, caller);
}
