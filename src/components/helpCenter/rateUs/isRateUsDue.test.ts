/*
 * Tests isRateUsDue with two tables, one for members who have never answered and one for those who
 * have. isDue builds the full records from a few numbers, so a row names only what matters to it.
 */
import {
  defaultPersisted,
  defaultPostLoginData,
  type PersistedRate,
} from '@/store/persistedRecords';
import { isRateUsDue } from './isRateUsDue';

/**
 * The tested function takes the time as an argument, so a fixed moment does without a fake clock.
 */
const now = Date.UTC(2026, 5, 1);
const hour = 3_600_000;
const day = 24 * hour;

type Activity = Partial<Record<'messages' | 'visits' | 'photos', number>>;

/** The counters stood at 5 each when the session was counted. */
function isDue(
  rateUsDecision: PersistedRate['rateUsDecision'],
  sinceThen: number,
  { messages = 0, visits = 0, photos = 0 }: Activity,
  sessionLaunchCount = 1,
) {
  const counters = (messages_sent: number, profiles_visited: number, photo_upload: number) => ({
    ...defaultPostLoginData(),
    messages_sent_count: messages_sent,
    profiles_visited_count: profiles_visited,
    photo_upload_count: photo_upload,
  });
  // Only growth counts: two visits give 7 against 5. The same sinceThen also sets the time of the
  // last answer below.
  const persisted = {
    ...defaultPersisted(''),
    firstOpenTime: now - sinceThen,
    sessionLaunch: { sessionLaunchCount, lastSessionLaunchTime: now },
    postLoginData: counters(5 + messages, 5 + visits, 5 + photos),
    postLoginDataInSessionLaunch: counters(5, 5, 5),
  };
  return isRateUsDue(persisted, { rateUsDecision, lastRateUsTime: now - sinceThen }, now);
}

// Exactly 8 hours is still too early, and 30 days don't help in a first session.
test.each([
  ['the first session', 30 * day, {}, 1, false],
  ['the first session with a new photo', 0, { photos: 1 }, 1, true],
  ['the second session, 8 hours after the first open', 8 * hour, {}, 2, false],
  ['the second session, 1 ms later', 8 * hour + 1, {}, 2, true],
  ['the third session', 0, {}, 3, true],
])('who has never answered, in %s', (_when, sinceFirstOpen, activity, sessions, expected) => {
  expect(isDue('notShown', sinceFirstOpen, activity, sessions)).toBe(expected);
});

// From 1 March to 1 June is 92 days, so being due after 91 shows that months aren't counted by the
// calendar.
test.each([
  ['yes_yes', 90, { messages: 1 }, false],
  ['yes_yes', 91, { messages: 1 }, true],
  ['yes_yes', 91, {}, false],
  ['no_no', 14, { photos: 1 }, false],
  ['no_no', 15, { photos: 1 }, true],
  ['no_yes', 15, { visits: 1 }, false],
  ['yes_no', 15, { visits: 2 }, true],
  ['yes_no', 400, {}, false],
] as const)('after "%s" %i days ago, with %j', (decision, days, activity, expected) => {
  // Nine sessions would suffice for someone who has never answered; here they must change nothing.
  expect(isDue(decision, days * day, activity, 9)).toBe(expected);
});
