import { Circle, G, Path, Rect } from '@/platform/svg';

/** Two photos, one on the other, for a small picture. */
export const PhotoStack = () => (
  <>
    <G transform="rotate(-9 56 50)">
      <Rect x="24" y="22" width="64" height="58" rx="9" fill="#FFB3C8" />
    </G>
    <Rect
      x="34"
      y="27"
      width="66"
      height="60"
      rx="9"
      fill="#FFFFFF"
      stroke="#FFD0DD"
      strokeWidth="1.5"
    />
    <Path
      d="M40 38a5 5 0 0 1 5 -5H89a5 5 0 0 1 5 5V76a5 5 0 0 1 -5 5H45a5 5 0 0 1 -5 -5Z"
      fill="#DDF2F2"
    />
    <Circle cx="80" cy="46" r="6" fill="#FFD9B8" />
    <Path d="M40 72L56 52 68 66 76 58 94 74V76a5 5 0 0 1 -5 5H45a5 5 0 0 1 -5 -5Z" fill="#52B3B3" />
  </>
);
