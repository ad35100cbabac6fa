/*
 * Drives the developer panel of the app in a real browser page. One road reads back what the panel
 * shows and copies and searches that text for passwords and tokens. Another follows two switches
 * through a reload and a logout, and the third uses the panel to bring up the rating question.
 * Each begins with openWithHelper, which logs in a member and taps the panel open, so the later
 * steps can count on its button. The backend log is the second witness: it tells what the page
 * really sent.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { isAtLanding, isInside, logIn, logOut } from './doors';
import { button, dialog, isTold, press, seen } from './hands';
import { eventually, openRoute, password, road, type Steering } from './harness';

/** May look into the app. */
const developer = 1008;

const openAccount = (page: Page, screen: string) =>
  openRoute(page, 'App', { screen: 'Account', params: { screen } });

/** Opens the app with the panel at its edge. */
async function openWithHelper(open: (options: object) => Promise<Page>, control = {}) {
  const page = await open({ member: developer, path: '/account', control });
  // Each tap is awaited, so the five arrive one after another; the message is expected after the
  // fifth.
  for (let tap = 0; tap < 5; tap += 1) await press(page, 'account_user_id');
  await isTold(page, 'Developer helper is opened.');
  await seen(page, 'developer_button').waitFor();
  return page;
}
/** What the next requests carry as this test header. */
async function carried(page: Page, backend: Steering) {
  // The length is taken before the move to another screen, so a request that was already logged
  // can't end the wait: with 12 in the log, it goes on until there are 13.
  const { length } = await backend.log();
  await openRoute(page, 'App', { screen: 'Message' });
  const requests = await eventually(
    () => backend.log(),
    (all) => all.length > length,
  );
  // Gives undefined when the newest request lacks the header, which is what the road expects
  // before the switch is pressed.
  return requests.at(-1)?.headers['x-show-sql'];
}
/** Opens the requests that may hold secrets, and gives all that is to be seen and copied there. */
async function readPanel(page: Page) {
  await press(page, 'developer_button');
  const rows = page.getByTestId('developer_request');
  await rows.first().waitFor();
  const texts = await rows.allTextContents();
  // A row counts if it doesn't start with GET and names one of these words, in upper or lower
  // case: "POST /me" is opened, "GET /me" is not. Indexes are kept instead of texts, because the
  // rows are found again by position after each return to the list.
  const secretive = /^(?!GET).*(login|password|\/me|register|access_token)/i;
  const wanted = texts.flatMap((text, index) => (secretive.test(text) ? [index] : []));
  // With no row to open, the result would be empty and the searches for secrets would pass without
  // having read anything.
  assert.ok(wanted.length > 0, texts.join('\n'));
  let shown = '';
  for (const index of wanted) {
    await rows.nth(index).click();
    await page.getByText('Extra Information').waitFor();
    shown += await page.locator('#root').innerText();
    for (const copied of ['Request', 'Response']) {
      // Emptied before each copy, or the wait below would end at once on the text of the copy
      // before, and the request would be taken for the response.
      await page.evaluate(() => navigator.clipboard.writeText(''));
      await button(page, `Copy ${copied} JSON`).click();
      shown += await eventually(
        () => page.evaluate(() => navigator.clipboard.readText()),
        (text) => text !== '',
      );
    }
    await button(page, 'Back to the requests').click();
  }
  await button(page, 'Close panel').click();
  return shown;
}

road('the panel shows what was asked and answered, but no secret', async ({ open }) => {
  const page = await openWithHelper(open);
  // readPanel reads and writes the clipboard from within the page, which the browser allows only
  // with these permissions.
  await page.context().grantPermissions(['clipboard-read', 'clipboard-write']);

  await openAccount(page, 'AccountChangePassword');
  await seen(page, 'account_old_password_input').fill(password);
  await seen(page, 'account_new_password_input').fill('yeni-gizli-1');
  await seen(page, 'account_repeated_password_input').fill('yeni-gizli-1');
  await press(page, 'account_password_button');
  await isTold(page, 'Şifreniz güncellendi.');
  await seen(page, 'generic_tabs_item_logout').waitFor();
  await openAccount(page, 'AccountDelete');
  await press(page, 'account_delete_reason_cancel_my_search');
  await press(page, 'account_delete_button');
  // A wrong password on purpose: the request carries something to hide, yet the account survives
  // for the logout further down.
  await page.getByTestId('text_prompt_input').fill('not-mine');
  await press(page, 'text_prompt_button');
  await isTold(page, /doğru değil/);
  const asMember = await readPanel(page);
  // The name of the field must be there. It proves that the password request was among those read,
  // so that the missing values below mean something.
  assert.match(asMember, /old_password/);
  await logOut(page);
  await isAtLanding(page);

  await page.getByTestId('landing_mail_address_input').fill('yeni@example.test');
  await press(page, 'landing_looking_for_gender_male');
  await press(page, 'landing_kvkk_checkbox');
  await press(page, 'landing_signup_button');
  await seen(page, 'registration_question_text_input_password').fill('gizli-123');
  await press(page, 'reg_sub_question_switch_agreetoterms');
  await press(page, 'registration_next_question_button');
  await seen(page, 'registration_question_title_area_name').waitFor();
  const afterLogout = await readPanel(page);
  assert.match(afterLogout, /yeni@example\.test/);
  // The next one to hold the phone reads nothing of the last one.
  assert.doesNotMatch(afterLogout, /old_password/);
  const shown = asMember + afterLogout;
  // The last entry is the prefix of an authorization header, so a token shown with it is found
  // whatever its value.
  for (const secret of [password, 'yeni-gizli-1', 'not-mine', 'gizli-123', 'Bearer ']) {
    assert.ok(!shown.includes(secret), secret);
  }
  const tokens = await page.evaluate(() => Object.values({ ...sessionStorage }));
  // Short stored values could turn up in the text by chance, so those of up to 8 characters are
  // left out; one of 9 is checked.
  for (const token of tokens.filter(({ length }) => length > 8)) {
    assert.ok(!shown.includes(token), token);
  }
});

road('what a developer switches holds at once, and over a restart and a logout', async (walk) => {
  const { backend, open } = walk;
  const page = await openWithHelper(open);
  // A locator looks anew at each use, so this one still works after the reload and the new login.
  const winks = page.getByText('Göz Kırpmalar', { exact: true }).filter({ visible: true });
  const openMenu = () => openRoute(page, 'App', { screen: 'AccountMenu' });
  await openMenu();
  await winks.waitFor();

  await press(page, 'developer_button');
  // The keyboard doesn't reach the page below the panel.
  for (let step = 0; step < 3; step += 1) await page.keyboard.press('Tab');
  await page.waitForFunction(() => document.activeElement?.ariaLabel === 'Close panel');
  await button(page, 'Developer Settings').click();
  // The other environments have no address here, so that they would mean this one.
  await button(page, 'Production').click();
  assert.equal(await button(page, 'Staging').count(), 0);
  // The state before the switch, to compare with later. This moves the page below the panel to the
  // messages, hence the return to the menu on the next line.
  assert.equal(await carried(page, backend), undefined);
  await openMenu();
  await button(page, 'Show SQL in search').click();
  await page.getByRole('tab', { name: 'App Settings' }).click();
  await page.getByRole('switch', { name: 'winks' }).click();
  await button(page, 'Close settings').click();
  await button(page, 'Close panel').click();
  await winks.waitFor({ state: 'detached' });

  // The order matters: the logged-in area must stand before a route is opened, and the avatar must
  // be there before the count, since count() doesn't wait and would also give 0 on a menu that is
  // not yet drawn.
  const holds = async () => {
    await isInside(page);
    assert.equal(await carried(page, backend), 'show');
    await openMenu();
    await page.getByTestId('account_menu_avatar').waitFor();
    assert.equal(await winks.count(), 0);
  };
  await holds();
  await page.reload();
  await holds();
  await logOut(page);
  await isAtLanding(page);
  // The button outlasts the logout, though nobody is logged in on the landing page.
  await seen(page, 'developer_button').waitFor();
  await logIn(page, developer);
  await holds();

  await press(page, 'developer_button');
  await button(page, 'Select action').click();
  await page.getByText('Close Developer Helper').click();
  await isTold(page, 'Developer helper is closed.');
  assert.equal(await page.getByTestId('developer_button').count(), 0);
});

road('who misses something in the app is led to the feedback page', async ({ backend, open }) => {
  const page = await openWithHelper(open);
  await press(page, 'developer_button');
  await button(page, 'Developer Functions').click();
  await button(page, 'Rate Us').click();
  await button(page, 'Show Rate Us Popup Now').click();
  await button(page, 'Close panel').click();
  const answer = async (title: string, name: string) => {
    await dialog(page).getByText(title).waitFor();
    await dialog(page).getByRole('button', { name }).click();
  };
  // The two answers, no and then yes, make up the "no_yes" that the backend and the panel are
  // asked for below.
  await answer('Fikriniz Bizim İçin Değerli', 'Hayır');
  await answer('Beğenmemenize Üzüldük', 'Evet');
  await page.getByTestId('feedback_input').fill('Daha çok filtre');
  await press(page, 'feedback_send_button');
  await isTold(page, 'Teşekkürler!');
  const [decision] = await backend.log(/rate_us_decision/);
  assert.deepEqual(JSON.parse(decision?.body ?? ''), { decision_text: 'no_yes' });
  assert.equal((await backend.log(/rate_us_negative_feedback/)).length, 1);

  await press(page, 'developer_button');
  // The panel may open on the list or already within the rating page, so whichever button is there
  // gets the press; first() keeps the locator to one element if both are there.
  await button(page, 'Rate Us').or(button(page, 'Show Rate Us Decision')).first().click();
  await button(page, 'Show Rate Us Decision').click();
  await isTold(page, 'no_yes');
});
