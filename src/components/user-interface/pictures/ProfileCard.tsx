import { G, Path, Rect } from '@/platform/svg';
import { Person } from './Person';
import type { Look } from './people';

type Props = {
  look: Look;
  /** The card's middle. */
  x: number;
  y: number;
  /** At 1 the card is 100 units wide and 132 high. */
  scale?: number;
  turn?: number;
  lean?: number;
  ground?: string;
};

/** A member's card: the photo, and two lines for what is written below it. */
export const ProfileCard = ({
  look,
  x,
  y,
  scale = 1,
  turn = 0,
  lean,
  ground = '#FFE1EA',
}: Props) => (
  <G transform={`translate(${x} ${y}) rotate(${turn}) scale(${scale})`}>
    <Rect x="-50" y="-63" width="100" height="132" rx="14" fill="#C2475E" opacity="0.1" />
    <Rect x="-50" y="-66" width="100" height="132" rx="14" fill="#FFFFFF" />
    <Path d="M-44 -50a10 10 0 0 1 10 -10H34a10 10 0 0 1 10 10V34H-44Z" fill={ground} />
    <Person look={look} x={0} y={-18} scale={0.55} lean={lean} />
    <Path d="M-46 32H46V60H-46Z" fill="#FFFFFF" />
    <Path d="M-36 43H4" stroke="#FFB3C8" strokeWidth="6" strokeLinecap="round" />
    <Path d="M-36 54H20" stroke="#FFE1EA" strokeWidth="5" strokeLinecap="round" />
  </G>
);
