import { AnalyticsInstance } from '@/analytics/firstEvents';
import { api } from '@/api/api';
import * as serviceCall from '@/api/services/serviceCall';
import * as photoCache from '@/platform/storage/photoCache';
import { CookieStore } from '@/store/cookies';
import { store } from '@/store/store';
import { logIn } from '@/store/testMember';
import { forgetLogin, makeRoomFor } from './logins';
import { ForgetTheUser, LogoutTheUser } from './logout';

jest.mock('@/navigation/NavigationFunctions');

const keep = (key: 'lastKnownUserId' | 'postLoginData', value: unknown) =>
  store.dispatch({
    type: 'ChangePersistedValue',
    object: [{ key, value }] as never,
  });

test.each([
  ['a logout', () => LogoutTheUser(() => {})],
  ['the end of a membership', () => ForgetTheUser(() => {})],
  ['a stored login that the server refuses', forgetLogin],
  ['the login of somebody else', async () => makeRoomFor(1002)],
])('%s leaves nothing of the member on the phone', async (_, leave) => {
  jest.spyOn(api.authorization.post, 'Logout').mockResolvedValue(true);
  const clearPhotos = jest.spyOn(photoCache, 'clearPhotoCache').mockResolvedValue([]);
  const forgetSent = jest.spyOn(serviceCall, 'forgetUnanswered');
  const forgetOthers = jest.spyOn(AnalyticsInstance, 'forgetOthers');
  globalThis.velvanoTest = {};
  logIn(1001);
  keep('lastKnownUserId', '1001');
  keep('postLoginData', { ...store.getState().persisted.postLoginData, user_city_text: 'İzmir' });
  CookieStore.set('seen', 'true', new Date('2099-01-01'));

  await leave();
  const calls = globalThis.velvanoTest.asked?.map(({ call }) => call);
  expect(calls).toEqual(expect.arrayContaining(['push.clear', 'facebook.logOut']));
  // The last that the outside services hear is that nobody known is there.
  const lastOf = (call: string) =>
    globalThis.velvanoTest?.asked?.findLast((asked) => asked.call === call)?.details;
  expect(lastOf('firebase.setUserId')).toEqual([null]);
  expect(lastOf('flags.setAttributes')).toEqual([{ deviceType: expect.any(String) }]);
  expect(clearPhotos).toHaveBeenCalledTimes(1);
  expect(forgetOthers).toHaveBeenCalledTimes(1);
  expect(forgetSent).toHaveBeenCalledTimes(1);
  expect(CookieStore.getAll()).toEqual([]);
  expect(store.getState().persisted.postLoginData.user_city_text).toBe('');
  jest.restoreAllMocks();
});
