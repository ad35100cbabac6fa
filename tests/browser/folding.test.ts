/*
 * Resizes one window between a wide and a narrow shape and waits for the layout to follow. Rows of
 * photos must span the window at each size, a closed filter panel must stay outside it, and a
 * profile photo must fit its width and follow its height. Positions are read again and again,
 * because a layout may settle some time after the resize.
 */
import type { Page } from 'playwright-core';
import { isInside } from './doors';
import { eventually, openRoute, road } from './harness';

// Taller windows of this width show the app in a frame, as on a desk.
const unfolded = { width: 840, height: 500 };
const folded = { width: 360, height: 500 };

const boxes = async (page: Page, testId: string | RegExp) => {
  const found = await page.getByTestId(testId).filter({ visible: true }).all();
  return Promise.all(found.map((element) => element.boundingBox()));
};

/** They fill a row from one margin to the other. */
const fillRow = (page: Page, testId: RegExp, count: number, width: number) =>
  eventually(
    () => boxes(page, testId),
    (found) => {
      // Rows leave 16 free at the right: the last photo has to end at 824 in a window of 840 and
      // at 344 in one of 360, give or take 1. With fewer photos than expected the wait goes on.
      const [first, last] = [found[0], found[count - 1]];
      if (!first || !last) return false;
      return first.y === last.y && first.x <= 16 && Math.abs(last.x + last.width + 16 - width) <= 1;
    },
  );

road('photos follow the window of a phone that is folded and opened again', async (walk) => {
  const { backend } = walk;
  const page = await walk.open({ member: 1001, ...unfolded });
  await isInside(page);
  for (const [screen, photos, count] of [
    ['ProfileEdit', /^photo_add_button_[345]$/, 3],
    ['SwipeMatches', /^swipe_match_item_\d+$/, 2],
  ] as const) {
    await openRoute(page, 'App', { screen });
    for (const size of [unfolded, folded, unfolded]) {
      await page.setViewportSize(size);
      await fillRow(page, photos, count, size.width);
    }
  }

  // A panel that has slid away stays away.
  await page.setViewportSize(folded);
  // The page starts anew while narrow, so the panel is opened and closed at 360 and must still lie
  // wholly to the right of 840 afterwards.
  await page.reload();
  await isInside(page);
  await openRoute(page, 'App', { screen: 'Search' });
  await page.getByRole('button', { name: 'Filtre', exact: true }).click();
  await page.getByTestId('search_filter_back').click();
  await page.setViewportSize(unfolded);
  const panel = page.getByTestId('search_filter_panel');
  await eventually(
    () => panel.boundingBox(),
    (box) => box !== null && box.x >= unfolded.width,
  );

  const getProfilePointer = await backend.pointer('get_profile', 1001, 1002);
  const params = { screen: 'Detail', params: { userId: 1002, getProfilePointer } };
  await openRoute(page, 'App', { screen: 'User', params });
  const photo = async () => (await boxes(page, 'profile_photo_0'))[0];
  for (const size of [unfolded, folded, unfolded]) {
    await page.setViewportSize(size);
    await eventually(photo, (box) => box?.x === 16 && box.width === size.width - 32);
  }
  const before = (await photo())?.height ?? 0;
  // The width stays, so the 40 taken from the window's height must come off the photo's height.
  await page.setViewportSize({ ...unfolded, height: 460 });
  await eventually(photo, (box) => box?.height === before - 40);
});
