import type { ComponentProps } from 'react';
import { Circle } from '@/platform/svg';
import { Mark } from './Mark';

type Props = Omit<ComponentProps<typeof Mark>, 'size' | 'opacity'> & {
  /** Of the disc; its white rim lies outside. */
  radius?: number;
  /** The disc's colour; the sign on it is white. */
  color: string;
};

/** A white sign on a coloured disc with a white rim. */
export const Badge = ({ radius = 17, color, ...mark }: Props) => (
  <>
    <Circle cx={mark.x} cy={mark.y} r={radius + radius / 6} fill="#FFFFFF" />
    <Circle cx={mark.x} cy={mark.y} r={radius} fill={color} />
    <Mark {...mark} size={radius * 1.2} color="#FFFFFF" />
  </>
);
