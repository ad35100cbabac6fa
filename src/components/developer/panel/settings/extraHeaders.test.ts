/*
 * Checks that a newly chosen address reaches the API configuration only with the next header
 * switch, and that headers are added at the end and removed singly.
 */
import { GetBaseUrl, GetExtraHeaders } from '@/api/platformConfig';
import { settings } from '@/platform/settings';
import { ChangeApiEndPoint } from '../requests/DeveloperGetRequestsAndResponses';
import { ToggleExtraHeaders } from './extraHeaders';

test('a chosen environment counts from the next switch of a header on', async () => {
  settings.apiEnvironments.staging = 'https://staging.example.test';
  // Kept for comparison, since the choice alone must leave the address as it was.
  const before = GetBaseUrl();
  ChangeApiEndPoint('staging');
  expect(GetBaseUrl()).toBe(before);

  await ToggleExtraHeaders('x-show-sql');
  await ToggleExtraHeaders('x-test-profile-2023');
  expect(GetBaseUrl()).toBe('https://staging.example.test');
  expect(GetExtraHeaders()).toEqual([
    { key: 'x-show-sql', value: 'show' },
    { key: 'x-test-profile-2023', value: 'show' },
  ]);
  // A second switch of the same id takes it out and leaves the other one.
  await ToggleExtraHeaders('x-show-sql');
  expect(GetExtraHeaders()).toEqual([{ key: 'x-test-profile-2023', value: 'show' }]);
});
