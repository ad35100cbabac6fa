import { SmallPicture } from '@/components/user-interface/pictures/SmallPicture';
import { Path } from '@/platform/svg';
import { PhotoStack } from './PhotoStack';

/** Photos that have not arrived. */
export const PhotosFailedPicture = () => (
  <SmallPicture>
    <PhotoStack />
    <Path
      d="M98 69L114 97H82Z"
      fill="#F2A35E"
      stroke="#FFFFFF"
      strokeWidth="14"
      strokeLinejoin="round"
    />
    <Path
      d="M98 69L114 97H82Z"
      fill="#F2A35E"
      stroke="#F2A35E"
      strokeWidth="8"
      strokeLinejoin="round"
    />
    <Path d="M98 76V85M98 93v.1" stroke="#FFFFFF" strokeWidth="4.5" strokeLinecap="round" />
  </SmallPicture>
);
