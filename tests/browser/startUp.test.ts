import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { askedOutside, eventually, password, road } from './harness';

const login = /POST \S*\/login(\/access_token)?$/;
const sessionCheck = /GET \S*\/login\/session/;
const landing = 'landing_signup_button';
const loginScreen = 'login_login_button';

const seen = (page: Page, testId: string) => page.getByTestId(testId).waitFor();
const inside = (page: Page) => page.getByRole('tablist').waitFor();
const secrets = (page: Page) =>
  page.evaluate(() => ({
    token: sessionStorage.getItem('authAccessToken'),
    jwt: sessionStorage.getItem('jwt'),
    plain: JSON.stringify(localStorage),
  }));
const startAgain = async (page: Page) => {
  await page.reload();
};

road('the first start opens the landing page and is noted once', async ({ backend, open }) => {
  const page = await open();
  await seen(page, landing);
  await startAgain(page);
  await seen(page, landing);
  assert.equal((await backend.log(/logs\/post_install_android/)).length, 1);
});

road(
  'after a login the next start goes on with the session, then with the token',
  async ({ backend, open }) => {
    const page = await open({ member: 1001 });
    await inside(page);
    const kept = await secrets(page);
    assert.ok(kept.token && kept.jwt);
    assert.ok(!kept.plain.includes(kept.token) && !kept.plain.includes(kept.jwt));

    await startAgain(page);
    await inside(page);
    assert.equal((await backend.log(sessionCheck)).length, 1);

    await page.evaluate(() => sessionStorage.removeItem('jwt'));
    await startAgain(page);
    await inside(page);
    // Once to get in at first, and once more now.
    assert.equal((await backend.log(/login\/access_token/)).length, 2);
  },
);

road('a refused token leads to the login screen and is forgotten', async ({ backend, open }) => {
  const page = await open({ member: 1001 });
  await inside(page);
  await backend.rule({ method: 'GET', path: 'login/session', reply: { status: 401, body: {} } });
  await backend.rule({
    method: 'POST',
    path: 'login/access_token',
    refuse: { error_detail_message: 'no' },
  });
  await startAgain(page);
  await seen(page, loginScreen);
  await eventually(
    () => secrets(page),
    ({ token, jwt }) => !token && !jwt,
  );
});

road('a backend that is down or in trouble logs nobody out', async ({ open }) => {
  const page = await open({ member: 1001 });
  await inside(page);
  const calls = /\/api\/user\/.*\/login\//;
  for (const status of [0, 500]) {
    await page.route(calls, (route) =>
      status === 0 ? route.abort() : route.fulfill({ status, json: {} }),
    );
    await startAgain(page);
    await page.getByRole('alertdialog').waitFor();
    await page.keyboard.press('Escape');
    await seen(page, loginScreen);
    assert.ok((await secrets(page)).token);
    await page.unroute(calls);
  }
  await startAgain(page);
  await inside(page);
});

road('an unfinished registration goes on with its questions', async ({ backend, open }) => {
  const page = await open({ member: 1005 });
  await seen(page, 'registration_logout_button');
  assert.equal((await backend.log(login)).length, 2);
});

road(
  'a required update is the last stop, an optional one asks once in two days',
  async ({ backend, open }) => {
    await backend.settings({ is_there_an_update: true });
    const time = new Date('2027-01-10T10:00:00Z');
    const page = await open({ time });
    const notNow = page.getByRole('button', { name: 'Şimdi Değil' });
    await notNow.click();
    await seen(page, landing);

    await startAgain(page);
    await seen(page, landing);

    await page.clock.setSystemTime(new Date(time.getTime() + 49 * 3_600_000));
    await startAgain(page);
    await notNow.waitFor();

    await backend.settings({ is_update_needed: true });
    const other = await open({ member: 1001 });
    const update = other.getByRole('button', { name: 'Şimdi Güncelle' });
    await update.waitFor();
    await other.keyboard.press('Escape');
    await update.waitFor();
    assert.equal((await backend.log(sessionCheck)).length, 0);
  },
);

road('a link into the app opens its screen, also after a login', async ({ backend, open }) => {
  const page = await open({ member: 1001, path: '/notifications' });
  await inside(page);
  const screenViews = () => askedOutside(page, 'firebase.logScreenView');
  const viewed = (name: string) =>
    eventually(screenViews, (views) => views.some(([view]) => view === name));
  await viewed('App_Notifications');
  assert.equal(new URL(page.url()).pathname, '/');
  for (const [link, name] of [
    ['/messages/sent/2', 'App_Message'],
    ['/search/3', 'App_Search'],
    ['/visits', 'App_Visits'],
    ['/favorites/byThem', 'App_Favorite'],
    ['/winks', 'App_Wink'],
    ['/profile-edit', 'App_ProfileEdit'],
    ['/account', 'App_Account_AccountMain'],
    ['/matches', 'App_Match'],
    ['/user/1002/p', 'App_User_Detail'],
  ] as const) {
    await page.evaluate(
      (url) => globalThis.velvanoTest?.openLink?.(url),
      `https://www.example.com${link}`,
    );
    await viewed(name);
  }

  const guest = await open({ path: '/messages' });
  await guest.getByTestId('landing_navigate_to_login').click();
  await guest.getByTestId('login_mail_address_input').fill('m1001@example.test');
  await guest.getByTestId('login_password_input').fill(password);
  await guest.getByTestId('login_login_button').click();
  await inside(guest);
  await eventually(
    () => askedOutside(guest, 'firebase.logScreenView'),
    (views) => views.some(([view]) => view === 'App_Message'),
  );
  await eventually(
    () => backend.log(/GET \S*\/me\/conversations/),
    (requests) => requests.length > 0,
  );
});

road(
  'members land where their test sends them, and flags change the switches live',
  async ({ open }) => {
    for (const member of [1006, 1007]) {
      const page = await open({ member });
      await inside(page);
      const views = await askedOutside(page, 'firebase.logScreenView');
      assert.deepEqual(views.at(-1), ['App_Home']);
    }
    const page = await open({ member: 1001 });
    await inside(page);
    assert.equal(await page.getByRole('tab').count(), 5);
    await page.evaluate(() => {
      const { setFlag } = globalThis.velvanoTest ?? {};
      (setFlag as (name: string, value: string) => void)('navigation-six-buttons', 'six-buttons');
    });
    await page.getByRole('tab').nth(5).waitFor();
  },
);
