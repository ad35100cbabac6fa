import { Mark } from '@/components/user-interface/pictures/Mark';
import { Path, Svg } from '@/platform/svg';

/** A heart with an arrow through it. */
export const HeartArrowPicture = () => (
  <Svg width={20} height={20} viewBox="0 0 20 20" fill="none" aria-hidden>
    <Path d="M2 18L18 2" stroke="#4B2A3C" strokeWidth="1.6" strokeLinecap="round" />
    <Mark shape="heart" x={9.8} y={10.6} size={14} color="#FF427A" />
    <Path
      d="M13.5 1.8H18.2V6.5M1 15.2H4.8V19"
      stroke="#4B2A3C"
      strokeWidth="1.6"
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
);
