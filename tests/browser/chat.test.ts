/*
 * Plays the chat screen in a browser against a test backend: sending and reading, drafts, late
 * answers, quotes, scrolling and deleting. A scenario opens a page as member 1001, enters a thread
 * through `openChat`, and acts for the other side through `backend.writer` or a second page. Rules
 * and routes bend an answer, so they are set before the action that asks for it. Locator waits and
 * `eventually` cover what takes time, while a plain assert reads the state of that very moment and
 * therefore follows a wait that makes it meaningful.
 */
import assert from 'node:assert/strict';
import { isDeepStrictEqual } from 'node:util';
import type { Page } from 'playwright-core';
import { composer, conversation, message, sendMessage, unsent } from './hands';
import { eventually, road, takenIn } from './harness';

const own = (page: Page) => page.getByTestId('chat_message_own');
/**
 * The mark is looked up inside the bubble with that text, so one on a neighbouring message can't
 * pass for it.
 */
const mark = (page: Page, text: string, state: 'waiting' | 'sent' | 'read') =>
  message(page, text).getByTestId(`chat_message_${state}`);

/**
 * The click alone proves nothing. The header has to name the person before the caller goes on, or
 * the next step could act on a chat that is still opening.
 */
async function openChat(page: Page, name: string) {
  await conversation(page, name).click();
  await page.getByTestId('chat_screen_header_user_name_and_age_text').getByText(name).waitFor();
}
const leaveChat = async (page: Page) => {
  await page.getByTestId('chat_screen_header_back_button').click();
  await page.getByTestId('messages_list_item_0').waitFor();
};

/** The page's texts in the order in which the browser hands them to screen readers. */
async function spokenTexts(page: Page) {
  // Playwright offers CDP sessions for Chromium alone, so this helper needs a Chromium page.
  const session = await page.context().newCDPSession(page);
  const { nodes } = await session.send('Accessibility.getFullAXTree');
  // The tree comes as a flat list in which nodes name their children by id, hence the map.
  const nodeOf = new Map(nodes.map((node) => [node.nodeId, node]));
  const textsIn = (id: string): string[] => {
    const node = nodeOf.get(id);
    // The walk stops at a StaticText. Chromium puts inline text boxes below it, which would repeat
    // the same words.
    if (node?.role?.value === 'StaticText') return [String(node.name?.value)];
    return (node?.childIds ?? []).flatMap(textsIn);
  };
  return textsIn(nodes[0]?.nodeId ?? '');
}

road(
  'what is sent stands at once and waits for the server, then for the reader',
  async ({ backend, open }) => {
    const elif = await open({ member: 1001, path: '/messages' });
    await openChat(elif, 'Mehmet');
    // Holds the answers to both messages, so that the waiting mark can be seen before the sent one
    // replaces it.
    await backend.rule({ method: 'POST', path: 'me/conversations/*', times: 2, delay_ms: 700 });
    await sendMessage(elif, 'a');
    await sendMessage(elif, 'b');
    // Either bubble may carry the mark, or both. `first()` is needed because `waitFor` is strict
    // and fails when a locator matches two elements.
    await mark(elif, 'a', 'waiting')
      .or(mark(elif, 'b', 'waiting'))
      .first()
      .waitFor();
    const shown = async () => (await own(elif).allInnerTexts()).map((text) => text.split('\n')[0]);
    assert.deepEqual((await shown()).slice(-2), ['a', 'b']);
    assert.equal(await composer(elif).inputValue(), '');
    // The keyboard of a phone stays open.
    assert.ok(await composer(elif).evaluate((field) => field === document.activeElement));

    await mark(elif, 'b', 'sent').waitFor();
    // One time for both: they were written in one go.
    assert.equal(await message(elif, 'a').getByTestId('chat_message_sent').count(), 0);
    // Looks at the whole list and not at its last two: a server copy added beside the local bubble
    // would make 'a' or 'b' appear twice.
    assert.deepEqual(
      (await shown()).filter((text) => text === 'a' || text === 'b'),
      ['a', 'b'],
    );

    const mehmet = await open({ member: 1002, path: '/messages' });
    await openChat(mehmet, 'Elif');
    await mark(elif, 'b', 'read').waitFor();
    // `fill` sends nothing, so the indicator on Elif's page has to come from the typing alone. It
    // must go again once the message is there.
    await composer(mehmet).fill('Mer');
    await elif.getByTestId('chat_typing_indicator').waitFor();
    await sendMessage(mehmet, 'Merhaba!');
    await message(elif, 'Merhaba!').waitFor();
    await elif.getByTestId('chat_typing_indicator').waitFor({ state: 'hidden' });
    await mark(mehmet, 'Merhaba!', 'read').waitFor();
    await leaveChat(elif);
    await elif.getByTestId('messages_badge').waitFor({ state: 'hidden' });
  },
);

road('nothing typed is lost without a word', async ({ backend, open }) => {
  const page = await open({ member: 1001, path: '/messages' });
  await openChat(page, 'Mehmet');
  const refuse = { error_detail_message: 'Şu an olmuyor.' };
  await backend.rule({ method: 'POST', path: 'me/conversations/*', refuse });
  // `isWriting` is a gate: the route below holds the post until `bringNews` is called. The refusal
  // therefore can't arrive before 'Bir' has been typed.
  let bringNews = () => {};
  const isWriting = new Promise<void>((resolve) => (bringNews = resolve));
  // The pattern ends at the id, so requests to `is_typing` of the same conversation aren't held.
  const post = /me\/conversations\/1002$/;
  await page.route(post, (route) => isWriting.then(() => route.continue()), { times: 1 });
  await sendMessage(page, 'İlk mesaj');
  await mark(page, 'İlk mesaj', 'waiting').waitFor();
  // Who writes on isn't interrupted by the bad news.
  await page.keyboard.type('Bir');
  bringNews();
  await unsent(page).getByText('Şu an olmuyor.').waitFor();
  await page.keyboard.type(' daha');
  // The refused text returns in front of what was typed meanwhile, on a line of its own. ' daha'
  // is typed after the refusal and must still land at the end, so the caret has to stay behind the
  // last letter.
  assert.equal(await composer(page).inputValue(), 'İlk mesaj\nBir daha');
  await message(page, 'İlk mesaj').waitFor({ state: 'hidden' });
  await page.getByTestId('chat_message_unsent_close').click();
  await unsent(page).waitFor({ state: 'detached' });
  assert.ok(await composer(page).evaluate((field) => field === document.activeElement));

  // A dead connection doesn't come between the member and what they write.
  const typing = { method: 'PUT', path: 'me/conversations/*/is_typing', times: 0, drop: true };
  await backend.rule(typing);
  await composer(page).fill('');
  await composer(page).pressSequentially('Vapurda yazıyorum', { delay: 20 });
  await leaveChat(page);
  await openChat(page, 'Ahmet');
  // Drafts belong to their conversation: Ahmet's field is empty while Mehmet's text is kept for
  // the return.
  assert.equal(await composer(page).inputValue(), '');
  await leaveChat(page);
  await openChat(page, 'Mehmet');
  assert.equal(await composer(page).inputValue(), 'Vapurda yazıyorum');

  // Nor does the end of the app, right after the last letter.
  await composer(page).pressSequentially(' sana');
  // `goto` loads the document anew and discards what the page held in memory. The draft has to be
  // stored outside it by then, including the last letter.
  await page.goto(`${backend.url}/messages`);
  const failure = { status: 500, body: {} };
  // The thread's first load after the restart fails, so the draft must also outlast the error
  // screen and the retry.
  await backend.rule({ method: 'GET', path: 'me/conversations/1002', reply: failure });
  await conversation(page, 'Mehmet').click();
  await page.getByRole('button', { name: 'Tekrar Dene' }).click();
  await page.getByTestId('chat_screen_header_user_button').waitFor();
  assert.equal(await composer(page).inputValue(), 'Vapurda yazıyorum sana');
});

road('no answer for one member reaches the chat of another', async ({ backend, open }) => {
  const page = await open({ member: 1001, path: '/messages' });
  const ahmet = await backend.writer(1040);
  await openChat(page, 'Ahmet');
  // Set after Ahmet's chat has opened, so the delay hits the reload that his new message sets off
  // and not the first load.
  await backend.rule({ method: 'GET', path: 'me/conversations/1040', delay_ms: 1_000 });
  // The wait is registered before the message is written, since a response that came earlier would
  // be missed.
  const late = page.waitForResponse(/me\/conversations\/1040/);
  await ahmet.write('Geç kaldım');
  await leaveChat(page);
  await openChat(page, 'Mehmet');
  await sendMessage(page, 'Selam');
  await mark(page, 'Selam', 'sent').waitFor();
  // A count of 0 says something only once the late answer has been dealt with, so that is awaited
  // first.
  await takenIn(page, late);
  assert.equal(await message(page, 'Geç kaldım').count(), 0);
  const posts = await backend.log(/POST \S*me\/conversations\/\d+$/);
  assert.equal(posts.at(-1)?.url.endsWith('/1002'), true);
});

road('whatever a quote holds, the conversation opens', async ({ backend, open }) => {
  const mehmet = await backend.writer(1002);
  // Four quotes that are hard to show: a version of 99 beside the 2 used elsewhere, words that a
  // plain object lookup would find on the prototype, JSON that breaks off, and an object in the
  // place of text.
  const quotes = {
    'Bu yeni': '{"quoteVersion":99,"quoteType":"feedText","quotedText":"Deniz"}',
    'Bu başka': '{"quoteVersion":2,"quoteType":"constructor","quotedIconKeyword":"__proto__"}',
    'Bu bozuk': '{"quoteVersion":2,',
    'Bu yanlış': '{"quotedText":{}}',
  };
  for (const [text, quote] of Object.entries(quotes)) await mehmet.write(text, quote);
  const page = await open({ member: 1001, path: '/messages' });
  await openChat(page, 'Mehmet');
  for (const text of Object.keys(quotes)) await message(page, text).waitFor();
  assert.equal(await page.getByRole('alertdialog').count(), 0);
});

road(
  'a thousand messages open at the newest and keep the place of who reads older ones',
  async ({ backend, open }) => {
    const page = await open({ member: 1001, path: '/messages' });
    const ahmet = await backend.writer(1040);
    await openChat(page, 'Ahmet');
    const list = page.getByTestId('chat_message_list');
    // This is 0 at the very bottom. `scrollTop` can hold fractions while the two heights are
    // rounded, so the checks ask for less than 2 and not for exactly 0.
    const distanceFromEnd = () =>
      list.evaluate((area) => area.scrollHeight - area.scrollTop - area.clientHeight);
    await eventually(distanceFromEnd, (distance) => distance < 2);
    // The lower bound shows that the window is filled, the upper one that rows far outside it are
    // not in the document.
    const drawn = await page.getByTestId(/^chat_message_(own|other)$/).count();
    assert.ok(drawn > 5 && drawn < 60, `${drawn} messages are drawn`);

    // Wheel events go to whatever lies under the mouse, so the pointer has to be over the list
    // first.
    await list.hover();
    // The probe itself turns the wheel: each try goes up to 1,000 px further until the end is more
    // than 2,000 px away.
    await eventually(
      async () => {
        await page.mouse.wheel(0, -1_000);
        return distanceFromEnd();
      },
      (distance) => distance > 2_000,
    );
    // Gives the text and rounded top of the highest bubble that starts below 100 px. It sorts by
    // position because reused rows needn't stand in the document in the order in which they are
    // seen.
    const topmost = () =>
      page.getByTestId(/^chat_message_(own|other)$/).evaluateAll((bubbles) => {
        const places = bubbles.map((one) => ({
          text: one.textContent,
          top: Math.round(one.getBoundingClientRect().top),
        }));
        return places.filter(({ top }) => top > 100).sort((one, two) => one.top - two.top)[0];
      });
    // The wheel's way has ended.
    let place = await topmost();
    await eventually(
      async () => {
        // Two readings in a row must agree before the list counts as still. `place` keeps the last
        // one, which is the reference for the check after Ahmet's message.
        const before = place;
        place = await topmost();
        return JSON.stringify(before) === JSON.stringify(place);
      },
      (stands) => stands,
    );
    // Screen readers get the messages in this order too, however often their rows were used before.
    const textsShown = () =>
      list
        .getByTestId(/^chat_message_(own|other)$/)
        .evaluateAll((bubbles) =>
          bubbles
            .sort((one, two) => one.getBoundingClientRect().top - two.getBoundingClientRect().top)
            .flatMap((one) => one.querySelector('[role=article] > div[dir]')?.textContent ?? []),
        );
    // Rows further away may still come and go.
    await eventually(
      async () => {
        // The spoken texts are narrowed to those of the bubbles, as the page holds other text too.
        // Asking for more than five keeps two empty lists from passing as equal.
        const texts = await textsShown();
        return [texts, (await spokenTexts(page)).filter((text) => texts.includes(text))] as const;
      },
      ([shown, spoken]) => shown.length > 5 && isDeepStrictEqual(shown, spoken),
    );

    // A growing number of requests shows that the page has reacted to the new message. Comparing
    // the place before that would prove nothing.
    const threads = async () => (await backend.log(/GET \S*me\/conversations\/1040/)).length;
    const asked = await threads();
    await ahmet.write('Orada mısın?');
    await eventually(threads, (count) => count > asked);
    // The distance tells that the list didn't jump to the end, the comparison after it that the
    // same bubble stands at the same pixel.
    await eventually(distanceFromEnd, (distance) => distance > 2_000);
    assert.deepEqual(await topmost(), place);

    // An own message does lead to the end, in contrast to Ahmet's.
    await sendMessage(page, 'Buradayım');
    await message(page, 'Buradayım').waitFor();
    await eventually(distanceFromEnd, (distance) => distance < 2);
    await message(page, 'Orada mısın?').waitFor();
  },
);

road('who reads further up is told of a new message and led to it', async ({ backend, open }) => {
  const ahmet = await backend.writer(1040);
  const page = await open({ member: 1001, path: '/messages' });
  await openChat(page, 'Ahmet');
  const news = page.getByTestId('chat_new_message');
  await ahmet.write('Aşağıdasın');
  await message(page, 'Aşağıdasın').waitFor();
  const list = page.getByTestId('chat_message_list');
  const distanceFromEnd = () =>
    list.evaluate((area) => area.scrollHeight - area.scrollTop - area.clientHeight);
  await eventually(distanceFromEnd, (distance) => distance < 2);
  assert.equal(await news.count(), 0);

  await list.hover();
  await page.mouse.wheel(0, -2_000);
  // The list has to be away from its end before Ahmet writes. At the end it would follow the
  // message, as it did above, and there would be no notice to click.
  await eventually(distanceFromEnd, (distance) => distance > 1_000);
  await ahmet.write('Orada mısın?');
  await news.click();
  await message(page, 'Orada mısın?').waitFor();
  await eventually(distanceFromEnd, (distance) => distance < 2);
  await news.waitFor({ state: 'detached' });
});

road('the second tap of a double tap is for nobody', async ({ open }) => {
  const page = await open({ member: 1001 });
  await page.getByTestId('messages_button').click();
  await openChat(page, 'Mehmet');
  await page.getByTestId('chat_screen_header_three_dot_button').dblclick();
  // `trial` makes the checks of a click, such as whether something covers the button, without
  // clicking. So the menu is shown to be open and nothing is deleted.
  await page.getByTestId('three_dot_modal_delete_button').click({ trial: true });
  await page.keyboard.press('Escape');
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  // The second click falls where the list is by then. Had it opened a conversation, the first row
  // couldn't be clicked.
  await page.getByTestId('chat_screen_header_back_button').dblclick();
  await page.getByTestId('messages_list_item_0').click({ trial: true });
});

road('an own photo opens large and can be deleted', async ({ backend, open }) => {
  const page = await open({ member: 1001, path: '/messages' });
  const ask = await backend.as(1001);
  // Makes sure that the thread holds a photo, so that unsuitable data fails here and not as a
  // timeout further down.
  const { items } = await ask('GET', 'me/conversations/1040');
  const photo = items.find(({ type }) => type === 'photo');
  assert.ok(photo);
  await openChat(page, 'Ahmet');
  const picture = page.getByTestId('chat_message_photo');
  await picture.click();
  await page.getByRole('dialog').waitFor();
  await page.keyboard.press('Escape');
  await page.getByRole('dialog').waitFor({ state: 'hidden' });

  await page.getByTestId('chat_message_delete_photo').click();
  await page.getByRole('button', { name: 'Evet', exact: true }).click();
  // `x` is the gap on the left and `360 - x - width` the one on the right, in a window 360 px
  // wide. A box at 200 that is 140 wide leaves 200 and 20, so it stands on the right.
  const place = await page.getByText('Bu fotoğraf silindi.').boundingBox();
  // Still on the side of who sent it.
  assert.ok(place && place.x > 360 - place.x - place.width, JSON.stringify(place));
  await picture.waitFor({ state: 'hidden' });
});
