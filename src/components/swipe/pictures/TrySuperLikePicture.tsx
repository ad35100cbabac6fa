import { Mark } from '@/components/user-interface/pictures/Mark';
import { ProfileCard } from '@/components/user-interface/pictures/ProfileCard';
import { people } from '@/components/user-interface/pictures/people';
import { Circle, Svg } from '@/platform/svg';
import { OwnCard } from './OwnCard';

const teal = '#35A8A8';

type Props = {
  /** Whose card the star goes to: a man's, or a woman's. */
  isForMan: boolean;
};

/** A star between the member's card and somebody else's. Lies over the member's photo. */
export const TrySuperLikePicture = ({ isForMan }: Props) => (
  <Svg width={372} height={206} viewBox="0 0 372 206" fill="none" aria-hidden>
    <OwnCard ground="#DDF2F2" line="#8FCBCC" />
    <ProfileCard
      look={isForMan ? people.can : people.ada}
      x={278}
      y={104}
      scale={1.2}
      turn={7}
      lean={-6}
      ground="#FFD9B8"
    />
    <Circle cx="204" cy="112" r="37" fill="#FFFFFF" />
    <Circle cx="204" cy="112" r="31" fill={teal} />
    <Mark shape="star" x={204} y={111} size={44} color="#FFFFFF" />
    <Mark shape="heart" x={204} y={112} size={15} color={teal} />
    <Mark shape="heart" x={338} y={36} size={24} color="#FF427A" turn={14} />
    <Mark shape="sparkle" x={28} y={30} size={24} color="#F2A35E" />
    <Mark shape="sparkle" x={342} y={180} size={18} color={teal} />
  </Svg>
);
