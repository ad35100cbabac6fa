import { Badge } from '@/components/user-interface/pictures/Badge';
import { SmallPicture } from '@/components/user-interface/pictures/SmallPicture';
import { Circle, Path, Rect } from '@/platform/svg';

/** A camera and a plus: a photo is missing. */
export const CameraPicture = () => (
  <SmallPicture>
    <Path d="M50 34L55 24a5 5 0 0 1 4.5 -2.8H72.5a5 5 0 0 1 4.5 2.8L82 34Z" fill="#FFB3C8" />
    <Rect
      x="26"
      y="32"
      width="80"
      height="56"
      rx="11"
      fill="#FFFFFF"
      stroke="#FFD0DD"
      strokeWidth="1.5"
    />
    <Path d="M26 50H106V62H26Z" fill="#FFE1EA" />
    <Circle cx="66" cy="60" r="21" fill="#FFFFFF" stroke="#FFD0DD" strokeWidth="1.5" />
    <Circle cx="66" cy="60" r="15" fill="#FF427A" />
    <Circle cx="66" cy="60" r="8" fill="#FF8FB0" />
    <Circle cx="61" cy="55" r="3" fill="#FFFFFF" />
    <Circle cx="94" cy="41" r="3" fill="#F2A35E" />
    <Badge shape="plus" x={100} y={88} radius={14} color="#52B3B3" />
  </SmallPicture>
);
