/*
 * Draws a pale ellipse with hearts and sparkles around its edge, leaving the middle free for what
 * lies in front. The hearts take the caller's colour, while the sparkles keep their own. The size
 * is fixed at 312 by 220, and the offsets in MatchPictures count on it.
 */
import { Mark } from '@/components/user-interface/pictures/Mark';
import { Ellipse, Svg } from '@/platform/svg';

type Props = {
  /** Of the hearts. */
  color: string;
  /**
   * Fill of the ellipse, which is drawn first so that the marks stay visible on it.
   */
  ground: string;
};

/** What flies around two members who have found each other. Lies behind their photos. */
export const MatchGroundPicture = ({ color, ground }: Props) => (
  <Svg width={312} height={220} viewBox="0 0 312 220" fill="none" aria-hidden>
    <Ellipse cx="156" cy="116" rx="154" ry="94" fill={ground} />
    <Mark shape="heart" x={156} y={36} size={26} color={color} turn={6} />
    <Mark shape="heart" x={122} y={14} size={14} color={color} turn={-14} opacity={0.55} />
    <Mark shape="heart" x={192} y={12} size={16} color={color} turn={16} opacity={0.7} />
    <Mark shape="heart" x={10} y={150} size={14} color={color} turn={-12} opacity={0.55} />
    <Mark shape="heart" x={300} y={172} size={16} color={color} turn={12} opacity={0.7} />
    <Mark shape="sparkle" x={18} y={44} size={18} color="#F2A35E" />
    <Mark shape="sparkle" x={296} y={40} size={14} color="#F2A35E" />
    <Mark shape="sparkle" x={154} y={204} size={14} color="#F2A35E" />
  </Svg>
);
