/*
 * Checks that typed text outlives the end of the app and a lost answer, yet goes away once it has
 * arrived or the member has thrown it away. A table describes the forms, and one loop leads each
 * through the same steps: end of the app, push message, both ways out, refusal, lost answer. Three
 * more roads follow a note into the chat, a post cut off by a reload, and a registration. They
 * watch the drafts in the session storage, which a reload leaves in place, and mostly count in the
 * backend's log what was really sent.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { button, composer, dialog, loseAnswer, press, seen } from './hands';
import { eventually, openRoute, road, type Steering } from './harness';

/** What the phone would still have after the end of the app. */
const keptOn = (page: Page) => page.evaluate(() => sessionStorage.getItem('drafts') ?? '');

const task = (action: string, content: object) => ['DetailedAction', { action, content }] as const;
const chooseReason = async (page: Page) => {
  await page.getByTestId('user_report_select_reason').click();
  await page.getByRole('menuitem', { name: 'Sahte Profil', exact: true }).click();
};
/**
 * A function rather than a fixed route, because the pointer has to come from the running backend
 * of the road.
 */
const profile = async (backend: Steering) => {
  const getProfilePointer = await backend.pointer('get_profile', 1001, 1002);
  return ['User', { screen: 'Detail', params: { userId: 1002, getProfilePointer } }] as const;
};

type Screen = readonly [name: string, params?: Record<string, unknown>];
/**
 * What the loop below needs to know of a form. The fields to enter, type and send are test ids,
 * while "close" is the name on a button.
 */
type Form = {
  screen: Screen | ((backend: Steering) => Promise<Screen>);
  /** Leads from the screen to the field. */
  enter?: string;
  field: string;
  /**
   * Without it the road types two lines, so a field for a single line needs a text of its own.
   */
  text?: string;
  /** What isn't kept and has to be chosen again. */
  choose?: (page: Page) => Promise<void>;
  send: string;
  close?: string;
  call: readonly [method: 'POST' | 'PUT', path: string];
  /** An answer may be saved as often as one likes. */
  isRepeatable?: boolean;
  /** The app finds out by itself what became of it. */
  isFoundOut?: boolean;
};
/**
 * The rows of the profile differ only in the name inside their test ids and are all saved by the
 * same call.
 */
const answer = (name: string) => ({
  screen: ['ProfileEdit'] as const,
  enter: `profile_edit_row_${name}`,
  field: `profile_edit_question_input_${name}`,
  send: 'profile_edit_question_save',
  call: ['PUT', 'me'] as const,
  isRepeatable: true,
});
const forms: Record<string, Form> = {
  feedback: {
    screen: ['GiveFeedback'],
    field: 'feedback_input',
    send: 'feedback_send_button',
    close: 'Geri Dön',
    call: ['POST', 'rate_us_negative_feedback'],
  },
  'a complaint': {
    screen: task('ReportUser', { userId: 1002, userName: 'Mehmet' }),
    field: 'user_report_reason_profile',
    choose: chooseReason,
    send: 'send_report_button',
    call: ['POST', 'me/complaints'],
  },
  'an answer in the profile': answer('aboutyourself'),
  'a name': { ...answer('name'), text: 'Elif Su' },
  'a quote': {
    screen: profile,
    enter: 'profile_big_text_area_aboutyourself_like_button',
    field: 'quoting_modal_text_input',
    send: 'quoting_modal_send_button',
    call: ['POST', 'me/conversations/1002'],
    isFoundOut: true,
  },
  'the note of a super like': {
    screen: profile,
    enter: 'profile_super_like_button',
    field: 'superlike_modal_text_input',
    text: 'Selam, nasılsın?',
    send: 'superlike_modal_send_button',
    call: ['POST', 'use/superlike'],
    isFoundOut: true,
  },
};

for (const [name, form] of Object.entries(forms)) {
  road(`${name} is kept until it has arrived once, or is thrown away`, async (walk) => {
    const { backend, open } = walk;
    const page = await open({ member: 1001, control: { platform: 'ios' } });
    const { text = 'Uzun uzun yazdım.\nİkinci satır.', send, close = 'Kapat' } = form;
    const [method, path] = form.call;
    // The end anchor matters for "me", which would otherwise match "me/complaints" too. The method
    // isn't part of it, so reads of the same path are sorted out at the count below.
    const call = new RegExp(`v10.2/${path}$`);
    const [screen, params] =
      typeof form.screen === 'function' ? await form.screen(backend) : form.screen;
    const field = seen(page, form.field);
    const isGone = () => field.waitFor({ state: 'detached' });
    const enter = async () => {
      await openRoute(page, 'App', { screen, params });
      if (form.enter) await press(page, form.enter);
      await field.waitFor();
    };
    const holds = (expected: string) =>
      eventually(
        () => field.inputValue(),
        (held) => held === expected,
      );
    // Only the last line is looked for, as a line break may be written differently in the stored
    // string. The default text gives "İkinci satır.".
    const lastWords = text.split('\n').at(-1) ?? text;
    const isKept = (isIt: boolean) =>
      eventually(
        () => keptOn(page),
        (kept) => kept.includes(lastWords) === isIt,
      );
    /** Some forms say what went wrong on a page of their own, too. */
    const isToldOfFailure = async () => {
      // The field may be back at once or only behind a page with "Tamam", so this waits for
      // whichever comes first. Either way the text must still be there.
      await dialog(page).getByRole('button').click();
      const ok = button(page, 'Tamam');
      await field.or(ok).first().waitFor();
      if (await ok.isVisible()) await ok.click();
      await holds(text);
    };
    await enter();
    // What the form shows before anything is typed, such as an answer already in the profile.
    // Throwing a draft away must lead back to this, not always to an empty field.
    const saved = await field.inputValue();
    await field.fill(text);
    await isKept(true);

    // The app ends.
    await page.reload();
    await enter();
    await holds(text);

    // A push message leads to a page that lies below this one.
    await page.evaluate(() =>
      globalThis.velvanoTest?.pushIsPressed?.({ type: 'ntf_login_everyday' }),
    );
    // The form is really gone from the page, so the text found next comes from the kept draft and
    // not from a field that was merely covered.
    await isGone();
    await enter();
    await holds(text);

    // The member goes, by the page's own way out and by the system's.
    await button(page, close).click();
    await isGone();
    await enter();
    await holds(saved);
    await field.fill(text);
    // The first "back" out of a page's field would only leave the field.
    await field.blur();
    await page.keyboard.press('Escape');
    await isGone();
    await enter();
    await holds(saved);
    await isKept(false);

    await field.fill(text);
    await form.choose?.(page);
    await backend.rule({ method, path, refuse: { error_detail_message: 'Bu olmaz.' } });
    await press(page, send);
    await isToldOfFailure();
    // Leaving after a refusal throws the draft away like any other way out.
    await button(page, close).click();
    await isGone();
    await isKept(false);
    await enter();
    await holds(saved);

    await field.fill(text);
    await form.choose?.(page);
    await loseAnswer(page, call);
    // Taken after the refused attempt, which is in the log already and must not be counted below.
    const before = (await backend.log(call)).length;
    await press(page, send);
    // A form that finds out by itself tells of no failure here; it only has to close in the end.
    if (!form.isFoundOut) await isToldOfFailure();
    // A press right after the last one counts as its double, and while it is sent the button takes none.
    await eventually(
      async () => {
        // Presses again until the form has closed. A button that takes no press within a second is
        // no failure, just a reason for another round.
        if (await field.isVisible())
          await seen(page, send)
            .click({ timeout: 1_000 })
            .catch(() => {});
        return field.count();
      },
      (count) => count === 0,
    );
    const taken = (await backend.log(call)).slice(before).filter((sent) => sent.method === method);
    // An answer is sent twice, once with its reply lost and once again. Anything else may reach
    // the backend only once, however often the button was pressed.
    assert.equal(taken.length, form.isRepeatable ? 2 : 1);
    await isKept(false);
  });
}

/**
 * The pointer is encoded so that a slash in it can't split the path of the link.
 */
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
  // The reply lost here is the conversation's, whereas the form in the table above loses that of
  // "use/superlike".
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
  // The delay leaves time to end the app while the post is still unanswered.
  await backend.rule({ method: 'POST', path: 'me/news_feed', delay_ms: 1_500 });
  await send.click();
  // Both waits are needed before the reload: the draft must be marked as on its way, and the
  // backend must have the request.
  await eventually(keptTexts, (kept) => kept.includes('post on its way'));
  await eventually(posts, ({ length }) => length === 1);
  await page.reload();
  // Only when the backend is done with the first post does the next press show whether the app
  // would write it twice.
  await eventually(posts, ([post]) => post?.status === 200);
  await openRoute(page, 'App', { screen: 'Home' });
  await send.click();
  await eventually(
    () => box.inputValue(),
    (text) => text === '',
  );
  // The box was emptied by the second press, yet no second post went out.
  assert.equal((await posts()).length, 1);
});

road('a registration goes on with what was typed before the app ended', async (walk) => {
  const { backend, open } = walk;
  // Puts the member at this question, so that the registration opens on it both before and after
  // the reload.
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
