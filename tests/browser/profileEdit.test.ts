/*
 * Walks through the page on which members edit their own profile, where every question opens in a
 * sheet. The cases in the table open a row, change the answer and save, and the backend's log then
 * tells what was sent. Further walks delay or refuse single calls to see that a late answer
 * neither touches another question nor loses a text. As the sheet lies over the page, a walk waits
 * until it is gone before it opens the next row.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { turnApp } from './hands';
import { askedOutside, eventually, openRoute, road, type Steering, takenIn } from './harness';

const openEdit = async (page: Page, params = {}) => {
  await openRoute(page, 'App', { screen: 'ProfileEdit', params });
  await page.getByTestId('profile_edit_about_area').waitFor();
};
const press = (page: Page, testId: string) => page.getByTestId(testId).click();
const row = (page: Page, name: string) => page.getByTestId(`profile_edit_row_${name}`);
const input = (page: Page, name: string) => page.getByTestId(`profile_edit_question_input_${name}`);
const save = (page: Page) => press(page, 'profile_edit_question_save');
/**
 * Passes at once when no dialog is there. After a press that closes the sheet it waits for the
 * sheet to go.
 */
const isClosed = (page: Page) => page.getByRole('dialog').waitFor({ state: 'detached' });
const turn = (page: Page, wheel: string, key: 'ArrowDown' | 'ArrowUp' = 'ArrowDown') =>
  page.getByTestId(wheel).press(key);
/**
 * Gives the bodies in the order of the calls, refused ones included. The end of the pattern keeps
 * out paths that go on after "me".
 */
const savedBodies = async (backend: Steering) =>
  (await backend.log(/PUT \S*\/me$/)).map(({ body }) => JSON.parse(body) as unknown);

/**
 * The last part is what profile_parameters must be in the request. Texts are expected as typed:
 * the first one keeps its outer spaces and its line break.
 */
const changes: [field: string, change: (page: Page) => Promise<unknown>, saved: object][] = [
  [
    'aboutyourself',
    (page) => input(page, 'aboutyourself').fill(' Kedileri severim.\nÇayı da. '),
    { aboutyourself: ' Kedileri severim.\nÇayı da. ' },
  ],
  [
    'last_school_name',
    (page) => input(page, 'last_school_name').fill('Ege Üniversitesi'),
    { last_school_name: 'Ege Üniversitesi' },
  ],
  [
    'liveswith',
    async (page) => {
      await press(page, 'profile_edit_answer_liveswith_2');
      // The switch doesn't save by itself. Its value travels in the same request as the answer.
      await press(page, 'reg_sub_question_switch_liveswith_hidden');
    },
    { liveswith: 2, liveswith_hidden: 1 },
  ],
  [
    'zodiac',
    (page) => turn(page, 'profile_edit_wheel_month'),
    { birthday_day: 12, birthday_month: 5, birthday_year: 1993 },
  ],
  ['height', (page) => turn(page, 'profile_edit_wheel_height'), { height: 159 }],
  [
    'location',
    async (page) => {
      // The country isn't touched, yet the request has to carry all three numbers. One step on the
      // wheel leads to city 35, and district 3501 comes from opening the next wheel and confirming
      // it.
      await press(page, 'profile_edit_place_city_id');
      await turn(page, 'wheel_picker_wheel');
      await press(page, 'profile_edit_question_select');
      // Nothing is chosen here: what the wheel shows counts.
      await press(page, 'profile_edit_place_district_id');
      await press(page, 'profile_edit_question_select');
    },
    { country_id: 792, city_id: 35, district_id: 3501 },
  ],
  [
    'languages',
    async (page) => {
      // Two presses, two effects: 4 is added, while 1 is missing from what is saved. The 2 was
      // chosen before and stays.
      await press(page, 'profile_edit_answer_languages_4');
      await press(page, 'profile_edit_answer_languages_1');
    },
    { languages: [2, 4] },
  ],
  [
    'hobbies',
    async (page) => {
      // The new hobby 2 goes to the end, behind 7, 11 and 28. The comparison is strict about
      // order, so sorting the list would fail here.
      await press(page, 'profile_edit_answer_hobbies_2');
      await press(page, 'profile_edit_answer_hobbies_1');
    },
    { hobbies: [7, 11, 28, 2] },
  ],
];

road('every kind of answer is saved as it was given, and others see it', async (walk) => {
  const { backend, open } = walk;
  const page = await open({ member: 1001 });
  await openEdit(page);
  for (const [field, change] of changes) {
    await row(page, field).click();
    // The save button shows that the question has been loaded. Before that there is nothing to
    // fill in or to turn.
    await page.getByTestId('profile_edit_question_save').waitFor();
    await change(page);
    await save(page);
    await isClosed(page);
  }
  // One request is expected for each case, in the order of the table. A second save of the same
  // answer, or a field too many, would show up here.
  assert.deepEqual(
    await savedBodies(backend),
    changes.map(([, , profile_parameters]) => ({ profile_parameters })),
  );
  await row(page, 'last_school_name').getByText('Ege Üniversitesi').waitFor();

  // The first number is the member who looks, the second the one who is looked at. The pointer for
  // 1002 is therefore used on a page opened by 1002.
  const pointer = encodeURIComponent(await backend.pointer('get_profile', 1002, 1001));
  const other = await open({ member: 1002, path: `/user/1001/${pointer}` });
  await other.getByText('Kedileri severim.').waitFor();
});

road(
  'what comes late concerns its own question alone, and nothing written is lost',
  async (walk) => {
    const { backend, open } = walk;
    const page = await open({ member: 1001 });
    await openEdit(page);
    const question = { method: 'GET', path: 'questions/registration/single' };
    await backend.rule({ ...question, delay_ms: 1_500 });
    // The wait is set up before the click, as an answer that came earlier would be missed. It is
    // awaited further down, when another question is open.
    const late = page.waitForResponse(/field_name=name/);
    await row(page, 'name').click();
    await page.getByTestId('profile_edit_question_loading').waitFor();
    // The sheet is closed while its question is still on the way, so the answer arrives when
    // nobody waits for it.
    await page.keyboard.press('Escape');
    await isClosed(page);
    await row(page, 'lookingfor').click();
    await input(page, 'lookingfor').fill('Dürüst biri');
    await late;

    const saving = { method: 'PUT', path: 'me' };
    await backend.rule({ ...saving, delay_ms: 1_500 });
    // The method tells the save from other calls, such as those that load the page.
    const lateSave = page.waitForResponse((answer) => answer.request().method() === 'PUT');
    await save(page);
    await press(page, 'profile_edit_question_close');
    await isClosed(page);
    await row(page, 'aboutyourself').click();
    await input(page, 'aboutyourself').fill('Uzun uzun yazdım');
    await lateSave;
    // The page shows what was saved, below the sheet that stays.
    await row(page, 'lookingfor').getByText('Dürüst biri').waitFor({ state: 'attached' });
    // The save of "lookingfor" has come back by now. If it emptied or closed whatever sheet is
    // open, this text would be gone.
    assert.equal(await input(page, 'aboutyourself').inputValue(), 'Uzun uzun yazdım');

    await backend.rule({ ...saving, refuse: { error_detail_message: 'Şu an olmuyor.' } });
    await save(page);
    await page.getByText('Şu an olmuyor.').waitFor();
    await page.getByRole('button', { name: 'Tamam' }).click();
    assert.equal(await input(page, 'aboutyourself').inputValue(), 'Uzun uzun yazdım');
    // The refusal was good for one call, so pressing save again on the same sheet succeeds.
    await save(page);
    await isClosed(page);
    await row(page, 'aboutyourself').getByText('Uzun uzun yazdım').waitFor();

    // Closed while it is being saved, which then fails: the text is there the next time.
    await backend.rule({ ...saving, delay_ms: 1_000, refuse: { error_detail_message: 'Olmadı.' } });
    await row(page, 'lookingfor').click();
    await input(page, 'lookingfor').fill('Güler yüzlü biri');
    await save(page);
    await press(page, 'profile_edit_question_close');
    await page.getByText('Olmadı.').waitFor();
    await page.getByRole('button', { name: 'Tamam' }).click();
    await row(page, 'lookingfor').click();
    await input(page, 'lookingfor').waitFor();
    // The sheet was closed before the refusal came, so the text must have been kept outside it.
    // The row opens with the unsaved answer, not with the stored one.
    assert.equal(await input(page, 'lookingfor').inputValue(), 'Güler yüzlü biri');
    await press(page, 'profile_edit_question_close');
    await isClosed(page);

    // No question in the answer: the sheet says so and goes.
    await backend.rule({
      ...question,
      reply: { status: 200, body: { result_code: 1, data: { question: null } } },
    });
    await row(page, 'name').click();
    await page.getByText('P-10147').waitFor();
    await page.getByRole('button', { name: 'Tamam' }).click();
    await isClosed(page);
  },
);

road('of two countries the last one chosen counts', async ({ backend, open }) => {
  const page = await open({ member: 1001 });
  await openEdit(page);
  await row(page, 'location').click();
  const country = page.getByTestId('profile_edit_place_country_id');
  // Moves the wheel by one step from the country that is chosen at the moment, so calling it twice
  // downwards gives two different countries.
  const choose = async (key: 'ArrowDown' | 'ArrowUp') => {
    await country.click();
    await turn(page, 'wheel_picker_wheel', key);
    await press(page, 'profile_edit_question_select');
  };
  // The cities of the first country are held for three seconds. The second country is chosen
  // meanwhile, and its own call isn't slowed down.
  await backend.rule({ method: 'GET', path: 'countries/*/district_city', delay_ms: 3_000 });
  const late = page.waitForResponse(/district_city/);
  await choose('ArrowDown');
  await choose('ArrowDown');
  await page.getByTestId('profile_edit_place_city_id').getByText('Seç').waitFor();
  // The name is read before the wait and compared after it, so an answer that set the country back
  // would be noticed.
  const chosen = await country.innerText();
  await takenIn(page, late);
  assert.equal(await country.innerText(), chosen);
  await save(page);
  await isClosed(page);
  const [saved] = await savedBodies(backend);
  // The country's number is the last but one segment: countries/792/district_city gives 792.
  const asked = (await backend.log(/district_city/)).map(({ url }) =>
    Number(url.split('/').at(-2)),
  );
  // The country of the second call is the one to be saved. City and district are -1, as neither
  // was chosen after the change of country.
  assert.deepEqual(saved, {
    profile_parameters: { country_id: asked[1], city_id: -1, district_id: -1 },
  });
});

road('the page opens the question that the member came for, once', async ({ backend, open }) => {
  const me = { method: 'GET', path: 'me' };
  await backend.rule({ ...me, reply: { status: 500, body: {} } });
  const page = await open({ member: 1001 });
  await openRoute(page, 'App', {
    screen: 'ProfileEdit',
    params: { openEditFieldName: 'maritalstatus' },
  });
  await press(page, 'profile_edit_load_failed_try_again');
  // No row has been clicked. The question opens by itself after the second load, so the wish to
  // open it must outlive the failed first one.
  await press(page, 'profile_edit_answer_maritalstatus_2');
  await save(page);
  await isClosed(page);
  await row(page, 'maritalstatus').getByText('Boşanmış').waitFor();
  // The row now shows the saved answer while the route still names the question. The sheet must
  // not open a second time because of that.
  await isClosed(page);

  const feed = { method: 'GET', path: 'users/*/news_feed' };
  await backend.rule({ ...feed, reply: { status: 500, body: {} } });
  await page.getByRole('tab', { name: 'Paylaşımlarım' }).click();
  await press(page, 'profile_edit_feed_load_failed_try_again');
  await page.getByTestId('profile_edit_feed_list').waitFor();
});

road('a locked answer opens to whoever answers the same question', async ({ backend, open }) => {
  const pointer = encodeURIComponent(await backend.pointer('get_profile', 1001, 1002));
  const page = await open({ member: 1001, path: `/user/1002/${pointer}` });
  const profile = page.getByTestId('profile_screen');
  const lock = profile.getByTestId(/^profile_text_question_.*_locked_button$/).first();
  // The test id is kept because the locator means the first lock on the page. Once this one is
  // gone, it would point to the next lock, and the wait below would be about another question.
  const name = await lock.getAttribute('data-testid');
  await lock.click();
  await press(page, 'open_the_lock_answer_button');
  await page.getByTestId(/^profile_edit_question_input_/).fill('Önce ben yazayım.');
  await save(page);
  await profile.getByTestId(String(name)).waitFor({ state: 'detached' });
});

road('Instagram is connected from the own profile', async ({ backend, open }) => {
  const page = await open({ member: 1001 });
  await openEdit(page);
  // Sets the answer to one reading of the settings, with or without a token, so it has to be set
  // anew before each return.
  const settings = (instagram_extended_accesstoken: string | null) => ({
    method: 'GET',
    path: 'me/settings',
    reply: {
      status: 200,
      body: { result_code: 1, data: { social_network_model: { instagram_extended_accesstoken } } },
    },
  });
  // The number counts all outside links since the page was opened, not those of this round. The
  // second round therefore waits for 2.
  const comeBack = async (times: number) => {
    await press(page, 'profile_edit_instagram_button');
    await eventually(
      () => askedOutside(page, 'links.open'),
      ({ length }) => length === times,
    );
    // Hiding and showing the app stands for the trip to the other site and back. The link has to
    // be opened first, or there would be nothing to come back from.
    await turnApp(page, 'hidden');
    await turnApp(page, 'visible');
    await isClosed(page);
  };
  const loads = async () => (await backend.log(/GET \S*\/me$/)).length;
  const before = await loads();
  await backend.rule(settings(null));
  await comeBack(1);
  // Without a token nothing has been connected, so the own profile isn't loaded again.
  assert.equal(await loads(), before);
  await backend.rule(settings('extended'));
  await comeBack(2);
  // The first round added no load, so the one expected here belongs to the return with a token.
  await eventually(loads, (count) => count === before + 1);
});
