import type { Page } from 'playwright-core';

/** What members see and do on every screen. */

/** A control of the screen in front; those below may have the same. */
export const seen = (page: Page, testId: string) =>
  page.getByTestId(testId).filter({ visible: true });

export const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

/** Presses one after the other. */
export async function press(page: Page, ...testIds: string[]) {
  for (const testId of testIds) await seen(page, testId).click();
}

export const dialog = (page: Page) => page.getByRole('alertdialog');

/** Reads an alert and closes it. */
export async function isTold(page: Page, text: string | RegExp) {
  await dialog(page).getByText(text).waitFor();
  await dialog(page).getByRole('button').first().click();
  await dialog(page).waitFor({ state: 'detached' });
}

/** Leaves the app for another one, or comes back. */
export const turnApp = (page: Page, state: 'hidden' | 'visible') =>
  page.evaluate((value) => {
    Object.defineProperty(document, 'visibilityState', { value, configurable: true });
    document.dispatchEvent(new Event('visibilitychange'));
  }, state);

export const currentRoute = (page: Page) =>
  page.evaluate(() => globalThis.velvanoTest?.currentRoute?.());

/** Where a chat's next message is written. */
export const composer = (page: Page) => page.getByTestId('chat_screen_footer_text_input');

export async function sendMessage(page: Page, text: string) {
  await composer(page).fill(text);
  await page.getByTestId('chat_screen_footer_send_button').click();
}

/** What stands above the composer about a message that wasn't sent. */
export const unsent = (page: Page) => page.getByTestId('chat_message_unsent');

/** A chat's message with this text, whoever wrote it. */
export const message = (page: Page, text: string) =>
  page
    .getByTestId(/^chat_message_(own|other)$/)
    .filter({ has: page.getByText(text, { exact: true }) });

/** The inbox's row that shows this name or message. */
export const conversation = (page: Page, text: string) =>
  page.getByTestId(/^messages_list_item_\d+$/).filter({ hasText: text });

/** Another member's profile; the deck's card may lie below and offers the same. */
export const inProfile = (page: Page) => page.getByTestId('profile_screen');

/** The next call of this kind never arrives, or its answer doesn't; reading goes on. */
async function loseNext(page: Page, call: RegExp, isDone: boolean) {
  let isLost = false;
  await page.route(call, async (route) => {
    if (isLost || route.request().method() === 'GET') return route.fallback();
    isLost = true;
    if (isDone) await route.fetch();
    await route.abort('connectionfailed');
  });
}

export const loseCall = (page: Page, call: RegExp) => loseNext(page, call, false);

/** The server does what it is asked for once, and its answer gets lost. */
export const loseAnswer = (page: Page, call: RegExp) => loseNext(page, call, true);
