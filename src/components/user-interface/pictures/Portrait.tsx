/*
 * Fits a round `Person` into a disc: its chest ends in a circle of 74 units centred 14 below the
 * face, so a radius of 37 gives a scale of 0.5 and puts the face 7 above the disc's middle.
 */
import { Circle } from '@/platform/svg';
import { Person } from './Person';
import type { Look } from './people';

type Props = {
  look: Look;
  x: number;
  y: number;
  radius: number;
  /** Behind the person. */
  ground?: string;
  lean?: number;
};

/** Somebody's round picture with a white rim. */
export const Portrait = ({ look, x, y, radius, ground = '#FFE1EA', lean }: Props) => (
  <>
    <Circle cx={x} cy={y} r={radius * 1.12} fill="#FFFFFF" />
    <Circle cx={x} cy={y} r={radius} fill={ground} />
    <Person look={look} x={x} y={y - (14 * radius) / 74} scale={radius / 74} lean={lean} isRound />
  </>
);
