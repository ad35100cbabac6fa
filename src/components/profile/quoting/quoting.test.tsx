/*
 * Presses like buttons and a trait in real profile sections and checks what reaches the handlers
 * in `joints.quotes`. Both tests draw the elements of one table, which show member 1002. The first
 * is logged in as 1001, so a press must quote; the second logs in as 1002, so it must not. The
 * analytics spy and the `quote` mock are shared by the tests and cleared before each one.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { EQuotingSource } from '@/components/chat/QuoteObject';
import { firebaseAnalytics } from '@/platform/services/firebaseAnalytics';
import { providedStore } from '@/store/store';
import { logIn } from '@/store/testMember';
import { ProfileTextQuestions } from '../answers/ProfileTextQuestions';
import { joints } from '../joints';
import { ProfileInlinePhoto } from '../photos/ProfileInlinePhoto';
import { userOf } from '../record/UserModels';
import { ProfileCharacterFeatures } from '../sections/features/ProfileCharacterFeatures';
import { ProfileBigTextArea } from '../sections/ProfileBigTextArea';
import { ProfilePersonalInformation } from '../sections/ProfilePersonalInformation';

const said = (value: string) => ({ value, is_liked: false, is_locked: false });
/**
 * The expected items below come from this record, such as "Sen" from `looking_for`. The pictures
 * have different URLs, so a wrong index would show: index 2 must quote 3.jpg.
 */
const record = {
  pointers: { user_id: 1002, get_profile: 'profile', send_message: 'message' },
  personal_information: { name: said('Mehmet'), age: said('37'), height: said('175 cm') },
  about_detail: { me: said('Ben'), looking_for: said('Sen'), music: said('Caz') },
  personality: [{ key: 'life_types_smart', value: 'Zeki', is_mutual: true }],
  pictures: [1, 2, 3].map((id) => ({
    picture_id: id,
    url: `${id}.jpg`,
    thumbnail: `${id}s.jpg`,
    caption: '',
  })),
};
const user = userOf(record);

/**
 * The empty implementation keeps events from being sent, while the spy still records the calls.
 */
const log = jest.spyOn(firebaseAnalytics, 'logEvent').mockImplementation(async () => {});
const quote = jest.fn();
const draw = (section: React.ReactElement) =>
  render(<Provider store={providedStore}>{section}</Provider>);

beforeEach(() => {
  logIn(1001);
  log.mockClear();
  quote.mockClear();
  // Each source gets a handler that puts the source before the arguments it was given, so one mock
  // also tells which handler was called.
  const sources = Object.values(EQuotingSource).map((source) => [
    source,
    (...given: unknown[]) => quote(source, ...given),
  ]);
  jest.replaceProperty(joints, 'quotes', Object.fromEntries(sources));
});

/**
 * Each row holds a name, the section, the test ID to press, the names of the events to be logged,
 * the source and a part of the quoted item.
 */
const cases: [string, React.ReactElement, RegExp | string, string[], string, object][] = [
  [
    'a photo',
    <ProfileInlinePhoto key="" userData={user} photoIndex={2} isFirstPictureLoaded />,
    'profile_inline_photo_2_like_button',
    ['ev_profile_photos_like'],
    'profileImage',
    { quotedImageUrl: '3.jpg' },
  ],
  [
    'the text about whom they look for',
    <ProfileBigTextArea key="" user={user} fieldName="lookingfor" title="" />,
    'profile_big_text_area_lookingfor_like_button',
    ['ev_profile_traits_like'],
    'profileText',
    { quotedImageUrl: '1.jpg', quotedText: 'Sen', quotedTitleKeyword: 'lookingfor' },
  ],
  [
    'an answer',
    <ProfileTextQuestions key="" userData={user} refreshFunction={jest.fn()} />,
    'profile_text_question_music_like_button',
    ['ev_profile_questions_like'],
    'profileTextArea',
    {
      quotedTitleKeyword: 'music',
      quotedText: 'Caz',
      quotedIconKeyword: 'music',
      quotedIconBackgroundColors: ['#D1C8FC', '#B9B2FF'],
    },
  ],
  [
    'a trait',
    <ProfileCharacterFeatures key="" userData={user} />,
    'profile_character_features_life_types_smart',
    [],
    'profileCharacter',
    {
      quotedTitleKeyword: 'about_details_character_featues',
      quotedText: 'Zeki',
      quotedIconKeyword: 'life_types_smart',
    },
  ],
];

test.each(cases)('%s is quoted to its member', (_, section, testID, events, source, item) => {
  draw(section);
  fireEvent.press(screen.getByTestId(testID));
  // Compares names and order of the events, not their parameters. For the trait the list is empty,
  // so its press must log nothing.
  expect(log.mock.calls.map(([event]) => event)).toEqual(events);
  // The item may have more keys than the row lists, but the member must match in full. The age is
  // the number 37, although the record has the text "37".
  expect(quote).toHaveBeenCalledWith(source, expect.objectContaining(item), {
    userId: 1002,
    name: 'Mehmet',
    age: 37,
    getProfilePointer: 'profile',
    sendMessagePointer: 'message',
  });
});

test("nothing can be quoted on one's own profile", () => {
  // Replaces the login from `beforeEach`, so that the viewer and the member are the same.
  logIn(1002);
  // The elements in the table share the same empty key, so each is built again from its type and
  // props with the name of its row as key.
  draw(
    <>
      {cases.map(([name, section]) => (
        <section.type key={name} {...(section.props as object)} />
      ))}
      <ProfilePersonalInformation user={user} />
    </>,
  );
  // Shows that the facts were drawn, so the absence of like buttons can't come from an empty
  // screen.
  expect(screen.getByText('175 cm')).toBeTruthy();
  expect(screen.queryAllByTestId(/like_button/)).toEqual([]);
  fireEvent.press(screen.getByText('Zeki'));
  fireEvent.press(screen.getByText('175 cm'));
  expect(quote).not.toHaveBeenCalled();
});
