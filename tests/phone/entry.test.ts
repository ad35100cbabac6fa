/*
 * Follows the ways into the app: a full sign-up with its questions and first photo, Apple's login
 * on an iPhone, and a password login that is tried again after a silent line. The sign-up depends
 * on the order of its questions, so it waits for the title of a question before answering it.
 */
import assert from 'node:assert/strict';
import { fillLogin, isInside, walk } from './walk';

walk('a stranger signs up, answers every question and adds a photo', async ({ start }) => {
  const { screen, asked } = start();
  const asks = (field: string) =>
    screen.until(`the question ${field}`, () =>
      screen.has(`registration_question_title_area_${field}`),
    );
  const goOn = () => screen.press('registration_next_question_button');
  const answer = (field: string, text: string) =>
    screen.type(`registration_question_text_input_${field}`, text);
  // Picks a row in a sheet and confirms it. Without a row it confirms whatever the sheet offers on
  // opening.
  async function select(field: string, row?: string) {
    await screen.press(field);
    if (row) await screen.press(row);
    await screen.press('Seç');
    // The next sheet has a button of the same name, so a press that came too early could hit the
    // one that is still closing.
    await screen.until('the closed sheet', () => !screen.texts().includes('Seç'));
  }

  await screen.type('landing_mail_address_input', 'yeni@example.test');
  await screen.press('landing_looking_for_gender_male', 'landing_kvkk_checkbox');
  await screen.press('landing_signup_button');
  await asks('password');
  await answer('password', 'gizli-123');
  await screen.press('reg_sub_question_switch_agreetoterms');
  await goOn();
  await asks('name');
  await answer('name', 'Zeynep');
  await goOn();
  await asks('gender');
  await goOn();
  await asks('birthday_day');
  await goOn();
  await asks('district_id');
  await select('registration_question_select_city');
  await select('registration_question_select_district');
  await goOn();
  await asks('maritalstatus');
  // A single choice leads to the next question by itself, so no goOn follows here or after the
  // next answer.
  await screen.press('radio_option_maritalstatus_2');
  await asks('havechildren');
  await screen.press('radio_option_havechildren_1');
  await asks('occupation_id');
  await select('registration_select_occupation_id', 'Öğretmen');
  await goOn();
  await asks('income');
  await select('registration_select_income');
  await goOn();
  await asks('hobbies');
  await screen.press('checkbox_option_hobbies_6');
  await goOn();
  await asks('aboutyourself');
  await answer('aboutyourself', 'Sakin biriyim, kitap okurum.');
  await goOn();

  await screen.press('register_first_photo_add_button', 'photo_upload_source_camera');
  await screen.press('photo_upload_send');
  await screen.sees('Onay Bekliyor');
  assert.equal(asked('RNCImageCropPicker.openCamera').length, 1);
});

walk(
  'an iPhone asks whether it may track, and Apple brings a member in',
  async ({ start }) => {
    const phone = start();
    const { screen } = phone;
    await screen.press('landing_navigate_to_login');
    // Undefined until the question is answered; the phone's own answer then turns it to true.
    await screen.until('the tracking question', () => phone.kept.mayTrack);
    const isApples = ({ name }: { name: string }) => name.includes('AppleAuthentication');
    const button = await screen.until("Apple's button", () => screen.seen().find(isApples));
    // The button is a native view, so it gets the native event itself, in the 'top' form of its
    // onButtonPress.
    screen.fire(button, 'topButtonPress');
    await isInside(phone);
  },
  ['ios'],
);

walk('a login on a silent line ends, and can be tried again', async ({ start }) => {
  const phone = start();
  await fillLogin(phone, 1001);
  // Turned silent only after the form is filled, so that the login request is what goes
  // unanswered. The network shortens a request's timeout to a hundredth, which keeps the wait
  // brief.
  phone.network.turn('silent');
  await phone.screen.press('login_login_button');
  await phone.screen.answer('Tamam');
  phone.network.turn('on');
  await phone.screen.press('login_login_button');
  await isInside(phone);
});
