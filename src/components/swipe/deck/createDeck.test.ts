/*
 * Drives a deck with the candidates request replaced by a mock, so that each test decides when and
 * how a request ends. A table of short scripts covers the order of loads, answers and decisions,
 * with real timers and promises that are settled by hand. Two further tests use fake timers, one
 * for the retries the deck makes by itself and one for the time a photo may hold up its person.
 */
import { Image } from 'expo-image';
import { api } from '@/api/api';
import { QuillhavenError } from '@/api/errors';
import { setMark } from '@/member/marks';
import { logIn, logOut } from '@/store/testMember';
import { createDeck, type DeckState, newDeck, shownCard } from './createDeck';

/**
 * The two ends of one pending request. Keeping them lets a script answer the second request before
 * the first.
 */
type Answer = { resolve: (items: object[]) => void; reject: (error: Error) => void };

/**
 * Immediates run after the promise callbacks that are already queued, so the awaits inside a load
 * are through before the next step begins.
 */
const settle = () => new Promise((resolve) => setImmediate(resolve));

/**
 * Steps: "first" and "more" load a batch, "back" is the member's return, "1: 5 6" answers the first request with
 * these members and "1!" fails it, "next 5" moves on from a member, "block 5" is done elsewhere, "close" is the
 * screen going, "leave" the member.
 * The last column is who is shown, or what is awaited or has failed, and how many requests there were.
 */
test.each([
  ['a batch', ['first', '1: 5 6'], '5', 1],
  ['the next one', ['first', '1: 5 6', 'next 5'], '6', 1],
  ['a decision is about the one who is shown', ['first', '1: 5 6', 'next 5', 'next 5'], '6', 1],
  ['the end asks for more', ['first', '1: 5', 'next 5'], 'more', 2],
  ['which go on', ['first', '1: 5', 'next 5', '2: 6 7'], '6', 2],
  ['or not', ['first', '1: 5', 'next 5', '2:'], 'nobody', 2],
  ['a failure stands in the place', ['first', '1: 5', 'next 5', '2!'], 'failed more', 2],
  ['until it is tried again', ['first', '1: 5', 'next 5', '2!', 'more', '3: 6'], '6', 3],
  ['an outdated batch changes nothing', ['first', 'first', '2: 6', '1: 5'], '6', 2],
  ['nor does its failure', ['first', 'first', '2: 6', '1!'], '6', 2],
  ['nor more of the old deck', ['first', '1: 5', 'next 5', 'first', '3: 7', '2: 6'], '7', 3],
  ['nobody is decided about unseen', ['first', '1: 5 6', 'first', 'next 5', '2: 5 6'], '5', 2],
  ['who is shown stays', ['first', '1: 5 6', 'next 5', 'back'], '6', 2],
  ['also when nothing comes', ['first', '1: 5 6', 'next 5', 'back', '2!'], '6', 2],
  ['others follow', ['first', '1: 5 6', 'next 5', 'back', '2: 6 7', 'next 6'], '7', 2],
  ['unless somebody else is first', ['first', '1: 5 6', 'next 5', 'back', '2: 7 6'], '7', 2],
  ['or nobody is left', ['first', '1: 5 6', 'back', '2:'], 'nobody', 2],
  ['who was decided about stays away', ['first', '1: 5 6', 'back', 'next 5', '2: 5 6'], '6', 2],
  ['nor does who was blocked elsewhere stay', ['first', '1: 8 6', 'block 8', 'back'], 'first', 2],
  ['also when nothing comes', ['first', '1: 8', 'block 8', 'back', '2!'], 'failed first', 2],
  ['without anybody it begins anew', ['first', '1!', 'back'], 'first', 2],
  ['nothing comes once the deck has gone', ['first', 'close', '1: 5', 'first'], 'first', 1],
  ['nor for a member who has left', ['first', 'leave', '1: 5'], 'first', 1],
])('%s', async (_name, steps, shown, requests) => {
  // A load compares the member at its start with the member at its answer. Somebody has to be
  // logged in for "leave" to make a difference.
  logIn();
  // In the order of asking: request 1 is at index 0, and the length is the number of requests
  // made.
  const answers: Answer[] = [];
  jest
    .spyOn(api.swipe.post, 'SwipeCandidates')
    .mockImplementation(
      () => new Promise((resolve, reject) => answers.push({ resolve, reject } as Answer)),
    );
  // A deck of its own for each row, so that no cards or load numbers carry over.
  const deck = createDeck();
  // Without an open screen `getItems` returns before it asks for anything. What is drawn doesn't
  // matter here, as the state is read at the end.
  const close = deck.open(() => {});
  for (const step of steps) {
    // "2: 6 7" gives the word "2:" and the ids 6 and 7; "2:" alone gives no ids and so answers
    // with an empty batch.
    const [word = '', ...ids] = step.split(' ');
    const members = ids.map((id) => ({ pointers: { user_id: Number(id) } }));
    // "2:" is parsed as 2 and finds index 1. A word without a number, such as "next", gives NaN
    // and therefore no answer.
    const answer = answers[Number.parseInt(word, 10) - 1];
    // The order counts: answers are told by their last character, and whatever no branch has
    // caught, "first" or "more", is a load.
    if (word.endsWith(':')) answer?.resolve(members);
    else if (word.endsWith('!')) answer?.reject(new Error('no connection'));
    else if (word === 'next') deck.nextSwipe({ UserId: Number(ids[0]) });
    else if (word === 'block') setMark('blocked', Number(ids[0]), true);
    else if (word === 'close') close();
    else if (word === 'leave') logOut();
    else if (word === 'back') void deck.askAnew();
    else void deck.getItems(word === 'more' ? 'more' : 'first');
    await settle();
  }
  const state = deck.state();
  const { awaited, failed } = state;
  // What is awaited comes before what has failed, and both before a card. After "1: 5", "next 5",
  // "2!" the failed batch is "more", which reads "failed more".
  const place = awaited ?? (failed && `failed ${failed.batch}`);
  expect(place ?? String(shownCard(state)?.UserId ?? 'nobody')).toBe(shown);
  expect(answers).toHaveLength(requests);
});

test('people who got lost on the way come by themselves', async () => {
  jest.useFakeTimers();
  logIn();
  // Status 0 stands for a request that got no answer, the case in which the deck repeats the load
  // after a while instead of waiting for the connection.
  const lost = new QuillhavenError({ status: 0, message: '' } as never);
  const load = jest.spyOn(api.swipe.post, 'SwipeCandidates');
  // The method may still be spied on from the rows above, so its calls are cleared before they are
  // counted.
  load.mockClear().mockRejectedValue(lost);
  const deck = createDeck();
  const close = deck.open(() => {});
  await deck.getItems();
  await jest.advanceTimersByTimeAsync(3_000);
  // The first load and one repetition. The failure is still set, so the screen keeps saying so
  // while the deck goes on trying.
  expect(load).toHaveBeenCalledTimes(2);
  expect(deck.state().failed).toBeDefined();
  load.mockResolvedValue([{ pointers: { user_id: 5 } }] as never);
  await jest.advanceTimersByTimeAsync(6_000);
  expect(shownCard(deck.state())?.UserId).toBe(5);
  close();
  // A minute after closing there is still no fourth request.
  await jest.advanceTimersByTimeAsync(60_000);
  expect(load).toHaveBeenCalledTimes(3);
  jest.useRealTimers();
});

test('a photo holds its person up for a moment only', async () => {
  jest.useFakeTimers();
  logIn();
  // This photo never finishes loading, so nothing but the deck's own limit of 800 milliseconds can
  // let the person appear.
  jest.spyOn(Image, 'prefetch').mockReturnValue(new Promise(() => {}));
  const person = { pointers: { user_id: 5 }, pictures: [{ picture_id: 1, url: '/5.jpg' }] };
  jest.spyOn(api.swipe.post, 'SwipeCandidates').mockResolvedValue([person] as never);
  const draw = jest.fn<void, [DeckState]>();
  const deck = createDeck();
  deck.open(draw);
  // Opening draws once at once; that call isn't to be counted.
  draw.mockClear();
  void deck.getItems();
  await jest.advanceTimersByTimeAsync(500);
  // After 500 milliseconds only the waiting state has been drawn. After 1000 the limit has passed
  // and the card is there.
  expect(draw).toHaveBeenCalledTimes(1);
  await jest.advanceTimersByTimeAsync(500);
  expect(shownCard(draw.mock.lastCall?.[0] ?? newDeck)?.UserId).toBe(5);
  jest.useRealTimers();
});
