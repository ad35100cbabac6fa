/*
 * Puts the caller's drawing into a white disc with a dashed ring, between two sparkles.
 */
import type { ReactNode } from 'react';
import { Mark } from '@/components/user-interface/pictures/Mark';
import { SmallPicture } from '@/components/user-interface/pictures/SmallPicture';
import { Circle } from '@/platform/svg';

/**
 * Children are placed around the ring's centre, 66 by 56. Its length is 2π × 36 ≈ 226.2, so dashes
 * of 5 + 9.138 fit 16 times and close without a seam.
 */
type Props = { ground: string; line: string; children: ReactNode };

/** Something that the member has used up, in a dashed ring. */
export const SpentPicture = ({ ground, line, children }: Props) => (
  <SmallPicture ground={ground}>
    <Circle cx="66" cy="56" r="36" fill="#FFFFFF" />
    <Circle
      cx="66"
      cy="56"
      r="36"
      stroke={line}
      strokeWidth="2.5"
      strokeLinecap="round"
      strokeDasharray="5 9.138"
    />
    {children}
    <Mark shape="sparkle" x={110} y={26} size={14} color="#F2A35E" />
    <Mark shape="sparkle" x={24} y={90} size={11} color={line} />
  </SmallPicture>
);
