/*
 * Walks through the feed on the Home screen: liking, scrolling, writing, deleting and reporting
 * posts, and the cards and tips shown with them. Posts are told apart by the id in their test ids,
 * and their order is taken from where they stand in the window. Rules on the backend delay or
 * spoil replies, and its log shows how many pages were asked for. Many steps are repeated until
 * their effect shows, because rows are drawn, moved and used again while the list scrolls.
 */
import assert from 'node:assert/strict';
import type { Locator, Page } from 'playwright-core';
import { isInside } from './doors';
import { turnApp } from './hands';
import { eventually, openRoute, road, type Steering, type Walk } from './harness';
import { pickFromGallery } from './photoPicker';

/**
 * Each drawn row has one such button, so these stand for the posts themselves.
 */
const rows = (page: Page) => page.getByTestId(/^feed_item_\d+_top_row_name_button$/);
/** The start opens the deck. */
async function openHome(open: Walk['open'], member = 1001) {
  const page = await open({ member });
  await isInside(page);
  await openRoute(page, 'App', { screen: 'Home' });
  return page;
}
/**
 * Spread into rules that spoil or delay the loading of posts.
 */
const feed = { method: 'GET', path: 'news_feed' };
/** The posts that are drawn, as they stand from the top of the window. Rows wait above it to be used again. */
const inOrder = (page: Page) =>
  rows(page).evaluateAll((shown) =>
    shown
      .map((row) => ({
        id: row.dataset.testid?.replace('_top_row_name_button', ''),
        text: row.textContent,
        y: row.getBoundingClientRect().top,
      }))
      .filter(({ y }) => y > 40)
      .sort((one, other) => one.y - other.y),
  );
/**
 * The share is that of the way that can be scrolled: in a list 3000 high seen through 700, 0.6
 * means 1380 and 1 means 2300, the very end.
 */
const scrollTo = (page: Page, share: number) =>
  page.getByTestId('news_feed_list').evaluate((list, part) => {
    list.scrollTop = (list.scrollHeight - list.clientHeight) * part;
  }, share);

/**
 * The question mark keeps out longer paths, such as those of likes and complaints.
 */
const pages = async (backend: Steering) => (await backend.log(/GET \S*\/news_feed\?/)).length;
/**
 * Sent one after the other, so the last text given is the newest post.
 */
const post = async (backend: Steering, ...texts: string[]) => {
  const mehmet = await backend.as(1002);
  for (const user_status_text of texts) await mehmet('POST', 'me/news_feed', { user_status_text });
};
const status = (page: Page, text: string) =>
  page.getByTestId(/_status_text$/).filter({ hasText: text });

road(
  'a like stands at once, belongs to its post and ends where the server is',
  async ({ backend, open }) => {
    const page = await openHome(open);
    await rows(page).first().waitFor();
    // Rows stand in any order in the page.
    const shown = await inOrder(page);
    // The window belongs to the member whose name is looked for here, so this picks a post by
    // somebody else.
    const id = shown.find(({ text }) => !text?.includes('Elif'))?.id;
    const like = page.getByTestId(`${id}_like_button`);
    // The state is part of the selector, so this waits until the button has it and doesn't just
    // read it once.
    const isPressed = (state: boolean) =>
      page.locator(`[data-testid="${id}_like_button"][aria-pressed="${state}"]`).waitFor();
    const calls = () => backend.log(/(POST|DELETE) \S*news_feed\/\d+\/likes/);

    // The first answer is held for 700 ms: the button must change before it comes, and the second
    // press falls into that time.
    await backend.rule({ method: 'POST', path: 'news_feed/*/likes', delay_ms: 700 });
    await like.click();
    await isPressed(true);
    await like.click();
    await isPressed(false);
    // Both presses must reach the server, in the order they were made, or it would end up with a
    // like that was taken back.
    await eventually(calls, ({ length }) => length === 2);
    assert.deepEqual(
      (await calls()).map(({ method }) => method),
      ['POST', 'DELETE'],
    );

    await backend.rule({
      method: 'POST',
      path: 'news_feed/*/likes',
      reply: { status: 500, body: {} },
    });
    // Now the server refuses: the alert appears and the button falls back to unpressed.
    await like.click();
    await page.getByRole('alertdialog').getByRole('button').click();
    await isPressed(false);

    await like.click();
    await isPressed(true);
    // Each page that comes leaves its row further behind.
    await eventually(
      async () => {
        await scrollTo(page, 1);
        return like.count();
      },
      (drawn) => drawn === 0,
    );
    // The row was gone from the page in between, so its pressed state must come back from what the
    // app knows of the post.
    await scrollTo(page, 0);
    await isPressed(true);
  },
);

road('the feed opens where it was left, and goes on to its end', async ({ open }) => {
  const page = await openHome(open);
  await rows(page).first().waitFor();
  const top = async () => (await inOrder(page))[0]?.id;
  await page.getByTestId('news_feed_list').evaluate((list) => {
    list.scrollTop = 2_400;
  });
  let left = await top();
  let readings = 0;
  // Rows that are measured late move the others.
  await eventually(top, (id) => {
    // The same post has to be on top in ten readings in a row; another one starts the count again
    // at 0. Without this, the place to compare with could still be shifting.
    readings = id === left ? readings + 1 : 0;
    left = id;
    return readings === 10;
  });
  const isWhereItWas = () => eventually(top, (id) => id === left);
  await openRoute(page, 'App', { screen: 'AccountMenu' });
  await page.goBack();
  await isWhereItWas();
  // Going back from Home takes its list out of the page, so here the place must outlive the screen
  // itself.
  for (let trip = 0; trip < 5; trip += 1) {
    await page.goBack();
    await page.getByTestId('news_feed_list').waitFor({ state: 'detached' });
    await openRoute(page, 'App', { screen: 'Home' });
    await isWhereItWas();
  }
  // Each time the end is reached more posts may come and move it, so it scrolls again until no
  // spinner is left.
  await eventually(
    async () => {
      await scrollTo(page, 1);
      return page.getByRole('progressbar').count();
    },
    (spinners) => spinners === 0,
  );
});

road('what fails says so, and a post is written once', async ({ backend, open }) => {
  await backend.rule({ ...feed, reply: { status: 500, body: {} } });
  await backend.rule({ method: 'GET', path: 'search/home_page', reply: { status: 500, body: {} } });
  const page = await openHome(open);
  await page.getByTestId('news_feed_load_failed_try_again').click();
  await rows(page).first().waitFor();
  // One press on "try again" must repeat both failed requests, that for the posts and the one for
  // the home page.
  await eventually(
    () => backend.log(/GET \S*search\/home_page/),
    ({ length }) => length === 2,
  );

  const box = page.getByTestId('news_feed_status_share_input_005');
  const send = page.getByTestId('news_feed_status_share_send_button_005');
  // Two letters are too short to be sent. The final count of two requests proves it, as this one
  // would make three.
  await box.fill('ab');
  await send.click();
  await backend.rule({ method: 'POST', path: 'me/news_feed', reply: { status: 500, body: {} } });
  await box.fill('Bugün hava çok güzel');
  await send.click();
  await eventually(
    () => backend.log(/POST \S*me\/news_feed/),
    ({ length }) => length === 1,
  );
  // After the failure the button is back and the text still in the box, ready for another try.
  await send.waitFor();
  assert.equal(await box.inputValue(), 'Bugün hava çok güzel');
  // A press right after the last one counts as its double.
  await eventually(
    async () => {
      if (await send.isVisible()) await send.click();
      return backend.log(/POST \S*me\/news_feed/);
    },
    ({ length }) => length === 2,
  );
  await page
    .getByTestId(/_status_text$/)
    .filter({ hasText: 'Bugün hava çok güzel' })
    .waitFor();
  await eventually(
    () => box.inputValue(),
    (text) => text === '',
  );
  // One request failed and one went through; more would mean that a repeated press was sent as
  // well.
  assert.equal((await backend.log(/POST \S*me\/news_feed/)).length, 2);

  const posts = page.getByTestId(/_status_text$/).filter({ hasText: 'Bugün hava' });
  assert.equal(await posts.count(), 1);
});

/**
 * What the server calls a card, and the name its test ids use, which differs for the introduction.
 */
const cards = [
  ['profile_picture', 'profile_picture'],
  ['introduce_yourself_questions', 'introduce_yourself'],
  ['personality_questions', 'personality_questions'],
  ['phone_confirmation', 'phone_confirmation'],
];
road('the server asks for something on a card', async ({ backend, open }) => {
  const page = await openHome(open);
  await rows(page).first().waitFor();
  const other = (await inOrder(page)).find(({ text }) => !text?.includes('Elif'))?.id;
  /** A favorite loads the first page anew, and with it what the server asks for. */
  const ask = async (popup_name = '') => {
    // The change must come before the press, as the reload that the press sets off brings the
    // card.
    await backend.changeMember(1001, { popup_name });
    await page.getByTestId(`${other}_favorite_button`).click();
  };
  for (const [name, id] of cards) {
    await ask(name);
    await page.getByTestId(`feed_over_popup_${id}_cancel_button`).click();
    await page.getByTestId(`feed_over_popup_${id}_button`).waitFor({ state: 'detached' });
  }
  await ask('promote_special_livestream');
  await page.getByRole('button', { name: 'Yıldızlar' }).click();
  await page.getByRole('button', { name: 'Takip Et' }).waitFor();
  // This card was put away in the loop above and must show again when the server asks anew.
  await ask('phone_confirmation');
  await page.getByTestId('feed_over_popup_phone_confirmation_button').click();
  await page.waitForFunction(
    () => globalThis.velvanoTest?.currentRoute?.() === 'AccountSocialMedia',
  );
  // One entry for each time the server asked: four cards in the loop, the livestream and the phone
  // once more.
  assert.equal((await backend.log(/POST \S*logs\/popups/)).length, 6);
});

road('a tip is put away for a day', async ({ open }) => {
  // He has no photo yet.
  const page = await openHome(open, 1049);
  // Compares the whole list, so a closed tip must be gone and the others counted anew, from "1/3"
  // to "1/2".
  const hints = (expected: string[]) =>
    eventually(
      () => page.getByText(/^İPUCU/).allTextContents(),
      (shown) => shown.join() === expected.join(),
    );
  await hints(['İPUCU 1/3', 'İPUCU 2/3', 'İPUCU 3/3']);
  await page.getByTestId('sliding_cards_addPhoto_close_button').click();
  await hints(['İPUCU 1/2', 'İPUCU 2/2']);
  const openAgain = async () => {
    // Loading the page again shows that the closed tip is remembered beyond the running app.
    await page.reload();
    await isInside(page);
    await openRoute(page, 'App', { screen: 'Home' });
  };
  await openAgain();
  await hints(['İPUCU 1/2', 'İPUCU 2/2']);
  // 25 hours is just past the day for which a tip stays away.
  await page.clock.setFixedTime(Date.now() + 25 * 3_600_000);
  await openAgain();
  await hints(['İPUCU 1/3', 'İPUCU 2/3', 'İPUCU 3/3']);
});

road('a photo added at Home takes the tip for it away', async ({ open }) => {
  const page = await openHome(open, 1049);
  const tip = page.getByTestId('sliding_cards_addPhoto_close_button');
  await tip.waitFor();
  await page.getByTestId('news_feed_status_share_select_photo_009').click();
  await pickFromGallery(page);
  await page.getByTestId('photo_upload_send').click();
  // No reload in between: the tip must go as soon as the photo is sent.
  await tip.waitFor({ state: 'detached' });
});

road('a favorite keeps the place, and the end asks for one page', async ({ backend, open }) => {
  const page = await openHome(open);
  await rows(page).first().waitFor();
  await scrollTo(page, 0.6);
  const favorite = page.getByTestId(/^feed_item_\d+_favorite_button$/);
  // Takes buttons between 200 and 500 from the top, well inside the window. Id and position come
  // from the same reading, so they belong together even if rows move.
  const inView = await eventually(
    () =>
      favorite.evaluateAll((shown) =>
        shown.flatMap((button) => {
          const { top } = button.getBoundingClientRect();
          return top > 200 && top < 500 ? [{ id: button.dataset.testid ?? '', top }] : [];
        }),
      ),
    ({ length }) => length > 0,
  );
  const [{ id, top } = { id: '', top: 0 }] = inView;
  // It comes with the first page that follows a favorite, and pushes the posts down.
  await backend.changeMember(1001, { popup_name: 'phone_confirmation' });
  await page.getByTestId(id).click();
  // The card shows that the first page has come in again; measuring before that would prove
  // nothing.
  await page.getByTestId('feed_over_popup_phone_confirmation_button').waitFor();
  const place = () => page.getByTestId(id).evaluate((row) => row.getBoundingClientRect().top);
  // Less than 2 units of movement is allowed, although the card has been put in above.
  assert.ok(Math.abs((await place()) - top) < 2, `${await place()} instead of ${top}`);

  const before = await pages(backend);
  const height = () => page.getByTestId('news_feed_list').evaluate((list) => list.scrollHeight);
  const short = await height();
  // Two scrolls close to the end in quick succession, which must together ask for one page.
  await scrollTo(page, 0.99);
  await scrollTo(page, 1);
  // The list has to grow by more than 1000 before requests are counted, so the new posts are
  // surely in.
  await eventually(height, (now) => now > short + 1000);
  assert.equal(await pages(backend), before + 1);
});

road('a feed that cannot go on waits, and goes on by itself', async ({ backend, open }) => {
  const page = await openHome(open);
  await rows(page).first().waitFor();
  const short = await page.getByTestId('news_feed_list').evaluate((list) => list.scrollHeight);
  const before = await pages(backend);
  await backend.rule({ ...feed, times: 2, reply: { status: 500, body: {} } });
  // Shorter than the first pause, also where each turn takes long.
  const end = Date.now() + 2_500;
  // Keeps going to the end and slightly back for 2.5 seconds, so the end is reached many times
  // while loading fails.
  for (let turn = 0; Date.now() < end; turn += 1) {
    await scrollTo(page, turn % 2 ? 1 : 0.98);
    await page.waitForTimeout(100);
  }
  // One request, or two if the first retry came early; a request for each arrival at the end would
  // give far more.
  const asked = (await pages(backend)) - before;
  assert.ok(asked === 1 || asked === 2, `${asked} requests`);
  // Two that failed, and the rest of the posts.
  await eventually(
    () => pages(backend),
    (count) => count === before + 3,
  );
  await eventually(
    () => page.getByTestId('news_feed_list').evaluate((list) => list.scrollHeight),
    (height) => height > short + 1000,
  );
});

road('first posts that get lost on the way come by themselves', async ({ backend, open }) => {
  // The connection is cut without an answer. Nobody presses "try again" in this road, so the posts
  // must come by a retry of the app's own.
  await backend.rule({ ...feed, drop: true });
  const page = await openHome(open);
  await page.getByTestId('news_feed_load_failed').waitFor();
  await rows(page).first().waitFor();
});

road('Home opened anew has the news, and no page comes twice', async ({ backend, open }) => {
  const page = await openHome(open);
  await rows(page).first().waitFor();
  const toEnd = () =>
    eventually(
      async () => {
        await scrollTo(page, 1);
        return page.getByRole('progressbar').count();
      },
      (spinners) => spinners === 0,
    );
  await toEnd();
  // The oldest post at the end serves as a mark that the older pages are still there.
  const last = (await inOrder(page)).at(-1)?.id;
  const before = await pages(backend);
  // More than a page holds.
  await backend.settings({ page_size: 3 });
  const news = ['Bir', 'İki', 'Üç', 'Dört', 'Beş', 'Altı', 'Yedi'].map((word) => `${word} haber`);
  await post(backend, ...news);
  await openRoute(page, 'App', { screen: 'AccountMenu' });
  await openRoute(page, 'App', { screen: 'Home' });
  // Opening Home again asks for the first page and nothing else.
  await eventually(
    () => pages(backend),
    (count) => count === before + 1,
  );
  assert.equal((await inOrder(page)).at(-1)?.id, last);
  await toEnd();
  // The way to the end needs no further request, as the posts there were loaded before.
  assert.equal(await pages(backend), before + 1);

  await page.getByTestId('home_button').click();
  // The newest stands on top, so the texts are looked for in reverse, each scrolled into view to
  // bring up those below it.
  for (const text of [...news].reverse()) {
    await status(page, text).waitFor();
    await status(page, text).scrollIntoViewIfNeeded();
  }
});

road('after a quarter of an hour elsewhere the news are there', async ({ backend, open }) => {
  // A time of its own lets the page's clock jump, so the minutes away take no real time.
  const page = await open({ member: 1001, time: new Date() });
  await isInside(page);
  await openRoute(page, 'App', { screen: 'Home' });
  await rows(page).first().waitFor();
  const before = await pages(backend);
  const leaveFor = async (minutes: number) => {
    await turnApp(page, 'hidden');
    await page.clock.fastForward(minutes * 60_000);
    await turnApp(page, 'visible');
  };
  // One minute short of the quarter of an hour; the count checked below shows that no page was
  // asked for after it.
  await leaveFor(14);
  await post(backend, 'Sabah oldu');
  // It comes back over another screen, and Home has its news when it is seen.
  await openRoute(page, 'App', { screen: 'AccountMenu' });
  await leaveFor(15);
  // Gives the page two seconds of its own time in which a request could go out; none may, while
  // Home isn't in front.
  await page.clock.runFor(2_000);
  assert.equal(await pages(backend), before);
  await page.goBack();
  await status(page, 'Sabah oldu').waitFor();
  // Exactly one request, sent when Home is seen again.
  assert.equal(await pages(backend), before + 1);
});

road('one deletes posts of one’s own, and reports another one', async ({ backend, open }) => {
  const elif = await backend.as(1001);
  // Written before the window opens, so that a post of her own stands near the top of the feed.
  await elif('POST', 'me/news_feed', { user_status_text: 'Bunu sileceğim' });
  const page = await openHome(open);
  await rows(page).first().waitFor();
  // The first drawn post that is, or isn't, by the member herself, and an empty id if there is
  // none at the moment.
  const idOf = async (isOwn: boolean) =>
    (await inOrder(page)).find(({ text }) => text?.includes('Elif') === isOwn)?.id ?? '';
  // Looks through the whole page, so a row left on a screen below would count as well.
  const removed = (id: string) =>
    page.getByTestId(`${id}_top_row_name_button`).waitFor({ state: 'detached' });
  const remove = async (id: string) => {
    // The same post may stand on Home and in the list above it; the last visible button is taken
    // for the one in front.
    await page.getByTestId(`${id}_three_dot_button`).filter({ visible: true }).last().click();
    await page.getByRole('menuitem', { name: 'Paylaşımı Sil' }).click();
    // Two alerts follow each other: the question, and after "Evet" the word that the post is gone,
    // which must be closed too.
    await page.getByRole('alertdialog').getByRole('button', { name: 'Evet' }).click();
    await page.getByRole('alertdialog').getByText('Paylaşımınız silindi.').waitFor();
    await page.getByRole('alertdialog').getByRole('button').click();
    await removed(id);
  };
  await remove(await idOf(true));
  await rows(page).first().waitFor();
  // Home lies below the list of her own posts.
  const second = await idOf(true);
  await openRoute(page, 'App', { screen: 'ProfileEdit' });
  await page.getByText('Paylaşımlarım').click();
  await remove(second);
  await page.goBack();
  // Waits until the feed has drawn another member's post again; the empty id counts as not yet.
  await eventually(() => idOf(false), Boolean);

  const other = await idOf(false);
  await page.getByTestId(`${other}_three_dot_button`).click();
  await page.getByRole('menuitem', { name: 'Paylaşımı Şikayet Et' }).click();
  await page.getByTestId('user_report_select_reason').click();
  await page.getByRole('menuitem', { name: 'Sahte Profil' }).click();
  await page.getByTestId('user_report_reason_nf').fill('Bu fotoğraf ona ait değil');
  await page.getByRole('button', { name: 'Gönder', exact: true }).click();
  const [sent] = await eventually(
    () => backend.log(/POST \S*news_feed\/\d+\/complaint/),
    ({ length }) => length === 1,
  );
  // The complaint must name the chosen post: for `feed_item_12` the address has to contain
  // `/12/complaint`.
  assert.ok(sent?.url.includes(`/${other.replace('feed_item_', '')}/complaint`));
});

road(
  'others read a post at once, and see a photo once it is approved',
  async ({ backend, open }) => {
    // The posts are held back for 1.5 seconds, which leaves time to begin writing before they
    // arrive.
    await backend.rule({ ...feed, delay_ms: 1500 });
    const elif = await openHome(open);
    const box = elif.getByTestId('news_feed_status_share_input_005');
    await box.fill('Bugün sahilde');
    await rows(elif).first().waitFor();
    // The posts have come in below what she is writing.
    await elif.keyboard.type(' yürüdüm');
    // The keys go to whatever has the focus. Had the arriving posts taken it from the box, the
    // second half of the text would be missing.
    assert.equal(await box.inputValue(), 'Bugün sahilde yürüdüm');
    await elif.getByTestId('news_feed_status_share_send_button_005').click();
    const text = /_status_text$/;
    await elif.getByTestId(text).filter({ hasText: 'sahilde' }).waitFor();
    // Right below the box, which stays where it is.
    const yOf = async (part: Locator) => (await part.boundingBox())?.y ?? 0;
    // The box must still be in view, more than 60 from the top, and the new post below it.
    assert.ok((await yOf(box)) > 60);
    assert.ok(
      (await yOf(elif.getByTestId(text).filter({ hasText: 'sahilde' }))) > (await yOf(box)),
    );

    const topRow = async () => (await inOrder(elif))[0]?.id;
    // The text post is on top now; the photo's post is recognised by another id taking its place.
    const written = await topRow();
    await elif.getByTestId('news_feed_status_share_select_photo_009').click();
    await pickFromGallery(elif);
    await elif.getByTestId('photo_upload_send').click();
    await elif.getByTestId('photo_upload_send').waitFor({ state: 'detached' });
    const newest = await eventually(topRow, (id) => id !== written);
    const photo = `${newest}_photo_area`;
    await elif.getByTestId(photo).waitFor();

    const mehmet = await openHome(open, 1002);
    // Waiting for the text first makes sure the feed is there, so that finding no photo means it
    // is held back and not just late.
    await mehmet.getByTestId(text).filter({ hasText: 'sahilde' }).waitFor();
    assert.equal(await mehmet.getByTestId(photo).count(), 0);
    await backend.happen(1001, 'photos_approved');
    // Leaving Home and opening it anew loads the feed again, now with the approved photo.
    await mehmet.goBack();
    await openRoute(mehmet, 'App', { screen: 'Home' });
    await mehmet.getByTestId(photo).locator('img').waitFor();
  },
);
