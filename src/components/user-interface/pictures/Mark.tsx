import { Path } from '@/platform/svg';

/** Each around 0, 0, about 22 units wide and high. */
const shapes = {
  heart:
    'M0 9.5C-7 4.5 -10.5 0.5 -10.5 -3.8A5.5 5.5 0 0 1 0 -6 5.5 5.5 0 0 1 10.5 -3.8C10.5 0.5 7 4.5 0 9.5Z',
  star: 'M0 -10.5L3.2 -4.4 10 -3.2 5.1 1.7 6.2 8.5 0 5.4 -6.2 8.5 -5.1 1.7 -10 -3.2 -3.2 -4.4Z',
  bolt: 'M2.5 -11L-7 2H-0.5L-2.5 11 7 -2H0.5Z',
  sparkle: 'M0 -10Q1.2 -1.2 10 0 1.2 1.2 0 10 -1.2 1.2 -10 0 -1.2 -1.2 0 -10Z',
  tick: 'M-6.5 0.4L-2 4.9 6.8 -4.3',
  cross: 'M-5 -5L5 5M5 -5L-5 5',
  plus: 'M-7 0H7M0 -7V7',
} as const;

const lines: readonly string[] = ['tick', 'cross', 'plus'];

type Props = {
  shape: keyof typeof shapes;
  x: number;
  y: number;
  color: string;
  /** Width and height in the drawing's units. */
  size?: number;
  /** In degrees. */
  turn?: number;
  opacity?: number;
};

/** A small sign: solid with soft corners, or a round-ended line. */
export function Mark({ shape, x, y, color, size = 22, turn = 0, opacity }: Props) {
  const isLine = lines.includes(shape);
  return (
    <Path
      transform={`translate(${x} ${y}) rotate(${turn}) scale(${size / 22})`}
      d={shapes[shape]}
      fill={isLine ? 'none' : color}
      stroke={shape === 'sparkle' ? 'none' : color}
      strokeWidth={isLine ? 3.4 : 1.8}
      strokeLinecap="round"
      strokeLinejoin="round"
      opacity={opacity}
    />
  );
}
