/*
 * Runs the start's permission check on a stored permission of 'given' with the token 'stored', and
 * looks at which token is left in the store.
 */
import { changePersisted } from '@/store/changePersisted';
import { restorePersistedSlices } from '@/store/persistence';
import { store } from '@/store/store';
import { CheckNotificationPermissions } from './pushPermission';

// An empty token and a failing call come to the same in followToken: both leave the stored token
// alone.
test.each([
  ["another phone's, from a backup", ['of this phone'], 'of this phone'],
  ['kept when the phone has none now', [''], 'stored'],
  ['kept when the phone fails to tell', [{ throws: 'no connection' }], 'stored'],
])('the token that a start finds is %s', async (_, answers, kept) => {
  globalThis.velvanoTest = { answers: { 'push.getToken': answers } };
  await restorePersistedSlices();
  changePersisted({ pushPermissionStatus: 'given', pushDeviceToken: 'stored' });
  await CheckNotificationPermissions();
  expect(store.getState().persisted).toMatchObject({
    pushPermissionStatus: 'given',
    pushDeviceToken: kept,
  });
});
