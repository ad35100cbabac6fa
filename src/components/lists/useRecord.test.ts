/*
 * Drives useRecord through three keys with answers released by hand, to show that neither an old
 * record nor a late answer reaches the screen of another key.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useRecord } from './useRecord';

test('another key shows nothing of the last one, and gets no late answer of its', async () => {
  // Holds the resolver of each request under its user id, so the test decides when and in which
  // order answers come.
  const answers: Record<string, (name: string) => void> = {};
  const { result, rerender } = renderHook(
    ({ userId }: { userId: number }) =>
      useRecord(userId, () => new Promise<string>((resolve) => (answers[userId] = resolve))),
    { initialProps: { userId: 1 } },
  );
  await act(async () => answers[1]?.('Mehmet'));
  expect(result.current).toMatchObject({ phase: 'loaded', answer: 'Mehmet' });

  const seen: unknown[] = [];
  rerender({ userId: 2 });
  seen.push(result.current.phase);
  rerender({ userId: 3 });
  // User 2's answer arrives when 3 is already wanted, so it is dropped and the phase stays
  // 'loading'.
  await act(async () => answers[2]?.('Ahmet'));
  seen.push(result.current.phase);
  await act(async () => answers[3]?.('Jonas'));
  seen.push(result.current.answer);
  expect(seen).toEqual(['loading', 'loading', 'Jonas']);
});
