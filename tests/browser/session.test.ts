/*
 * Checks how a session begins, ends and comes back: expired tokens, refused logins, logouts from
 * the page or the server, restarts and dead lines. The tests break the session from outside the
 * page, then look at the screen, at the backend's log and at the recorded calls to outside
 * services. Some use a page clock that they move by hand, while times taken in the test process
 * stay real. A route or rule has to be in place before the action that it should meet, and is
 * taken away before the recovery is tried.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { isAtLanding, isAtLogin, isInRegistration, isInside, logIn, logOut } from './doors';
import { composer, dialog, inProfile, isTold, press, sendMessage } from './hands';
import { askedOutside, eventually, openRoute, road, type Steering } from './harness';

/**
 * Expects the inbox to be open and takes its first conversation.
 */
async function openChat(page: Page) {
  await page.getByTestId('messages_list_item_0').click();
  await composer(page).waitFor();
}

/** The server ends the session that the page goes by; the stored login stays good. */
async function endSession(page: Page, backend: Steering) {
  // The logout is sent from the test process with the page's own token, so the page learns nothing
  // of it until its next call is turned down.
  const jwt = await page.evaluate(() => sessionStorage.getItem('jwt'));
  const headers = { Authorization: `Bearer ${jwt}` };
  await fetch(`${backend.url}/api/user/v10.2/logout`, { method: 'POST', headers });
}

// Two rounds with the same start: in the first the stored login still works, in the second it is
// refused. What was typed must outlast both.
road(
  'a member whose session ends stays where she is, with what she typed; only a refused login ends in a logout',
  async ({ backend, open }) => {
    const page = await open({ member: 1001, path: '/messages' });
    await openChat(page);
    await composer(page).fill('Yarın saat kaçta?');
    await endSession(page, backend);
    await page.getByTestId('chat_screen_footer_send_button').click();
    // The message arrives although its session had ended, so the page has logged in again and
    // repeated the call.
    await page.getByTestId('chat_message_sent').last().waitFor();
    // Once to get in at first, and once more unseen.
    assert.equal((await backend.log(/login\/access_token/)).length, 2);
    assert.equal(await dialog(page).count(), 0);

    await composer(page).fill('Merhaba');
    await endSession(page, backend);
    // Now the stored login is refused as well, so sending has to end at the login page with a
    // notice.
    await backend.rule({ method: 'POST', path: 'login/access_token', refuse: {} });
    await page.getByTestId('chat_screen_footer_send_button').click();
    await isAtLogin(page);
    await isTold(page, 'Oturumunuz sona erdi. Lütfen tekrar giriş yapınız.');
    // Neither the stored login nor the draft may be readable in the two web stores after the
    // logout, yet the draft is back once the same member has logged in again.
    const kept = await page.evaluate(() => JSON.stringify({ ...sessionStorage, ...localStorage }));
    assert.doesNotMatch(kept, /authAccessToken|Merhaba/);

    await logIn(page, 1001);
    await isInside(page);
    await page.getByTestId('messages_button').click();
    await openChat(page);
    assert.equal(await composer(page).inputValue(), 'Merhaba');
  },
);

road(
  'outside services learn neither whom a member writes to nor, after a logout, who was there',
  async ({ backend, open }) => {
    const page = await open({ member: 1001, control: { platform: 'android' } });
    await isInside(page);
    // The pointer belongs to the profile that is visited, so it would give that member away just
    // as the id would.
    const getProfilePointer = await backend.pointer('get_profile', 1001, 1002);
    await openRoute(page, 'App', {
      screen: 'User',
      params: { screen: 'Detail', params: { userId: 1002, getProfilePointer } },
    });
    await inProfile(page).waitFor();
    await openRoute(page, 'App', { screen: 'Chat', params: { userId: 1002 } });
    await sendMessage(page, 'Gizli bir söz');
    // The replay still stands still while a page glides away.
    await openRoute(page, 'App', { screen: 'Home' });
    // The recording resumes after the chat has gone. Waiting for it makes sure that the calls made
    // on the way are in the list.
    await eventually(
      () => askedOutside(page, 'replay.resume'),
      ({ length }) => length > 0,
    );
    // As text, a call can be searched for a secret however deeply it is nested.
    const asked = () =>
      page.evaluate(() => globalThis.velvanoTest?.asked?.map((one) => JSON.stringify(one)) ?? []);
    const told = await asked();
    // Without these two checks an empty list would pass the next one. The star shows that the id
    // is taken out of the path before it is told.
    assert.ok(told.some((one) => one.includes('performance.http') && one.includes('users/*')));
    assert.ok(told.some((one) => one.includes('replay.pause')));
    // In an address the pointer may stand encoded, so both spellings are looked for.
    const secrets = ['1002', 'Gizli', getProfilePointer, encodeURIComponent(getProfilePointer)];
    assert.deepEqual(
      told.filter((one) => secrets.some((secret) => one.includes(secret))),
      [],
    );

    await logOut(page);
    await isAtLanding(page);
    await eventually(
      () => askedOutside(page, 'replay.startAnew'),
      ({ length }) => length === 1,
    );
    // Marks where the new recording begins. What was told before it may name the member; what
    // follows may not.
    const { length } = await asked();
    await page.getByTestId('landing_mail_address_input').fill('yeni@example.test');
    await press(page, 'landing_looking_for_gender_male');
    await press(page, 'landing_kvkk_checkbox');
    await press(page, 'landing_signup_button');
    await isInRegistration(page);
    const later = (await asked()).slice(length);
    // The sign-up has to cause some calls, or the following check would prove nothing.
    assert.ok(later.length > 0);
    assert.deepEqual(
      later.filter((one) => /1001|Elif/.test(one)),
      [],
    );
  },
);

road('after a logout Facebook asks who is there', async ({ backend, open }) => {
  const page = await open();
  await page.getByTestId('landing_navigate_to_login').click();
  const facebook = page.getByTestId('login_login_with_facebook_button');
  const asked = async () => (await askedOutside(page, 'facebook.logIn')).length;
  await facebook.click();
  await isInside(page);
  assert.equal(await asked(), 1);
  await backend.hears(1001);
  // The server ends the login here, so the page reaches the login screen without a press on
  // logout.
  await backend.event(1001, 'wsm_logout', { user_id: 1001 });
  await facebook.click();
  await isInside(page);
  // A second request shows that the first answer was not used again, which would let the next
  // person in under the former account.
  assert.equal(await asked(), 2);
});

road('a registration that a login has resumed outlives a restart', async ({ open }) => {
  const page = await open();
  await logIn(page, 1005);
  // This member is half-way through the registration, so the login leads to the questions instead
  // of inside.
  await isInRegistration(page);
  await page.reload();
  await isInRegistration(page);
  // A server may give such a member a session alone.
  await page.evaluate(() => sessionStorage.removeItem('authAccessToken'));
  await page.reload();
  await isInRegistration(page);
});

road(
  'whoever looks at an update first and leaves it comes in as ever',
  async ({ backend, open }) => {
    await backend.settings({ is_there_an_update: true });
    const page = await open({ member: 1001 });
    await page.getByRole('button', { name: 'Değişiklikleri Gör' }).click();
    // Turning away from the update must let the interrupted start go on, not leave the page where
    // it was.
    await page.getByRole('button', { name: 'Vazgeç' }).click();
    await isInside(page);
  },
);

road('a logout takes along every question that is open', async ({ backend, open }) => {
  const page = await open({ member: 1001, path: '/messages' });
  await openChat(page);
  await page.getByTestId('chat_screen_header_three_dot_button').click();
  // Leaves a question open on purpose, for the logout to close.
  await page.getByTestId('three_dot_modal_block_button').click();
  await dialog(page).waitFor();
  await backend.hears(1001);
  await backend.event(1001, 'wsm_logout', { user_id: 1001 });
  await isAtLogin(page);
  await dialog(page).waitFor({ state: 'detached' });
  // Sheets count as well as alerts, so both kinds are checked.
  assert.equal(await page.getByRole('dialog').count(), 0);
  // The first argument of each call is the id: 1001 on coming in and 0 after the logout, so that
  // later reports are not put down to this member.
  const users = await askedOutside(page, 'crashReports.setUser');
  assert.deepEqual(
    users.map(([id]) => id),
    ['1001', '0'],
  );
  assert.equal((await askedOutside(page, 'push.clear')).length, 1);
});

road(
  'a server that could not hear of a logout is told when the app starts again',
  async ({ backend, open }) => {
    const page = await open({ member: 1001 });
    await isInside(page);
    const logout = /\/logout$/;
    // Aborting in the browser means that the server never sees the call, which the empty log
    // confirms before the restart.
    await page.route(logout, (route) => route.abort());
    await logOut(page);
    await isAtLanding(page);
    await page.unroute(logout);
    assert.equal((await backend.log(logout)).length, 0);
    await page.reload();
    await eventually(
      () => backend.log(logout),
      ({ length }) => length === 1,
    );
    // The note about the untold logout has to go once the server knows, or a later start would
    // tell it again.
    await eventually(
      () => page.evaluate(() => sessionStorage.getItem('untoldLogout')),
      (kept) => kept === null,
    );
  },
);

road(
  'a start on a dead line opens the login after 20 seconds, and gets in by itself when the line is back',
  async ({ open }) => {
    const page = await open({ member: 1001 });
    await isInside(page);
    // Installed after the normal start, so that the timers of the reloaded page move when the test
    // says so.
    await page.clock.install();
    const calls = /\/api\/user\//;
    // The handler neither answers nor aborts, so calls hang as on a dead line. An abort would be
    // noticed at once and not test the time limit.
    await page.route(calls, () => {});
    // Set up before the reload, as the first call could otherwise slip by.
    const asked = page.waitForRequest(calls);
    await page.reload();
    await asked;
    const now = () => page.evaluate(() => Date.now());
    const start = await now();
    await eventually(
      async () => {
        // Steps of one second let the check catch the login soon after it opens. That is why 22
        // seconds are allowed for a limit of 20.
        await page.clock.runFor(1000);
        return page.getByTestId('login_login_button').isVisible();
      },
      (isOpen) => isOpen,
    );
    const waited = (await now()) - start;
    assert.ok(waited < 22_000, `${waited} ms`);
    await page.unroute(calls);
    // Gives the page 15 seconds of its own time to try again, with no press on anything.
    await page.clock.runFor(15_000);
    await isInside(page);
    assert.equal(await dialog(page).count(), 0);
  },
);

road('a call that has stalled holds up no other to the same address', async ({ backend, open }) => {
  const page = await open({ member: 1001, time: new Date() });
  await isInside(page);
  await eventually(
    () => backend.log(/me\/counts/),
    ({ length }) => length > 0,
  );
  const before = (await backend.log(/me\/counts/)).length;
  // This delay is in the server's real time, whereas the two minutes below pass on the page's
  // clock.
  await backend.rule({ method: 'GET', path: 'me/counts', delay_ms: 15_000 });
  const start = Date.now();
  await page.clock.runFor(60_000);
  await page.clock.runFor(60_000);
  await eventually(
    () => backend.log(/me\/counts/),
    ({ length }) => length >= before + 2,
  );
  // Measured in real time: if the second call had waited for the stalled one, at least 15 seconds
  // would have gone by.
  assert.ok(Date.now() - start < 12_000);
});

road(
  'a part of the app that a hotel’s sign-in page has replaced can be loaded again',
  async ({ open }) => {
    const page = await open();
    const part = /inside-.*js$/;
    // The reply counts as a success but holds a page instead of a script, so loading that part
    // fails.
    await page.route(part, (route) =>
      route.fulfill({ contentType: 'text/html', body: '<html>Welcome</html>' }),
    );
    await logIn(page, 1001);
    const again = page.getByRole('button', { name: 'Tekrar Dene' });
    await again.waitFor();
    // The route has to go before the button is pressed, or the second attempt would get the same
    // page.
    await page.unroute(part);
    await again.click();
    await isInside(page);
  },
);

road(
  'the click on an advertisement is told with the phone that it led to',
  async ({ backend, open }) => {
    // The click id comes in the address of the first page, and nobody has to log in for the report
    // to be sent.
    await open({ path: '/?gclid=click-7', control: { platform: 'ios' } });
    const [report] = await eventually(
      () => backend.log(/references\/ios/),
      ({ length }) => length === 1,
    );
    // The empty object stands in for a missing body, so the comparison below fails with a clear
    // message instead of a parsing error.
    const { gclid, itunes_unique_vendor_identifier } = JSON.parse(report?.body ?? '{}');
    assert.equal(gclid, 'click-7');
    assert.ok(itunes_unique_vendor_identifier);
  },
);
