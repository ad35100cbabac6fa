/*
 * Checks what maskSecrets hides and what it must leave as it was, in objects, JSON texts, queries
 * and errors.
 */
import { maskSecrets } from './maskSecrets';

// Each row holds a title, the input and the expected copy. Texts keep their spelling around the
// mask: 'auth%5Fcode' is decoded only to compare it with the secret names, and is written back
// encoded. Empty and null secrets stay, so a report still shows that they were missing.
test.each([
  [
    'a header',
    { Authorization: 'Bearer x', accept: 'json' },
    { Authorization: '***', accept: 'json' },
  ],
  [
    'a nested field',
    { a: [{ old_password: 'x', name: 'y' }] },
    { a: [{ old_password: '***', name: 'y' }] },
  ],
  ['JSON inside a text', { body: '{"jwt":"x","id":1}' }, { body: '{"jwt":"***","id":1}' }],
  [
    'JSON inside JSON',
    '{"data":"{\\"new_value\\":\\"x\\"}"}',
    '{"data":"{\\"new_value\\":\\"***\\"}"}',
  ],
  ['a query', '/me?password=a%20b&page=2#x', '/me?password=***&page=2#x'],
  ['an encoded query name', '/me?auth%5Fcode=a', '/me?auth%5Fcode=***'],
  // Whoever knows its name can listen to it.
  ['the live channel', { pusher_channel: 'x' }, { pusher_channel: '***' }],
  ['an empty secret', { jwt: '', access_token: null }, { jwt: '', access_token: null }],
  ['harmless text', 'Ayşe: 2 + 2 = 4', 'Ayşe: 2 + 2 = 4'],
])('%s', (_, value, expected) => {
  expect(maskSecrets(value)).toEqual(expected);
});

test('an error keeps its words and loses its secrets, also when it refers to itself', () => {
  const error = Object.assign(new Error('no answer'), { config: { headers: { cookie: 'x' } } });
  // The error is noted as seen before its fields are walked, so its reference to itself becomes
  // '[repeated]' instead of an endless descent. Name and message are copied by hand, because
  // listing an error's entries leaves them out.
  expect(maskSecrets(Object.assign(error, { self: error }))).toEqual({
    name: 'Error',
    message: 'no answer',
    config: { headers: { cookie: '***' } },
    self: '[repeated]',
  });
});
