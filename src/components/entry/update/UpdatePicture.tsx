/*
 * Draws a fixed picture, without props or state: a phone with a downward arrow on a coloured disc.
 */
import { Colors } from '@/components/user-interface/Colors';
import { SmallPicture } from '@/components/user-interface/pictures/SmallPicture';
import { Circle, Path, Rect } from '@/platform/svg';

/** A phone that gets something new. */
export function UpdatePicture() {
  // The disc must precede the arrow, or it would cover it. Phone (44 + 22), disc and arrow share
  // the centre line x = 66.
  return (
    <SmallPicture>
      <Rect
        x="44"
        y="16"
        width="44"
        height="80"
        rx="9"
        fill="#FFFFFF"
        stroke="#FFD0DD"
        strokeWidth="1.5"
      />
      <Path d="M60 23h12" stroke="#FFD0DD" strokeWidth="3" strokeLinecap="round" />
      <Circle cx="66" cy="56" r="13" fill={Colors.BrandColor} />
      <Path
        d="M66 50v11M61.2 56.4l4.8 4.8 4.8-4.8"
        stroke="#FFFFFF"
        strokeWidth="2.6"
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Path d="M54 82h24" stroke="#FFE1EA" strokeWidth="5" strokeLinecap="round" />
    </SmallPicture>
  );
}
