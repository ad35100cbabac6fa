/*
 * Walks through the profile page in a browser, against a backend whose answers can be delayed,
 * refused or replaced. A walk asks the backend for a member's link, opens it as member 1001, and
 * reads the outcome both on the page and in the backend's log or lists. Rules act on calls that
 * come after them, so a rule has to be set before the press or load that it is meant for. A rule
 * without times is used up by one call, which is why a second try succeeds without anything being
 * cleared.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { composer, conversation, inProfile } from './hands';
import { askedOutside, eventually, openRoute, road, type Steering } from './harness';

type Listed = { user_id: number; pointers: { get_profile_pointer: string } };
type ProfileRecord = Record<string, Record<string, unknown>>;

/** The members whom Elif is shown in a list, in its order: the neighbours of each other's profiles. */
async function listed(backend: Steering): Promise<Listed[]> {
  const elif = await backend.as(1001);
  const { items } = await elif<{ items: Listed[] }>('GET', 'search/matches');
  return items;
}
/**
 * The pointer is one segment of the path, so it is encoded: a slash inside it would otherwise
 * split the path.
 */
const linkTo = ({ user_id, pointers }: Listed) =>
  `/user/${user_id}/${encodeURIComponent(pointers.get_profile_pointer)}`;

/**
 * A record without a name gives the text "undefined" rather than an error, so a wait for that name
 * would run out of time.
 */
const nameOf = ({ personal_information }: ProfileRecord) =>
  String((personal_information?.name as { value?: string } | undefined)?.value);

/** The first profile of the list as the server sends it, and the link that opens it. */
async function firstProfile(backend: Steering) {
  const [first] = await listed(backend);
  assert.ok(first);
  const elif = await backend.as(1001);
  const pointer = encodeURIComponent(first.pointers.get_profile_pointer);
  const { data } = await elif<{ data: ProfileRecord }>('GET', `users/${first.user_id}/${pointer}`);
  return { data, path: linkTo(first), id: first.user_id };
}
const profileCall = { method: 'GET', path: 'users/*/*' };
const sendInstead = (backend: Steering, data: object) =>
  backend.rule({
    ...profileCall,
    times: 0,
    reply: { status: 200, body: { result_code: 1, data } },
  });

const nameIs = (page: Page, text: string) =>
  page.getByTestId('profile_header_name').getByText(text, { exact: true }).waitFor();
/**
 * The message button serves as the sign that a profile can be used. Walks wait for it before they
 * press anything else on the page.
 */
const stands = (page: Page) => page.getByTestId('profile_message_button').waitFor();
const press = (page: Page, text: string) =>
  page.getByRole('button', { name: text, exact: true }).click();
const choose = (page: Page, text: string) =>
  page.getByRole('menuitem', { name: text, exact: true }).click();
/**
 * The pattern allows one segment after the member's number, so calls that go deeper aren't
 * counted. Calls that failed are counted as well, and the walk with the failing reload relies on
 * that.
 */
const profilesAsked = (backend: Steering) =>
  backend.log(/GET .*\/users\/\d+\/[^/]+$/).then(({ length }) => length);
const isInChatWith = (page: Page, text: string) =>
  page.getByTestId('chat_screen_header_user_name_and_age_text').getByText(text).waitFor();

road(
  'the next member is there at once, a late answer changes nothing, and Back leaves them all',
  async ({ backend, open }) => {
    // Four members give three steps to the next one. The link opens the first of them, and the
    // loop below starts with the second.
    const members = (await listed(backend)).slice(0, 4);
    const names = await Promise.all(
      members.map(async ({ user_id }) => String((await backend.member(user_id)).name)),
    );
    const page = await open({ member: 1001, path: linkTo(members[0] as Listed) });
    await stands(page);

    // The profile comes anew once the sheet is closed, but only when the next one is there.
    const before = await profilesAsked(backend);
    // The reload of the first member is held for four seconds, so that its answer can come when
    // the page already shows somebody else. The wait for the count makes sure that this call, and
    // not a later one, has taken the rule.
    await backend.rule({ ...profileCall, delay_ms: 4_000 });
    await page.getByTestId('profile_super_like_button').click();
    await page.getByTestId('superlike_modal_close_button').click();
    await eventually(
      () => profilesAsked(backend),
      (count) => count === before + 1,
    );
    // A further call is slowed down too. The name of the next member must therefore show without
    // waiting for that member's full record.
    await backend.rule({ ...profileCall, delay_ms: 3_000 });
    for (const [index, name] of names.entries()) {
      if (index === 0) continue;
      // The place is measured before the press, since the button is no longer there afterwards.
      const next = await page.getByTestId('profile_next_button').boundingBox();
      await page.getByTestId('profile_next_button').click();
      await nameIs(page, String(name));
      if (index === 1) {
        // A second press finds the photo in the button's place, and isn't meant for it.
        await page.mouse.click((next?.x ?? 0) + 20, (next?.y ?? 0) + 20);
        // The count is taken at once, without waiting. A dialog would mean that the second press
        // had opened the photo.
        assert.equal(await page.getByRole('dialog').count(), 0);
      }
      // The file name of a picture begins with its owner's number, as in 1002-1.svg. The address
      // therefore tells whether the photo belongs to the member whose name is shown.
      const photo = inProfile(page).getByTestId('profile_photo_0').locator('img').first();
      assert.match(
        String(await photo.getAttribute('src')),
        new RegExp(`/${members[index]?.user_id}-`),
      );
      await stands(page);
    }
    // A call counts as answered once its status is above 0. The last checks need this wait,
    // because an answer that is still out could change the page after they have passed.
    const answered = async () =>
      (await backend.log(/GET .*\/users\/\d+\/[^/]+$/)).every(({ status }) => status > 0);
    await eventually(answered, Boolean);
    // The reload after the sheet makes one call, and going on by three members adds three more. A
    // late answer that led to another request would raise the sum above four.
    assert.equal(await profilesAsked(backend), before + 4);
    // The name is checked again now that the late answers are in: the last member must still be
    // the one on the page.
    await nameIs(page, String(names[3]));

    // One press has to leave the profile screen altogether, although four members were looked at.
    // If Back went through them one by one, the screen would still be attached.
    await page.getByTestId('header_back_button').click();
    await page.getByTestId('profile_screen').waitFor({ state: 'detached' });
    await page.getByRole('tablist').waitFor();
  },
);

road(
  'the first photo has the line to itself, and of forty only those near the one in view are asked for',
  async ({ backend, open }) => {
    const { data, path } = await firstProfile(backend);
    // The number in the query turns one picture into forty different addresses, and lets the
    // handler below tell which photo a request is for.
    const photo = (number: number) => ({
      picture_id: number,
      url: `${backend.url}/pictures/780/1002-1.svg?photo=${number}`,
      thumbnail: `${backend.url}/pictures/140/1002-1.svg?photo=${number}`,
      caption: '',
    });
    await sendInstead(backend, {
      ...data,
      pictures: Array.from({ length: 40 }, (_, n) => photo(n + 1)),
    });
    // The app starts on another page and gets the profile by a link later. That leaves time to put
    // the route handler in place before the first photo is asked for.
    const page = await open({ member: 1001 });
    await page.getByRole('tablist').waitFor();
    const asked = new Set<number>();
    // The resolver is taken out of the promise, so that the walk decides when the held photo may
    // go on. Until then the variable holds a function that does nothing.
    let letThrough = () => {};
    const isLetThrough = new Promise<void>((resolve) => {
      letThrough = resolve;
    });
    await page.route(/\/pictures\/.*photo=/, async (route) => {
      const url = route.request().url();
      // The number is noted before the request is held, so a photo counts as asked for even while
      // it waits. The small and the large size of a photo share one number in the set.
      asked.add(Number(url.split('photo=')[1]));
      // The large size of the first photo is the one that waits. Its thumbnail, under 140, passes
      // at once.
      if (url.endsWith('/780/1002-1.svg?photo=1')) await isLetThrough;
      await route.continue();
    });
    await page.evaluate((link) => globalThis.velvanoTest?.openLink?.(link), path);
    await stands(page);
    await page.getByText('1 / 40').waitFor();
    await eventually(
      async () => asked.size,
      (size) => size > 0,
    );
    // While the large first photo is held, no other number may have been asked for. This has to be
    // checked before letThrough is called, as its neighbours follow after that.
    assert.deepEqual([...asked], [1]);

    letThrough();
    await eventually(
      async () => asked.size,
      (size) => size > 2,
    );
    await inProfile(page)
      .getByTestId('profile_photo_0')
      .evaluate((photo) => {
        // Climbs from the photo to the nearest element whose content is at least twice as wide as
        // itself, which is the row that scrolls sideways. Without such an element nothing would
        // move, and the wait for "21 / 40" would fail.
        let list: Element | null = photo;
        while (list && list.scrollWidth < 2 * list.clientWidth) list = list.parentElement;
        // Twenty photo widths from the first photo lead to number 21.
        list?.scrollBy({ left: 20 * photo.clientWidth });
      });
    await page.getByText('21 / 40').waitFor();
    await eventually(
      async () => asked,
      (photos) => photos.has(21),
    );
    // The jump passes over many photos. If those in between were loaded as well, at least 21
    // numbers would be in the set; those near the first and near the twenty-first stay below 16.
    assert.ok(asked.size < 16, `asked for ${[...asked].join()}`);
  },
);

road('a profile that cannot be had says so, and comes with the next try', async (walk) => {
  const { backend, open } = walk;
  const { path, data } = await firstProfile(backend);
  // The rule covers the first load alone, so the press on "Tekrar Dene" gets the real record.
  await backend.rule({ ...profileCall, reply: { status: 500, body: {} } });
  const page = await open({ member: 1001, path });
  await page.getByTestId('profile_load_failed').waitFor();
  await press(page, 'Tekrar Dene');
  await stands(page);

  // A reload that fails leaves what is there.
  await backend.rule({ ...profileCall, reply: { status: 500, body: {} } });
  // The count is taken before the sheet is opened and closed, because closing it is what sets off
  // the reload.
  const before = await profilesAsked(backend);
  await page.getByTestId('profile_super_like_button').click();
  await page.getByTestId('superlike_modal_close_button').click();
  // The name is on the page before the reload too, so looking at it proves something only once the
  // failing call has been made.
  await eventually(
    () => profilesAsked(backend),
    (count) => count > before,
  );
  await nameIs(page, nameOf(data));
  await stands(page);
});

road('a profile that is refused says why, and leads back', async ({ backend, open }) => {
  const { path } = await firstProfile(backend);
  const error_detail_message = 'Bu üye Velvano’dan ayrıldı.';
  await backend.rule({ ...profileCall, refuse: { error_detail_message } });
  const page = await open({ member: 1001, path });
  await page.getByTestId('profile_refused').getByText(error_detail_message).waitFor();
  // The count doesn't wait, so it comes after the reason has appeared. The general error text must
  // not stand beside the backend's own message.
  assert.equal(await page.getByText(/Beklenmeyen|beklenmedik/).count(), 0);
  await page.getByTestId('profile_refused_back').click();
  await page.getByTestId('profile_screen').waitFor({ state: 'detached' });
  await page.getByRole('tablist').waitFor();
});

/** The texts of the profile that reach beyond the window. */
const cutOff = (page: Page) =>
  page.getByTestId('profile_screen').evaluate((screen) =>
    [...screen.querySelectorAll('*')]
      .filter((part) => part.childElementCount === 0 && part.textContent)
      .filter((part) => part.getBoundingClientRect().right > window.innerWidth)
      .map((part) => part.textContent),
  );

road('a record with nothing in it is still a page', async ({ backend, open }) => {
  const { path } = await firstProfile(backend);
  // The blocks are missing altogether here, not just empty. Each part checked below has to cope
  // with that by itself: the photo, the score and the verification.
  await sendInstead(backend, {});
  const page = await open({ member: 1001, path });
  await inProfile(page).getByTestId('profile_no_photo').waitFor();
  await inProfile(page).getByTestId('profile_match_total_score_text').getByText('--').waitFor();
  await inProfile(page).getByTestId('profile_verification_phone').waitFor();
});

road('a record with all that it can hold keeps to its page', async ({ backend, open }) => {
  const { data, path } = await firstProfile(backend);
  // A long word without a space offers no ordinary place for a line break, so it shows whether a
  // text is wrapped inside its box or pushed out of the window.
  const word = 'Donaudampfschifffahrtsgesellschaftskapitänsmütze';
  // Keeps the keys of a block and puts two copies of the long word in place of each value. A block
  // that is missing becomes an empty one.
  const everything = (block: object = {}) =>
    Object.fromEntries(Object.keys(block).map((key) => [key, { value: `${word} ${word}` }]));
  // Name and age stand after the spread, so they win over the long word. The name comes to 198
  // characters, 22 times nine, but unlike the word it can be broken at its spaces.
  await sendInstead(backend, {
    ...data,
    personal_information: {
      ...everything(data.personal_information),
      name: { value: 'Muhteşem '.repeat(22) },
      age: { value: '37' },
    },
    about_detail: everything(data.about_detail),
    hobbies: [{ key: 'hobby_chess', value: word, is_mutual: true }],
  });
  const page = await open({ member: 1001, path });
  await stands(page);
  const list = page.getByTestId('profile_screen').locator('> div').nth(1);
  // The list is scrolled downwards only, so these parts have to be named in the order in which the
  // page shows them.
  for (const question of ['me', 'three_things_want', 'astrology']) {
    const part =
      question === 'me' ? 'profile_hobbies_hobby_chess' : `profile_text_question_${question}`;
    // Rows come as the page is scrolled.
    await eventually(
      () =>
        list
          .evaluate((element) => element.scrollBy(0, 400))
          .then(() => inProfile(page).getByTestId(part).count()),
      (count) => count === 1,
    );
    // Texts can be measured only while their rows are in the document, so the check is made at
    // every stop. Comparing with an empty list makes a failure print the texts that stick out.
    assert.deepEqual(await cutOff(page), []);
  }
  await inProfile(page).getByText('Engel durumu').waitFor();
});

/** What was sent about the super like, in its order. */
async function superlikesSent(backend: Steering) {
  // Takes in both calls that a super like can cause, and refused ones as well. A call to
  // me/conversations/1002 becomes an object with that path as its call, followed by the fields of
  // its body.
  const log = await backend.log(/POST .*(use\/superlike|me\/conversations\/\d+)$/);
  return log.map(({ url, body }) => ({ call: url.split('v10.2/')[1], ...JSON.parse(body) }));
}
/**
 * Reads the stock from the backend's own record of the member, so a wrong number on the page can't
 * hide a wrong count.
 */
const superlikesLeft = async (backend: Steering) => {
  const { inventory } = (await backend.member(1001)) as {
    inventory: { remaining_superlikes: number };
  };
  return inventory.remaining_superlikes;
};

// Each case names the calls that are refused once. The empty list is the run in which nothing goes
// wrong.
for (const [trouble, failing] of [
  ['', []],
  [', the first of which fails', ['use/superlike']],
  [', the second of which fails', ['me/conversations/*']],
] as const) {
  road(`one super like and its note are two calls${trouble}`, async ({ backend, open }) => {
    const { path, id } = await firstProfile(backend);
    const page = await open({ member: 1001, path });
    await stands(page);
    const left = await superlikesLeft(backend);
    for (const call of failing)
      await backend.rule({
        method: 'POST',
        path: call,
        refuse: { error_detail_message: 'Olmadı.' },
      });
    await page.getByTestId('profile_super_like_button').click();
    await page.getByTestId('superlike_modal_text_input').fill('Selam!');
    await press(page, 'Gönder');
    if (failing.length > 0) {
      await page.getByText('Olmadı.').waitFor();
      await press(page, 'Tamam');
      // After the refusal the sheet must still hold the note, so that the next press sends the
      // same text.
      assert.equal(await page.getByTestId('superlike_modal_text_input').inputValue(), 'Selam!');
      await press(page, 'Gönder');
    }
    await page.getByTestId('superlike_modal_send').waitFor({ state: 'detached' });
    const sent = await superlikesSent(backend);
    // Without trouble two calls are made, with one refusal three. If the note is refused, the
    // three are the super like, the refused note and the note again. A repeated super like would
    // make four.
    assert.equal(sent.length, 2 + failing.length);
    assert.deepEqual(sent[0], { call: 'use/superlike', other_user_id: id });
    // The pointer is taken out before the comparison, as its value isn't known here. It is enough
    // that there is one.
    const { send_message_pointer, ...message } = sent.at(-1) ?? {};
    assert.deepEqual(message, {
      call: `me/conversations/${id}`,
      message_text: 'Selam!',
      quote: '',
      is_superlike: true,
    });
    assert.ok(send_message_pointer);
    // Whichever call was refused, the stock may go down by one and no more.
    assert.equal(left - (await superlikesLeft(backend)), 1);
  });
}

road('a super like that is on its way arrives, whoever closes its sheet', async (walk) => {
  const { backend, open } = walk;
  const { path } = await firstProfile(backend);
  const page = await open({ member: 1001, path });
  await stands(page);
  // The first call is held for a second, so the sheet is closed before the note has been sent. The
  // note must follow all the same, which is why two calls are waited for below.
  await backend.rule({ method: 'POST', path: 'use/superlike', delay_ms: 1_000 });
  await page.getByTestId('profile_super_like_button').click();
  await page.getByTestId('superlike_modal_text_input').fill('Selam!');
  await press(page, 'Gönder');
  await page.getByTestId('superlike_modal_close_button').click();
  await page.getByTestId('superlike_modal_send').waitFor({ state: 'detached' });
  const sent = await eventually(
    () => superlikesSent(backend),
    ({ length }) => length === 2,
  );
  assert.equal(sent[1]?.message_text, 'Selam!');

  // There is nothing left to send to the same member, and no super like for the next one.
  await page.getByTestId('profile_super_like_button').click();
  // For a member who has had a super like, the same button leads to the chat, and the composer is
  // the sign of it.
  await composer(page).waitFor();
  await backend.changeMember(1001, { inventory: { remaining_superlikes: 0 } });
  const [, next] = await listed(backend);
  assert.ok(next);
  // Loading the address starts the app anew, so it can't go on with the stock it knew before the
  // change.
  await page.goto(backend.url + linkTo(next));
  await stands(page);
  await page.getByTestId('profile_super_like_button').click();
  await page.getByTestId('superlike_modal_none').getByText('0 süper beğenin var').waitFor();
  await press(page, 'Tamam');
  await page.getByTestId('superlike_modal_none').waitFor({ state: 'detached' });
});

road('what is done about a member ends where it should', async ({ backend, open }) => {
  const { path, id, data } = await firstProfile(backend);
  const name = nameOf(data);
  const page = await open({ member: 1001, path });
  await stands(page);
  const elif = await backend.as(1001);
  // Asks the backend for the list each time, so these checks are about what was stored and not
  // about what the page shows.
  const isListed = async (list: string) =>
    (await elif<{ items: Listed[] }>('GET', list)).items.some(({ user_id }) => user_id === id);

  const star = page.getByTestId('favorite_015');
  await star.click();
  // The state is part of the selector, so this waits until the star has changed. Asking for the
  // favorites right after the click could be too early.
  await page.locator('[data-testid="favorite_015"][aria-pressed="true"]').waitFor();
  assert.ok(await isListed('me/favorites'));

  const options = page.getByTestId('profile_three_dots');
  await options.click();
  await choose(page, 'Şikayet Et');
  await page.getByTestId('user_report_reason_profile').waitFor();
  await press(page, 'Kapat');
  await options.click();
  await choose(page, 'Uygun Üyelerden Çıkar');
  // Backing out of the question must change nothing, so the member is still among the matches. The
  // same choice is then made again and confirmed.
  await press(page, 'Vazgeç');
  assert.ok(await isListed('search/matches'));
  await options.click();
  await choose(page, 'Uygun Üyelerden Çıkar');
  await press(page, 'Evet');
  await page.getByText('Üye, uygun üyeleriniz arasından çıkarıldı.').waitFor();
  await press(page, 'Tamam');
  assert.ok(!(await isListed('search/matches')));
  await star.click();
  await page.locator('[data-testid="favorite_015"][aria-pressed="false"]').waitFor();
  assert.ok(!(await isListed('me/favorites')));

  await options.click();
  await choose(page, 'Kişiyi Engelle');
  await press(page, 'Evet');
  await press(page, 'Tamam');
  assert.ok(await isListed('me/blocks'));
  // The profile has come anew.
  await options.click();
  // The menu offers to lift the block only when the page knows of it, so finding this entry shows
  // that the reloaded record has arrived.
  await choose(page, 'Engeli Kaldır');
  await press(page, 'Evet');
  await press(page, 'Tamam');
  assert.ok(!(await isListed('me/blocks')));

  await page.getByTestId('profile_message_button').click();
  await isInChatWith(page, name);
  // The profile is now opened from the chat. There the super like button has another test id than
  // on the profile reached by a link.
  await page.getByTestId('chat_screen_header_user_name_button').click();
  await nameIs(page, name);
  // Beside "send message" the chat opens after every close.
  await page.getByTestId('profile_send_super_like_button').click();
  await page.getByTestId('superlike_modal_close_button').click();
  await isInChatWith(page, name);
});

road(
  'what members change about themselves stands on their profile when they come back',
  async (walk) => {
    const { backend, open } = walk;
    const page = await open({ member: 1001 });
    // The member's own profile is opened with a pointer in which she is both the one who looks and
    // the one looked at.
    await openRoute(page, 'App', {
      screen: 'User',
      params: {
        screen: 'Detail',
        params: {
          userId: 1001,
          getProfilePointer: await backend.pointer('get_profile', 1001, 1001),
        },
      },
    });
    await page.getByTestId('profile_edit_button').click();
    // The button is hidden once the edit page covers the profile. Going back before that could
    // leave the wrong page.
    await page.getByTestId('profile_edit_button').waitFor({ state: 'hidden' });
    const elif = await backend.as(1001);
    const text = 'Artık daha çok yürüyorum.';
    // The change is made by a direct call, past the edit page. The app isn't told of it, so the
    // text can appear only if the profile is loaded again on return.
    await elif('PUT', 'me', { profile_parameters: { aboutyourself: text } });
    await page.goBack();
    await inProfile(page).getByText(text).waitFor();
  },
);

road("the service's own profile leads to the people behind it", async ({ open }) => {
  const page = await open({ member: 1001, path: '/messages' });
  await conversation(page, 'Velvano').click();
  await page.getByTestId('chat_screen_header_user_name_button').click();
  await page.getByTestId('service_profile_email').click();
  // The comparison covers the whole list, so the press must have opened one outside link and no
  // second one.
  assert.deepEqual(await askedOutside(page, 'links.open'), [['mailto:destek@example.com']]);
});
