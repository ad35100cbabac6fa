import { Mark } from '@/components/user-interface/pictures/Mark';
import { Path, Rect, Svg } from '@/platform/svg';

/** A calendar whose day is a heart. */
export const CalendarPicture = () => (
  <Svg width={30} height={30} viewBox="0 0 30 30" fill="none" aria-hidden>
    <Rect x="3" y="5" width="24" height="22" rx="5" fill="#FFE1EA" />
    <Path d="M3 10a5 5 0 0 1 5 -5H22a5 5 0 0 1 5 5V12H3Z" fill="#FF427A" />
    <Path d="M9.5 3V7.5M20.5 3V7.5" stroke="#4B2A3C" strokeWidth="2.2" strokeLinecap="round" />
    <Mark shape="heart" x={15} y={19.5} size={9} color="#FF427A" />
  </Svg>
);
