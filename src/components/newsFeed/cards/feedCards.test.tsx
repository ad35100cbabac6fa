/*
 * Renders the pop-ups on the app's store, asks for the personality card through the store's
 * function and changes the session flag underneath it.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { api } from '@/api/api';
import { getStoreState, providedStore } from '@/store/store';
import { logIn } from '@/store/testMember';
import { FeedOverPopUpsComp } from './FeedOverPopUpsComp';

test('a card goes once what it asks for is done, but not before it has been seen', () => {
  // The log call is answered here, so the test needs no server.
  jest.spyOn(api.log.post, 'LogsPopups').mockResolvedValue(true);
  const ask = () =>
    act(() => getStoreState().functions.createFeedOverPopUp?.('personality_questions'));
  const card = () => screen.queryByTestId('feed_over_popup_personality_questions_button');
  logIn(1001, { has_personality_report: 0 });
  render(
    <Provider store={providedStore}>
      <FeedOverPopUpsComp />
    </Provider>,
  );
  ask();
  expect(card()).toBeOnTheScreen();
  act(() => void logIn(1001, { has_personality_report: 1 }));
  expect(card()).toBeNull();
  // The flag is already 1 now: a card asked for afterwards still shows.
  ask();
  expect(card()).toBeOnTheScreen();
});
