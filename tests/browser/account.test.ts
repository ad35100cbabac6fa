/*
 * Walks through the account pages in a real browser: changing name, address, number and password,
 * notifications, social networks, legal documents and the end of a membership. A road usually sets
 * rules on the backend first, so that a request fails, is refused or comes late, then acts as a
 * member would, and finally compares the page with what the backend has logged. Member 1001 sees
 * Turkish and 1004 German, so expected texts differ between them. A rule has to be set before the
 * press that causes its request. Many checks wait, but a bare count looks once, so it has to
 * follow a step that has already settled.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { isAtLanding, isInside, logIn, logOut } from './doors';
import { dialog, isTold, press, seen, turnApp } from './hands';
import { askedOutside, eventually, openRoute, password, road } from './harness';

/**
 * For any screen but the main one initial is false, which lays the main page below it. That gives
 * goBack a page to land on, and it makes the main page ask for the account too.
 */
const openPage = (page: Page, screen = 'AccountMain') =>
  openRoute(page, 'App', {
    screen: 'Account',
    params: { screen, initial: screen === 'AccountMain' },
  });
const goBack = (page: Page) => press(page, 'header_back_button');
/** Roads tap faster than fingers: what follows at once would count as the second tap of a double tap. */
const pause = (page: Page) => page.clock.runFor(400);
/**
 * Asks again until the input has exactly this text, as the value may arrive after the field does.
 */
const holds = (page: Page, testId: string, text: string) =>
  eventually(
    () => seen(page, testId).inputValue(),
    (value) => value === text,
  );
/**
 * Without a number of times the rule serves one request, so a second try succeeds. Roads that need
 * more failures spread it and add times.
 */
const loadingFails = { method: 'GET', path: 'me/account', reply: { status: 500, body: {} } };

/**
 * One row for each page that changes a single value. field names the value in the backend's member
 * record, path is where the change is sent, and titles are keyed by member. The Turkish e-mail
 * title is a pattern because the white space between its words may vary.
 */
const pages = [
  {
    screen: 'AccountChangeUserName',
    titles: { 1001: 'Kullanıcı Adı Ayarları', 1004: 'Benutzername' },
    input: 'account_name_input',
    button: 'account_name_button',
    path: 'me/name',
    field: 'name',
    text: 'Deniz Su',
  },
  {
    screen: 'AccountChangeEmail',
    titles: { 1001: /^E-posta\s+Ayarları$/, 1004: 'E-Mail-Adresse' },
    input: 'account_email_input',
    button: 'account_email_button',
    path: 'me/email',
    field: 'email',
    text: 'deniz@example.test',
  },
  {
    screen: 'AccountChangePhoneNumber',
    titles: { 1001: 'Telefon Numarası', 1004: 'Telefonnummer' },
    input: 'account_phone_input',
    button: 'account_phone_button',
    path: 'me/change_phone_number',
    field: 'phone_number',
    text: '5321112233',
  },
] as const;

// Two members and three pages make six roads. The constant types let titles[member] be looked up
// without a cast.
for (const member of [1001, 1004] as const) {
  for (const { screen, titles, input, button, path, field, text } of pages) {
    road(
      `${screen} keeps what was typed until the server has it: member ${member}`,
      async ({ backend, open }) => {
        // Read from the backend before the page opens, as the value to which an unsent change has
        // to fall back.
        const before = String((await backend.member(member))[field]);
        // The main page, which lies below, asks too.
        await backend.rule({ ...loadingFails, times: 2 });
        const page = await open({ member });
        await openPage(page, screen);
        await page.getByRole('heading', { name: titles[member] }).waitFor();
        // Both failures are used up by now, so this attempt loads the record.
        await press(page, 'account_load_failed_try_again');
        await holds(page, input, before);

        await seen(page, input).fill(text);
        // First a refusal with words of its own, which the member gets to read, then a plain 500,
        // for which the app shows a code. What was typed has to survive both.
        await backend.rule({
          method: 'PUT',
          path,
          refuse: { error_detail_message: 'Biraz sonra tekrar dene.' },
        });
        await press(page, button);
        await isTold(page, 'Biraz sonra tekrar dene.');
        await backend.rule({ method: 'PUT', path, reply: { status: 500, body: {} } });
        await press(page, button);
        await isTold(page, /P-10\d+_F/);
        await holds(page, input, text);

        // Left without sending it.
        await goBack(page);
        // The logout row belongs to the main page, so seeing it proves that the form has been
        // left.
        await seen(page, 'generic_tabs_item_logout').waitFor();
        await openPage(page, screen);
        // An abandoned text is not kept: the form starts from the server's value, which neither
        // failed attempt has changed.
        await holds(page, input, before);
        assert.equal((await backend.member(member))[field], before);

        await seen(page, input).fill(text);
        // The save itself will succeed, but the next reading of the account fails. That must
        // neither take back the new value nor open a dialog, which the count near the end checks.
        await backend.rule(loadingFails);
        await press(page, button);
        const taken = () => backend.member(member);
        await eventually(taken, (record) => record[field] === text);
        // A new name leads back to the main page by itself and shows in the header and the menu.
        // The other two pages stay open with their text.
        if (field === 'name') {
          await seen(page, 'generic_tabs_item_logout').waitFor();
          await seen(page, 'account_header_name').getByText(text).waitFor();
          await press(page, 'account_button');
          await page.getByTestId('account_menu_avatar').waitFor();
          await page.getByText(text).filter({ visible: true }).waitFor();
        } else {
          // The backend has the value before the page has its answer. Waiting until the button is
          // free makes the check of the input come after that answer.
          await eventually(
            () => seen(page, button).getAttribute('aria-busy'),
            (isBusy) => isBusy !== 'true',
          );
          await holds(page, input, text);
        }
        assert.equal(await dialog(page).count(), 0);
        // One refused, one failed and one taken.
        assert.equal((await backend.log(new RegExp(`PUT .*${path}$`))).length, 3);
      },
    );
  }
}

road(
  'a record that comes late leaves alone what has been typed meanwhile',
  async ({ backend, open }) => {
    // Two delays, for the page and for the main page below it, leave time to type before a record
    // arrives.
    await backend.rule({ method: 'GET', path: 'me/account', times: 2, delay_ms: 1500 });
    const page = await open({ member: 1001 });
    await openPage(page, 'AccountChangeUserName');
    await seen(page, 'account_name_input').fill('Elif Su');
    // Saving waits until a record has come in; otherwise the road would not show whether it
    // overwrites the typed name.
    await eventually(
      () => backend.log(/me\/account/),
      (requests) => requests.some(({ status }) => status === 200),
    );
    await press(page, 'account_name_button');
    await seen(page, 'account_header_name').getByText('Elif Su').waitFor();
    const [request] = await backend.log(/PUT .*me\/name/);
    // The old name comes from the record and the new one from the input, so the late record was
    // used without replacing the text. With no request logged, parsing the empty text throws and
    // the road fails.
    assert.deepEqual(JSON.parse(request?.body ?? ''), { old_name: 'Elif', new_name: 'Elif Su' });

    // Sent, left and opened again before the server has answered.
    await backend.rule({ method: 'PUT', path: 'me/name', delay_ms: 2500 });
    await openPage(page, 'AccountChangeUserName');
    await seen(page, 'account_name_input').fill('Elif Nur');
    await press(page, 'account_name_button');
    await goBack(page);
    await openPage(page, 'AccountChangeUserName');
    await seen(page, 'account_name_input').fill('Elif Nur Su');
    // The comma tells the two saves apart: 'Elif Nur,' is not found in 'Elif Nur Su,', so this
    // waits for the first one.
    await seen(page, 'account_header_name').getByText('Elif Nur,').waitFor();
    // The answer to the first save arrives while a longer name is being typed, and must not put
    // the shorter one back.
    await holds(page, 'account_name_input', 'Elif Nur Su');
    await press(page, 'account_name_button');
    await seen(page, 'account_header_name').getByText('Elif Nur Su').waitFor();
  },
);

for (const { member, yes, empty, different, changed } of [
  {
    member: 1001,
    yes: 'Evet',
    empty: /tüm şifre alanlarını/,
    different: /eşleşmiyor/,
    changed: 'Şifreniz güncellendi.',
  },
  {
    member: 1004,
    yes: 'Ja',
    empty: /alle Passwortfelder/,
    different: /stimmen nicht überein/,
    changed: 'Ihr Passwort wurde aktualisiert.',
  },
] as const) {
  road(
    `a password changes when it has been typed twice: member ${member}`,
    async ({ backend, open }) => {
      const page = await open({ member });
      await openPage(page, 'AccountChangePassword');
      // A locator looks anew at each use, so it can wait for the message now and count none later.
      const message = seen(page, 'account_password_message');
      // Fills all three fields and sends them, so no attempt depends on what the one before has
      // left.
      const fill = async (oldOne: string, newOne: string, repeated: string) => {
        await seen(page, 'account_old_password_input').fill(oldOne);
        await seen(page, 'account_new_password_input').fill(newOne);
        await seen(page, 'account_repeated_password_input').fill(repeated);
        await press(page, 'account_password_button');
      };
      // Two mistakes in one attempt: the old password is empty and the new ones differ. Both are
      // named together, and nothing is sent.
      await fill('', 'yeni-gizli-1', 'yeni-gizli-2');
      await message.getByText(empty).getByText(different).waitFor();
      assert.equal((await backend.log(/me\/password/)).length, 0);

      // This one passes the page's own checks, so the complaint comes from the server as a notice,
      // and the page's earlier message has gone.
      await fill('not-mine', 'yeni-gizli-1', 'yeni-gizli-1');
      await isTold(page, /doğru değil|stimmt nicht/);
      assert.equal(await message.count(), 0);
      await fill(password, 'yeni-gizli-1', 'yeni-gizli-1');
      await isTold(page, changed);
      await seen(page, 'generic_tabs_item_logout').waitFor();
      const asked = await page.evaluate(() => JSON.stringify(globalThis.velvanoTest?.asked));
      // The record of what the app asked of the outside must not hold a typed password.
      // 'yeni-gizli' covers both new ones by their common start.
      assert.doesNotMatch(asked, /yeni-gizli|not-mine/);

      await logOut(page, yes);
      await isAtLanding(page);
      // Logging in with the new password proves that the server has taken it, beyond what the
      // notice says.
      await logIn(page, member, 'yeni-gizli-1');
      await isInside(page);
    },
  );
}

road('an address counts as written to only while it is the address', async ({ backend, open }) => {
  const page = await open({ member: 1001, time: new Date() });
  await openPage(page, 'AccountChangeEmail');
  const isMailed = page.getByText(/Onay e-postasını gönderdik/);
  await seen(page, 'account_email_input').fill('ilk@example.test');
  await press(page, 'account_email_button');
  await isMailed.waitFor();
  await pause(page);
  // A refusal without words makes the app show a code ending in _S, where the 500 answers above
  // gave one ending in _F.
  await backend.rule({ method: 'POST', path: 'email_approval', refuse: {} });
  await seen(page, 'account_email_input').fill('ikinci@example.test');
  await press(page, 'account_email_button');
  await isTold(page, /P-10\d+_S/);
  // The note spoke of the first address. A mail to the second was refused, so the note has to be
  // gone.
  assert.equal(await isMailed.count(), 0);

  // While the mail is asked for, another address has to wait, and says so.
  await backend.rule({ method: 'POST', path: 'email_approval', delay_ms: 2_000 });
  await pause(page);
  await press(page, 'account_email_verify_button');
  // Asking for the mail again keeps the button for a change of address busy until the answer is
  // there.
  await page.locator('[data-testid=account_email_button][aria-busy=true]').waitFor();
  await isMailed.waitFor();
  // Typing is enough, without sending: the note and the verify button belong to the saved address,
  // not to the one in the field.
  await seen(page, 'account_email_input').fill('ucuncu@example.test');
  await isMailed.waitFor({ state: 'detached' });
  assert.equal(await page.getByTestId('account_email_verify_button').count(), 0);
});

road(
  'who has no address or number to change, or no reason to choose, still gets on',
  async ({ backend, open }) => {
    const elif = await backend.as(1001);
    const { data } = await elif('GET', 'me/account');
    // The member's real record with the address and number emptied, so the rest of the answer
    // keeps its true shape.
    const without = { ...data, email: '', phone_number: '', email_verify: false };
    await backend.rule({
      method: 'GET',
      path: 'me/account',
      times: 0,
      reply: { status: 200, body: { result_code: 1, data: without } },
    });
    await backend.rule({ method: 'GET', path: 'user_delete_reasons', empty: true });
    const page = await open({ member: 1001 });
    for (const screen of ['AccountChangeEmail', 'AccountChangePhoneNumber']) {
      await openPage(page, screen);
      // Both screens offer a contact address instead. The filter is needed because a screen opened
      // earlier may still be in the page, hidden.
      await page
        .getByText(/destek@example/)
        .filter({ visible: true })
        .waitFor();
      // email_verify is false, but without an address there is nothing to verify.
      assert.equal(await page.getByTestId('account_email_verify_button').count(), 0);
    }
    await openPage(page, 'AccountDelete');
    // With an empty list of reasons none has to be chosen, and the password is asked for at once.
    await press(page, 'account_delete_button');
    await page.getByTestId('text_prompt_input').fill(password);
    await press(page, 'text_prompt_button');
    await page.getByText('Üyeliğiniz başarıyla silinmiştir.').waitFor();
  },
);

road(
  'without an account record one can still log out, and try again',
  async ({ backend, open }) => {
    await backend.rule(loadingFails);
    const page = await open({ member: 1004, path: '/account' });
    await seen(page, 'account_load_failed').getByText('Erneut versuchen').waitFor();
    const rows = page.locator('[data-testid^="generic_tabs_item_"]');
    // Nothing but the logout is left when the record cannot be loaded.
    assert.deepEqual(await rows.allTextContents(), ['Abmelden']);
    await press(page, 'account_load_failed_try_again');
    await eventually(
      () => rows.count(),
      (count) => count === 11,
    );
  },
);

road(
  'notifications change one after the other, also when their page is left',
  async ({ backend, open }) => {
    const settings = { method: 'GET', path: 'me/settings/notifications' };
    await backend.rule({ ...settings, reply: { status: 500, body: {} } });
    const page = await open({ member: 1004 });
    await openPage(page, 'AccountNotifications');
    await press(page, 'notification_kind_ntf_new_message');
    await press(page, 'notification_settings_load_failed_try_again');
    // Reads the switches in page order: app open, app closed, e-mail. The joined texts also differ
    // when a switch is missing, so the number of switches is checked along with their states.
    const becomes = (...wanted: boolean[]) =>
      eventually(
        () =>
          page
            .locator('[data-testid^="notification_switch_"]')
            .evaluateAll((switches) => switches.map(({ ariaChecked }) => ariaChecked === 'true')),
        (shown) => shown.join() === wanted.join(),
      );
    await becomes(true, true, false);

    const change = { method: 'PUT', path: 'me/settings/notifications' };
    // Both changes take a second, so the second is pressed while the first is under way and the
    // page is left before either has ended.
    await backend.rule({ ...change, times: 2, delay_ms: 1000 });
    await press(page, 'notification_switch_allow_app_open', 'notification_switch_allow_email');
    await goBack(page);
    await press(
      page,
      'generic_tabs_item_notificationSettings',
      'notification_kind_ntf_new_message',
    );
    // Seen first from what the app remembers, then, after the reload, from what the server has
    // stored.
    await becomes(false, true, true);
    await page.reload();
    await openPage(page, 'AccountNotifications');
    await press(page, 'notification_kind_ntf_new_message');
    await becomes(false, true, true);
    const sent = (await backend.log(/PUT .*settings\/notifications/)).map(({ body }) =>
      JSON.parse(body),
    );
    assert.equal(sent.length, 2);
    // A change sends the whole kind, not one switch. From 1, 1, 0 the first press makes 0, 1, 0
    // and the second 0, 1, 1; had the second started from the server's old state, it would have
    // switched app open on again.
    assert.deepEqual(sent[1], {
      notification_field: 'ntf_new_message_json',
      notification_value: '{"allow_app_open":0,"allow_app_closed":1,"allow_email":1}',
    });

    await backend.rule({ ...change, refuse: { error_detail_message: 'Bitte später.' } });
    await press(page, 'notification_switch_allow_email');
    await isTold(page, 'Bitte später.');
    // The refused press is taken back, so e-mail is on as before.
    await becomes(false, true, true);

    // The last kind of the list is at hand again after a look at it.
    await press(page, 'notification_kind_title');
    const lastKind = seen(page, 'notification_kind_ntf_new_users');
    await lastKind.scrollIntoViewIfNeeded();
    // The page hears of it with the next frame, long before a finger could press.
    await page.evaluate(() => new Promise(requestAnimationFrame));
    await press(page, 'notification_kind_ntf_new_users', 'notification_kind_title');
    // The row's lower edge is measured from the top of the window. If the list had started at its
    // top again, the last kind would lie below the edge.
    await eventually(
      () => lastKind.evaluate((row) => row.getBoundingClientRect().bottom < innerHeight),
      (isAtHand) => isAtHand,
    );
  },
);

for (const member of [1001, 1004]) {
  road(
    `a membership ends, and the phone knows nothing of it: member ${member}`,
    async ({ backend, open }) => {
      const page = await open({ member, path: '/messages' });
      await page.getByTestId('messages_list_item_0').click();
      // A message left unsent, so that the end of the road can check that no trace of it stays on
      // the phone.
      await page.getByTestId('chat_screen_footer_text_input').fill('Yarım kalan söz');
      await backend.rule({
        method: 'GET',
        path: 'user_delete_reasons',
        reply: { status: 500, body: {} },
      });
      // A membership has to be able to end even when the account record cannot be loaded.
      await backend.rule({ ...loadingFails, times: 0 });
      await openPage(page, 'AccountDelete');
      await press(page, 'account_delete_load_failed_try_again', 'account_delete_button');
      // Here the reasons have loaded, so one must be chosen before the password is asked for.
      assert.equal(await page.getByTestId('text_prompt_input').count(), 0);
      await press(page, 'account_delete_reason_cancel_my_search');
      await seen(page, 'account_delete_text').fill('Ara veriyorum');
      await press(page, 'account_delete_button');
      await page.getByTestId('text_prompt_input').fill('12');
      // The browser's own way back closes the password prompt and leaves the page below it open.
      // Nothing has been sent by then.
      await page.goBack();
      await page.getByTestId('text_prompt_input').waitFor({ state: 'detached' });
      assert.equal((await backend.log(/DELETE .*\/me\?/)).length, 0);

      const confirm = async (secret: string) => {
        await press(page, 'account_delete_button');
        await page.getByTestId('text_prompt_input').fill(secret);
        await press(page, 'text_prompt_button');
      };
      await confirm('wrong-secret');
      await isTold(page, /doğru değil|stimmt nicht/);
      // After a wrong password the explanation need not be typed again.
      await holds(page, 'account_delete_text', 'Ara veriyorum');
      // The delay keeps the deletion under way long enough to look at the page meanwhile.
      await backend.rule({ method: 'DELETE', path: 'me', delay_ms: 1000 });
      await confirm(password);
      const requests = await eventually(
        () => backend.log(/DELETE .*\/me\?/),
        ({ length }) => length === 2,
      );
      // The button has gone while the answer is awaited, so the deletion cannot be sent twice.
      assert.equal(await page.getByTestId('account_delete_button').count(), 0);
      // The chosen reason travels as a parameter of its own name, and the space in the text
      // becomes a plus sign.
      assert.equal(
        requests[1]?.url.split('?')[1],
        `password=${encodeURIComponent(password)}&cancel_my_search=true&reason_text=Ara+veriyorum`,
      );

      // This text is Turkish for the German member too.
      await page.getByText('Üyeliğiniz başarıyla silinmiştir.').waitFor();
      // Gathers what is left in both storages and in the record of outside calls. The cookie
      // record may be missing and then counts as empty; the main record has to exist, or parsing
      // it throws.
      const left = await page.evaluate(() => ({
        secrets: { ...sessionStorage },
        plain: JSON.stringify({ ...localStorage }),
        cookies: JSON.parse(localStorage.persistedCookieReduxState ?? '{}').cookies ?? [],
        postLogin: JSON.parse(localStorage.persistedReduxState).postLoginData.user_city_text,
        told: JSON.stringify(globalThis.velvanoTest?.asked),
      }));
      assert.deepEqual(Object.keys(left.secrets), ['opened']);
      assert.deepEqual([left.cookies, left.postLogin], [[], '']);
      assert.ok(!(left.told + left.plain).includes(password));
      assert.doesNotMatch(left.told + left.plain, /wrong-secret|Yarım kalan/);
      assert.equal((await askedOutside(page, 'facebook.logOut')).length, 1);

      await page.getByRole('button', { name: 'Devam' }).click();
      // Somebody else logs in without a reload, so whatever the app still held in memory would
      // come to light.
      await logIn(page, 1002);
      await press(page, 'account_button');
      await page.getByText('Mehmet').first().waitFor();
      // The content includes hidden screens, so the former member's name must not be left in one
      // of those either.
      assert.ok(!(await page.content()).includes(member === 1001 ? 'Elif' : 'Jonas'));
    },
  );
}

road(
  'Facebook is connected, disconnected, and asks who is there after a logout',
  async ({ backend, open }) => {
    const control = {
      platform: 'android' as const,
      answers: { 'facebook.logIn': [null, { throws: 'not installed' }] as unknown[] },
    };
    const page = await open({ member: 1001, control, time: new Date() });
    await openPage(page, 'AccountSocialMedia');
    const logIns = async () => (await askedOutside(page, 'facebook.logIn')).length;
    // Waits first, because two presses in quick succession would count as a double tap.
    const connect = async () => {
      await pause(page);
      await press(page, 'account_facebook_connect');
    };
    const isFree = () =>
      page.locator('[data-testid="account_facebook_connect"]:not([aria-busy="true"])');
    await connect();
    await eventually(logIns, (count) => count === 1);
    // A login that gives nothing ends quietly, with the button free again.
    await isFree().waitFor();
    await connect();
    await isTold(page, /Facebook uygulamasının yüklü/);
    // An expired sign-in is no news to whoever has just signed in.
    const path = 'me/connects/facebook';
    const expired = { result_code: 0, error_code: 3169, error_detail_message: 'Süresi doldu.' };
    await backend.rule({ method: 'POST', path, reply: { status: 400, body: expired } });
    await connect();
    // The order counts: only when the refusal has arrived and the button is free does the absence
    // of a dialog say anything.
    await eventually(
      () => backend.log(/POST .*connects\/facebook/),
      ([request]) => request?.status === 400,
    );
    await isFree().waitFor();
    assert.equal(await dialog(page).count(), 0);

    // Connecting succeeds although the next reading of the account fails, and the page still has
    // to show the link.
    await backend.rule(loadingFails);
    await connect();
    await isTold(page, 'Hesabın başarıyla bağlandı.');
    await seen(page, 'account_facebook_linked').waitFor();
    await press(page, 'account_facebook_disconnect');
    await isTold(page, 'Hesabının bağlantısı kaldırıldı.');
    const [request] = await backend.log(/DELETE .*connects/);
    assert.match(request?.url ?? '', /connects\/facebook\?social_network=facebook$/);
    await connect();
    await isTold(page, 'Hesabın başarıyla bağlandı.');

    await logOut(page);
    await isAtLanding(page);
    // Counted anew, so the last check does not depend on how many logins came before. One more
    // proves that signing up asks Facebook again after the logout.
    const before = await logIns();
    await press(page, 'landing_kvkk_checkbox', 'landing_facebook_signup_button');
    await eventually(logIns, (count) => count === before + 1);
  },
);

road('Instagram is connected on a trip through the browser', async ({ backend, open }) => {
  const page = await open({ member: 1004 });
  await openPage(page, 'AccountSocialMedia');
  const opened = async () => (await askedOutside(page, 'links.open')).flat();
  // trips counts all links opened so far, not those of this call. The app is hidden once the link
  // is out, as when a browser comes to the front.
  const travel = async (trips: number) => {
    await press(page, 'account_instagram_connect');
    await eventually(opened, ({ length }) => length === trips);
    await turnApp(page, 'hidden');
  };
  // The overlay has gone.
  const isBack = () => page.getByRole('dialog').waitFor({ state: 'detached' });

  await travel(1);
  // Back without having connected: the overlay closes and nothing is reported.
  await turnApp(page, 'visible');
  await isBack();
  assert.equal(await dialog(page).count(), 0);
  await travel(2);
  // Now the app cannot find out on its return whether the account is connected. It shows the code
  // of the failed request first, and a second notice once that is closed.
  await backend.rule({ ...loadingFails });
  await turnApp(page, 'visible');
  await dialog(page)
    .getByText(/P-10176_F/)
    .waitFor();
  await dialog(page).getByRole('button').click();
  await isTold(page, /A-20007/);
  await isBack();
  await travel(3);
  // Fetching the link that was opened last completes the connection on the backend, so the app
  // finds it on its return.
  await fetch(String((await opened()).at(-1)));
  await turnApp(page, 'visible');
  await isTold(page, 'Ihr Konto ist verbunden.');
  await seen(page, 'account_instagram_linked').waitFor();
});

road(
  'legal documents open in Turkish for everybody, and a consent ends only with the membership',
  async ({ open }) => {
    // The German member shows that the titles do not follow the language of the app.
    const page = await open({ member: 1004 });
    await openPage(page, 'AccountLegalInfo');
    for (const [button, title] of [
      ['account_pak_user_agreemnet_title', 'Üyelik Sözleşmesi'],
      ['account_pak_privacy_title', 'Kullanım Koşulları ve Gizlilik'],
      ['account_pak_kvkk_title', /Aydınlatma Metni$/],
    ] as const) {
      await press(page, button);
      const window = page.getByRole('dialog');
      await window.getByRole('heading', { name: title }).first().waitFor();
      await page.keyboard.press('Escape');
      // The next document opens in a dialog too, so the old one has to be gone before the locator
      // is used again.
      await window.waitFor({ state: 'detached' });
    }
    const box = seen(page, 'account_consent_box');
    await box.click();
    await dialog(page).getByRole('button', { name: 'Abbrechen' }).click();
    await dialog(page).waitFor({ state: 'detached' });
    // Cancelling leaves the consent as it was. The other answer leads to the page where the
    // membership ends, which asks for a reason first.
    assert.equal(await box.getAttribute('aria-checked'), 'true');
    await box.click();
    await dialog(page).getByRole('button', { name: 'Mitgliedschaft beenden' }).click();
    await seen(page, 'account_delete_button').getByText('Bitte wählen Sie einen Grund').waitFor();
  },
);

road(
  'from the fifth tap on the member number asks whether a developer taps',
  async ({ backend, open }) => {
    const asked = async () => (await backend.log(/check_dev_status/)).length;
    const tap = async (page: Page, times: number) => {
      for (let time = 0; time < times; time += 1) await press(page, 'account_user_id');
    };
    const member = await open({ member: 1001, path: '/account' });
    await tap(member, 4);
    assert.equal(await asked(), 0);
    // Taps five and six each ask once, which makes two; the four before asked nothing.
    await tap(member, 2);
    await eventually(asked, (count) => count === 2);

    // A second page on the same backend, so the log goes on counting from two.
    const developer = await open({ member: 1008, path: '/account' });
    await tap(developer, 5);
    await isTold(developer, 'Developer helper is opened.');
    await tap(developer, 5);
    await developer.reload();
    await openPage(developer);
    await tap(developer, 5);
    // Two from the member and one from the developer: once confirmed, ten more taps ask nothing,
    // not even after a reload.
    assert.equal(await asked(), 3);
    assert.equal(await dialog(member).count(), 0);
  },
);
