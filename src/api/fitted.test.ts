import { type Example, fitted, needs } from './fitted';

type Entry = { id: number; name: string; isNew: boolean; tags: string[]; place: { city: string } };
const example: Example<Entry> = {
  [needs]: ({ id }) => id,
  id: 0,
  name: '',
  isNew: false,
  tags: [''],
  place: { city: '?' },
};
const whole = { id: 7, name: 'Elif', isNew: true, tags: ['a'], place: { city: 'İzmir' }, more: 1 };

test.each<[string, object, object]>([
  ['numbers and texts stand for each other', { id: '7', name: 5 }, { id: 7, name: '5' }],
  ['a flag may be a number', { isNew: 1 }, { isNew: true }],
  ['also as text', { isNew: '1' }, { isNew: true }],
  ['or a number a flag', { id: true }, { id: 1 }],
  ['but an empty text is no number', { isNew: 0, id: ' ' }, { isNew: false, id: 0 }],
  ['nor is a word', { id: 'x' }, { id: 0 }],
  ['an empty list stands for an empty record', { place: [] }, { place: { city: '?' } }],
  ['a list loses what is none of its entries', { tags: [null, 'a', {}, 2] }, { tags: ['a', '2'] }],
])('%s', (_, given, expected) => {
  expect(fitted<Entry>(example, { ...whole, ...given })).toEqual({ ...whole, ...expected });
});

test('a list keeps the entries that can be told apart, and isn’t copied when it is whole', () => {
  const list = [whole, { ...whole, id: 8 }];
  expect(fitted<Entry[]>([example], list)).toBe(list);
  const mended = fitted<Entry[]>([example], [whole, null, { name: 'Nobody' }, { id: 9 }]);
  expect(mended.map(({ id }) => id)).toEqual([7, 9]);
  expect(mended[0]).toBe(whole);
  expect(fitted<Entry[]>([example], {})).toEqual([]);
});
