/*
 * Takes a logged-in member through the tab bar and its badges, the reports of leaving and coming
 * back, the account menu, and two ways of logging out. A road prepares the backend where it has
 * to, opens a page, acts on it through test IDs and then waits for what the page shows. What the
 * page itself cannot tell is read from the backend's log or from the browser's storage. Rules and
 * member changes that must hold from the first request come before `open`, since the app may ask
 * as soon as it loads.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { isAtLanding, isAtLogin, isInside, logIn, logOut } from './doors';
import { turnApp } from './hands';
import { eventually, road, type Steering } from './harness';

const tab = (page: Page, key: string) => page.getByTestId(`${key}_button`);
/**
 * `waitFor` waits for visibility by default and throws when its time is up, so a call to this is a
 * check in itself and needs no assert.
 */
const shows = (page: Page, testId: string) => page.getByTestId(testId).waitFor();
const badge = (page: Page, key: string) => page.getByTestId(`${key}_badge`);
/**
 * The match is exact because `getByText` otherwise accepts a part of the text: waiting for "99"
 * would also be content with "99+".
 */
const badgeBecomes = (page: Page, key: string, text: string) =>
  badge(page, key).getByText(text, { exact: true }).waitFor();

const countsPath = 'me/counts';
/**
 * Doubles as the type of the server's answer, so `countAs` accepts no key that is missing here.
 */
const counts = {
  count_unread_messages: 0,
  count_all_unseen_matches: 0,
  count_new_profile_visitors: 0,
  count_notseen_favoredby: 0,
  count_unseen_winks: 0,
  count_unseen_notifications: 0,
  count_unseen_swipe_likes: 0,
  count_swipe_candidates: 0,
};
/**
 * Counts that are not named stay at 0, so a road sees no badge number that it did not ask for
 * itself.
 */
const countAs = (backend: Steering, changed: Partial<typeof counts>) =>
  backend.rule({
    method: 'GET',
    path: countsPath,
    times: 0,
    reply: { status: 200, body: { result_code: 1, data: { ...counts, ...changed } } },
  });
/**
 * The callback runs in the browser and cannot see the test's variables, so both values travel as
 * its argument. Where the page offers no `setFlag`, nothing happens and no error is raised.
 */
const setFlag = (page: Page, flag: string, value: string) =>
  page.evaluate(
    ([name, setting]) => {
      const control = globalThis.velvanoTest as { setFlag?: (...flag: string[]) => void };
      control.setFlag?.(name, setting);
    },
    [flag, value] as const,
  );

road(
  'a new message shows in the badge at once, one read elsewhere within a minute',
  async ({ backend, open }) => {
    const page = await open({ member: 1001, time: new Date() });
    const elif = await backend.as(1001);
    // The starting number comes from the server instead of being written down here. With 2 unread
    // messages the badge must say 2 now and 3 after the next message.
    const { data } = await elif<{ data: typeof counts }>('GET', countsPath);
    const unread = data.count_unread_messages;
    await badgeBecomes(page, 'messages', String(unread));

    const mehmet = await backend.writer(1002);
    await backend.hears(1001);
    await mehmet.write('Yarın görüşelim mi?');
    await badgeBecomes(page, 'messages', String(unread + 1));

    // Nobody else has written anything that is still unread.
    await elif('GET', 'me/conversations/1002');
    // The read above was made by the test's own client, not by the page, as if on another device.
    // Running the page's clock fires the timers due within 60 seconds without a real minute
    // passing. The badge must then be gone, not say 0.
    await page.clock.runFor(60_000);
    await badge(page, 'messages').waitFor({ state: 'hidden' });
  },
);

road(
  'the server hears once that the app was left and once that it is back',
  async ({ backend, open }) => {
    const page = await open({ member: 1001 });
    await isInside(page);
    // The window of the road before may still say goodbye, with a login that is no more.
    const reports = async () =>
      (await backend.log(/PUT .*me\/screen_/)).filter(({ status }) => status === 200);
    // A turn of the app waits for the report of the one before, so the order in the log is the
    // order of the turns. The lengths are compared for equality, so surplus reports do not pass as
    // the expected number.
    await eventually(reports, ({ length }) => length === 1);
    await turnApp(page, 'hidden');
    await eventually(reports, ({ length }) => length === 2);
    await turnApp(page, 'visible');
    const sent = await eventually(reports, ({ length }) => length === 3);
    // The last part of the URL is enough to tell the reports apart: a path ending in
    // `me/screen_hidden` gives `screen_hidden`.
    assert.deepEqual(
      sent.map(({ url }) => url.split('/').pop()),
      ['screen_visible', 'screen_hidden', 'screen_visible'],
    );
  },
);

// Both loops together register four roads, two languages at two widths, because the length of the
// labels and the room for them both decide whether something is cut.
for (const { member, language } of [
  { member: 1001, language: 'Turkish' },
  { member: 1004, language: 'German' },
]) {
  for (const width of [360, 430]) {
    road(
      `six tabs appear with the flag, and nothing of them is cut: ${language}, ${width} wide`,
      async ({ backend, open }) => {
        // The badges are tried on both sides of their limit: 99 is still written out, while 100
        // becomes "99+".
        const many = 100;
        await countAs(backend, {
          count_unread_messages: many,
          count_new_profile_visitors: 99,
          count_unseen_swipe_likes: many,
          count_unseen_notifications: many,
        });
        const page = await open({ member, width });
        await isInside(page);
        assert.equal(await page.getByRole('tab').count(), 5);
        await setFlag(page, 'navigation-six-buttons', 'six-buttons');
        // `count()` reads once and does not wait, so the new tab has to be there before the tabs
        // are counted again.
        await tab(page, 'visits').waitFor();
        assert.equal(await page.getByRole('tab').count(), 6);
        await badgeBecomes(page, 'visits', '99');
        await badgeBecomes(page, 'notifications', '99+');

        // Runs inside the page and gives the texts that are cut, over all tabs, so a failing
        // comparison names them.
        const cut = await page.getByRole('tab').evaluateAll((tabs) =>
          tabs.flatMap((element) => {
            const own = element.getBoundingClientRect();
            return [...element.querySelectorAll<HTMLElement>('*')]
              .filter((part) => {
                const { left, right } = part.getBoundingClientRect();
                // Positions can be fractions of a pixel, hence the half pixel of tolerance. In a
                // tab that ends at 120, a text ending at 120.4 passes and one ending at 121 is
                // reported.
                const isOutside = left < own.left - 0.5 || right > own.right + 0.5;
                // Looks at the innermost elements with text, since a container would report its
                // children's text again. A text wider than its own box counts as cut even when the
                // box lies within the tab.
                const isText = part.childElementCount === 0 && part.textContent !== '';
                return isText && (isOutside || part.scrollWidth > part.clientWidth);
              })
              .map((part) => part.textContent);
          }),
        );
        assert.deepEqual(cut, []);
      },
    );
  }
}

road(
  'every tab and every row of the account menu opens its page and comes back',
  async ({ open }) => {
    const page = await open({ member: 1001, control: { platform: 'ios' } });
    await isInside(page);
    for (const key of ['home', 'messages', 'swipe', 'likes']) {
      await tab(page, key).click();
      await page.locator(`[data-testid="${key}_button"][aria-selected="true"]`).waitFor();
    }
    await tab(page, 'account').click();
    await shows(page, 'account_menu_avatar');

    // The order of the keys matters as well: it is compared with the order of the rows on the
    // screen. An empty title skips the check of the heading.
    const titles = {
      profileEdit: 'Profili Düzenle',
      // Somebody's page has no title.
      profilePreview: '',
      preferences: 'Tercihlerim',
      search: 'Arama',
      visits: 'Profil Ziyaretleri',
      favorites: 'Favoriler',
      winks: 'Göz Kırpmalar',
      account: 'Hesap Ayarları',
      notifications: 'Bildirimler',
      help: 'Yardım Merkezi',
    };
    const rows = page.locator('[data-testid^="account_menu_row_"]');
    const ids = await rows.evaluateAll((elements) =>
      elements.map((element) => element.getAttribute('data-testid')),
    );
    assert.deepEqual(
      ids,
      Object.keys(titles).map((key) => `account_menu_row_${key}`),
    );
    for (const [key, title] of Object.entries(titles)) {
      await page.getByTestId(`account_menu_row_${key}`).click();
      // The menu has to be gone before the way back. Otherwise a row that opens nothing would
      // pass, because the avatar awaited at the end would never have left.
      await page.getByTestId('account_menu_avatar').waitFor({ state: 'hidden' });
      if (title) await page.getByRole('heading', { name: title, exact: true }).waitFor();
      await page.goBack();
      await shows(page, 'account_menu_avatar');
    }
  },
);

road(
  'a running boost shows its time from the first second; who has no super like still gets to the deck',
  async ({ backend, open }) => {
    const inventory = {
      remaining_boosts: 0,
      remaining_boost_seconds: 3600,
      remaining_superlikes: 0,
    };
    // Taken before the boost is given, so the time allowed below covers everything that happens
    // from then on.
    const start = Date.now();
    await backend.changeMember(1001, { inventory });
    const page = await open({ member: 1001 });
    await tab(page, 'account').click();
    const shown = (await page.getByRole('timer').textContent()) ?? '';
    assert.match(shown, /^\d\d:\d\d:\d\d$/);
    const [hours = 0, minutes = 0, seconds = 0] = shown.split(':').map(Number);
    // "00:59:57" is 3597 seconds, so 3 are gone. The next line allows from 0 up to the real time
    // since `start` plus one second for rounding: after 2.4 seconds 3 may be gone, but not 4.
    const gone = 3600 - (hours * 3600 + minutes * 60 + seconds);
    assert.ok(gone >= 0 && gone <= (Date.now() - start) / 1000 + 1, shown);
    await page.getByTestId('account_menu_superlike').getByText('0 adet').click();
    await page.getByRole('heading', { name: 'Keşfet' }).waitFor();
  },
);

road(
  'an order to log out clears the member although the server refuses, and the next one sees nothing of them',
  async ({ backend, open }) => {
    const page = await open({ member: 1001 });
    await isInside(page);
    // The date lies far ahead, so the entry's age cannot be the reason when the list is empty
    // after the logout.
    const cookie = { key: 'rated', value: 1, expireDate: '2099-01-01T00:00:00.000Z' };
    await page.evaluate(
      (text) => localStorage.setItem('persistedCookieReduxState', text),
      JSON.stringify({ cookies: [cookie] }),
    );
    // The entry was written past the running app, which gets to read it from storage when it
    // starts again.
    await page.reload();
    await tab(page, 'account').click();
    await page.getByText('Elif').first().waitFor();
    const cityOfMember = () =>
      page.evaluate(
        () => JSON.parse(localStorage.persistedReduxState).postLoginData.user_city_text,
      );
    // The city must have been stored first, or finding it empty after the logout would prove
    // nothing.
    await eventually(cityOfMember, (city) => city !== '');
    const kept = await eventually(
      () => page.evaluate((): Record<string, string> => ({ ...sessionStorage })),
      ({ jwt, authAccessToken }) => Boolean(jwt && authAccessToken),
    );

    // The dialog is left open on purpose, so the order to log out arrives while something covers
    // the page.
    await page.getByTestId('account_menu_boost').click();
    await page.getByTestId('boost_modal_start').waitFor();
    // The refusal must be in place before the event, which is what makes the app send its logout.
    await backend.rule({ method: 'POST', path: 'logout', reply: { status: 500, body: {} } });
    await backend.event(1001, 'wsm_logout', { user_id: 1001 });
    await isAtLogin(page);
    // The way to tell the server goes last, once it has answered.
    const left = await eventually(
      () =>
        page.evaluate(() => ({
          secrets: JSON.stringify({ ...sessionStorage }),
          plain: JSON.stringify({ ...localStorage }),
          cookies: JSON.parse(localStorage.persistedCookieReduxState).cookies,
        })),
      ({ secrets }) => !secrets.includes('untoldLogout'),
    );
    // A token that was not there is skipped; `includes` would otherwise search for the word
    // "undefined".
    for (const secret of [kept.jwt, kept.authAccessToken, kept.authRefreshToken]) {
      assert.ok(!secret || !(left.secrets + left.plain).includes(secret));
    }
    assert.deepEqual(left.cookies, []);
    assert.equal(await cityOfMember(), '');
    assert.equal((await backend.log(/POST .*\/logout/)).length, 1);

    // Nobody is told that the server refused.
    assert.equal(await page.getByRole('alertdialog').count(), 0);
    await logIn(page, 1002);
    await tab(page, 'account').click();
    await page.getByText('Mehmet').first().waitFor();
    // Elsewhere she may well be among the people whom the service shows him.
    const own = await page.locator('[data-testid^="account_menu"]').allInnerTexts();
    // The lower bound keeps an empty menu from passing, as a list without texts contains no name
    // either.
    assert.ok(own.length > 5 && !own.join().includes('Elif'));
    const stored = await page.evaluate(() => JSON.stringify({ ...localStorage }));
    // The new member's number shows that the storage has been written again, so the missing name
    // is not due to an empty store.
    assert.ok(!stored.includes('Elif') && stored.includes('1002'));
  },
);

road(
  'who logs out is asked first, and no way back shows their pages again',
  async ({ backend, open }) => {
    const page = await open({ member: 1001 });
    // Answering with "Vazgeç" must leave the server untouched; the second call then goes through
    // with it.
    await logOut(page, 'Vazgeç');
    assert.equal((await backend.log(/POST .*\/logout/)).length, 0);
    await logOut(page);
    await isAtLanding(page);
    const kept = await page.evaluate(() =>
      JSON.stringify([{ ...sessionStorage }, { ...localStorage }]),
    );
    assert.doesNotMatch(kept, /Elif|example\.test/);
    // One step back already leaves the app, so no page from before the logout remains in the
    // history. Going forward enters it again, where either of two first screens will do.
    await page.goBack();
    await page.waitForURL('about:blank');
    await page.goForward();
    await page
      .getByTestId('landing_signup_button')
      .or(page.getByTestId('login_login_button'))
      .waitFor();
    assert.equal(await page.getByRole('tablist').count(), 0);
    assert.equal(new URL(page.url()).pathname, '/');
  },
);
