/*
 * Tries the app's building blocks on the gallery's tabs: modals, the loading bar, the photo
 * gallery, dialogs and choices, the code's countdown, names for screen readers and the tracking
 * explainer. A road picks a tab with `showTab`, works the controls by tap, touch or key, and waits
 * for focus, text or the removal of a dialog. Where time matters, the page's clock is paused and
 * moved by hand. Gestures are sent by `touch`, which keeps the fingers down until the road lifts
 * them, so `photoInView` can measure a photo in between.
 */
import assert from 'node:assert/strict';
import type { Locator, Page } from 'playwright-core';
import { button } from './hands';
import { askedOutside, eventually, road, walkThroughGallery } from './harness';

walkThroughGallery();

const showTab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true }).click();
/** Waits until a finger could touch it where it stands. */
const isReachable = (row: Locator) =>
  eventually(
    () =>
      row.evaluate((element) => {
        // The middle of the row decides. A covering element makes `contains` false, and so does a
        // middle outside the window, where `elementFromPoint` gives null. A child of the row
        // counts as the row.
        const { left, top, width, height } = element.getBoundingClientRect();
        return element.contains(document.elementFromPoint(left + width / 2, top + height / 2));
      }),
    (isInView) => isInView,
  );
/** The covered ones and those that are fading out, too. */
const modals = (page: Page) => page.locator('[role=dialog]');
/**
 * Waits instead of asking once, because focus may move a moment after a dialog has opened or
 * closed.
 */
const hasFocus = (page: Page, control: Locator) => control.and(page.locator(':focus')).waitFor();
async function press(page: Page, ...keys: string[]) {
  for (const key of keys) await page.keyboard.press(key);
}

road('a modal takes the place of the one below, and gives it back as it was', async ({ open }) => {
  const page = await open();
  await showTab(page, 'Modals');
  await button(page, 'Modal with a text field').click();
  const note = page.getByRole('textbox', { name: 'Note' });
  await note.fill('Meine Nachricht');
  // A handle stays with this very element, whereas the locator searches anew each time and will
  // soon find the field of the upper modal.
  const covered = await note.elementHandle();
  await button(page, 'Open another').click();
  await modals(page).nth(1).waitFor();
  // The locator would throw if it found two fields. It finds one, and that is empty, so the lower
  // field is hidden from roles while it is covered.
  assert.equal(await note.inputValue(), '');
  // Tries both ways into the covered field, a touch at its middle and focus by script. Either of
  // them succeeding would make this true.
  const reached = await covered?.evaluate((field) => {
    const { left, top, width, height } = field.getBoundingClientRect();
    const touched = document.elementFromPoint(left + width / 2, top + height / 2);
    field.focus();
    return [touched, document.activeElement].includes(field);
  });
  assert.equal(reached, false);
  await press(page, 'Escape');
  await modals(page).nth(1).waitFor({ state: 'detached' });
  assert.equal(await note.inputValue(), 'Meine Nachricht');
  await hasFocus(page, button(page, 'Open another'));

  await button(page, 'Open another').click();
  // The second click of the pair must not reach the modal below, whose text is checked afterwards.
  await button(page, 'Close').dblclick();
  await modals(page).nth(1).waitFor({ state: 'detached' });
  assert.equal(await note.inputValue(), 'Meine Nachricht');
});

road('a modal that closes takes no other with it, and never returns', async ({ open }) => {
  const page = await open();
  await showTab(page, 'Modals');
  await button(page, 'Modal with a text field').click();
  const note = page.getByRole('textbox', { name: 'Note' });
  await note.fill('Meine Nachricht');
  await button(page, 'Open another and close this one').click();
  await modals(page).nth(1).waitFor({ state: 'detached' });
  // The field that remains is the new modal's, hence empty. One Escape must then close everything,
  // which shows that the first modal has not come back.
  assert.equal(await note.inputValue(), '');
  await press(page, 'Escape');
  await modals(page).waitFor({ state: 'detached' });
  // The button that opened the second modal went away with the first, so focus goes back to where
  // it all began.
  await hasFocus(page, button(page, 'Modal with a text field'));

  // Closed twice, and the next one comes while it is still fading.
  await button(page, 'Error').click();
  await button(page, 'Tamam').waitFor();
  // The three clicks happen in one go inside the page, with no frame drawn in between. Clicks from
  // the test would wait for the controls to settle and miss the overlap.
  await page.evaluate(() => {
    for (const label of ['Tamam', 'Tamam', 'Question']) {
      document.querySelector<HTMLElement>(`[aria-label="${label}"]`)?.click();
    }
  });
  await button(page, 'Abbrechen').waitFor();
  assert.equal(await modals(page).count(), 1);
  await button(page, 'Abbrechen').click();
  await modals(page).waitFor({ state: 'detached' });
});

road('the loading bar stays for the last request, and for 10 seconds at most', async ({ open }) => {
  const start = new Date();
  const page = await open({ time: start });
  await showTab(page, 'Modals');
  const bar = page.getByTestId('header_loading_bar');
  // From here on time stands still unless `runFor` moves it, so the sums below are exact.
  await page.clock.pauseAt(new Date(start.getTime() + 60_000));
  await button(page, 'A request of 2 seconds').click();
  // The first request ends at 2000 ms and the second, begun at 1500, at 3500. The bar is there at
  // 3000, when the first is long over, and gone at 3600.
  await page.clock.runFor(1500);
  await button(page, 'A request of 2 seconds').click();
  await page.clock.runFor(1500);
  assert.equal(await bar.count(), 1);
  await page.clock.runFor(600);
  assert.equal(await bar.count(), 0);

  await button(page, 'A request of 12 seconds').click();
  // The bar is still there at 9.9 seconds and gone at 10.1, although the request goes on until 12.
  await page.clock.runFor(9900);
  assert.equal(await bar.count(), 1);
  await page.clock.runFor(200);
  assert.equal(await bar.count(), 0);
});

type Finger = readonly [x: number, y: number];
/** Moves fingers from one place to another, and gives what lifts them. */
async function touch(page: Page, from: readonly Finger[], to: readonly Finger[]) {
  // Touches go through the browser's own protocol because Playwright's touchscreen offers a tap
  // but no drag with several fingers. Fingers in `from` and `to` belong together by their
  // position.
  const session = await page.context().newCDPSession(page);
  const send = (type: 'touchStart' | 'touchMove' | 'touchEnd', fingers: readonly Finger[]) =>
    session.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: fingers.map(([x, y], id) => ({ x, y, id })),
    });
  await send('touchStart', from);
  // Twenty steps of 5 percent. Adding 0.05 repeatedly is not exact, so the limit lies a little
  // above 1 to make sure that the last step is taken.
  for (let part = 0.05; part <= 1.01; part += 0.05) {
    const between = (start = 0, end = 0) => start + (end - start) * part;
    await send(
      'touchMove',
      from.map(([x, y], id) => [between(x, to[id]?.[0]), between(y, to[id]?.[1])]),
    );
  }
  // Lifting is left to the caller, since a photo springs back once the fingers are gone.
  return () => send('touchEnd', []);
}

/** The photo that a finger would touch: its number, its size against that at rest, its turn in degrees. */
const photoInView = (page: Page) =>
  page.evaluate(() => {
    const photo = document.elementFromPoint(innerWidth / 2, innerHeight / 2);
    let pose = new DOMMatrix();
    // Multiplies the transforms from the photo up to the root, each parent on the left, so it does
    // not matter which element carries the zoom or the turn. A pure quarter turn has a = 0 and b =
    // 1, which gives scale 1 and turn 90.
    for (let part = photo; part; part = part.parentElement) {
      pose = new DOMMatrix(getComputedStyle(part).transform).multiply(pose);
    }
    return {
      number: decodeURIComponent(photo?.getAttribute('src') ?? '').match(/(\d)<\/text/)?.[1],
      scale: Math.round(Math.hypot(pose.a, pose.b) * 10) / 10,
      turn: Math.round((Math.atan2(pose.b, pose.a) * 180) / Math.PI),
    };
  });

type Photo = Awaited<ReturnType<typeof photoInView>>;

// The same photo is open on both platforms, but the dots read differently: "3 / 5" on one and "1 /
// 5" on the other. Moving on adds one to either.
for (const [platform, firstDot, nextDot] of [
  ['ios', '3 / 5', '4 / 5'],
  ['android', '1 / 5', '2 / 5'],
] as const) {
  road(`the gallery opens at the third photo as on ${platform}`, async ({ open }) => {
    const page = await open({ control: { platform } });
    const inView = (holds: (photo: Photo) => boolean) => eventually(() => photoInView(page), holds);
    const dots = (name: string) => page.getByRole('img', { name }).waitFor();
    await showTab(page, 'Modals');
    await button(page, 'Gallery at photo 3 of 5').click();
    await inView(({ number }) => number === '3');
    await dots(firstDot);

    // One finger drawn 260 pixels to the left brings the next photo.
    const letGo = await touch(page, [[300, 300]], [[40, 300]]);
    await letGo();
    await inView(({ number }) => number === '4');
    await dots(nextDot);

    // Six times as far apart: no photo grows beyond three times its size.
    const near = [
      [180, 320],
      [180, 380],
    ] as const;
    const far = [
      [180, 170],
      [180, 530],
    ] as const;
    // The fingers go from 60 to 360 pixels apart. The limit is checked while they are still down,
    // because lifting them takes the photo back to its size at rest.
    const endPinch = await touch(page, near, far);
    await inView(({ scale }) => scale === 3);
    await endPinch();
    await inView(({ scale }) => scale === 1);

    // The photo follows a quarter turn by half.
    const aside = [
      [280, 350],
      [80, 350],
    ] as const;
    const endTurn = await touch(
      page,
      [
        [180, 250],
        [180, 450],
      ],
      aside,
    );
    // The line between the fingers turns by 90 degrees, so about 45 are expected, with some room
    // either way.
    await inView(({ turn }) => Math.abs(turn - 45) < 8);
    await endTurn();
    await inView(({ turn }) => turn === 0);

    await button(page, 'Kapat').click();
    await modals(page).waitFor({ state: 'detached' });
  });
}

road('dialogs and choices answer the keyboard', async ({ open }) => {
  const page = await open();
  await showTab(page, 'Modals');
  const opener = button(page, 'Alert with two buttons');
  const alert = page.getByRole('alertdialog', { name: 'Foto löschen?' });
  await opener.focus();
  // Round one answers with a button, round two with Escape. Both start with Enter on the opener,
  // so the second works only if focus has come back to it.
  for (const answer of [['Tab', 'Tab', 'Enter'], ['Escape']]) {
    await press(page, 'Enter');
    await hasFocus(page, alert);
    await press(page, ...answer);
    await alert.waitFor({ state: 'detached' });
    await hasFocus(page, opener);
  }
  // One that asks for an answer stays until it gets it.
  await button(page, 'Alert with one button').press('Enter');
  const demand = page.getByRole('alertdialog', { name: 'Fehler' });
  await hasFocus(page, demand);
  await press(page, 'Escape', 'Tab');
  await hasFocus(page, button(page, 'Ok'));
  await press(page, 'Enter');
  await demand.waitFor({ state: 'detached' });
  // The second tap of a double tap is no choice.
  await button(page, 'Action sheet of 40 rows').dblclick();
  // The sheet must still be open for this, which it would not be if the double tap had also chosen
  // a row.
  await page.getByRole('menuitem', { name: 'Abbrechen' }).click();

  await showTab(page, 'Selects');
  const field = page.getByRole('button', { name: 'Mindestalter' });
  await field.press('Enter');
  await hasFocus(page, page.getByRole('menu', { name: 'Mindestalter' }));
  // It opens at the present choice, and the keys go on from there.
  await isReachable(page.locator('[aria-current=true]', { hasText: '30' }));
  // Focus is on the menu itself, so the first ArrowDown lands on the present 30. The next two go
  // to 31 and 32, and ArrowUp returns to 31.
  await press(page, 'ArrowDown', 'ArrowDown', 'ArrowDown', 'ArrowUp', 'Enter');
  await hasFocus(page, page.getByRole('button', { name: 'Mindestalter, 31' }));

  const sheet = page.getByRole('dialog', { name: 'Beruf' });
  const chosen = (text: string) => page.getByText(`Chosen: ${text}.`).waitFor();
  await button(page, 'Wheel').press('Enter');
  await hasFocus(page, sheet);
  await press(page, 'Tab', 'Tab', 'ArrowDown', 'ArrowDown');
  await hasFocus(page, page.getByRole('slider', { name: 'Beruf' }));
  await press(page, 'Tab', 'Enter');
  await chosen('Dachdeckerin');

  await button(page, 'Searchable list').press('Enter');
  await hasFocus(page, sheet);
  await press(page, 'Tab', 'Tab');
  // Capitals and the Turkish dotted İ must still find "Softwareentwickler". Plain lowercasing
  // turns İ into an i with a separate dot, which does not match an ordinary i.
  await page.keyboard.type('SOFTWAREENTWİ');
  await press(page, 'Tab', 'Space', 'Tab', 'Enter');
  await chosen('Softwareentwickler');
  await button(page, 'Searchable list').press('Enter');
  await isReachable(sheet.getByRole('radio', { name: 'Softwareentwickler', checked: true }));
});

road(
  'a code counts down from the first moment, and can be sent again when it has expired',
  async ({ open }) => {
    const page = await open({ time: new Date() });
    await showTab(page, 'Inputs');
    const reads = (text: string) => page.getByRole('timer').first().getByText(text).waitFor();
    // `pauseAt` can only go forward, so the moment lies a second ahead of the present.
    await page.clock.pauseAt(Date.now() + 1000);
    const again = page.getByRole('link', { name: 'Tekrar Gönder' });
    // A click needs a single match, so just one code has expired at this point. Sending it again
    // starts its timer at 90 seconds: 01:00 after 30, and 00:00 after 60 more. By then both codes
    // have run out, hence two links at the end.
    await again.click();
    await page.getByRole('timer').last().getByText('01:30').waitFor();
    assert.equal(await again.count(), 0);
    await page.clock.runFor(30_000);
    await page.getByRole('timer').last().getByText('01:00').waitFor();
    await page.clock.runFor(60_000);
    await reads('00:00');
    assert.equal(await again.count(), 2);
  },
);

road('every control has a name for screen readers', async ({ open }) => {
  const page = await open();
  for (const tab of ['Buttons', 'Inputs', 'Selects', 'Modals', 'Lists']) {
    await showTab(page, tab);
    await page.getByRole('tab', { name: tab, selected: true }).waitFor();
    for (const role of ['button', 'switch', 'textbox', 'slider', 'radio', 'tab'] as const) {
      const nameless = await page.getByRole(role, { name: /^$/ }).all();
      // The markup of nameless controls is collected so that a failure shows which ones they are,
      // not just how many.
      const places = nameless.map((control) => control.evaluate(({ outerHTML }) => outerHTML));
      assert.deepEqual(await Promise.all(places), [], `${tab}: ${role}`);
    }
  }
});

road(
  'the tracking explainer closes with an answer, a refusal and a tap beside it',
  async (walk) => {
    const refused = { id: '', isLimited: true };
    // The answers are used in turn: the first request is refused, which closes the explainer, and
    // the second throws, which leaves it open.
    const answers = { 'advertising.askAndRead': [refused, { throws: 'off' }] };
    const page = await walk.open({ control: { platform: 'ios', osVersion: '17.4', answers } });
    await showTab(page, 'Modals');
    const proceed = page.getByTestId('app_transparency_proceed');
    const openExplainer = () => button(page, 'Tracking explainer').click();
    await openExplainer();
    await page.getByRole('dialog').getByText('iOS versiyon 17.4').waitFor();
    await proceed.click();
    await modals(page).waitFor({ state: 'detached' });

    await openExplainer();
    await proceed.click();
    // Both requests must have been made before the explainer is looked for, or it would be found
    // simply because nothing had happened yet.
    await eventually(
      () => askedOutside(page, 'advertising.askAndRead'),
      ({ length }) => length === 2,
    );
    await proceed.waitFor();
    await page.mouse.click(5, 5);
    await modals(page).waitFor({ state: 'detached' });
    await openExplainer();
    await proceed.waitFor();
    await press(page, 'Escape');
    await modals(page).waitFor({ state: 'detached' });
  },
);
