/*
 * Checks the tables that turn the keys of facts into drawings and titles, and the functions that
 * read them. Most lookups are compared by identity, which works because each table creates its
 * elements once. The mocked `GetUserLanguage` decides the language, and titles follow it because
 * they are getters.
 */
import { render } from '@testing-library/react-native';
import { GetUserLanguage } from '@/store/session';
import {
  CharacterIcons,
  HobbiesIcons,
  LifeStyleIcons,
  ProfileCharacterFeatureExporter,
  ProfileHobbyExporter,
  ProfilePersonalityExporter,
} from './features';
import { ProfileZodiacSignTag } from './ProfileZodiacSignTag';
import {
  GenerateArrayForPersonalInformation,
  PersonalInformationFields,
  PersonalInformationIcons,
  ReturnReadableStringForProfilePersonalInformationKey,
} from './personalInformation';
import {
  GetTextQuestionInsideByKey,
  ReturnReadableStringForProfileTextQuestionsKey,
  TextQuestionIcons,
} from './textQuestions';
import { ZodiacSignIcons } from './ZodiacSignIcons';

jest.mock('@/store/session', () => ({ GetUserLanguage: jest.fn(() => 'english') }));

const unknownHobby = HobbiesIcons.hobby_not_found;

// 'constructor' and 'toString' exist on ordinary objects, so these rows hold only while the tables
// have no prototype. The foreign keys are valid in the other table of the pair, and must not be
// found in this one.
test.each([
  ['hobby', ProfileHobbyExporter('hobby_archery'), HobbiesIcons.hobby_archery],
  ['unknown hobby', ProfileHobbyExporter('hobby_juggling'), unknownHobby],
  ['hobby without a key', ProfileHobbyExporter(), unknownHobby],
  ['hobby named like a method', ProfileHobbyExporter('constructor'), unknownHobby],
  ['feature', ProfileCharacterFeatureExporter('life_types_smart'), CharacterIcons.IconWand],
  ['foreign feature', ProfileCharacterFeatureExporter('character_general_savings'), undefined],
  ['feature named like a method', ProfileCharacterFeatureExporter('toString'), undefined],
  [
    'way of life',
    ProfilePersonalityExporter('character_general_charity'),
    LifeStyleIcons.IconHeart,
  ],
  ['foreign way of life', ProfilePersonalityExporter('life_types_friendly'), undefined],
  ['fact named like a method', PersonalInformationIcons.constructor, undefined],
])('%s', (_, icon, expected) => {
  expect(icon).toBe(expected);
});

test('profiles and their editing share the drawings of 24 facts', () => {
  // 44 keys share 24 drawings: the one for children alone serves seven keys, from 'child' to
  // 'livewithchildren'.
  expect(Object.keys(PersonalInformationIcons)).toHaveLength(44);
  expect(new Set(Object.values(PersonalInformationIcons)).size).toBe(24);
  expect(PersonalInformationIcons.occupation_id).toBe(PersonalInformationIcons.occupation);
  // The profile's 'wants_child' uses the common drawing of children, while editing's
  // 'wantchildren' has its own.
  expect(PersonalInformationIcons.wantchildren).not.toBe(PersonalInformationIcons.wants_child);
  // Lists the profile fields that lack a drawing, so a failure names the missing keys.
  expect(PersonalInformationFields.filter(({ key }) => !PersonalInformationIcons[key])).toEqual([]);
});

// The part after the first underscore is the key, so 'Löwe_leo_1' still gives leo. Without an
// underscore the default 'generic' steps in. 'Löwe_' yields an empty key, not a missing one, so
// the default doesn't apply and nothing is drawn. Capitals count: 'Leo' is not 'leo'.
test.each([
  ['Löwe_leo', ZodiacSignIcons.leo],
  ['Löwe_leo_1', ZodiacSignIcons.leo],
  ['Löwe', ZodiacSignIcons.generic],
  ['', ZodiacSignIcons.generic],
  ['Löwe_', null],
  ['Löwe_Leo', null],
  ['Löwe_constructor', null],
])('the sign "%s" has its drawing', (value, drawing) => {
  // A null drawing is expected as null, which is what `toJSON` gives when nothing is rendered.
  expect(render(<ProfileZodiacSignTag value={value} />).toJSON()).toEqual(
    drawing && render(drawing).toJSON(),
  );
});

test('a profile lists what was answered, in its own order', () => {
  const answers = {
    disabilities: { value: null },
    weight: { value: 0 },
    name: { value: 'Ayşe' },
    zodiac: { value: 'Leo_leo' },
    eye_color: { value: '' },
    location: { value: 'İzmir' },
  };
  // Location comes before weight although the record has them the other way round. A weight of 0
  // is an answer, while null and the empty text are not. Name and zodiac are answered, but are no
  // fields of this list.
  expect(GenerateArrayForPersonalInformation(answers)).toEqual([
    {
      fieldName: 'location',
      title: 'Lives In',
      value: 'İzmir',
      icon: PersonalInformationIcons.location,
      iconKeyword: 'location',
    },
    expect.objectContaining({ fieldName: 'weight', value: 0 }),
  ]);
  expect(GenerateArrayForPersonalInformation(null)).toEqual([]);
});

test.each([
  ['turkish', 'Boy', 'Sinema zevki'],
  ['german', 'Größe', 'Filmgeschmack'],
  ['english', 'Height', 'Taste in Movies'],
])('titles follow the member: %s', (language, height, theater) => {
  // The value outlasts its row; the last row sets English again for the test that follows.
  jest.mocked(GetUserLanguage).mockReturnValue(language);
  expect(ReturnReadableStringForProfilePersonalInformationKey('height')).toBe(height);
  expect(ReturnReadableStringForProfileTextQuestionsKey('theater')).toBe(theater);
  expect(GetTextQuestionInsideByKey('theater').title).toBe(theater);
  // Reads each title anew in this row's language, so a text left empty in one language shows up
  // here.
  const untitled = [...PersonalInformationFields, ...TextQuestionIcons].filter(
    ({ title }) => title === '',
  );
  expect(untitled).toEqual([]);
});

test("editing's names have no title, and are no questions", () => {
  // 'eyecolor' has a drawing in `PersonalInformationIcons`, but titles are looked up among the
  // profile's keys, where it is 'eye_color'.
  expect(ReturnReadableStringForProfilePersonalInformationKey('eyecolor')).toBe('');
  expect(ReturnReadableStringForProfileTextQuestionsKey('aboutdetail_tv')).toBe('');
  expect(GetTextQuestionInsideByKey('theater').editKey).toBe('aboutdetail_movie');
  // The fallback keeps the key that was asked for and has no `icon` at all.
  expect(GetTextQuestionInsideByKey('me')).toEqual({
    title: '',
    key: 'me',
    editKey: '',
    color: ['#FFFFFF', '#FFFFFF'],
  });
});
