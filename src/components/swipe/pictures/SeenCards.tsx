/*
 * Draws three profile cards as a fan, with a pill holding two slider controls over their lower
 * edge. Later shapes cover earlier ones, so the middle card comes after both side cards and the
 * pill after all three.
 */
import { Mark } from '@/components/user-interface/pictures/Mark';
import { ProfileCard } from '@/components/user-interface/pictures/ProfileCard';
import type { Look } from '@/components/user-interface/pictures/people';
import { Circle, Ellipse, Path, Rect, Svg } from '@/platform/svg';

/**
 * Only the looks vary; places, tilts and grounds belong to the position. Each slider is a pale
 * track, a white part and a knob, and the white part ends where the knob sits, at 150 and 122, so
 * the two have to move together.
 */
type Props = { left: Look; middle: Look; right: Look };

/** A fan of three cards with the deck's preferences in front. */
export const SeenCards = ({ left, middle, right }: Props) => (
  <Svg width={280} height={190} viewBox="0 0 280 190" fill="none" aria-hidden>
    <Ellipse cx="140" cy="100" rx="132" ry="84" fill="#FFE1EA" opacity="0.6" />
    <ProfileCard look={left} x={74} y={92} scale={0.92} turn={-13} lean={6} ground="#CBE7E7" />
    <ProfileCard look={right} x={206} y={92} scale={0.92} turn={13} lean={-6} ground="#FFD9B8" />
    <ProfileCard look={middle} x={140} y={78} scale={1.08} ground="#FBC3D2" />
    <Rect
      x="84"
      y="145"
      width="112"
      height="42"
      rx="21"
      fill="#FF427A"
      stroke="#FFFFFF"
      strokeWidth="4"
    />
    <Path d="M104 159H176M104 173H176" stroke="#FF8FB0" strokeWidth="4" strokeLinecap="round" />
    <Path d="M104 159H150M104 173H122" stroke="#FFFFFF" strokeWidth="4" strokeLinecap="round" />
    <Circle cx="150" cy="159" r="6" fill="#FFFFFF" />
    <Circle cx="122" cy="173" r="6" fill="#FFFFFF" />
    <Mark shape="sparkle" x={22} y={30} size={16} color="#F2A35E" />
    <Mark shape="heart" x={256} y={28} size={15} color="#FF8FA3" turn={12} />
  </Svg>
);
