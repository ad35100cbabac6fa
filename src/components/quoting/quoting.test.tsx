/*
 * Renders QuoteBlock from JSON records and checks the words, whether there is a drawing, and that
 * unknown types draw nothing. The language is mocked, so titles can be compared as plain text.
 */
import { render, screen } from '@testing-library/react-native';
import { QuoteObject } from '@/components/chat/QuoteObject';
import { HobbiesIcons } from '@/components/facts/features';
import { GetUserLanguage } from '@/store/session';
import { QuoteBlock } from './blocks/QuoteBlock';

// Only the language is replaced; the rest of the session module stays real.
jest.mock('@/store/session', () => ({
  ...jest.requireActual('@/store/session'),
  GetUserLanguage: jest.fn(() => 'english'),
}));

/**
 * The keyword goes into both keyword fields, because some blocks read the title's and others the
 * icon's. One row of the table thus fits either kind.
 */
const draw = (quoteType: string, keyword = '') => {
  const record = {
    quoteVersion: 2,
    quoteType,
    quotedText: 'What it says',
    quotedTitleKeyword: keyword,
    quotedIconKeyword: keyword,
  };
  // The record goes in as a string, so QuoteObject's own parsing is tested along with the block.
  return render(<QuoteBlock quoteObject={new QuoteObject(JSON.stringify(record))} />);
};
/** The lines of all drawings in it. */
const linesIn = (drawn: unknown) => JSON.stringify(drawn).match(/"d":"[^"]+"/g) ?? [];

// Each row gives type, keyword, expected title and whether a drawing is expected. Names such as
// "constructor" and "__proto__" exist on plain objects and would show up a lookup that takes
// inherited members for entries.
test.each([
  ['profileHobbies', 'hobby_archery', 'Hobby', true],
  ['profileHobbies', 'hobby_of_tomorrow', 'Hobby', true],
  ['profileLife', 'character_general_savings', "That's Me", true],
  ['profileLife', 'life_types_smart', "That's Me", false],
  ['profileCharacter', 'life_types_smart', 'Personality', true],
  ['profileCharacter', '__proto__', 'Personality', false],
  ['profileGeneralInformation', 'height', 'Height', true],
  ['profileGeneralInformation', 'maritalstatus', '', true],
  ['profileGeneralInformation', 'constructor', '', false],
  ['profileTextArea', 'theater', 'Taste in Movies', true],
  ['profileTextArea', 'toString', '', false],
  ['profileText', 'lookingfor', 'Looking For', true],
  ['profileText', 'constructor', '', true],
])('a quote of %s "%s" reads "%s"', (type, keyword, title, hasDrawing) => {
  const drawn = draw(type, keyword).toJSON();
  expect(screen.getByText('What it says')).toBeTruthy();
  // An empty title in the table means that no title is checked.
  if (title) expect(screen.getByText(title)).toBeTruthy();
  // Only the presence of path data counts here, not which drawing it is.
  expect(linesIn(drawn).length > 0).toBe(hasDrawing);
});

// Compares path data, since the whole trees differ: one has the row around the icon, the other is
// the icon alone.
test('hobbies that the app does not know share one drawing', () => {
  const drawn = linesIn(draw('profileHobbies', 'hobby_of_tomorrow').toJSON());
  expect(drawn).toEqual(linesIn(render(HobbiesIcons.hobby_not_found).toJSON()));
});

// The first two are inherited by plain objects, "storyImage" has no block, and "none" is left out
// of the table on purpose of its type.
test.each(['constructor', '__proto__', 'storyImage', 'none'])('%s is no kind of quote', (type) => {
  expect(draw(type).toJSON()).toBeNull();
});

// The mocked language is read when the title is drawn, so it has to be set before draw. It stays
// German afterwards unless the mock is reset, which a test added below would notice.
test('titles follow the member', () => {
  jest.mocked(GetUserLanguage).mockReturnValue('german');
  draw('profileLife', 'character_general_savings');
  expect(screen.getByText('Typisch ich')).toBeTruthy();
});
