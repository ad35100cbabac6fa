import type { Page } from 'playwright-core';
import { composer } from './hands';
import { road, type Steering } from './harness';

/** What is done in one place, and what comes from outside, fits all the others. */

const profileOf = async (backend: Steering, member: number) =>
  `/user/${member}/${encodeURIComponent(await backend.pointer('get_profile', 1001, member))}`;
const profile = (page: Page) => page.getByTestId('profile_screen').filter({ visible: true });

road('what comes from outside is seen, whatever was open, and no word is lost', async (walk) => {
  const { backend, open } = walk;
  const page = await open({ member: 1001, path: await profileOf(backend, 1002) });
  const messages = 'velvano://velvano.example/messages';
  const link = (url: string) => page.evaluate((to) => globalThis.velvanoTest?.openLink?.(to), url);
  const push = (data: Record<string, unknown>) =>
    page.evaluate((message) => globalThis.velvanoTest?.pushArrives?.(message), data);
  const isOpen = async (route: string) => {
    await page.waitForFunction((name) => globalThis.velvanoTest?.currentRoute?.() === name, route);
    await page.getByRole('dialog').waitFor({ state: 'detached' });
    await page.getByRole('menu').waitFor({ state: 'detached' });
  };

  await profile(page).getByTestId('profile_big_text_area_aboutyourself_like_button').click();
  await page.getByTestId('quoting_modal_text_input').fill('Ben de');
  await push({ type: 'ntf_new_message', user_id: 1002 });
  await isOpen('Chat');
  await page.waitForFunction(
    (field) => (field as HTMLTextAreaElement).value === 'Ben de',
    await composer(page).elementHandle(),
  );

  await page.getByTestId('chat_screen_header_user_button').click();
  await profile(page).getByTestId('profile_three_dots').click();
  await page.getByRole('menu').waitFor();
  await link(messages);
  await isOpen('Message');
});
