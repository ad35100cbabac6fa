/*
 * Walks the ways into the app in a real browser page: password, Facebook, Apple, sign-up and a
 * forgotten password, along with refusals, a broken line and small windows. A road usually sets
 * the backend's rules and the answers of outside services first, then acts on the page, waits for
 * what the member would see, and last compares the backend log with the requests it expects. The
 * Facebook and Apple roads are tables of cases that share enterFromOutside for the preparation and
 * settled for the comparison. Rules must stand before the press they are meant for, and the log is
 * read after the page has reached its end state.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import type { TestControl } from '../../src/platform/services/recorder';
import { fillLogin, isInRegistration, logIn, pressLogIn } from './doors';
import { press } from './hands';
import { askedOutside, eventually, password, road, type Steering, type Walk } from './harness';

const toLogin = 'Üye Giriş';
/**
 * Laid over a registered person to make them a full member. Without it the same person is led back
 * to the registration questions.
 */
const asMember = { registration: 'done' };

const says = (page: Page, text: string | RegExp) => page.getByText(text).waitFor();
const confirm = (page: Page) => page.getByRole('button', { name: 'Tamam' }).click();
/** Cuts the line or mends it, and lets the page know. */
async function setLine(page: Page, isUp: boolean) {
  // The connection changes before the event goes out, so whatever the page does in response
  // already meets the new state.
  await page.context().setOffline(!isUp);
  await page.evaluate((value) => {
    // Must stay configurable, because a road calls this twice on one page and the second
    // definition would throw otherwise.
    Object.defineProperty(navigator, 'onLine', { value, configurable: true });
    dispatchEvent(new Event(value ? 'online' : 'offline'));
  }, isUp);
}
/** The entry screens are gone and the stored login is there. */
const isIn = (page: Page) =>
  page.waitForFunction(
    () =>
      Boolean(sessionStorage.getItem('authAccessToken')) &&
      !document.querySelector('[data-testid^="login_"], [data-testid^="landing_"]'),
  );

/**
 * An absent request and an empty body both become an empty object, so a failing check shows a
 * missing field and not a parse error.
 */
const bodyOf = (request: { body: string } | undefined): Record<string, unknown> =>
  JSON.parse(request?.body || '{}');
/** The logins and sign-ups so far, as "login", "register/apple" and so on. */
const entries = async (backend: Steering) =>
  (await backend.log(/^POST .*\/(login|register)(\/\w+)?$/)).map(({ url }) =>
    url.replace('/api/user/v10.2/', ''),
  );
/**
 * Waits until enough requests are there and then compares the whole list, so a wrong order or one
 * too many fails as well. For an empty list the wait ends at the first look, which is why the
 * callers let the page come to rest before.
 */
const settled = (backend: Steering, wanted: string[]) =>
  eventually(
    () => entries(backend),
    (sent) => sent.length >= wanted.length,
  ).then((sent) => assert.deepEqual(sent, wanted));

road(
  'a member logs in by e-mail address or phone number, after a mistyped password',
  async (walk) => {
    const { backend, open } = walk;
    const { email, phone_number } = await backend.member(1001);
    for (const contact of [String(email), String(phone_number)]) {
      // Both contacts go through the same steps, and the check at the end counts logins from here:
      // one mistyped, one right.
      await backend.reset();
      const page = await open();
      await fillLogin(page, contact, 'yanlis');
      await pressLogIn(page);
      await says(page, 'E-posta, telefon numarası veya şifre hatalı.');
      await confirm(page);
      // The mistyped password stays in its field too, so that the member can mend it.
      assert.equal(await page.getByTestId('login_mail_address_input').inputValue(), contact);
      assert.equal(await page.getByTestId('login_password_input').inputValue(), 'yanlis');

      await page.getByTestId('login_password_input').fill(password);
      // The delay keeps the first request under way while the second click of the double click
      // lands.
      await backend.rule({ method: 'POST', path: 'login', delay_ms: 300 });
      await page.getByTestId('login_login_button').dblclick();
      await isIn(page);
      // Skips the mistyped login, takes the right one, and gathers the rest. An empty rest shows
      // that the double click sent a single request.
      const [, sent, ...more] = await backend.log(/POST .*\/login$/);
      assert.deepEqual([bodyOf(sent).email, bodyOf(sent).password, more], [contact, password, []]);
    }
  },
);

road('whoever is refused learns why, and can try again', async ({ backend, open }) => {
  const page = await open();
  for (const document of ['user_agreement', 'kvkk']) {
    await page.getByTestId(`landing_${document}_modal_open_button`).press('Enter');
    await press(page, `landing_${document}_modal_close_button`);
    // The dialog has to be gone before the next button is pressed, or it might still lie over it.
    await page.getByRole('dialog').waitFor({ state: 'detached' });
  }
  for (const button of ['landing_signup_button', 'landing_facebook_signup_button']) {
    await press(page, button);
    await says(page, 'Lütfen üyelik koşullarını okuyup kabul ediniz.');
    await confirm(page);
  }
  // Neither button got as far as the server while the box was unticked.
  assert.deepEqual(await entries(backend), []);

  await fillLogin(page, 'm1001@example.test');
  // The rule is spent on one request: the last login of this road goes through without its being
  // taken back.
  await backend.rule({ method: 'POST', path: 'login', refuse: { error_detail_message: '' } });
  await pressLogIn(page);
  await says(page, /A-20035/);
  await confirm(page);

  await setLine(page, false);
  await pressLogIn(page);
  await says(page, /A-20036/);
  // The line is mended while the message is still open, so the next failure can't come from being
  // offline.
  await setLine(page, true);
  await confirm(page);

  // A server that is down is no fault of the line.
  const calls = /\/api\/user\//;
  // Requests fail here while the browser still counts as online, which must give another code than
  // the cut line above.
  await page.route(calls, (route) => route.abort());
  await pressLogIn(page);
  await says(page, /A-20003/);
  // Without this the last login would be aborted like the one before.
  await page.unroute(calls);
  await confirm(page);

  await pressLogIn(page);
  await isIn(page);
});

const facebook = { userId: 'fb-7', accessToken: 'token-1' };
/**
 * Registers a person straight at the server, past the page, and gives their id. The call lands in
 * the backend log like any other, which enterFromOutside takes into account.
 */
const joinBy = (backend: Steering, way: 'facebook' | 'apple', body: object) =>
  fetch(`${backend.url}/api/user/v10.2/register/${way}`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(body),
  }).then(async (answer) => ((await answer.json()) as { data: { user_id: number } }).data.user_id);

type OutsideCase = {
  name: string;
  control: TestControl;
  /** The server knows this person, and how far their registration got. */
  known?: object;
  /**
   * Error codes for the coming registrations, one rule for each: two codes refuse two attempts.
   */
  refusals?: number[];
  /**
   * What the page itself has to send, in order, without the registration made in preparation.
   */
  sent: string[];
  /**
   * Waits for the state the page must reach; the log is compared after it.
   */
  ends: (page: Page) => Promise<unknown>;
};
/**
 * Takes the button first and the page later, so it can stand in a case as its end or be called
 * within one. A button marked as busy doesn't count, so this waits until the attempt is over.
 */
const isFree = (button: string) => (page: Page) =>
  page.locator(`[data-testid="${button}"]:not([aria-busy="true"])`).waitFor();

const facebookButton = 'login_login_with_facebook_button';
const facebookAnswers = { 'facebook.currentAccess': [facebook] };
/**
 * Together the cases fix the path: the page tries to register first and logs in if the person is
 * already known. On refusal 1538 it asks for new access and registers once more, but not a third
 * time.
 */
const facebookCases: OutsideCase[] = [
  {
    name: 'somebody new',
    control: { answers: { 'facebook.logIn': [facebook] } },
    sent: ['register/facebook'],
    ends: isInRegistration,
  },
  {
    name: 'a member',
    control: { answers: facebookAnswers },
    known: asMember,
    sent: ['register/facebook', 'login/facebook'],
    ends: isIn,
  },
  {
    name: 'a member who left the questions',
    control: { answers: facebookAnswers },
    known: {},
    sent: ['register/facebook', 'login/facebook'],
    ends: isInRegistration,
  },
  {
    name: 'somebody whose access is too old',
    control: {
      answers: {
        ...facebookAnswers,
        'facebook.renewAccess': [{ ...facebook, accessToken: 'new' }],
      },
    },
    refusals: [1538],
    sent: ['register/facebook', 'register/facebook'],
    ends: isInRegistration,
  },
  {
    name: 'nobody, when the access stays too old',
    control: { answers: facebookAnswers },
    refusals: [1538, 1538],
    sent: ['register/facebook', 'register/facebook'],
    // The text is the one that enterFromOutside puts into the refusal, so the server's own words
    // must reach the member.
    ends: async (page) => {
      await says(page, 'Olmadı (1538)');
      await confirm(page);
      await isFree(facebookButton)(page);
    },
  },
  {
    name: 'nobody, when the member cancels',
    control: { answers: { 'facebook.logIn': [null] } },
    sent: [],
    ends: isFree(facebookButton),
  },
  {
    name: 'nobody, when an iPhone lets nobody track its member',
    control: {
      platform: 'ios',
      answers: {
        'facebook.logIn': [{ userId: '', accessToken: '' }],
        'advertising.status': ['denied', 'denied', 'denied'],
      },
    },
    sent: [],
    ends: async (page) => {
      await says(page, /izin vermediğiniz için Facebook .* e-posta adresinizle/);
      await confirm(page);
      await isFree(facebookButton)(page);
    },
  },
];

async function enterFromOutside(
  { backend, open }: Walk,
  way: 'facebook' | 'apple',
  { control, known, refusals = [], sent }: OutsideCase,
  identity: object,
) {
  // Comes first, so that the person and the rules set up below belong to this case alone.
  await backend.reset();
  let before: string[] = [];
  // An empty object counts as known: that person is registered but has not finished the questions.
  // Only a case without the field skips this.
  if (known) {
    await backend.changeMember(await joinBy(backend, way, identity), known);
    // The registration made here is in the log too and has to be expected. For "a member" by
    // Facebook that gives register, register, login: one from here and two from the page.
    before = await entries(backend);
  }
  // Set after the person is registered, or the first refusal would hit that preparation instead of
  // the page.
  for (const error_code of refusals) {
    const refuse = { error_code, error_detail_message: `Olmadı (${error_code})` };
    await backend.rule({ method: 'POST', path: `register/${way}`, refuse });
  }
  // Opened last, when the server already stands as the case wants it.
  const page = await open({ control });
  return { page, sent: [...before, ...sent] };
}

for (const example of facebookCases) {
  road(`Facebook brings in ${example.name}`, async (walk) => {
    // The same user id that the page gets from Facebook, so that the server finds the prepared
    // person again.
    const { page, sent } = await enterFromOutside(walk, 'facebook', example, {
      facebook_user_id: facebook.userId,
    });
    await page.getByRole('button', { name: toLogin }).click();
    await press(page, facebookButton);
    await example.ends(page);
    await settled(walk.backend, sent);
    const bodies = (await walk.backend.log(/register\/facebook/)).map(bodyOf);
    const renewed = (await askedOutside(page, 'facebook.renewAccess')).length;
    // One renewal, whether the server refuses once or twice; otherwise a lasting refusal could go
    // round in circles.
    assert.equal(renewed, example.refusals ? 1 : 0);
    // The second body is the page's second attempt, as the cases with refusals have no
    // registration in preparation that would shift the list. It must carry the renewed token and
    // not the old one.
    if (example.refusals?.length === 1) assert.equal(bodies[1]?.facebook_access_token, 'new');
  });
}

/**
 * Used both as the answer to the page and, as JSON, for the registration in preparation, so both
 * stand for one person.
 */
const credential = { user: 'apple-7', email: null, fullName: null };
const appleAnswers = { 'apple.signIn': [credential] };
/**
 * The starting page decides the first request: from the login screen the page tries the login,
 * from the landing page the registration, and then the login if the person is known.
 */
const appleCases: (OutsideCase & { from: 'login' | 'landing' })[] = [
  {
    name: 'a member',
    from: 'login',
    control: { answers: appleAnswers },
    known: asMember,
    sent: ['login/apple'],
    ends: isIn,
  },
  {
    name: 'somebody new',
    from: 'landing',
    control: { answers: appleAnswers },
    sent: ['register/apple'],
    ends: isInRegistration,
  },
  {
    name: 'a member who signs up again',
    from: 'landing',
    control: { answers: appleAnswers },
    known: asMember,
    sent: ['register/apple', 'login/apple'],
    ends: isIn,
  },
  {
    name: 'nobody, when the member cancels',
    from: 'landing',
    control: { answers: { 'apple.signIn': [{ throws: { code: 'ERR_REQUEST_CANCELED' } }] } },
    sent: [],
    // A cancelled sign-in is the member's choice and must not be reported as a crash. The wait for
    // the button comes first, so that the attempt is over when the reports are counted.
    ends: async (page) => {
      await isFree('landing_signup_button')(page);
      assert.deepEqual(await askedOutside(page, 'crashReports.notify'), []);
    },
  },
];

for (const example of appleCases) {
  road(`Apple brings in ${example.name}`, async (walk) => {
    // The platform comes last, so that it wins over anything the case may say.
    const control: TestControl = { ...example.control, platform: 'ios' };
    const { page, sent } = await enterFromOutside(
      walk,
      'apple',
      { ...example, control },
      {
        apple_signup_json: JSON.stringify(credential),
      },
    );
    // The landing page wants the box ticked before it signs anybody up; the login screen is used
    // without it.
    if (example.from === 'login') await page.getByRole('button', { name: toLogin }).click();
    else await press(page, 'landing_kvkk_checkbox');
    await press(page, 'apple_button');
    await example.ends(page);
    await settled(walk.backend, sent);
    // Where a registration is followed by a login, both must live on one answer: the member is not
    // asked a second time.
    assert.equal((await askedOutside(page, 'apple.signIn')).length, 1);
  });
}

/**
 * The lists hold name and JavaScript type in the order of the request body. Spaces and line breaks
 * both part the entries, so a list may run over several lines.
 */
const deviceIds = 'device_token:string itunes_unique_vendor_identifier:string android_id:string';
const origin = `source:string referrer:string utm_source:string utm_medium:string utm_campaign:string
  referrer_user_id:number appsflyer_id:string ios_idfa:string android_advertising_id:string
  is_limit_ad_tracking_enabled:boolean ios_device_check_token:string landing_page:string utm_term:string
  ad_group_id:string gelir_ortaklari_aff_id:string carrier:string is_emulator:boolean
  battery_percentage:string locales:string temperature_unit:string uses_metric_system:boolean
  currencies:string country:string screen_width:number looking_for_gender:number screen_height:number
  loggedin_before:string custom_ab_test_info:string gclid:string fbp:string fbc:string time_zone:string
  uses_auto_time_zone:boolean uses_auto_date_and_time:boolean calendar:string`;
/**
 * Each key is also the end of the request path, by which the road finds the request in the log.
 */
const signUps = {
  register: {
    button: 'landing_signup_button',
    fields: `${deviceIds} email:string gender:number password:string name:string ${origin}`,
  },
  'register/facebook': {
    button: 'landing_facebook_signup_button',
    fields: `facebook_user_id:string facebook_access_token:string ${deviceIds} ${origin}`,
  },
  'register/apple': {
    button: 'apple_button',
    fields: `apple_signup_json:string ${deviceIds} ${origin}`,
  },
};

for (const platform of ['android', 'ios'] as const) {
  road(`the sign-ups tell the server what it expects of ${platform}`, async ({ backend, open }) => {
    for (const [path, { button, fields }] of Object.entries(signUps)) {
      if (path === 'register/apple' && platform === 'android') continue;
      const answers = { 'facebook.logIn': [facebook], ...appleAnswers };
      const page = await open({ control: { platform, answers } });
      await page.getByTestId('landing_mail_address_input').fill('yeni@example.test');
      await press(page, 'landing_looking_for_gender_male');
      await press(page, 'landing_kvkk_checkbox');
      await press(page, button);
      await isInRegistration(page);
      // The end of the pattern is fixed, so "register" doesn't also find "register/facebook" or
      // "register/apple".
      const [request] = await backend.log(new RegExp(`POST .*/${path}$`));
      const body = bodyOf(request);
      // Parsing keeps the order of these names, so the comparison fails on a moved field as well
      // as on a missing, added or differently typed one. A null would show up as "object".
      const found = Object.entries(body).map(([name, value]) => `${name}:${typeof value}`);
      assert.deepEqual(found, fields.split(/\s+/));
      // One choice on the landing page fills two fields: pressing "male" gives 0 for the gender
      // looked for, and 1 for the member's own in the e-mail sign-up below.
      assert.equal(body.looking_for_gender, 0, 'a woman who looks for a man');
      // Swaps the two device ids by platform, so that the same two checks serve both: the
      // platform's own id must be filled, and the other field must still be sent.
      const [own, other] =
        platform === 'ios'
          ? [body.itunes_unique_vendor_identifier, body.android_id]
          : [body.android_id, body.itunes_unique_vendor_identifier];
      assert.ok(own);
      assert.equal(other, '');
      if (path === 'register') {
        assert.deepEqual([body.email, body.gender], ['yeni@example.test', 1]);
        // Somebody who signs up by e-mail has no login yet, so the request must go out without
        // this header.
        assert.equal(request?.headers.authorization, undefined);
      }
    }
  });
}

road('a refused sign-up leads back to what was typed', async ({ backend, open }) => {
  const page = await open();
  // This address belongs to a member of the backend already, so the refusal comes without a rule.
  await page.getByTestId('landing_mail_address_input').fill('m1001@example.test');
  await press(page, 'landing_kvkk_checkbox');
  await press(page, 'landing_signup_button');
  await says(page, 'Bu bilgilerle bir üyelik zaten var. Giriş yapmayı dene.');
  await confirm(page);
  const field = page.getByTestId('landing_mail_address_input');
  assert.equal(await field.inputValue(), 'm1001@example.test');

  // An answer with status 200 that still isn't enough for a login. The page must treat it as a
  // failure and store nothing, since a stored token is part of what counts as being in.
  const incomplete = { result_code: 1, data: { user_id: 5, jwt: 'x' } };
  await backend.rule({
    method: 'POST',
    path: 'register',
    reply: { status: 200, body: incomplete },
  });
  await press(page, 'landing_signup_button');
  await says(page, /A-20035/);
  assert.equal(await page.evaluate(() => sessionStorage.getItem('authAccessToken')), null);
});

road('a forgotten password is replaced', async ({ backend, open }) => {
  const contact = 'm1001@example.test';
  const page = await open();
  await page.getByRole('button', { name: toLogin }).click();
  // The second tap of a hasty finger is not for the next page, whose button comes to lie below it.
  await page.getByTestId('login_forgot_password_button').dblclick();
  const field = page.getByTestId('forgot_password_input');
  await field.fill(contact);
  await backend.rule({
    method: 'POST',
    path: 'me/email/passwords/reset',
    refuse: { error_detail_message: 'Biraz sonra tekrar dene.' },
  });
  await press(page, 'forgot_password_button');
  await says(page, 'Biraz sonra tekrar dene.');
  await confirm(page);
  assert.equal(await field.inputValue(), contact);
  // The address stays in its field through the refusal and the cut line, so the same button is
  // pressed three times without typing again.
  await setLine(page, false);
  await press(page, 'forgot_password_button');
  await says(page, /Lütfen internete bağlı olduğunuzdan emin olunuz/);
  await setLine(page, true);
  await confirm(page);
  await press(page, 'forgot_password_button');
  await says(page, /gerekli bilgiler gönderilmiştir/);
  const asked = (await backend.log(/passwords\/reset/)).map(bodyOf);
  // Three presses, two requests: the refused one and the last. The one in between was made offline
  // and never reached the server.
  assert.deepEqual(asked, [{ email: contact }, { email: contact }]);

  // Read from the backend after the request, in place of the message that would bring the member
  // the link.
  const { reset_code } = await backend.member(1001);
  await page.goto(`${backend.url}/sifre-guncelle?auth_code=${reset_code}`);
  await page.getByTestId('reset_password_mail_input').fill(contact);
  await page.getByTestId('reset_password_new_input').fill('yepyeni-1');
  await press(page, 'reset_password_button');
  await says(page, 'Şifreniz güncellendi.');
  await confirm(page);
  // The login is the proof that the new password really holds; the message alone would not show
  // it.
  await fillLogin(page, contact, 'yepyeni-1');
  await pressLogIn(page);
  await isIn(page);
});

road('a late answer leads nobody out who is in by then', async ({ open }) => {
  const page = await open({ path: '/sifre-guncelle?auth_code=1' });
  // The promise runs its function at once, so the real resolver is in place before anything can
  // call this. The empty function is there for the type checker, which doesn't see that.
  let answer = () => {};
  const isTime = new Promise<void>((resolve) => {
    answer = resolve;
  });
  // The test answers this request itself and holds it back until answer() is called, so the login
  // in between surely comes first.
  await page.route(/password\/forgotten/, async (route) => {
    await isTime;
    await route.fulfill({ json: { result_code: 1 } });
  });
  await press(page, 'reset_password_button');
  // Shows that the request is under way before the page is left; otherwise there might be no late
  // answer to test.
  await page.getByTestId('entry_loading').waitFor();
  await page.getByRole('button', { name: 'Geri Dön' }).click();
  await logIn(page, 1001);
  await isIn(page);
  answer();
  await says(page, 'Şifreniz güncellendi.');
  await confirm(page);
  // Checked again after the message is closed, because that is when the page could still lead the
  // member to the login screen.
  await isIn(page);
});

road('whoever waits for the app on a bad line sees that it is on its way', async ({ open }) => {
  const page = await open();
  await page.getByTestId('landing_signup_button').waitFor();
  const app = '**/index-*.js';
  await page.route(app, (request) => request.abort());
  // Returns once the new document begins to arrive. The road is about the time before the app has
  // started, so it doesn't wait for the page to finish loading.
  await page.reload({ waitUntil: 'commit' });
  await page.getByRole('img', { name: 'Velvano' }).waitFor();
  // The script is blocked, so the picture, this text and the button below must come without the
  // app's main bundle.
  await says(page, 'Lütfen internete bağlı olduğunuzdan emin olunuz.');
  await page.unroute(app);
  await page.getByRole('button', { name: 'Tekrar Dene' }).click();
  await page.getByTestId('landing_signup_button').waitFor();
  // What was shown while waiting must be removed once the app stands, and not merely lie hidden
  // behind it.
  assert.equal(await page.locator('#opening').count(), 0);
});

/** Each control can be scrolled to and pressed, and no text is cut off or wider than the window. */
async function isWhole(page: Page, name: string) {
  // Leaves out what is inert or hidden from assistive technology, such as a page behind an open
  // dialog, as nobody is meant to reach it.
  const controls = page
    .locator(
      ':is([role=button], [role=radio], [role=checkbox], [role=link], input):not([inert] *, [aria-hidden=true])',
    )
    .filter({ visible: true });
  // all() doesn't wait, so on a page not yet drawn the loop would have nothing to try and would
  // pass.
  await controls.first().waitFor();
  // A trial scrolls to the control and checks that a click would land on it, but doesn't click, so
  // the page stays as it is.
  for (const control of await controls.all()) await control.click({ trial: true });
  // One pixel of difference is let through for rounding: a text 101 wide in a box of 100 passes,
  // one of 102 is reported. Only boxes that hide their overflow can cut a text off.
  const cut = await page.evaluate(() =>
    [...document.querySelectorAll<HTMLElement>('#root [dir=auto]:not([inert] *, input)')]
      .filter(
        (text) =>
          getComputedStyle(text).overflow === 'hidden' &&
          (text.scrollWidth > text.clientWidth + 1 || text.scrollHeight > text.clientHeight + 1),
      )
      .map((text) => text.textContent),
  );
  const wide = await page.evaluate(() => document.documentElement.scrollWidth - innerWidth);
  // Compared in one go, so that a failure shows the cut texts and the extra width together with
  // the name of the screen.
  assert.deepEqual([cut, wide], [[], 0], name);
}

for (const height of [740, 420]) {
  road(`everything can be reached in a window ${height} high`, async ({ backend, open }) => {
    const page = await open({ height, control: { platform: 'ios' } });
    await page.getByTestId('landing_signup_button').waitFor();
    await isWhole(page, 'landing');
    // Each pattern matches a text near the end of its document; reaching it shows that the dialog
    // can be scrolled that far even in the low window.
    for (const [document, end] of [
      ['user_agreement', /^Üye sözleşmeye aykırı davranırsa/],
      ['kvkk', /A\.Ş\.$/],
    ] as const) {
      await press(page, `landing_${document}_modal_open_button`);
      const dialog = page.getByRole('dialog');
      await dialog.getByText(end).last().click({ trial: true });
      await isWhole(page, document);
      await press(page, `landing_${document}_modal_close_button`);
      await dialog.waitFor({ state: 'detached' });
    }
    await page.getByRole('button', { name: toLogin }).click();
    await page.getByTestId('login_login_button').waitFor();
    await isWhole(page, 'login');
    await press(page, 'login_forgot_password_button');
    await page.getByTestId('forgot_password_button').waitFor();
    await isWhole(page, 'forgotten password');
    await page.goto(`${backend.url}/sifre-guncelle?auth_code=1`);
    await page.getByTestId('reset_password_new_input').fill('yepyeni-1');
    await isWhole(page, 'new password');
    // Set before the page is loaded anew, so that the app starts with it and shows the update page
    // instead of the landing page.
    await backend.settings({ is_update_needed: true });
    await page.goto(backend.url);
    await page.getByRole('button', { name: 'Şimdi Güncelle' }).waitFor();
    await isWhole(page, 'update');
  });
}
