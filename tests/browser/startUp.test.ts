/*
 * Walks the app through its starts in a real browser: as guest, as member, with a refused or
 * unanswered login, behind an update, and from a link. The roads open a window, change what the
 * backend answers or what the page has stored, start again by a reload, and then wait for the
 * screen that should follow. What carries over from one start to the next is the page's session
 * and local storage, so a window must have arrived somewhere before it is started again. The
 * backend's log and the calls recorded for outside services show what happened behind the screen.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { isAtLanding, isAtLogin, isInRegistration, isInside, logIn } from './doors';
import { askedOutside, eventually, road, takenIn } from './harness';

/**
 * Matches the login by password as well as the one by token, as the log is searched by "METHOD
 * path"; the end anchor keeps longer paths out.
 */
const login = /POST \S*\/login(\/access_token)?$/;
const sessionCheck = /GET \S*\/login\/session/;

/**
 * The local storage comes as one string, so that a road can search all of it for a token, whatever
 * the key.
 */
const secrets = (page: Page) =>
  page.evaluate(() => ({
    token: sessionStorage.getItem('authAccessToken'),
    jwt: sessionStorage.getItem('jwt'),
    plain: JSON.stringify(localStorage),
  }));
/**
 * A reload keeps the session storage, so the app finds its own token and jwt there instead of a
 * fresh window.
 */
const startAgain = (page: Page) => page.reload();
/**
 * Each recorded view is a list of arguments with the name first. An earlier view of the same name
 * satisfies this too.
 */
const viewed = (page: Page, name: string) =>
  eventually(
    () => askedOutside(page, 'firebase.logScreenView'),
    (views) => views.some(([view]) => view === name),
  );

road('the first start opens the landing page and is noted once', async ({ backend, open }) => {
  const page = await open();
  await isAtLanding(page);
  await startAgain(page);
  await isAtLanding(page);
  // Counted only after the second landing, so that a repeated note from the second start would
  // show.
  assert.equal((await backend.log(/logs\/post_install_android/)).length, 1);
});

road('on a wide window the app is in the phone, and nowhere else', async ({ open }) => {
  const page = await open({ width: 1280, height: 800, member: 1001 });
  await page.frameLocator('iframe').getByRole('tablist').last().waitFor();
  // A count doesn't wait, so the tab list in the frame has to be there first; otherwise zero could
  // just mean too early.
  assert.equal(await page.locator('#root').count(), 0);
});

road(
  'after a login the next start goes on with the session, then with the token',
  async ({ backend, open }) => {
    const page = await open({ member: 1001 });
    await isInside(page);
    const kept = await secrets(page);
    assert.ok(kept.token && kept.jwt);
    assert.ok(!kept.plain.includes(kept.token) && !kept.plain.includes(kept.jwt));

    await startAgain(page);
    await isInside(page);
    // The first start had only the token, so the one session check comes from the reload, which
    // had a jwt as well.
    assert.equal((await backend.log(sessionCheck)).length, 1);

    // With the jwt gone only the token is left, which forces the start onto the login by token.
    await page.evaluate(() => sessionStorage.removeItem('jwt'));
    await startAgain(page);
    await isInside(page);
    // Once to get in at first, and once more now.
    assert.equal((await backend.log(/login\/access_token/)).length, 2);
  },
);

/** How many answers lie one after the other, the last being that to a given question. */
const answersInARow = (page: Page, last: string) =>
  page.evaluate((name) => {
    // Takes the calls by the end of their answers and counts one only if it began no earlier than
    // the last counted answer ended. With A from 0 to 300, B from 10 to 310 and the question from
    // 320 to 620, A counts, B overlaps A and is skipped, and the question itself makes it 2.
    const calls = performance
      .getEntriesByType('resource')
      .filter((entry) => entry instanceof PerformanceResourceTiming)
      .filter((call) => call.name.includes('/api/'))
      .sort((one, other) => one.responseEnd - other.responseEnd);
    // Only answers that were there when the question was sent can have held it up. Without a
    // matching call this is 0 and the result stays 1.
    const end = calls.find((call) => call.name.includes(name))?.startTime ?? 0;
    let count = 1;
    let lastAnswer = 0;
    for (const { startTime, responseEnd } of calls) {
      if (startTime < lastAnswer || responseEnd > end) continue;
      count += 1;
      lastAnswer = responseEnd;
    }
    return count;
  }, last);

road("Home's first posts wait for two answers, one after the other", async ({ backend, open }) => {
  // Lands on Home, not in the deck.
  const page = await open({ member: 1006 });
  await isInside(page);
  // The delay makes waiting visible: calls sent together overlap and count once, while a call that
  // needs an earlier answer starts after it. The rules come after the first start, so only the
  // reload is slowed.
  for (const path of ['*', '*/*'])
    await backend.rule({ method: 'GET', path, times: 0, delay_ms: 300 });
  await startAgain(page);
  const posts = page.getByTestId(/^feed_item_\d+_top_row/);
  await posts.first().waitFor();
  assert.equal(await answersInARow(page, '/news_feed'), 2);
});

road('a refused token leads to the login screen and is forgotten', async ({ backend, open }) => {
  const page = await open({ member: 1001 });
  await isInside(page);
  // Both ways in have to be refused, since a start whose session fails could still get in with the
  // token.
  await backend.rule({ method: 'GET', path: 'login/session', reply: { status: 401, body: {} } });
  await backend.rule({
    method: 'POST',
    path: 'login/access_token',
    refuse: { error_detail_message: 'no' },
  });
  await startAgain(page);
  await isAtLogin(page);
  await eventually(
    () => secrets(page),
    ({ token, jwt }) => !token && !jwt,
  );
});

road('a backend that is down or in trouble logs nobody out', async ({ open }) => {
  const page = await open({ member: 1001 });
  await isInside(page);
  // The slash after "login" limits this to the session check and the login by token; the login by
  // password stays open.
  const calls = /\/api\/user\/.*\/login\//;
  // A 403 with a page of HTML comes from something between app and backend, so it must not count
  // as a refusal of the token.
  const filterPage = { status: 403, contentType: 'text/html', body: '<h1>Engellendi</h1>' };
  // Three kinds of trouble in turn: no answer at all, an error of the server, and a foreign page.
  for (const answer of [undefined, { status: 500, json: {} }, filterPage]) {
    await page.route(calls, (route) => (answer ? route.fulfill(answer) : route.abort()));
    await startAgain(page);
    await page.getByRole('alertdialog').waitFor();
    await page.keyboard.press('Escape');
    await isAtLogin(page);
    assert.ok((await secrets(page)).token);
    // Otherwise the last answer would still be in force at the start below, which has to succeed.
    await page.unroute(calls);
  }
  await startAgain(page);
  await isInside(page);

  // Leaves the page without a session but with its token, and with the way to the backend open
  // again.
  const startWithoutAnswer = async () => {
    await page.route(calls, (route) => route.abort());
    await startAgain(page);
    await page.getByRole('alertdialog').waitFor();
    await page.keyboard.press('Escape');
    await page.unroute(calls);
  };
  await startWithoutAnswer();
  // The event alone has to bring the member in, without a reload or a login by hand.
  await page.evaluate(() => window.dispatchEvent(new Event('online')));
  await isInside(page);

  // Nor does the login that one member left let another one in.
  await startWithoutAnswer();
  // Read before the other member logs in, to show afterwards that the new login has replaced it.
  const { token } = await secrets(page);
  await logIn(page, 1005);
  await isInRegistration(page);
  assert.ok(token && token !== (await secrets(page)).token);
});

road('a stored record of garbage or of an older build stops no start', async ({ open }) => {
  const page = await open();
  await isAtLanding(page);
  const address = page.url();
  // Writes the records from a page of the same origin on which no app runs, then starts the app on
  // them.
  const startWith = async (stored: Record<string, string>) => {
    // A running app would write its own record over it.
    await page.goto(new URL('/favicon.ico', address).href);
    await page.evaluate((entries) => {
      for (const [key, text] of Object.entries(entries)) localStorage.setItem(key, text);
    }, stored);
    await page.goto(address);
  };
  // Broken JSON, JSON of the wrong shape, and a bare null: each counts as no record, hence the
  // landing page.
  await startWith({
    persistedReduxState: '{"loggedInBefore":tr',
    persistedCookieReduxState: '[1]',
    persistedRateReduxState: 'null',
  });
  await isAtLanding(page);
  // Here the fields beside "loggedInBefore" have the wrong shape, yet that one must still be
  // heeded: login screen, not landing page.
  await startWith({
    persistedReduxState: '{"loggedInBefore":true,"deviceInfo":7,"appLaunch":{}}',
  });
  await isAtLogin(page);
});

road('an unfinished registration goes on with its questions', async ({ backend, open }) => {
  const page = await open({ member: 1005 });
  await isInRegistration(page);
  // One is the login by password that fetches the token for the window, the other the app's own
  // login with that token.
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
    await isAtLanding(page);

    // The clock has hardly moved since "Şimdi Değil", so this start must not ask again.
    await startAgain(page);
    await isAtLanding(page);

    // 49 hours are one more than the two days of silence, so the question is due again.
    await page.clock.setSystemTime(new Date(time.getTime() + 49 * 3_600_000));
    await startAgain(page);
    await notNow.waitFor();
    await page.getByRole('button', { name: 'Değişiklikleri Gör' }).click();
    const cancel = { name: 'Vazgeç' };
    await page.getByRole('button', cancel).waitFor();
    await page.keyboard.press('Escape');
    await isAtLanding(page);

    await backend.settings({ is_update_needed: true });
    const other = await open({ member: 1001, time });
    const update = other.getByRole('button', { name: 'Şimdi Güncelle' });
    await update.waitFor();
    await other.keyboard.press('Escape');
    // A trial click checks that the button can be pressed without pressing it, which shows that
    // Escape left it in place.
    await update.click({ trial: true });
    assert.equal(await other.getByRole('button', cancel).count(), 0);
    assert.equal((await backend.log(sessionCheck)).length, 0);
    // The server hears of a start that got nowhere.
    await other.clock.fastForward(10_000);
    const [report] = await eventually(
      () => backend.log(/reports\/errors/),
      (reports) => reports.length === 1,
    );
    assert.match(report?.body ?? '', /"error_type":"react_native_authLoadingScreen"/);
  },
);

road('behind a required update nothing shows of a session that is there first', async (walk) => {
  const { backend, open } = walk;
  const page = await open({ member: 1001 });
  await isInside(page);
  await backend.settings({ is_update_needed: true });
  // Listens before the reload, or a quick answer could be missed.
  const session = page.waitForResponse(/login\/session/);
  // Holds back the news of the update until the app has taken in the session, which forces the
  // order this road is about. It relies on the app asking for both at once; if one waited for the
  // other, this would never end.
  await page.route(/app_releases/, async (route) => {
    await takenIn(page, session);
    await route.fallback();
  });
  await startAgain(page);
  await page.getByRole('button', { name: 'Şimdi Güncelle' }).waitFor();
  const views = await askedOutside(page, 'firebase.logScreenView');
  assert.doesNotMatch(JSON.stringify(views), /App_/);
});

/**
 * Each link with the view it must log. The encoded slash in "p%2Fq" has to stay inside one part of
 * the path.
 */
const links = [
  ['/messages/sent/2', 'App_Message'],
  ['/user/1002/p%2Fq', 'App_User_Detail'],
  ['/search/3', 'App_Search'],
  ['/visits', 'App_Visits'],
  ['/favorites/byThem', 'App_Favorite'],
  ['/winks', 'App_Wink'],
  ['/notifications', 'App_Notifications'],
  ['/profile-edit', 'App_ProfileEdit'],
  ['/account', 'App_Account_AccountMain'],
  ['/matches', 'App_Match'],
] as const;
const openLink = (page: Page, link: string) =>
  page.evaluate((url) => globalThis.velvanoTest?.openLink?.(url), `https://www.example.com${link}`);

road('a link opens its screen while the app runs and when it starts', async ({ open }) => {
  const page = await open({ member: 1001 });
  await isInside(page);
  // Must open nothing: any view it logged would upset the exact list compared below.
  await openLink(page, '/user/1001/..');
  for (const [link, name] of links) {
    await openLink(page, link);
    await viewed(page, name);
  }
  const views = await askedOutside(page, 'firebase.logScreenView');
  // The first view belongs to the start itself; after it comes exactly one for each link, in
  // order.
  assert.deepEqual(
    views.slice(1).flat(),
    links.map(([, name]) => name),
  );

  for (const [path, name] of links) {
    const started = await open({ member: 1001, path });
    await viewed(started, name);
    // A profile has the window to itself, also while it is edited.
    const profile = started.getByTestId(/^profile(_edit)?_screen$/);
    await (/User|ProfileEdit/.test(name) ? profile.waitFor() : isInside(started));
    // The link is gone from the address once it has been followed.
    assert.equal(new URL(started.url()).pathname, '/');
    await started.close();
  }
});

road('a link for guests opens at once, one for members after the login', async ({ open }) => {
  const page = await open({ path: '/gizlilik_sozlesmesi.php' });
  await page.getByRole('dialog', { name: 'Gizlilik Sözleşmesi' }).waitFor();
  await page.keyboard.press('Escape');
  await isAtLanding(page);
  await openLink(page, '/sifre-guncelle?auth_code=c');
  await page.getByTestId('reset_password_new_input').waitFor();

  // The link has to outlast the login screen: it is given before anyone is logged in and opens
  // only afterwards.
  const guest = await open({ path: '/messages' });
  await logIn(guest, 1001);
  await isInside(guest);
  await viewed(guest, 'App_Message');
});

road('members land where their test sends them', async ({ open }) => {
  for (const member of [1006, 1007]) {
    const page = await open({ member });
    await isInside(page);
    const views = await askedOutside(page, 'firebase.logScreenView');
    assert.deepEqual(views.at(-1), ['App_Home']);
  }
});
