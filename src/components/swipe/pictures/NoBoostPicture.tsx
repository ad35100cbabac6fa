import { Mark } from '@/components/user-interface/pictures/Mark';
import { SpentPicture } from './SpentPicture';

/** An empty place where a boost was. */
export const NoBoostPicture = () => (
  <SpentPicture ground="#F0F0FE" line="#7879F1">
    <Mark shape="bolt" x={66} y={56} size={40} color="#B9BAF8" />
  </SpentPicture>
);
