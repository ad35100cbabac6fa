/*
 * Tests quoting: a member touches something on a profile, writes a message in a sheet, and the
 * message goes out with a quote of the thing touched. One walk sends each kind of quote and
 * compares what both members see with the request that was made. The other refuses and delays the
 * request to see that a text is sent once and isn't lost. Sending from an open sheet leads to the
 * chat, so a walk goes back before it touches the next thing.
 */
import assert from 'node:assert/strict';
import type { Locator, Page } from 'playwright-core';
import { composer, conversation, inProfile, message } from './hands';
import { eventually, road, type Steering } from './harness';

const input = (page: Page) => page.getByTestId('quoting_modal_text_input');
const sendButton = (page: Page) => page.getByTestId('quoting_modal_send_button');
const posts = (backend: Steering) => backend.log(/POST \S*me\/conversations\/1002$/);

/** Where Elif sees Mehmet's profile. */
async function profileOfMehmet(backend: Steering) {
  // The pointer comes from the conversation as Elif gets it, since it is a link from her to Mehmet
  // that is needed.
  const elif = await backend.as(1001);
  type Thread = { data: { pointers: { get_profile_pointer: string } } };
  const { data } = await elif<Thread>('GET', 'me/conversations/1002');
  return `/user/1002/${encodeURIComponent(data.pointers.get_profile_pointer)}`;
}

const fields = [
  'quoteVersion',
  'quoteType',
  'avatarUrl',
  'quotedImageUrl',
  'quotedText',
  'quotedTitleKeyword',
  'quotedIconKeyword',
  'quotedIconBackgroundColors',
];

road('what touches a member in a profile goes with the message', async ({ backend, open }) => {
  const path = await profileOfMehmet(backend);
  const elif = await open({ member: 1001, path });
  const mehmet = await open({ member: 1002, path: '/messages' });
  await conversation(mehmet, 'Elif').click();
  await mehmet.getByTestId('chat_screen_header_user_button').waitFor();

  // The keys are the expected values of quoteType and also become the message texts, so every
  // message can be found by its own text on both pages.
  const items: Record<string, Locator> = {
    profileImage: inProfile(elif).getByTestId(/^profile_inline_photo_\d_like_button$/),
    profileText: inProfile(elif).getByTestId('profile_big_text_area_aboutyourself_like_button'),
    profileTextArea: inProfile(elif).getByTestId(/^profile_text_question_.*_like_button$/),
    profileGeneralInformation: inProfile(elif).getByText(/^\d+ cm$/),
    profileHobbies: inProfile(elif).getByTestId(/^profile_hobbies_hobby_/),
    profileCharacter: inProfile(elif).getByTestId(/^profile_character_features_life_types_/),
    profileLife: inProfile(elif).getByTestId(/^profile_defines_you_character_general_/),
  };
  for (const [type, item] of Object.entries(items)) {
    await item.first().click();
    await input(elif).fill(`${type}!`);
    await sendButton(elif).click();
    const sent = message(elif, `${type}!`).getByTestId('chat_message_quote');
    await sent.waitFor();
    const received = message(mehmet, `${type}!`).getByTestId('chat_message_quote');
    await received.waitFor();
    // Mehmet's page has been open all the while. The quote must arrive there without a reload and
    // read the same as on the sender's side.
    assert.equal(await received.innerText(), await sent.innerText());

    // The newest request belongs to this round. Without one, parsing the empty text throws and the
    // walk fails.
    const { quote, message_text } = JSON.parse((await posts(backend)).at(-1)?.body ?? '');
    assert.equal(message_text, `${type}!`);
    const record = JSON.parse(quote);
    // The quote is itself a piece of JSON inside the body. Writing it out again must give the same
    // characters, so extra spaces would fail.
    assert.equal(quote, JSON.stringify(record));
    // This compares the order of the fields too, and finds one that is missing or too many.
    assert.deepEqual(Object.keys(record), fields);
    assert.equal(record.quoteType, type);
    // A quote shows either a picture or a text. Where there is no picture, the text must be
    // visible in the chat.
    assert.ok(record.quotedImageUrl || (await sent.innerText()).includes(record.quotedText));
    await elif.goBack();
  }
});

road('a first message goes once, also when it is pressed again', async ({ backend, open }) => {
  const path = await profileOfMehmet(backend);
  const page = await open({ member: 1001, path });
  const heart = inProfile(page).getByTestId('profile_big_text_area_aboutyourself_like_button');
  const write = async (text: string) => {
    await heart.click();
    await input(page).fill(text);
  };
  const post = { method: 'POST', path: 'me/conversations/1002' };

  await backend.rule({ ...post, refuse: { error_detail_message: 'Şu an olmuyor.' } });
  await write('Merhaba');
  await sendButton(page).click();
  const alert = page.getByRole('alertdialog');
  await alert.getByText('Şu an olmuyor.').waitFor();
  await alert.getByRole('button').click();
  assert.equal(await input(page).inputValue(), 'Merhaba');
  // The answer takes 600 ms, so the second click of the double click falls into the time when the
  // first is still on its way.
  await backend.rule({ ...post, delay_ms: 600 });
  await sendButton(page).dblclick();
  await message(page, 'Merhaba').getByTestId('chat_message_quote').waitFor();
  // One request was refused and one went through. A second one from the double click would make
  // three.
  assert.equal((await posts(backend)).length, 2);
  assert.equal(await composer(page).inputValue(), '');

  // The sheet is closed while the message is on its way.
  await page.goBack();
  await backend.rule({ ...post, delay_ms: 1_500 });
  await write('Yolda');
  await sendButton(page).click();
  await page.getByTestId('quoting_modal_close_button').click();
  await input(page).waitFor({ state: 'detached' });
  const elif = await backend.as(1001);
  const texts = async () =>
    (await elif('GET', 'me/conversations/1002')).items.map((item) => item.message_text);
  // With the sheet closed, the page has nothing to show for it, so the backend is asked until the
  // message is there.
  await eventually(texts, (all) => all.includes('Yolda'));

  await backend.rule({ ...post, delay_ms: 1_500, refuse: { error_detail_message: 'Olmadı.' } });
  await write('Kaybolmasın');
  await sendButton(page).click();
  await page.getByTestId('quoting_modal_close_button').click();
  await alert.getByText('Olmadı.').waitFor();
  // The sheet is gone when the refusal comes, so the alert has to name the member whom the message
  // was for.
  await alert.getByText('Mehmet').waitFor();
  await alert.getByRole('button').click();
  // No chat has opened by itself.
  await page.getByTestId('profile_message_button').click();
  // Waiting for the earlier message makes sure that the chat is loaded. The refused text must then
  // be in the composer, ready to be sent again.
  await message(page, 'Yolda').waitFor();
  assert.equal(await composer(page).inputValue(), 'Kaybolmasın');
});
