/*
 * Draws a small card with three placeholder rows, a round mark at its lower right corner and a
 * sparkle beside it. The caller chooses only the shape of the mark.
 */
import { Mark } from '@/components/user-interface/pictures/Mark';
import { SmallPicture } from '@/components/user-interface/pictures/SmallPicture';
import { Circle, Path, Rect } from '@/platform/svg';

/**
 * Vertical centres of the rows, also used as React keys, so they must differ. For 58 the circle
 * sits at 58 and the strokes at 54 and 62.
 */
const places = [34, 58, 82];

/** A list of members that waits for its first one. */
export const NobodyPicture = ({ mark = 'heart' }: { mark?: 'heart' | 'tick' }) => (
  <SmallPicture>
    <Rect x="26" y="18" width="80" height="80" rx="14" fill="#C2475E" opacity="0.1" />
    <Rect x="26" y="14" width="80" height="80" rx="14" fill="#FFFFFF" />
    {places.map((y, index) => (
      <Path
        key={y}
        d={`M58 ${y - 4}h${index === 1 ? 24 : 32}M58 ${y + 4}h${index === 1 ? 32 : 20}`}
        stroke="#FFD0DD"
        strokeWidth="4"
        strokeLinecap="round"
      />
    ))}
    {places.map((y) => (
      <Circle key={y} cx="44" cy={y} r="8" fill="#FFE3EB" />
    ))}
    <Circle cx="100" cy="88" r="17" fill="#FFFFFF" />
    <Circle cx="100" cy="88" r="14" fill="#FF427A" />
    <Mark shape={mark} x={100} y={89} size={15} color="#FFFFFF" />
    <Mark shape="sparkle" x={18} y={34} size={12} color="#F2A35E" />
  </SmallPicture>
);
