import { people } from '@/components/user-interface/pictures/people';
import { SeenCards } from './SeenCards';

/** Three women's cards, all of them seen, and the controls that bring new ones. */
export const NoMoreWomenPicture = () => (
  <SeenCards left={people.ece} middle={people.ada} right={people.nur} />
);
