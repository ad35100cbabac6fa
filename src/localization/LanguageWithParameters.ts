import { Language, type TextKey } from './Language';

/** Fills "$1;" with the first value, "$2;" with the second and so on, each at its first place. */
export function LanguageWithParameters(key: TextKey, values: readonly (string | number)[]): string {
  // A function as replacement, so that a name like "$&" comes out as typed.
  return values.reduce<string>(
    (text, value, index) => text.replace(`$${index + 1};`, () => String(value)),
    Language(key),
  );
}
