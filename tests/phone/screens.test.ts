/*
 * Takes one logged-in phone through a table of screens, opening each by the app's own route
 * function and waiting for a mark that belongs to it. The phone is shared by the whole table, so
 * each screen opens over what the rows before it left behind, and the first mark that never comes
 * ends the run. The walk helper runs it once for each platform and then asserts that the phone
 * gathered no failures.
 */
import { logIn, open, walk } from './walk';

/**
 * Several rows share the route Account and differ by the inner screen, so 'AccountMain' reaches
 * the app as { screen: 'Account', params: { screen: 'AccountMain' } }.
 */
const account = (screen: string) => ({ screen });
const complaint = { action: 'ReportUser', content: { userId: 1002 } };
/** Each with something that is there once it is filled. */
const screens: [screen: string, filledWith: string, params?: object][] = [
  ['Home', 'Kaan'],
  ['AccountMenu', 'Üye No: 1001'],
  ['Swipe', 'swipe_card'],
  ['Preferences', 'preferences_distance'],
  ['SwipeMatches', 'swipe_match_harmony'],
  ['SwipeMatchesMutual', 'swipe_match_chat_button'],
  ['Message', 'messages_list_item_0'],
  ['Chat', 'chat_message_other', { userId: 1002 }],
  ['Search', 'listing_item_button'],
  ['Visits', 'Ziyaret Ettiklerim'],
  ['Match', 'Uygun Üyeler'],
  ['Favorite', 'Beni Ekleyenler'],
  ['Wink', 'Göz Kırptıklarım'],
  ['ProfileEdit', 'profile_edit_photos'],
  ['Notifications', 'notification_item'],
  ['DetailedAction', 'user_report_select_reason', complaint],
  ['GiveFeedback', 'feedback_input'],
  ['PersonalityReport', 'report_tags'],
  ['HelpCenter', 'help_gallery_or_camera_access'],
  ['NotInterested', 'listing_approve_button'],
  ['Blocked', 'Batuhan'],
  ['PhotoUpload', 'photo_upload_from_camera'],
  ['Account', 'generic_tabs_item_logout', account('AccountMain')],
  ['Account', 'account_new_password_input', account('AccountChangePassword')],
  ['Account', 'account_email_input', account('AccountChangeEmail')],
  ['Account', 'account_name_input', account('AccountChangeUserName')],
  ['Account', 'account_phone_input', account('AccountChangePhoneNumber')],
  ['Account', 'notification_kind_ntf_new_message', account('AccountNotifications')],
  ['Account', 'account_instagram_connect', account('AccountSocialMedia')],
  ['Account', 'account_delete_button', account('AccountDelete')],
  ['Account', 'account_consent_box', account('AccountLegalInfo')],
];

walk('every screen opens', async ({ start }) => {
  const phone = start();
  await logIn(phone, 1001);
  for (const [name, filledWith, params] of screens) {
    // A row without a third entry passes undefined, which makes open fall back to empty params.
    await open(phone, name, params);
    await phone.screen.shows(filledWith);
  }
  // A profile wants a pointer, which others hand over.
  await open(phone, 'Chat', { userId: 1002 });
  await phone.screen.press('chat_screen_header_user_button');
  await phone.screen.shows('Televizyon alışkanlığı');
});
