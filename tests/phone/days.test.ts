import { logIn, open, walk } from './walk';

walk('a message over the live channel', async ({ backend, start }) => {
  const phone = start();
  const { screen } = phone;
  await logIn(phone, 1001);
  await open(phone, 'Chat', { userId: 1002 });
  await screen.sees('Tabii, ben de rahat ederim.');
  await screen.type('chat_screen_footer_text_input', 'Merhaba telefondan');
  await screen.press('chat_screen_footer_send_button');
  await screen.sees('Merhaba telefondan');
  await backend.hears(1001);
  await backend.happen(1001, 'message', { from_user_id: 1002, text: 'Canlı yanıt' });
  await screen.sees('Canlı yanıt');
});
