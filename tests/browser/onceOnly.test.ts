/*
 * Plays scenarios in which a deed is carried out only in part: a later call fails, an answer gets
 * lost or stalls, or it arrives when its page has been left. The page is brought to the point in
 * question, the loss or delay is laid on the coming call, and only then comes the press that
 * triggers it; set later, it could miss that call. What the screen shows is then checked, in many
 * scenarios along with the backend's log, which tells whether something was sent or spent twice.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { conversation, dialog, isTold, loseAnswer, loseCall, press, seen } from './hands';
import { eventually, openRoute, password, road, type Steering } from './harness';
import { pickFromGallery } from './photoPicker';

/** What becomes of a deed whose first half succeeds, and whose second half or answer gets lost. */

const spent = async (backend: Steering, kind: 'superlike' | 'boost') =>
  (await backend.log(new RegExp(`use/${kind}$`))).filter(({ status }) => status === 200).length;

/** A press on what has only just come isn't meant for it. */
async function pressSeen(page: Page, testId: string) {
  await seen(page, testId).waitFor();
  // Being visible isn't enough, as the press could still be taken as aimed at what stood there
  // before; the pause lets that span pass.
  await page.waitForTimeout(350);
  await press(page, testId);
}

road('a super like that is spent is remembered on the deck, until it is undone', async (walk) => {
  const { backend, open } = walk;
  const page = await open({ member: 1001 });
  await openRoute(page, 'App', { screen: 'Swipe' });
  await pressSeen(page, 'swipe_super_like_button');
  // Fails the swipe that follows the spending, so the super like is used up while the decision
  // doesn't get through. It hits one call: the right swipe further down succeeds.
  await backend.rule({ method: 'POST', path: 'swipe/right', reply: { status: 500, body: {} } });
  await press(page, 'superlike_modal_send_button');
  await isTold(page, /P-10202_F/);
  assert.equal(await spent(backend, 'superlike'), 1);

  // An ordinary right swipe now completes what was paid for: the match is announced as a super
  // one, and the count of successful uses stays at 1.
  await pressSeen(page, 'swipe_right_button');
  await page.getByTestId('swipe_match_modal').getByText('SÜPER EŞLEŞME!').waitFor();
  assert.equal(await spent(backend, 'superlike'), 1);
  await press(page, 'swipe_match_modal_close_button');
  await pressSeen(page, 'swipe_undo_button');
  // The button goes once the undo is through; pressing on before that could still meet the
  // remembered super like.
  await page.getByTestId('swipe_undo_button').waitFor({ state: 'detached' });
  await pressSeen(page, 'swipe_super_like_button');
  // The card that asks before spending is back, so the undo has cleared what the deck remembered.
  await page.getByTestId('superlike_modal_send').waitFor();
});

road(
  'a super like shows on posts and in the profile, which then leads to the chat',
  async (walk) => {
    const { backend, open } = walk;
    const page = await open({ member: 1001 });
    await openRoute(page, 'App', { screen: 'Home' });
    // Elif is the signed-in member 1001 herself, so her own posts are passed over.
    const names = page
      .getByTestId('news_feed_list')
      .getByTestId(/^feed_item_\d+_top_row_name_button$/)
      .filter({ hasNotText: 'Elif' });
    // Takes the number out of the test id, as 12 out of feed_item_12_top_row_name_button, to find
    // the star of that same post.
    const post = (await names.first().getAttribute('data-testid'))?.match(/\d+/)?.[0];
    // The star is found by its place, as the element right after the message button; anything put
    // between the two would be taken for it.
    const star = page.locator(`[data-testid=feed_item_${post}_message_button] + *`).first();
    const label = star.getByText('Süper Beğeni');
    const colorOf = () => label.evaluate((element) => getComputedStyle(element).color);
    assert.equal(await colorOf(), 'rgb(91, 91, 91)');
    // With the feed's reads dropped, the new colour can't come from a fresh list, only from what
    // the app itself keeps about the super like.
    await backend.rule({ method: 'GET', path: 'news_feed', times: 0, drop: true });
    await star.click();
    await press(page, 'superlike_modal_send_button');
    await page.getByTestId('superlike_modal_send').waitFor({ state: 'detached' });
    // The colour is read once, without waiting, so it has to be in place by the time the card is
    // gone.
    assert.equal(await colorOf(), 'rgb(53, 169, 170)');
    await names.first().click();
    await pressSeen(page, 'profile_super_like_button');
    await page.getByTestId('chat_screen_footer_text_input').waitFor();
    // Still 1 after the press in the profile: that press opened the chat and spent nothing more.
    assert.equal(await spent(backend, 'superlike'), 1);
  },
);

/** The next photo reaches the server or doesn't, and nothing more is heard of it. */
async function holdUpload(page: Page, call: RegExp, isDone: boolean) {
  let isHeld = false;
  await page.route(call, async (route) => {
    // Other methods and later uploads pass, so a second try after the held one gets through.
    if (isHeld || route.request().method() !== 'POST') return route.fallback();
    // Set before the await below, so that an upload which comes while the first is being fetched
    // isn't held as well.
    isHeld = true;
    // The server gets the request and stores the photo, but the response isn't handed to the page.
    // Without isDone the request doesn't even leave the browser. Either way the route stays
    // unanswered, and the page goes on waiting.
    if (isDone) await route.fetch();
  });
}
const uploads = (backend: Steering) => backend.log(/POST \S*\/photos/);

road('a photo whose answer gets lost is in the profile, once', async ({ backend, open }) => {
  const page = await open({ member: 1001, time: new Date() });
  await openRoute(page, 'App', { screen: 'ProfileEdit' });
  await press(page, 'photo_add_button_4');
  // What was there before can't be read at first.
  await backend.rule({ method: 'GET', path: 'me', reply: { status: 500, body: {} } });
  await pickFromGallery(page);
  await holdUpload(page, /me\/photos$/, true);
  await press(page, 'photo_upload_send');
  // A logged 200 proves that the photo is stored and only its answer is missing; the clock may
  // move on from there.
  await eventually(
    () => uploads(backend),
    ([upload]) => upload?.status === 200,
  );
  // Ten seconds pass for the page without being waited out. In them it has to find the photo in
  // the profile by itself, and the single upload in the log shows that it didn't send it again.
  await page.clock.runFor(10_000);
  await page.getByTestId('photo_add_button_4').locator('img').waitFor();
  assert.equal((await uploads(backend)).length, 1);
});

road('a photo that stalls is told as failed, and the next try sends it', async (walk) => {
  const { backend, open } = walk;
  const page = await open({ member: 1001, path: '/messages', time: new Date() });
  await conversation(page, 'Mehmet').click();
  await press(page, 'chat_screen_footer_photo_button');
  await pickFromGallery(page);
  await holdUpload(page, /1002\/photos/, false);
  await press(page, 'photo_upload_send');
  await page.getByTestId('photo_upload_running').waitFor();
  // The limit is closed in from both sides: after 29 seconds nothing is said yet, after 31 the
  // failure is told.
  await page.clock.runFor(29_000);
  assert.equal(await dialog(page).count(), 0);
  await page.clock.runFor(2_000);
  await isTold(page, /P-10018_F/);
  await press(page, 'photo_upload_try_again');
  await pickFromGallery(page);
  await press(page, 'photo_upload_send');
  await page.getByTestId('chat_message_photo').waitFor();
  // The held upload didn't reach the backend, so this one entry is the second try.
  assert.equal((await uploads(backend)).length, 1);
});

road('a decision that gets lost, or its answer, goes on by itself', async ({ backend, open }) => {
  const page = await open({ member: 1001 });
  await openRoute(page, 'App', { screen: 'Swipe' });
  const name = page.getByTestId('profile_photo_over_name_and_age').first();
  const first = await name.innerText();
  await loseCall(page, /swipe\/left$/);
  await pressSeen(page, 'swipe_left_button');
  const isOther = (shown: string) => shown !== first;
  // The name is kept because the third card has to differ from both earlier ones; compared with
  // the second alone, a deck that jumped back to the first would pass.
  const second = await eventually(() => name.innerText(), isOther);
  await loseAnswer(page, /swipe\/right$/);
  await pressSeen(page, 'swipe_right_button');
  await eventually(
    () => name.innerText(),
    (shown) => isOther(shown) && shown !== second,
  );
  assert.equal(await dialog(page).count(), 0);
  // Two decisions make two entries in all, although both met a loss, and no dialog bothered the
  // member with it.
  assert.equal((await backend.log(/POST \S*swipe\/(left|right)$/)).length, 2);
});

road('where the deck or a boost waits for long, a sentence says for what', async (walk) => {
  const { backend, open } = walk;
  const page = await open({ member: 1001 });
  await openRoute(page, 'App', { screen: 'Swipe' });
  const slowly = async (method: string, path: string, testId: string, said: string) => {
    // The delay has to outlast the time after which the app speaks up, and to end while the test
    // still waits for the sentence to go.
    await backend.rule({ method, path, delay_ms: 4_500 });
    await pressSeen(page, testId);
    await page.getByTestId('still_waiting').getByText(said).waitFor();
    await page.getByTestId('still_waiting').waitFor({ state: 'detached' });
  };
  await slowly('POST', 'swipe/left', 'swipe_left_button', 'Kararın hâlâ gönderiliyor.');
  const boost = 'swipe_header_boost_button';
  // This has to come before the start of the boost, as the start button stands on the card that
  // the header button opens.
  await slowly('GET', 'me/available-boosts-superlikes', boost, 'Kalan hakların hâlâ yükleniyor.');
  await slowly('POST', 'use/boost', 'boost_modal_start_button', 'Öne Çık hâlâ başlatılıyor.');
});

road('a match that comes while one is elsewhere is announced back on the deck', async (walk) => {
  const { backend, open } = walk;
  const page = await open({ member: 1001 });
  await openRoute(page, 'App', { screen: 'Swipe' });
  // Keeps the answer back long enough for the deck to be left before the match is known.
  await backend.rule({ method: 'POST', path: 'swipe/right', delay_ms: 1_500 });
  await pressSeen(page, 'swipe_right_button');
  await openRoute(page, 'App', { screen: 'AccountMenu' });
  // Going back before the like is answered would test an ordinary match on the open deck.
  await eventually(
    () => backend.log(/swipe\/right/),
    ([like]) => like?.status === 200,
  );
  await openRoute(page, 'App', { screen: 'Swipe' });
  await page.getByTestId('swipe_match_modal').waitFor();
});

road('who is answered leaves the likes at once, although the list can’t be read', async (walk) => {
  const { backend, open } = walk;
  const page = await open({ member: 1001 });
  await openRoute(page, 'App', { screen: 'SwipeMatches' });
  const tiles = page.getByTestId(/^swipe_match_item_\d+$/);
  await tiles.nth(1).waitFor();
  const likes = { method: 'GET', path: 'swipe/received' };
  // From here on the list can't be read again, so a tile can only go because the page itself takes
  // it out.
  await backend.rule({ ...likes, times: 0, drop: true });
  // Each pass has to remove exactly one tile: with three of them, the loop waits for 2, then 1,
  // then 0.
  for (let left = await tiles.count(); left > 0; left -= 1) {
    await page.waitForTimeout(350);
    await tiles.first().getByTestId('swipe_match_pass_button').click();
    await eventually(
      () => tiles.count(),
      (count) => count === left - 1,
    );
  }
  // Nobody knows yet whether others follow.
  const tryAgain = page.getByTestId('likes_load_failed_try_again');
  await tryAgain.waitFor();
  // The same path without the drop: the list can be read again, and only its answer allows the
  // page to say that there are no likes.
  await backend.rule({ ...likes, times: 0 });
  await tryAgain.click();
  await page.getByTestId('likes_empty').waitFor();
});

road(
  'what is saved after its page was left shows on the page that is open by then',
  async (walk) => {
    const { backend, open } = walk;
    const page = await open({ member: 1001, path: '/home' });
    const openEdit = () => openRoute(page, 'App', { screen: 'ProfileEdit' });
    const edit = page.getByTestId('profile_edit_screen');
    // Closes the dialog and leaves the page while the save is still under way, then opens the page
    // anew. All of it has to fit into the 4 seconds of the delay, or the save would be finished
    // before the new page is there.
    const comeBack = async () => {
      await page.keyboard.press('Escape');
      await page.getByRole('dialog').waitFor({ state: 'detached' });
      await page.goBack();
      await edit.waitFor({ state: 'detached' });
      await openEdit();
      await page.getByTestId('profile_edit_photos').waitFor();
    };
    await openEdit();
    const answer = page.getByTestId('profile_edit_row_aboutyourself');
    await answer.click();
    await page.getByTestId('profile_edit_question_input_aboutyourself').fill('Kedileri severim.');
    await backend.rule({ method: 'PUT', path: 'me', delay_ms: 4_000 });
    await press(page, 'profile_edit_question_save');
    await comeBack();
    // Not there yet, so the text that shows up next comes from the late save and not from the
    // loading of the page.
    assert.equal(await answer.getByText('Kedileri severim.').count(), 0);
    await answer.getByText('Kedileri severim.').waitFor();

    const photo = page.getByTestId('photo_add_button_4');
    await photo.click();
    await pickFromGallery(page);
    await backend.rule({ method: 'POST', path: 'me/photos', delay_ms: 4_000 });
    await press(page, 'photo_upload_send');
    await comeBack();
    assert.equal(await photo.locator('img').count(), 0);
    await photo.locator('img').waitFor();
  },
);

road('what is taken without an answer shows as it is', async ({ backend, open }) => {
  const page = await open({ member: 1001 });
  const openAccount = (screen: string) =>
    openRoute(page, 'App', { screen: 'Account', params: { screen } });
  const noAnswer = 'Lütfen internete bağlı olduğunuzdan emin olunuz.';

  await openAccount('AccountNotifications');
  await press(page, 'notification_kind_ntf_new_message');
  const channel = seen(page, 'notification_switch_allow_email');
  // Kept to compare with later: the message speaks of the connection, yet the switch has to end up
  // in the other state, as the server took the change.
  const isOn = await channel.getAttribute('aria-checked');
  await loseAnswer(page, /me\/settings\/notifications$/);
  await channel.click();
  await isTold(page, noAnswer);
  await eventually(
    () => channel.getAttribute('aria-checked'),
    (state) => state !== isOn,
  );

  await openAccount('AccountChangeUserName');
  await seen(page, 'account_name_input').fill('Deniz Su');
  await loseAnswer(page, /me\/name$/);
  await press(page, 'account_name_button');
  await isTold(page, noAnswer);
  // The new name has to show on another screen too, not just in the field where it was typed.
  await openAccount('AccountMain');
  await seen(page, 'account_header_name').getByText('Deniz Su').waitFor();

  await openAccount('AccountDelete');
  await press(page, 'account_delete_reason_cancel_my_search', 'account_delete_button');
  await page.getByTestId('text_prompt_input').fill(password);
  // The question mark ties this to the call on the member itself; paths that go on after me, such
  // as me/name, don't match.
  await loseAnswer(page, /v10\.2\/me\?/);
  await press(page, 'text_prompt_button');
  await page.getByText('Üyeliğiniz başarıyla silinmiştir.').waitFor();
  // The member is told of the success although the answer was lost, and one DELETE was enough for
  // it.
  assert.equal((await backend.log(/DELETE .*\/me\?/)).length, 1);
});
