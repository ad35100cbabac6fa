/*
 * Sets the clock to a distance from the start of the stream and checks stage and time around the
 * points where the stage changes.
 */
import { calculateCountdown } from './calculateCountdown';

const start = Date.UTC(2028, 1, 14, 18);
const second = 1000;
const minute = 60 * second;
const hour = 60 * minute;

test.each([
  ['before the last hours', -12 * hour - second, 1, '00:00:00'],
  ['twelve hours before', -12 * hour, 1, '00:00:00'],
  ['a second later', -12 * hour + second, 2, '11:59:59'],
  ['at the start', 0, 2, '00:00:00'],
  ['ten minutes in', 10 * minute, 3, '00:10:00'],
  ['at its end', 30 * minute, 3, '00:30:00'],
  ['a second after its end', 30 * minute + second, 4, '00:00:00'],
])('%s', (_, since, stage, time) => {
  // `since` is negative before the start: at -12 hours plus a second, 11:59:59 is left, which is
  // stage 2.
  jest.spyOn(Date, 'now').mockReturnValue(start + since);
  const countdown = calculateCountdown();
  expect([countdown.stage, `${countdown.hour}:${countdown.minute}:${countdown.second}`]).toEqual([
    stage,
    time,
  ]);
});
