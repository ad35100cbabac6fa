import { Person } from '@/components/user-interface/pictures/Person';
import { people } from '@/components/user-interface/pictures/people';
import { Portrayed } from './Portrayed';
import type { SampleProps } from './SamplePhoto';

/** A photo on which his face is easy to see. */
export const ManPortraitPhoto = (props: SampleProps) => (
  <Portrayed {...props}>
    <Person look={people.can} x={80} y={76} scale={0.98} lean={-3} />
  </Portrayed>
);
