import { Person } from '@/components/user-interface/pictures/Person';
import { people } from '@/components/user-interface/pictures/people';
import { SamplePhoto, type SampleProps } from './SamplePhoto';

/** So near that the face doesn't fit. */
export const CloseUpPhoto = (props: SampleProps) => (
  <SamplePhoto {...props} ground="#EAE6F0">
    <Person look={people.jan} x={112} y={72} scale={3.6} lean={-8} />
  </SamplePhoto>
);
