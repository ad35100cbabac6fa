import { secureStorage } from '@/platform/storage/secureStorage';
import { logIn, logOut } from '@/store/testMember';
import { changeDraft, draftTo, dropDraft, sendDraft } from './drafts';

const kept = new Map<string, string>();
jest.spyOn(secureStorage, 'get').mockImplementation(async (key) => kept.get(key) ?? null);
jest.spyOn(secureStorage, 'set').mockImplementation(async (key, text) => void kept.set(key, text));
jest.spyOn(secureStorage, 'remove').mockImplementation(async (key) => void kept.delete(key));

const settled = () => jest.advanceTimersByTimeAsync(1_000);
const place = 'answer aboutyourself';

beforeEach(() => {
  jest.useFakeTimers();
  logOut();
  logIn(1001);
  dropDraft(place);
});

test('a changed text comes back only in place of the saved one that it was begun from', async () => {
  changeDraft(place, 'new', 'old');
  expect([draftTo(place, 'old'), draftTo(place, 'from elsewhere'), draftTo(place)]).toEqual([
    'new',
    'from elsewhere',
    '',
  ]);
  changeDraft(place, '', 'old');
  expect(draftTo(place, 'old')).toBe('');
  changeDraft(place, 'old', 'old');
  await settled();
  expect(kept.size).toBe(0);
});

test('what is on its way outlives the closed field until it has arrived', async () => {
  let answer = { arrive: () => {}, fail: () => {} };
  const send = () =>
    sendDraft(
      place,
      () =>
        new Promise<void>((resolve, reject) => {
          answer = { arrive: resolve, fail: () => reject(new Error('refused')) };
        }),
    ).catch(() => {});

  changeDraft(place, 'sent');
  const failing = send();
  // The field was opened anew meanwhile, and closed again.
  changeDraft(place, 'typed since');
  dropDraft(place);
  expect(draftTo(place)).toBe('sent');
  answer.fail();
  await failing;
  expect(draftTo(place)).toBe('sent');

  const first = send();
  answer.arrive();
  await first;
  expect(draftTo(place)).toBe('');

  changeDraft(place, 'sent');
  const second = send();
  changeDraft(place, 'typed since');
  answer.arrive();
  await second;
  expect(draftTo(place)).toBe('typed since');
  dropDraft(place);
  expect(draftTo(place)).toBe('');
});

test('the phone keeps it for its member alone, and only as long as the login', async () => {
  changeDraft(place, 'mine');
  await settled();
  const stored = kept.get('drafts') ?? '';
  logOut();
  await settled();
  expect([draftTo(place), kept.size]).toEqual(['', 0]);
  changeDraft(place, 'too late');
  await settled();
  expect(kept.size).toBe(0);

  kept.set('drafts', stored);
  logIn(1005);
  await settled();
  expect([draftTo(place), kept.size]).toEqual(['', 0]);
  logOut();
  logIn(1001);
  await settled();
  expect(draftTo(place)).toBe('mine');
});
