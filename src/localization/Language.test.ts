/*
 * Tests the lookup of texts and the tables behind it. The first tests set the member's language
 * through a mocked session and read single keys; the later ones go through whole tables, comparing
 * them with the Turkish texts for placeholders and for words left untranslated.
 */
import { GetUserLanguage } from '@/store/session';
import { LanguageTableEnglish } from './english';
import { LanguageTableFallback } from './fallback';
import { LanguageTableGerman } from './german';
import { Language, LanguageForBuiltKey } from './Language';
import { LanguageWithParameters } from './LanguageWithParameters';
import { LanguageTableTurkish } from './turkish';

// Jest's Babel transform lifts this call above the imports, so the modules under test receive the
// mock.
jest.mock('@/store/session', () => ({ GetUserLanguage: jest.fn() }));
/**
 * The value stays set until the next call, so each test that reads a text sets its language first.
 */
const memberSpeaks = (language: string) => jest.mocked(GetUserLanguage).mockReturnValue(language);

test.each([
  ['turkish', 'acc_quit', 'Vazgeç'],
  ['german', 'acc_quit', 'Abbrechen'],
  ['english', 'acc_quit', 'Cancel'],
  // Only the three exact names choose a table.
  ['German', 'acc_quit', 'Vazgeç'],
  ['', 'acc_quit', 'Vazgeç'],
  // Turkish has it in the fallback table only.
  ['turkish', 'edit_placeholder_generic', 'Ekle'],
  ['german', 'edit_placeholder_generic', 'Hinzufügen'],
  // Keys built from what another member's app wrote.
  ['english', 'quote_aboutyourself', 'From the Profile'],
  ['english', 'quote_', undefined],
  ['turkish', 'constructor', undefined],
])('for "%s", %s reads %s', (language, key, text) => {
  memberSpeaks(language);
  expect(LanguageForBuiltKey(key)).toBe(text);
});

test('follows the member at every call', () => {
  memberSpeaks('turkish');
  expect(Language('ui_success')).toBe('Başarılı!');
  memberSpeaks('english');
  expect(Language('ui_success')).toBe('Success!');
});

// '$&' and '$$' have a special meaning in a replacement string of String.replace, so the third
// case fails if values are passed to it unescaped. In the last case '$1;' first becomes '$2;',
// which the second value then fills.
test.each([
  ['fills the place', ['Ayşe'], 'Hoş Geldin Ayşe!'],
  ['leaves a place without a value', [], 'Hoş Geldin $1;!'],
  ['keeps a value as typed', ['$& $1 $$'], 'Hoş Geldin $& $1 $$!'],
  ['fills a later place inside an earlier value', ['$2;', 'Ayşe'], 'Hoş Geldin Ayşe!'],
])('%s', (_, values, text) => {
  memberSpeaks('turkish');
  expect(LanguageWithParameters('fraud_warning_1', values)).toBe(text);
});

/**
 * match returns null when nothing is found, hence the empty list.
 */
const placeholders = (text: string) => text.match(/\$\d+;/g) ?? [];
/**
 * Turkish is spread last, so it wins where both tables have a key.
 */
const turkishTexts = new Map(Object.entries({ ...LanguageTableFallback, ...LanguageTableTurkish }));
const mayBeEmpty = ['vv_functions_text_1_1', 'vv_functions_text_1_2'];

test.each([
  ['Turkish', LanguageTableTurkish],
  ['German', LanguageTableGerman],
  ['English', LanguageTableEnglish],
  ['fallback', LanguageTableFallback],
])('every %s text says something and has its Turkish twin’s placeholders', (_, table) => {
  // Joining the placeholders compares their order as well as their number. A key without a Turkish
  // text may have none.
  const faulty = Object.entries(table).filter(
    ([key, text]) =>
      (text.trim() === '' && !mayBeEmpty.includes(key)) ||
      text === key ||
      placeholders(text).join() !== placeholders(turkishTexts.get(key) ?? '').join(),
  );
  expect(faulty).toEqual([]);
});

test.each([
  [
    'German',
    LanguageTableGerman,
    ['locked_placeholder', 'navigation_bar_profile', 'service_phone'],
  ],
  [
    'English',
    LanguageTableEnglish,
    // The landing page speaks Turkish to everyone.
    ['fraud_warning_7', 'landing_mobile_page_gender', 'locked_placeholder', 'service_mail'],
  ],
])('%s members read no Turkish', (_, table, sameWord) => {
  // Only letters that German lacks are listed; ö and ü would report correct German texts.
  const untranslated = Object.entries(table)
    .filter(([key, text]) => text === turkishTexts.get(key) || /[ğışĞİŞ]/.test(text))
    .map(([key]) => key);
  // The comparison is exact, so the expected keys have to be in sorted order, and a key must leave
  // the list once its text differs.
  expect(untranslated.sort()).toEqual(sameWord);
});
