/*
 * Checks where scores land on the radar and which edges are dashed. Records are cast from a
 * summary alone, so the record type does not complain about the fields left out.
 */
import type { HarmonyRecord } from '@/api/records';
import { HarmonyObject } from '../../record/UserModels';
import { extractCoordinates, extractPropsForPath } from './radar';

const harmonyWith = (summary: HarmonyRecord['summary']) =>
  new HarmonyObject({ summary } as HarmonyRecord);

// The first case leaves out hobby and expects x 65.65. That is a score of -1: the distance is 35 -
// 0.65 = 34.35, and 100 - 34.35 = 65.65.
test.each<[HarmonyRecord['summary'], ...[x: number, y: number][]]>([
  [{ zodiac: 80, character: 60, lifestyle: 40 }, [100, 13], [174, 100], [100, 161], [65.65, 100]],
  [
    { zodiac: 100, character: 100, lifestyle: 100, hobby: 100 },
    [100, 0],
    [200, 100],
    [100, 200],
    [0, 100],
  ],
])('each score has its corner: %j', (summary, ...expected) => {
  const { zodiac, character, lifestyle, hobby } = extractCoordinates(harmonyWith(summary));
  // The expected pairs above are matched by position, so this order must stay.
  const corners = [zodiac, character, lifestyle, hobby];
  for (const [index, [x, y]] of expected.entries()) {
    expect(corners[index]?.x).toBeCloseTo(x);
    expect(corners[index]?.y).toBeCloseTo(y);
  }
});

test('only edges between two scores are solid', () => {
  const harmony = harmonyWith({ zodiac: 80, character: 60, lifestyle: 40 });
  const corners = extractCoordinates(harmony);
  const dashes = (['character', 'hobby'] as const).map(
    (to) => extractPropsForPath(harmony, 'zodiac', to, corners).strokeDasharray,
  );
  expect(dashes).toEqual([undefined, '8']);
});
