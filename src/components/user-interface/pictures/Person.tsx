/*
 * Draws a person as layered SVG shapes chosen by a `Look`, with the middle of the face at 0, 0.
 * SVG paints in the order written, so the order of the parts is their depth: back hair, neck,
 * clothes, collar, the shadow under the chin, then the head. The outer group places and scales
 * everything, while the lean turns only the head and its hair, so the chest stays upright.
 */
import { Circle, Ellipse, G, Path } from '@/platform/svg';
import { hairs, type Look, skins } from './people';

/**
 * `length` has no effect with `isRound`, whose outline ends at 14 + 74 = 88 units. Otherwise the
 * sides first come down to 118, so a smaller `length` would turn them back up.
 */
type Props = {
  look: Look;
  /** Where the face's middle is in the drawing. */
  x: number;
  y: number;
  /** At 1 the face is 50 units wide and 70 high, the shoulders are 160 wide. */
  scale?: number;
  /** Leans the head to a side, in degrees. */
  lean?: number;
  /** How far the chest reaches below the face's middle. */
  length?: number;
  /** Ends the chest in a circle of 74 units around the point 14 below the face's middle. */
  isRound?: boolean;
};

/**
 * Glasses set their `strokeWidth` after spreading this, and so get 2 instead of 2.4; the order of
 * the properties matters there.
 */
const line = { strokeWidth: 2.4, strokeLinecap: 'round', fill: 'none' } as const;

/** Somebody from the head to the chest. */
export function Person({ look, x, y, scale = 1, lean = 0, length = 140, isRound }: Props) {
  // A style with `back` gets a narrower face, 26 units to each side instead of 29.5. A scarf's
  // `back` is painted later than other hair, inside the head's group, because it has to lie over
  // the clothes.
  const hair = hairs[look.hair];
  const [face, neck, shadow] = skins[look.skin];
  const fringe = look.fringeColor ?? look.hairColor;
  // Turns around a point in the neck, 45 below the face's middle, so the head doesn't come off the
  // neck. A lean of 10 degrees moves the face's middle about 8 units sideways. Back hair outside
  // the head's group needs the same turn to stay with the front.
  const tilt = `rotate(${lean} 0 45)`;
  // Scaling comes after the move, so `x` and `y` stay in the drawing's units: with `x` 100 and
  // `scale` 0.5, a point 20 to the right of the face's middle lands at 110.
  return (
    <G transform={`translate(${x} ${y}) scale(${scale})`}>
      {hair.back && !hair.isScarf && <Path transform={tilt} d={hair.back} fill={look.hairColor} />}
      <Path
        d="M-13 15H13V37C13 47 22 51 34 54L26 82H-26L-34 54C-22 51 -13 47 -13 37Z"
        fill={neck}
      />
      <Path
        d={
          isRound
            ? 'M-54.7 63.9C-47 58.5 -37.9 54.6 -28 52 -20 72 20 72 28 52 37.9 54.6 47 58.5 54.7 63.9A74 74 0 0 1 -54.7 63.9Z'
            : `M-80 118C-80 79 -58 60 -28 52 -20 72 20 72 28 52 58 60 80 79 80 118V${length}H-80Z`
        }
        fill={look.top}
      />
      {look.collar && (
        <>
          <Path d="M-22 50H22L0 76Z" fill={neck} />
          <Path d="M-28 52L-19 45 0 74 19 45 28 52 17 82 0 74 -17 82Z" fill={look.collar} />
        </>
      )}
      <Path d="M-13 27V37C-7 49 7 49 13 37V27Z" fill={shadow} />
      <G transform={tilt}>
        {hair.isScarf && <Path d={hair.back} fill={look.hairColor} />}
        {!hair.coversEars && (
          <>
            <Ellipse cx="-28" cy="-2" rx="5" ry="7.5" fill={neck} />
            <Ellipse cx="28" cy="-2" rx="5" ry="7.5" fill={neck} />
          </>
        )}
        <Path
          d={
            hair.back
              ? 'M-26 -6C-26 -25 -13 -35 0 -35S26 -25 26 -6C26 16 13 35 0 35S-26 16 -26 -6Z'
              : 'M-29.5 -8C-29.5 -28 -16 -38 0 -38S29.5 -28 29.5 -8C29 16 15 36 0 36S-29 16 -29.5 -8Z'
          }
          fill={face}
        />
        {look.hasBeard && (
          <Path
            d="M-30 -8C-25 2 -19 8 -14 11 -8 7 8 7 14 11 19 8 25 2 30 -8 30 20 16 40 0 40S-30 20 -30 -8Z"
            fill={look.hairColor}
          />
        )}
        <Path d={hair.front} fill={fringe} fillRule="evenodd" />
        <Path d="M-17 -3q5 4.8 10.5 0M6.5 -3q5 4.8 10.5 0" stroke="#4B2A3C" {...line} />
        {look.hasGlasses && (
          <Path
            d="M-21 -3a9 9 0 1 0 18 0 9 9 0 1 0 -18 0M3 -3a9 9 0 1 0 18 0 9 9 0 1 0 -18 0M-3 -4q3 -2 6 0"
            stroke="#4B2A3C"
            {...line}
            strokeWidth={2}
          />
        )}
        {look.hasBeard ? (
          <Path d="M-9 17q9 9 18 0Z" fill="#FFFFFF" />
        ) : (
          <>
            <Path d="M-8 16q8 7.5 16 0" stroke="#C2475E" {...line} />
            <Circle cx="-17" cy="8" r="5" fill="#FF8FA3" opacity="0.45" />
            <Circle cx="17" cy="8" r="5" fill="#FF8FA3" opacity="0.45" />
          </>
        )}
      </G>
    </G>
  );
}
