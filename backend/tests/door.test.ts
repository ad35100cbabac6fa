/*
 * Checks over HTTP which registrations, resets and changes of password or address are accepted,
 * and that an unfinished sign-up can be resumed. The first test walks a table of requests in order
 * with one token and one backend state, so an accepted row affects the rows after it. The second
 * builds up accounts step by step around a single address.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { ProfileUpdateAnswer, SignUpAnswer } from '../../src/api/records';
import { seedPassword } from '../world/seed';
import { testBackend } from './client';

const { call, control, logIn } = testBackend();

test('the door is guarded', async () => {
  const { jwt } = await logIn(1001);
  const email = 'm1001@example.test';
  // Asks for a reset and reads the resulting code through the control path, since it has to come
  // from the backend's own record of the member. Both uses below run while the table is being
  // built, before its first row is sent.
  const code = async () => {
    await call('POST', 'me/email/passwords/reset', { email });
    return (await control('GET', 'members/1001')).reset_code;
  };
  // The confirmation repeats the new password unless a third argument is given, so only the
  // 'yepyeri' row fails for a mismatch.
  const change = (old_password: string, new_value: string, password_confirm = new_value) => ({
    old_password,
    new_value,
    password_confirm,
  });
  // The accepted reset sets seedPassword again, which keeps it valid as the old password in the
  // rows that follow. The accepted change to 'yepyeni' stands last among the password rows for the
  // same reason: after it seedPassword no longer fits.
  const cases: [method: string, path: string, body: object, isLetThrough: boolean][] = [
    ['POST', 'register', { email: 'yeni', gender: 1 }, false],
    ['POST', 'register', { email: '12345', gender: 1 }, false],
    ['POST', 'register', { email, gender: 1 }, false],
    ['POST', 'register', { email: '0555 000 1001', gender: 1 }, false],
    ['POST', 'register', { email: 'yeni@example.test', password: '12345' }, false],
    ['POST', 'register', { email: '+90 555 123 45 67', gender: 1 }, true],
    ['POST', 'register', { email: '', gender: 1 }, true],
    ['POST', 'me/email/passwords/reset', { email: ' ' }, false],
    ['POST', 'me/email/passwords/reset', { email: 'stranger@example.test' }, true],
    ['PUT', 'me/password/forgotten', { email: '', newpassword: 'yepyeni' }, false],
    ['PUT', 'me/password/forgotten', { email, newpassword: 'yepyeni', auth_code: '' }, false],
    [
      'PUT',
      'me/password/forgotten',
      { email, newpassword: '12345', auth_code: await code() },
      false,
    ],
    [
      'PUT',
      'me/password/forgotten',
      { email, newpassword: seedPassword, auth_code: await code() },
      true,
    ],
    ['PUT', 'me/password', change('yanlis', 'yepyeni'), false],
    ['PUT', 'me/password', change(seedPassword, '12345'), false],
    ['PUT', 'me/password', change(seedPassword, 'yepyeni', 'yepyeri'), false],
    ['PUT', 'me/password', change(seedPassword, 'yepyeni'), true],
    ['PUT', 'me/email', { new_email: 'elif' }, false],
    ['PUT', 'me/email', { new_email: 'm1002@example.test' }, false],
    ['PUT', 'me/email', { new_email: 'elif@example.test' }, true],
  ];
  for (const [method, path, body, isLetThrough] of cases) {
    const answer = await call(method, path, body, jwt);
    const name = `${path} ${JSON.stringify(body)}`;
    assert.equal(answer.result_code, isLetThrough ? 1 : 0, name);
    assert.equal(answer.error_detail_message === '', isLetThrough && !path.includes('reset'), name);
  }
});

test('a sign-up that was left before its password is taken up again with the same address', async () => {
  const email = 'yarim@example.test';
  const signUp = (typed: string) =>
    call<SignUpAnswer>('POST', 'register', { email: typed, gender: 1 });
  const put = (profile_parameters: object, jwt: string) =>
    call<ProfileUpdateAnswer>('PUT', 'me', { profile_parameters }, jwt);
  const first = await signUp(email);
  const second = await signUp(email);
  // The same user_id shows that the second request took up the first account and made no new one.
  assert.equal(second.data.user_id, first.data.user_id);

  // Somebody who typed nothing at first gives the same address when asked for it.
  const third = await signUp('');
  // The address belongs to the account from above, yet it is accepted, as that account has no
  // password so far.
  assert.equal((await put({ email_or_phone_number: email }, third.data.jwt)).result_code, 1);
  const secret = { password: 'gizli-sifre', agreetoterms: 1 };
  assert.equal((await put(secret, third.data.jwt)).data.next_question?.field_name, 'name');
  // With a password set, the address is taken for good and registering with it fails.
  assert.equal((await signUp(email)).result_code, 0);
});
