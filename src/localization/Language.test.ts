import { GetUserLanguage } from '@/store/session';
import { LanguageTableEnglish } from './english';
import { LanguageTableFallback } from './fallback';
import { LanguageTableGerman } from './german';
import { Language, LanguageForBuiltKey } from './Language';
import { LanguageWithParameters } from './LanguageWithParameters';
import { LanguageTableTurkish } from './turkish';

jest.mock('@/store/session', () => ({ GetUserLanguage: jest.fn() }));
const memberSpeaks = (language: string) => jest.mocked(GetUserLanguage).mockReturnValue(language);

test.each([
  ['turkish', 'acc_quit', 'Vazgeç'],
  ['german', 'acc_quit', 'Abbrechen'],
  ['english', 'acc_quit', 'Quit'],
  // Only the three exact names choose a table.
  ['German', 'acc_quit', 'Vazgeç'],
  ['', 'acc_quit', 'Vazgeç'],
  // The fallback's texts are Turkish for everyone.
  ['turkish', 'edit_placeholder_generic', 'Ekle'],
  ['german', 'edit_placeholder_generic', 'Ekle'],
  // Keys built from what another member's app wrote.
  ['english', 'quote_aboutyourself', 'Hakkında'],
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

test.each([
  ['fills the place', ['Ayşe'], 'Hoş Geldin Ayşe!'],
  ['leaves a place without a value', [], 'Hoş Geldin $1;!'],
  ['keeps a value as typed', ['$& $1 $$'], 'Hoş Geldin $& $1 $$!'],
  ['fills a later place inside an earlier value', ['$2;', 'Ayşe'], 'Hoş Geldin Ayşe!'],
])('%s', (_, values, text) => {
  memberSpeaks('turkish');
  expect(LanguageWithParameters('fraud_warning_1', values)).toBe(text);
});

const placeholders = (text: string) => text.match(/\$\d+;/g) ?? [];

test.each([
  ['Turkish', LanguageTableTurkish, LanguageTableTurkish],
  ['German', LanguageTableGerman, LanguageTableTurkish],
  ['English', LanguageTableEnglish, LanguageTableTurkish],
  ['fallback', LanguageTableFallback, LanguageTableFallback],
])('every %s text says something and has its Turkish twin’s placeholders', (_, table, twins) => {
  const twinOf = new Map(Object.entries(twins));
  const faulty = Object.entries(table).filter(
    ([key, text]) =>
      text.trim() === '' ||
      text === key ||
      placeholders(text).join() !== placeholders(twinOf.get(key) ?? '').join(),
  );
  expect(faulty).toEqual([]);
});
