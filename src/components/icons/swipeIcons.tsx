/*
 * Draws the icons around swiping, either as one filled outline in the color of the look or as
 * shapes painted with a gradient. For a gradient, the drawing calls linearGradient with the icon's
 * own name, puts the definition it gets back ahead of the shapes, and hands paint to those that
 * should show it. Later shapes cover earlier ones, so backgrounds come first. Path numbers count
 * in units of the icon's box, so a path can't move to an icon with another box unchanged.
 */
import { Colors } from '@/components/user-interface/Colors';
import { Circle, Path } from '@/platform/svg';
import { drawIcon, filled, type IconLook, ORANGE_DOT } from './drawing';
import { linearGradient } from './linearGradient';

const BUTTON: IconLook = { ...ORANGE_DOT, size: 32, box: [32, 32] };
/**
 * Wider than high, unlike BUTTON. Both icons that use it have 14.5 as their middle line, half of
 * 29.
 */
const BOOST: IconLook = { ...ORANGE_DOT, size: 32, box: [29, 28] };

/**
 * The ends are given as 0 and 1 instead of box units, so the same gradient serves the box of 29 by
 * 28 and the one of 65 by 65.
 */
const boostGradient = (iconName: string) =>
  linearGradient(iconName, { x1: 0, y1: 0, x2: 1, y2: 1 }, [
    ['#FA03FF', 0, 0.6],
    ['#1510FF', 1, 0.7],
  ]);

/**
 * These ends are in box units: x stays at 16, the middle of 32, so the color changes from top to
 * bottom only. The name is a parameter because two icons share the stops but must each have a
 * definition of their own.
 */
const superLikeGradient = (iconName: string) =>
  linearGradient(iconName, { x1: 16, y1: 1, x2: 16, y2: 30, inDrawing: true }, [
    ['#7ADFE0', 0],
    ['#35A9AA', 0.71],
  ]);

/**
 * The color handed to the drawing reaches the first stop alone. The other two are fixed, so a
 * different color would change the start of the gradient and still run into these yellows.
 */
export const IconSwipeUndo = drawIcon({ ...BUTTON, color: '#FFB800' }, ({ color }) => {
  // Runs from the lower right corner to the upper left one, where the arrowhead is.
  const { definition, paint } = linearGradient(
    'IconSwipeUndo',
    { x1: 27, y1: 27, x2: 5, y2: 5, inDrawing: true },
    [
      [color, 0],
      ['#FFCA40', 0.58],
      ['#FFDA7B', 1],
    ],
  );
  // The arc and the arrowhead share one paint. Its ends are fixed in the drawing, so the shades
  // run on from one shape to the other instead of beginning anew.
  return (
    <>
      {definition}
      <Path
        d="M20.44 9.25A8.5 8.5 0 0 0 10.1 10.4 1.5 1.5 0 0 1 8 8.23a11.5 11.5 0 1 1-3.26 10.66 1.5 1.5 0 0 1 2.94-.62 8.5 8.5 0 1 0 12.75-9.02"
        fill={paint}
      />
      <Path
        d="m13.31 12.1-7.8 2.53a.7.7 0 0 1-.92-.71l.56-8.19a.7.7 0 0 1 1.13-.5l7.25 5.66a.7.7 0 0 1-.22 1.22"
        fill={paint}
      />
    </>
  );
});

/**
 * The cross is a filled outline, not two strokes: its arms meet around (16, 16) and their round
 * ends are arcs of radius 1.5. Its thickness is therefore part of the path.
 */
export const IconSwipeDislike = drawIcon(
  { ...BUTTON, color: '#777C8C' },
  filled(
    'M22.94 25.06 16 18.12l-6.94 6.94a1.5 1.5 0 1 1-2.12-2.12L13.88 16 6.94 9.06a1.5 1.5 0 1 1 2.12-2.12L16 13.88l6.94-6.94a1.5 1.5 0 1 1 2.12 2.12L18.12 16l6.94 6.94a1.5 1.5 0 1 1-2.12 2.12',
  ),
);

/**
 * The second outline, from (24.68, 11.38), is the gleam on the right half of the heart. It runs
 * against the direction of the first, so it stays unpainted under either SVG fill rule; turning it
 * round could fill the gleam.
 */
export const IconSwipeLike = drawIcon(
  { ...ORANGE_DOT, size: 36, box: [36, 36], color: '#FF427A' },
  filled(
    'M4.65 17.5A8 8 0 0 1 4 14.4a8 8 0 0 1 13.94-5.35.1.1 0 0 0 .12 0 7.99 7.99 0 0 1 13.3 8.43 11 11 0 0 1-1.58 2.56 26 26 0 0 1-1.98 2.17l-7.3 7.07a3.33 3.33 0 0 1-4.97.03l-7.33-7.1a26 26 0 0 1-1.98-2.17 11 11 0 0 1-1.57-2.56m20.03-6.12A3.1 3.1 0 0 1 27 14.41a1 1 0 1 0 2 0 5.1 5.1 0 0 0-3.8-4.96 1 1 0 0 0-.52 1.93',
  ),
);

/**
 * A heart drawn for its own box of 20 units, with the gleam again running against the outer line
 * to stay open.
 */
export const IconSwipeMatchButtonHeart = drawIcon(
  { ...ORANGE_DOT, size: 20, box: [20, 20], color: '#FF427A' },
  filled(
    'M1.9 9.65a4.86 4.86 0 0 1 8.1-5.1l.03-.02a4.85 4.85 0 0 1 8.08 5.12 7 7 0 0 1-.96 1.55 16 16 0 0 1-1.2 1.32l-4.44 4.3a2.02 2.02 0 0 1-3 0l-4.46-4.3a16 16 0 0 1-1.2-1.32 7 7 0 0 1-.96-1.55m12.15-3.7a1.9 1.9 0 0 1 1.41 1.83.6.6 0 0 0 1.22 0 3.1 3.1 0 0 0-2.31-3.01.6.6 0 1 0-.32 1.17',
  ),
);

/**
 * Star and heart are both drawn for the box of 32 units around x 16, so they fit together without
 * a transform. The heart lies wholly within the star and has to be drawn after it.
 */
const STAR =
  'M14.2 2.6a2.02 2.02 0 0 1 3.6 0l3.26 6.42a1.2 1.2 0 0 0 .85.62l7.12 1.1a2.02 2.02 0 0 1 1.11 3.44l-5.11 5.07a1.2 1.2 0 0 0-.32 1l1.14 7.13a2.02 2.02 0 0 1-2.91 2.1l-6.41-3.28a1.2 1.2 0 0 0-1.06 0l-6.41 3.28a2.02 2.02 0 0 1-2.92-2.1l1.15-7.12a1.2 1.2 0 0 0-.32-1l-5.12-5.08a2.02 2.02 0 0 1 1.13-3.44l7.1-1.1a1.2 1.2 0 0 0 .86-.62z';
const HEART_ON_STAR =
  'M10.66 16.54A3.2 3.2 0 0 1 16 13.17h.02a3.2 3.2 0 0 1 5.32 3.37 5 5 0 0 1-.63 1.02 10 10 0 0 1-.8.87L17 21.26a1.33 1.33 0 0 1-1.99 0l-2.93-2.83a10 10 0 0 1-.8-.87 5 5 0 0 1-.62-1.02';

export const IconSwipeSuperLike = drawIcon(BUTTON, () => {
  const { definition, paint } = superLikeGradient('IconSwipeSuperLike');
  return (
    <>
      {definition}
      <Path d={STAR} fill={paint} />
      <Path d={HEART_ON_STAR} fill={Colors.White} />
    </>
  );
});

/**
 * The same two shapes with the paints exchanged: here the gradient is on the heart. The colors are
 * fixed in both icons, as neither drawing reads the color it could be given.
 */
export const IconSwipeSuperLikeWhite = drawIcon(BUTTON, () => {
  const { definition, paint } = superLikeGradient('IconSwipeSuperLikeWhite');
  return (
    <>
      {definition}
      <Path d={STAR} fill={Colors.White} />
      <Path d={HEART_ON_STAR} fill={paint} />
    </>
  );
});

/**
 * The second number of surface repeats the proportion of the box, 49 high to 65 wide or about
 * 0.75, so the two belong together when the box changes.
 */
export const IconSuperLikeThreeStar = drawIcon(
  { ...ORANGE_DOT, size: 65, box: [65, 49], surface: [1, 49 / 65] },
  () => (
    <>
      <Path
        d="M5.91 31.64a1.05 1.05 0 0 1 1.82-.45l2.46 2.84a.6.6 0 0 0 .51.21l3.75-.34a1.05 1.05 0 0 1 1 1.6l-1.96 3.21a.6.6 0 0 0-.03.55l1.47 3.46a1.05 1.05 0 0 1-1.2 1.43l-3.66-.85a.6.6 0 0 0-.54.14L6.7 45.9a1.05 1.05 0 0 1-1.75-.7l-.31-3.75a.6.6 0 0 0-.29-.47l-3.23-1.92a1.05 1.05 0 0 1 .14-1.88l3.46-1.46a.6.6 0 0 0 .35-.42zM57.27 31.2a1.05 1.05 0 0 1 1.82.45l.84 3.66a.6.6 0 0 0 .35.43l3.47 1.45a1.05 1.05 0 0 1 .13 1.88L60.65 41a.6.6 0 0 0-.3.46l-.31 3.75a1.05 1.05 0 0 1-1.74.7l-2.83-2.47a.6.6 0 0 0-.54-.14l-3.66.86a1.05 1.05 0 0 1-1.21-1.44l1.48-3.46a.6.6 0 0 0-.03-.54l-1.95-3.22a1.05 1.05 0 0 1 1-1.6l3.74.34a.6.6 0 0 0 .5-.2zM30.37 13.07a2.4 2.4 0 0 1 4.26 0l3.88 7.62a1.4 1.4 0 0 0 1 .74l8.45 1.3a2.4 2.4 0 0 1 1.32 4.08l-6.07 6.03a1.4 1.4 0 0 0-.38 1.18l1.35 8.45a2.4 2.4 0 0 1-3.45 2.5l-7.6-3.9a1.4 1.4 0 0 0-1.26 0l-7.6 3.9a2.4 2.4 0 0 1-3.47-2.5l1.37-8.45a1.4 1.4 0 0 0-.38-1.18l-6.07-6.03a2.4 2.4 0 0 1 1.33-4.07l8.44-1.3a1.4 1.4 0 0 0 1-.75z"
        fill={Colors.White}
      />
      <Path
        d="M26.06 29.96a3.86 3.86 0 0 1 6.44-4.06h.03a3.85 3.85 0 0 1 6.4 4.06 6 6 0 0 1-.75 1.23 12 12 0 0 1-.96 1.05l-3.52 3.41a1.6 1.6 0 0 1-2.4.01l-3.52-3.42a13 13 0 0 1-.96-1.04 5 5 0 0 1-.76-1.24"
        fill="#3DAFB1"
        stroke="#000"
      />
      <Path
        d="M32.5 1.5v5M21.3 4.2l2.1 4.3M43.7 4.2l-2.1 4.3"
        stroke={Colors.White}
        strokeWidth={2}
        strokeLinecap="round"
      />
    </>
  ),
);

export const IconSwipeBoost = drawIcon(BOOST, () => {
  const { definition, paint } = boostGradient('IconSwipeBoost');
  return (
    <>
      {definition}
      <Path
        d="M18.87 1.35a2.3 2.3 0 0 1 .93 2.68l-2.38 6.73a.25.25 0 0 0 .24.34h5.04a2.27 2.27 0 0 1 1.61 3.87L12.95 26.33a2.27 2.27 0 0 1-3.75-2.36l2.38-6.73a.25.25 0 0 0-.23-.34H6.3a2.27 2.27 0 0 1-1.61-3.88L16.05 1.66a2.3 2.3 0 0 1 2.82-.3"
        fill={paint}
      />
    </>
  );
});

/**
 * The edge of the disc stays within the box: radius 31 and half the stroke, about 0.64, make 31.64
 * of the 32.5 units available. The white disc comes before the bolt, which it would otherwise
 * hide.
 */
export const IconSwipeBoostWithCircle = drawIcon({ ...ORANGE_DOT, size: 65, box: [65, 65] }, () => {
  const { definition, paint } = boostGradient('IconSwipeBoostWithCircle');
  return (
    <>
      {definition}
      <Circle cx={32.5} cy={32.5} r={31} fill={Colors.White} stroke={paint} strokeWidth={1.28125} />
      <Path
        d="M38.55 14.99a3.15 3.15 0 0 1 1.28 3.7l-3.29 9.32a.35.35 0 0 0 .33.47h6.99a3.15 3.15 0 0 1 2.23 5.37L30.36 49.58a3.15 3.15 0 0 1-5.2-3.27l3.3-9.32a.35.35 0 0 0-.33-.47h-6.99a3.15 3.15 0 0 1-2.22-5.37l15.73-15.73a3.15 3.15 0 0 1 3.9-.43"
        fill={paint}
      />
    </>
  );
});

/** A ring for the member's picture, so wide that the bolts stand beside it. */
export const IconSwipeBoostFinishedCelebrate = drawIcon(
  { ...ORANGE_DOT, size: 100, box: [169, 101], frame: [169 / 101, 1] },
  () => {
    // Begins with the two colors of boostGradient, but reaches the second at about 0.82 to leave
    // room for a third, so that helper can't be used here.
    const { definition, paint } = linearGradient(
      'IconSwipeBoostFinishedCelebrate',
      { x1: 0, y1: 0, x2: 1, y2: 1 },
      [
        ['#FA03FF', 0, 0.6],
        ['#1510FF', 0.822917, 0.7],
        ['#624DE3', 1, 0.4],
      ],
    );
    // The ring reaches 48.5 units from its centre, the radius of 46.5 and half the stroke, and so
    // keeps 2 units from the upper and lower edge. The second bolt is the first one moved by 116
    // to the right and 51 down; a change to one path has to be made in both.
    return (
      <>
        {definition}
        <Circle cx={84.5} cy={50.5} r={46.5} stroke="#624DE3" strokeWidth={4} />
        <Path
          d="M29.1 11.7a2.3 2.3 0 0 1 1.3 2.56l-1.43 7.08a.26.26 0 0 0 .29.3l5.06-.7a2.3 2.3 0 0 1 2.15 3.65l-9.78 13a2.3 2.3 0 0 1-4.1-1.85l1.44-7.08a.26.26 0 0 0-.28-.3l-5.07.7a2.3 2.3 0 0 1-2.15-3.66l9.79-12.99a2.3 2.3 0 0 1 2.78-.7"
          fill={paint}
        />
        <Path
          d="M145.1 62.7a2.3 2.3 0 0 1 1.3 2.56l-1.43 7.08a.26.26 0 0 0 .29.3l5.06-.7a2.3 2.3 0 0 1 2.15 3.65l-9.78 13a2.3 2.3 0 0 1-4.1-1.85l1.44-7.08a.26.26 0 0 0-.28-.3l-5.07.7a2.3 2.3 0 0 1-2.15-3.66l9.79-12.99a2.3 2.3 0 0 1 2.78-.7"
          fill={paint}
        />
      </>
    );
  },
);

/**
 * Equal y values make the gradient run straight from left to right.
 */
export const IconSwipeGamification = drawIcon(BOOST, () => {
  const { definition, paint } = linearGradient(
    'IconSwipeGamification',
    { x1: 0, y1: 0, x2: 1, y2: 0 },
    [
      ['#F7906E', 0],
      ['#FC3BB2', 1],
    ],
  );
  // With evenodd, what lies inside two outlines stays unpainted, so the star is a hole in the
  // medal. Overlapping ribbons would get holes as well; their lower edge is an arc of radius 9.85
  // around nearly the same centre as the medal of 8.6, which leaves a gap of about 1.25.
  return (
    <>
      {definition}
      <Path
        d="M8.83 10.08 4.75 1.72A.5.5 0 0 1 5.2 1h5.6a.5.5 0 0 1 .44.26L14.5 7.3l3.26-6.03A.5.5 0 0 1 18.2 1h5.6a.5.5 0 0 1 .45.72l-4.08 8.36a9.85 9.85 0 0 0-11.34 0M14.5 26.8a8.6 8.6 0 1 1 0-17.2 8.6 8.6 0 0 1 0 17.2m0-13.39a.7.7 0 0 0-.58.36l-1.07 2.09a.4.4 0 0 1-.27.2l-2.32.36a.66.66 0 0 0-.36 1.12l1.66 1.65a.4.4 0 0 1 .1.33l-.37 2.31a.66.66 0 0 0 .95.69l2.09-1.07a.4.4 0 0 1 .34 0l2.09 1.07a.66.66 0 0 0 .94-.69l-.37-2.31a.4.4 0 0 1 .1-.33l1.67-1.65a.66.66 0 0 0-.36-1.12l-2.32-.36a.4.4 0 0 1-.27-.2l-1.07-2.1a.7.7 0 0 0-.58-.35"
        fill={paint}
        fillRule="evenodd"
      />
    </>
  );
});
