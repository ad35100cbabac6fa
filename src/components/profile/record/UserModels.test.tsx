/*
 * Checks how records read through `userOf` and `HarmonyObject`: neutral values, neighbours, short
 * facts, answers, super likes, the contact card and harmony scores. Most records hold just the
 * keys that their test is about, so the other values have to come from the fallbacks. The tests
 * share helpers but no changing state. The contact cards are read while their table is built,
 * before the tests run.
 */
import { render } from '@testing-library/react-native';
import { View } from 'react-native';
import type { AdjacentProfile, HarmonyRecord } from '@/api/records';
import { ZodiacSignIcons } from '@/components/facts/ZodiacSignIcons';
import { HarmonyObject, UserObject, userOf } from './UserModels';

/**
 * Neither liked nor locked unless `more` says so. The cast lets a test pass null as the value,
 * although the type allows only text.
 */
const answer = (value: unknown, more = {}) =>
  ({ value, is_liked: false, is_locked: false, ...more }) as {
    value: string;
    is_liked: boolean;
  } & {
    is_locked: boolean;
  };

test('a record without any block reads as nobody in particular', () => {
  const nobody = { userId: -1, pointer: '', thumbnail: '', name: '', age: 18 };
  const everyBlock = { pointers: null, personal_information: {}, interaction: {}, harmony: {} };
  // A record with no blocks and one whose blocks are null or empty are held to the same result.
  for (const record of [{}, everyBlock]) {
    const user = userOf(record);
    // Takes the names from the prototype instead of a fixed list, so a new getter with a defined
    // value fails the comparison until it is added here. The constructor and `read` have no `get`
    // and drop out.
    const getters = Object.getOwnPropertyDescriptors(UserObject.prototype);
    const read = Object.entries(getters).flatMap(([name, { get }]) => (get ? name : []));
    expect(Object.fromEntries(read.map((name) => [name, user[name as keyof UserObject]]))).toEqual({
      IsSwipe: false,
      UserId: -1,
      Name: '',
      Age: '',
      Thumbnail: '',
      IsVerifiedProfile: false,
      OnlineStatus: '',
      LastActivityText: '',
      Pointers: {
        addFavorite: '',
        block: '',
        deleteMatch: '',
        getMessages: '',
        sendMessage: '',
        getProfile: '',
        remakeMatch: '',
        swipe: '',
      },
      IsBlocked: false,
      Pictures: [],
      Compare: {
        isPerfectMatch: false,
        total: -1,
        zodiac: -1,
        hobby: -1,
        character: -1,
        lifestyle: -1,
      },
      LocationText: '',
      Interactions: { isWinked: false, isFavored: false, isLiked: false },
      IsSuperLike: false,
      SuperLikeMessage: '',
      PersonalInformation: [],
      PrevAndNextProfiles: { prev: nobody, next: nobody },
      Tags: [],
      AboutDetails: {
        aboutyourself: expect.objectContaining({ value: '', is_locked: false }),
        lookingfor: expect.objectContaining({ value: '', is_locked: false }),
      },
      InstagramPhotos: [],
      Hobbies: [],
      CharacterFeatues: [],
      LifeStyle: [],
      TextQuestions: [],
      ProfileVerifications: ['phone', 'instagram', 'facebook'].map((id) =>
        expect.objectContaining({ id, status: false }),
      ),
      AppProfile: null,
    });
  }
});

test('only the neighbours that exist are neighbours', () => {
  const neighbour: AdjacentProfile = {
    user_id: 7,
    pointer: 'to 7',
    name: 'Ayşe',
    age: '31',
    profile_picture: { url: 'ayse.jpg' },
  };
  const of = (prev: AdjacentProfile | null, next: AdjacentProfile | null) =>
    userOf({ interaction: { adjacent_profiles: { prev, next } } }).PrevAndNextProfiles;
  // The age stays the text "31" as it came. The missing neighbour has the number 18 instead.
  expect(of(neighbour, null)).toEqual({
    prev: { userId: 7, pointer: 'to 7', thumbnail: 'ayse.jpg', name: 'Ayşe', age: '31' },
    next: expect.objectContaining({ userId: -1, pointer: '', age: 18 }),
  });
  // An ID of -1 means nobody, even where the record carries a name and a picture: the name has to
  // read as empty.
  expect(of({ ...neighbour, user_id: -1 }, neighbour).prev).toMatchObject({ userId: -1, name: '' });
});

test('the short facts say the sign without its key, whose drawing they show', () => {
  const { Tags } = userOf({
    personal_information: {
      zodiac: answer('Aslan_leo'),
      marital_status: answer(''),
      occupation: answer('Öğretmen'),
    },
  });
  // "Aslan_leo" is cut at the underscore and leaves "Aslan". The empty marital status gives no
  // tag, so the sign is second, at the index 1 used below.
  expect(Tags.map(({ key, text }) => [key, text])).toEqual([
    ['occupation', 'Öğretmen'],
    ['zodiac', 'Aslan'],
  ]);
  // A missing icon falls back to a plain `View`, so it is compared as a drawing that differs from
  // the sign's.
  const drawn = (icon = <View />) => render(icon).toJSON();
  expect(drawn(Tags[1]?.icon)).toEqual(drawn(ZodiacSignIcons.leo));
});

test('answers come in the order of the questions, without the unanswered and the two long texts', () => {
  const { TextQuestions } = userOf({
    about_detail: {
      books: answer('Şiir', { is_locked: true }),
      music: answer('Caz', { is_liked: true }),
      animals: answer(null),
      sport: answer(''),
      me: answer('Ben'),
    },
  });
  // Music comes first although the record starts with books. The null and the empty answer are
  // gone, and so is `me`, which is no question of the table. The locked answer stays in the list.
  expect(TextQuestions).toEqual([
    expect.objectContaining({ fieldName: 'music', text: 'Caz', match: true, isLocked: false }),
    expect.objectContaining({ editKey: 'aboutdetail_book', isLocked: true }),
  ]);
});

// Only a real `true` inside `interaction` counts. The text "yes" is truthy and still gives false,
// and a flag at the top of the record isn't looked at.
test.each<[string, boolean, object]>([
  ['the flag of the viewer', true, { interaction: { is_superliked: true } }],
  ['a text in its place', false, { interaction: { is_superliked: 'yes' } }],
  ['the flag of a card alone', false, { is_superliked: true }],
])('a super like: %s', (_, expected, record) => {
  expect(userOf(record).IsSuperLike).toBe(expected);
});

/**
 * Here 1 is the ID of the service's own account and 2 that of another member.
 */
const card = (user_id: number, velvano_profile: string) =>
  userOf({ pointers: { user_id }, velvano_profile }).AppProfile;
const noContact = { whatsApp: '', phoneNumber: '', email: '', aboutYourself: '' };
// Null means that there is no card to show: another account, an empty text, a text that doesn't
// parse, or JSON that is a list. An empty object still counts as a card, with each field an empty
// string. A phone number sent as a number stays one.
test.each([
  ['another member', card(2, '{"Email":"a@b.c"}'), null],
  ['no text', card(1, ''), null],
  ['no JSON', card(1, '{'), null],
  ['no record', card(1, '["a@b.c"]'), null],
  ['an empty record', card(1, '{}'), noContact],
  [
    'a record',
    card(1, '{"PhoneNumber":5550000002,"Email":"a@b.c"}'),
    { ...noContact, phoneNumber: 5550000002, email: 'a@b.c' },
  ],
])('the contact card of %s', (_, contact, expected) => {
  expect(contact).toEqual(expected);
});

test('a harmony without a score says so', () => {
  // The zodiac score of 0 and the scores left out must all come back as -1.
  const harmony = new HarmonyObject({ summary: { zodiac: 0, character: 55 } } as HarmonyRecord);
  expect(harmony.SummaryObject).toEqual({
    zodiac: -1,
    character: 55,
    hobby: -1,
    lifestyle: -1,
    total: -1,
  });
  // The order is that of `harmonyCards`, with hobby before character, and not that of the summary.
  // A score of -1 isn't above 0, so its text is "--".
  expect(harmony.SummaryArray.map(({ type, valueText }) => [type, valueText])).toEqual([
    ['zodiac', '--'],
    ['hobby', '--'],
    ['character', '55'],
    ['lifestyle', '--'],
  ]);
});

test('each score stands for what it is named after', () => {
  // Five different numbers, so that two keys mixed up in either class would show.
  const scores = { zodiac: 11, character: 22, hobby: 33, lifestyle: 44, total: 55 };
  expect(new HarmonyObject({ summary: scores } as HarmonyRecord).SummaryObject).toEqual(scores);
  // The flag is split off, so that the remaining keys can be compared with the same scores.
  const { isPerfectMatch, ...compared } = userOf({
    harmony: { ...scores, is_perfect_match: true },
  }).Compare;
  expect({ isPerfectMatch, compared }).toEqual({ isPerfectMatch: true, compared: scores });
});
