/*
 * Runs the rating questions against the real store and dialog queue, with navigation, the review
 * request and the store page mocked. Fake timers stand in for the pause before the first question,
 * and two helpers read and answer the current dialog.
 */
import { clearDialogs, currentDialog, removeDialog } from '@/platform/screen/dialogQueue';
import { store } from '@/store/store';
import { logIn, logOut } from '@/store/testMember';
import { RateUsPopUpDecisionMaking, RateUsPopupsResult } from './RateUsPopUpHelpers';

// The web dialogs are used because the helpers below find the questions in the dialog queue. Jest
// hoists these mocks above the imports.
jest.mock('@/platform/screen/dialogs', () => jest.requireActual('@/platform/screen/dialogs.web'));
jest.mock('@/navigation/NavigationFunctions');
jest.mock('@/platform/services/storeReview', () => ({ askForReview: jest.fn(async () => {}) }));
jest.mock('@/member/openStore', () => ({ openStore: jest.fn(async () => {}) }));

const { askForReview } = jest.requireMock('@/platform/services/storeReview');
const { openStore } = jest.requireMock('@/member/openStore');

const title = () => {
  const dialog = currentDialog();
  return dialog?.kind === 'alert' ? dialog.title : undefined;
};
/**
 * Button 0 is no and 1 is yes. The dialog leaves the queue before its button is pressed, so a
 * follow-up question becomes the current one.
 */
const answer = (button: 0 | 1) => {
  const dialog = currentDialog();
  if (dialog?.kind !== 'alert') throw new Error('Nothing was asked');
  removeDialog(dialog.id);
  dialog.buttons[button]?.onPress?.();
};

beforeEach(() => {
  jest.useFakeTimers();
  store.dispatch({ type: 'RehydratePersistedStore', object: {} });
  // Three launches are enough to make a member due who has never answered.
  store.dispatch({
    type: 'ChangePersistedValue',
    object: [{ key: 'sessionLaunch', value: { sessionLaunchCount: 3, lastSessionLaunchTime: 1 } }],
  });
  logIn(1001);
});
afterEach(() => {
  clearDialogs();
  jest.useRealTimers();
});

test('who is due is asked once, and a question that waits goes with a logout', async () => {
  // The timer started for 1001 finds 1002 logged in and asks nothing.
  await RateUsPopUpDecisionMaking();
  logOut();
  logIn(1002);
  jest.advanceTimersByTime(3000);
  expect(currentDialog()).toBeUndefined();

  await RateUsPopUpDecisionMaking();
  // The first call has marked the question as open, so this one returns early.
  await RateUsPopUpDecisionMaking();
  jest.advanceTimersByTime(3000);
  expect(title()).toBe('Fikriniz Bizim İçin Değerli');
  answer(0);
  expect(title()).toBe('Beğenmemenize Üzüldük');
  answer(0);
  expect(currentDialog()).toBeUndefined();
  expect(store.getState().persistedRate.rateUsDecision).toBe('no_no');

  // An answer given just now rules out another question, despite the three launches.
  await RateUsPopUpDecisionMaking();
  jest.advanceTimersByTime(3000);
  expect(currentDialog()).toBeUndefined();
});

test('three ratings are asked for inside the app, the fourth on its page in the store', () => {
  // The count goes 0, 1, 2 and then stands at 3, so the fourth call goes to the store page. The
  // mocks are reached before the first await, so the test needs none.
  for (let time = 0; time < 4; time += 1) RateUsPopupsResult('yes_yes');
  expect(askForReview).toHaveBeenCalledTimes(3);
  expect(openStore).toHaveBeenCalledTimes(1);
  expect(store.getState().persistedRate.inAppShownCount).toBe(3);
});
