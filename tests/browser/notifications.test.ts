/*
 * Checks the push permission, where push messages and banners lead, and the list of notifications.
 * Push messages are handed straight to a hook in the page, while visits, winks and messages happen
 * on the backend and reach the app from there. Roads about waiting open the page with a set time
 * and move its clock, so that days pass at once. Results are read from the stored state, the
 * current route, the screen and the backend's log.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { serviceAccountId } from '../../backend/world/members';
import type { NotificationItem } from '../../src/api/records';
import { isAtLanding, isInside } from './doors';
import { composer, currentRoute, seen } from './hands';
import { askedOutside, eventually, openRoute, road, type Walk } from './harness';

type Data = Record<string, unknown>;

const question = (page: Page) => page.getByRole('alertdialog', { name: 'Bildirimleri açalım mı?' });
/**
 * Reads the state that the app stored, not the screen. Before anything is stored the fields are
 * undefined and `hoursLeft` is NaN, which equals no wanted value, so waiting goes on. Rounding to
 * hours swallows the seconds since the question was put off: 47.99 counts as 48.
 */
const permission = (page: Page) =>
  page.evaluate(() => {
    const stored = JSON.parse(localStorage.persistedReduxState ?? '{}');
    return {
      status: stored.pushPermissionStatus,
      token: stored.pushDeviceToken,
      isRequested: stored.pushIsRequested,
      hoursLeft: Math.round((stored.pushPermissionAskNextTime - Date.now()) / 3_600_000),
    };
  });
/**
 * Compares just the keys that are named, so a road can leave out what it doesn't care about. The
 * cast is there for the type checker; the key may be any of the four.
 */
const permissionIs = (page: Page, wanted: Data) =>
  eventually(
    () => permission(page),
    (found) => Object.entries(wanted).every(([key, value]) => found[key as 'status'] === value),
  );
const reports = async (backend: Walk['backend']) =>
  (await backend.log(/PUT \S*logs\/notification_permission/)).map(({ body }) => JSON.parse(body));
/**
 * Without the hook in the page the call does nothing and throws nothing, so a road has to look for
 * the effect itself. Name and message travel as one array because `evaluate` takes a single
 * argument.
 */
const push = (page: Page, how: 'pushArrives' | 'pushIsPressed', data: Data) =>
  page.evaluate(([name, message]) => globalThis.velvanoTest?.[name]?.(message), [
    how,
    data,
  ] as const);
const rows = (page: Page) => page.getByTestId('notification_item');
const openNotifications = (page: Page) => openRoute(page, 'App', { screen: 'Notifications' });
const refused = { 'push.isAllowed': [false] };

road('who puts the question off hears it again after four days, not sooner', async ({ open }) => {
  const page = await open({ control: { answers: refused }, time: new Date() });
  await question(page).getByRole('button', { name: 'Daha Sonra' }).click();
  await permissionIs(page, { status: 'softDeny', token: '', isRequested: true, hoursLeft: 48 });

  // The clock jumps before the reload, so that the app starts at the later time.
  const openAgainAfter = async (hours: number) => {
    await page.clock.fastForward(hours * 3_600_000);
    await page.reload();
    await isAtLanding(page);
    // Having asked the device for the permission, the app has what it needs to decide on the
    // question. A reload starts this count anew, which is why it is 1 both times.
    await eventually(
      () => askedOutside(page, 'push.isAllowed'),
      (asked) => asked.length === 1,
    );
    // Gives a question that comes with a delay the time to show. Without this the count of 0 below
    // would be met too early.
    await page.clock.runFor(6_000);
  };
  await openAgainAfter(95);
  // At 95 hours the stored 48 are long over, yet four days, 96 hours, are not: no question.
  assert.equal(await question(page).count(), 0);
  // 95 and 2 make 97 hours, just past the four days.
  await openAgainAfter(2);
  await question(page).getByRole('button', { name: 'Bildirimleri Aç' }).click();
  await permissionIs(page, { status: 'given', token: 'browser-push-token', isRequested: true });
});

road('on the iPhone the chat brings the question back after two days, not sooner', async (walk) => {
  const control = { platform: 'ios' as const, answers: refused };
  const page = await walk.open({ member: 1001, control, time: new Date() });
  await question(page).getByRole('button', { name: 'Daha Sonra' }).click();
  await permissionIs(page, { status: 'softDeny', hoursLeft: 48 });

  const inChat = page.getByRole('alertdialog', { name: 'Gelen mesajları kaçırma!' });
  const openChatAfter = async (hours: number, userId: number) => {
    await page.clock.fastForward(hours * 3_600_000);
    // The clock has moved on by now, so the app starts late and finds the chat opened at that
    // hour.
    await page.reload();
    await openRoute(page, 'App', { screen: 'Chat', params: { userId } });
    await page.getByTestId('chat_screen_footer_text_input').waitFor();
    await page.clock.runFor(6_000);
  };
  // 47 hours lie just below the 48 that were stored.
  await openChatAfter(47, 1002);
  // Asks for a dialog of any name, so neither the first question nor the chat's own may show.
  assert.equal(await page.getByRole('alertdialog').count(), 0);
  // 47 and 2 make 49 hours, past the 48, and this time the chat's own question comes.
  await openChatAfter(2, 1002);
  await inChat.getByRole('button', { name: 'Daha Sonra' }).click();
  await permissionIs(page, { status: 'softDeny', hoursLeft: 48 });
  // Putting it off began a new 48 hours, and they hold for another member's chat as well.
  await openChatAfter(47, 1003);
  assert.equal(await page.getByRole('alertdialog').count(), 0);
});

road('the server hears of the permission, of a late answer, and that it is gone', async (walk) => {
  const { backend, open } = walk;
  const page = await open({ member: 1001, time: new Date() });
  // Looks at the newest report alone, so the ones before it don't matter. An empty token goes with
  // a permission that is gone.
  const lastReport = (answer: boolean, device_token: string) =>
    eventually(
      async () => (await reports(backend)).at(-1),
      (report) => report?.answer === answer && report.device_token === device_token,
    );
  await lastReport(true, 'browser-push-token');

  // Runs anew at each load, ahead of the app's own code, so that the reload below finds the
  // permission withdrawn. It replaces the whole set of answers.
  await page.addInitScript(() => {
    Object.assign(globalThis.velvanoTest ?? {}, { answers: { 'push.isAllowed': [false] } });
  });
  await page.reload();
  await isInside(page);
  await permissionIs(page, { status: 'hardDeny', token: '', hoursLeft: 48 });
  await lastReport(false, '');

  const other = await open({ member: 1003, time: new Date() });
  await other.addInitScript(() => {
    // A promise that stays open until the test calls `allow` in the page, in place of a member who
    // leaves the system's question unanswered.
    const late = new Promise((resolve) =>
      Object.assign(globalThis, { allow: () => resolve(true) }),
    );
    Object.assign(globalThis.velvanoTest ?? {}, { answers: { 'push.ask': [late] } });
    localStorage.removeItem('persistedReduxState');
  });
  // The stored state is removed on the way, so the app starts as if it had not asked yet.
  await other.reload();
  await isInside(other);
  // The request must be out before the clock runs, or the wait for its answer would not have
  // begun.
  await eventually(
    () => askedOutside(other, 'push.ask'),
    (asked) => asked.length === 1,
  );
  // After 10.6 seconds without an answer the app has given up and counts it as a refusal.
  await other.clock.runFor(10_600);
  await permissionIs(other, { status: 'hardDeny', token: '' });
  await lastReport(false, '');
  // The answer comes after that and must still win: the state turns to given and the server gets
  // the token. The cast is needed because `allow` exists in the page alone.
  await other.evaluate(() => (globalThis as unknown as { allow: () => void }).allow());
  await permissionIs(other, { status: 'given', token: 'browser-push-token' });
  await lastReport(true, 'browser-push-token');
});

/**
 * Neighbours lead to different routes, so a wait can't be met by where the message before it led.
 * The last one is Home, which the checks after the loop rely on.
 */
const leads: [type: string, route: string][] = [
  ['ntf_new_visit', 'Notifications'],
  ['ntf_new_message', 'Chat'],
  ['ntf_new_match', 'Detail'],
  ['ntf_unread_messages', 'Message'],
  ['ntf_upload_picture', 'ProfileEdit'],
  ['ntf_happy_birthday', 'DetailedAction'],
  ['ntf_new_like', 'SwipeMatches'],
  ['ntf_new_users', 'Swipe'],
  ['ntf_match_completed', 'Home'],
];

for (const platform of ['android', 'ios'] as const)
  road(`push messages lead where they should on ${platform}`, async ({ backend, open }) => {
    const message = {
      user_id: '1002',
      get_profile_pointer: await backend.pointer('get_profile', 1001, 1002),
      get_message_pointer: await backend.pointer('get_message', 1001, 1002),
    };
    // The message that the app is started with. On Android it must open the chat.
    const launch = { ...message, type: 'ntf_read_message' };
    const control = { platform, answers: { 'push.takeLaunchMessage': [launch] } };
    const page = await open({ member: 1001, control });
    // The iPhone only opens the app.
    if (platform === 'android') await page.getByTestId('chat_screen_footer_text_input').waitFor();
    else {
      // Waits until the app is inside, as the route says nothing while it is still starting.
      await isInside(page);
      assert.notEqual(await currentRoute(page), 'Chat');
    }

    // On the iPhone a message leads on when it is pressed, on Android already when it arrives.
    const how = platform === 'ios' ? 'pushIsPressed' : 'pushArrives';
    for (const [type, route] of leads) {
      // Nobody is taken out of a chat unasked.
      if (how === 'pushArrives' && (await currentRoute(page)) === 'Chat')
        await openRoute(page, 'App', { screen: 'Home' });
      await push(page, how, { ...message, type });
      await eventually(
        () => currentRoute(page),
        (current) => current === route,
      );
    }
    // Resets a count and leads nowhere, so the route must stay where the last of the leads left
    // it.
    await push(page, how, { ...message, type: 'ntf_badge_count_reset' });
    // An unknown type, and a nasty one: plain objects inherit `constructor`, so a bare lookup in a
    // table of types would find something.
    await push(page, how, { type: 'constructor' });
    assert.equal(await currentRoute(page), 'Home');
    await push(page, how, { type: 'ntf_picture_approval' });
    await page.getByText('Fotoğrafların onaylandı! 📸').waitFor();
    await page.getByTestId('approval_notice_ok').click();
    await page.getByTestId('approval_notice').waitFor({ state: 'hidden' });
  });

road('a push message for a route that is switched off changes nothing', async (walk) => {
  // This setting switches off the swipe route, to which `ntf_new_users` otherwise leads.
  await walk.backend.changeMember(1001, { active_ab_test: 'swipe:noSwipe' });
  const page = await walk.open({ member: 1001 });
  await openNotifications(page);
  await rows(page).first().waitFor();
  await push(page, 'pushArrives', { type: 'ntf_new_users' });
  // Whatever it changed would show by the time that this has been dealt with.
  await push(page, 'pushArrives', { type: 'ntf_picture_approval' });
  await page.getByTestId('approval_notice_ok').click();
  assert.equal(await currentRoute(page), 'Notifications');
  // The route's name alone could stay right over an emptied screen, so the rows are looked at too.
  assert.ok(await rows(page).first().isVisible());
});

road('a push message leaves who is writing alone; its banner leads on', async (walk) => {
  const { backend, open } = walk;
  // Picks the field of the chat in front, should another chat's field still be in the page.
  const field = (page: Page) => composer(page).filter({ visible: true });
  const page = await open({ member: 1001 });
  await openRoute(page, 'App', { screen: 'Chat', params: { userId: 1003 } });
  await field(page).pressSequentially('Yalnız');
  const message = {
    user_id: '1002',
    get_message_pointer: await backend.pointer('get_message', 1001, 1002),
  };
  // One message for another chat and one of another kind, both while the field has the focus.
  await push(page, 'pushArrives', { ...message, type: 'ntf_new_message' });
  await push(page, 'pushArrives', { type: 'ntf_gift_boost_credit' });
  await backend.hears(1001);
  await backend.happen(1001, 'message', { from_user_id: 1002 });
  const banner = page.getByTestId('in_app_notification_button');
  await banner.getByText('Mehmet').waitFor();
  // Typed without touching the field again. Had a message moved the focus or the route, these
  // letters would be missing from it.
  await page.keyboard.type(' sana');
  assert.equal(await field(page).inputValue(), 'Yalnız sana');

  // What was typed to one member never reaches another.
  await banner.click();
  await seen(page, 'chat_screen_header_user_name_and_age_text').getByText('Mehmet').waitFor();
  assert.equal(await field(page).inputValue(), '');
  await openRoute(page, 'App', { screen: 'Chat', params: { userId: 1003 } });
  // The draft was kept with its own chat and is back on returning.
  await eventually(
    () => field(page).inputValue(),
    (text) => text === 'Yalnız sana',
  );
});

road('a banner that comes while a sheet is open waits until it is closed', async (walk) => {
  const { backend, open } = walk;
  const page = await open({ member: 1001, time: new Date() });
  await openRoute(page, 'App', { screen: 'Chat', params: { userId: 1003 } });
  await page.getByTestId('chat_screen_header_three_dot_button').click();
  await page.getByTestId('three_dot_modal_block_button').waitFor();
  await backend.hears(1001);
  await backend.happen(1001, 'visit', { from_user_id: 1002 });
  const banner = page.getByTestId('in_app_notification');
  // Attached, not visible: the sheet is still open, but the banner must already wait in the page.
  await banner.waitFor({ state: 'attached' });
  // Far longer than the three seconds that a banner stays, so its time must not run while the
  // sheet is open.
  await page.clock.runFor(20_000);
  await page.keyboard.press('Escape');
  // Waits until the sheet has left the page, since it could otherwise catch the click meant for
  // the banner.
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  await banner.getByText('Mehmet').click();
  await eventually(
    () => currentRoute(page),
    (route) => route === 'Detail',
  );
});

road('a banner of the service shows the app’s icon and leads to its contact page', async (walk) => {
  const { backend, open } = walk;
  const page = await open({ member: 1001 });
  await backend.event(1001, 'wsm_new_visit', {
    sender_user_id: serviceAccountId,
    get_profile_pointer: await backend.pointer('get_profile', 1001, serviceAccountId),
    image: '',
    other_user_name: 'Velvano',
    message_text_short: 'Sana yazdık',
  });
  const banner = page.getByTestId('in_app_notification_button');
  const [icon, text] = await Promise.all([
    banner.locator('svg').boundingBox(),
    banner.getByText('Velvano').boundingBox(),
  ]);
  // The icon must end before the name begins: from 16 and 40 wide it ends at 56, so the text may
  // start at 56 or later. A missing box fails as well, and the message then shows both.
  assert.ok(icon && text && icon.x + icon.width <= text.x, JSON.stringify({ icon, text }));
  await banner.click();
  await page.getByTestId('service_profile_screen').waitFor();
});

road('a visit slides in and opens the visitor; pushed up it goes', async ({ backend, open }) => {
  const page = await open({ member: 1001 });
  const banner = page.getByTestId('in_app_notification_button');
  await backend.hears(1001);
  await backend.happen(1001, 'visit', { from_user_id: 1002 });
  await banner.getByText('Mehmet').waitFor();
  // Waits until it has slid in.
  await banner.hover({ position: { x: 80, y: 20 } });
  const box = await banner.boundingBox();
  assert.ok(box);
  await page.mouse.down();
  // Moves in four steps, so that the page sees a drag and not one jump.
  await page.mouse.move(box.x + 80, 40, { steps: 4 });
  // Held, it stays longer than its three seconds.
  await new Promise((resolve) => setTimeout(resolve, 4_500));
  assert.ok(await banner.isVisible());
  // Goes up by 35 pixels from where it was held.
  await page.mouse.move(box.x + 80, 5, { steps: 4 });
  await page.mouse.up();
  await banner.waitFor({ state: 'detached' });
  // Letting go after the push must not count as a press on the banner.
  assert.notEqual(await currentRoute(page), 'Detail');

  // The next banner must come and work as usual after one was pushed away.
  await backend.happen(1001, 'wink', { from_user_id: 1002 });
  await banner.click();
  await eventually(
    () => currentRoute(page),
    (route) => route === 'Detail',
  );
});

const list = { method: 'GET', path: 'me/notifications' };

road('300 notifications load page by page, and one that comes meanwhile', async (walk) => {
  const { backend, open } = walk;
  const elif = await backend.as(1001);
  // Reads page after page from the backend until one is empty, which is the only way out of the
  // loop. The texts are put together as a row shows them, name and age directly followed by the
  // message; the service has no age.
  const textsOfAll = async () => {
    const texts: string[] = [];
    for (let number = 1; ; number += 1) {
      const { items } = await elif<{ items: NotificationItem[] }>(
        'GET',
        `me/notifications?page=${number}`,
      );
      if (items.length === 0) return texts;
      for (const { sender_info, notification_message_text } of items) {
        const { user_id, name, age } = sender_info;
        const who = user_id === serviceAccountId ? name : `${name}, ${age}`;
        texts.push(who + notification_message_text);
      }
    }
  };
  const others = [1002, 1003, 1005, 1006, 1007];
  // Starts from what is already there and fills up to 300, with the senders taking turns: at
  // length 12, 12 % 5 is 2, which is member 1005.
  for (let { length } = await textsOfAll(); length < 300; length += 1)
    await backend.happen(1001, 'wink', { from_user_id: others[length % others.length] });
  const wanted = await textsOfAll();
  assert.equal(wanted.length, 300);

  // Makes the first load fail, so the list starts from its button for another try.
  await backend.rule({ ...list, reply: { status: 500, body: {} } });
  const page = await open({ member: 1001 });
  await openNotifications(page);
  await page.getByTestId('notifications_load_failed_try_again').click();
  await rows(page).first().waitFor();
  // Stands in front of the imported `seen` within this road, and counts requests, not elements.
  const seen = () => backend.log(/PUT \S*me\/notifications\/seen/);
  await eventually(seen, ({ length }) => length === 1);

  // It pushes the last entry of the first page onto the second one.
  await backend.happen(1001, 'favorite', { from_user_id: 1004 });
  // Lets a later page fail too, which the loop below gets over with the other button.
  await backend.rule({ ...list, reply: { status: 500, body: {} } });
  const drawn = () =>
    page.getByTestId('notifications_list').evaluate((element) => {
      // Where the content would begin on the screen if it weren't cut off. With the list at 100
      // and scrolled by 1000 that is -900, so a row seen at 160 lies 1060 down, which gives place
      // 53. The place is thus the same wherever the list is scrolled to.
      const top = element.getBoundingClientRect().top - element.scrollTop;
      return [...element.querySelectorAll('[data-testid=notification_item]')].map(
        (row): [number, string] => [
          Math.round((row.getBoundingClientRect().top - top) / 20),
          row.textContent ?? '',
        ],
      );
    });
  // Sorted by place, as the order in the page need not be the one on the screen.
  const inOrder = (found: Iterable<[number, string]>) =>
    [...found].sort(([one], [other]) => one - other).map(([, text]) => text);
  const tryAgain = page.getByTestId('notifications_more_try_again');
  // Scrolling to the end brings the next page. The rows are counted by height, because not all of
  // them need be drawn: 24000 high at 80 a row makes 300. This holds as long as rows are equally
  // high.
  const rowsLong = () =>
    page.getByTestId('notifications_list').evaluate((element) => {
      element.scrollTop = element.scrollHeight;
      const row = element.querySelector('[data-testid=notification_item]');
      return Math.round(element.scrollHeight / (row?.parentElement?.clientHeight ?? 1));
    });
  // One that is lost or comes twice makes the list a row shorter or longer.
  await eventually(
    async () => {
      // The button may go between the look and the click. The short limit and the swallowed error
      // leave that to the next round.
      if (await tryAgain.isVisible()) await tryAgain.click({ timeout: 1_000 }).catch(() => {});
      // The favorite that came meanwhile is not among the 300 wanted, and the entry it pushed onto
      // the second page must not count twice.
      return [await rowsLong(), await page.getByRole('progressbar').count()];
    },
    ([length, spinners]) => length === wanted.length && spinners === 0,
  );
  // Rows come late on a busy machine and move while others are measured: each way down begins anew.
  const shown = new Map<number, string>();
  // Lives outside the polling, so each round reads one stretch and the next goes on below it.
  let place = 0;
  await eventually(
    async () => {
      if (place === 0) shown.clear();
      // Rows are drawn after the scrolling, hence the pause before they are read. The height is
      // asked for each time, as it can change.
      const height = await page.getByTestId('notifications_list').evaluate(async (element, top) => {
        element.scrollTop = top;
        await new Promise((resolve) => setTimeout(resolve, 50));
        return element.scrollHeight;
      }, place);
      for (const [at, text] of await drawn()) shown.set(at, text);
      // At a height of 1000 the places are 0, 300, 600 and 900, then 0 again, which empties the
      // map for a new way down.
      place = place + 300 > height ? 0 : place + 300;
      return inOrder(shown);
    },
    (texts) =>
      texts.length === wanted.length &&
      texts.every((text, index) => text.startsWith(wanted[index] ?? ' ')),
  );

  await push(page, 'pushArrives', { type: 'ntf_new_favorite' });
  // Falls back to a space and not to nothing, because any text starts with an empty one and the
  // check would pass.
  const [newest = ' '] = await textsOfAll();
  // The new one stands first and the former first has moved to second place, so nothing was lost
  // or doubled at the top.
  await eventually(
    async () => inOrder(await drawn()),
    ([first, second]) =>
      first?.startsWith(newest) === true && second?.startsWith(wanted[0] ?? ' ') === true,
  );
  // The list was loaded anew, so it is reported as seen a second time.
  await eventually(seen, ({ length }) => length === 2);
});

road('without notifications the screen says so', async ({ backend, open }) => {
  await backend.rule({ ...list, times: 0, empty: true });
  const page = await open({ member: 1001 });
  await openNotifications(page);
  await page.getByText('Henüz bildiriminiz yok.').waitFor();
  // An empty answer is a full answer: the app must not ask again or go looking for a second page.
  assert.equal((await backend.log(/GET \S*me\/notifications/)).length, 1);
});
