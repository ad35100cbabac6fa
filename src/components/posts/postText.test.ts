/*
 * Checks that `postText` joins lines with a single space, for a status and for a changed answer.
 * Line breaks, `\r`, blank lines and the spaces around them all collapse.
 */
import { logIn } from '@/store/testMember';
import type { FeedObject } from './FeedObject';
import { postText } from './postText';

const post = (parts: object) => ({ status_text: '', ...parts }) as FeedObject;

test.each([
  ['a status', post({ news_type: 1, status_text: 'Zeile eins\nZeile zwei\r\n\n drei' })],
  [
    'a changed answer',
    post({ news_type: 10, updated_field_name: '', new_value: 'Zeile eins\nZeile zwei\n\ndrei' }),
  ],
])('the lines of %s keep apart', (_, { ...parts }) => {
  // The changed answer also fetches a phrase through `Language`; logging in comes before that.
  logIn();
  expect(postText(parts as FeedObject).text.trim()).toBe('Zeile eins Zeile zwei drei');
});
