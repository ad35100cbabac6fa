/*
 * Gives each list an answer full of damaged records and checks that the screen still reads well. A
 * real entry is taken from the backend, `oddEntries` makes the spoiled copies, a rule serves them,
 * and `readDown` gathers the texts while scrolling. Reaching the whole entry at the end proves
 * that none before it stopped the list.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { withFaults } from '../../src/api/testFaults';
import { isInside } from './doors';
import { eventually, openRoute, road } from './harness';

/**
 * What JavaScript writes when a missing value or a bare object gets into a text.
 */
const unreadable = /undefined|null|NaN|\[object/;

/** Every list that the server fills, with the call that brings it. */
const lists: [path: string, screen: string, tab?: string][] = [
  ['search/matches', 'Match'],
  ['me/visits/by_them', 'Visits', 'byThem'],
  ['me/visits', 'Visits', 'byMe'],
  ['me/favorites', 'Favorite', 'myFavorites'],
  ['me/favorites/by_them', 'Favorite', 'favoriteBy'],
  ['me/winks/by_them', 'Wink', 'incomingWinks'],
  ['me/winks', 'Wink', 'sentWinks'],
  ['me/matches/notinterested', 'NotInterested'],
  ['me/blocks', 'Blocked'],
  ['search', 'Search'],
  ['me/conversations', 'Message', 'received'],
  ['swipe/received', 'SwipeMatches'],
  ['swipe/matches', 'SwipeMatchesMutual'],
  ['me/notifications', 'Notifications'],
  ['search/home_page', 'Home'],
  ['news_feed', 'Home'],
];

const idNames = ['user_id', 'conversation_id', 'notifications_id', 'news_feed_id'];

/** The entry with each fault, and behind them a whole one that ends the list. */
function oddEntries(entry: object, lastName: string) {
  const odd = [...withFaults(entry)].map(({ record }) => record);
  // Works on the JSON text, so names nested deeper are replaced too and the entry itself stays
  // untouched.
  const last = JSON.parse(JSON.stringify(entry).replace(/"name":"[^"]*"/, `"name":"${lastName}"`));
  return [null, '', [], {}, ...odd, last].map((record, index) => {
    if (typeof record !== 'object' || record === null || Array.isArray(record)) return record;
    // An id that a fault has turned into something else is left as it is, or the fault would be
    // mended here.
    const ids = idNames.filter((name) => typeof (record as never)[name] === 'number');
    // Ids fall from 90000, so index 9 gets 89991. Equal ones could be taken for the same entry and
    // dropped.
    return { ...record, ...Object.fromEntries(ids.map((name) => [name, 90_000 - index])) };
  });
}

/** All that can be read, by eye or by ear, on the way down to the last entry. */
function readDown(page: Page) {
  return page.evaluate(async () => {
    const texts = new Set<string>();
    // The tallest visible scroll area is taken for the list. Without one nothing is read, and the
    // caller tries again.
    const area = [...document.querySelectorAll('*')]
      .filter((element) => element.checkVisibility() && !element.closest('[inert]'))
      .filter((element) => /auto|scroll/.test(getComputedStyle(element).overflowY))
      .sort((one, other) => other.scrollHeight - one.scrollHeight)[0];
    // Beginning at -1 lets the first round run at the very top. It ends when scrolling no longer
    // moves anything.
    for (let top = -1; area && area.scrollTop !== top; ) {
      for (const element of document.querySelectorAll('[dir=auto], [aria-label]'))
        texts.add(element.getAttribute('aria-label') ?? element.textContent ?? '');
      top = area.scrollTop;
      // Moves by less than the height, 480 of 600, so that rows at the edge are met twice and not
      // missed.
      area.scrollTop += area.clientHeight * 0.8;
      await new Promise((resolve) => setTimeout(resolve, 50));
    }
    return [...texts];
  });
}

road('no record of a list keeps the others from being read', async ({ backend, open }) => {
  const page = await open({ member: 1001 });
  await isInside(page);
  const elif = await backend.as(1001);
  // Only the feed asks for it.
  const feedPointer = `get_news_feed_core_pointer=${encodeURIComponent(
    await backend.pointer('news_feed', 1001, 0),
  )}`;
  const { items: members } = await elif('GET', 'search/matches');
  for (const [path, screen, tab] of lists) {
    const lastName = `Son ${path}`;
    const { items, data } = await elif('GET', `${path}?${feedPointer}`);
    // A list that is empty for this member borrows a record from the matches.
    const [entry = members[0]] = items;
    assert.ok(entry, path);
    const body = {
      result_code: 1,
      items: oddEntries(entry, lastName),
      data: { ...data, next_page_pointer: '' },
    };
    await backend.rule({ method: 'GET', path, times: 2, reply: { status: 200, body } });
    // Home loads its lists when the app starts.
    if (screen === 'Home') await page.reload();
    await openRoute(page, 'App', { screen, params: { tab } });
    const texts = await eventually(
      () => readDown(page),
      (read) => read.some((text) => text.includes(lastName)),
    );
    // Compared with an empty list, so that a failure names the bad texts along with the path.
    assert.deepEqual(
      texts.filter((text) => unreadable.test(text)),
      [],
      path,
    );
  }
});
