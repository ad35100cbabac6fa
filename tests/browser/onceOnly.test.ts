import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { isTold, loseCall, press, seen } from './hands';
import { openRoute, road, type Steering } from './harness';

/** What becomes of a deed whose first half succeeds, and whose second half or answer gets lost. */

const spent = async (backend: Steering, kind: 'superlike' | 'boost') =>
  (await backend.log(new RegExp(`use/${kind}$`))).filter(({ status }) => status === 200).length;

/** A press on what has only just come isn't meant for it. */
async function pressSeen(page: Page, testId: string) {
  await seen(page, testId).waitFor();
  await page.waitForTimeout(350);
  await press(page, testId);
}

road('a super like that is spent is remembered on the deck, until it is undone', async (walk) => {
  const { backend, open } = walk;
  const page = await open({ member: 1001 });
  await openRoute(page, 'App', { screen: 'Swipe' });
  await pressSeen(page, 'swipe_super_like_button');
  await loseCall(page, /swipe\/right$/);
  await press(page, 'superlike_modal_send_button');
  await isTold(page, /P-10202_F/);
  assert.equal(await spent(backend, 'superlike'), 1);

  await pressSeen(page, 'swipe_right_button');
  await page.getByTestId('swipe_match_modal').getByText('SÜPER EŞLEŞME!').waitFor();
  assert.equal(await spent(backend, 'superlike'), 1);
  await press(page, 'swipe_match_modal_close_button');
  await pressSeen(page, 'swipe_undo_button');
  await page.getByTestId('swipe_undo_button').waitFor({ state: 'detached' });
  await pressSeen(page, 'swipe_super_like_button');
  await page.getByTestId('superlike_modal_send').waitFor();
});

road(
  'a super like shows on posts and in the profile, which then leads to the chat',
  async (walk) => {
    const { backend, open } = walk;
    const page = await open({ member: 1001 });
    await openRoute(page, 'App', { screen: 'Home' });
    const names = page
      .getByTestId('news_feed_list')
      .getByTestId(/^feed_item_\d+_top_row_name_button$/)
      .filter({ hasNotText: 'Elif' });
    const post = (await names.first().getAttribute('data-testid'))?.match(/\d+/)?.[0];
    const star = page.locator(`[data-testid=feed_item_${post}_message_button] + *`).first();
    const label = star.getByText('Süper Beğeni');
    const colorOf = () => label.evaluate((element) => getComputedStyle(element).color);
    assert.equal(await colorOf(), 'rgb(91, 91, 91)');
    await backend.rule({ method: 'GET', path: 'news_feed', times: 0, drop: true });
    await star.click();
    await press(page, 'superlike_modal_send_button');
    await page.getByTestId('superlike_modal_send').waitFor({ state: 'detached' });
    assert.equal(await colorOf(), 'rgb(53, 169, 170)');
    await names.first().click();
    await pressSeen(page, 'profile_super_like_button');
    await page.getByTestId('chat_screen_footer_text_input').waitFor();
    assert.equal(await spent(backend, 'superlike'), 1);
  },
);
