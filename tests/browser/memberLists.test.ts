/*
 * Walks through the app's member lists in a browser: failing and retrying, switching tabs, paging,
 * and taking members out. A road bends the backend with settings or a rule first and opens the
 * screen after that, because the request goes out on opening. It then compares two sides: the rows
 * that the visible list shows and the requests that the backend logged. Changes on the screen come
 * late, so most checks poll through `eventually` instead of looking once.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { press } from './hands';
import { eventually, openRoute, road, type Walk } from './harness';

const openInbox = async (open: Walk['open']) => {
  const page = await open({ member: 1001, path: '/messages' });
  await page.getByTestId('messages_list_scroll_area').waitFor();
  return page;
};

/**
 * Filtered by visibility, so that a list which is in the page but hidden adds no rows to the
 * counts below.
 */
const list = (page: Page) => page.getByTestId('members_list_scroll_area').filter({ visible: true });
const rows = (page: Page) => list(page).getByTestId('listing_item_button');
const openList = (page: Page, screen: string, params = {}) =>
  openRoute(page, 'App', { screen, params });

/**
 * A screen stands here twice when its two tabs ask different paths. The path is what the rule
 * bends, the tab is what the route gets.
 */
const lists: [screen: string, tab: string, path: string][] = [
  ['Match', 'matches', 'search/matches'],
  ['Visits', 'byThem', 'me/visits/by_them'],
  ['Visits', 'byMe', 'me/visits'],
  ['Favorite', 'myFavorites', 'me/favorites'],
  ['Favorite', 'favoriteBy', 'me/favorites/by_them'],
  ['Wink', 'incomingWinks', 'me/winks/by_them'],
  ['Wink', 'sentWinks', 'me/winks'],
  ['NotInterested', 'notinterested', 'me/matches/notinterested'],
  ['Blocked', 'blocked', 'me/blocks'],
];

road('each list fails, is tried again, and shows nobody, one or 500', async ({ backend, open }) => {
  const page = await openInbox(open);
  const elif = await backend.as(1001);
  const { items, data } = await elif('GET', 'search/matches');
  const [member] = items;
  // The copies get the ids 5000 to 5499. With one id for all of them they would count as the same
  // member and fall together into one row.
  const many = Array.from({ length: 500 }, (_, index) => ({ ...member, user_id: 5000 + index }));
  for (const [screen, tab, path] of lists) {
    const call = { method: 'GET', path };
    // The rule has to stand before the list opens, or the first request would get the ordinary
    // answer.
    await backend.rule({ ...call, reply: { status: 500, body: {} } });
    await openList(page, screen, { tab });
    await page.getByTestId('members_load_failed').waitFor();
    // Set between the failure and the click, so that the second try meets an empty list.
    await backend.rule({ ...call, empty: true });
    await page.getByTestId('members_load_failed_try_again').click();
    await page.getByTestId('member_list_empty').waitFor();
    for (const shown of [[member], many]) {
      const body = { result_code: 1, items: shown, data };
      await backend.rule({ ...call, reply: { status: 200, body } });
      await openList(page, screen, { tab });
      // One member gives exactly one row. Of 500, between 5 and 59 rows may be in the page: the
      // list draws a part of them, not all.
      await eventually(
        () => rows(page).count(),
        (count) => (shown.length === 1 ? count === 1 : count > 4 && count < 60),
      );
    }
    // Goes back to the inbox before the next list, so that its checks can't be met by what the
    // last one left on the screen.
    await page.keyboard.press('Escape');
    await page.getByTestId('messages_list_scroll_area').waitFor();
  }
});

road('the answer for another tab is dropped, and news show when asked for', async (walk) => {
  const { backend, open } = walk;
  await backend.settings({ page_size: 100 });
  const page = await openInbox(open);
  // Holds the first tab's answer back for 1.5 seconds, long enough for the second tab to be chosen
  // and filled before it comes.
  await backend.rule({ method: 'GET', path: 'me/visits/by_them', delay_ms: 1500 });
  await openList(page, 'Visits');
  await page.getByRole('tab', { name: 'Ziyaret Ettiklerim' }).click();
  await rows(page).first().waitFor();
  const names = await rows(page).allInnerTexts();
  await page.getByRole('tab', { name: 'Ziyaret Ettiklerim', selected: true }).waitFor();
  const late = () => backend.log(/GET \S*me\/visits\/by_them/);
  // A status above 0 means that the delayed request has been answered. Comparing the rows sooner
  // would prove nothing, as the late answer could still come.
  await eventually(late, ([first]) => first !== undefined && first.status > 0);
  assert.deepEqual(await rows(page).allInnerTexts(), names);

  await page.getByRole('tab', { name: 'Ziyaretçiler' }).click();
  await page.getByRole('tab', { name: 'Ziyaretçiler', selected: true }).waitFor();
  await rows(page).first().waitFor();
  await backend.happen(1001, 'visit', { from_user_id: 1020 });
  // Taken after the new visit and before the list is opened again, as the base for the two counts
  // below.
  const { length } = await late();
  const name = String((await backend.member(1020)).name);
  await openList(page, 'Visits', { tab: 'byThem', page: 1 });
  await rows(page).filter({ hasText: name }).waitFor();

  // Back from a profile the list stands as it was, and asks for nothing.
  await rows(page).first().click();
  await page.getByTestId('profile_screen').waitFor();
  await page.keyboard.press('Escape');
  await rows(page).first().waitFor();
  // The one request more comes from opening the tab with `page: 1`. Going to the profile and back
  // adds none.
  assert.equal((await late()).length, length + 1);

  const seen = page.getByRole('button', { name: 'Görüldü Yap' });
  // Two quick clicks must still send a single PUT, which is counted below. The list is then asked
  // for once more, hence `length + 2`.
  await seen.dblclick();
  await seen.waitFor({ state: 'detached' });
  await eventually(
    () => late(),
    (asked) => asked.length === length + 2,
  );
  assert.equal((await backend.log(/PUT \S*me\/visits\/seen/)).length, 1);
  await eventually(
    () => page.getByText('YENİ', { exact: true }).count(),
    (marks) => marks === 0,
  );
});

road('a page far behind the last one leads to the first at once', async ({ backend, open }) => {
  const page = await open({ member: 1001, path: '/visits/byMe/99999999999999' });
  await rows(page).first().waitFor();
  const asked = await backend.log(/GET \S*me\/visits\?/);
  // The page asked for, the one before it, then straight to page 1: three requests, not a walk
  // down through all the numbers between.
  assert.deepEqual(
    asked.map(({ url }) => new URL(url, backend.url).searchParams.get('page')),
    ['99999999999999', '99999999999998', '1'],
  );
  await openRoute(page, 'App', { screen: 'Search', params: { page: 30 } });
  await page.getByTestId('search_list_scroll_area').waitFor();
  // From page 30 the search also settles after three requests, and its filters are stored once,
  // not again with each page tried.
  assert.equal((await backend.log(/GET \S*\/search\?/)).length, 3);
  assert.equal((await backend.log(/PUT \S*search\/filters/)).length, 1);
});

road('the only one of a page loses the star, and the page before opens', async (walk) => {
  const { backend, open } = walk;
  // With one member to a page, taking the star from the member on page 2 leaves that page empty.
  await backend.settings({ page_size: 1 });
  const page = await openInbox(open);
  await openList(page, 'Favorite');
  await rows(page).first().waitFor();
  const [first = ''] = await rows(page).allInnerTexts();
  await list(page).getByTestId('pagination_button_next_page_with_text').click();
  await list(page).getByTestId('pagination_button_previous_page_with_text').waitFor();
  await rows(page).first().click();
  await press(page, 'favorite_015');
  // Page 1 was asked for when the list opened. The second request for it shows that the list left
  // its emptied page while the profile was still on top.
  await eventually(
    () => backend.log(/GET \S*me\/favorites\?page=1$/),
    ({ length }) => length === 2,
  );
  await page.keyboard.press('Escape');
  await eventually(
    () => rows(page).allInnerTexts(),
    (shown) => shown.length === 1 && shown[0] === first,
  );
});

road('who is twice in an answer stands once in the list', async ({ backend, open }) => {
  const page = await openInbox(open);
  const elif = await backend.as(1001);
  const body = await elif('GET', 'me/visits');
  const [first, second, third] = body.items;
  /** The rows' places and texts, for an answer with these members. */
  const shownFor = async (...items: (typeof first)[]) => {
    // Keeps the rest of the real answer and swaps the items alone.
    const reply = { status: 200, body: { ...body, items } };
    await backend.rule({ method: 'GET', path: 'me/visits', reply });
    await openList(page, 'Visits', { tab: 'byMe' });
    await rows(page).first().waitFor();
    const shown = await eventually(
      () =>
        rows(page).evaluateAll((all) =>
          all.map((row) => `${Math.round(row.getBoundingClientRect().top)} ${row.textContent}`),
        ),
      ({ length }) => length === 3,
    );
    await page.keyboard.press('Escape');
    // Sorted, because the order of the elements in the page need not be their order on the screen.
    // The place is part of the text, so a moved row still shows.
    return shown.sort();
  };
  const once = await shownFor(first, second, third);
  // 1, 2, 1, 3, 2 must look like 1, 2, 3: the first mention keeps its place and later ones leave
  // no gap.
  assert.deepEqual(await shownFor(first, second, first, third, second), once);
});

road('the last one of a page leaves, and the page before opens', async ({ backend, open }) => {
  await backend.settings({ page_size: 1 });
  const elif = await backend.as(1001);
  const get_profile_pointer = await backend.pointer('get_profile', 1001, 1002);
  // Adds an entry to the blocked members, as the road needs a second page there to go to.
  await elif('POST', 'me/blocks', { get_profile_pointer });
  const page = await openInbox(open);
  // The pattern is the request that takes a member off that list. The digit after `me/matches/`
  // keeps other paths below it out of the count.
  for (const [screen, path] of [
    ['Blocked', /DELETE \S*me\/blocks/],
    ['NotInterested', /PUT \S*me\/matches\/\d/],
  ] as const) {
    await openList(page, screen);
    await rows(page).first().waitFor();
    const [first] = await rows(page).allInnerTexts();
    await list(page).getByTestId('pagination_button_next_page_with_text').click();
    await list(page).getByTestId('pagination_button_previous_page_with_text').waitFor();
    await list(page).getByTestId('listing_approve_button').click();
    await page.getByRole('button', { name: 'Evet' }).click();
    await page.getByRole('button', { name: 'Tamam' }).click();
    // The row of page 2 is gone, so the one left must be the row that was read on page 1.
    await eventually(
      () => rows(page).allInnerTexts(),
      (shown) => shown.length === 1 && shown[0] === first,
    );
    assert.equal((await backend.log(path)).length, 1);
  }
});
