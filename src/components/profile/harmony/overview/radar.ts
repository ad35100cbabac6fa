import type { HarmonyObject } from '../../record/UserModels';
import type { HarmonyType } from '../harmonyIcons';

type Corner = { x: number; y: number };
type Corners = Record<HarmonyType, Corner>;

const centre = 100;

/** Where the scores lie on the radar, in its own units: 100 of them from the centre to the edge. */
export function extractCoordinates({ SummaryObject }: HarmonyObject): Corners {
  const generate = (score: number) => (score / 100) * 65 + 35;
  return {
    zodiac: { x: centre, y: centre - generate(SummaryObject.zodiac) },
    character: { x: centre + generate(SummaryObject.character), y: centre },
    lifestyle: { x: centre, y: centre + generate(SummaryObject.lifestyle) },
    hobby: { x: centre - generate(SummaryObject.hobby), y: centre },
  };
}

/** The line between two corners. Where one of them has no score, it is dashed. */
export function extractPropsForPath(
  { SummaryObject }: HarmonyObject,
  from: HarmonyType,
  to: HarmonyType,
  corners: Corners,
) {
  const isKnown = SummaryObject[from] > 0 && SummaryObject[to] > 0;
  return {
    d: `M${corners[from].x} ${corners[from].y}L${corners[to].x} ${corners[to].y}`,
    stroke: 'rgba(234, 76, 137, 0.8)',
    strokeWidth: 1,
    ...(!isKnown && { strokeDasharray: '8' }),
  };
}
