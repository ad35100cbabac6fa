import { people } from '@/components/user-interface/pictures/people';
import { SeenCards } from './SeenCards';

/** Three men's cards, all of them seen, and the controls that bring new ones. */
export const NoMoreMenPicture = () => (
  <SeenCards left={people.jan} middle={people.can} right={people.ali} />
);
