import { Colors } from '@/components/user-interface/Colors';
import { Badge } from '@/components/user-interface/pictures/Badge';
import { SmallPicture } from '@/components/user-interface/pictures/SmallPicture';
import { Circle, Path, Rect } from '@/platform/svg';

/** The card of somebody who can't be seen. */
export const MemberGonePicture = () => (
  <SmallPicture>
    <Rect x="30" y="18" width="72" height="80" rx="14" fill="#C2475E" opacity="0.1" />
    <Rect x="30" y="14" width="72" height="80" rx="14" fill={Colors.White} />
    <Circle cx="66" cy="43" r="13" fill="#FFD0DD" />
    <Path d="M42 80a24 19 0 0 1 48 0Z" fill="#FFD0DD" />
    <Badge shape="cross" x={98} y={86} radius={14} color={Colors.BrandColor} />
  </SmallPicture>
);
