import { Circle, G, Path } from '@/platform/svg';

/** A finger that presses this place. */
export const Touch = ({ x, y }: { x: number; y: number }) => (
  <G transform={`translate(${x} ${y})`}>
    <Circle r="13" fill="#FF427A" opacity="0.16" />
    <Circle r="7.5" fill="#FF427A" opacity="0.3" />
    <Path
      d="M-3.6 0A3.6 3.6 0 0 1 3.6 0V11L13 13.5A5 5 0 0 1 16.6 19L14.5 30H-1L-10.5 18.5A3.5 3.5 0 0 1 -5.5 13.8L-3.6 15.5Z"
      fill="#F6C3AA"
      stroke="#4B2A3C"
      strokeWidth="1.8"
      strokeLinejoin="round"
    />
  </G>
);
