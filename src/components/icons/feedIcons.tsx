/*
 * Supplies the icons of the feed's reactions and of the sliding cards. They show `active` in two
 * ways: a look with an active colour leaves the choice to `drawIcon`, while the feed's reactions
 * choose colour, fill or even another path in the drawing itself. The latter don't use the colour
 * they are given, so a `color` from the screen doesn't show there. `winkingFace` serves both ways,
 * as it takes whatever paint it is handed.
 */
import { Colors } from '@/components/user-interface/Colors';
import { Path } from '@/platform/svg';
import { drawIcon, filled, type IconLook, layered, ORANGE_DOT, stroked } from './drawing';

/**
 * While `active` is true the brand's colour wins even over a `color` from the screen; with false
 * or nothing, that `color` counts and black is the fallback.
 */
const HIGHLIGHT: IconLook = { color: Colors.Black, activeColor: Colors.BrandColor };
const SLIDING_CARD: IconLook = { ...ORANGE_DOT, box: [86, 86], color: '#ABB3C8' };
const QUIET = '#B4BACC';

/**
 * Eyes and mouth are holes, so the face has no colour but the paint's. Three icons draw it, and a
 * change of the path reaches them all.
 */
const winkingFace = filled(
  'M12 22a10 10 0 1 1 0-20 10 10 0 0 1 0 20M7.1 9.9a1.3 1.3 0 1 0 2.6 0 1.3 1.3 0 0 0-2.6 0m7.4.85a2 2 0 0 1 .34-.35 1.2 1.2 0 0 1 .76-.25 1.16 1.16 0 0 1 .76.25 2 2 0 0 1 .34.35.75.75 0 1 0 1.2-.9 3 3 0 0 0-.63-.65 2.6 2.6 0 0 0-1.67-.55 3 3 0 0 0-1.67.55 3 3 0 0 0-.63.65.75.75 0 1 0 1.2.9m-7.26 3.8a6 6 0 0 0 1.2 1.56A5 5 0 0 0 12 17.45q1.04 0 1.94-.34a5 5 0 0 0 1.62-1 6 6 0 0 0 1.2-1.56.75.75 0 1 0-1.32-.7A4 4 0 0 1 14.55 15a4 4 0 0 1-1.14.7A4 4 0 0 1 12 15.96a4 4 0 0 1-1.41-.24A4 4 0 0 1 9.45 15a4 4 0 0 1-.89-1.16.75.75 0 1 0-1.32.7',
);

export const IconWink = drawIcon(HIGHLIGHT, winkingFace);

export const IconAccountMenuWinks = drawIcon({ ...ORANGE_DOT, color: '#B3BACC' }, winkingFace);

export const IconStar = drawIcon(
  HIGHLIGHT,
  filled(
    'M10.71 2.3a1.45 1.45 0 0 1 2.58 0l2.35 4.62a.8.8 0 0 0 .61.45l5.12.79a1.45 1.45 0 0 1 .8 2.47l-3.68 3.65A.8.8 0 0 0 18.26 15l.82 5.12a1.45 1.45 0 0 1-2.09 1.51l-4.61-2.36a.8.8 0 0 0-.76 0l-4.61 2.36a1.45 1.45 0 0 1-2.1-1.51L5.74 15a.8.8 0 0 0-.23-.72l-3.68-3.65a1.45 1.45 0 0 1 .81-2.47l5.11-.79a.8.8 0 0 0 .61-.45z',
  ),
);

export const IconFeedLike = drawIcon({}, ({ active }) => (
  <Path
    d="M2 9.5a5.5 5.5 0 0 1 9.59-3.68 0.56 0.56 0 0 0 0.82 0A5.49 5.49 0 0 1 22 9.5c0 2.29-1.5 4-3 5.5l-5.49 5.31a2 2 0 0 1-3 0.02L5 15c-1.5-1.5-3-3.2-3-5.5Z"
    stroke={active ? Colors.BrandColor : QUIET}
    fill={active ? Colors.BrandColor : 'none'}
    strokeWidth={1.5}
    strokeLinecap="round"
    strokeLinejoin="round"
  />
));

/**
 * The full face is called directly, with a paint of its own. At rest another path is needed:
 * circles of 10 and 8.5 leave a ring of 1.5, and the features, holes in the full face, lie inside
 * it as solid shapes. The line of 0.1 adds 0.05 on either side.
 */
export const IconFeedWink = drawIcon({}, ({ active }) =>
  active ? (
    winkingFace({ color: '#3EDADA', active })
  ) : (
    <Path
      d="M12 22a10 10 0 1 1 0-20 10 10 0 0 1 0 20m0-18.5a8.5 8.5 0 1 0 0 17 8.5 8.5 0 0 0 0-17m-3.6 7.7a1.3 1.3 0 1 1 0-2.6 1.3 1.3 0 0 1 0 2.6m6.44-.8a2 2 0 0 0-.34.35.75.75 0 1 1-1.2-.9 3 3 0 0 1 .63-.65 2.6 2.6 0 0 1 1.67-.55 3 3 0 0 1 1.67.55 3 3 0 0 1 .63.65.75.75 0 1 1-1.2.9 2 2 0 0 0-.34-.35 1.2 1.2 0 0 0-.76-.25 1.16 1.16 0 0 0-.76.25m-6.4 5.71a6 6 0 0 1-1.2-1.56.75.75 0 1 1 1.32-.7A4 4 0 0 0 9.45 15a4 4 0 0 0 1.14.7A4 4 0 0 0 12 15.96a4 4 0 0 0 1.41-.24 4 4 0 0 0 1.14-.7 4 4 0 0 0 .89-1.16.75.75 0 1 1 1.32.7 6 6 0 0 1-1.2 1.56A5 5 0 0 1 12 17.45a5.04 5.04 0 0 1-3.56-1.34"
      fill={QUIET}
      fillRule="evenodd"
      stroke={QUIET}
      strokeWidth={0.1}
    />
  ),
);

/**
 * Half of a line lies outside its path, so the thinner one keeps the filled star smaller: it
 * reaches 0.5 beyond the path instead of 0.75.
 */
export const IconFeedFavorite = drawIcon({}, ({ active }) => (
  <Path
    d="M11.53 2.29a0.53 0.53 0 0 1 0.95 0l2.31 4.68a2.12 2.12 0 0 0 1.59 1.16l5.17 0.76a0.53 0.53 0 0 1 0.29 0.9l-3.74 3.64a2.12 2.12 0 0 0-0.61 1.88l0.89 5.14a0.53 0.53 0 0 1-0.78 0.56l-4.61-2.43a2.12 2.12 0 0 0-1.98 0L6.4 21.01a0.53 0.53 0 0 1-0.77-0.56l0.88-5.14a2.12 2.12 0 0 0-0.61-1.88L2.16 9.79a0.53 0.53 0 0 1 0.29-0.9l5.17-0.76a2.12 2.12 0 0 0 1.6-1.16zZ"
    stroke={active ? '#723EDA' : QUIET}
    fill={active ? '#723EDA' : 'none'}
    strokeWidth={active ? 1 : 1.5}
    strokeLinecap="round"
    strokeLinejoin="round"
  />
));

export const IconFeedMessage = drawIcon(
  { ...ORANGE_DOT, color: QUIET, activeColor: '#323232' },
  ({ active }) => {
    // The paint is made anew from `active` alone, which keeps a `color` from the screen out of
    // bubble and dots.
    const paint = { color: active ? '#323232' : QUIET, active };
    // `layered` returns a drawing, not an element, so it has to be called with the paint at once.
    // The bubble stays hollow because a stroked path inherits the surface's `none` as its fill.
    return layered(
      stroked(
        'M2.99 16.34a2 2 0 0 1 0.1 1.17l-1.07 3.29a1 1 0 0 0 1.24 1.17l3.41-1a2 2 0 0 1 1.1 0.09 10 10 0 1 0-4.78-4.72Z',
      ),
      filled(
        'M8 13.25a1.25 1.25 0 1 1 0-2.5 1.25 1.25 0 0 1 0 2.5m4 0a1.25 1.25 0 1 1 0-2.5 1.25 1.25 0 0 1 0 2.5m4 0a1.25 1.25 0 1 1 0-2.5 1.25 1.25 0 0 1 0 2.5',
      ),
    )(paint);
  },
);

export const IconPositiveThumb = drawIcon(
  { box: [18, 18], color: '#3795EC' },
  filled(
    'm9.95 7.37.75-3.1A1.8 1.8 0 0 0 9.33 2.1L6.92 6.92a2 2 0 0 1-1.1 1v8.02h7.3a.94.94 0 0 0 .9-.68l1.75-6a.94.94 0 0 0-.9-1.2H10.5a.56.56 0 0 1-.55-.7M4.7 8.07H3A.94.94 0 0 0 2.06 9v6A.94.94 0 0 0 3 15.94h1.69zm6.58-6a3 3 0 0 1 .53 2.47l-.58 2.4h3.65a2.06 2.06 0 0 1 1.98 2.64l-1.74 6a2.1 2.1 0 0 1-1.99 1.48H3A2.06 2.06 0 0 1 .94 15V9A2.06 2.06 0 0 1 3 6.94h2.07a1 1 0 0 0 .84-.52L8.5 1.25A.6.6 0 0 1 9 .94a3 3 0 0 1 2.27 1.13',
  ),
);

/**
 * This is the other thumb turned by half around the middle of the box: up to rounding, a point x,
 * y becomes 18 - x, 18 - y, as 9.95, 7.37 becomes 8.05, 10.63. A change of one has to be carried
 * over by hand.
 */
export const IconNegativeThumb = drawIcon(
  { box: [18, 18], color: '#EA4C89' },
  filled(
    'm8.05 10.63-.75 3.1a1.8 1.8 0 0 0 1.37 2.17l2.41-4.82a2 2 0 0 1 1.1-1V2.06h-7.3a.94.94 0 0 0-.9.68l-1.75 6a.94.94 0 0 0 .9 1.2H7.5a.56.56 0 0 1 .55.7m5.26-.7H15A.94.94 0 0 0 15.94 9V3A.94.94 0 0 0 15 2.06h-1.69zm-6.58 6a3 3 0 0 1-.53-2.47l.58-2.4H3.13a2.06 2.06 0 0 1-1.98-2.64l1.74-6a2.1 2.1 0 0 1 1.99-1.48H15A2.06 2.06 0 0 1 17.06 3v6A2.06 2.06 0 0 1 15 11.06h-2.07a1 1 0 0 0-.84.52L9.5 16.75A.6.6 0 0 1 9 17.06a3 3 0 0 1-2.27-1.13',
  ),
);

/**
 * The sweep flag of the arcs of 9 makes the difference: 1 pushes a knob out at the top and the
 * right, 0 presses a socket in at the bottom and the left.
 */
export const IconSlidingCardPuzzle = drawIcon(
  SLIDING_CARD,
  filled(
    'M15 23h15.5a9 9 0 1 1 11 0H57a6 6 0 0 1 6 6v15.5a9 9 0 1 1 0 11V71a6 6 0 0 1-6 6H41.5a9 9 0 1 0-11 0H15a6 6 0 0 1-6-6V55.5a9 9 0 1 0 0-11V29a6 6 0 0 1 6-6',
  ),
);

export const IconSlidingCardCamera = drawIcon(
  SLIDING_CARD,
  filled(
    'M35.2 13.4h15.6q4.3.2 6.4 3.8l4 7.3h11.4c4 0 7.4 3.3 7.4 7.4v33.3c0 4-3.3 7.4-7.4 7.4H13.4c-4 0-7.4-3.3-7.4-7.4V31.9c0-4 3.3-7.4 7.4-7.4h11.5l3.9-7.3a7 7 0 0 1 6.4-3.8m-5.5 33.3a13.3 13.3 0 1 0 26.6 0 13.3 13.3 0 0 0-26.6 0',
  ),
);

export const IconSlidingCardCrown = drawIcon(
  SLIDING_CARD,
  filled(
    'm16.6 61.3-5.4-27.5a5.9 5.9 0 1 1 5.8-3L28 39.7l11-17a6.6 6.6 0 1 1 8.1 0l11.1 17L69 30.8a5.9 5.9 0 1 1 5.9 3l-5.5 27.5a3 3 0 0 1-2.5 2.1H19a3 3 0 0 1-2.5-2M65.1 75H21a3.1 3.1 0 0 1 0-6.2H65a3.1 3.1 0 0 1 0 6.2',
  ),
);

export const IconSlidingCardBoost = drawIcon(
  SLIDING_CARD,
  filled(
    'M56.1 5c2.7 1.7 3.9 5 2.8 8l-7.1 20.3a1 1 0 0 0 .7 1h15.1a6.8 6.8 0 0 1 4.8 11.6L38.4 80A6.8 6.8 0 0 1 27 73l7.2-20.3a1 1 0 0 0-.8-1H18.4a6.8 6.8 0 0 1-4.8-11.6L47.6 6a7 7 0 0 1 8.5-1',
  ),
);

/**
 * The shoulders end in an arc of 21.4 around the heart's disc, whose radius is 17. The gap of
 * about 4.4 between them is left empty, so it takes on any background.
 */
export const IconSlidingCardAvatarWithHeart = drawIcon(
  SLIDING_CARD,
  filled(
    'M38 40.4A16.7 16.7 0 1 1 38 7a16.7 16.7 0 0 1 0 33.4M3.8 71.8c1.6-14.7 15.1-25 34.2-25q5.2 0 9.9 1A21.4 21.4 0 0 0 48.6 77h-40a5 5 0 0 1-4.8-5.2M64 79a17 17 0 1 1 0-34 17 17 0 0 1 0 34M54 59.9q0 1.1.5 2.2l1 1.8 1.5 1.5 5.2 5.1a2.4 2.4 0 0 0 3.6 0l5.2-5 1.4-1.6 1.1-1.9a5.7 5.7 0 0 0-9.5-6A5.7 5.7 0 0 0 54 60',
  ),
);

export const IconSlidingCardEnvelope = drawIcon(
  SLIDING_CARD,
  filled(
    'M59 10H27a3 3 0 0 0-3 3v34.4l-4-2.6V13a7 7 0 0 1 7-7h32a7 7 0 0 1 7 7v31.8l-4 2.6V13a3 3 0 0 0-3-3M39.9 38.6l-8.2-14.3a5 5 0 1 1 9.2-4.2l1 3a2 2 0 0 1 0 1.3l-2.5 7.3a.7.7 0 0 0 1.4.4l4.3-12a5 5 0 1 1 9.2 4.2L46 38.6a3.6 3.6 0 0 1-6.2 0M10 42.5l28.2 18.2a9 9 0 0 0 9.6 0L76 42.5V71a8 8 0 0 1-8 8H18a8 8 0 0 1-8-8zm0-4a7 7 0 0 1 3.1-5.8l3.4-2.3v12.1l-4.6-3A4 4 0 0 0 10 39zm59.5 4v-12l3.4 2.2a7 7 0 0 1 3.1 5.8V39a4 4 0 0 0-1.9.6z',
  ),
);
