/*
 * Checks that work begun by one member stops when another logs in before the server has answered.
 * Each test holds back an answer through a promise it resolves by hand, starts an action as member
 * 1001, switches to 1002 and only then lets the answer arrive. What counts is what did not happen
 * afterwards: no further request, no further message.
 */
import { act, renderHook } from '@testing-library/react-native';
import { api } from '@/api/api';
import { useSharing } from '@/components/newsFeed/composer/useSharing';
import { askToRemoveFromMatches } from '@/components/profile/head/removeFromMatches';
import type { UserObject } from '@/components/profile/record/UserModels';
import { createFilters } from '@/components/search/createFilters';
import { createSuperlike } from '@/components/swipe/superlike/createSuperlike';
import * as dialogs from '@/platform/screen/dialogs';
import { logIn, logOut } from '@/store/testMember';
import { useMark } from './marks';

/** Elif leaves, and Mehmet comes in on the same phone. */
const changeHands = () => {
  logOut();
  logIn(1002);
};
beforeEach(() => logIn(1001));

test('a like that was taken back before its answer is not taken back by the next member', async () => {
  // Collects the resolvers, so a request stays open until the test calls its entry.
  const answers: (() => void)[] = [];
  const tell = jest.fn(() => new Promise<void>((resolve) => answers.push(resolve)));
  const { result } = renderHook(() => useMark('like', 5, false, tell));
  act(() => result.current.toggle());
  // The second toggle finds a request under way and only changes the mark; the loop in `send`
  // would pass the new value on after the first answer.
  act(() => result.current.toggle());
  act(changeHands);
  await act(async () => answers[0]?.());
  // One call, with true: the pending false was dropped because the member had changed.
  expect(tell.mock.calls).toEqual([[true]]);
});

test('a post that waits for the feed is not posted by the next member', async () => {
  let answer = () => {};
  const isAnswered = new Promise<void>((resolve) => {
    answer = resolve;
  });
  // Sharing waits for this feed, which arrives only after the change of members.
  const feed = isAnswered.then(() => ({ items: [] }) as never);
  jest.spyOn(api.newsFeeds.get, 'NewsFeed').mockReturnValue(feed);
  const post = jest.spyOn(api.newsFeeds.post, 'MeNewsFeed').mockResolvedValue(true);
  const { result } = renderHook(useSharing);
  act(() => void result.current.share('Merhaba'));
  act(changeHands);
  await act(async () => answer());
  expect(post).not.toHaveBeenCalled();
});

test('what a member has ended is not told to the next one', async () => {
  let answer = () => {};
  const isAnswered = new Promise<true>((resolve) => {
    answer = () => resolve(true);
  });
  jest.spyOn(api.match.delete, 'MeMatches').mockReturnValue(isAnswered);
  const alert = jest.spyOn(dialogs, 'showAlert').mockImplementation();
  askToRemoveFromMatches(1002);
  // Presses the second button of the question, which starts the removal; the first alert call
  // holds that question.
  alert.mock.calls[0]?.[0].buttons[1]?.onPress?.();
  changeHands();
  await act(async () => answer());
  // The one call is the question itself. A message about the finished removal would be the second.
  expect(alert).toHaveBeenCalledTimes(1);
});

test('filters that wait for their turn do not become those of the next member', async () => {
  const answers: (() => void)[] = [];
  const form = { last_search_json: '[]', main_checkboxes: [], detailed_search: [] };
  const save = jest
    .spyOn(api.search.put, 'SearchFilters')
    .mockImplementation(() => new Promise((resolve) => answers.push(() => resolve(form as never))));
  const filters = createFilters(() => {});
  const criteria = (filterParameters: never[]) => ({ filterParameters }) as never;
  // Two saves in a row: the first goes out, the second waits for its answer.
  await act(async () => {
    void filters.save(criteria([]));
    void filters.save(criteria([]));
  });
  changeHands();
  await act(async () => answers[0]?.());
  // The first answer would free the way for the second save, so a count of 2 would mean it went
  // out under the next member.
  expect(save).toHaveBeenCalledTimes(1);
});

test('the note of a super like is not written in the name of the next member', async () => {
  let answer = () => {};
  const isSpent = new Promise<{ send_message_pointer: string }>((resolve) => {
    answer = () => resolve({ send_message_pointer: 'p' });
  });
  jest.spyOn(api.superlike.post, 'UseSuperlike').mockReturnValue(isSpent as never);
  const write = jest
    .spyOn(api.conversations.post, 'MeConversations')
    .mockResolvedValue(true as never);
  const superlike = createSuperlike({ UserId: 1003, Pointers: {} } as UserObject, () => {});
  // The note is set before sending, since it can be written only with the pointer that the spent
  // super like returns.
  superlike.write('Merhaba');
  const sending = superlike.send();
  changeHands();
  answer();
  // The super like was spent, yet `send` reports false because the note never went out.
  expect(await sending).toBe(false);
  expect(write).not.toHaveBeenCalled();
});
