import { Circle, Path, Svg } from '@/platform/svg';

/** A stopwatch. */
export const CountdownPicture = () => (
  <Svg width={30} height={30} viewBox="0 0 30 30" fill="none" aria-hidden>
    <Path
      d="M12.5 3H17.5M15 3V6M23.5 7L25.5 9"
      stroke="#4B2A3C"
      strokeWidth="2.2"
      strokeLinecap="round"
    />
    <Circle cx="15" cy="17" r="10.5" fill="#FFE1EA" stroke="#FF427A" strokeWidth="2.6" />
    <Path d="M15 17V10A7 7 0 0 1 22 17Z" fill="#FF427A" />
    <Circle cx="15" cy="17" r="1.8" fill="#4B2A3C" />
  </Svg>
);
