/*
 * Draws the radar's empty grid: nested diamonds and a cross through the middle, in a 185 by 185
 * box scaled to the wanted size.
 */
import { IconComp } from '@/components/icons/IconComp';
import { Path, Rect, Svg } from '@/platform/svg';

/**
 * Each square is turned by -45 degrees about its own x and y, which makes that point the left tip.
 * For the first, 0.712 plus half the diagonal, 91.79, gives the middle at 92.5. The side also
 * serves as React key and picks the darker stroke, so sides must differ, and 39.244 must match in
 * both places.
 */
type Diamond = readonly [side: number, x: number, y: number, width: number, radius: number];

/** From the outside in; each stands on its corner. */
const diamonds: readonly Diamond[] = [
  [129.808, 0.712, 92.5, 1.006, 1.497],
  [129.787, 0.727, 92.5, 1.028, 1.486],
  [99.599, 21.865, 92.576, 1.028, 1.486],
  [69.411, 42.996, 92.576, 1.028, 1.486],
  [39.244, 65.112, 92.576, 1.006, 1.497],
  [39.223, 65.128, 92.576, 1.028, 1.486],
];

/** What the four scores of the harmony are drawn on. */
export const HarmonyRadar = ({ size = 185 }: { size?: number }) => (
  <IconComp size={size}>
    <Svg width={size} height={size} viewBox="0 0 185 185" fill="none" aria-hidden>
      {diamonds.map(([side, x, y, width, radius]) => (
        <Rect
          key={side}
          x={x}
          y={y}
          width={side}
          height={side}
          rx={radius}
          transform={`rotate(-45 ${x} ${y})`}
          stroke={side === 39.244 ? '#D9D9D9' : '#EBECF0'}
          strokeWidth={width}
        />
      ))}
      <Path d="M2.056 92.5h180.888M92.5 2.057v180.888" stroke="#EBECF0" strokeLinecap="round" />
    </Svg>
  </IconComp>
);
