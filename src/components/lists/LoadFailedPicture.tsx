/*
 * Draws a fixed picture from back to front: the cloud's shadow, the cloud, the sign on its lower
 * right and a sparkle. The order matters, since later shapes cover earlier ones.
 */
import { Colors } from '@/components/user-interface/Colors';
import { Mark } from '@/components/user-interface/pictures/Mark';
import { SmallPicture } from '@/components/user-interface/pictures/SmallPicture';
import { Circle, Path } from '@/platform/svg';

/**
 * Used twice, first tinted and moved 4 units down as a shadow, then in white on top. One path
 * keeps the two alike.
 */
const cloud = 'M44 76a16 16 0 0 1-1-32 24 24 0 0 1 46-5 19 19 0 0 1 1 37Z';

/** A cloud that hasn't let anything through, and the sign to try again. */
export const LoadFailedPicture = () => (
  <SmallPicture>
    <Path d={cloud} fill="#C2475E" opacity="0.1" transform="translate(0 4)" />
    <Path d={cloud} fill={Colors.White} />
    <Path d="M45 60h20M73 60h8" stroke="#FFD0DD" strokeWidth="5" strokeLinecap="round" />
    <Circle cx="94" cy="78" r="19" fill={Colors.White} />
    <Circle cx="94" cy="78" r="16" fill={Colors.BrandColor} />
    <Path
      d="M87.3 76.2a7 7 0 1 1 1.7 6.6M87 70.6v5.8h5.8"
      stroke={Colors.White}
      strokeWidth="2.6"
      strokeLinecap="round"
      strokeLinejoin="round"
    />
    <Mark shape="sparkle" x={24} y={30} size={12} color="#F2A35E" />
  </SmallPicture>
);
