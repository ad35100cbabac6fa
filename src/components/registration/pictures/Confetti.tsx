import { Rect } from '@/platform/svg';

const colors = ['#FF427A', '#52B3B3', '#F2A35E', '#FF8FA3', '#8FCBCC', '#FFC250'];

/** Where the pieces are, and how they are turned. */
const pieces = [
  [30, 46, 20],
  [150, 28, -30],
  [292, 40, 45],
  [160, 112, 10],
  [24, 178, -40],
  [300, 168, 15],
  [60, 240, 60],
  [268, 250, -20],
  [44, 128, 35],
] as const;

/** Paper that falls; another turn gives another throw. */
export const Confetti = ({ turn }: { turn: number }) => (
  <>
    {pieces.map(([x, y, angle], index) => (
      <Rect
        key={x}
        transform={`rotate(${turn} 160 150) translate(${x} ${y}) rotate(${angle})`}
        x="-5"
        y="-2.5"
        width="10"
        height="5"
        rx="1.5"
        fill={colors[index % colors.length]}
      />
    ))}
  </>
);
