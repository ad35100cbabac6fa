import { Person } from '@/components/user-interface/pictures/Person';
import { ProfileCard } from '@/components/user-interface/pictures/ProfileCard';
import { people } from '@/components/user-interface/pictures/people';
import { Circle, Path } from '@/platform/svg';
import { SamplePhoto, type SampleProps } from './SamplePhoto';

/** Somebody who hides behind another person's photo. */
export const SomebodyElsePhoto = (props: SampleProps) => (
  <SamplePhoto {...props} ground="#EAE6F0">
    <Person look={people.tom} x={80} y={58} scale={0.84} />
    <ProfileCard look={people.ada} x={80} y={72} scale={0.74} turn={-5} />
    <Path
      d="M22 150C18 124 24 108 36 100M138 150C142 124 136 108 124 96"
      stroke="#DD8C46"
      strokeWidth="18"
      strokeLinecap="round"
    />
    <Circle cx="42" cy="92" r="9" fill="#DDA27A" />
    <Circle cx="119" cy="88" r="9" fill="#DDA27A" />
  </SamplePhoto>
);
