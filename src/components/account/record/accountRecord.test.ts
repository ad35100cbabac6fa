/*
 * Checks what the store keeps of the account record when answers come late, fail or belong to
 * another member. `MeAccount` is replaced by promises that stay open in `waiting`, so a test
 * decides when and in which order requests end, then reads the stored name through `shown`.
 */
import { api } from '@/api/api';
import { store } from '@/store/store';
import { logIn, logOut } from '@/store/testMember';
import { changeAccount, type MeAccountRecord, OfflineAPI_Fetch_MeAccount } from './accountRecord';

const record = (name: string): MeAccountRecord => ({
  name,
  email: 'elif@example.com',
  email_verify: true,
  phone_number: '',
  social_connections: { facebook_confirmation: false, instagram_confirmation: false },
});
const shown = () => store.getState().offlineAPI.getMeAccount?.name;

/** Requests that are answered when the test says so, the oldest first. */
const waiting: { resolve: (answer: MeAccountRecord) => void; reject: (why: Error) => void }[] = [];
async function answer(name: string) {
  waiting.shift()?.resolve(record(name));
  // Lets the promise callbacks run first, so the answer has been stored or dropped before the test
  // goes on.
  await new Promise(setImmediate);
}
beforeEach(() => {
  // Emptied in place, as the mock pushes to this same array; a request left open by one test would
  // otherwise take the next one's answer.
  waiting.length = 0;
  logIn();
  jest
    .spyOn(api.settings.get, 'MeAccount')
    .mockImplementation(() => new Promise((resolve, reject) => waiting.push({ resolve, reject })));
});
afterEach(logOut);

test('an accepted change shows, whatever was asked before it and whatever fails after it', async () => {
  void OfflineAPI_Fetch_MeAccount();
  await answer('Elif');
  void OfflineAPI_Fetch_MeAccount();
  expect(
    await changeAccount(
      async () => true,
      () => ({ name: 'Elif Su' }),
    ),
  ).toBe(true);
  expect(shown()).toBe('Elif Su');
  // Answers the request asked before the change, which brings the outdated `Elif`. The reload that
  // followed the change fails next, and neither may replace `Elif Su`.
  await answer('Elif');
  waiting.shift()?.reject(new Error('no line'));
  await new Promise(setImmediate);
  expect(shown()).toBe('Elif Su');
});

test('nothing is kept for a member who has left, nor changed for the next one', async () => {
  void OfflineAPI_Fetch_MeAccount();
  logOut();
  await answer('Elif');
  expect(shown()).toBeUndefined();
  logIn(1002, { name: 'Mehmet' });
  void OfflineAPI_Fetch_MeAccount();
  await answer('Mehmet');
  // The member changes from 1002 to 1003 during the sending, so `changeAccount` answers false and
  // `Somebody` is never applied.
  const change = changeAccount(
    async () => logIn(1003),
    () => ({ name: 'Somebody' }),
  );
  expect(await change).toBe(false);
  expect(shown()).toBe('Mehmet');
});
