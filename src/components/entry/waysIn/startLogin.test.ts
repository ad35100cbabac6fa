/*
 * Tests the length limits of `credentialsProblem` at their edges, and that `startLogin` sets the
 * page busy only when the store holds a login function to call.
 */
import { currentDialog } from '@/platform/screen/dialogQueue';
import { store } from '@/store/store';
import { credentialsProblem, startLogin } from './startLogin';

// 200 and 128 are still allowed. When both are too long the password is named, as it is checked
// first; empty fields pass, since only length is judged.
test.each([
  [200, 128, undefined],
  [201, 128, 'too_long_email_login_error'],
  [200, 129, 'too_long_password_login_error'],
  [201, 129, 'too_long_password_login_error'],
  [0, 0, undefined],
])('an address of %i and a password of %i units', (email, password, problem) => {
  const credentials = { email: 'e'.repeat(email), password: 'p'.repeat(password) };
  expect(credentialsProblem(credentials)).toBe(problem);
});

test('the page is busy only for a login that really starts', () => {
  const setBusy = jest.fn();
  const credentials = { email: 'elif', password: 'secret' };
  startLogin(credentials, { setBusy });
  // Nothing would free the page again if it became busy without a login function.
  expect(setBusy).not.toHaveBeenCalled();

  const classicLogin = jest.fn();
  store.dispatch({ type: 'FunctionsClassicLogin', object: classicLogin });
  startLogin(credentials, { setBusy });
  expect(setBusy).toHaveBeenCalledWith(true);
  expect(classicLogin).toHaveBeenCalledWith(credentials, { setBusy });
  expect(currentDialog()).toBeUndefined();
});
