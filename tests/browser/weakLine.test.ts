import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { composer, loseAnswer } from './hands';
import { eventually, openRoute, road, type Steering } from './harness';

/** What the phone would still have after the end of the app. */
const keptOn = (page: Page) => page.evaluate(() => sessionStorage.getItem('chatDrafts') ?? '');

const task = (action: string, content: object) => ['DetailedAction', { action, content }] as const;
const chooseReason = async (page: Page) => {
  await page.getByTestId('user_report_select_reason').click();
  await page.getByRole('menuitem', { name: 'Sahte Profil', exact: true }).click();
};

type Form = {
  screen: readonly [name: string, params?: object];
  /** Leads from the screen to the field. */
  enter?: (page: Page) => Promise<void>;
  field: string;
  /** What isn't kept and has to be chosen again. */
  choose?: (page: Page) => Promise<void>;
  send: string;
  call: RegExp;
  /** An answer may be saved as often as one likes. */
  isRepeatable?: boolean;
};
const forms: Record<string, Form> = {
  feedback: {
    screen: ['GiveFeedback'],
    field: 'feedback_input',
    send: 'feedback_send_button',
    call: /rate_us_negative_feedback$/,
  },
  'a complaint': {
    screen: task('ReportUser', { userId: 1002, userName: 'Mehmet' }),
    field: 'user_report_reason_profile',
    choose: chooseReason,
    send: 'send_report_button',
    call: /me\/complaints$/,
  },
  'an answer in the profile': {
    screen: ['ProfileEdit'],
    enter: (page) => page.getByTestId('profile_edit_row_aboutyourself').click(),
    field: 'profile_edit_question_input_aboutyourself',
    send: 'profile_edit_question_save',
    call: /v10\.2\/me$/,
    isRepeatable: true,
  },
};

for (const [name, form] of Object.entries(forms)) {
  road(`${name} outlives the app, and arrives once`, async ({ backend, open }) => {
    const page = await open({ member: 1001 });
    const field = page.getByTestId(form.field);
    const keptTexts = () => keptOn(page);
    const enter = async () => {
      const [screen, params] = form.screen;
      await openRoute(page, 'App', { screen, params });
      await form.enter?.(page);
      await field.waitFor();
    };
    const holds = (text: string) =>
      eventually(
        () => field.inputValue(),
        (held) => held === text,
      );
    const text = 'Uzun uzun yazdım.\nİkinci satır.';
    await enter();
    await field.fill(text);
    await eventually(keptTexts, (kept) => kept.includes('İkinci'));
    await page.reload();
    await enter();
    await holds(text);

    await form.choose?.(page);
    await loseAnswer(page, form.call);
    await page.getByTestId(form.send).click();
    await page.getByRole('alertdialog').getByRole('button').click();
    // Some forms say it on a page of their own, too.
    const ok = page.getByRole('button', { name: 'Tamam', exact: true });
    await field.or(ok).first().waitFor();
    if (await ok.isVisible()) await ok.click();
    await holds(text);
    // A press right after the last one counts as its double, and while it is sent the button takes none.
    await eventually(
      async () => {
        const send = page.getByTestId(form.send);
        if (await field.isVisible()) await send.click({ timeout: 1_000 }).catch(() => {});
        return field.count();
      },
      (count) => count === 0,
    );
    const taken = (await backend.log(form.call)).filter(({ method }) => method !== 'GET');
    assert.equal(taken.length, form.isRepeatable ? 2 : 1);
    await eventually(keptTexts, (kept) => !kept.includes('İkinci'));
  });
}

const profileOf = async (backend: Steering, member: number) => {
  const pointer = await backend.pointer('get_profile', 1001, member);
  return `/user/${member}/${encodeURIComponent(pointer)}`;
};

road('the note of a super like waits in the chat, until it has arrived', async (walk) => {
  const { backend, open } = walk;
  const page = await open({ member: 1001, path: await profileOf(backend, 1002) });
  const note = page.getByTestId('superlike_modal_text_input');
  await page.getByTestId('profile_super_like_button').click();
  await note.fill('Selam, nasılsın?');
  await loseAnswer(page, /me\/conversations\/1002$/);
  await page.getByTestId('superlike_modal_send_button').click();
  await page.getByRole('alertdialog').getByRole('button').click();
  assert.equal(await note.inputValue(), 'Selam, nasılsın?');
  await page.getByTestId('superlike_modal_close_button').click();
  await note.waitFor({ state: 'detached' });

  // It has arrived after all: the thread shows it, and the composer offers it no more.
  await page.getByTestId('profile_message_button').click();
  await page.getByText('Selam, nasılsın?').filter({ visible: true }).first().waitFor();
  await eventually(
    () => composer(page).inputValue(),
    (text) => text === '',
  );
});

road('a post is written once, although the app ends before the answer', async (walk) => {
  const { backend, open } = walk;
  const page = await open({ member: 1001 });
  const box = page.getByTestId('news_feed_status_share_input_005');
  const send = page.getByTestId('news_feed_status_share_send_button_005');
  const keptTexts = () => keptOn(page);
  const posts = () => backend.log(/POST \S*me\/news_feed$/);
  await openRoute(page, 'App', { screen: 'Home' });
  await box.fill('Bugün hava çok güzel');
  await backend.rule({ method: 'POST', path: 'me/news_feed', delay_ms: 1_500 });
  await send.click();
  await eventually(keptTexts, (kept) => kept.includes('post on its way'));
  await eventually(posts, ({ length }) => length === 1);
  await page.reload();
  await eventually(posts, ([post]) => post?.status === 200);
  await openRoute(page, 'App', { screen: 'Home' });
  await send.click();
  await eventually(
    () => box.inputValue(),
    (text) => text === '',
  );
  assert.equal((await posts()).length, 1);
});

road('a registration goes on with what was typed before the app ended', async (walk) => {
  const { backend, open } = walk;
  await backend.changeMember(1005, { registration: 'aboutyourself' });
  const page = await open({ member: 1005 });
  const field = page.getByTestId('registration_question_text_input_aboutyourself');
  await field.fill('Kendimden uzun uzun bahsettim');
  await eventually(
    () => keptOn(page),
    (kept) => kept.includes('bahsettim'),
  );
  await page.reload();
  await field.waitFor();
  assert.equal(await field.inputValue(), 'Kendimden uzun uzun bahsettim');
  await page.getByTestId('registration_next_question_button').click();
  await eventually(
    () => keptOn(page),
    (kept) => !kept.includes('bahsettim'),
  );
});
