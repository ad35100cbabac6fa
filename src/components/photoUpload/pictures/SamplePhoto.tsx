import type { ReactNode } from 'react';
import { Rect, Svg } from '@/platform/svg';

export type SampleProps = {
  /** Width and height; by default it fills the tile around it. */
  size?: number | `${number}%`;
};

type Props = SampleProps & { ground: string; children: ReactNode };

/** A drawn photo: a square of 160 units, cut at its edges. */
export const SamplePhoto = ({ size = '100%', ground, children }: Props) => (
  <Svg width={size} height={size} viewBox="0 0 160 160" fill="none" aria-hidden>
    <Rect width="160" height="160" fill={ground} />
    {children}
  </Svg>
);
