/*
 * Checks two places where members get help: the form for feedback and the help centre's page on
 * access to photos. The first road lets one sending fail, then presses twice at once, and reads
 * from the backend's log how many requests came of it. The second opens a topic, measures its
 * drawings and goes back to the list.
 */
import assert from 'node:assert/strict';
import { isInside } from './doors';
import { openRoute, road } from './harness';

road('feedback that fails stays written, and is sent once', async ({ backend, open }) => {
  const call = { method: 'POST', path: 'rate_us_negative_feedback' };
  await backend.rule({ ...call, reply: { status: 500, body: {} } });
  // The window gets a time of its own, which lets the road move the page's clock by hand further
  // down.
  const page = await open({ member: 1004, time: new Date() });
  await openRoute(page, 'App', { screen: 'GiveFeedback' });
  const text = page.getByTestId('feedback_input');
  const send = page.getByTestId('feedback_send_button');
  const dialog = page.getByRole('alertdialog');
  await text.fill('Mehr Filter, bitte');
  await send.click();
  await dialog.getByRole('button').click();
  await dialog.waitFor({ state: 'detached' });
  assert.equal(await text.inputValue(), 'Mehr Filter, bitte');

  // Moves the page's timers on, so that the double click isn't taken together with the earlier
  // press.
  await page.clock.runFor(400);
  // The answer is held back for half a second, so the second click comes while the first request
  // is still under way.
  await backend.rule({ ...call, delay_ms: 500 });
  await send.dblclick();
  await dialog.getByText('Danke!').waitFor();
  await dialog.getByRole('button').click();
  // Two bodies are expected: the one that failed and a single one for the double click, both with
  // the same text.
  const bodies = (await backend.log(/rate_us_negative_feedback/)).map(({ body }) => body);
  const expected = { negative_rate_us_feedback_text: 'Mehr Filter, bitte' };
  assert.deepEqual(
    bodies.map((body) => JSON.parse(body)),
    [expected, expected],
  );
  assert.equal(await text.count(), 0);
  await page.getByTestId('feedback_home_button').click();
  await page.getByTestId('feedback_home_button').waitFor({ state: 'hidden' });
});

road('the help centre explains how photos are let in', async ({ open }) => {
  const page = await open({ member: 1001, control: { platform: 'ios' } });
  await isInside(page);
  await openRoute(page, 'App', { screen: 'AccountMenu' });
  await page.getByText('Yardım Merkezi').click();
  const topic = page.getByTestId('help_gallery_or_camera_access').filter({ visible: true });
  await topic.click();
  const title = page.getByRole('heading', { name: 'Fotoğraf Erişimi', exact: true });
  await title.waitFor();
  // The drawings are found by their own measure of 318 x 190; being over 300 wide and 170 high on
  // the page means they are hardly shrunk.
  const pictures = page.locator('svg[viewBox="0 0 318 190"]');
  assert.equal(await pictures.count(), 6);
  for (const picture of await pictures.all()) {
    const box = await picture.boundingBox();
    assert.ok(box && box.width > 300 && box.height > 170, JSON.stringify(box));
  }
  await page.getByTestId('header_back_button').filter({ visible: true }).click();
  await topic.waitFor();
});
