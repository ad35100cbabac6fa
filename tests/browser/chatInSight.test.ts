/*
 * Checks what the chat does when timing or the line is against it: messages that arrive out of
 * sight, requests that get lost, and posts that fail, are repeated or come late. Routes on
 * `thread` hold, drop or replay the page's requests, while `backend` writes for Mehmet and tells
 * from its log and its threads what really arrived. Several scenarios need a route to be in place
 * before the page asks, and lift it again to let the next try through. Where long spans matter,
 * the page's clock is moved instead of waiting.
 */
import assert from 'node:assert/strict';
import type { Page, Route } from 'playwright-core';
import { composer, conversation, message, sendMessage, turnApp, unsent } from './hands';
import { eventually, openRoute, road, type Steering } from './harness';

/**
 * After the id comes a query or the end, so `is_typing` and longer ids don't match. The method
 * isn't looked at: loading the thread and posting to it are both caught.
 */
const thread = /me\/conversations\/1002(\?|$)/;

/** How many of Mehmet's messages to Elif she hasn't read yet. */
async function unread(backend: Steering) {
  // The question is put as Mehmet, because loading the thread as Elif would itself count as
  // reading.
  const mehmet = await backend.as(1002);
  const { items } = await mehmet<{ items: { is_unread: boolean; user_id: number }[] }>(
    'GET',
    'me/conversations/1001',
  );
  return items.filter(({ is_unread, user_id }) => is_unread && user_id === 1001).length;
}

road('a message counts as read when it was in sight', async ({ backend, open }) => {
  const mehmet = await backend.writer(1002);
  const page = await open({ member: 1001 });
  const heard: string[] = [];
  page.on('websocket', (socket) =>
    socket.on('framereceived', ({ payload }) => heard.push(String(payload))),
  );
  // Loads the page a second time, now that the listener is attached, so that the socket is heard
  // from its beginning.
  await page.goto(`${backend.url}/messages`);
  /** Writes, and waits until the page has dealt with the event. */
  const writeUnseen = async (text: string) => {
    await mehmet.write(text);
    // `heard` is never emptied, so a text must not have been used before, or this wait would end
    // at once.
    await eventually(
      async () => heard,
      (events) => events.some((event) => event.includes(text)),
    );
    await page.evaluate(() => new Promise((resolve) => setTimeout(resolve, 100)));
    // Exactly 1 says two things: the new message is still unread, and those before it have been
    // read. The order of the steps below therefore matters.
    assert.equal(await unread(backend), 1);
  };

  // One that comes after the server has read the thread, and before the chat has it.
  let answer = () => {};
  await page.route(
    thread,
    async (route) => {
      // The server answers first and the answer is held afterwards. What Mehmet writes in between
      // is thus absent from the thread that the page finally gets, and has to reach the screen in
      // another way.
      const response = await route.fetch();
      await new Promise<void>((resolve) => (answer = resolve));
      await route.fulfill({ response });
    },
    { times: 1 },
  );
  const isAsked = () => backend.log(/GET \S*me\/conversations\/1002/);
  await conversation(page, 'Mehmet').click();
  await eventually(isAsked, ({ length }) => length > 0);
  await mehmet.write('Tam o sırada');
  answer();
  await message(page, 'Tam o sırada').waitFor();

  await page.getByTestId('chat_screen_header_user_button').click();
  // From here on the profile covers the chat, so the next message arrives without being seen.
  await composer(page).waitFor({ state: 'hidden' });
  await writeUnseen('Profildeyken');
  await page.goBack();
  await message(page, 'Profildeyken').waitFor();

  await turnApp(page, 'hidden');
  await writeUnseen('Telefon cepteyken');
  await turnApp(page, 'visible');
  await message(page, 'Telefon cepteyken').waitFor();
  assert.equal(await unread(backend), 0);
});

/** Loses what the page asks of the thread, as long as it does; `count` tells how often it has asked. */
async function loseThread(page: Page) {
  // Counts attempts, as a request that is dropped here doesn't reach the backend's log.
  let count = 0;
  const lose = async (route: Route) => {
    count += 1;
    await route.abort('connectionreset');
  };
  await page.route(thread, lose);
  const isAsked = (least: number) =>
    eventually(
      async () => count,
      (asked) => asked >= least,
    );
  // `count` is a function because a plain number would stay at its present value. `unroute` takes
  // the same pattern and handler as `route`, which is why `lose` has a name.
  return { count: () => count, isAsked, end: () => page.unroute(thread, lose) };
}

road('what a weak line loses is on screen within ten seconds', async ({ backend, open }) => {
  const mehmet = await backend.writer(1002);
  const page = await open({ member: 1001, path: '/messages', time: new Date() });
  let lost = await loseThread(page);
  await conversation(page, 'Mehmet').click();
  await page.getByTestId('chat_load_failed').waitFor();

  // Asking would tell Mehmet that his messages were read.
  await openRoute(page, 'App', { screen: 'Favorite' });
  const before = lost.count();
  // A minute passes on the page's clock while another screen covers the chat, and the number of
  // requests must not change.
  await page.clock.runFor(60_000);
  assert.equal(lost.count(), before);
  await page.goBack();
  await lost.isAsked(before + 1);
  await page.getByTestId('chat_load_failed').waitFor();
  // The line works again from here. Nothing is pressed, so the thread has to come from a try that
  // the page makes by itself within the ten seconds.
  await lost.end();
  await page.clock.runFor(10_000);
  await page.getByTestId('chat_screen_header_user_button').waitFor();

  // This time the thread is already on screen, and what gets lost is the request that a new
  // message sets off. It has to be made up for without an alert.
  lost = await loseThread(page);
  await backend.hears(1001);
  await mehmet.write('Orada mısın?');
  await lost.isAsked(1);
  await lost.end();
  await page.clock.runFor(10_000);
  await message(page, 'Orada mısın?').waitFor();
  assert.equal(await page.getByRole('alertdialog').count(), 0);
});

road('sent and left at once: the inbox tells what became of it', async ({ backend, open }) => {
  const page = await open({ member: 1001, path: '/messages?tab=sent' });
  const sendAndLeave = async (text: string) => {
    await conversation(page, 'Mehmet').click();
    await page.getByTestId('chat_screen_header_user_button').waitFor();
    await sendMessage(page, text);
    await page.getByTestId('chat_screen_header_back_button').click();
    // The chat has to be gone from the page while its post is still under way. The outcome can
    // then show up in the inbox alone.
    await page.getByTestId('chat_screen').waitFor({ state: 'detached' });
  };
  const post = { method: 'POST', path: 'me/conversations/1002', delay_ms: 1_500 };
  await backend.rule(post);
  await sendAndLeave('Yoldayım');
  await conversation(page, 'Mehmet').getByText('Yoldayım').waitFor();

  // The same delay, but with a refusal at the end. The alert has to name the person as well as the
  // reason, since no chat is open to tell whom it concerns.
  await backend.rule({ ...post, refuse: { error_detail_message: 'Şu an olmuyor.' } });
  await sendAndLeave('Geliyorum');
  const alert = page.getByRole('alertdialog');
  await alert.getByText('Şu an olmuyor.').waitFor();
  await alert.getByText('Mehmet').waitFor();
  await alert.getByRole('button').click();
  await conversation(page, 'Mehmet').click();
  await eventually(
    () => composer(page).inputValue(),
    (text) => text === 'Geliyorum',
  );
});

road('a message whose answer got lost is sent once', async ({ backend, open }) => {
  const page = await open({ member: 1001, path: '/messages' });
  await conversation(page, 'Mehmet').click();
  await page.getByTestId('chat_screen_header_user_button').waitFor();
  // The server gets everything, and none of its answers comes through.
  const lose = async (route: Route) => {
    // The request is really carried out, and its answer is then withheld. The server has the
    // message while the page takes it for failed.
    await route.fetch();
    await route.abort('connectionreset');
  };
  await page.route(thread, lose);
  await sendMessage(page, 'Bir kez');
  await unsent(page).waitFor();
  assert.equal(await composer(page).inputValue(), 'Bir kez');

  // The same text is sent again. The page must find out from the thread that the message has
  // arrived instead of posting anew, hence the single POST in the log at the end.
  await page.getByTestId('chat_screen_footer_send_button').click();
  await message(page, 'Bir kez').getByTestId('chat_message_waiting').waitFor();
  const asked = () => backend.log(/GET \S*me\/conversations\/1002/);
  const before = (await asked()).length;
  // Waits for at least two further requests: with 4 before, it goes on at 6. The message stays in
  // waiting as long as their answers are lost.
  await eventually(asked, ({ length }) => length > before + 1);
  await page.unroute(thread, lose);
  await message(page, 'Bir kez').getByTestId('chat_message_sent').waitFor();
  assert.equal(await message(page, 'Bir kez').count(), 1);
  assert.equal(await composer(page).inputValue(), '');
  assert.equal((await backend.log(/POST \S*me\/conversations\/1002$/)).length, 1);
});

road(
  'a message that a slow line brings after it was sent again counts once',
  async ({ backend, open }) => {
    const page = await open({ member: 1001, path: '/messages' });
    await conversation(page, 'Mehmet').click();
    await page.getByTestId('chat_screen_header_user_button').waitFor();
    const isPost = (route: Route) => route.request().method() === 'POST';
    let arriveLate: () => Promise<unknown> = async () => {};
    const delay = async (route: Route) => {
      // Loading the thread goes on as usual; posts alone are held back.
      if (!isPost(route)) return route.fallback();
      const { url, method, headers, body } = {
        url: route.request().url(),
        method: 'POST',
        headers: await route.request().allHeaders(),
        body: route.request().postData() ?? '',
      };
      // Keeps the caught post with its headers and body to deliver it later. Requests made through
      // `page.request` don't pass the page's routes, so it goes straight to the server.
      arriveLate = () => page.request.fetch(url, { method, headers, data: body });
      return route.abort('timedout');
    };
    await page.route(thread, delay);
    await sendMessage(page, 'Bir kez');
    await unsent(page).waitFor();
    await page.unroute(thread, delay);
    // Changed, and changed back.
    await composer(page).press('End');
    // 'Bir kez' loses its last letter and gets it back. Having been edited must not turn it into a
    // second message.
    await composer(page).press('Backspace');
    await composer(page).pressSequentially('z');
    await page.getByTestId('chat_screen_footer_send_button').click();
    await message(page, 'Bir kez').getByTestId('chat_message_sent').waitFor();
    // The first post arrives after the second has been answered, and the thread must still hold
    // the text once.
    await arriveLate();
    const elif = await backend.as(1001);
    const { items } = await elif('GET', 'me/conversations/1002');
    assert.equal(items.filter(({ message_text }) => message_text === 'Bir kez').length, 1);
  },
);

road('a dead live connection is noticed within 40 seconds', async ({ backend, open }) => {
  const page = await open({ member: 1001, path: '/messages', time: new Date() });
  let isDead = false;
  let connections = 0;
  await page.routeWebSocket(/\/app\//, (toPage) => {
    connections += 1;
    // Fixed for each connection, so the first stays silent for good while a later one works.
    // `isDead` is read anew with each message and can be switched on midway.
    const isFirst = connections === 1;
    const toServer = toPage.connectToServer();
    // When the left side is true, the message is dropped. Neither end is told of a close, so
    // silence is the one sign that the page gets.
    toPage.onMessage((text) => (isFirst && isDead) || toServer.send(text));
    toServer.onMessage((text) => (isFirst && isDead) || toPage.send(text));
  });
  // A socket route applies to connections opened after it was set, so the page is loaded again.
  await page.goto(`${backend.url}/messages`);
  await conversation(page, 'Mehmet').click();
  const mehmet = await backend.writer(1002);
  await mehmet.write('Duyuyor musun?');
  await message(page, 'Duyuyor musun?').waitFor();
  isDead = true;
  await mehmet.write('Ya şimdi?');
  // Just over the 40 seconds, moved on the page's clock.
  await page.clock.runFor(41_000);
  await message(page, 'Ya şimdi?').waitFor();
});

road(
  'below a message taller than the window the next one comes into view',
  async ({ backend, open }) => {
    const mehmet = await backend.writer(1002);
    await mehmet.write(Array.from({ length: 60 }, (_, line) => `Satır ${line}`).join('\n'));
    const page = await open({ member: 1001, path: '/messages' });
    await conversation(page, 'Mehmet').click();
    await page.getByTestId('chat_screen_header_user_button').waitFor();
    await mehmet.write('Bu kadar!');
    // The upper edge must lie between 300 and 740 px from the top of the window. A message without
    // a box counts as 0, which keeps the wait going.
    await eventually(
      async () => (await message(page, 'Bu kadar!').boundingBox())?.y ?? 0,
      (top) => top > 300 && top < 740,
    );
  },
);
