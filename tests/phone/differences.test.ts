/*
 * Checks behaviour that depends on the platform or on what a phone has kept: push tokens, followed
 * pushes, alerts, photo cropping, tracking and logout. Most cases prepare a phone through its
 * options, with kept storage, replaced native functions or a push, and then read back what the
 * native modules or the network were asked. Passing the same kept object to a later start makes
 * that phone continue with the data of the earlier one.
 */
import assert from 'node:assert/strict';
import type { Phone } from './phone';
import { isAt, isInside, logIn, open, walk } from './walk';

/**
 * Makes a native function that rejects with a new error at each call; the app can tell the reason
 * by its code alone, since the message is empty.
 */
const failing = (code: string) => async () => Promise.reject(Object.assign(new Error(), { code }));

/** What a native function is asked, as soon as it is. */
const asked = <Given>(phone: Phone, name: string) =>
  phone.screen.until(name, () => phone.asked(name)[0] as Given | undefined);

walk('the server learns the token of the phone that a backup has come to', async ({ start }) => {
  const tells = ({ screen, network }: Phone, token: string) =>
    screen.until(`the server that is told ${token}`, () =>
      network.requests.some(
        ({ url, body }) => url.endsWith('/notification_permission') && body.includes(token),
      ),
    );
  // Both phones get this same object, so the second one finds the storage and keychain of the
  // first, as after a backup.
  const kept = { storage: new Map(), secure: new Map(), mayNotify: true };
  const old = start({ hasKeys: true, kept });
  await logIn(old, 1001);
  await tells(old, 'push-token');
  old.end();
  // Takes the place of the shared answer 'push-token', so that the new phone differs from the old
  // one in its token alone.
  const deeds = { ExpoPushTokenManager: { getDevicePushTokenAsync: async () => 'token-of-new' } };
  await tells(start({ hasKeys: true, kept, deeds }), 'token-of-new');
});

walk(
  'a push that was followed is not followed again when Android hands it over once more',
  async ({ backend, start }) => {
    const first = start();
    const { kept } = first;
    await logIn(first, 1001);
    first.end();
    // Both later starts receive this push with the same message id, which is how Android's
    // repeated delivery looks to the app.
    const push = { type: 'ntf_new_message', user_id: '1002', 'google.message_id': '0:17' };
    const second = start({ kept, push });
    await isAt(second, 'Chat');
    await second.screen.sees('Tabii, ben de rahat ederim.');
    second.end();

    const chats = () => backend.log(/GET \S*conversations\/1002/);
    // The second phone has already loaded the conversation, so the count is compared with this one
    // and not with zero.
    const { length } = await chats();
    const third = start({ kept, push });
    await isInside(third);
    // Until the app has read its note about the followed push, the absence of a chat would only
    // mean that it is too early.
    await third.screen.until('a look at what was followed', () =>
      JSON.stringify(third.asked('RNCAsyncStorage.multiGet')).includes('followedPush'),
    );
    await open(third, 'Notifications');
    await isAt(third, 'Notifications');
    assert.equal((await chats()).length, length);
  },
  ['android'],
);

walk(
  "in Android's split screen the wait for Instagram ends when the app is touched again",
  async ({ start }) => {
    const phone = start();
    const { screen } = phone;
    await logIn(phone, 1001);
    await open(phone, 'ProfileEdit');
    await screen.press('photo_add_button_4', 'photo_upload_source_instagram');
    await screen.press('photo_upload_connect');
    await asked(phone, 'IntentAndroid.openURL');
    // In split screen the app loses and regains focus without going to the background, so no
    // change of the app's state is sent here.
    phone.emit('appStateFocusChange', false);
    phone.emit('appStateFocusChange', true);
    await screen.sees('Instagram bağlantısı doğrulanamadı.');
  },
  ['android'],
);

walk('an alert waits until the one before it is answered', async ({ backend, start }) => {
  const { screen } = start({ hasKeys: true });
  const isBusy = () =>
    screen
      .all()
      .some(
        ({ props }) =>
          props.testID === 'login_login_button' &&
          (props.accessibilityState as { busy?: boolean })?.busy,
      );
  await screen.press('landing_navigate_to_login');
  await screen.type('login_mail_address_input', 'm1001@example.test');
  await screen.type('login_password_input', 'yanlis');
  // The question about notifications comes after four seconds.
  await backend.rule({ method: 'POST', path: 'login', delay_ms: 5_000 });
  await screen.press('login_login_button');
  // The button is also idle before the login starts. Waiting for the refusal alone could succeed
  // at once, so the busy state has to be seen first.
  await screen.until('the login that is sent', isBusy);
  await screen.until('the login that is refused', () => !isBusy());
  // The question came up first and is answered first; the refusal's 'Tamam' can be pressed only
  // after that.
  await screen.answer('Daha Sonra');
  await screen.answer('Tamam');
});

walk('the picture of the report has the same size on every phone', async ({ platform, start }) => {
  const phone = start();
  await logIn(phone, 1001);
  await open(phone, 'PersonalityReport', { screen: 'PersonalityReportShare' });
  type Shot = [view: unknown, { width: number; height: number }];
  const [, { width, height }] = await asked<Shot>(phone, 'RNViewShot.captureRef');
  // Android counts in pixels, an iPhone in units of three.
  const unit = platform === 'ios' ? 3 : 1;
  // On an iPhone 360 by 640 units times 3 give 1080 by 1920; on Android the numbers must already
  // be these.
  assert.deepEqual([width * unit, height * unit], [1080, 1920]);
});

walk('nobody outside is asked, and no picked photo stays after a logout', async ({ start }) => {
  const phone = start();
  const { screen, platform, network } = phone;
  await logIn(phone, 1001);
  await open(phone, 'Account', { screen: 'AccountMain' });
  await screen.press('generic_tabs_item_logout');
  await screen.answer('Evet');
  await asked(phone, 'RNCImageCropPicker.clean');
  if (platform === 'android')
    assert.deepEqual(
      phone.asked('RNCImageCropPicker.cleanSingle').flat(),
      ['files/Pictures', 'cache/temp'].map(
        (folder) => `/sdcard/Android/data/com.example.velvano/${folder}`,
      ),
    );
  // Live connections are recorded among the requests too, which is why the socket's host belongs
  // to the own ones.
  const hosts = network.requests.map(({ url }) => new URL(url).hostname);
  const own = ['api.example.com', 'ws-eu.pusher.com'];
  assert.deepEqual(
    hosts.filter((host) => !own.includes(host)),
    [],
  );
});

walk(
  'who has refused tracking hears why Facebook lets nobody in',
  async ({ start }) => {
    // False is an answer already given, unlike undefined, so a later request for permission leaves
    // it as it is.
    const kept = { storage: new Map(), secure: new Map(), mayTrack: false };
    const { screen } = start({ hasKeys: true, kept });
    await screen.press('landing_navigate_to_login', 'login_login_with_facebook_button');
    await screen.sees('izin vermediğiniz için Facebook bize erişim vermiyor');
  },
  ['ios'],
);

walk('the cropping page speaks Turkish, and can be left', async ({ platform, start }) => {
  const leave = failing('E_PICKER_CANCELLED');
  const phone = start({
    deeds: {
      RNCImageCropPicker: {
        // On an iPhone the camera's own cropping page answers nothing when it is left.
        openCamera: async ({ cropping }: { cropping?: boolean }) => {
          // Android crops within the camera call, so leaving happens here. An iPhone that is asked
          // to crop here would wait forever; without cropping it gets its photo and leaves in
          // openCropper instead.
          if (platform === 'android') return leave();
          return cropping ? new Promise(() => {}) : { path: '/taken.jpg', mime: 'image/jpeg' };
        },
        openCropper: leave,
      },
    },
  });
  const { screen } = phone;
  await logIn(phone, 1001);
  await open(phone, 'Chat', { userId: 1002 });
  await screen.sees('Tabii, ben de rahat ederim.');
  await screen.press('chat_screen_footer_photo_button', 'photo_upload_source_camera');
  const page = platform === 'ios' ? 'openCropper' : 'openCamera';
  const [options] = await asked<[Record<string, string>]>(phone, `RNCImageCropPicker.${page}`);
  assert.equal(options.cropperChooseText, 'Seç');
  // The card with the sources must have survived the cancelled cropping, or there would be nothing
  // to press.
  await screen.press('photo_upload_source_gallery');
  await screen.until('the photo', () => screen.has('photo_upload_send'));
});
