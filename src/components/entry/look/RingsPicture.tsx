/*
 * Draws two linked rings as an SVG. Later shapes cover earlier ones: the gold ring covers the
 * first, then a short arc repaints the first over the upper crossing, so they interlock.
 */
import { Colors } from '@/components/user-interface/Colors';
import { Circle, Path, Svg } from '@/platform/svg';

const gold = '#F2A35E';

/** Two wedding rings, one through the other: what people come here for. */
export const RingsPicture = () => (
  <Svg width={42} height={42} viewBox="0 0 42 42" fill="none" aria-hidden>
    <Circle cx="15.5" cy="25" r="10.5" stroke={Colors.BrandColor} strokeWidth="3.4" />
    <Circle cx="26.5" cy="25" r="10.5" stroke={gold} strokeWidth="3.4" />
    <Path d="M17.3 14.66A10.5 10.5 0 0 1 24 18.8" stroke={Colors.BrandColor} strokeWidth="3.4" />
    <Path d="M11.6 5.5h7.8l2.6 3.4-6.5 6.6L9 8.9Z" fill={Colors.BrandColor} />
  </Svg>
);
