/*
 * Checks the slow path of CheckUpdates with fake timers and a request that the test answers by
 * hand: first the timeout, then the late answer.
 */
import { api } from '@/api/api';
import { NavigateWithReset } from '@/navigation/NavigationFunctions';
import { CheckUpdates, stopLate } from './checkUpdates';

jest.mock('@/navigation/NavigationFunctions');

test('the start goes on without an answer, and a late one still stops a version that has to go', async () => {
  jest.useFakeTimers();
  // The promise below replaces this with its own resolve as soon as it is created.
  let answer: (releases: unknown) => void = () => {};
  jest.spyOn(api.app.get, 'AppReleases').mockReturnValue(
    new Promise<never>((resolve) => {
      answer = resolve as typeof answer;
    }),
  );
  const goesOn = CheckUpdates();
  // Exactly the longest wait of checkUpdates, so the timeout wins the race.
  await jest.advanceTimersByTimeAsync(5000);
  expect(await goesOn).toBe(true);

  // The first screen stands now; the page comes after it, or that would take its place.
  stopLate();
  answer({ data: { is_update_needed: true, store_link_or_package_name: 'app' }, items: [] });
  // Moves no time, but lets the waiting promise callbacks run.
  await jest.advanceTimersByTimeAsync(0);
  expect(NavigateWithReset).toHaveBeenCalledWith(
    'UpdateRequired',
    expect.objectContaining({ isRequired: true, storeLink: 'app' }),
  );
});
