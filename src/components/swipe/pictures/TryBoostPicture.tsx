/*
 * Draws three rising columns with a portrait on top of each, beside a card whose opening lets the
 * photo underneath show through. OwnCard comes first because its ground would cover whatever was
 * drawn before it.
 */
import { Mark } from '@/components/user-interface/pictures/Mark';
import { Portrait } from '@/components/user-interface/pictures/Portrait';
import { people } from '@/components/user-interface/pictures/people';
import { Circle, Path, Svg } from '@/platform/svg';
import { OwnCard } from './OwnCard';

/**
 * Shared by the columns and the bolt's disc. Each portrait is centred on its column and 6 units
 * above the centre of the rounded top, as with 228 by 156 over the arc at 162, so a column and its
 * portrait have to move together.
 */
const violet = '#7879F1';

/** More and more people look at the member's card. Lies over the member's photo. */
export const TryBoostPicture = () => (
  <Svg width={372} height={206} viewBox="0 0 372 206" fill="none" aria-hidden>
    <OwnCard ground="#E6E6FD" line="#B9BAF8" />
    <Path
      d="M208 204V162A20 20 0 0 1 248 162V204ZM256 204V122A20 20 0 0 1 296 122V204ZM304 204V82A20 20 0 0 1 344 82V186A26 26 0 0 1 324 204Z"
      fill={violet}
      opacity="0.28"
    />
    <Portrait look={people.jan} x={228} y={156} radius={19} ground="#CBE7E7" lean={-4} />
    <Portrait look={people.ece} x={276} y={116} radius={20} ground="#FFD9B8" lean={-5} />
    <Portrait look={people.can} x={324} y={76} radius={21} ground="#FBC3D2" lean={-5} />
    <Circle cx="188" cy="48" r="30" fill="#FFFFFF" />
    <Circle cx="188" cy="48" r="25" fill={violet} />
    <Mark shape="bolt" x={188} y={48} size={32} color="#FFFFFF" />
    <Mark shape="heart" x={324} y={28} size={18} color="#FF427A" turn={12} />
    <Mark shape="heart" x={238} y={104} size={16} color="#FF8FA3" turn={-10} />
    <Mark shape="sparkle" x={28} y={30} size={24} color="#F2A35E" />
  </Svg>
);
