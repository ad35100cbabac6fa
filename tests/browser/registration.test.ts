/*
 * Drives a real browser through the registration questions and checks both what the page shows and
 * what reaches the server. Most tests set a member to a given question, open the page there
 * through openAt, act through the small helpers, and then read the logged PUTs to me. The
 * steerable backend delays, drops or refuses calls to bring about slow lines and failures. Rules
 * are laid before the action that is to meet them, and a question's title is awaited before its
 * fields are touched, since that is how a test knows that the page has moved on.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { isAtLanding, isInside } from './doors';
import { press, seen } from './hands';
import { eventually, road, type Steering, takenIn } from './harness';

/** Has left the registration half-way. */
const newcomer = 1005;

/**
 * Filling replaces what stood in the field, so a second call overwrites the first instead of
 * adding to it.
 */
const type = (page: Page, field: string, text: string) =>
  seen(page, `registration_question_text_input_${field}`).fill(text);
/**
 * Serves as an assertion as well as a pause: the test fails by timeout if the title of that
 * question does not appear.
 */
const asks = (page: Page, field: string) =>
  seen(page, `registration_question_title_area_${field}`).waitFor();
const goOn = (page: Page) => press(page, 'registration_next_question_button');
const goBack = (page: Page) => press(page, 'register_header_back_button');
/**
 * Reads readiness from the look of the button, as the colour of its last direct child bar. The
 * colour is read once and not awaited, so the page must have settled, and a new shade for the
 * active button has to be entered here too.
 */
const canGoOn = async (page: Page) => {
  const colour = await seen(page, 'registration_next_question_button')
    .locator('> div')
    .last()
    .evaluate((bar) => getComputedStyle(bar).backgroundColor);
  return colour === 'rgb(255, 66, 122)';
};
/**
 * The click waits for an alert to appear, so calling this also proves that the page has raised
 * one.
 */
const confirm = (page: Page) =>
  page.getByRole('alertdialog').getByRole('button', { name: 'Tamam' }).click();

/** Takes the first row of a sheet, or the one that a search finds. */
async function select(page: Page, field: string, searched?: string) {
  // Here field is the whole test id of the opener, whereas type and asks take the bare name of the
  // question.
  await press(page, field);
  const sheet = page.getByRole('dialog');
  if (searched) {
    await sheet.getByRole('textbox').fill(searched);
    await sheet.getByRole('radio', { name: searched }).click();
  }
  // Without exact, the name would match any button whose label merely contains these letters.
  await sheet.getByRole('button', { name: 'Seç', exact: true }).click();
  // A sheet that is still closing could catch the next press, so the helper returns when it has
  // left the page.
  await sheet.waitFor({ state: 'detached' });
}

/**
 * Gives one entry for each logged PUT to me, in the order of the log. An answer that was sent
 * twice therefore stands there twice, which the tests count on.
 */
const answers = async (backend: Steering) =>
  (await backend.log(/^PUT \S*\/me$/)).map(({ body }) => JSON.parse(body).profile_parameters);

/** Opens the app for somebody who has come as far as this question. */
async function openAt(
  { backend, open }: Parameters<Parameters<typeof road>[1]>[0],
  field: string,
  time?: Date,
) {
  // The stored question has to be changed before the page opens, because the app takes its
  // starting point from the server.
  await backend.changeMember(newcomer, { registration: field });
  const page = await open({ member: newcomer, time });
  await asks(page, field);
  return page;
}

// One long walk, as the order of the questions and what survives between them is what counts. The
// log is compared as a whole at its end, so a step that sends one answer more or less shows up
// there.
road('a stranger answers one question after the other and comes home', async (walk) => {
  const { backend, open } = walk;
  const page = await open();
  await page.getByTestId('landing_mail_address_input').fill('yeni@example.test');
  await press(page, 'landing_looking_for_gender_male');
  await press(page, 'landing_kvkk_checkbox');
  await press(page, 'landing_signup_button');

  // The address was given on the landing page, so the password comes first. Going back shows the
  // address question, which can be passed without typing it again.
  await asks(page, 'password');
  await goBack(page);
  await asks(page, 'email_or_phone_number');
  await goOn(page);
  await asks(page, 'password');
  await type(page, 'password', 'gizli-123');
  // The password goes out without consent and brings the message. After the switch it is sent
  // again with agreetoterms 1, hence two entries with the password in the log.
  await goOn(page);
  await page.getByText('üyelik sözleşmesini kabul etmelisin').waitFor();
  await confirm(page);
  await press(page, 'reg_sub_question_switch_agreetoterms');
  await goOn(page);
  await asks(page, 'name');
  assert.equal(await canGoOn(page), false);
  await type(page, 'name', 'Zeynep');
  await goOn(page);
  await asks(page, 'gender');
  // Nothing is chosen here: the question is passed as it opens, and gender 1 is sent.
  await goOn(page);
  await asks(page, 'birthday_day');
  // Months count from 0, so one step down leaves the wheel at 1, February. Day 1 and year 1995 are
  // sent as the wheels stood.
  await page.getByTestId('registration_question_wheel_birthday_month').press('ArrowDown');
  await goOn(page);
  await asks(page, 'district_id');
  await select(page, 'registration_question_select_city');
  await select(page, 'registration_question_select_district');
  await goOn(page);
  await asks(page, 'maritalstatus');
  // A single choice sends itself and moves on, so no goOn follows.
  await press(page, 'radio_option_maritalstatus_2');
  await asks(page, 'havechildren');

  // A restart has to return to the question that was open, not to the start.
  await page.reload();
  await asks(page, 'havechildren');
  await goBack(page);
  await asks(page, 'maritalstatus');
  // The earlier answer must still be checked after the reload. Choosing it again sends it again,
  // which is the second maritalstatus 2 in the log.
  await seen(page, 'radio_option_maritalstatus_2').and(page.locator('[aria-checked=true]')).click();
  await asks(page, 'havechildren');
  await press(page, 'radio_option_havechildren_1');
  await asks(page, 'occupation_id');
  await select(page, 'registration_select_occupation_id', 'Diğer');
  // This occupation needs a text of its own, and while that is empty the question can't be passed.
  assert.equal(await canGoOn(page), false);
  await seen(page, 'reg_sub_question_input_occupation_detail').fill('Kuyumcu');
  // Changing to another occupation and back must not lose the typed detail.
  await select(page, 'registration_select_occupation_id', 'Emekli');
  await select(page, 'registration_select_occupation_id', 'Diğer');
  const detail = seen(page, 'reg_sub_question_input_occupation_detail');
  assert.equal(await detail.inputValue(), 'Kuyumcu');
  await goOn(page);
  await asks(page, 'income');
  await select(page, 'registration_select_income');
  await press(page, 'reg_sub_question_switch_income_hidden');
  await goOn(page);
  await asks(page, 'hobbies');
  // A second press takes a choice back: 6, 1, 4, 1 leaves 6 and 4, sent in the order in which they
  // were chosen.
  for (const hobby of [6, 1, 4, 1]) await press(page, `checkbox_option_hobbies_${hobby}`);
  await goOn(page);
  await asks(page, 'aboutyourself');
  // One letter above the limit: the counter has to stop at 500. The long text is replaced before
  // anything is sent.
  await type(page, 'aboutyourself', 'a'.repeat(501));
  await page.getByText('500/500').waitFor();
  await type(page, 'aboutyourself', 'Sakin biriyim.');
  await goOn(page);

  await asks(page, 'photoupload');
  assert.deepEqual(await answers(backend), [
    { email_or_phone_number: 'yeni@example.test' },
    { password: 'gizli-123' },
    { password: 'gizli-123', agreetoterms: 1 },
    { name: 'Zeynep' },
    { gender: 1 },
    { birthday_day: 1, birthday_month: 1, birthday_year: 1995 },
    { district_id: 601, city_id: 6 },
    { maritalstatus: 2 },
    { maritalstatus: 2 },
    { havechildren: 1 },
    { occupation_id: 9999, occupation_detail: 'Kuyumcu' },
    { income: 1, income_hidden: 1 },
    { hobbies: [6, 4] },
    { aboutyourself: 'Sakin biriyim.' },
  ]);

  await press(page, 'register_photo_upload_later_button');
  await page.getByRole('button', { name: 'Fotoğraf Ekle' }).last().click();
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  // Asked once is enough.
  await page.keyboard.press('Escape');
  await isInside(page);
  // The count does not wait, so it has to follow isInside. It shows that no registration screen is
  // left mounted underneath.
  assert.equal(await page.getByTestId('register_header_back_button').count(), 0);
});

road('of two quick choices the later one is sent; a lost one is open again', async (walk) => {
  const page = await openAt(walk, 'maritalstatus');
  const put = { method: 'PUT', path: 'me' };
  // With the answers dropped, the page has to raise the alert that is confirmed below.
  await walk.backend.rule({ ...put, drop: true, times: 0 });
  // Both clicks are made inside the page, so that the 100 ms between them don't depend on the time
  // a command takes to get there.
  await page.evaluate(() => {
    const choose = (value: number) =>
      document
        .querySelector<HTMLElement>(`[data-testid="radio_option_maritalstatus_${value}"]`)
        ?.click();
    choose(1);
    setTimeout(() => choose(3), 100);
  });
  await confirm(page);
  const sent = await answers(walk.backend);
  // A lost answer may be sent more than once, so the number is left open. The length is checked
  // because every holds for an empty list, too.
  assert.ok(sent.length > 0 && sent.every(({ maritalstatus }) => maritalstatus === 3));
  assert.equal(await page.locator('[aria-checked=true]').count(), 0);
});

road('whoever logs out while an answer is on its way stays outside', async (walk) => {
  const page = await openAt(walk, 'aboutyourself');
  let answer = () => {};
  // The promise runs its function at once, so answer already holds the resolver when the route
  // below is set up.
  const isTime = new Promise<void>((resolve) => {
    answer = resolve;
  });
  // The server gets the request straight away and just its response is held back until answer is
  // called. The page may have given the request up by then, and fulfil would throw, hence the
  // catch.
  await page.route(/\/me$/, async (route) => {
    const response = await route.fetch();
    await isTime;
    await route.fulfill({ response }).catch(() => {});
  });
  await goOn(page);
  await eventually(
    () => answers(walk.backend),
    ({ length }) => length === 1,
  );
  // A press of 3.1 seconds, unlike a short one, brings up the question whose yes logs out.
  await seen(page, 'register_header_back_button').click({ delay: 3100 });
  await page.getByRole('button', { name: 'Evet' }).click();
  await isAtLanding(page);
  // The wait is set up before the response is let go, or it could be missed. The check after
  // takenIn is the one that counts: the late answer must not pull the page back into the
  // questions.
  const late = page.waitForResponse(/\/me$/);
  answer();
  await takenIn(page, late);
  await isAtLanding(page);
  assert.equal(await page.getByTestId('register_header_back_button').count(), 0);
});

road('members are 18 from their birthday on', async (walk) => {
  const call = await walk.backend.as(newcomer);
  // Month 0 is January. On 1 January 2013 this member turns 18, and twelve hours earlier the age
  // is still 17.
  const birthday = { birthday_day: 1, birthday_month: 0, birthday_year: 1995 };
  await call('PUT', 'me', { profile_parameters: birthday });
  for (const [today, age, isOldEnough] of [
    ['2013-01-01T08:00', '18', true],
    ['2012-12-31T20:00', '17', false],
  ] as const) {
    // Without an offset these times are read in the local zone of the test process.
    const page = await openAt(walk, 'birthday_day', new Date(today));
    const line = page.getByTestId('reqigstarion_birthday_calculated_age');
    assert.equal(await line.textContent(), `${age} Yaşındasın`);
    assert.equal(await canGoOn(page), isOldEnough);
    await page.close();
  }
});

road('a first question that does not come can be asked for again', async (walk) => {
  const { backend, open } = walk;
  const first = { method: 'GET', path: 'questions/registration/first' };
  // The reply claims success but carries no question, so the page must look at the data and not
  // just at the status.
  await backend.rule({ ...first, reply: { status: 200, body: { result_code: 1, data: {} } } });
  const page = await open({ member: newcomer });
  await page.getByTestId('registration_load_failed').waitFor();
  await page.keyboard.press('Escape');
  await page.getByRole('button', { name: 'Vazgeç' }).click();
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  // While no question is there, the same button asks for the first one again.
  await goOn(page);
  await seen(page, 'registration_question_title_text').waitFor();
});

road('whoever comes back to the questions is asked in their own language', async (walk) => {
  // The language comes from the member's profile on the server, as open is given none.
  await walk.backend.changeMember(newcomer, { language: 'german' });
  const page = await openAt(walk, 'name');
  await page.getByRole('button', { name: 'Weiter' }).waitFor();
});

road('cities that come after the answer change nothing', async (walk) => {
  const page = await openAt(walk, 'district_id');
  const { backend } = walk;
  for (const title of ['Ülke', 'Şehir', 'İlçe'])
    await page.getByText(title, { exact: true }).waitFor();
  await select(page, 'registration_question_select_city');
  await select(page, 'registration_question_select_district');
  // The delay is laid after city and district were chosen, so it meets the reload of the cities
  // that choosing the country sets off.
  await backend.rule({ method: 'GET', path: 'countries/*/district_city', delay_ms: 1500 });
  const cities = page.waitForResponse(/district_city/);
  await select(page, 'registration_question_select_country');
  // The answer leaves while the cities are still on their way. When they arrive, the next question
  // is already open.
  await goOn(page);
  await asks(page, 'maritalstatus');
  await takenIn(page, cities);
  await press(page, 'radio_option_maritalstatus_1');
  await asks(page, 'havechildren');
  // City 6 and district 601 went out as chosen, and the late list neither sent anything nor
  // disturbed the following answer.
  assert.deepEqual(await answers(backend), [
    { city_id: 6, district_id: 601 },
    { maritalstatus: 1 },
  ]);
});

road('a photo step that does not load says so, and can be left', async (walk) => {
  const { backend } = walk;
  const page = await openAt(walk, 'aboutyourself');
  // The questions have asked for the session, too, and so would what follows a login.
  await eventually(
    () => backend.log(/GET \S*\/session$/),
    (calls) => calls.length > 0 && calls.every(({ status }) => status > 0),
  );
  // Laid after the earlier session calls have their status, so that these failures meet the calls
  // of the photo step.
  const fails = { reply: { status: 500, body: {} } };
  await backend.rule({ method: 'POST', path: 'me/post_login', ...fails });
  await backend.rule({ method: 'GET', path: 'session', ...fails });
  await backend.rule({ method: 'GET', path: 'me', ...fails });
  await goOn(page);
  // First the session, then the profile.
  for (const call of [/GET \S*\/session$/, /GET \S*\/me$/]) {
    // Waiting for the 500 in the log keeps the press from coming before the failure. The first
    // press leads from the failed session to the failed profile, the second to the photo step.
    await eventually(
      () => backend.log(call),
      (calls) => calls.at(-1)?.status === 500,
    );
    await press(page, 'register_photo_upload_load_failed_try_again');
  }
  await asks(page, 'photoupload');
  // Going back from the photo step does not return to the last question but offers to add a photo
  // later, which leads inside.
  await goBack(page);
  await page.getByRole('button', { name: 'Daha Sonra Ekle' }).click();
  await isInside(page);
});
