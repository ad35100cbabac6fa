import { api } from '@/api/api';
import { facebook } from '@/platform/services/facebook';
import { storage } from '@/platform/storage/storage';
import { defaultSession } from '@/store/slices/session';
import { store } from '@/store/store';
import { logIn } from '@/store/testMember';
import { SaveJWT } from './jwtStorage';
import { LogoutTheUser } from './logout';

test('a refused logout clears the member all the same, and runs once however often it is asked for', async () => {
  const request = jest.spyOn(api.authorization.post, 'Logout').mockRejectedValue(new Error('500'));
  jest.spyOn(storage, 'remove').mockRejectedValue(new Error('The disk is full'));
  logIn();
  SaveJWT('secret');
  await facebook.logIn([]);
  const leave = jest.fn(() => {
    expect(store.getState().session).toEqual(defaultSession());
    expect(store.getState().persisted.jwt).toBe('');
  });
  await Promise.all([LogoutTheUser(leave), LogoutTheUser(leave)]);
  expect(leave).toHaveBeenCalledTimes(1);
  expect(request).toHaveBeenCalledTimes(1);
  expect(await facebook.currentAccess()).toBeNull();
});
