import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { isInside } from './doors';
import { eventually, openRoute, road, type Walk } from './harness';

const rows = (page: Page) => page.getByTestId(/^feed_item_\d+_top_row_name_button$/);
/** Elif's start opens the deck. */
async function openHome(open: Walk['open']) {
  const page = await open({ member: 1001 });
  await isInside(page);
  await openRoute(page, 'App', { screen: 'Home' });
  return page;
}
const feed = { method: 'GET', path: 'news_feed' };
/** The posts that are drawn, as they stand from the top. */
const inOrder = (page: Page) =>
  rows(page).evaluateAll((shown) =>
    shown
      .map((row) => ({
        id: row.dataset.testid?.replace('_top_row_name_button', ''),
        text: row.textContent,
        y: row.getBoundingClientRect().top,
      }))
      .sort((one, other) => one.y - other.y),
  );
const scrollTo = (page: Page, share: number) =>
  page.getByTestId('news_feed_list').evaluate((list, part) => {
    list.scrollTop = (list.scrollHeight - list.clientHeight) * part;
  }, share);

road(
  'a like stands at once, belongs to its post and ends where the server is',
  async ({ backend, open }) => {
    const page = await openHome(open);
    await rows(page).first().waitFor();
    // Rows stand in any order in the page.
    const shown = await inOrder(page);
    const id = shown.find(({ text }) => !text?.includes('Elif'))?.id;
    const like = page.getByTestId(`${id}_like_button`);
    const isPressed = (state: boolean) =>
      page.locator(`[data-testid="${id}_like_button"][aria-pressed="${state}"]`).waitFor();
    const calls = () => backend.log(/(POST|DELETE) \S*news_feed\/\d+\/likes/);

    await backend.rule({ method: 'POST', path: 'news_feed/*/likes', delay_ms: 700 });
    await like.click();
    await isPressed(true);
    await like.click();
    await isPressed(false);
    await eventually(calls, ({ length }) => length === 2);
    assert.deepEqual(
      (await calls()).map(({ method }) => method),
      ['POST', 'DELETE'],
    );

    await backend.rule({
      method: 'POST',
      path: 'news_feed/*/likes',
      reply: { status: 500, body: {} },
    });
    await like.click();
    await page.getByRole('alertdialog').getByRole('button').click();
    await isPressed(false);

    await like.click();
    await isPressed(true);
    // Each page that comes leaves its row further behind.
    await eventually(
      async () => {
        await scrollTo(page, 1);
        return like.count();
      },
      (drawn) => drawn === 0,
    );
    await scrollTo(page, 0);
    await isPressed(true);
  },
);

road('the feed opens where it was left, and goes on to its end', async ({ open }) => {
  const page = await openHome(open);
  await rows(page).first().waitFor();
  const top = async () => (await inOrder(page)).find(({ y }) => y > 40)?.id;
  await page.getByTestId('news_feed_list').evaluate((list) => {
    list.scrollTop = 2_400;
  });
  let left = await top();
  await eventually(top, (id) => {
    const isStill = id === left;
    left = id;
    return isStill;
  });
  for (let trip = 0; trip < 3; trip += 1) {
    await openRoute(page, 'App', { screen: 'AccountMenu' });
    await page.goBack();
    await eventually(top, (id) => id === left);
  }
  await eventually(
    async () => {
      await scrollTo(page, 1);
      return page.getByRole('progressbar').count();
    },
    (spinners) => spinners === 0,
  );
});

road('what fails says so, and a post is written once', async ({ backend, open }) => {
  await backend.rule({ ...feed, reply: { status: 500, body: {} } });
  const page = await openHome(open);
  await page.getByTestId('news_feed_load_failed_try_again').click();
  await rows(page).first().waitFor();

  const box = page.getByTestId('news_feed_status_share_input_005');
  const send = page.getByTestId('news_feed_status_share_send_button_005');
  await box.fill('ab');
  await send.click();
  await backend.rule({ method: 'POST', path: 'me/news_feed', reply: { status: 500, body: {} } });
  await box.fill('Bugün hava çok güzel');
  await send.click();
  await eventually(
    () => backend.log(/POST \S*me\/news_feed/),
    ({ length }) => length === 1,
  );
  await send.waitFor();
  assert.equal(await box.inputValue(), 'Bugün hava çok güzel');
  // A press right after the last one counts as its double.
  await eventually(
    async () => {
      if (await send.isVisible()) await send.click();
      return backend.log(/POST \S*me\/news_feed/);
    },
    ({ length }) => length === 2,
  );
  await page
    .getByTestId(/_status_text$/)
    .filter({ hasText: 'Bugün hava çok güzel' })
    .waitFor();
  await eventually(
    () => box.inputValue(),
    (text) => text === '',
  );
  assert.equal((await backend.log(/POST \S*me\/news_feed/)).length, 2);

  const posts = page.getByTestId(/_status_text$/).filter({ hasText: 'Bugün hava' });
  assert.equal(await posts.count(), 1);
});

road(
  'the server asks for something on a card, and tips are put away for a day',
  async ({ backend, open }) => {
    await backend.changeMember(1001, { popup_name: 'phone_confirmation' });
    const page = await openHome(open);
    await page.getByTestId('feed_over_popup_phone_confirmation_cancel_button').click();
    await page
      .getByTestId('feed_over_popup_phone_confirmation_button')
      .waitFor({ state: 'detached' });
    assert.equal((await backend.log(/POST \S*logs\/popups/)).length, 1);
  },
);
