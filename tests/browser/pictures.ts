/*
 * Helps tests that take screenshots. The first function polls the page and the backend's log until
 * both have settled. The second lays finished pictures out on a page of their own and saves that
 * page as one file.
 */
import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import type { Browser, Page } from 'playwright-core';
import type { Steering } from './windows';

export type Picture = { title: string; width: number; image: Buffer };

/** Waits until the page has what it asked for, apart from what is held up for good. */
export async function standsStill(page: Page, backend: Steering, isHeldUp = false) {
  const end = Date.now() + 15_000;
  let before = '';
  // Five quiet rounds in a row are needed, and one change starts the count again. After 15 seconds
  // the wait ends without an error.
  for (let quiet = 0; quiet < 5 && Date.now() < end; ) {
    await page.waitForTimeout(150);
    const calls = await backend.log();
    const areLoaded = await page.evaluate(() =>
      [...document.images].every(({ complete }) => complete),
    );
    // The joined statuses change when a call is added and also when one gets its status.
    const now = calls.map(({ status }) => status).join();
    const isQuiet =
      now === before && areLoaded && (isHeldUp || calls.every(({ status }) => status));
    quiet = isQuiet ? quiet + 1 : 0;
    before = now;
  }
}

/** Puts pictures side by side into one file, and says which. */
export async function putOnSheet(browser: Browser, pictures: Picture[], name: string) {
  const page = await browser.newPage({ viewport: { width: 4_000, height: 100 } });
  const figures = pictures.map(
    ({ title, width, image }) =>
      `<figure><figcaption>${title}</figcaption>
        <img width="${width}" src="data:image/png;base64,${image.toString('base64')}"></figure>`,
  );
  await page.setContent(`<style>
    body { display: inline-grid; grid-template-columns: repeat(3, auto); gap: 16px 24px; margin: 0; padding: 16px 24px 24px; background: #d5d8de }
    figure { margin: 0 } figcaption { font: 16px sans-serif; margin-bottom: 8px } img { display: block }
  </style>${figures.join('')}`);
  const folder = 'test-results';
  const path = join(folder, name);
  // With recursive set, a folder that is already there is no error.
  mkdirSync(folder, { recursive: true });
  await page.locator('body').screenshot({ path });
  return path;
}
