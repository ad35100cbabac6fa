import { Person } from '@/components/user-interface/pictures/Person';
import { people } from '@/components/user-interface/pictures/people';
import { Portrayed } from './Portrayed';
import type { SampleProps } from './SamplePhoto';

/** A photo on which her face is easy to see. */
export const WomanPortraitPhoto = (props: SampleProps) => (
  <Portrayed {...props}>
    <Person look={people.ada} x={80} y={74} scale={0.98} lean={3} />
  </Portrayed>
);
