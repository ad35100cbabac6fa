import { Person } from '@/components/user-interface/pictures/Person';
import { people } from '@/components/user-interface/pictures/people';
import { Circle, Path } from '@/platform/svg';
import { SamplePhoto, type SampleProps } from './SamplePhoto';

/** A photo of her in the mountains. */
export const WomanHikingPhoto = (props: SampleProps) => (
  <SamplePhoto {...props} ground="#DDF2F2">
    <Circle cx="32" cy="34" r="15" fill="#FFD9B8" />
    <Path d="M-10 130L38 62 62 94 104 30 176 130Z" fill="#8FCBCC" />
    <Path d="M104 30L124 58 112 66 103 58 94 67 88 54ZM38 62L49 77 39 81 29 75Z" fill="#FFFFFF" />
    <Path d="M0 122C40 106 110 108 160 124V160H0Z" fill="#52B3B3" />
    <Path d="M37 104a12 12 0 0 1 12 -12H103a12 12 0 0 1 12 12V160H37Z" fill="#C9743A" />
    <Person look={people.ada} x={76} y={64} scale={0.72} lean={-4} />
    <Path
      d="M46 108C44 126 44 142 46 160M106 108C108 126 108 142 106 160"
      stroke="#F2A35E"
      strokeWidth="9"
    />
    <Path d="M141 82L147 164" stroke="#4B2A3C" strokeWidth="4" strokeLinecap="round" />
    <Path
      d="M124 140C134 134 140 122 141 112"
      stroke="#E0336A"
      strokeWidth="17"
      strokeLinecap="round"
    />
    <Circle cx="142" cy="101" r="8" fill="#F6C3AA" />
  </SamplePhoto>
);
