import assert from 'node:assert/strict';
import { test } from 'node:test';
import type {
  ConversationRow,
  CountsRecord,
  DeckCandidate,
  FeedItemFlat,
  FeedItemNested,
  FilterForm,
  HarmonyRecord,
  LikeItem,
  MemberListItem,
  NotificationItem,
  OwnProfile,
  ProfileRecord,
  SessionAnswer,
  ShowPopupAnswer,
  SingleQuestionAnswer,
  SwipeMatchesAnswer,
  Thread,
} from '../../src/api/records';
import { photoForm, testBackend } from './client';

const { control, as, logIn, listen } = testBackend();
type Ask = Awaited<ReturnType<typeof as>>;

const feedPath = async (ask: Ask) => {
  const { data } = await ask<SessionAnswer>('GET', 'session');
  const pointer = encodeURIComponent(data.session.pointers.get_news_feed_pointer);
  return `news_feed?get_news_feed_core_pointer=${pointer}`;
};
/** Opens the profile of a member whom the viewer can write to. */
const profilePath = async (ask: Ask, id: number) => {
  const { data } = await ask<Thread>('GET', `me/conversations/${id}`);
  return `users/${id}/${encodeURIComponent(data.pointers.get_profile_pointer)}`;
};
const countsOf = async (ask: Ask) => (await ask<CountsRecord>('GET', 'me/counts')).data;
const idsOf = (items: { user_id: number }[]) => items.map(({ user_id }) => user_id);

test('what the server writes is in the reader’s language, what members wrote is not', async () => {
  const elif = await as(1001);
  const written = async () => {
    const harmony = await elif<HarmonyRecord>('GET', `${await profilePath(elif, 1040)}/harmony`);
    const report = await elif<{ data_text_values: object }>('GET', 'me/report/personality');
    const character = await elif<unknown, { question_text: string; answers: object[] }>(
      'GET',
      'questions/character_analysis',
    );
    const reasons = await elif<unknown, { text: string }>('GET', 'user_delete_reasons');
    const place = await elif<SingleQuestionAnswer>(
      'GET',
      'questions/registration/single?field_name=district_id',
    );
    const own = await elif<OwnProfile>('GET', 'me');
    const feed = await elif<unknown, FeedItemFlat>('GET', await feedPath(elif));
    const changed = feed.items.filter(({ news_type }) => news_type === 10);
    return [
      ...harmony.data.zodiac.paragraphs.map(({ content }) => content),
      ...harmony.data.character.paragraphs.map(({ title }) => title),
      harmony.data.zodiac.others.moon,
      ...Object.values(report.data.data_text_values).map(String),
      ...character.items.map(({ question_text }) => question_text),
      ...character.items.map(({ answers }) => JSON.stringify(answers)),
      ...reasons.items.map(({ text }) => text),
      ...place.data.question.answers_country.map(({ country_text }) => country_text),
      ...own.data.general_information.map(({ title_text }) => title_text),
      ...changed.map(({ updated_field_name }) => updated_field_name),
    ];
  };
  const texts: string[][] = [];
  for (const language of ['turkish', 'english', 'german']) {
    await control('PATCH', 'members/1001', { language });
    texts.push(await written());
  }
  const [turkish = [], english = [], german = []] = texts;
  assert.ok(turkish.length > 90);
  // A few short words are the same in two languages.
  const sameInEnglish = turkish.filter((text, index) => !text || text === english[index]);
  const sameInGerman = turkish.filter((text, index) => !text || text === german[index]);
  assert.deepEqual([sameInEnglish, sameInGerman], [[], []]);

  const { data } = await elif<ProfileRecord>('GET', await profilePath(elif, 1040));
  assert.match(data.about_detail.me.value, /^Çocuk doktoruyum/);
  assert.equal(data.personal_information.occupation.value, 'Arzt / Ärztin');
});

test('a photo that waits for its approval is seen by its owner alone, in the feed too', async () => {
  const [elif, mehmet] = [await as(1001), await as(1002)];
  await elif('POST', 'me/photos', photoForm());
  const newest = async (ask: Ask) => {
    const { items } = await ask<unknown, FeedItemFlat>('GET', await feedPath(ask));
    return items[0]?.news_feed_id;
  };
  const isInProfile = async () => {
    const path = await profilePath(mehmet, 1001);
    const { items } = await mehmet<unknown, FeedItemNested>(
      'GET',
      `users/1001/news_feed?get_profile_pointer=${path.split('/').pop()}`,
    );
    const { data } = await mehmet<ProfileRecord>('GET', path);
    return [data.pictures.length, items[0]?.news_feed_id];
  };
  const before = await isInProfile();
  const news = await newest(elif);
  assert.notEqual(await newest(mehmet), news);
  await control('POST', 'happenings', { user_id: 1001, what: 'photos_approved' });
  assert.equal(await newest(mehmet), news);
  const after = await isInProfile();
  assert.equal(after[0], Number(before[0]) + 1);
  assert.notEqual(after[1], before[1]);
});

test('a search never holds a city outside its country', async () => {
  const elif = await as(1001);
  const place = (field_name: string, value: number) => ({
    field_name,
    value: String(value),
    type: 'static',
  });
  const [turkey, germany, istanbul, berlin, kadikoy] = [
    place('country_id', 792),
    place('country_id', 276),
    place('city_id', 34),
    place('city_id', 501),
    place('district_id', 3401),
  ];
  const anywhere = place('country_id', -1);
  const cases: [chosen: object[], kept: object[], offered: string][] = [
    [[], [], 'İstanbul'],
    [[anywhere, istanbul, kadikoy], [anywhere, istanbul, kadikoy], 'İstanbul'],
    [[turkey, istanbul, kadikoy], [turkey, istanbul, kadikoy], 'İstanbul'],
    [[germany, istanbul, kadikoy], [germany], 'Berlin'],
    [[germany, berlin, kadikoy], [germany, berlin], 'Berlin'],
  ];
  for (const [chosen, kept, offered] of cases) {
    const body = { selected_search_array_json: JSON.stringify(chosen) };
    const { data } = await elif<FilterForm>('PUT', 'search/filters', body);
    assert.deepEqual(JSON.parse(data.last_search_json), kept);
    const cities = data.detailed_search[0]?.variables.find(({ type }) => type === 'city_id');
    assert.ok(cities?.type === 'city_id' && cities.answers.some(({ text }) => text === offered));
  }
});

test('numbers are chosen without their unit and read with it, under a short title', async () => {
  const elif = await as(1001);
  for (const [field, unit, title] of [
    ['height', 'cm', 'Boy'],
    ['weight', 'kg', 'Kilo'],
  ]) {
    const single = `questions/registration/single?field_name=${field}`;
    const { question } = (await elif<SingleQuestionAnswer>('GET', single)).data;
    assert.ok(question.answers.every(({ value, text_value }) => text_value === String(value)));
    const { general_information: rows } = (await elif<OwnProfile>('GET', 'me')).data;
    const row = rows.find(({ field_name }) => field_name === field);
    assert.equal(row?.title_text, title);
    assert.deepEqual(row?.value_list, [`${question.pre_selected_answer[0]} ${unit}`]);
  }
});

test('matches are seen once their page was asked for, not by the strip above the inbox', async () => {
  const elif = await as(1001);
  await control('POST', 'happenings', { user_id: 1001, what: 'like', from_user_id: 1042 });
  const deck = (await elif<unknown, DeckCandidate>('POST', 'swipe/candidates', {})).items;
  const admirer = deck.find(({ pointers }) => pointers?.user_id === 1042);
  const admirers = (await elif<unknown, LikeItem>('GET', 'swipe/received')).items;
  const pointer = admirers.find(({ user_id }) => user_id === 1042)?.pointers.swipe_pointer;
  assert.ok(!admirer || admirer.pointers?.swipe === pointer);
  const right = await elif<{ is_match: boolean }>('POST', 'swipe/right', {
    swipe_pointer: pointer,
  });
  assert.equal(right.data.is_match, true);

  const news = async (page = '') =>
    (await elif<SwipeMatchesAnswer>('GET', `swipe/matches${page}`)).data.new_matches_count;
  const before = await news();
  assert.ok(before > 0);
  assert.equal(await news(), before);
  await news('?page=1');
  assert.equal(await news(), 0);
  // Both have it among their notifications.
  for (const [id, other] of [
    [1001, 1042],
    [1042, 1001],
  ] as const) {
    const { items } = await (await as(id))<unknown, NotificationItem>('GET', 'me/notifications');
    const told = items.find(({ notification_type }) => notification_type === 'ntf_new_swipe_match');
    assert.equal(told?.sender_info.user_id, other);
  }
});

test('who answered no character questions has no report and no place on the axes', async () => {
  const [elif, mehmet] = [await as(1001), await as(1002)];
  assert.equal((await elif('GET', 'me/report/personality')).result_code, 1);
  assert.equal((await mehmet('GET', 'me/report/personality')).result_code, 0);
  const { data } = await elif<HarmonyRecord>('GET', `${await profilePath(elif, 1002)}/harmony`);
  assert.equal(data.summary.character, 0);
  assert.deepEqual(data.character.paragraphs, []);
  assert.equal(typeof data.character.evaluation.me, 'number');
  assert.equal(data.character.evaluation.them, undefined);
});

test('harmony texts and moon signs differ from pair to pair', async () => {
  const elif = await as(1001);
  const { items } = await elif<unknown, MemberListItem>('GET', 'search/matches');
  const harmonies = await Promise.all(
    items.slice(0, 8).map(async ({ user_id, pointers }) => {
      const pointer = encodeURIComponent(pointers.get_profile_pointer);
      return (await elif<HarmonyRecord>('GET', `users/${user_id}/${pointer}/harmony`)).data;
    }),
  );
  const kinds = (read: (harmony: HarmonyRecord) => unknown) =>
    new Set(harmonies.map((harmony) => JSON.stringify(read(harmony)))).size;
  assert.ok(kinds(({ zodiac }) => zodiac.paragraphs) > 4);
  assert.ok(kinds(({ character }) => character.paragraphs) > 2);
  assert.ok(kinds(({ zodiac }) => zodiac.others.moon) > 4);
  assert.ok(harmonies.some(({ zodiac: { others } }) => others.moon !== others.sun));
});

test('what was quoted is liked', async () => {
  const elif = await as(1001);
  const path = await profilePath(elif, 1002);
  const liked = async () => {
    const { personal_information, about_detail } = (await elif<ProfileRecord>('GET', path)).data;
    return Object.entries({ ...personal_information, ...about_detail }).flatMap(([key, line]) =>
      line.is_liked ? [key] : [],
    );
  };
  assert.deepEqual(await liked(), []);
  const { data } = await elif<Thread>('GET', 'me/conversations/1002');
  for (const quotedTitleKeyword of ['occupation', 'music', 'aboutyourself'])
    await elif('POST', 'me/conversations/1002', {
      message_text: 'Ne güzel!',
      quote: JSON.stringify({ quoteVersion: 2, quotedTitleKeyword }),
      ...data.pointers,
    });
  assert.deepEqual(await liked(), ['occupation', 'me', 'music']);
});

test('a profile’s neighbours are those of the list that it was opened from', async () => {
  const elif = await as(1001);
  await control('PATCH', 'settings', { page_size: 3 });
  const visitors = await elif<unknown, MemberListItem>('GET', 'me/visits/by_them');
  const found = await elif<unknown, MemberListItem>('GET', 'search?order_by_string=age');
  const open = async (pointer: string, id: number) =>
    (await elif<ProfileRecord>('GET', `users/${id}/${encodeURIComponent(pointer)}`)).data
      .interaction.adjacent_profiles;

  for (const { items } of [visitors, found]) {
    const [first, second, third] = items;
    assert.ok(first && second && third);
    const around = await open(second.pointers.get_profile_pointer, second.user_id);
    assert.deepEqual(
      [around?.prev?.user_id, around?.next?.user_id],
      [first.user_id, third.user_id],
    );
    // Going on keeps to the list, also where its next page begins.
    const last = await open(around?.next?.pointer ?? '', third.user_id);
    assert.equal(last?.prev?.user_id, second.user_id);
    assert.ok(last?.next);
    assert.equal((await open(first.pointers.get_profile_pointer, first.user_id))?.prev, null);
  }
  const talks = await elif<unknown, ConversationRow>('GET', 'me/conversations');
  const row = talks.items[0];
  assert.ok(row);
  assert.equal(await open(row.get_profile_pointer, row.receiver_user.user_id), undefined);
});

test('the deck’s counter knows the filter', async () => {
  const elif = await as(1001);
  await control('PATCH', 'settings', { deck_batch_size: 100 });
  for (const age of [
    { min_value: 18, max_value: 99 },
    { min_value: 33, max_value: 36 },
  ]) {
    const filter = [{ field_name: 'age', type: 'range', ...age }];
    await elif('PUT', 'swipe/filter_temp', { swipe_filter_json: JSON.stringify(filter) });
    const { items } = await elif('POST', 'swipe/candidates', { exclude_user_ids: [] });
    assert.ok(items.length > 0);
    assert.equal((await countsOf(elif)).count_swipe_candidates, items.length);
  }
});

test('a card above the feed is due for a reason and gone once it was reported', async () => {
  const cases: [id: number, due: string[]][] = [
    [1001, []],
    [1002, ['personality_questions']],
    [
      1049,
      [
        'profile_picture',
        'introduce_yourself_questions',
        'personality_questions',
        'phone_confirmation',
      ],
    ],
  ];
  for (const [id, due] of cases) {
    const ask = await as(id);
    for (const name of [...due, '']) {
      const { data } = await ask<ShowPopupAnswer>('GET', 'me/show_popup');
      assert.equal(data.popup_name, name);
      await ask('POST', 'logs/popups', { popup_name: name });
    }
  }
});

test('who switched a kind of notification off isn’t told, but no message gets lost', async () => {
  const login = await logIn(1001);
  const elif = await as(1001);
  const line = await listen(login.session.session.user_state.pusher_channel);
  const set = (kind: string, isOpen: number, isClosed: number) =>
    elif('PUT', 'me/settings/notifications', {
      notification_field: `${kind}_json`,
      notification_value: JSON.stringify({
        allow_app_open: isOpen,
        allow_app_closed: isClosed,
        allow_email: 0,
      }),
    });
  const noticesOf = async (kind: string) =>
    (await elif<unknown, NotificationItem>('GET', 'me/notifications')).items.filter(
      ({ notification_type, sender_info }) =>
        notification_type === kind && sender_info.user_id === 1036,
    ).length;
  const happen = (what: string) =>
    control('POST', 'happenings', { user_id: 1001, what, from_user_id: 1036 });

  let visits = 0;
  void line.next('wsm_new_visit').then(() => {
    visits += 1;
  });
  await set('ntf_new_visit', 0, 1);
  await happen('visit');
  assert.equal(await noticesOf('ntf_new_visit'), 1);
  await set('ntf_new_wink', 0, 0);
  await happen('wink');
  assert.equal(await noticesOf('ntf_new_wink'), 0);

  await set('ntf_new_message', 0, 1);
  const arrival = line.next('wsm_new_message');
  await happen('message');
  const event = await arrival;
  assert.deepEqual([event.sender_user_id, event.other_user_name], [1036, '']);
  assert.equal(visits, 0);
  line.close();
});

test('people differ', async () => {
  const mehmet = await as(1002);
  await control('PATCH', 'settings', { page_size: 100 });
  const { items } = await mehmet<unknown, MemberListItem>('GET', 'search');
  const profiles = await Promise.all(
    items.map(async ({ user_id, pointers }) => {
      const path = `users/${user_id}/${encodeURIComponent(pointers.get_profile_pointer)}`;
      return (await mehmet<ProfileRecord>('GET', path)).data;
    }),
  );
  const answersOf = ({ personal_information }: ProfileRecord) =>
    Object.values(personal_information).filter(({ value }) => value !== '').length;
  const traits: [string, (profile: ProfileRecord) => boolean][] = [
    ['no photo', ({ pictures }) => pictures.length === 0],
    ['one photo', ({ pictures }) => pictures.length === 1],
    ['unverified', ({ confirmations }) => !confirmations.is_verified],
    ['Facebook', ({ confirmations }) => confirmations.facebook],
    ['Instagram', ({ confirmations }) => confirmations.instagram],
    ['few answers', (profile) => answersOf(profile) < 12],
    ['many answers', (profile) => answersOf(profile) > 20],
    ...['Kahverengi', 'Ela', 'Yeşil', 'Mavi'].map(
      (color): [string, (profile: ProfileRecord) => boolean] => [
        color,
        ({ personal_information }) => personal_information.eye_color.value === color,
      ],
    ),
  ];
  for (const [name, has] of traits) assert.ok(profiles.some(has), name);

  const posts = (await mehmet<unknown, FeedItemFlat>('GET', await feedPath(mehmet))).items;
  assert.ok(posts.some(({ image_links_detailed_array }) => image_links_detailed_array.length > 1));
  assert.ok(posts.some(({ multiple_fields }) => multiple_fields === 1));
  for (const path of ['me/blocks', 'me/matches/notinterested'])
    assert.ok((await mehmet('GET', path)).items.length > 0, path);
  const notices = await mehmet<unknown, NotificationItem>('GET', 'me/notifications');
  const kinds = new Set(notices.items.map(({ notification_type }) => notification_type));
  const settings = await mehmet('GET', 'me/settings/notifications');
  assert.deepEqual([...kinds].sort(), Object.keys(settings.data).sort());
  assert.ok(!idsOf(items).includes(1));
});
