import { Circle, Path, Svg } from '@/platform/svg';

/** A party popper that goes off. */
export const PartyPopperPicture = () => (
  <Svg width={20} height={20} viewBox="0 0 20 20" fill="none" aria-hidden>
    <Path
      d="M6.2 6.6L1.7 17.2a.9.9 0 0 0 1.2 1.2L13.4 13.8Z"
      fill="#F2A35E"
      stroke="#F2A35E"
      strokeWidth="1"
      strokeLinejoin="round"
    />
    <Path d="M4.6 10.4L9.6 15.5M3.1 14L6 17" stroke="#FFFFFF" strokeWidth="1.5" />
    <Path
      d="M9.5 7C10.5 5.5 10.5 3.5 9.5 1.8M13 10.5C14.5 9.5 16.5 9.5 18.2 10.5"
      stroke="#FF427A"
      strokeWidth="1.7"
      strokeLinecap="round"
    />
    <Path d="M12 8L15.5 4.5" stroke="#52B3B3" strokeWidth="1.7" strokeLinecap="round" />
    <Circle cx="13.3" cy="2.2" r="1.2" fill="#FFC250" />
    <Circle cx="18" cy="6.2" r="1.2" fill="#FF8FA3" />
    <Circle cx="16.5" cy="14" r="1.2" fill="#52B3B3" />
    <Circle cx="5.8" cy="3.2" r="1.2" fill="#52B3B3" />
  </Svg>
);
