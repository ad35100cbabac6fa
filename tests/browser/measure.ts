import type { Page } from 'playwright-core';

/** No frame may take longer, or the eye sees it stumble. */
const longestFrame = 50;

export type Frames = { drawn: number; lost: number; longest: number };

/**
 * Counts the frames that took over 50 ms while `act` runs, on a processor slowed down as much as a cheap phone's.
 * On a busy machine the count goes up: compare runs of the same hour, and take the best of a few.
 */
export async function countLostFrames(
  page: Page,
  act: () => Promise<unknown>,
  slowdown = 4,
): Promise<Frames> {
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
  try {
    const counter = await page.evaluateHandle((limit) => {
      const frames = { drawn: 0, lost: 0, longest: 0 };
      let last = performance.now();
      let isCounting = true;
      const count = () => {
        const now = performance.now();
        frames.drawn += 1;
        if (now - last > limit) frames.lost += 1;
        frames.longest = Math.max(frames.longest, Math.round(now - last));
        last = now;
        if (isCounting) requestAnimationFrame(count);
      };
      requestAnimationFrame(count);
      const stop = () =>
        new Promise<typeof frames>((resolve) => {
          // One more frame, so that work which still holds it up counts.
          requestAnimationFrame(() => {
            isCounting = false;
            resolve(frames);
          });
        });
      return { stop };
    }, longestFrame);
    await act();
    return await counter.evaluate(({ stop }) => stop());
  } finally {
    await devTools.send('Emulation.setCPUThrottlingRate', { rate: 1 });
    await devTools.detach();
  }
}

/** What the page really holds on to, in megabytes: the heap after its garbage is gone. */
export async function measureHeap(page: Page): Promise<number> {
  const devTools = await page.context().newCDPSession(page);
  // What the first round lets go of may have held more.
  for (let round = 0; round < 3; round += 1) await devTools.send('HeapProfiler.collectGarbage');
  const { usedSize } = await devTools.send('Runtime.getHeapUsage');
  await devTools.detach();
  return usedSize / 1024 / 1024;
}
