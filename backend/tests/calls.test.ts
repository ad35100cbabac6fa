/*
 * Runs a backend over real HTTP and checks its answers as a client would see them, from login to
 * paging through the feed. A test usually logs in a seeded member by id, passes the returned jwt
 * to `call`, and takes from one answer the pointers that the next request needs. `send` goes below
 * that for raw requests, `listen` waits for pushed events, and `control` steers the backend from
 * outside with rules, settings, approvals, a log and a reset. The expected names, ids and list
 * contents come from the seed, so a change there can break assertions here.
 */
import assert from 'node:assert/strict';
import { createHash } from 'node:crypto';
import { test } from 'node:test';
import type {
  ConversationRow,
  CountsRecord,
  FeedItemFlat,
  FeedItemNested,
  LikeItem,
  LoginAnswer,
  MemberListItem,
  NewsFeedAnswer,
  OwnProfile,
  PaginationAnswer,
  ProfileRecord,
  SessionAnswer,
  Thread,
  ThreadMessage,
} from '../../src/api/records';
import { createBackend } from '../server';
import { createWorld, seedPassword } from '../world/seed';
import { stillness } from '../world/world';
import { type Answer, photoForm, testBackend } from './client';

const { send, call, control, logIn, listen } = testBackend();

// Two credentials with different lifetimes are checked: logout makes the jwt answer 401 with code
// 1999, while the access token still buys a new, different jwt for the same member.
test('a login opens a session, a logout ends it, the access token lives on', async () => {
  const { jwt, access_token, session } = await logIn(1001);
  assert.equal(session.session.profile.name, 'Elif');
  assert.equal((await call('GET', 'session', undefined, jwt)).result_code, 1);

  await call('POST', 'logout', {}, jwt);
  const refused = await call('GET', 'session', undefined, jwt);
  assert.deepEqual([refused.status, refused.error_code], [401, 1999]);

  const again = await call<LoginAnswer>('POST', 'login/access_token', { access_token });
  assert.equal(again.data.user_id, 1001);
  assert.notEqual(again.data.jwt, jwt);
});

test('a login is refused with a message, an unfinished registration with its data', async () => {
  // Three ways to fail: a wrong password, an empty email without a password, and no fields at all.
  // Each is an ordinary 200 answer whose result_code of 0 carries the refusal, so a client can't
  // go by the HTTP status.
  for (const body of [{ email: 'm1001@example.test', password: 'wrong' }, { email: '' }, {}]) {
    const refused = await call('POST', 'login', body);
    assert.deepEqual([refused.status, refused.result_code, refused.error_code], [200, 0, 0]);
    assert.notEqual(refused.error_detail_message, '');
    // Even a refusal keeps the envelope's shape, with an empty object and an empty list rather
    // than null.
    assert.deepEqual([refused.data, refused.items], [{}, []]);
  }
  // The password is right here, yet result_code is still 0. Code 1371 sets this case apart, and
  // data is filled in so that the client can carry on with the registration.
  const body = { email: 'm1005@example.test', password: seedPassword };
  const unfinished = await call<LoginAnswer>('POST', 'login', body);
  assert.deepEqual([unfinished.result_code, unfinished.error_code], [0, 1371]);
  assert.equal(unfinished.data.user_id, 1005);
  // The jwt from the refused login has to work for the registration questions.
  const first = await call('GET', 'questions/registration/first', undefined, unfinished.data.jwt);
  assert.equal(first.result_code, 1);
});

test('what no app should send is answered, and the server stays up', async () => {
  const headers = { 'Content-Type': 'application/json' };
  // Each case is method, path, raw request and expected status. They go through `send` because the
  // bodies and headers are deliberately malformed: cut-off JSON, an array in place of an object,
  // 11 MiB of text (11,534,336 characters), and multipart without a boundary. Unknown or
  // undecodable paths give 404, unusable login bodies 200, and an unknown token 401.
  const cases: [string, string, RequestInit, number][] = [
    ['GET', 'no/such/call', {}, 404],
    ['GET', 'users/%zz/x', {}, 404],
    ['POST', 'login', { headers, body: '{"email":' }, 200],
    ['POST', 'login', { headers, body: '[]' }, 200],
    ['POST', 'login', { headers, body: 'x'.repeat(11 * 1024 * 1024) }, 200],
    ['POST', 'login', { headers: { 'Content-Type': 'multipart/form-data' }, body: 'x' }, 200],
    ['GET', 'me/counts', { headers: { Authorization: 'Bearer made-up' } }, 401],
  ];
  for (const [method, path, init, status] of cases) {
    const response = await send(method, path, init);
    const answer = (await response.json()) as Answer<unknown, unknown>;
    assert.deepEqual([path, response.status, answer.result_code], [path, status, 0]);
    // The header has to be on error answers too, otherwise a browser would hide them from a page
    // on another origin.
    assert.equal(response.headers.get('Access-Control-Allow-Origin'), '*');
  }
  // The preflight answer repeats the header names that were asked for, so a new client header
  // needs no list on the server.
  const preflight = await send('OPTIONS', 'me/counts', {
    headers: { 'Access-Control-Request-Headers': 'authorization,x-device' },
  });
  assert.equal(preflight.status, 204);
  assert.equal(preflight.headers.get('Access-Control-Allow-Headers'), 'authorization,x-device');
  // A normal login after all the bad requests shows that the server still works.
  await logIn(1001);
});

test('a pointer opens one profile for one viewer, however its characters are written', async () => {
  const { jwt } = await logIn(1001);
  const visitor = await logIn(1003);
  const rows = await call<unknown, ConversationRow>('GET', 'me/conversations', undefined, jwt);
  const [row, otherRow] = rows.items;
  assert.ok(row && otherRow);
  // The pointer goes into the path as one segment, so its slash must be escaped or it would split
  // the route.
  const pointer = encodeURIComponent(row.get_profile_pointer);
  // Guards the test's own premise: the pointer holds a slash, then a plus, then an equals sign.
  // Without such characters the escaping would go untested.
  assert.match(row.get_profile_pointer, /\/.*\+.*=/);
  const { user_id: id } = row.receiver_user;
  assert.equal((await call('GET', `users/${id}/${pointer}`, undefined, jwt)).result_code, 1);
  // Each entry changes one thing from the call that worked: another member's id, another viewer's
  // token, or a pointer that was never given out. All are answered with result_code 0.
  for (const [path, token] of [
    [`users/${otherRow.receiver_user.user_id}/${pointer}`, jwt],
    [`users/${id}/${pointer}`, visitor.jwt],
    [`users/${id}/unknown`, jwt],
    ['search/matches?get_matches_pointer=unknown', jwt],
  ] as const)
    assert.equal((await call('GET', path, undefined, token)).result_code, 0, path);
  // The second look within a minute is no second visit.
  await call('GET', `users/${id}/${pointer}`, undefined, jwt);
  const visits = await call<unknown, MemberListItem>('GET', 'me/visits', undefined, jwt);
  // Exactly one entry proves two things: the first look was recorded, and the second did not add
  // to it.
  assert.equal(visits.items.filter(({ user_id }) => user_id === id).length, 1);
});

test('rules refuse, reply, drop, empty and delay calls, and the log tells of them', async () => {
  const { jwt } = await logIn(1001);
  const counts = () => call('GET', 'me/counts', undefined, jwt);
  // A rule given without `times` serves one call: below, the first `counts` is refused and the
  // second succeeds. With `times: 2` it serves two.
  const rule = (more: object) => control('POST', 'rules', { method: 'GET', path: 'me/*', ...more });

  await rule({ refuse: { error_code: 7, error_detail_message: 'Olmaz' } });
  const refused = await counts();
  assert.deepEqual([refused.error_code, refused.error_detail_message], [7, 'Olmaz']);
  assert.equal((await counts()).result_code, 1);

  await rule({ reply: { status: 500, body: { broken: true } }, times: 2 });
  assert.deepEqual([(await counts()).status, (await counts()).status], [500, 500]);
  await rule({ drop: true });
  // A dropped call gets no answer at all, so the request itself rejects; the log shows it with
  // status 0.
  await assert.rejects(counts());
  await rule({ empty: true });
  const visits = () => call<PaginationAnswer, object>('GET', 'me/visits', undefined, jwt);
  // The array's elements are awaited from left to right, so the first call uses up the `empty`
  // rule and the second shows the usual list.
  const [emptied, usual] = [await visits(), await visits()];
  assert.ok(usual.items.length > 0);
  assert.deepEqual([emptied.items, emptied.data.pagination.show_pagination], [[], false]);

  // With `times: 0` the rule isn't used up: both calls in the loop are delayed. The check allows
  // 140 ms for a delay of 150 to leave room for timer rounding.
  await rule({ delay_ms: 150, times: 0 });
  for (const _ of [1, 2]) {
    const start = performance.now();
    assert.equal((await counts()).result_code, 1);
    assert.ok(performance.now() - start >= 140);
  }
  const log = (await control('GET', 'log?from=2')) as { status: number; user_id: number }[];
  // The nine statuses are the nine calls made after the login, in order: refused and normal
  // counts, two 500s, the dropped call, emptied and usual visits, and two delayed counts. A
  // refusal by rule is logged as 200, and `control` requests don't show up.
  assert.deepEqual(
    log.map(({ status }) => status),
    [200, 200, 500, 500, 0, 200, 200, 200, 200],
  );
  assert.ok(log.every(({ user_id }) => user_id === 1001));
});

test('a call that comes again with the same id counts once and is answered as before', async () => {
  const { jwt, session } = await logIn(1001);
  // The id doubles as the post's text, so the feed later shows which ids led to a post.
  const share = async (uuid: string) => {
    const response = await send('POST', 'me/news_feed', {
      headers: { Authorization: `Bearer ${jwt}`, 'x-uuid': uuid },
      body: JSON.stringify({ user_status_text: uuid }),
    });
    return response.json();
  };
  const rule = (more: object) =>
    control('POST', 'rules', { method: 'POST', path: 'me/news_feed', ...more });

  // The delay keeps the first request in progress long enough for its twin to arrive before there
  // is an answer to repeat.
  await rule({ delay_ms: 60 });
  // The second comes while the first is still being worked on, the third later.
  const answers = [...(await Promise.all([share('one'), share('one')])), await share('one')];
  for (const answer of answers) assert.equal(answer.result_code, 1);
  await rule({ drop: true });
  await assert.rejects(share('two'));
  // The drop rule serves one call, so this second rejection comes from the id: a repeat gets the
  // same outcome as the first attempt, even when that was no answer.
  await assert.rejects(share('two'));
  await share('three');

  const own = encodeURIComponent(session.session.pointers.get_profile_pointer);
  const path = `users/1001/news_feed?get_profile_pointer=${own}`;
  const posts = await call<unknown, FeedItemNested>('GET', path, undefined, jwt);
  const texts = posts.items.slice(0, 3).map(({ user_info }) => user_info.status_text);
  // Six requests leave two new posts. 'two' was dropped and never posted, and 'one' was sent three
  // times but appears once, which is why the third text must be something else.
  assert.deepEqual(texts.slice(0, 2), ['three', 'one']);
  assert.notEqual(texts[2], 'one');
});

test('a message reaches the other member at once, and its reading comes back', async () => {
  const [elif, mehmet] = [await logIn(1001), await logIn(1002)];
  // Both channels are joined before anything is sent, so that no event can pass unheard.
  const [elifsLine, mehmetsLine] = await Promise.all(
    [elif, mehmet].map(({ session }) => listen(session.session.user_state.pusher_channel)),
  );
  assert.ok(elifsLine && mehmetsLine);
  const open = (id: number, jwt: string) =>
    call<Thread, ThreadMessage>(
      'GET',
      `me/conversations/${id}?get_profile_pointer=`,
      undefined,
      jwt,
    );
  const unread = async () =>
    (await call<CountsRecord>('GET', 'me/counts', undefined, mehmet.jwt)).data
      .count_unread_messages;

  const thread = await open(1002, elif.jwt);
  // Opening a conversation marks it as read. Mehmet does so before the baseline is taken;
  // otherwise older unread messages here would be cleared later too, and the final count would
  // fall below `unreadBefore`.
  await open(1001, mehmet.jwt);
  const unreadBefore = await unread();
  const message = {
    message_text: 'Yarın vapurda görüşelim mi? ⛴️',
    send_message_pointer: thread.data.pointers.send_message_pointer,
    quote: '',
    is_superlike: false,
  };
  // The wait is set up before the message is posted and awaited afterwards. The other way round,
  // the event could arrive with nobody waiting for it.
  const arrival = mehmetsLine.next('wsm_new_message');
  assert.equal((await call('POST', 'me/conversations/1002', message, elif.jwt)).result_code, 1);
  const event = await arrival;
  assert.deepEqual(
    [event.sender_user_id, event.message_text_short, event.menu_count_unread_message_count],
    [1001, message.message_text, unreadBefore + 1],
  );
  // Elif's pointer is hers: it sends nothing to anybody else.
  assert.equal((await call('POST', 'me/conversations/1004', message, elif.jwt)).result_code, 0);

  // Here Elif is the one who waits: when Mehmet opens the thread, the sender is told who has read
  // it.
  const reading = elifsLine.next('wsm_read_message');
  const theirs = await open(1001, mehmet.jwt);
  assert.deepEqual(await reading, { read_user_id: 1002 });
  assert.equal(theirs.items.at(-1)?.message_text, message.message_text);
  assert.equal(await unread(), unreadBefore);

  const photo = Buffer.from('a picture, as far as the server can tell');
  const form = new FormData();
  const code = thread.data.show_profile_auth_code;
  form.append('auth_code', code);
  form.append('FileData', new Blob([photo], { type: 'image/jpeg' }), 'vapur.jpg');
  const arrivedPhoto = mehmetsLine.next('wsm_new_picture_in_message');
  // The auth code from the opened thread travels twice, as a form field and in the query, where it
  // has to be escaped.
  const path = `me/conversations/1002/photos?auth_code=${encodeURIComponent(code)}`;
  assert.equal((await call('POST', path, form, elif.jwt)).result_code, 1);
  await arrivedPhoto;
  const sent = (await open(1002, elif.jwt)).items.at(-1);
  const shown = await fetch(sent?.picture_details?.picture_url ?? '');
  // The picture is fetched from the URL in the thread and compared byte for byte, so the upload
  // has to be stored unchanged.
  assert.deepEqual(Buffer.from(await shown.arrayBuffer()), photo);
  const [upload] = ((await control('GET', 'log')) as { files: object[] }[]).flatMap(
    ({ files }) => files,
  );
  // The log describes an uploaded file by part name, type, size and hash instead of holding its
  // content.
  assert.deepEqual(upload, {
    part: 'FileData',
    filename: 'vapur.jpg',
    type: 'image/jpeg',
    size: photo.length,
    sha256: createHash('sha256').update(photo).digest('hex'),
  });
  elifsLine.close();
  mehmetsLine.close();
});

test('a deleted conversation is gone for one, an archived one comes back with a new message', async () => {
  const [elif, mehmet] = [await logIn(1001), await logIn(1002)];
  const ids = async (path: string) => {
    const { items } = await call<unknown, ConversationRow>('GET', path, undefined, elif.jwt);
    return items.map(({ receiver_user }) => receiver_user.user_id);
  };
  const write = async () => {
    // Mehmet opens the thread before each message to get a current send pointer, so `write` also
    // works after Elif has deleted her side.
    const { data } = await call<Thread>('GET', 'me/conversations/1001', undefined, mehmet.jwt);
    const { send_message_pointer } = data.pointers;
    const body = { message_text: 'Orada mısın?', send_message_pointer };
    return call('POST', 'me/conversations/1001', body, mehmet.jwt);
  };
  // With `delete_from_archive=0` the conversation only moves to the archive, and the path names
  // the other member. The later delete with 1 names the conversation by its own id and removes it
  // for good on Elif's side.
  await call('DELETE', 'me/conversations/1002?delete_from_archive=0', undefined, elif.jwt);
  assert.ok((await ids('me/conversations/archived')).includes(1002));
  assert.ok(!(await ids('me/conversations')).includes(1002));
  await write();
  assert.ok((await ids('me/conversations/new')).includes(1002));

  const thread = () =>
    call<Thread, ThreadMessage>('GET', 'me/conversations/1002', undefined, elif.jwt);
  // The id must be read now, because after the delete the thread has no items to take it from. The
  // same path is used again further down.
  const conversationId = (await thread()).items[0]?.conversation_id;
  const path = `me/conversations/${conversationId}?delete_from_archive=1`;
  await call('DELETE', path, undefined, elif.jwt);
  assert.deepEqual((await thread()).items, []);
  assert.ok(!(await ids('me/conversations')).includes(1002));
  await write();
  // One item, not the old history: the new message doesn't bring back what Elif deleted.
  assert.equal((await thread()).items.length, 1);

  // What nobody can open any more is not waiting to be read.
  const unread = async () =>
    (await call<CountsRecord>('GET', 'me/counts', undefined, elif.jwt)).data.count_unread_messages;
  // The count goes n, n+1, n, n+1, n: up with each message, and down first when Elif deletes the
  // conversation, then when Mehmet deletes his account.
  const before = await unread();
  await write();
  assert.equal(await unread(), before + 1);
  await call('DELETE', path, undefined, elif.jwt);
  assert.equal(await unread(), before);
  await write();
  await call('DELETE', `me?password=${seedPassword}`, undefined, mehmet.jwt);
  assert.equal(await unread(), before);
});

test('a mutual like is a match; who was decided about leaves the deck', async () => {
  const { jwt } = await logIn(1001);
  const received = await call<unknown, LikeItem>('GET', 'swipe/received', undefined, jwt);
  const admirer = received.items[0];
  assert.ok(admirer);
  const { swipe_pointer } = admirer.pointers;
  // The first entry of the received likes already likes Elif, so one swipe to the right completes
  // the match.
  const right = await call('POST', 'swipe/right', { swipe_pointer }, jwt);
  assert.equal(right.data.is_match, true);
  const newestMatch = async () => {
    const { items } = await call<unknown, LikeItem>('GET', 'swipe/matches', undefined, jwt);
    return items[0]?.user_id;
  };
  assert.equal(await newestMatch(), admirer.user_id);
  const match = `me/matches/${admirer.user_id}`;
  await call('DELETE', match, undefined, jwt);
  assert.notEqual(await newestMatch(), admirer.user_id);
  const path = 'me/matches/notinterested';
  const { items } = await call<unknown, MemberListItem>('GET', path, undefined, jwt);
  // The match just removed is expected at the head of this list, and the pointers found there are
  // what restores it.
  await call('PUT', match, items[0]?.pointers, jwt);
  assert.equal(await newestMatch(), admirer.user_id);

  const deck = async () => {
    // The client excludes nobody, so a member missing from the deck was left out by the server.
    const body = { exclude_user_ids: [] };
    return (await call<unknown, ProfileRecord>('POST', 'swipe/candidates', body, jwt)).items;
  };
  const deckIds = async () => (await deck()).map(({ pointers }) => pointers.user_id);
  assert.ok(!(await deckIds()).includes(admirer.user_id));
  await call('POST', 'swipe/undo', { swipe_pointer }, jwt);
  // Undo takes the same pointer as the swipe and puts the member back at the top of the deck, not
  // just somewhere in it.
  assert.equal((await deckIds())[0], admirer.user_id);

  const filter = [
    { field_name: 'age', type: 'range', min_value: 30, max_value: 40 },
    { field_name: 'distance', type: 'radio', value: 15 },
  ];
  await call('PUT', 'swipe/filter_temp', { swipe_filter_json: JSON.stringify(filter) }, jwt);
  // The age arrives as a value to convert, and the city is the part after the slash: 'district /
  // İstanbul' gives 'İstanbul'.
  const near = (await deck()).map(({ personal_information: { age, location } }) => ({
    isOfAge: Number(age.value) >= 30 && Number(age.value) <= 40,
    city: location.value.split(' / ')[1],
  }));
  // Without this check an empty deck would pass, since the loop below would have nothing to test.
  assert.ok(near.length > 0);
  for (const one of near) assert.deepEqual(one, { isOfAge: true, city: 'İstanbul' });
});

test('a new profile photo shows at once to the member, to others once it is approved', async () => {
  const [elif, mehmet] = [await logIn(1001), await logIn(1002)];
  await call('POST', 'me/photos', photoForm(), elif.jwt);
  const photo = (await call<OwnProfile>('GET', 'me', undefined, elif.jwt)).data.pictures.at(-1);
  assert.equal(photo?.approval_status_text, 'waiting_approval');
  await call('PUT', 'me/profile_photo', { picture_id: photo.picture_id }, elif.jwt);

  // Photo URLs are compared by their last path segment, because the same photo is read from
  // differently named fields: `regular` here, `profile_picture_url_retina` elsewhere.
  const nameOf = (url = '') => url.split('/').pop();
  const file = nameOf(photo.regular);
  const { data } = await call<SessionAnswer>('GET', 'session', undefined, elif.jwt);
  assert.equal(nameOf(data.session.profile.profile_picture_url_retina), file);
  const seenByMehmet = async () =>
    nameOf(
      (await call<Thread>('GET', 'me/conversations/1001', undefined, mehmet.jwt)).data.user_data
        .profile_picture_url_retina,
    );
  // Elif's own session already shows the new photo, while Mehmet still gets another one until
  // `control` approves it.
  assert.notEqual(await seenByMehmet(), file);
  await control('PATCH', 'members/1001', { pictures: 'approved' });
  assert.equal(await seenByMehmet(), file);
});

test('every list and record can be asked for', async () => {
  const { jwt, session } = await logIn(1001);
  const { get_news_feed_pointer, get_profile_pointer } = session.session.pointers;
  const own = encodeURIComponent(get_profile_pointer);
  // Paths are packed several to a line and split at spaces. The pointers put into them are
  // escaped, so they can't contain a space and break the split.
  const paths = [
    'me me/account me/blocks me/conversations/archived me/conversations/new me/conversations/sent',
    'me/favorites me/favorites/by_them me/matches/notinterested me/notifications me/report/personality',
    'me/settings me/settings/notifications me/show_popup me/visits me/visits/by_them me/winks',
    'me/winks/by_them questions/about_detail questions/character_analysis search search/filters/reset',
    'search/home_page search/matches search/name search/records search/word swipe/filter_temp',
    'user_delete_reasons check_dev_status countries/792/district_city me/available-boosts-superlikes',
    `users/1001/${own} users/1001/${own}/harmony users/1001/news_feed?get_profile_pointer=${own}`,
    `news_feed?get_news_feed_core_pointer=${encodeURIComponent(get_news_feed_pointer)}`,
  ].flatMap((line) => line.split(' '));
  for (const path of paths)
    assert.equal((await call('GET', path, undefined, jwt)).result_code, 1, path);
});

test('the feed begins with the newest post, goes on from page to page and ends', async () => {
  // This part needs no server: it checks that the seeded posts already run from newest to oldest.
  // The copy matters because `sort` works in place, and sorting `times` itself would compare the
  // array with itself.
  const times = createWorld(stillness).posts.map(({ at }) => at);
  assert.deepEqual(
    times,
    [...times].sort((one, other) => other - one),
  );

  const { jwt, session } = await logIn(1001);
  await control('PATCH', 'settings', { page_size: 1 });
  await call('POST', 'me/news_feed', { user_status_text: 'Günaydın' }, jwt);
  const seen = new Set<number>();
  // The pointer was issued at login, before the post above was written, yet that post must come
  // first. So it marks the start of the feed, not a snapshot of it.
  let pointer = session.session.pointers.get_news_feed_pointer;
  for (;;) {
    const path = `news_feed?get_news_feed_core_pointer=${encodeURIComponent(pointer)}`;
    const page = await call<NewsFeedAnswer, FeedItemFlat>('GET', path, undefined, jwt);
    assert.equal(page.result_code, 1);
    if (page.items.length === 0) {
      // The end is an empty page that hands back the pointer it was asked with, so asking again
      // later stays possible.
      assert.equal(page.data.next_page_pointer, pointer);
      break;
    }
    for (const { news_feed_id, status_text } of page.items) {
      // No post may come twice. This also keeps the loop from running forever if the pointers led
      // round in a circle.
      assert.ok(!seen.has(news_feed_id));
      if (seen.size === 0) {
        assert.equal(status_text, 'Günaydın');
        // The next page follows a post that is no more.
        await call('DELETE', `me/news_feed/${news_feed_id}`, undefined, jwt);
      }
      seen.add(news_feed_id);
    }
    pointer = page.data.next_page_pointer;
  }
  assert.ok(seen.size > 20, 'more than one page');
});

test('two backends keep apart, and a reset brings the seed back', async () => {
  const other = await createBackend();
  const { jwt } = await logIn(1001);
  // The request is built by hand because `call` is bound to the shared backend. A jwt from there
  // means nothing to the second one, so it answers 401.
  const response = await fetch(`${other.url}/api/user/v10.2/session`, {
    headers: { Authorization: `Bearer ${jwt}` },
  });
  assert.equal(response.status, 401);
  await other.close();

  // The control side accepts a name of 200 characters, and the next login must return it uncut.
  await control('PATCH', 'members/1001', { name: 'x'.repeat(200), language: 'german' });
  assert.equal((await logIn(1001)).session.session.profile.name.length, 200);
  await control('POST', 'reset');
  // A reset ends open sessions as well as undoing changes to members, so the old jwt is refused
  // and a new login is needed to see the seeded name.
  assert.equal((await call('GET', 'session', undefined, jwt)).status, 401);
  assert.equal((await logIn(1001)).session.session.profile.name, 'Elif');
});
