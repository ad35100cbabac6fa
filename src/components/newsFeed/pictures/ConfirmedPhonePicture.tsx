import { Badge } from '@/components/user-interface/pictures/Badge';
import { SmallPicture } from '@/components/user-interface/pictures/SmallPicture';
import { Circle, Path, Rect } from '@/platform/svg';

/** A phone with the code that confirms its number. */
export const ConfirmedPhonePicture = () => (
  <SmallPicture>
    <Rect
      x="42"
      y="14"
      width="48"
      height="84"
      rx="10"
      fill="#FFFFFF"
      stroke="#FFD0DD"
      strokeWidth="1.5"
    />
    <Path d="M60 21.5h12" stroke="#FFD0DD" strokeWidth="3" strokeLinecap="round" />
    <Path
      d="M28 34H72A9 9 0 0 1 81 43V54A9 9 0 0 1 72 63H40L30 71V63A9 9 0 0 1 19 54V43A9 9 0 0 1 28 34Z"
      fill="#FF427A"
    />
    <Circle cx="34" cy="48.5" r="3.6" fill="#FFFFFF" />
    <Circle cx="45" cy="48.5" r="3.6" fill="#FFFFFF" />
    <Circle cx="56" cy="48.5" r="3.6" fill="#FFFFFF" />
    <Circle cx="67" cy="48.5" r="3.6" fill="#FFFFFF" />
    <Path d="M56 80h20" stroke="#FFE1EA" strokeWidth="5" strokeLinecap="round" />
    <Badge shape="tick" x={94} y={82} radius={15} color="#00908E" />
  </SmallPicture>
);
