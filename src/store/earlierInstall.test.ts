/*
 * Checks how often restoring the persisted slices calls forgetEarlierInstall: once when the
 * ordinary storage answers null, and not at all when it holds a record or fails.
 */
import { secureStorage } from '@/platform/storage/secureStorage';
import { storage } from '@/platform/storage/storage';

test.each([
  ['go after a fresh install', async () => null, 1],
  ['stay at a later start', async () => '{}', 0],
  ['stay when the storage fails', () => Promise.reject(new Error('locked')), 0],
])('the logins that the phone still holds %s', async (_, get, times) => {
  jest.spyOn(storage, 'get').mockImplementation(get);
  jest.spyOn(secureStorage, 'get').mockResolvedValue(null);
  const forget = jest.spyOn(secureStorage, 'forgetEarlierInstall').mockResolvedValue();
  forget.mockClear();
  // The persistence module remembers its restore promise, so each case loads a fresh copy. The
  // mocks must be registered before the require.
  await jest.isolateModulesAsync(async () => {
    jest.doMock('@/platform/storage/storage', () => ({ storage }));
    jest.doMock('@/platform/storage/secureStorage', () => ({ secureStorage }));
    const { restorePersistedSlices } = require('./persistence');
    await restorePersistedSlices();
  });
  expect(forget).toHaveBeenCalledTimes(times);
});
