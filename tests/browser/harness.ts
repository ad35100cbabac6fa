import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import { after, test } from 'node:test';
import type { Browser, Page, Response } from 'playwright-core';
import { createBackend } from '../../backend/server';
import { openWindow, type Steering, startBrowser, steer, type WindowOptions } from './windows';

export { eventually, openRoute, password, type Steering } from './windows';

let webFolder = process.env.VELVANO_WEB ?? 'dist/web';
/** Walks the roads of a test file through the gallery page instead of the app. */
export const walkThroughGallery = () => {
  webFolder = process.env.VELVANO_GALLERY ?? 'dist/gallery';
};
const picturesFolder = 'test-results';
/** Only ends what would never end: each wait on a road has its own limit. */
const longestRoad = 1_800_000;

const started: { browser?: Promise<Browser>; backend?: ReturnType<typeof createBackend> } = {};

after(async () => {
  await (await started.browser)?.close();
  await (await started.backend)?.close();
});

export type Walk = {
  backend: Steering;
  /** A window of its own, as on a phone of its own; 360 x 740 unless told otherwise. */
  open: (options?: WindowOptions) => Promise<Page>;
};

/**
 * One road through the app, as a member walks it: a fresh backend state, fresh windows, and a picture of
 * each window when it fails.
 */
export function road(name: string, walk: (walk: Walk) => Promise<void>): void {
  test(name, { timeout: longestRoad }, async () => {
    started.browser ??= startBrowser();
    started.backend ??= createBackend({ webFolder });
    const [browser, { url }] = await Promise.all([started.browser, started.backend]);
    const backend = steer(url);
    await backend.reset();
    const open = (options?: WindowOptions) => openWindow(browser, backend, options);
    try {
      await walk({ backend, open });
    } catch (error) {
      mkdirSync(picturesFolder, { recursive: true });
      const file = name.replace(/[^\p{L}\p{N}]+/gu, '-').slice(0, 80);
      for (const [index, page] of browser
        .contexts()
        .flatMap((context) => context.pages())
        .entries()) {
        const path = join(picturesFolder, `${file}-${index + 1}.png`);
        await page.screenshot({ path }).then(
          () => console.error(`What stood there: ${path}`),
          () => {},
        );
      }
      throw error;
    } finally {
      await Promise.all(browser.contexts().map((context) => context.close()));
    }
  });
}

/** What the app's outside services were asked so far, by "service.call". */
export const askedOutside = (page: Page, call: string) =>
  page.evaluate(
    (wanted) =>
      (globalThis.velvanoTest?.asked ?? [])
        .filter((asked) => asked.call === wanted)
        .map(({ details }) => details),
    call,
  );

/** Waits until the page has dealt with an answer that is to change nothing in it. */
export async function takenIn(page: Page, answer: Promise<Response>) {
  await (await answer).finished();
  await page.evaluate(
    () => new Promise((resolve) => requestAnimationFrame(() => setTimeout(resolve))),
  );
}
