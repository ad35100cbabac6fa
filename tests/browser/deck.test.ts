/*
 * Plays the swipe deck and the screens around it: decisions, undo, super likes, matches, boosts
 * and received likes. `people` reads the deck from the backend beforehand, and the scenarios
 * compare the cards on screen with that order through `shows`. `decide` and `doubleTap` press the
 * buttons, and `decisions` and `loads` read from the backend's log what the presses led to. Batch
 * sizes and failing or slow answers are set right before the step that they should affect.
 */
import assert from 'node:assert/strict';
import type { Locator, Page } from 'playwright-core';
import { press } from './hands';
import { eventually, openRoute, road, type Steering, takenIn } from './harness';
import type { WindowOptions } from './windows';

type Candidate = {
  personal_information: { name: { value: string } };
  pointers: { swipe: string; user_id: number };
};
type Open = (options?: WindowOptions) => Promise<Page>;

const candidates = { method: 'POST', path: 'swipe/candidates' };

/** The people whom Elif's deck holds, in its order. */
async function people(backend: Steering) {
  // A batch of 100 brings the order in one answer. The setting stays in force, so a scenario that
  // needs small batches sets its own after this call.
  await backend.settings({ deck_batch_size: 100 });
  const elif = await backend.as(1001);
  const { items } = await elif<{ items: Candidate[] }>('POST', 'swipe/candidates', {});
  return items.map(({ personal_information, pointers }) => ({
    name: personal_information.name.value,
    pointer: pointers.swipe,
    id: pointers.user_id,
  }));
}

const openDeck = async (open: Open) => {
  const page = await open({ member: 1001 });
  await openRoute(page, 'App', { screen: 'Swipe' });
  return page;
};
/**
 * The comma belongs to the search: 'Ali,' isn't found in 'Aliye, 30'. A person who doesn't exist
 * becomes 'undefined,' and ends in a timeout.
 */
const shows = (page: Page, name?: string) =>
  page.getByTestId('profile_photo_over_name_and_age').getByText(`${name}, `).waitFor();

/** Presses a button of the card that has been seen: a press on one that has only just come isn't meant. */
async function decide(page: Page, button: 'left' | 'right' | 'undo' | 'super_like') {
  await page.waitForTimeout(350);
  await page.getByTestId(`swipe_${button}_button`).click();
}

/** Taps twice on the same place, 150 ms apart, whatever lies there by then. */
const doubleTap = (button: Locator) =>
  button.evaluate(async (element) => {
    // The place is measured before the first tap and kept, because the button may have moved or
    // gone by the second.
    const { left, top, width, height } = element.getBoundingClientRect();
    const tap = () => {
      // Looks up the target for each tap. Events sent from inside the page also skip Playwright's
      // waiting for a button to be ready, which would stretch the 150 ms.
      const touched = document.elementFromPoint(left + width / 2, top + height / 2);
      touched?.dispatchEvent(new MouseEvent('click', { bubbles: true }));
    };
    tap();
    await new Promise((resolve) => setTimeout(resolve, 150));
    tap();
  });

/** What was sent since the start, as "left POINTER". */
const decisions = async (backend: Steering) =>
  (await backend.log(/POST \S*\/swipe\/(left|right|undo)$/)).map(({ url, body }) => {
    const { swipe_pointer } = JSON.parse(body) as { swipe_pointer: string };
    // The last part of the address is the kind of decision. A super like appears as `right`, like
    // an ordinary one.
    return `${url.split('/').pop()} ${swipe_pointer}`;
  });
/**
 * The count includes the request made by `people`, so compare it with an earlier count and not
 * with a fixed number.
 */
const loads = async (backend: Steering) => (await backend.log(/POST \S*swipe\/candidates/)).length;

road(
  'everybody is decided about once and in order, also after an undo, and the end says what to do',
  async ({ backend, open }) => {
    const deck = await people(backend);
    // With three to a batch, `deck[2]` is the last of the first batch and `deck[3]` comes with a
    // later one. The undo below steps back across that border.
    await backend.settings({ deck_batch_size: 3 });
    const page = await openDeck(open);
    await shows(page, deck[0]?.name);
    assert.equal(await page.getByTestId('swipe_undo_button').count(), 0);
    await page.getByTestId('swipe_left_button').press('Enter');
    await shows(page, deck[1]?.name);
    // Who decides by keyboard, or can't see, goes on at the next person's name.
    await page.locator('[data-testid=profile_photo_over_name_and_age]:focus').waitFor();
    await decide(page, 'left');
    await shows(page, deck[2]?.name);
    await backend.settings({ deck_batch_size: 2 });
    await decide(page, 'left');
    await shows(page, deck[3]?.name);
    await decide(page, 'undo');
    await shows(page, deck[2]?.name);
    await decide(page, 'left');
    await shows(page, deck[3]?.name);
    await backend.rule({ ...candidates, empty: true });
    await decide(page, 'left');
    await page.getByTestId('swipe_screen_no_more_swipe_state').waitFor();
    // The reading is taken at the end of the deck, so that one press on the tab can be shown to
    // ask exactly once more.
    const seen = await loads(backend);
    await backend.rule({ ...candidates, empty: true });
    await page.getByTestId('swipe_button').click();
    await eventually(
      () => loads(backend),
      (count) => count === seen + 1,
    );
    await page.getByTestId('swipe_screen_no_more_swipe_state').waitFor();
    // The undo names the person it takes back, who is then decided about again. Nobody else
    // appears twice, and nobody is left out.
    assert.deepEqual(await decisions(backend), [
      `left ${deck[0]?.pointer}`,
      `left ${deck[1]?.pointer}`,
      `left ${deck[2]?.pointer}`,
      `undo ${deck[2]?.pointer}`,
      `left ${deck[2]?.pointer}`,
      `left ${deck[3]?.pointer}`,
    ]);

    await page.getByTestId('swipe_screen_no_more_swipe_go_preferences_button').click();
    await page.getByTestId('preferences_min_age').click();
    await page.getByRole('menuitem', { name: '20', exact: true }).click();
    const before = await loads(backend);
    await page.getByTestId('preferences_apply_button').click();
    await page.getByTestId('swipe_left_button').waitFor();
    assert.equal(await loads(backend), before + 1);
    const [saved] = await backend.log(/PUT \S*swipe\/filter_temp/);
    // The filter is JSON inside JSON and is compared as text, so the order of its keys counts too.
    // Only the lower age was chosen here; the other values go along unchanged.
    assert.equal(
      JSON.parse(String(saved?.body)).swipe_filter_json,
      '[{"field_name":"age","type":"range","min_value":20,"max_value":99},{"field_name":"distance","type":"radio","value":-1}]',
    );
  },
);

road(
  'a double tap is one decision, and an answer that comes late skips nobody',
  async ({ backend, open }) => {
    const deck = await people(backend);
    const page = await openDeck(open);
    await shows(page, deck[0]?.name);
    // The next card's buttons stand elsewhere: the second tap would open a photo.
    await doubleTap(page.getByTestId('swipe_left_button'));
    await shows(page, deck[1]?.name);

    // The member looks at something else, and is back before the answer.
    await backend.rule({ method: 'POST', path: 'swipe/left', delay_ms: 4_000 });
    // The answer takes four seconds, during which the member leaves the deck and returns.
    await decide(page, 'left');
    await openRoute(page, 'App', { screen: 'AccountMenu' });
    await openRoute(page, 'App', { screen: 'Swipe' });
    await page.getByTestId('swipe_left_button').waitFor();
    // An entry in the log isn't enough: both must have status 200, which means that the slow
    // answer has been given as well.
    await eventually(
      () => backend.log(/swipe\/left/),
      (sent) => sent.length === 2 && sent.every(({ status }) => status === 200),
    );
    // It has to be `deck[2]`. An answer that moved the deck once more on its arrival would show
    // `deck[3]`.
    await shows(page, deck[2]?.name);
    assert.equal((await decisions(backend)).length, 2);
  },
);

road(
  'who comes back finds the card and the place in it, on any line',
  async ({ backend, open }) => {
    const deck = await people(backend);
    const page = await openDeck(open);
    await decide(page, 'left');
    await shows(page, deck[1]?.name);
    const card = page.getByTestId('swipe_card');
    const readsOn = () =>
      eventually(
        () => card.evaluate(({ scrollTop }) => scrollTop),
        (top) => top === 900,
      );
    // A browser cuts `scrollTop` down to the longest way there is. The card must therefore have
    // more than 900 px to scroll before the value is set.
    await eventually(
      () => card.evaluate(({ scrollHeight, clientHeight }) => scrollHeight - clientHeight),
      (length) => length > 900,
    );
    await card.evaluate((element) => {
      element.scrollTop = 900;
    });
    await readsOn();
    // Home lies below the deck, and closes it.
    for (const line of ['good', 'bad']) {
      // Two failures, one for each of the two tabs visited in the inner loop.
      if (line === 'bad')
        await backend.rule({ ...candidates, reply: { status: 500, body: {} }, times: 2 });
      for (const tab of ['messages', 'home']) {
        await press(page, `${tab}_button`);
        await card.waitFor({ state: 'hidden' });
        const answer = page.waitForResponse(/swipe\/candidates/);
        await press(page, 'swipe_button');
        // The card may be on screen before the new answer is in. Checking after it shows that
        // neither a fresh deck nor an error replaces the card or its place.
        await takenIn(page, answer);
        await shows(page, deck[1]?.name);
        await readsOn();
      }
    }
    // The decision made before all these visits can still be taken back.
    await decide(page, 'undo');
    await shows(page, deck[0]?.name);
  },
);

road('people who cannot be had come with the next try', async ({ backend, open }) => {
  const deck = await people(backend);
  // With one person to a batch, the decision below needs a new load at once, and that is the one
  // that fails.
  await backend.settings({ deck_batch_size: 1 });
  await backend.rule({ ...candidates, reply: { status: 500, body: {} } });
  const page = await openDeck(open);
  const tryAgain = page.getByTestId('swipe_load_failed_try_again');
  await tryAgain.click();
  await shows(page, deck[0]?.name);
  await backend.rule({ ...candidates, reply: { status: 500, body: {} } });
  await decide(page, 'left');
  await tryAgain.click();
  await shows(page, deck[1]?.name);
  // It goes on from there: the one before can be taken back.
  await page.getByTestId('swipe_undo_button').waitFor();
});

road(
  'a super like ends in a match and its chat, or in the next person and a confirmation',
  async ({ backend, open }) => {
    const deck = await people(backend);
    const page = await openDeck(open);
    await shows(page, deck[0]?.name);
    await page.getByTestId('swipe_super_like_bar').waitFor();
    await decide(page, 'super_like');
    await page.getByTestId('superlike_modal_close_button').click();
    await page.getByTestId('superlike_modal_send').waitFor({ state: 'detached' });

    // Nothing was sent, so everything can still be decided.
    await decide(page, 'super_like');
    // Sent without a text, this one ends in a match. The next carries a text and ends in a
    // confirmation.
    await page.getByTestId('superlike_modal_send_button').click();
    await page.getByTestId('swipe_match_modal').getByText('SÜPER EŞLEŞME!').waitFor();
    await page.getByTestId('swipe_match_modal_message_button').click();
    await page
      .getByTestId('chat_screen_header_user_name_and_age_text')
      .getByText(String(deck[0]?.name))
      .waitFor();
    await page.goBack();

    await shows(page, deck[1]?.name);
    await decide(page, 'super_like');
    await page.getByTestId('superlike_modal_text_input').fill('Selam!');
    await page.getByTestId('superlike_modal_send_button').click();
    await page.getByTestId('superlike_modal_finished').waitFor();
    await page.getByRole('button', { name: 'Tamam' }).click();
    await shows(page, deck[2]?.name);
    // Three presses on super like, two decisions: the dialog that was closed left nothing behind.
    assert.deepEqual(
      await decisions(backend),
      deck.slice(0, 2).map(({ pointer }) => `right ${pointer}`),
    );
  },
);

for (const option of ['Kişiyi Engelle', 'Uygun Üyelerden Çıkar']) {
  road(`a match ends where it was announced: ${option}`, async ({ backend, open }) => {
    const deck = await people(backend);
    const page = await openDeck(open);
    await decide(page, 'right');
    await page.getByTestId('swipe_match_modal_three_dot_button').click();
    await page.getByRole('menuitem', { name: option }).click();
    // The order is fixed: 'Evet' confirms the choice, and 'Tamam' closes the message that follows.
    for (const text of ['Evet', 'Tamam'])
      await page.getByRole('button', { name: text, exact: true }).click();
    await page.getByTestId('swipe_match_modal').waitFor({ state: 'detached' });
    await shows(page, deck[1]?.name);
  });
}

road(
  'one press spends one boost, whose time runs on until it is over',
  async ({ backend, open }) => {
    // Two boosts, so that a second one could be spent by mistake and would show up in the log.
    await backend.changeMember(1001, { inventory: { remaining_boosts: 2 } });
    // Keeps the start pending while the dialog is closed and opened again.
    await backend.rule({ method: 'POST', path: 'use/boost', delay_ms: 3_000 });
    const page = await openDeck(open);
    const openBoost = () => page.getByTestId('swipe_header_boost_button').click();
    await openBoost();
    await page.getByTestId('boost_modal_start_button').dblclick();
    // Closed and opened again, it is the same boost that starts.
    await page.getByTestId('boost_modal_close_button').click();
    await page.getByTestId('boost_modal_start').waitFor({ state: 'detached' });
    await openBoost();
    const pill = page.getByTestId('swipe_header_boost_button_active');
    await page.getByTestId('boost_modal_ok_button').click();
    // The countdown may have gone from 30:00 to 29:59 by the time it is read, so both are
    // accepted.
    await pill.getByText(/^(30|29):\d\d$/).waitFor();
    assert.equal((await backend.log(/use\/boost/)).length, 1);

    // Eight seconds are left after the reload, few enough to see the countdown reach its end in
    // real time.
    await backend.changeMember(1001, { inventory: { remaining_boost_seconds: 8 } });
    await page.reload();
    await openRoute(page, 'App', { screen: 'Swipe' });
    await pill.getByText(/^00:0\d$/).waitFor();
    await pill.waitFor({ state: 'detached' });
    await openBoost();
    await page.getByTestId('boost_modal_start').waitFor();
  },
);

road(
  'likes are answered one at a time, and an emptied page gives way to the one before',
  async ({ backend, open }) => {
    await backend.settings({ page_size: 2 });
    await backend.rule({
      method: 'GET',
      path: 'swipe/received',
      reply: { status: 500, body: {} },
    });
    const page = await open({ member: 1001 });
    await openRoute(page, 'App', { screen: 'SwipeMatches' });
    await page.getByTestId('likes_load_failed_try_again').click();
    const tiles = page.getByTestId(/^swipe_match_item_\d+$/);
    await tiles.nth(1).waitFor();
    const next = page.getByTestId('mobile_reg_next');
    await next.click();
    await page.getByText('Sayfa 2').waitFor();
    // Takes the last tile from page 2. Staying there would show an empty page, so the list has to
    // go back to page 1 with its two tiles.
    await tiles.getByTestId('swipe_match_pass_button').first().click();
    await page.getByText('Sayfa 2').waitFor({ state: 'detached' });
    await tiles.nth(1).waitFor();

    // The second tile moves up under the finger.
    const second = await tiles.nth(1).getAttribute('data-testid');
    const like = tiles.getByTestId('swipe_match_like_button').first();
    await page.waitForTimeout(350);
    // The second tap hits the tile that has moved up by then. It must not count, so that tile has
    // to be the one that remains.
    await doubleTap(like);
    await eventually(
      () => tiles.count(),
      (count) => count === 1,
    );
    assert.equal(await tiles.first().getAttribute('data-testid'), second);
    // One pass on page 2 and one like here. A third would come from the second tap.
    assert.equal((await decisions(backend)).length, 2);
  },
);
