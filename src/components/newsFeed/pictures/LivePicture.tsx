import { Circle, Path, Svg } from '@/platform/svg';

/** Something goes out live. */
export const LivePicture = () => (
  <Svg width={30} height={30} viewBox="0 0 30 30" fill="none" aria-hidden>
    <Path
      d="M7.2 22.8a11 11 0 0 1 0 -15.6M22.8 22.8a11 11 0 0 0 0 -15.6"
      stroke="#FFB3C8"
      strokeWidth="2.6"
      strokeLinecap="round"
    />
    <Path
      d="M10.7 19.3a6.1 6.1 0 0 1 0 -8.6M19.3 19.3a6.1 6.1 0 0 0 0 -8.6"
      stroke="#FF427A"
      strokeWidth="2.6"
      strokeLinecap="round"
    />
    <Circle cx="15" cy="15" r="3" fill="#FF427A" />
  </Svg>
);
