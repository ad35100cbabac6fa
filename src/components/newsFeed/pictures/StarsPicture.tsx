/*
 * Draws a decorative backdrop as one SVG in a box of 360 by 124 units, from the gradient sky at
 * the back to the moon and marks in front. The star groups are used twice: each group is joined
 * into an open line such as "M344 48L326 56L340 76", then all are flattened into circles, where
 * indexes 0, 3 and 6 get the larger radius. React keys come from coordinates, so no two stars may
 * share a place. With "slice" the drawing covers its area and loses what overhangs.
 */
import { useState } from 'react';
import { gradient } from '@/components/icons/drawing';
import { Mark } from '@/components/user-interface/pictures/Mark';
import { Circle, Defs, LinearGradient, Path, Rect, Stop, Svg } from '@/platform/svg';

/** Stars that belong together. They keep to the edges: the words lie between them. */
const signs = [
  [
    [16, 22],
    [34, 34],
    [20, 54],
    [36, 74],
    [18, 96],
    [40, 108],
  ],
  [
    [344, 48],
    [326, 56],
    [340, 76],
  ],
] as const;

/** A night sky with hearts among the stars. Stays dark and calm in its middle, for white words. */
export function StarsPicture() {
  // The initializer runs on the first render and its result is kept, so the id in the definitions
  // and the paint of the sky stay a matching pair through later renders.
  const [night] = useState(() => gradient('stars-night'));
  return (
    <Svg
      width="100%"
      height="100%"
      viewBox="0 0 360 124"
      preserveAspectRatio="xMidYMid slice"
      fill="none"
      aria-hidden
    >
      <Defs>
        <LinearGradient id={night.id} x1="0" y1="0" x2="1" y2="1">
          <Stop offset="0" stopColor="#3B2357" />
          <Stop offset="0.6" stopColor="#6E2A68" />
          <Stop offset="1" stopColor="#B8386F" />
        </LinearGradient>
      </Defs>
      <Rect width="360" height="124" fill={night.paint} />
      <Circle cx="180" cy="146" r="118" stroke="#FFFFFF" opacity="0.1" />
      <Circle
        cx="180"
        cy="146"
        r="146"
        stroke="#FFFFFF"
        opacity="0.1"
        strokeDasharray="2 8"
        strokeWidth="3"
      />
      {signs.map((stars) => (
        <Path
          key={stars[0].join()}
          d={`M${stars.map((star) => star.join(' ')).join('L')}`}
          stroke="#FFD9E4"
          strokeWidth="1"
          opacity="0.5"
        />
      ))}
      {signs.flat().map(([x, y], index) => (
        <Circle key={`${x} ${y}`} cx={x} cy={y} r={index % 3 ? 1.6 : 2.4} fill="#FFF1F6" />
      ))}
      <Path d="M326 92a13 13 0 1 0 14 18 11 11 0 0 1 -14 -18Z" fill="#FFD9B8" />
      <Mark shape="heart" x={52} y={18} size={11} color="#FF8FB0" turn={-12} />
      <Mark shape="heart" x={306} y={106} size={12} color="#FF8FB0" turn={12} />
      <Mark shape="sparkle" x={296} y={18} size={11} color="#FFD9B8" />
      <Mark shape="sparkle" x={70} y={108} size={9} color="#FFD9B8" />
    </Svg>
  );
}
