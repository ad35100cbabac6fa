/*
 * Drives the banner queue on fake time and compares what it draws, and when, with a written
 * timetable. Each test logs a member in, builds a fresh queue through setUp, offers banners and
 * moves the clock on. The log that setUp fills is what the tests look at.
 */
import * as openModals from '@/components/user-interface/modals/openModals';
import { logIn } from '@/store/testMember';
import { createBannerQueue } from './bannerQueue';
import { defaultBannerSettings } from './bannerSettings';
import type { InAppNotification } from './InAppNotification';

type Kind = InAppNotification['notificationType'];
const banner = (notificationType: Kind, textTop = 'Mehmet') => ({
  image: '',
  textTop,
  textBottom: 'Merhaba',
  clickPath: () => {},
  notificationType,
});
/**
 * An entry is the time since setup plus the title, 'out' for a banner sliding away or 'none' for
 * an empty screen. Fake timers must be on already, or the times would not be exact.
 */
const setUp = () => {
  const log: string[] = [];
  const start = Date.now();
  const queue = createBannerQueue((shown) => {
    const what = shown?.isShown ? shown.banner.textTop : shown ? 'out' : 'none';
    log.push(`${Date.now() - start} ${what}`);
  });
  return { queue, log };
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** What comes at once, and how many of it are too many within a moment. */
test.each<[who: string, gender: string, kinds: Kind[], accepted: number]>([
  ['a woman', '1', Array(3).fill('visit'), 2],
  ['a woman', '1', Array(4).fill('wink'), 3],
  ['a woman', '1', ['visit', 'visit', 'favorite', 'favorite', 'message'], 4],
  ['a man', '0', Array(9).fill('visit'), 8],
  ['a man', '0', [...Array<Kind>(9).fill('visit'), 'forced'], 9],
])('%s of gender %s is spared what is too much of %j', (_who, gender, kinds, accepted) => {
  logIn(1001, { gender });
  const { queue, log } = setUp();
  // No time passes between offers, so each weighs in full: a woman's visits add up to 4, 8 and 12,
  // and the third is over the limit of 10. For a man the sum counts 0.3, so eight visits make 9.6
  // and a ninth 10.8.
  for (const kind of kinds) queue.addNotification(banner(kind));
  jest.advanceTimersByTime(60_000);
  expect(log.filter((entry) => entry.endsWith('Mehmet'))).toHaveLength(accepted);
});

test('each banner has its three seconds, whenever it was offered', () => {
  logIn();
  const { queue, log } = setUp();
  queue.addNotification(banner('message', 'A'));
  queue.addNotification(banner('message', ''));
  jest.advanceTimersByTime(3_400);
  // The first one is sliding out.
  queue.addNotification(banner('message', 'B'));
  jest.advanceTimersByTime(1_000);
  // B's countdown ends at 6900 while it is held, so it gets 3000 more and leaves at 9900; letting
  // go at 7400 doesn't shorten that.
  queue.hold(true);
  jest.advanceTimersByTime(3_000);
  queue.hold(false);
  jest.advanceTimersByTime(10_000);
  expect(log).toEqual(['0 A', '3300 out', '3600 B', '9900 out', '10200 none']);
});

test('below a sheet a banner waits, and has its three seconds once that is closed', () => {
  logIn();
  const hasOpenModal = jest.spyOn(openModals, 'hasOpenModal').mockReturnValue(true);
  const { queue, log } = setUp();
  queue.addNotification(banner('message'));
  // From 3300 on the banner looks again every 300; the look at 10200 finds the sheet gone and
  // starts the three seconds, which end at 13200.
  jest.advanceTimersByTime(10_000);
  hasOpenModal.mockRestore();
  jest.advanceTimersByTime(3_000);
  expect(log).toEqual(['0 Mehmet']);
  jest.advanceTimersByTime(1_000);
  expect(log[1]).toMatch(/out$/);
});

test('a kind that is switched off stays away, and what is forced comes all the same', () => {
  logIn();
  const { queue, log } = setUp();
  // Only 0 switches a kind off, so 1 still lets the like through.
  queue.applySettings({ ...defaultBannerSettings, chat: 0, like: 1 });
  for (const kind of ['message', 'like', 'forced'] as const)
    queue.addNotification(banner(kind, kind));
  jest.advanceTimersByTime(10_000);
  expect(log.filter((entry) => /message|like|forced/.test(entry))).toEqual([
    '0 like',
    '3600 forced',
  ]);
});
