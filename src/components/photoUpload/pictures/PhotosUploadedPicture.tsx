import { Badge } from '@/components/user-interface/pictures/Badge';
import { SmallPicture } from '@/components/user-interface/pictures/SmallPicture';
import { PhotoStack } from './PhotoStack';

/** Photos that have arrived. */
export const PhotosUploadedPicture = () => (
  <SmallPicture>
    <PhotoStack />
    <Badge shape="tick" x={98} y={84} color="#00908E" />
  </SmallPicture>
);
