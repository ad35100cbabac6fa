/*
 * Checks the retries and the late answer through the saved profile name, with only the session
 * request mocked.
 */
import { api } from '@/api/api';
import { store } from '@/store/store';
import { logIn, logOut, sessionOf } from '@/store/testMember';
import { refreshSession } from './refreshSession';

const request = jest.spyOn(api.session.get, 'Session');
beforeEach(() => {
  // Takes away both the recorded calls and the answers of the test before.
  request.mockReset();
  logIn();
});
const savedName = () => store.getState().session.profile.name;

test('five failures tell the member once, and a later call starts afresh', async () => {
  request.mockRejectedValue(new Error('500'));
  await refreshSession();
  // The argument is true while another attempt is left; the fifth passes false, and only then is
  // the failure told.
  expect(request.mock.calls).toEqual([[true], [true], [true], [true], [false]]);
  request.mockResolvedValueOnce(sessionOf(1001, { name: 'Elif Nur' }));
  await refreshSession();
  expect(savedName()).toBe('Elif Nur');
});

test('an answer for a member who has left is not kept', async () => {
  // The promise's executor replaces this at once, so the test decides when the answer comes.
  let answer: (session: ReturnType<typeof sessionOf>) => void = () => {};
  request.mockReturnValue(
    new Promise((resolve) => {
      answer = resolve;
    }),
  );
  const refreshing = refreshSession();
  // The member leaves while the request is still open.
  logOut();
  answer(sessionOf());
  await refreshing;
  expect(savedName()).toBe('');
});
