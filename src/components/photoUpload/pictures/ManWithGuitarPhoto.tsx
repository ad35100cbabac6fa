import { Person } from '@/components/user-interface/pictures/Person';
import { people } from '@/components/user-interface/pictures/people';
import { Circle, G, Path, Rect } from '@/platform/svg';
import { SamplePhoto, type SampleProps } from './SamplePhoto';

/** A photo of him playing the guitar. */
export const ManWithGuitarPhoto = (props: SampleProps) => (
  <SamplePhoto {...props} ground="#FFE1EA">
    <Rect x="104" y="16" width="38" height="46" rx="4" fill="#FFFFFF" />
    <Path d="M108 50L118 36 126 46 131 40 138 50V58H108Z" fill="#8FCBCC" />
    <Path d="M20 96V40" stroke="#F2A35E" strokeWidth="4" strokeLinecap="round" />
    <Path d="M8 44L14 22H27L33 44Z" fill="#FFD9B8" />
    <Person look={people.can} x={78} y={56} scale={0.72} lean={-5} length={150} />
    <G transform="translate(66 126) rotate(-24)">
      <Rect x="20" y="-5" width="66" height="10" rx="3" fill="#7A4A30" />
      <Rect x="82" y="-8" width="18" height="16" rx="4" fill="#5A3422" />
      <Path
        d="M-34 0C-34 -18 -18 -26 -4 -22 4 -20 6 -17 14 -17 26 -17 32 -9 32 0S26 17 14 17C6 17 4 20 -4 22 -18 26 -34 18 -34 0Z"
        fill="#F2A35E"
      />
      <Circle cx="8" cy="0" r="7.5" fill="#7A4A30" />
      <Path d="M-20 -7V7" stroke="#7A4A30" strokeWidth="4" strokeLinecap="round" />
      <Path d="M-20 -2H84M-20 2H84" stroke="#FFE9D6" strokeWidth="1" />
    </G>
    <Path
      d="M28 116C22 136 34 146 56 136"
      stroke="#3D5D79"
      strokeWidth="17"
      strokeLinecap="round"
    />
    <Circle cx="66" cy="130" r="8" fill="#EBB18B" />
    <Path
      d="M130 118C140 116 140 108 132 104"
      stroke="#3D5D79"
      strokeWidth="16"
      strokeLinecap="round"
    />
    <Circle cx="124" cy="101" r="8" fill="#EBB18B" />
  </SamplePhoto>
);
