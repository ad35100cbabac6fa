import type { LanguageName } from '../../src/api/records';

/** One text in Turkish, English and German. */
export type Text = readonly [turkish: string, english: string, german: string];

export function inLanguage(language: LanguageName, [turkish, english, german]: Text): string {
  return { turkish, english, german }[language];
}

export const noText: Text = ['', '', ''];
export const sameText = (text: string): Text => [text, text, text];
