/*
 * Holds the quote's text form to its rules in both directions. The helper written goes from a
 * modal state to JSON, and the tables go from JSON to a quote and back. Whatever can't be read has
 * to end up equal to noQuote, the text of a quote built from nothing.
 */
import { EQuotingSource, QuoteObject } from './QuoteObject';

const payload = {
  avatarUrl: '',
  quotedImageUrl: '',
  quotedText: '',
  quotedTitleKeyword: '',
  quotedIconKeyword: '',
  quotedIconBackgroundColors: [],
  quotedIcon: null,
  userId: 1002,
  name: 'Mehmet',
  age: 34,
  getProfilePointer: 'profile',
  sendMessagePointer: 'send',
};
const written = (source: EQuotingSource) => {
  const quote = new QuoteObject();
  quote.ConfigureQuoteObjectFromModalState({ source, customPayload: payload });
  return quote.GetJson;
};
const noQuote = new QuoteObject().GetJson;

test('a quote is written as eight fields in order, without what belongs to the modal', () => {
  // Compared as text and not as an object, so a changed order of the keys fails, too.
  expect(written('feedText')).toBe(
    '{"quoteVersion":2,"quoteType":"feedText","avatarUrl":"","quotedImageUrl":"","quotedText":"",' +
      '"quotedTitleKeyword":"","quotedIconKeyword":"","quotedIconBackgroundColors":[]}',
  );
});

test.each([
  ['what this app writes', written(EQuotingSource.profileTextArea), true],
  ['the first format', '{"quoteVersion":1,"quoteType":"feedText"}', false],
  ['the same in the present format', '{"quoteVersion":2,"quoteType":"feedText"}', true],
  ['a format to come', '{"quoteVersion":99,"quoteType":"feedText"}', true],
  ['no version', '{"quoteType":"feedText"}', false],
  ['no type', '{"quoteVersion":2}', false],
  ['nothing', '', false],
])('%s is read back unchanged', (_, text, canBeShown) => {
  // Nothing is filled in on reading: a record with two fields is written with the same two. Only
  // the empty text, which falls back to the default record, comes out longer than it went in.
  const quote = new QuoteObject(text);
  expect(quote.GetJson).toBe(text || noQuote);
  expect(quote.CanBeShown).toBe(canBeShown);
});

test('null says as little as a missing field', () => {
  const quote = new QuoteObject('{"quoteVersion":2,"quoteType":"feedText","quotedText":null}');
  // A null entry is dropped before the record is kept, so the getter finds no field at all.
  expect([quote.CanBeShown, quote.GetQuotedText]).toEqual([true, undefined]);
  expect(new QuoteObject('{"quoteVersion":2,"quoteType":null}').CanBeShown).toBe(false);
});

test.each([
  '{broken',
  'null',
  '7',
  '[]',
  '{"quoteVersion":2,"quoteType":"feedText","quotedText":{}}',
  '{"quoteVersion":"2","quoteType":"feedText"}',
  '{"quoteVersion":2,"quoteType":"feedText","quotedIconBackgroundColors":[{}]}',
  undefined,
  { quoteVersion: 2, quoteType: 'feedText' },
])('%j is no quote', (text) => {
  // One field that doesn't fit rejects the whole record, even beside a good version and type.
  expect(new QuoteObject(text).GetJson).toBe(noQuote);
});
