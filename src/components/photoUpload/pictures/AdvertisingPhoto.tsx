import { Person } from '@/components/user-interface/pictures/Person';
import { people } from '@/components/user-interface/pictures/people';
import { Circle, G, Path, Rect } from '@/platform/svg';
import { SamplePhoto, type SampleProps } from './SamplePhoto';

/** Somebody with a sign that offers something for sale. */
export const AdvertisingPhoto = (props: SampleProps) => (
  <SamplePhoto {...props} ground="#EAE6F0">
    <Person look={people.ida} x={80} y={56} scale={0.72} lean={4} length={150} />
    <G transform="rotate(-4 80 124)">
      <Rect x="26" y="92" width="108" height="60" rx="9" fill="#FF427A" />
      <Rect x="32" y="98" width="96" height="48" rx="5" stroke="#FFB3C8" strokeWidth="2" />
      <Path d="M92 108L70 136" stroke="#FFFFFF" strokeWidth="5.5" strokeLinecap="round" />
      <Circle cx="69" cy="113" r="6" stroke="#FFFFFF" strokeWidth="5" />
      <Circle cx="93" cy="131" r="6" stroke="#FFFFFF" strokeWidth="5" />
    </G>
    <Circle cx="25" cy="118" r="9" fill="#DDA27A" />
    <Circle cx="135" cy="112" r="9" fill="#DDA27A" />
  </SamplePhoto>
);
