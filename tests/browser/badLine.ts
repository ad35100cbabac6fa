/*
 * Plays a member's evening in a real browser against a backend started for that seed, then
 * compares server state and screens with what was done. `runAll` hands seeds to a few parallel
 * runners, and `runSeed` sets up server and page and turns a thrown error into a failed evening.
 * Within `spendEvening`, each action is a `Deed` that `insist` presses and polls until the screen
 * shows it done. The seeded generator feeds the route handler that spoils writing calls, so the
 * faults follow from the seed and the order of calls. Snapshots of the member are taken before the
 * first deed and after the last.
 */
import assert from 'node:assert/strict';
import { setTimeout as wait } from 'node:timers/promises';
import type { Browser, Locator, Page } from 'playwright-core';
import { createBackend } from '../../backend/server';
import { dialog, seen } from './hands';
import { pickFromGallery } from './photoPicker';
import { openRoute, openWindow, type Steering, startBrowser, steer } from './windows';

/**
 * An evening on a bad line: of what a member does, a tenth never arrives, a tenth is done but loses its answer, and a
 * tenth is answered after 5 to 25 s. They press again whatever is told as failed. In the end the server holds each
 * deed once, and the screens show what it holds. Each number given is a seed of its own.
 */
const seeds = process.argv.slice(2).map(Number);
/**
 * Evenings in progress together; they share the browser, but each has its own backend and page.
 */
const atOnce = 3;

/** The same chances for the same seed. */
function chancesOf(seed: number) {
  // The state stays a 32-bit integer: `| 0` wraps the sum and `Math.imul` multiplies without
  // losing low bits. `>>> 0` makes the result unsigned before the division, so a draw is at least
  // 0 and below 1.
  let state = seed;
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  };
}

/**
 * `calls` counts each matched call that isn't a GET, and the other three are parts of it. Calls
 * answered at once are the difference: 20 calls with 2 lost, 1 unheard and 3 late leave 14.
 */
type Tally = { calls: number; lost: number; unheard: number; late: number };

/** What members do goes over the bad line; what they read comes as usual. */
async function makeLineBad(page: Page, chance: () => number): Promise<Tally> {
  const tally = { calls: 0, lost: 0, unheard: 0, late: 0 };
  const deeds =
    /v10\.2\/(swipe\/right|use\/|me$|me\/(news_feed|photos|complaints|name|settings\/notifications)$)/;
  // The tally is returned before any call has come in and is filled by this handler later, so its
  // numbers are final only when read at the end of the evening.
  await page.route(deeds, async (route) => {
    if (route.request().method() === 'GET') return route.fallback();
    tally.calls += 1;
    // Every spoilable call takes two draws, whatever its fate, and a late one takes a third. Draws
    // go to calls in order of arrival, so adding a draw here changes what all later calls of a
    // seed meet.
    const luck = chance();
    // What breaks off is noticed at once, what is swallowed never.
    const isSwallowed = chance() < 0.5;
    // Returning without settling the route leaves the request pending, so the page hears nothing
    // until it gives up by itself.
    const drop = () => (isSwallowed ? undefined : route.abort('connectionfailed'));
    if (luck < 0.1) {
      tally.lost += 1;
      return drop();
    }
    if (luck < 0.2) {
      tally.unheard += 1;
      // The server carries out the call here, and its response is thrown away. Pressing again
      // after this is what could make a deed count twice.
      await route.fetch();
      return drop();
    }
    if (luck < 0.3) {
      tally.late += 1;
      // A draw of 0.5 waits 15,000 ms. The server gets the call only after the wait, so a late
      // deed is also done late.
      await wait(5_000 + 20_000 * chance());
    }
    const response = await route.fetch();
    // The app may have given up.
    await route.fulfill({ response }).catch(() => {});
  });
  return tally;
}

/** Notes how long after a press something changes on screen. A clock that counts down is no answer to it. */
const watchScreen = (page: Page) =>
  page.evaluate(() => {
    const isClock = ({ target }: MutationRecord) => /^\d\d:\d\d$/.test(target.textContent ?? '');
    // `pressedAt` of 0 means no press is waiting for a change. A new click overwrites it, so the
    // time runs from the latest press.
    const watch = { pressedAt: 0, silence: 0 };
    const end = () => {
      if (watch.pressedAt === 0) return;
      watch.silence = Math.max(watch.silence, performance.now() - watch.pressedAt);
      watch.pressedAt = 0;
    };
    new MutationObserver((changes) => {
      // One change that isn't a clock is enough to end the silence, even if clocks ticked in the
      // same batch.
      if (!changes.every(isClock)) end();
    }).observe(document.body, {
      subtree: true,
      childList: true,
      characterData: true,
      attributes: true,
    });
    // Listening in the capture phase stamps the press before handlers on the clicked element run,
    // so changes they make at once already count as the answer.
    document.addEventListener(
      'click',
      () => {
        watch.pressedAt = performance.now();
      },
      true,
    );
    Object.assign(globalThis, {
      longestSilence: () => {
        // Counts a press still unanswered at this moment, which would otherwise be missing from
        // the maximum.
        end();
        return watch.silence;
      },
    });
  });

/**
 * `insist` calls `isDone` over and over, before and after a press, so it must bear repetition.
 * Some versions also act, closing news or confirming a sheet that `press` opened.
 */
type Deed = {
  name: string;
  isDone: () => Promise<boolean>;
  press: () => Promise<unknown>;
  /** Otherwise an alert says so. */
  hasFailed?: () => Promise<boolean>;
};

/**
 * Well above the longest delay of 25 s, because a swallowed call ends only when the app stops
 * waiting for it.
 */
const longestWait = 150_000;
const isSeen = (locator: Locator) =>
  locator
    .first()
    .isVisible()
    .catch(() => false);

/** Does something until it is done, and once more whenever the app calls it failed. Gives how often it did. */
async function insist(page: Page, deed: Deed): Promise<number> {
  const acknowledge = dialog(page).getByRole('button').first();
  for (let told = 0; told < 15; told += 1) {
    // A press right after the last one counts as its double.
    await page.waitForTimeout(350);
    // Asked before each press, so a deed that took effect although it was reported as failed isn't
    // done a second time.
    if (await deed.isDone()) return told;
    await deed.press();
    await page.waitForTimeout(200);
    const end = Date.now() + longestWait;
    for (;;) {
      if (await deed.isDone()) return told;
      if (await isSeen(acknowledge)) {
        await acknowledge.click();
        // The alert must be gone before the next round, or it would be read as a second failure.
        await dialog(page).waitFor({ state: 'detached' });
        break;
      }
      if (await deed.hasFailed?.()) break;
      if (Date.now() > end) throw new Error(`${deed.name}: no word for ${longestWait} ms`);
      await page.waitForTimeout(100);
    }
  }
  throw new Error(`${deed.name}: failed again and again`);
}

/** Closes what announces a match or a super like that was sent. */
async function closeNews(page: Page) {
  const close = seen(page, 'swipe_match_modal_close_button');
  const ok = page.getByTestId('superlike_modal_finished').getByRole('button');
  for (const button of [close, ok]) if (await isSeen(button)) await button.first().click();
}

/** Decides about the card in front; a super like passes through its sheet. */
async function decide(page: Page, kind: 'right' | 'super_like'): Promise<Deed> {
  // The text of the front card is read before the press and compared afterwards, so build this
  // deed just before insisting on it. It relies on the next card having a different text.
  const card = page.getByTestId('profile_photo_over_name_and_age').first();
  await card.waitFor();
  const before = await card.innerText();
  const send = seen(page, 'superlike_modal_send_button');
  let isSent = false;
  return {
    name: kind,
    async press() {
      isSent = false;
      // After a failure the sheet may still be open; then the swipe button is skipped and `isDone`
      // sends from the sheet again.
      if (!(await isSeen(send))) await seen(page, `swipe_${kind}_button`).click();
    },
    async isDone() {
      await closeNews(page);
      // `isSent` allows one click on send per press, however often the polling comes by while the
      // sheet stays visible.
      if (!isSent && (await isSeen(send))) {
        isSent = true;
        await send.click();
      }
      // A card that can't be read within a second counts as unchanged, so an empty deck or a
      // redraw isn't taken for success.
      const name = await card.innerText({ timeout: 1_000 }).catch(() => before);
      return name !== before && (await page.getByRole('dialog').count()) === 0;
    },
  };
}

/**
 * Works in two steps like the super like: `press` opens the sheet and `isDone` starts the boost
 * once per press. It is done when no dialog is left and the header button shows as active.
 */
function boost(page: Page): Deed {
  const start = seen(page, 'boost_modal_start_button');
  const ok = seen(page, 'boost_modal_ok_button');
  let isStarted = false;
  return {
    name: 'boost',
    async press() {
      isStarted = false;
      if (!(await isSeen(start))) await seen(page, 'swipe_header_boost_button').click();
    },
    async isDone() {
      if (!isStarted && (await isSeen(start))) {
        isStarted = true;
        await start.click();
      }
      if (await isSeen(ok)) await ok.click();
      const isOpen = (await page.getByRole('dialog').count()) > 0;
      return !isOpen && isSeen(seen(page, 'swipe_header_boost_button_active'));
    },
  };
}

/**
 * The box must be filled beforehand, since an empty one reads as done without a press. `hasFailed`
 * is asked only after `isDone` said no, so a visible send button then means the text is still
 * unsent.
 */
const post = (page: Page): Deed => {
  const box = page.getByTestId('news_feed_status_share_input_005');
  const send = page.getByTestId('news_feed_status_share_send_button_005');
  return {
    name: 'post',
    isDone: async () => (await box.inputValue()) === '',
    press: () => send.click(),
    hasFailed: () => isSeen(send),
  };
};

/**
 * Place 4 must be empty at the start, because any picture in it counts as done. A retry goes
 * through the try-again button if it shows, and picks the photo anew either way.
 */
const photo = (page: Page): Deed => {
  const again = seen(page, 'photo_upload_try_again');
  const place = page.getByTestId('photo_add_button_4');
  return {
    name: 'photo',
    isDone: () => isSeen(place.locator('img')),
    async press() {
      await ((await isSeen(again)) ? again : place).click();
      await pickFromGallery(page);
      await seen(page, 'photo_upload_send').click();
    },
  };
};

const answer = (page: Page, text: string): Deed => {
  const row = page.getByTestId('profile_edit_row_aboutyourself');
  const field = page.getByTestId('profile_edit_question_input_aboutyourself');
  return {
    name: 'answer',
    // The row alone isn't enough: while the input is still open, the answer isn't taken as saved.
    isDone: async () => !(await isSeen(field)) && (await row.innerText()).includes(text),
    async press() {
      if (!(await isSeen(field))) await row.click();
      await field.fill(text);
      await seen(page, 'profile_edit_question_save').click();
    },
  };
};

const complaint = (page: Page): Deed => ({
  name: 'complaint',
  isDone: async () => !(await isSeen(seen(page, 'send_report_button'))),
  press: () => seen(page, 'send_report_button').click(),
});

/**
 * `isOn` is the wanted state as `aria-checked` spells it. Each press flips the switch, so the
 * check before pressing also keeps a retry from turning it back.
 */
const turning = (page: Page, isOn: string): Deed => {
  const row = seen(page, 'notification_switch_allow_email');
  return {
    name: 'switch',
    isDone: async () =>
      (await row.getAttribute('aria-checked')) === isOn &&
      (await row.getAttribute('aria-busy')) !== 'true',
    press: () => row.click(),
  };
};

const naming = (page: Page, name: string): Deed => ({
  name: 'name',
  // The comma marks the end of the name: "Elif Su," isn't found in "Elif SuSu,", so a longer name
  // can't pass for a shorter one.
  isDone: () => isSeen(seen(page, 'account_header_name').getByText(`${name},`)),
  async press() {
    await seen(page, 'account_name_input').fill(name);
    await seen(page, 'account_name_button').click();
  },
});

type Member = {
  name: string;
  inventory: { remaining_superlikes: number; remaining_boosts: number };
  pictures: unknown[];
  answers: Record<string, unknown>;
};

async function spendEvening(page: Page, backend: Steering, seed: number) {
  const chance = chancesOf(seed);
  const member = async () => (await backend.member(1001)) as Member;
  // Taken before any deed, as the final check compares differences in stock and pictures rather
  // than fixed totals.
  const before = await member();
  await openRoute(page, 'App', { screen: 'Swipe' });
  const tally = await makeLineBad(page, chance);
  await watchScreen(page);
  const told: Record<string, number> = {};
  const go = async (deed: Deed) => {
    // Failures add up per deed name, so the four `right` swipes share one number.
    told[deed.name] = (told[deed.name] ?? 0) + (await insist(page, deed));
  };
  const openAccount = (screen: string) =>
    openRoute(page, 'App', { screen: 'Account', params: { screen } });

  for (const kind of ['right', 'super_like', 'right', 'super_like', 'right', 'right'] as const)
    await go(await decide(page, kind));
  await go(boost(page));

  await openRoute(page, 'App', { screen: 'Home' });
  const written = `Bugün ${seed} kere güldüm`;
  await page.getByTestId('news_feed_status_share_input_005').fill(written);
  await go(post(page));

  await openRoute(page, 'App', { screen: 'ProfileEdit' });
  await go(photo(page));
  const about = `Kedileri ${seed} kat severim.`;
  await go(answer(page, about));

  const content = { userId: 1002, userName: 'Mehmet' };
  await openRoute(page, 'App', {
    screen: 'DetailedAction',
    params: { action: 'ReportUser', content },
  });
  await page.getByTestId('user_report_select_reason').click();
  await page.getByRole('menuitem', { name: 'Sahte Profil', exact: true }).click();
  await page.getByTestId('user_report_reason_profile').fill('Fotoğraflar ona ait değil');
  await go(complaint(page));
  const ok = page.getByRole('button', { name: 'Tamam', exact: true });
  if (await isSeen(ok)) await ok.first().click();

  await openAccount('AccountNotifications');
  await seen(page, 'notification_kind_ntf_new_message').click();
  const isOn = await seen(page, 'notification_switch_allow_email').getAttribute('aria-checked');
  await go(turning(page, isOn === 'true' ? 'false' : 'true'));

  await openAccount('AccountChangeUserName');
  // The remainder picks one of three names: seed 7 gives 1 + 1 repeats, "Elif SuSu".
  const name = `Elif ${'Su'.repeat(1 + (seed % 3))}`;
  await go(naming(page, name));

  // What the server holds.
  const after = await member();
  // Counts calls the server answered with 200, whether or not the answer reached the page. The
  // patterns end in `$`, so calls to longer paths don't count.
  const done = async (call: RegExp) =>
    (await backend.log(call)).filter(({ status }) => status === 200).length;
  // The expected numbers follow from the steps above: two `super_like` among the six decisions,
  // and one each of the others. Change both together.
  assert.deepEqual(
    {
      superlikes: before.inventory.remaining_superlikes - after.inventory.remaining_superlikes,
      boosts: before.inventory.remaining_boosts - after.inventory.remaining_boosts,
      posts: await done(/POST \S*me\/news_feed$/),
      photos: after.pictures.length - before.pictures.length,
      complaints: await done(/POST \S*me\/complaints$/),
      about: after.answers.aboutyourself,
      name: after.name,
    },
    { superlikes: 2, boosts: 1, posts: 1, photos: 1, complaints: 1, about, name },
  );

  // What the screens show of it.
  await openRoute(page, 'App', { screen: 'Home' });
  const posts = page.getByTestId(/_status_text$/).filter({ hasText: written });
  // `count` doesn't wait, so the first post has to be on screen before counting can reveal a
  // double.
  await posts.first().waitFor();
  assert.equal(await posts.count(), 1);
  await openRoute(page, 'App', { screen: 'ProfileEdit' });
  await page.getByTestId('profile_edit_row_aboutyourself').getByText(about).waitFor();
  await page.getByTestId('photo_add_button_4').locator('img').waitFor();
  // A photo stored twice would be expected in the next place, which must stay empty.
  assert.equal(await page.getByTestId('photo_add_button_5').locator('img').count(), 0);

  const silence = await page.evaluate(() => globalThis.longestSilence?.() ?? 0);
  // Late answers take at least 5 s, so staying under 3 s means the app must show some reaction
  // before the answer comes.
  assert.ok(silence < 3_000, `A press went without a change on screen for ${silence} ms`);
  return { ...tally, told, silence: Math.round(silence) };
}

declare global {
  var longestSilence: (() => number) | undefined;
}

async function runSeed(browser: Browser, seed: number): Promise<boolean> {
  const server = await createBackend({ webFolder: process.env.VELVANO_WEB });
  const backend = steer(server.url);
  const page = await openWindow(browser, backend, { member: 1001 });
  const startedAt = Date.now();
  const end = () => `${Math.round((Date.now() - startedAt) / 1_000)} s`;
  try {
    const result = await spendEvening(page, backend, seed);
    console.log(`seed ${seed}: each deed once, after ${end()} ${JSON.stringify(result)}`);
    return true;
  } catch (error) {
    console.error(`seed ${seed}: failed after ${end()}`, error);
    // Taken before `finally` closes the page. If the screenshot itself fails, that is ignored and
    // the seed still counts as failed.
    await page.screenshot({ path: `test-results/bad-line-${seed}.png` }).catch(() => {});
    return false;
  } finally {
    await page.context().close();
    await server.close();
  }
}

async function runAll() {
  const browser = await startBrowser();
  // A copy, because the runners empty it while `seeds.length` is still needed for the last line.
  const waiting = [...seeds];
  let failed = 0;
  const runNext = async () => {
    // `shift` takes a seed in one step, so no two runners get the same entry. Comparing with
    // `undefined` lets seed 0 run too. With five seeds, three start and the fourth goes to
    // whichever runner is free first.
    for (let seed = waiting.shift(); seed !== undefined; seed = waiting.shift())
      if (!(await runSeed(browser, seed))) failed += 1;
  };
  await Promise.all(Array.from({ length: atOnce }, runNext));
  await browser.close();
  console.log(`${seeds.length - failed} evenings went well, ${failed} didn't`);
  process.exitCode = failed > 0 ? 1 : 0;
}

void runAll();
