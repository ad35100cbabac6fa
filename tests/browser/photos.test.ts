/*
 * Follows photos from the device, Facebook and Instagram through the upload card into the profile
 * or a chat, and drags those of the profile into a new order. Backend rules delay, refuse or
 * replace chosen calls and have to stand before the press that causes them; the outcome is read
 * from the page and from the backend's log. What the app asks of the phone, such as opening a
 * link, is read through askedOutside. A trip to the browser is played by hiding the page, fetching
 * the opened address and showing the page again.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { conversation, turnApp } from './hands';
import { askedOutside, eventually, openRoute, road, takenIn, type Walk } from './harness';
import { pickFromGallery, realPhoto } from './photoPicker';

const openOwnPhotos = async (page: Page) => {
  await openRoute(page, 'App', { screen: 'ProfileEdit' });
  await page.getByTestId('profile_edit_photos').waitFor();
};
/**
 * Measures the picture file itself, not the element that shows it, which may be scaled or cut by
 * its styles.
 */
const sizeOf = (page: Page, url: string) =>
  page.evaluate(async (src) => {
    const picture = new Image();
    picture.src = src;
    // The natural sizes are 0 until the picture is loaded; decode waits for that, and rejects if
    // the picture can't be read.
    await picture.decode();
    return [picture.naturalWidth, picture.naturalHeight];
  }, url);

road('a photo of this device goes into the profile, once and in the right size', async (walk) => {
  const { backend } = walk;
  const page = await walk.open({ member: 1001 });
  await openOwnPhotos(page);
  await page.getByTestId('photo_add_button_4').click();
  await pickFromGallery(page);
  // Keeps the first upload under way while the second click of the double click arrives, which
  // must not send the photo again.
  await backend.rule({ method: 'POST', path: 'me/photos', delay_ms: 500 });
  await page.getByTestId('photo_upload_send').dblclick();
  await page.getByTestId('photo_add_button_4').locator('img').waitFor();
  await page.getByTestId('photo_upload_send').waitFor({ state: 'detached' });

  const [upload, ...more] = await backend.log(/POST \S*me\/photos/);
  assert.equal(more.length, 0);
  assert.deepEqual(
    upload?.files.map(({ part, type }) => [part, type]),
    [['FileData', 'image/jpeg']],
  );
  // Asks the server directly as the same member, so that the stored photo is measured and not a
  // preview of the page. The new one stands last.
  const elif = await backend.as(1001);
  const { data } = await elif<{ data: { pictures: { regular: string }[] } }>('GET', 'me');
  // The photo was 1600 by 1200. To fill 1080 by 1650 at its full height it is enlarged by 1.375,
  // which leaves about 785 of its 1600 pixels across: it is cropped, not squeezed.
  assert.deepEqual(await sizeOf(page, data.pictures.at(-1)?.regular ?? ''), [1080, 1650]);
});

road(
  'a photo that is saved but not on the page yet is called saved, and shows later',
  async (walk) => {
    const { backend } = walk;
    const page = await walk.open({ member: 1001 });
    await openOwnPhotos(page);
    await page.getByTestId('photo_add_button_4').click();
    await pickFromGallery(page);
    const loads = () => backend.log(/GET \S*\/me$/);
    // Opening the page reads the profile twice. Both reads need their status before the next rule
    // is set, or the failure would hit one of them instead of the read that follows the upload.
    await eventually(loads, (calls) => calls.length === 2 && calls.every(({ status }) => status));
    await backend.rule({ method: 'GET', path: 'me', reply: { status: 500, body: {} } });
    await page.getByTestId('photo_upload_send').click();
    // The upload succeeded and only the reading afterwards failed, so the member is told that the
    // photo is saved, and isn't led to send it again.
    await page.getByText('Kaydedildi.').waitFor();
    await page.getByRole('button', { name: 'Tamam' }).click();
    // Nothing is pressed or reloaded for this: the page has to read the profile again by itself.
    await page.getByTestId('photo_add_button_4').locator('img').waitFor();
    assert.equal((await backend.log(/POST \S*me\/photos/)).length, 1);
  },
);

road('a photo chosen while another one goes up waits for its own press', async (walk) => {
  const { backend } = walk;
  const page = await walk.open({ member: 1001 });
  await openOwnPhotos(page);
  await page.getByTestId('photo_add_button_4').click();
  await pickFromGallery(page);
  // Long enough to go back and choose the second photo while the first is still going up.
  await backend.rule({ method: 'POST', path: 'me/photos', delay_ms: 6_000 });
  // Listened for before the press, so that the response can't slip by.
  const arrival = page.waitForResponse(/me\/photos/);
  await page.getByTestId('photo_upload_send').click();
  await page.getByTestId('photo_upload_running').waitFor();
  await page.getByTestId('photo_upload_back').click();
  await pickFromGallery(page);
  await takenIn(page, arrival);
  // The profile shows the first, below the sheet with the second.
  await page.getByTestId('photo_add_button_4').locator('img').waitFor({ state: 'attached' });
  // The first answer has come in by now. That the button is still there shows that it didn't close
  // the card of the second photo, which goes up with this press.
  await page.getByTestId('photo_upload_send').click();
  await page.getByTestId('photo_upload_send').waitFor({ state: 'detached' });
  assert.equal((await backend.log(/POST \S*me\/photos/)).length, 2);
});

road('what the picker fails with is said, and a refused upload too', async ({ backend, open }) => {
  // The failures are used up in this order, one for each press on the gallery below. The pick
  // after the fourth opens a real file chooser again, which pickFromGallery relies on.
  const answers = {
    'photoPicker.pickPhoto': [
      { throws: { code: 'E_PICKER_CANCELLED' } },
      { throws: { code: 'E_NO_LIBRARY_PERMISSION' } },
      { throws: { code: 'E_NO_CAMERA_PERMISSION' } },
      { throws: { code: 'E_SOMETHING_NEW' } },
    ],
  };
  const page = await open({ member: 1001, control: { answers } });
  await openOwnPhotos(page);
  await page.getByTestId('photo_add_button_4').click();
  const gallery = page.getByTestId('photo_upload_source_gallery');
  await gallery.click();
  // A cancelled pick ends without a message, and the sources can be pressed again at once.
  await page.getByTestId('photo_upload_loading').waitFor({ state: 'detached' });
  // Older phones ask for both at once, whatever the photo comes from.
  for (const times of [1, 2]) {
    await gallery.click();
    await page.getByTestId('photo_upload_settings').click();
    // The list holds the calls of both rounds, so it has 1 entry after the missing library
    // permission and 2 after the missing camera permission.
    assert.equal((await askedOutside(page, 'links.openAppSettings')).length, times);
    await page.getByTestId('photo_upload_back').click();
  }
  await gallery.click();
  await page.getByRole('button', { name: 'Tamam' }).click();
  // A failure with an unfamiliar code is told in a dialog first, and the card still shows it when
  // that is closed.
  await page.getByText('A-20034').waitFor();
  await page.getByTestId('photo_upload_back').click();

  await pickFromGallery(page);
  const refuse = { error_detail_message: 'Bu fotoğraf çok karanlık.' };
  await backend.rule({ method: 'POST', path: 'me/photos', refuse });
  await page.getByTestId('photo_upload_send').click();
  await page.getByRole('button', { name: 'Tamam' }).click();
  // The server's own sentence is kept on the card, so it can still be read after the dialog is
  // gone.
  await page.getByTestId('photo_upload_failed').getByText('Bu fotoğraf çok karanlık.').waitFor();
  await page.getByTestId('photo_upload_try_again').click();
  // Trying again leads back to the choice of a source, as the same photo would only be refused
  // again.
  await gallery.waitFor();
});

road('a photo in a chat is seen by the other, until it is deleted', async ({ backend, open }) => {
  const chatWith = async (member: number, name: string) => {
    const page = await open({ member, path: '/messages' });
    await conversation(page, name).click();
    await page.getByTestId('chat_screen_header_user_button').waitFor();
    return page;
  };
  const elif = await chatWith(1001, 'Mehmet');
  // Both pages stay open side by side, so what one member does has to reach the other without a
  // reload.
  const mehmet = await chatWith(1002, 'Elif');
  await elif.getByTestId('chat_screen_footer_photo_button').click();
  // Fewer than in the profile, whose card offers at least the gallery, Facebook and Instagram.
  assert.equal(await elif.getByTestId(/^photo_upload_source_/).count(), 2);
  await pickFromGallery(elif);
  await elif.getByTestId('photo_upload_send').click();
  await elif.getByTestId('chat_message_photo').waitFor();
  await mehmet.getByTestId('chat_message_photo').locator('img').waitFor();
  const url = await mehmet.getByTestId('chat_message_photo').locator('img').getAttribute('src');
  // It keeps its shape.
  assert.deepEqual(await sizeOf(mehmet, url ?? ''), [1600, 1200]);
  const [upload] = await backend.log(/POST \S*me\/conversations\/1002\/photos/);
  // The address has to carry a code that isn't empty: the pattern wants at least one character
  // before the next parameter.
  assert.match(upload?.url ?? '', /auth_code=[^&]+/);

  // Deleting asks first. After the yes the photo has to go from both pages, also from Mehmet's,
  // where nothing was pressed.
  await elif.getByTestId('chat_message_delete_photo').click();
  await elif.getByRole('button', { name: 'Evet' }).click();
  for (const page of [elif, mehmet])
    await page.getByTestId('chat_message_photo').waitFor({ state: 'detached' });
});

road('albums that come too late leave the menu alone', async ({ backend, open }) => {
  const page = await open({ member: 1001 });
  await openOwnPhotos(page);
  await page.getByTestId('photo_add_button_4').click();
  const facebook = page.getByTestId('photo_upload_source_facebook');
  await facebook.click();
  // Connecting is needed once; the later visits to Facebook in this scenario lead straight to the
  // albums.
  await page.getByTestId('photo_upload_connect').click();
  await page.getByTestId('photo_upload_tile_1').click();
  await page.getByRole('heading', { name: 'Yaz tatili' }).waitFor();
  // Two steps back: from the photos of the album to the albums, and from there to the menu of
  // sources.
  await page.getByTestId('photo_upload_back').click();
  await page.getByTestId('photo_upload_back').click();

  await backend.rule({ method: 'GET', path: 'social_network/facebook/albums', delay_ms: 700 });
  const late = page.waitForResponse(/facebook\/albums/);
  await facebook.click();
  // Leaves while the albums are still 700 ms away, so that their answer meets the menu.
  await page.getByTestId('photo_upload_back').click();
  await (await late).finished();
  // The response being complete doesn't mean that the page has dealt with it. A timer in the page
  // gives it a turn to do so; checked earlier, the menu would look untouched in any case.
  await page.evaluate(() => new Promise((resolve) => setTimeout(resolve)));
  assert.ok(await facebook.isVisible());

  await backend.rule({ method: 'GET', path: 'social_network/facebook/albums', empty: true });
  await facebook.click();
  await page.getByTestId('photo_upload_empty').waitFor();
  await page.getByTestId('photo_upload_back').click();
  // The empty answer isn't kept: opened again, Facebook shows its albums, of which the first is
  // taken.
  await facebook.click();
  await page.getByTestId('photo_upload_tile_0').click();
  await page.getByTestId('photo_upload_tile_2').click();
  await page.getByTestId('photo_upload_send').click();
  await page.getByTestId('photo_add_button_4').locator('img').waitFor();
  // A photo from Facebook is sent as an address to a path of its own, not as a file, and names
  // where it comes from.
  const [sent] = await backend.log(/POST \S*me\/photos\/url/);
  assert.match(sent?.body ?? '', /"picture_source":"facebook"/);
});

road('Instagram is connected on a trip through the browser', async ({ backend, open }) => {
  // The first link fails to open, which has to be said; the later ones open.
  const control = { answers: { 'links.open': [false] } };
  const page = await open({ member: 1001, control });
  await openOwnPhotos(page);
  await page.getByTestId('photo_add_button_4').click();
  await page.getByTestId('photo_upload_source_instagram').click();
  const connect = page.getByTestId('photo_upload_connect');
  await connect.click();
  await page.getByText('Instagram sayfası açılamadı').waitFor();
  await page.getByRole('button', { name: 'Tamam' }).click();

  // Back without having connected anything.
  const opened = async () => (await askedOutside(page, 'links.open')).flat();
  const leave = async (times: number) => {
    await connect.click();
    // The count includes the attempt that failed, so the two trips are numbers 2 and 3. Hiding the
    // page before the link was asked for would not be a trip at all.
    await eventually(opened, ({ length }) => length === times);
    await page.keyboard.press('Escape');
    await turnApp(page, 'hidden');
  };
  await leave(2);
  // Nobody has visited the address, so on the return the app finds no connection and says so.
  await turnApp(page, 'visible');
  await page.getByText('Instagram bağlantısı doğrulanamadı.').waitFor();
  await page.getByTestId('photo_upload_try_again').click();

  await leave(3);
  // Plays the visit in the browser: fetching the address that was opened last is what makes the
  // connection on the server.
  await fetch(String((await opened()).at(-1)));
  // The log is measured before the return, so that slicing it there leaves the calls that the
  // return causes.
  const { length } = await backend.log();
  await turnApp(page, 'visible');
  await page.getByTestId('photo_upload_tile_0').waitFor();
  const calls = (await backend.log())
    .slice(length)
    .map(({ url }) => /(me\/settings|\/session|instagram\/photos)/.exec(url)?.[0])
    .filter(Boolean);
  // Calls that match none of the three give undefined and are filtered out. What remains is
  // compared with its order: the settings first, then the session, and the photos last, with none
  // of them repeated.
  assert.deepEqual(calls, ['me/settings', '/session', 'instagram/photos']);
});

road('Instagram is connected from the account page, too', async ({ open }) => {
  const page = await open({ member: 1001 });
  const params = { screen: 'AccountSocialMedia' };
  await openRoute(page, 'App', { screen: 'Account', params });
  await page.getByTestId('account_instagram_connect').click();
  const opened = () => askedOutside(page, 'links.open');
  const [address] = await eventually(opened, ({ length }) => length === 1);
  await turnApp(page, 'hidden');
  // String gives the plain address even if the entry is a list with that one argument.
  await fetch(String(address));
  await turnApp(page, 'visible');
  await page.getByRole('button', { name: 'Tamam' }).click();
  await page.getByTestId('account_instagram_linked').waitFor();
});

/**
 * A profile as the server would answer it, with its pictures in the order of the given ids, which
 * is the order of the tiles.
 */
const scripted = (ids: number[]) => ({
  status: 200,
  body: {
    result_code: 1,
    data: {
      header: { name: 'Elif', percent_fill_profile: 40 },
      pictures: ids.map((picture_id) => ({
        picture_id,
        approval_status_text: 'approved',
        // Lost on a bad line, and asked for again and again: it is carried all the same.
        flex_xlarge: `/pictures/780/${picture_id}.svg`,
      })),
    },
    items: [],
  },
});

type Point = { x: number; y: number };

/** Elif's five photos, and a finger that carries them. */
async function openMosaic({ backend, open }: Walk, height: number) {
  // Tile 0 holds 11, tile 1 holds 12 and so on, so an order that is sent tells which tile went
  // where. The rule has to stand before the page opens and reads the profile.
  const reply = scripted([11, 12, 13, 14, 15]);
  await backend.rule({ method: 'GET', path: 'me', times: 0, reply });
  const page = await open({ member: 1001, height });
  await openOwnPhotos(page);
  // Playwright's own touchscreen only taps. A finger that holds and moves needs touch events
  // through a devtools session, which exists in Chromium alone.
  const devtools = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: object[]) =>
    devtools.send('Input.dispatchTouchEvent', { type, touchPoints } as never);
  /** A point of a tile, from its left upper corner, in parts of its size. */
  const pointOf = async (slot: number, across = 0.5, down = 0.5) => {
    // The box is measured from the window, so a point is only good until the page scrolls.
    const box = await page.getByTestId(`photo_add_button_${slot}`).boundingBox();
    assert.ok(box);
    // A tile that starts at 100 and is 200 wide gives 294 for an across of 0.97, close to its
    // right edge.
    return { x: box.x + box.width * across, y: box.y + box.height * down };
  };
  /** Without `isLifted` the finger moves at once. */
  const drag = async (from: Point, to: Point, isLifted = true) => {
    await touch('touchStart', from);
    const deleteButton = page.getByTestId('photo_delete_button_0');
    // While photos are being carried the delete buttons are gone. Moving before that would count
    // as scrolling.
    if (isLifted) await deleteButton.waitFor({ state: 'detached' });
    // Eight even steps, the last exactly on the target: from 100 to 180 the finger passes 110, 120
    // and so on up to 180.
    for (let step = 1; step <= 8; step += 1) {
      const part = (start: number, end: number) => start + ((end - start) * step) / 8;
      await touch('touchMove', { x: part(from.x, to.x), y: part(from.y, to.y) });
    }
    await touch('touchEnd');
    // The button is back once nothing is carried any more; without this wait the next drag could
    // begin in the middle of the last one.
    await deleteButton.waitFor();
  };
  /** The orders that the server was sent. */
  const saved = async () =>
    (await backend.log(/PUT \S*picture_arrangement/)).map(({ body }) => body);
  return { page, pointOf, drag, saved };
}

road('photos are put in order by dragging, and by nothing less', async (walk) => {
  const { page, pointOf, drag, saved } = await openMosaic(walk, 480);
  const scrolled = () =>
    page.getByTestId('profile_edit_scroll_area').evaluate(({ scrollTop }) => scrollTop);

  // Dragged at once, the page scrolls.
  const second = await pointOf(1);
  // The finger goes up by 150 without holding first, which moves the page down and must not lift
  // the photo.
  await drag(second, { ...second, y: second.y - 150 }, false);
  await eventually(scrolled, (top) => top > 50);
  // Where all the photos can be reached; a finger on a page that still moves would only stop it.
  await eventually(
    () =>
      page.getByTestId('profile_edit_scroll_area').evaluate((area) => {
        // Sets the place and gives back the one found before. The wait ends only when an earlier
        // round's 60 is still there, which shows that the page has stopped moving by itself.
        const before = area.scrollTop;
        area.scrollTop = 60;
        return before;
      }),
    (before) => before === 60,
  );

  const held = await pointOf(1);
  // Lifted, but let go 3 pixels further, still over its own tile: no order may be sent for this.
  // The check below would find it as an extra entry.
  await drag(held, { x: held.x + 3, y: held.y - 3 });
  const top = await scrolled();
  await drag(await pointOf(1), await pointOf(3));
  // Photo 12 leaves tile 1, 13 and 14 each move up by one, and 12 lands on tile 3.
  assert.deepEqual(await eventually(saved, ({ length }) => length > 0), [
    '{"picture_ids_json":"[11,13,14,12,15,-1]"}',
  ]);
  // Carrying a photo must not scroll the page beneath it.
  assert.equal(await scrolled(), top);
  await page.getByTestId('profile_edit_photos_saving').waitFor({ state: 'detached' });

  // A short press opens the photo.
  const third = await pointOf(2);
  await page.touchscreen.tap(third.x, third.y);
  await page.getByTestId('photo_edit_make_profile_photo').waitFor();
});

// The place where the finger holds the tile must make no difference, even close to an edge, where
// the middle of the photo is far from the finger.
for (const [where, across, down] of [
  ['in the middle', 0.5, 0.5],
  ['at the right edge', 0.97, 0.4],
  ['at the lower edge', 0.4, 0.97],
] as const) {
  road(`the main photo goes where the finger carries it, held ${where}`, async (walk) => {
    const { page, pointOf, drag, saved } = await openMosaic(walk, 740);
    // All the targets have to be in the window before the points are taken.
    await page.getByTestId('photo_add_button_4').scrollIntoViewIfNeeded();
    const held = await pointOf(0, across, down);
    await drag(held, { x: held.x + 3, y: held.y + 3 });
    // Each round starts from 11,12,13,14,15 again, as the scripted profile keeps answering with
    // the first order. So it is 11 that is carried each time, to tile 1, then 2, then 3, and the
    // second order is 12,13,11,14.
    for (const [index, order] of ['12,11,13,14', '12,13,11,14', '12,13,14,11'].entries()) {
      await drag(held, await pointOf(index + 1));
      const sent = await eventually(saved, ({ length }) => length > index);
      assert.equal(sent[index], `{"picture_ids_json":"[${order},15,-1]"}`);
      // The next drag has to wait until the save is done, or it would start from an order that is
      // about to change.
      await page.getByTestId('profile_edit_photos_saving').waitFor({ state: 'detached' });
    }
    // Three orders for three real moves; the one of 3 pixels at the start sent nothing.
    assert.equal((await saved()).length, 3);
  });
}

road('three photos go up in one run, and the summary counts the one that failed', async (walk) => {
  const { backend } = walk;
  const page = await walk.open({ member: 1001 });
  const isRegistration = true;
  await openRoute(page, 'App', { screen: 'PhotoUpload', params: { isRegistration } });
  const photo = await realPhoto(page);
  const chooser = page.waitForEvent('filechooser');
  await page.getByTestId('news_feed_status_share_select_photo_009').click();
  // Two files in one choice, with the same content; the second is a JPEG under the name of a PNG.
  await (await chooser).setFiles([photo, { ...photo, name: 'kedi.png' }]);
  // They are read first, and stand in the order in which they come.
  await page.getByTestId('photo_upload_remove_1').waitFor();
  await page.getByTestId('photo_upload_from_instagram').click();
  await page.getByTestId('photo_panel_allow').click();
  await eventually(
    () => askedOutside(page, 'links.open'),
    ({ length }) => length === 1,
  );
  await turnApp(page, 'hidden');
  await fetch(String((await askedOutside(page, 'links.open')).flat()[0]));
  await turnApp(page, 'visible');
  await page.getByTestId('photo_panel_photo_1').click();
  // The photo marked before has to stay marked when more are loaded: the button further down
  // counts 3, two from the device and this one.
  await page.getByTestId('photo_panel_more').click();
  await page.getByTestId('photo_panel_photo_7').waitFor();
  await page.getByTestId('photo_panel_add').click();

  const refuse = { error_detail_message: 'Bu fotoğraf çok karanlık.' };
  await backend.rule({ method: 'POST', path: 'me/photos', delay_ms: 300 });
  // One refused photo must not stop the run, which still makes three uploads.
  await backend.rule({ method: 'POST', path: 'me/photos', refuse });
  // The delay keeps the run going during the second click, which must not start another.
  await page.getByText('Fotoğrafları Yükle (3)').dblclick();
  await page.getByText('Bu fotoğraf çok karanlık.').waitFor();
  await page.getByRole('button', { name: 'Tamam' }).click();
  await page.getByText('Yükleme tamamlandı. (1 fotoğraf yüklenemedi)').waitFor();
  const uploads = await backend.log(/POST \S*me\/photos/);
  // One entry for each photo, in the order in which they stood. The second got an ending that fits
  // its content, and the one from Instagram has no file, hence undefined.
  assert.deepEqual(
    uploads.map(({ files }) => files[0]?.filename),
    ['ada.jpg', 'kedi.jpg', undefined],
  );

  await page.getByTestId('photo_upload_finish').click();
  await page.getByTestId('fraud_warning_acknowledge').click();
  // The acknowledgement has to reach the server, and only once.
  await eventually(
    () => backend.log(/fraud_warning_log/),
    ({ length }) => length === 1,
  );
});
