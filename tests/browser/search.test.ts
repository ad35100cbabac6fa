/*
 * Checks the search screen by the requests that it makes: which filters are saved, which searches
 * run, and with what order and page. The tests open the search over the inbox or directly, act on
 * the panels, and then wait until the backend's log holds an expected number of calls. These
 * counts build on one another, and the search that opening the screen sets off is the first of
 * them. Criteria are compared as the raw strings that were sent, so their order and the type of
 * their values matter.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { button } from './hands';
import { eventually, openRoute, road, type Steering, type Walk } from './harness';

const rows = (page: Page) =>
  page.getByTestId('search_list_scroll_area').getByTestId('listing_item_button');
/** Over the inbox, to go back to. */
const openSearch = async (open: Walk['open']) => {
  // The inbox has to be there before the search is put over it, or the back button would have
  // nothing to return to.
  const page = await open({ member: 1001, path: '/messages' });
  await page.getByTestId('messages_list_scroll_area').waitFor();
  await openRoute(page, 'App', { screen: 'Search' });
  // A visible row means that the first search was answered, so the log starts with one search in
  // the tests that use this.
  await rows(page).first().waitFor();
  return page;
};
/**
 * Each click starts when the one before it has finished, because every step of the chain hangs on
 * the previous promise. Clicking all at once would reach for buttons that an earlier click has yet
 * to bring up.
 */
const press = (page: Page, ...ids: string[]) =>
  ids.reduce((before, id) => before.then(() => page.getByTestId(id).click()), Promise.resolve());

/**
 * Bodies without criteria are left out, so the counts below are of real saves. The criteria stay a
 * string, which keeps their order comparable.
 */
const savedFilters = async (backend: Steering) =>
  (await backend.log(/PUT \S*search\/filters/))
    .map(({ body }) => JSON.parse(body).selected_search_array_json)
    .filter((criteria) => criteria !== undefined);
/**
 * The question mark in the pattern keeps out calls to filters and records, which share the
 * beginning of the path.
 */
const searches = async (backend: Steering) =>
  (await backend.log(/GET \S*\/search(\/name|\/word)?\?/)).map(({ url }) => {
    // The base is there for parsing alone, since a logged address without a host can't be read by
    // URL.
    const { pathname, searchParams } = new URL(url, 'http://server');
    const asked = Object.fromEntries(searchParams);
    return { kind: pathname.split('v10.2/')[1], ...asked };
  });

road('filters are sent as they were chosen, one after another', async ({ backend, open }) => {
  const page = await openSearch(open);
  await button(page, 'Filtre').click();
  // Called without ids, this presses just the save button.
  const save = (...ids: string[]) => press(page, ...ids, 'search_detail_action');
  // Waits for exactly this number of saves and gives the newest. One save too many fails the test
  // as well.
  const written = async (count: number) =>
    (
      await eventually(
        () => savedFilters(backend),
        ({ length }) => length === count,
      )
    ).at(-1);
  // The value may also be written elsewhere on the page, so the last match is taken.
  const pick = async (title: string, value: string) => {
    await page.getByTestId(title).click();
    await page.getByText(value, { exact: true }).last().click();
  };

  await page.getByTestId('basic_information-maritalstatus').click();
  // The digit in the pattern leaves out the answer -1, which stands for no restriction and is
  // tried further below.
  const [first = '', second = ''] = await page
    .getByTestId(/^search_answer_[0-9]/)
    .evaluateAll((answers) => answers.map((answer) => answer.getAttribute('data-testid') ?? ''));
  // Holds the first save for 1.5 seconds, so that the age is chosen before it is answered.
  await backend.rule({ method: 'PUT', path: 'search/filters', delay_ms: 1500 });
  // Clicked in reverse, to show that the order of choosing is sent and not the order on the page.
  await save(second, first);
  const chosen = [second, first]
    .map((id) => id.replace('search_answer_', ''))
    .map((value) => `{"field_name":"maritalstatus","value":"${value}","type":"static"}`)
    .join();
  assert.equal(await written(1), `[${chosen}]`);

  // The next filter is chosen while that one is still being saved.
  await press(page, 'search_detail_back', 'basic_information-age');
  await pick('picker_title_minimum', '30');
  await save();
  // The minimum was picked and the maximum left alone, so 30 goes out with the 99 that was already
  // there.
  const age = '{"field_name":"age","min_value":"30","max_value":"99","type":"range"}';
  // The second save carries the first filter too, although it was chosen before that one had been
  // confirmed.
  assert.equal(await written(2), `[${chosen},${age}]`);

  await press(page, 'basic_information-maritalstatus');
  await save('search_answer_-1');
  const any = '{"field_name":"maritalstatus","value":"-1","type":"static"}';
  // Choosing -1 removes both earlier values of the same field and puts the new one at the end,
  // behind the age.
  assert.equal(await written(3), `[${age},${any}]`);

  // Matches the switch while it is on, so waiting for it is the assertion.
  const on = (name: string) =>
    page.getByTestId(`search_switch_${name}`).and(page.getByRole('switch', { checked: true }));
  await backend.rule({ method: 'PUT', path: 'search/filters', delay_ms: 1500 });
  await press(page, 'search_switch_show_matches', 'search_switch_show_users_with_pictures');
  const flipped = '{"field_name":"show_matches","value":"1"}';
  // Two quick flips make saves four and five. The fifth must hold both, or the later flip would
  // have undone the earlier one.
  assert.equal(
    await written(5),
    `[${age},${any},${flipped},{"field_name":"show_users_with_pictures","value":"1"}]`,
  );
  await page.reload();
  await openRoute(page, 'App', { screen: 'Search' });
  await rows(page).first().waitFor();
  await button(page, 'Filtre').click();
  await on('show_matches').waitFor();
  await on('show_users_with_pictures').waitFor();

  await press(page, 'search_clear_filter');
  // Detached means here that no switch matches as checked any longer; the switch itself may well
  // stay on the page.
  await on('show_matches').waitFor({ state: 'detached' });
  const [reset] = await backend.log(/search\/filters\/reset/);
  assert.match(reset?.url ?? '', /reset$/);

  // What can't be saved stays open as it was chosen.
  await press(page, 'basic_information-havechildren');
  const radio = page.getByTestId(/^search_answer_[0-9]/).first();
  await radio.click();
  await backend.rule({ method: 'PUT', path: 'search/filters', refuse: {} });
  await press(page, 'search_detail_action');
  await page.getByRole('alertdialog').waitFor();
  await page.keyboard.press('Escape');
  await radio.and(page.getByRole('radio', { checked: true })).waitFor();
});

road('a search is repeated by its order, its pages and the way back', async ({ backend, open }) => {
  // One result to a page makes a second page exist.
  await backend.settings({ page_size: 1 });
  const page = await openSearch(open);
  await button(page, 'Filtre').click();
  await press(page, 'search_panel_tab_nameSearch');
  await page.getByTestId('search_name').fill('hm');
  await press(page, 'search_name_button');
  await page.getByRole('alertdialog').waitFor();
  await page.keyboard.press('Escape');
  // Two letters are too few: the alert comes and the log still holds the opening search alone.
  assert.equal((await searches(backend)).length, 1);

  await page.getByTestId('search_name').fill('hme');
  await press(page, 'search_name_button');
  const asked = (count: number) =>
    eventually(
      () => searches(backend),
      ({ length }) => length === count,
    );
  await asked(2);
  await rows(page).first().waitFor();
  await button(page, 'Sıralama').click();
  await press(page, 'tab_sorting_age');
  await asked(3);
  await rows(page).first().waitFor();
  await backend.rule({ method: 'GET', path: 'search/name', reply: { status: 500, body: {} } });
  // Asks for the second page, which fails as the fourth search. Trying again is the fifth and must
  // ask for page 2 once more.
  await openRoute(page, 'App', { screen: 'Search', params: { page: 2, isRefresh: true } });
  await press(page, 'search_load_failed_try_again');
  await asked(5);
  await rows(page).first().waitFor();
  await page.getByTestId('header_back_button').last().click();
  await page.getByTestId('messages_list_scroll_area').waitFor();
  // Coming back keeps the name and the order by age but starts at page 1.
  await openRoute(page, 'App', { screen: 'Search' });
  await asked(6);
  await rows(page).first().waitFor();

  const criteria =
    '[{"field_name":"show_matches","value":0},{"field_name":"show_users_with_pictures","value":0},{"field_name":"show_online_users","value":0},{"field_name":"name","value":"hme"}]';
  const byName = { kind: 'search/name', selected_search_array_json: criteria };
  // The slice drops the opening search. The two equal entries for page 2 are the failure and its
  // repetition.
  assert.deepEqual((await searches(backend)).slice(1), [
    { ...byName, order_by_string: 'notmatter', page: '1' },
    { ...byName, order_by_string: 'age', page: '1' },
    { ...byName, order_by_string: 'age', page: '2' },
    { ...byName, order_by_string: 'age', page: '2' },
    { ...byName, order_by_string: 'age', page: '1' },
  ]);
  await button(page, 'Filtre').click();
  // A search by filters forgets the name and the chosen order: the criteria are empty and the
  // order is the default again.
  await press(page, 'search_filter_action');
  assert.deepEqual((await asked(7)).at(-1), {
    kind: 'search',
    selected_search_array_json: '[]',
    order_by_string: 'notmatter',
    page: '1',
  });
});

road('a saved search runs, and a double tap deletes only one', async ({ backend, open }) => {
  const elif = await backend.as(1001);
  const criteria = '[{"field_name":"show_matches","value":"1"}]';
  for (const search_record_name of ['İzmir', 'Bursa'])
    await elif('POST', 'search/records', { search_record_name, search_criteria_string: criteria });
  const page = await openSearch(open);
  await button(page, 'Kayıtlı Aramalar').click();
  await page.getByText('İzmir', { exact: true }).last().click();
  // The first search came from opening the screen, the second from the saved one, whose criteria
  // must go out unchanged.
  const [, run] = await eventually(
    () => searches(backend),
    ({ length }) => length === 2,
  );
  assert.equal(
    run && 'selected_search_array_json' in run && run.selected_search_array_json,
    criteria,
  );

  await button(page, 'Kayıtlı Aramalar').click();
  const deleted = page.getByTestId('saved_search_delete');
  // Once the first row is gone the next could move under the pointer, and the second click must
  // not delete that one too.
  await deleted.first().dblclick();
  await eventually(
    () => deleted.count(),
    (count) => count === 1,
  );
  await page.getByTestId('saved_search_run').getByText('Bursa').waitFor();
  assert.equal((await backend.log(/DELETE \S*search\/records/)).length, 1);
});

road('a search whose filters do not load is tried again', async ({ backend, open }) => {
  // The filters are also loaded by a PUT to this path, so dropping it makes the start of the
  // search fail.
  await backend.rule({ method: 'PUT', path: 'search/filters', drop: true });
  const page = await open({ member: 1001, path: '/search' });
  await page.getByTestId('search_load_failed').waitFor();
  // No search may run before the filters are known, as its results would ignore them.
  assert.deepEqual(await searches(backend), []);
  await press(page, 'search_load_failed_try_again');
  await rows(page).first().waitFor();
});
