/*
 * Plays the message inbox in a real browser against a backend the tests can steer. A road gets an
 * open function for pages and, in all but one case, a backend that writes as other members, sets
 * rules for coming requests and keeps a log of them. The usual path is to open the inbox, cause
 * something from outside or by a click, then wait for the screen to show it. Counts and texts read
 * at once don't wait, so they come after a wait that proves the page has got that far.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { conversation } from './hands';
import { eventually, road, takenIn, type Walk } from './harness';

/**
 * Finds a row by position, not by person. Locators look again at each use, so row 0 is whoever is
 * on top at that moment.
 */
const row = (page: Page, index: number) => page.getByTestId(`messages_list_item_${index}`);
const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });
const selected = (page: Page, name: string) =>
  page.getByRole('tab', { name, exact: true, selected: true }).waitFor();
/**
 * A click returns before the tab has changed, hence the two waits. Where a test must go on while
 * the answer is still under way, it clicks the tab directly instead.
 */
const openTab = async (page: Page, name: string) => {
  await tab(page, name).click();
  await selected(page, name);
  await page.getByTestId('messages_list_scroll_area').waitFor();
};

/**
 * The options are spread last and can replace the member or the path. An inbox without a
 * conversation times out here, so a test that expects no rows has to open the page itself.
 */
const openInbox = async (open: Walk['open'], options = {}) => {
  const page = await open({ member: 1001, path: '/messages', ...options });
  await row(page, 0).waitFor();
  return page;
};

/** Tells later whether the loading area was ever there. */
async function watchLoading(page: Page) {
  await page.evaluate(() => {
    // The flag lives in the page, since a function passed to evaluate can't share variables with
    // the test. A second call puts a new object in its place, and the earlier observer goes on
    // writing to its own, so the two watches don't mix.
    const seen = { loading: false };
    Object.assign(globalThis, { seen });
    new MutationObserver(() => {
      // Once true it stays true, even when the area is gone again. The check runs only after a
      // change to the DOM, so an area added and removed within one task goes unnoticed.
      seen.loading ||= document.querySelector('[data-testid=messages_loading_area]') !== null;
    }).observe(document.body, { childList: true, subtree: true });
  });
  return () => page.evaluate(() => (globalThis as unknown as { seen: object }).seen);
}

road(
  'received and unread messages follow what arrives, sent ones do not, also after a chat',
  async ({ backend, open }) => {
    const page = await openInbox(open);
    const mehmet = await backend.writer(1002);
    const seen = await watchLoading(page);
    await mehmet.write('Vapurdayım.');
    await row(page, 0).getByText('Vapurdayım.').waitFor();
    assert.deepEqual(await seen(), { loading: false });

    await openTab(page, 'Okunmamış');
    // Starts after the tab has opened, so that loading caused by the change of tab doesn't count.
    const seenInNew = await watchLoading(page);
    await mehmet.write('Martılar da burada.');
    await row(page, 0).getByText('Martılar da burada.').waitFor();
    assert.deepEqual(await seenInNew(), { loading: false });

    await openTab(page, 'Gönderilen');
    // Matches the plain list and those with one more path part, such as me/conversations/sent, as
    // long as a query follows.
    const lists = () => backend.log(/GET \S*me\/conversations(\/\w+)?\?/);
    const before = (await lists()).length;
    const badge = page.getByTestId('messages_badge');
    const unread = Number(await badge.innerText());
    await mehmet.write('Simit de aldım.');
    // The badge proves that the message has reached the page. Without this wait the requests would
    // be counted before the page had a chance to send one. With 3 unread it waits for exactly 4,
    // so 14 wouldn't do.
    await badge.getByText(String(unread + 1), { exact: true }).waitFor();
    assert.equal((await lists()).length, before);

    await openTab(page, 'Gelen');
    const list = page.getByTestId('messages_list_scroll_area');
    // Row 3 has to be in view at 120 already: a click scrolls its target into view when needed,
    // which would change the position compared after the chat is closed.
    await list.evaluate((element) => element.scroll(0, 120));
    await row(page, 3).click();
    await row(page, 3).waitFor({ state: 'hidden' });
    await page.keyboard.press('Escape');
    await row(page, 3).waitFor();
    assert.equal(await list.evaluate((element) => element.scrollTop), 120);
    await mehmet.write('Seni bekliyorum.');
    await row(page, 0).getByText('Seni bekliyorum.').waitFor();
  },
);

road('what came while the connection was lost shows when it is back', async ({ backend, open }) => {
  const page = await openInbox(open);
  // Shared by the socket handler and the test: isIn turns new connections away, enter closes the
  // latest one.
  const tunnel: { isIn: boolean; enter?: () => void } = { isIn: false };
  // Applies to sockets opened from now on, so the page is reloaded to make it connect through this
  // handler.
  await page.routeWebSocket(/\/app\//, (connection) => {
    tunnel.enter = () => connection.close();
    if (tunnel.isIn) connection.close();
    else connection.connectToServer();
  });
  await page.reload();
  await page.getByTestId('messages_button').click();
  await row(page, 0).waitFor();
  const mehmet = await backend.writer(1002);
  await mehmet.write('Tünele giriyoruz.');
  await row(page, 0).getByText('Tünele giriyoruz.').waitFor();
  // Set before the socket is closed, so that a page that reconnects at once is turned away too. It
  // is cleared after the second message is written, which therefore can't arrive over a live
  // connection.
  tunnel.isIn = true;
  tunnel.enter?.();
  await mehmet.write('Beni duyuyor musun?');
  tunnel.isIn = false;
  await row(page, 0).getByText('Beni duyuyor musun?').waitFor();
});

road(
  'two members who type at once both show, until 20 seconds later',
  async ({ backend, open }) => {
    const page = await openInbox(open, { time: new Date() });
    const [first, second] = await Promise.all([backend.writer(1002), backend.writer(1040)]);
    // Read before anybody types, to check at the end that the same text has come back.
    const preview = await row(page, 0).getByTestId('messages_list_item_0_message_text').innerText();
    await first.type();
    await page.getByText('yazıyor...').first().waitFor();
    await second.type();
    // Counting starts at 0, so this needs two such texts on the page at the same moment.
    await page.getByText('yazıyor...').nth(1).waitFor();
    await page.clock.runFor(20_000);
    // If just one of the two went away, first() would find the other and keep waiting, so this
    // covers both.
    await page.getByText('yazıyor...').first().waitFor({ state: 'hidden' });
    await row(page, 0).getByText(preview).waitFor();
  },
);

road('a row is muted, archived, restored and deleted by its options', async ({ backend, open }) => {
  const page = await openInbox(open);
  const options = async (name: string) => {
    await page.getByRole('button', { name: `Sohbet Seçenekleri, ${name}`, exact: true }).click();
    await page.getByRole('dialog', { name: `Sohbet Seçenekleri, ${name}` }).waitFor();
  };
  // Ends with the alert whose text is the answer, be it a success or a refusal. It expects the
  // option to ask a question that is answered with Evet.
  const confirm = async (option: string, answer: string) => {
    await page.getByTestId(`three_dot_modal_${option}_button`).click();
    await page.getByRole('button', { name: 'Evet', exact: true }).click();
    await page.getByRole('alertdialog').getByText(answer).waitFor();
    await page.keyboard.press('Escape');
  };
  const muted = page.getByTestId('three_dot_modal_mute_switch');

  await options('Mehmet');
  // The count doesn't wait. It means something because options has already seen the dialog open.
  assert.equal(await page.getByTestId('three_dot_modal_block_button').count(), 0);
  await muted.focus();
  await page.keyboard.press('Space');
  await page.getByRole('switch', { checked: true }).waitFor();
  await page.keyboard.press('Escape');
  // The sheet has to be gone before it is opened again; the second opening then shows that the
  // mute outlived it.
  await muted.waitFor({ state: 'detached' });
  await options('Mehmet');
  await page.getByRole('switch', { checked: true }).waitFor();
  await muted.focus();
  await page.keyboard.press('Space');
  await page.getByRole('switch', { checked: false }).waitFor();
  const mutes = await backend.log(/ \S*me\/mutes/);
  assert.deepEqual(
    mutes.map(({ method }) => method),
    ['POST', 'DELETE'],
  );

  await confirm('archieve', 'Mesaj Arşivlendi');
  await conversation(page, 'Mehmet').waitFor({ state: 'hidden' });
  await openTab(page, 'Arşiv');
  await options('Mehmet');
  await page.getByText('Arşivden Çıkar').waitFor();
  await confirm('archieve', 'Mesaj Arşivden Çıkarıldı');
  await conversation(page, 'Mehmet').waitFor({ state: 'hidden' });

  await openTab(page, 'Gelen');
  await conversation(page, 'Mehmet').waitFor();
  await options('Mehmet');
  // Must be used up by the first deletion, as the second one below is expected to succeed.
  await backend.rule({
    method: 'DELETE',
    path: 'me/conversations/*',
    refuse: { error_detail_message: 'Şimdi olmaz.' },
  });
  await confirm('delete', 'Şimdi olmaz.');
  await conversation(page, 'Mehmet').waitFor();
  // A long press opens the same sheet.
  await conversation(page, 'Mehmet').click({ delay: 800 });
  await confirm('delete', 'Sohbet Silindi');
  await conversation(page, 'Mehmet').waitFor({ state: 'hidden' });
  await options('Ahmet');
  await confirm('unmatch', 'Eşleşmeden başarıyla çıkarıldı.');
  assert.equal((await backend.log(/DELETE \S*me\/matches\/1040$/)).length, 1);
  // Drops the path with its ids and keeps the method and the query: a DELETE ending in
  // ?delete_from_archive=0 becomes "DELETE delete_from_archive=0", and a PUT without a query is
  // just "PUT". In order, the four are archiving, restoring, the refused deletion and the one that
  // worked.
  const sent = (await backend.log(/(DELETE|PUT) \S*me\/conversations/)).map(({ method, url }) =>
    [method, ...url.split('?').slice(1)].join(' '),
  );
  assert.deepEqual(sent, [
    'DELETE delete_from_archive=0',
    'PUT',
    'DELETE delete_from_archive=1',
    'DELETE delete_from_archive=1',
  ]);
});

road('a member is blocked and unblocked by the options of the chat', async ({ backend, open }) => {
  const page = await openInbox(open);
  const block = page.getByTestId('three_dot_modal_block_button');
  // The text on the button tells whether the member is blocked at this moment, so opening the
  // options also checks the result of the step before.
  const openOptions = async (offer: string) => {
    await page.getByTestId('chat_screen_header_three_dot_button').click();
    await block.getByText(offer).waitFor();
  };
  const alert = page.getByRole('alertdialog');
  await conversation(page, 'Mehmet').click();

  await openOptions('Kişiyi Engelle');
  await block.click();
  // Declining leaves the sheet open, which is why the button can be clicked again without opening
  // the options. That nothing was sent shows in the count at the end.
  await alert.getByRole('button', { name: 'Vazgeç' }).click();
  await backend.rule({ method: 'POST', path: 'me/blocks', delay_ms: 700 });
  await block.click();
  await alert.getByRole('button', { name: 'Evet' }).click();
  await alert.getByText('Başarılı').waitFor();
  await page.keyboard.press('Escape');
  await block.waitFor({ state: 'detached' });

  await openOptions('Engeli Kaldır');
  // Unblocking goes ahead without a question, so there is no Evet to press.
  await block.click();
  await alert.getByText('engel başarıyla kaldırıldı').waitFor();
  await page.keyboard.press('Escape');
  await block.waitFor({ state: 'detached' });
  await openOptions('Kişiyi Engelle');
  await page.getByTestId('three_dot_modal_report_button').click();
  await page.getByTestId('chat_screen_header_three_dot_button').waitFor({ state: 'hidden' });
  assert.equal((await backend.log(/(POST|DELETE) \S*me\/blocks/)).length, 2);
});

road('a message shows although the list that should bring it got lost', async (walk) => {
  const { backend, open } = walk;
  const page = await openInbox(open);
  const mehmet = await backend.writer(1002);
  await backend.hears(1001);
  // Set once the inbox has loaded, so that the failure meets the list requested because of the new
  // message and not the first one.
  await backend.rule({ method: 'GET', path: 'me/conversations', reply: { status: 500, body: {} } });
  await mehmet.write('Köprüdeyim.');
  await row(page, 0).getByText('Köprüdeyim.').waitFor();
});

road('pictures that got lost on the way come later', async ({ open }) => {
  // Opened away from the inbox, so that the route is in place before the inbox asks for its
  // pictures.
  const page = await open({ member: 1001 });
  const lost = new Set<string>();
  await page.route(/\/pictures\//, (request) => {
    const url = request.request().url();
    // An address fails the first time and goes through from the second. The whole URL is the key,
    // so a retry with a changed query would count as new and fail again.
    if (lost.has(url)) return request.continue();
    lost.add(url);
    return request.abort();
  });
  await page.getByTestId('messages_button').click();
  await row(page, 0).waitFor();
  for (const place of ['messages_list_item_0', 'messages_match_area_user_item_0']) {
    await page.waitForFunction(
      (testId) =>
        document.querySelector<HTMLImageElement>(`[data-testid=${testId}] img`)?.naturalWidth,
      place,
    );
  }
  // Guards against passing without a loss: at least two different pictures must have failed.
  assert.ok(lost.size > 1);
});

road('the page control turns the pages of a tab', async ({ backend, open }) => {
  // The test turns to a third page, so at 5 rows a page the member needs more than 10
  // conversations.
  await backend.settings({ page_size: 5 });
  const page = await openInbox(open);
  const control = (name: string) => page.getByTestId(`pagination_${name}`);
  // Doesn't wait for rows, so a page control that belongs to the new page is awaited before it is
  // called.
  const shown = () => page.getByTestId(/_name_and_age$/).allInnerTexts();
  const firstPage = await shown();

  await control('button_next_page_with_text').click();
  await control('current_page_text').getByText('2. sayfa').waitFor();
  assert.equal(await control('button_first_page').count(), 0);
  await control('button_next_page').click();
  await control('button_first_page').waitFor();
  assert.notDeepEqual(await shown(), firstPage);
  await control('button_first_page').click();
  await control('button_next_page_with_text').waitFor();
  assert.deepEqual(await shown(), firstPage);
  await control('button_next_page_with_text').click();
  await control('current_page_text').waitFor();
  await tab(page, 'Gönderilen').click();
  // The tab is left on page 2, and the newest request for the sent list must ask for page 1. As
  // long as there is none, the comparison gives false.
  await eventually(
    () => backend.log(/GET \S*me\/conversations\/sent/),
    (requests) => requests.at(-1)?.url.endsWith('page=1') === true,
  );
});

road(
  'a last page from which everything has gone leads to the one before',
  async ({ backend, open }) => {
    const elif = await backend.as(1001);
    const { items } = await elif('GET', 'me/conversations?page=1');
    // Leaves exactly one conversation for page 2: with 8 in the list, a page holds 7. Deleting
    // that one empties the last page.
    await backend.settings({ page_size: items.length - 1 });
    const page = await openInbox(open);
    const first = await row(page, 0).innerText();
    await page.getByTestId('pagination_button_next_page_with_text').click();
    // Page 2 has a row 0 but no row 1, so this marks its arrival. The return of row 1 after the
    // deletion marks the full page before it.
    await row(page, 1).waitFor({ state: 'detached' });
    await page.getByTestId('messages_list_item_0_three_dot_button').click();
    await page.getByTestId('three_dot_modal_delete_button').click();
    await page.getByRole('button', { name: 'Evet', exact: true }).click();
    await row(page, 1).waitFor();
    assert.equal(await row(page, 0).innerText(), first);
  },
);

road(
  'a tap that comes just when the rows change places opens nobody',
  async ({ backend, open }) => {
    const page = await openInbox(open);
    await backend.hears(1001);
    const ahmet = await backend.writer(1040);
    // Not awaited yet: the observer has to be watching before the message is written, and the
    // promise settles when the text turns up in the top row.
    const touched = page.evaluate(
      () =>
        new Promise((resolve) => {
          new MutationObserver(() => {
            const row = document.querySelector('[data-testid=messages_list_item_0]');
            if (!row?.textContent?.includes('Köprüdeyim.')) return;
            const { left, top, width, height } = row.getBoundingClientRect();
            // Asks what a tap on the middle of the row would hit: for a row at left 0 and 400
            // wide, x is 200. The callback runs right after the DOM change, before a later tap
            // could be handled.
            resolve(row.contains(document.elementFromPoint(left + width / 2, top + height / 2)));
          }).observe(document.body, { childList: true, subtree: true, characterData: true });
        }),
    );
    await ahmet.write('Köprüdeyim.');
    assert.equal(await touched, false);
    // Playwright waits until the row can receive the click, so this also shows that the row takes
    // taps again.
    await row(page, 0).click();
    await row(page, 0).waitFor({ state: 'hidden' });
  },
);

road(
  'what was sent right before the chat was left shows once the server has it',
  async ({ open }) => {
    const page = await openInbox(open);
    await conversation(page, 'Jonas').click();
    await page.getByTestId('chat_screen_footer_text_input').fill('Yarın görüşürüz.');
    // Holds back the POST requests to a chat until the test lets them go, while other requests to
    // it pass at once.
    const underWay: (() => Promise<void>)[] = [];
    await page.route(/me\/conversations\/\d+/, async (route) => {
      if (route.request().method() === 'POST') underWay.push(() => route.continue());
      else await route.continue();
    });
    await page.getByTestId('chat_screen_footer_send_button').click();
    // Listening starts before the click that leads to the reload, or a quick answer could be
    // missed.
    const reloaded = page.waitForResponse(/me\/conversations\?/);
    await page.getByTestId('chat_screen_header_back_button').click();
    await takenIn(page, reloaded);
    // The list has been answered while the message was still held back, so it can't be there yet.
    // After the release the page must bring it without another click.
    assert.equal(await conversation(page, 'Yarın görüşürüz.').count(), 0);
    for (const arrive of underWay) await arrive();
    await conversation(page, 'Yarın görüşürüz.').waitFor();
  },
);

road('the strip of matches follows what happens to them', async ({ backend, open }) => {
  const page = await openInbox(open);
  await backend.hears(1001);
  const strip = page.getByTestId('messages_match_area_scroll_area');

  // On another phone of hers.
  const elif = await backend.as(1001);
  const { items } = await elif<{
    items: { profile: { name: string }; pointers: { swipe_pointer: string } }[];
  }>('GET', 'swipe/received');
  const [like] = items;
  assert.ok(like);
  assert.equal(await strip.getByText(like.profile.name, { exact: true }).count(), 0);
  // The match is made outside the open page, with the pointers handed back as they were received.
  // The message written next gives the page something to react to before the strip is checked.
  await elif('POST', 'swipe/right', like.pointers);
  const mehmet = await backend.writer(1002);
  await mehmet.write('Orada mısın?');
  await strip.getByText(like.profile.name, { exact: true }).waitFor();

  await strip.getByText('Deniz', { exact: true }).waitFor();
  await page.getByRole('button', { name: 'Sohbet Seçenekleri, Deniz', exact: true }).click();
  await page.getByTestId('three_dot_modal_unmatch_button').click();
  await page.getByRole('button', { name: 'Evet', exact: true }).click();
  await strip.getByText('Deniz', { exact: true }).waitFor({ state: 'detached' });
});

road(
  'a failed list says why, once and in its place; the strip of matches comes with the next try',
  async ({ backend, open }) => {
    const reply = { status: 500, body: { error_detail_message: 'Bakımdayız.' } };
    const calls = ['me/conversations', 'swipe/matches'];
    // Both lists have to go on failing until the same paths get a rule without a reply further
    // down.
    for (const path of calls) await backend.rule({ method: 'GET', path, times: 0, reply });
    const page = await open({ member: 1001, path: '/messages' });
    await page.getByTestId('messages_load_failed').getByText('Bakımdayız.').waitFor();
    const alert = page.getByRole('alertdialog');
    const strip = page.getByTestId('messages_match_area_scroll_area');
    // Checked once the reason is on the screen: it stands in the place of the list, with no alert
    // besides and no strip.
    assert.deepEqual([await alert.count(), await strip.count()], [0, 0]);
    for (const path of calls) await backend.rule({ method: 'GET', path, times: 0 });
    await page.getByTestId('messages_load_failed_try_again').click();
    await row(page, 0).waitFor();
    await strip.waitFor();

    // Nobody asked for the reload that a new message brings.
    await backend.rule({ method: 'GET', path: 'me/conversations', reply });
    const failed = page.waitForResponse(/me\/conversations\?/);
    const mehmet = await backend.writer(1002);
    await mehmet.write('Köprüden geçiyoruz.');
    await takenIn(page, failed);
    // A reload that the member didn't ask for fails quietly, and the next message brings the list
    // up to date.
    assert.equal(await alert.count(), 0);
    await mehmet.write('Geçtik.');
    await row(page, 0).getByText('Geçtik.').waitFor();
  },
);

road('an answer for an earlier tab is dropped', async ({ backend, open }) => {
  const page = await openInbox(open);
  await openTab(page, 'Gönderilen');
  const sent = await page.getByTestId(/_name_and_age$/).allInnerTexts();
  await backend.rule({ method: 'GET', path: 'me/conversations', delay_ms: 700 });
  const late = page.waitForResponse(/me\/conversations\?/);
  // Clicked without waiting, so that the way back to the sent tab starts while this list is held
  // up for 700 ms. Its answer then comes when another tab is open, and the names must still be
  // those of the sent list.
  await tab(page, 'Gelen').click();
  await openTab(page, 'Gönderilen');
  await takenIn(page, late);
  assert.deepEqual(await page.getByTestId(/_name_and_age$/).allInnerTexts(), sent);
});
