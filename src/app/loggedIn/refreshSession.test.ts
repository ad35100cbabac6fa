import { api } from '@/api/api';
import { defaultSession } from '@/store/slices/session';
import { store } from '@/store/store';
import { refreshSession } from './refreshSession';

const sessionOf = (user_id: number, name: string) => {
  const session = defaultSession();
  return { ...session, profile: { ...session.profile, user_id, name } };
};
const request = jest.spyOn(api.session.get, 'Session');
beforeEach(() => {
  request.mockReset();
  store.dispatch({ type: 'SaveSession', object: sessionOf(1001, 'Elif') });
});
const savedName = () => store.getState().session.profile.name;

test('five failures tell the member once, and a later call starts afresh', async () => {
  request.mockRejectedValue(new Error('500'));
  await refreshSession();
  expect(request.mock.calls).toEqual([[true], [true], [true], [true], [false]]);
  request.mockResolvedValueOnce(sessionOf(1001, 'Elif Nur'));
  await refreshSession();
  expect(savedName()).toBe('Elif Nur');
});

test('an answer for a member who has left is not kept', async () => {
  let answer: (session: ReturnType<typeof sessionOf>) => void = () => {};
  request.mockReturnValue(
    new Promise((resolve) => {
      answer = resolve;
    }),
  );
  const refreshing = refreshSession();
  store.dispatch({ type: 'ClearStorage', object: false });
  answer(sessionOf(1001, 'Elif'));
  await refreshing;
  expect(savedName()).toBe('');
});
