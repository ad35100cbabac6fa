import { Mark } from '@/components/user-interface/pictures/Mark';
import { Portrait } from '@/components/user-interface/pictures/Portrait';
import { people } from '@/components/user-interface/pictures/people';
import { SmallPicture } from '@/components/user-interface/pictures/SmallPicture';
import { Circle, Path } from '@/platform/svg';

/** Somebody under a magnifier: what is she like? */
export const MagnifierPicture = () => (
  <SmallPicture>
    <Path d="M84 74L101 92" stroke="#4B2A3C" strokeWidth="11" strokeLinecap="round" />
    <Path d="M80 70L88 78" stroke="#FFB3C8" strokeWidth="7" />
    <Circle cx="60" cy="50" r="35" fill="#FF427A" />
    <Portrait look={people.ece} x={60} y={50} radius={26.5} ground="#DDF2F2" lean={-3} />
    <Path d="M42 38a22 22 0 0 1 10 -9" stroke="#FFFFFF" strokeWidth="3.5" strokeLinecap="round" />
    <Mark shape="heart" x={104} y={34} size={14} color="#FF8FA3" turn={12} />
    <Mark shape="sparkle" x={25} y={88} size={13} color="#F2A35E" />
  </SmallPicture>
);
