/*
 * Draws a still bell from layered paths and takes no props. Later paths lie over earlier ones, so
 * their order matters: the shadow has to come first.
 */
import { Colors } from '@/components/user-interface/Colors';
import { Mark } from '@/components/user-interface/pictures/Mark';
import { SmallPicture } from '@/components/user-interface/pictures/SmallPicture';
import { Path } from '@/platform/svg';

/**
 * Used twice: 4 units lower and faint as the shadow, then in white as the body.
 */
const bell =
  'M66 30a22 22 0 0 0-22 22v13c0 4-2 7-5 10a3 3 0 0 0 2 5h50a3 3 0 0 0 2-5c-3-3-5-6-5-10V52a22 22 0 0 0-22-22Z';

/** A bell that has nothing to ring for. */
export const QuietBellPicture = () => (
  <SmallPicture>
    <Path d={bell} fill="#C2475E" opacity="0.1" transform="translate(0 4)" />
    <Path d="M57 83a9.5 9.5 0 0 0 18 0Z" fill={Colors.BrandColor} />
    <Path d="M62 30v-2a4 4 0 0 1 8 0v2Z" fill={Colors.BrandColor} />
    <Path d={bell} fill={Colors.White} />
    <Path d="M53 54a13 13 0 0 1 9-12" stroke="#FFD0DD" strokeWidth="5" strokeLinecap="round" />
    <Mark shape="sparkle" x={24} y={34} size={12} color="#F2A35E" />
  </SmallPicture>
);
