/*
 * Plays three longer stories through a phone's screens: a chat whose line breaks, Android's back
 * button, and a logout followed by the login of another member. The steps alternate between acting
 * and waiting, because what is pressed next appears only after the step before has taken effect.
 * The test also plays the backend's side, so a message can arrive while the phone has no line.
 */
import assert from 'node:assert/strict';
import { isAt, isInside, logIn, open, routeOf, walk } from './walk';

walk('a conversation goes on over a line that breaks', async ({ backend, start }) => {
  const phone = start();
  const { screen } = phone;
  await logIn(phone, 1001);
  await open(phone, 'Chat', { userId: 1002 });
  await screen.sees('Tabii, ben de rahat ederim.');
  await screen.type('chat_screen_footer_text_input', 'Merhaba telefondan');
  await screen.press('chat_screen_footer_send_button');
  await screen.sees('Merhaba telefondan');
  await backend.hears(1001);
  const answer = (text: string) => backend.happen(1001, 'message', { from_user_id: 1002, text });
  await answer('Canlı yanıt');
  await screen.sees('Canlı yanıt');

  phone.network.turn('off');
  // Nothing live can reach the phone now, so this text shows up only if the app catches up once
  // the line is back.
  await answer('Hat yokken');
  phone.network.turn('on');
  await screen.sees('Hat yokken');

  await screen.press('chat_screen_footer_photo_button', 'photo_upload_source_gallery');
  await screen.press('photo_upload_send');
  await screen.until('the photo', () => screen.has('chat_message_photo'));
  assert.equal((await backend.log(/POST \S*photos/)).length, 1);
  assert.equal(phone.asked('RNCImageCropPicker.openPicker').length, 1);
});

walk(
  "Android's back closes what lies on top, and leaves the app in the end",
  async ({ start }) => {
    const phone = start();
    const { screen } = phone;
    await logIn(phone, 1001);
    await open(phone, 'Chat', { userId: 1002 });
    await screen.sees('Tabii, ben de rahat ederim.');
    await screen.press('chat_screen_footer_photo_button');
    await screen.shows('photo_upload_source_gallery');
    phone.back();
    await screen.until('the closed card', () => !screen.has('photo_upload_source_gallery'));
    // The first back took only the card away; the chat beneath it has to stay.
    assert.equal(routeOf(phone), 'Chat');
    phone.back();
    await isAt(phone, 'Home');
    // From the chat to Home is still a step inside the app. Only the back on Home may raise this
    // to 1.
    assert.equal(phone.leftByBack, 0);
    phone.back();
    await screen.until('the way out', () => phone.leftByBack === 1);
  },
  ['android'],
);

walk('a logout leaves nothing to the next member', async ({ start }) => {
  const phone = start({ hasKeys: true });
  const { screen, kept } = phone;
  await screen.press('landing_navigate_to_login', 'login_login_with_facebook_button');
  await isInside(phone);
  // Without this check the empty keychain further down would prove nothing, as it would also be
  // empty if the login had kept nothing.
  assert.ok(kept.facebook && kept.secure.size > 0);
  await open(phone, 'Account', { screen: 'AccountMain' });
  await screen.press('generic_tabs_item_logout', 'Evet');
  await screen.until('the landing page', () => screen.has('landing_signup_button'));
  await screen.until('an empty keychain', () => kept.secure.size === 0);
  assert.equal(kept.facebook, undefined);
  await logIn(phone, 1002);
  await open(phone, 'AccountMenu');
  await screen.sees('Mehmet');
});
