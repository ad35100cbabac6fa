import { G, Path } from '@/platform/svg';

/** A balloon of 52 by 62 units with its string; x and y are its middle. */
export const Balloon = ({ x, y, color }: { x: number; y: number; color: string }) => (
  <G transform={`translate(${x} ${y})`}>
    <Path d="M0 36C5 56 -6 70 0 96" stroke="#D9C3CE" strokeWidth="2" strokeLinecap="round" />
    <Path
      d="M0 -31C16 -31 26 -19 26 -5 26 12 12 27 0 31 -12 27 -26 12 -26 -5 -26 -19 -16 -31 0 -31Z"
      fill={color}
    />
    <Path d="M0 30L5 38H-5Z" fill={color} stroke={color} strokeWidth="2" strokeLinejoin="round" />
    <Path
      d="M-16 -8C-15 -15 -11 -19 -6 -21"
      stroke="#FFFFFF"
      strokeWidth="4.5"
      strokeLinecap="round"
      opacity="0.55"
    />
  </G>
);
