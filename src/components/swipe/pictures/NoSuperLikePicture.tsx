import { Mark } from '@/components/user-interface/pictures/Mark';
import { SpentPicture } from './SpentPicture';

/** An empty place where a super like was. */
export const NoSuperLikePicture = () => (
  <SpentPicture ground="#E6F5F5" line="#35A8A8">
    <Mark shape="star" x={66} y={55} size={42} color="#A3D9D9" />
    <Mark shape="heart" x={66} y={56} size={14} color="#FFFFFF" />
  </SpentPicture>
);
