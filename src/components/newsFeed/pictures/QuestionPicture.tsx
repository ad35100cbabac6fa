import { Mark } from '@/components/user-interface/pictures/Mark';
import { SmallPicture } from '@/components/user-interface/pictures/SmallPicture';
import { Path, Rect } from '@/platform/svg';

/** A question, and the answer that is being written. */
export const QuestionPicture = () => (
  <SmallPicture>
    <Path
      d="M36 18H78A12 12 0 0 1 90 30V48A12 12 0 0 1 78 60H48L34 71V60A12 12 0 0 1 24 48V30A12 12 0 0 1 36 18Z"
      fill="#FF427A"
    />
    <Path
      d="M44 33.5a6 6 0 1 1 8.8 5.3C50.5 40 49.7 41 49.7 42.6M49.7 49v.1"
      stroke="#FFFFFF"
      strokeWidth="3.8"
      strokeLinecap="round"
      strokeLinejoin="round"
    />
    <Path
      d="M62 52H96A12 12 0 0 1 108 64V80A12 12 0 0 1 98 92V102L85 92H62A12 12 0 0 1 50 80V64A12 12 0 0 1 62 52Z"
      fill="#FFFFFF"
      stroke="#FFD0DD"
      strokeWidth="1.5"
    />
    <Path d="M63 66H94M63 78H78" stroke="#FFD0DD" strokeWidth="5" strokeLinecap="round" />
    <Rect x="85" y="73" width="2.5" height="10" rx="1.2" fill="#FF427A" />
    <Mark shape="sparkle" x={104} y={28} size={14} color="#F2A35E" />
  </SmallPicture>
);
