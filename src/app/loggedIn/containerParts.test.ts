/*
 * Drives the toggle with fake timers and records the last parts and tab bar place it handed out.
 * The platform is switched per test, because iOS slides for 300 ms and Android settles at once.
 */
import { allParts, createPartsToggle } from './containerParts';

/**
 * Jest lifts the mock above this line and lets its factory use outer variables only if their names
 * start with "mock".
 */
let mockIsIOS = true;
jest.mock('@/platform/platform', () => ({
  ...jest.requireActual('@/platform/platform'),
  // Read at each call, so start can change the platform after the module has loaded.
  isIOS: () => mockIsIOS,
}));
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

function start(on: 'ios' | 'android') {
  mockIsIOS = on === 'ios';
  const drawn = { parts: allParts, place: 0 };
  const { toggle } = createPartsToggle(
    (parts) => {
      drawn.parts = parts;
    },
    (place) => {
      drawn.place = place;
    },
  );
  return { drawn, toggle };
}

// The place is minus the tab bar's height of 60 wherever the bar goes. Keeping insets matters only
// for a hidden side: hideTop has its bottom inset either way.
test.each([
  { mode: 'hideBoth', keep: false, tabBar: false, topInset: false, bottomInset: false, place: -60 },
  { mode: 'hideBoth', keep: true, tabBar: false, topInset: true, bottomInset: true, place: -60 },
  { mode: 'hideTop', keep: false, tabBar: true, topInset: false, bottomInset: true, place: 0 },
  {
    mode: 'hideBottom',
    keep: false,
    tabBar: false,
    topInset: true,
    bottomInset: false,
    place: -60,
  },
] as const)('$mode with insets kept: $keep', ({ mode, keep, place, ...parts }) => {
  const { drawn, toggle } = start('ios');
  toggle(mode, keep);
  // The bar is already told to slide, but nothing disappears yet: what is drawn is the old parts
  // joined with the new.
  expect(drawn).toEqual({ parts: allParts, place });
  jest.advanceTimersByTime(300);
  expect(drawn).toEqual({ parts, place });
  toggle('showBoth', false);
  // What comes back needs no wait, so the clock isn't moved here.
  expect(drawn).toEqual({ parts: allParts, place: 0 });
});

test('a hiding that is overtaken by "showBoth" leaves the tab bar where it is', () => {
  const { drawn, toggle } = start('ios');
  toggle('hideBoth', false);
  // 200 of the 300 ms have passed, so the hiding is still pending. The next toggle must cancel its
  // timer, or the parts would vanish 100 ms later.
  jest.advanceTimersByTime(200);
  toggle('showBoth');
  jest.advanceTimersByTime(1000);
  expect(drawn).toEqual({ parts: allParts, place: 0 });
});

test('a screen that shows all and then hides the top never gets the top inset back between', () => {
  const { drawn, toggle } = start('android');
  // The duration is 0 here, so each toggle settles within its own call.
  toggle('hideTop', false);
  const withoutTop = { ...allParts, topInset: false };
  expect(drawn.parts).toEqual(withoutTop);
  toggle('showBoth', false);
  toggle('hideTop', false);
  expect(drawn.parts).toEqual(withoutTop);
});
