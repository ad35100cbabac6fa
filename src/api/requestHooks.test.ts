/*
 * Runs real service calls over a stubbed network and checks what the request hooks tell the
 * measuring and the crash reports. The stubbed platform notes its calls in globalThis.velvanoTest,
 * so each test replaces that object before it calls anything.
 */
import { api } from './api';
import { network } from './httpClient';
import { QuillhavenAPIInstance } from './QuillhavenAPISetup';

/**
 * The config goes back with the answer because the success hook finds the running metric on
 * answer.config. The secret sits in body and cookie alike, so a leak from either would show.
 */
const answer = (result_code: number) =>
  jest.spyOn(network, 'send').mockImplementation(async (config) => ({
    status: 200,
    data: { result_code, data: { access_token: 'hunter2' }, items: [] },
    headers: { 'content-type': 'application/json', 'set-cookie': 'hunter2' },
    config,
  }));

test('measures every call by its path alone, and not whom it is about', async () => {
  globalThis.velvanoTest = {};
  answer(1);
  await api.user.delete.Me('hunter2');
  await api.conversations.get.MeConversationsOtherUserId(1002, 'hunter2').catch(() => {});
  const attributes = { currentUser: '0', contentType: 'application/json' };
  const call = 'performance.http';
  expect(globalThis.velvanoTest.asked).toEqual([
    { call, details: ['/api/user/v10.2/me', 'DELETE', 200, attributes] },
    { call, details: ['/api/user/v10.2/me/conversations/*', 'GET', 200, attributes] },
  ]);
});

test('a failure of the measuring stops no call, and its report holds nothing of it', async () => {
  const off = { throws: 'off' };
  // One failure for each of the four calls below, which makes the four reports expected at the
  // end.
  globalThis.velvanoTest = { answers: { 'performance.http': [off, off, off, off] } };
  answer(1);
  QuillhavenAPIInstance.changeAccessToken('hunter2');
  await expect(api.user.delete.Me('hunter2')).resolves.toBe(true);
  await api.settings.put.MePassword('hunter2', 'hunter2', 'hunter2');
  await api.login.post.LoginApple('{"token":"hunter2"}', '', '', '', '', false, '');
  await api.conversations.post.MeConversations(1002, 'hunter2', 'pointer', '');
  const reports = (globalThis.velvanoTest.asked ?? []).filter(
    ({ call }) => call === 'crashReports.notify',
  );
  expect(reports).toHaveLength(4);
  expect(JSON.stringify(reports)).toContain('errorInPostResponseSuccess');
  expect(JSON.stringify(reports)).not.toContain('hunter2');
});
