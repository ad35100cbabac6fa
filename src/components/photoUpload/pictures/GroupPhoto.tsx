import { Person } from '@/components/user-interface/pictures/Person';
import { people } from '@/components/user-interface/pictures/people';
import { SamplePhoto, type SampleProps } from './SamplePhoto';

/** So many people that nobody knows who it is about. */
export const GroupPhoto = (props: SampleProps) => (
  <SamplePhoto {...props} ground="#EAE6F0">
    <Person look={people.ali} x={42} y={46} scale={0.5} length={200} />
    <Person look={people.ida} x={82} y={42} scale={0.5} length={200} />
    <Person look={people.tom} x={122} y={46} scale={0.5} length={200} />
    <Person look={people.ece} x={28} y={100} scale={0.56} lean={5} />
    <Person look={people.jan} x={80} y={98} scale={0.56} />
    <Person look={people.nur} x={132} y={100} scale={0.56} lean={-5} />
  </SamplePhoto>
);
