/*
 * Fills in the complaint forms and compares what reaches the backend with what was typed.
 * `openForm` goes straight to a form with its parameters, `complain` picks a reason and writes the
 * text, and the log shows how many posts went out and what they held. The steps build on each
 * other: the first scenario goes from an empty form through a failed post to a successful one on
 * the same page.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { button } from './hands';
import { eventually, openRoute, road } from './harness';

const choose = (page: Page, name: string) =>
  page.getByRole('menuitem', { name, exact: true }).click();
/**
 * The forms about a profile and about a post in the feed have different ids for their text field;
 * the profile's is the default.
 */
const fieldOf = (page: Page, kind = 'user_report_reason_profile') => page.getByTestId(kind);
const openForm = (page: Page, action: string, content: object) =>
  openRoute(page, 'App', { screen: 'DetailedAction', params: { action, content } });
const complain = async (page: Page, text: string, field?: string) => {
  await page.getByTestId('user_report_select_reason').click();
  await choose(page, 'Sahte Profil');
  await fieldOf(page, field).fill(text);
};

road(
  'a complaint waits until it says enough, and keeps what was typed until it has arrived',
  async ({ backend, open }) => {
    const page = await open({ member: 1001 });
    await openForm(page, 'ReportUser', { userId: '1002', userName: 'Mehmet' });
    const says = async (text: string) => {
      await button(page, 'Gönder').click();
      await page.getByRole('alertdialog').getByText(text).waitFor();
      // Closes the alert as well, so that it doesn't lie over the form for the next step.
      await page.getByRole('alertdialog').getByRole('button').click();
    };
    await says('Lütfen bir sebep seçiniz');
    await complain(page, 'a b');
    await page.getByRole('checkbox').click();
    await page.getByRole('button', { name: 'Gönder', exact: true }).waitFor();
    assert.equal((await backend.log(/POST .*me\/complaints/)).length, 0);

    await backend.rule({ method: 'POST', path: 'me/complaints', reply: { status: 500, body: {} } });
    await fieldOf(page).fill('Fotoğraflar ona ait değil');
    // The double click must lead to one post. That shows further down, where the log holds two:
    // this one, which fails, and the repeat.
    await page.getByTestId('send_report_button').dblclick();
    await page.getByRole('alertdialog').getByRole('button').click();
    await page.getByRole('alert').getByText('Bir şeyler ters gitti!').waitFor();
    await page.keyboard.press('Escape');
    assert.equal(await fieldOf(page).inputValue(), 'Fotoğraflar ona ait değil');
    await button(page, 'Gönder').click();
    await page.getByText('Başarılı!').waitFor();

    const sent = await backend.log(/POST .*me\/complaints/);
    assert.equal(sent.length, 2);
    // Takes the second post, the one that succeeded. The code's value isn't known beforehand, so
    // it need only be there, while the rest is compared in full.
    const { block_user_auth_code, ...body } = JSON.parse(sent[1]?.body ?? '{}');
    assert.ok(block_user_auth_code);
    // The id was handed to the form as the text '1002' and has to go out as a number. `block_user`
    // is 1 because the checkbox was clicked.
    assert.deepEqual(body, {
      textbox_input: 'Fotoğraflar ona ait değil',
      complained_user_id: 1002,
      complaint_type: 'profile',
      conversation_id: 0,
      complaint_type_id: 5,
      block_user: 1,
    });
    const elif = await backend.as(1001);
    // Asks the backend itself for Elif's blocks, since the success message alone doesn't prove
    // that the block took effect.
    const blocked = await eventually(
      () => elif('GET', 'me/blocks'),
      ({ items }) => items.length > 0,
    );
    assert.ok(blocked.items.some(({ user_id }) => user_id === 1002));
  },
);

road(
  'a form about somebody else begins anew and complains about them',
  async ({ backend, open }) => {
    const page = await open({ member: 1001 });
    await openForm(page, 'ReportUser', { userId: 1002, userName: 'Mehmet' });
    await complain(page, 'Mehmet hakkında');
    // The same screen gets other parameters while text about Mehmet is in it. If it kept that
    // text, it could be sent as a complaint about Emre.
    await openForm(page, 'ReportUser', { userId: 1004, userName: 'Emre' });
    await page.getByText('Emre').waitFor();
    assert.equal(await fieldOf(page).inputValue(), '');

    await openForm(page, 'ReportNewsFeed', { userId: 1004, feedItemId: '1', isContent: true });
    await complain(page, 'Bu paylaşım uygunsuz', 'user_report_reason_nf');
    await button(page, 'Gönder').click();
    const [sent] = await eventually(
      () => backend.log(/POST .*news_feed\/1\/complaint/),
      ({ length }) => length === 1,
    );
    // The address names the post in the feed, so the person is looked for in the body.
    assert.equal(JSON.parse(sent?.body ?? '{}').complained_user_id, 1004);
  },
);
