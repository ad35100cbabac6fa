import { Mark } from '@/components/user-interface/pictures/Mark';
import { Circle, G, Path, Rect, Svg } from '@/platform/svg';

/** A card that waits for its first like. */
export const NoLikesPicture = () => (
  <Svg width={140} height={140} viewBox="0 0 140 140" fill="none" aria-hidden>
    <Circle cx="70" cy="70" r="64" fill="#FFF1F6" />
    <G transform="translate(46 68) rotate(-12)">
      <Rect x="-27" y="-37" width="54" height="74" rx="10" fill="#FFD9E4" />
    </G>
    <G transform="translate(94 68) rotate(12)">
      <Rect x="-27" y="-37" width="54" height="74" rx="10" fill="#FFD9E4" />
    </G>
    <Rect x="38" y="23" width="64" height="88" rx="12" fill="#C2475E" opacity="0.1" />
    <Rect x="38" y="20" width="64" height="88" rx="12" fill="#FFFFFF" />
    <Circle cx="70" cy="48" r="11" fill="#FFD0DD" />
    <Path d="M48 81C48 69 58 64 70 64S92 69 92 81Z" fill="#FFD0DD" />
    <Path d="M50 93H78" stroke="#FFE1EA" strokeWidth="5" strokeLinecap="round" />
    <Circle cx="98" cy="100" r="20" fill="#FFFFFF" />
    <Circle cx="98" cy="100" r="16.5" stroke="#FF427A" strokeWidth="2" strokeDasharray="3 4.4" />
    <Mark shape="heart" x={98} y={101} size={16} color="#FF427A" />
    <Mark shape="sparkle" x={24} y={26} size={13} color="#F2A35E" />
  </Svg>
);
