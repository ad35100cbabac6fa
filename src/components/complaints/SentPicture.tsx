import { Colors } from '@/components/user-interface/Colors';
import { Badge } from '@/components/user-interface/pictures/Badge';
import { SmallPicture } from '@/components/user-interface/pictures/SmallPicture';
import { Path, Rect } from '@/platform/svg';

/** A letter that has arrived. */
export const SentPicture = () => (
  <SmallPicture>
    <Rect x={30} y={32} width={72} height={50} rx={8} fill={Colors.White} />
    <Path
      d="M33 39l29 22a7 7 0 0 0 8 0l29-22"
      stroke={Colors.BrandColor}
      strokeWidth="4"
      strokeLinecap="round"
      strokeLinejoin="round"
    />
    <Badge shape="tick" x={98} y={82} color="#00908E" />
  </SmallPicture>
);
