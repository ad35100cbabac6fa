/*
 * Follows one new member through the API: registration questions, photo and address approval,
 * visits, a match and a conversation with a reply. The backend runs at a raised pace and acts by
 * itself, so the test polls with until wherever something has to happen first. The steps build on
 * each other: the token from the sign-up serves nearly all calls, and the live channel is opened
 * before the photo is sent.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { setTimeout as wait } from 'node:timers/promises';
import type {
  AccountAnswer,
  ConversationRow,
  LikeItem,
  LoginAnswer,
  MemberListItem,
  NextQuestionAnswer,
  NotificationItem,
  OwnProfile,
  ProfileUpdateAnswer,
  QuestionRecord,
  SessionAnswer,
  SignUpAnswer,
  Thread,
  ThreadMessage,
} from '../../src/api/records';
import { photoForm, testBackend } from './client';

/** In this backend things happen by themselves, only faster than in life. */
const { call, listen } = testBackend({ pace: 100 });

/** Asks again until there is an answer. */
async function until<Value>(ask: () => Promise<Value | undefined>): Promise<Value> {
  // Only undefined means "not yet"; false or null would end the wait as an answer, which is why
  // callers turn a false result into undefined. It asks every 50 ms and fails after 20 seconds,
  // printing the source of the question.
  const end = Date.now() + 20_000;
  for (;;) {
    const value = await ask();
    if (value !== undefined) return value;
    assert.ok(Date.now() < end, `Still waiting: ${ask}`);
    await wait(50);
  }
}

test('a new member gets from the sign-up to the first conversation, and nobody steers', async () => {
  const email = 'yeni@example.test';
  // The first locale decides the language: 'de-DE' leads to 'german', which is checked after the
  // login.
  const { data } = await call<SignUpAnswer>('POST', 'register', {
    email,
    gender: 1,
    locales: '["de-DE","en"]',
  });
  const ask = <Data = Record<string, unknown>, Item = unknown>(
    method: string,
    path: string,
    body?: unknown,
  ) => call<Data, Item>(method, path, body, data.jwt);

  // The order of the keys matters, as it is compared with the order in which the backend asks.
  // Months count from zero, so birthday_month 0 is January.
  const answers: Record<string, object> = {
    password: { password: 'gizli-sifre', agreetoterms: 1 },
    name: { name: 'Yeni' },
    gender: { gender: 1 },
    birthday_day: { birthday_day: 5, birthday_month: 0, birthday_year: 1990 },
    district_id: { district_id: 3401 },
    maritalstatus: { maritalstatus: 1 },
    havechildren: { havechildren: 1 },
    occupation_id: { occupation_id: 9999, occupation_detail: 'Çömlekçi' },
    income: { income: 3, income_hidden: 1 },
    hobbies: { hobbies: [1, 2] },
    aboutyourself: { aboutyourself: 'Merhaba!' },
  };
  const put = (profile_parameters: object) =>
    ask<ProfileUpdateAnswer>('PUT', 'me', { profile_parameters });
  const first = await ask<NextQuestionAnswer>('GET', 'questions/registration/first');
  let question: QuestionRecord | undefined = first.data.next_question;
  const asked: string[] = [];
  // Each accepted answer brings the next question, until there is none. A question without a
  // prepared answer sends an empty update, and the name in the failing comparison or message tells
  // which one it was.
  while (question) {
    asked.push(question.field_name);
    const answer = await put(answers[question.field_name] ?? {});
    assert.equal(answer.result_code, 1, answer.error_detail_message);
    question = answer.data.next_question;
    // The hint to upload a picture must come with the last answer and not before.
    assert.equal(answer.data.move_to_picture_upload === true, question === undefined);
  }
  assert.deepEqual(asked, Object.keys(answers));
  const login = await call<LoginAnswer>('POST', 'login', { email, password: 'gizli-sifre' });
  const { profile, user_state } = login.data.session.session;
  assert.deepEqual([profile.name, user_state.language], ['Yeni', 'german']);
  // Born on the first of January of the current year, hence not even one year old, whatever the
  // day of the test.
  const tooYoung = { birthday_day: 1, birthday_month: 0, birthday_year: new Date().getFullYear() };
  assert.equal((await put(tooYoung)).result_code, 0);

  // The service has written, and knows whom to suggest.
  const inbox = async () => (await ask<unknown, ConversationRow>('GET', 'me/conversations')).items;
  // The last row of the inbox is the conversation with member 1, holding one unread message.
  const welcome = (await inbox()).at(-1);
  assert.deepEqual([welcome?.receiver_user.user_id, welcome?.unread_message_count], [1, 1]);
  assert.ok((await ask<unknown, MemberListItem>('GET', 'search/matches')).items.length > 5);

  const { session } = (await ask<SessionAnswer>('GET', 'session')).data;
  const line = await listen(session.user_state.pusher_channel);
  await ask('POST', 'me/photos', photoForm());
  await ask('POST', 'email_approval');
  await until(async () => {
    const [picture] = (await ask<OwnProfile>('GET', 'me')).data.pictures;
    return picture?.approval_status_text === 'approved' || undefined;
  });
  await until(
    async () => (await ask<AccountAnswer>('GET', 'me/account')).data.email_verify || undefined,
  );

  // Gives undefined while no notice of the kind exists, so that until can wait for it. The match
  // notice further down is asked for just once, because it has to be there as soon as the swipe is
  // answered.
  const notices = async (kind: string) => {
    const { items } = await ask<unknown, NotificationItem>('GET', 'me/notifications');
    return items.find(({ notification_type }) => notification_type === kind);
  };
  await until(() => notices('ntf_new_visit'));
  const admirer = await until(
    async () => (await ask<unknown, LikeItem>('GET', 'swipe/received')).items[0],
  );
  const { swipe_pointer } = admirer.pointers;
  // The admirer has already liked this member, so a swipe to the right makes the match at once.
  assert.equal((await ask('POST', 'swipe/right', { swipe_pointer })).data.is_match, true);
  assert.ok(await notices('ntf_new_swipe_match'));

  // Member 1 already wrote at the sign-up, so only a row from somebody else counts here.
  const letter = await until(async () =>
    (await inbox()).find(({ receiver_user }) => receiver_user.user_id !== 1),
  );
  const path = `me/conversations/${letter.receiver_user.user_id}`;
  const thread = await ask<Thread, ThreadMessage>('GET', path);
  // Starts listening before the message is sent; bound afterwards, it could miss the typing event.
  const typing = line.next('wsm_user_is_typing');
  await ask('POST', path, { message_text: 'Merhaba! Siz nasılsınız?', ...thread.data.pointers });
  assert.equal((await typing).typing_user_id, letter.receiver_user.user_id);
  // One more message than before is our own, so it takes two more to include a reply: with one in
  // the thread at first, it waits for three.
  const messages = await until(async () => {
    const { items } = await ask<unknown, ThreadMessage>('GET', path);
    return items.length > thread.items.length + 1 ? items : undefined;
  });
  const [own, reply] = messages.slice(thread.items.length);
  // The other member has opened the conversation before replying, so our message is no longer
  // unread.
  assert.equal(own?.is_unread, false);
  assert.equal(reply?.sender_info.user_id, letter.receiver_user.user_id);
  line.close();
});
