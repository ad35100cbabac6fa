import { Mark } from '@/components/user-interface/pictures/Mark';
import { Path, Svg } from '@/platform/svg';

/** A magnet that attracts. */
export const MagnetPicture = () => (
  <Svg width={20} height={20} viewBox="0 0 20 20" fill="none" aria-hidden>
    <Path d="M4.5 8V11A5.5 5.5 0 0 0 15.5 11V8" stroke="#FF427A" strokeWidth="4.2" />
    <Path d="M4.5 5.2V8.4M15.5 5.2V8.4" stroke="#4B2A3C" strokeWidth="4.2" />
    <Path d="M4.5 2.4V1.2M15.5 2.4V1.2" stroke="#F2A35E" strokeWidth="1.6" strokeLinecap="round" />
    <Mark shape="heart" x={10} y={4.6} size={5.6} color="#FF8FA3" />
  </Svg>
);
