/*
 * Checks which quoted pictures a message from another member may keep. Each row sends one address
 * through receivedQuote: a picture at a host that isn't accepted loses its address, while the
 * quote itself can still be shown.
 */
import { QuillhavenAPIInstance } from '@/api/QuillhavenAPISetup';
import { receivedQuote } from './receivedQuote';
import { fromOther, logIn, me, other, threadMessage } from './testMessages';

beforeAll(() => {
  logIn(me);
  QuillhavenAPIInstance.changeConfigApi('endPoint', 'https://www.velvano.test');
});

/**
 * Its portrait host counts as a whole: photos.cdn.test is accepted through it, but the parent
 * cdn.test isn't.
 */
const sender = (user_id: number) => ({
  user_id,
  name: 'Mehmet',
  profile_picture_url_retina: 'https://photos.cdn.test/140/1002.jpg',
});

// Rows with an "@" after the host fail because only a slash, "?", "#" or the end may follow it, so
// no host is read at all.
test.each([
  ['below the service', 'https://img3.velvano.test/780/1001.jpg', true],
  ['beside the sender’s portrait', 'https://photos.cdn.test/780/1001.jpg', true],
  ['somewhere else', 'https://spy.test/elif.png', false],
  ['beside the photos', 'https://cdn.test/elif.png', false],
  ['at a similar name', 'https://velvano.test.spy.test/elif.png', false],
  ['behind a false name', 'https://www.velvano.test@spy.test/elif.png', false],
  ['where programs differ', 'https://www.velvano.test\\@spy.test/elif.png', false],
  ['on the phone', 'file:///sdcard/elif.png', false],
])('a quoted picture %s', (_, quotedImageUrl, isShown) => {
  const quote = JSON.stringify({ quoteVersion: 2, quoteType: 'profileImage', quotedImageUrl });
  const message = threadMessage(1, { ...fromOther, type: 'quote', quote });
  const shown = receivedQuote({ ...message, sender_info: sender(other) });
  expect(shown.GetQuotedImageUrl).toBe(isShown ? quotedImageUrl : '');
  expect(shown.CanBeShown).toBe(true);
  // An own one stays as it was sent, or it wouldn't be found again.
  expect(receivedQuote({ ...message, sender_info: sender(me) }).GetJson).toBe(quote);
});
