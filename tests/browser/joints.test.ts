/*
 * Checks that parts of the app which know of each other only through shared state agree. The first
 * road lets a push message and a link arrive while a dialog or a menu is open, and looks for the
 * unsent text afterwards. The second changes a like, a favorite and a block on the profile and
 * reads the result in the feed, which stays mounted beneath it.
 */
import assert from 'node:assert/strict';
import type { Locator, Page } from 'playwright-core';
import { isInside } from './doors';
import { openRoute, road, type Steering } from './harness';

/** What is done in one place, and what comes from outside, fits all the others. */

const profileOf = async (backend: Steering, member: number) =>
  `/user/${member}/${encodeURIComponent(await backend.pointer('get_profile', 1001, member))}`;
/**
 * The filter picks the profile in front, as a covered one may still be in the document.
 */
const profile = (page: Page) => page.getByTestId('profile_screen').filter({ visible: true });

road('what comes from outside is seen, whatever was open, and no word is lost', async (walk) => {
  const { backend, open } = walk;
  const page = await open({
    member: 1001,
    path: await profileOf(backend, 1002),
    control: { platform: 'ios' },
  });
  const messages = 'velvano://velvano.example/messages';
  const link = (url: string) => page.evaluate((to) => globalThis.velvanoTest?.openLink?.(to), url);
  const push = (data: Record<string, unknown>) =>
    page.evaluate((message) => globalThis.velvanoTest?.pushIsPressed?.(message), data);
  // Reaching the route is not enough: a dialog or menu that was open before must have left the
  // document, not just be out of sight.
  const isOpen = async (route: string) => {
    await page.waitForFunction((name) => globalThis.velvanoTest?.currentRoute?.() === name, route);
    await page.getByRole('dialog').waitFor({ state: 'detached' });
    await page.getByRole('menu').waitFor({ state: 'detached' });
  };

  const quote = () =>
    profile(page).getByTestId('profile_big_text_area_aboutyourself_like_button').click();
  const text = page.getByTestId('quoting_modal_text_input');
  // The text is typed but not sent, so the push message arrives while the dialog holds a draft.
  await quote();
  await text.fill('Ben de');
  await push({ type: 'ntf_new_message', user_id: 1002 });
  await isOpen('Chat');

  await page.getByTestId('chat_screen_header_user_button').click();
  // It waits for what it is about, and for nothing else.
  await profile(page)
    .getByTestId(/^profile_hobbies_hobby_/)
    .first()
    .click();
  // Quoting a hobby starts empty, although a draft for another part of the same profile exists.
  // Going back to that part brings "Ben de" back.
  assert.equal(await text.inputValue(), '');
  await page.getByTestId('quoting_modal_close_button').click();
  await text.waitFor({ state: 'detached' });
  await quote();
  assert.equal(await text.inputValue(), 'Ben de');
  await page.keyboard.press('Escape');
  await text.waitFor({ state: 'detached' });
  // Now a menu is open instead of a dialog when the link comes in.
  await profile(page).getByTestId('profile_three_dots').click();
  await page.getByRole('menu').waitFor();
  await link(messages);
  await isOpen('Message');
});

/** A post's own button, wherever the post is shown. */
const button = (page: Page, place: string, post: string, name: 'like' | 'favorite') =>
  page.getByTestId(place).getByTestId(`${post}_${name}_button`);
/**
 * `and` keeps the button only while it has the wanted state, so this waits for the change.
 * "attached" is used because the button in the feed may be covered by the profile.
 */
const isPressed = (control: Locator, state: boolean) =>
  control.and(control.page().locator(`[aria-pressed="${state}"]`)).waitFor({ state: 'attached' });

road('a like, a favorite and a block show wherever the member is shown', async ({ open }) => {
  const page = await open({ member: 1001 });
  await isInside(page);
  await openRoute(page, 'App', { screen: 'Home' });
  // The member's own posts are left out by name, as the road needs somebody to favor and block.
  const row = page
    .getByTestId(/^feed_item_\d+_top_row_name_button$/)
    .filter({ hasNotText: 'Elif' });
  // `feed_item_7_top_row_name_button` gives `feed_item_7`, the stem from which the IDs of that
  // post's buttons are built in both lists.
  const post = (await row.first().getAttribute('data-testid'))?.replace('_top_row_name_button', '');
  const name = await row.first().innerText();
  assert.ok(post && name);
  const inFeed = (name: 'like' | 'favorite') => button(page, 'news_feed_list', post, name);
  const inProfile = (name: 'like' | 'favorite') => button(page, 'profile_feed_list', post, name);
  const star = profile(page).getByTestId('favorite_015');
  // Both states are read first and expected in reverse later, so the road works whatever the data
  // starts with.
  const startsFavored = (await inFeed('favorite').getAttribute('aria-pressed')) === 'true';
  const startsLiked = (await inFeed('like').getAttribute('aria-pressed')) === 'true';

  await row.first().click();
  await isPressed(star, startsFavored);
  await star.click();
  await isPressed(inFeed('favorite'), !startsFavored);
  await profile(page).getByTestId('profile_newsfeeds_tab').click();
  // Three taps, there, back and there again: a post not liked at first reads true, false, true in
  // the feed.
  for (const isLiked of [!startsLiked, startsLiked, !startsLiked]) {
    await inProfile('like').click();
    await isPressed(inFeed('like'), isLiked);
  }

  const their = page.getByTestId('news_feed_list').getByTestId(/_top_row_name_button$/);
  await profile(page).getByTestId('profile_three_dots').click();
  await page.getByRole('menuitem', { name: 'Kişiyi Engelle' }).click();
  await page.getByRole('alertdialog').getByRole('button').last().click();
  await page.getByRole('alertdialog').getByText('engellendi').waitFor();
  await page.getByRole('alertdialog').getByRole('button').click();
  await profile(page).getByTestId('header_back_button').click();
  // A list that has not been drawn would also hold no post of the blocked member, so a first row
  // is awaited before counting.
  await their.first().waitFor();
  assert.equal(await their.filter({ hasText: name }).count(), 0);
});
