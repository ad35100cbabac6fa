/*
 * Draws the newer set of icons: page tabs, actions, chat controls, boost marks and member badges.
 * Each icon pairs a look (colours, box, size, frame) with a draw function, and drawIcon joins the
 * two once, when the module loads. The draw function receives the current paint; filled() and
 * stroked() follow its colour unless given a fixed one, and layered() puts later parts over
 * earlier ones. Path numbers are in units of the look's box, so a box and its paths have to change
 * together. Some screens call icons as plain functions, so draw functions must stay free of hooks.
 */
import { Colors } from '@/components/user-interface/Colors';
import { Circle, Defs, LinearGradient, Path, RadialGradient, Stop } from '@/platform/svg';
import { drawIcon, filled, gradient, type IconLook, layered, stroked } from './drawing';

/** In a file of its own: the first screen needs only this one. */
export { NewIconAppLogo } from './appLogo';

/**
 * A caller's colour replaces color, but activeColor wins over the caller while the icon is active.
 */
const PAGE_ICON: IconLook = { color: Colors.Black, activeColor: Colors.BrandColor };
/**
 * Without an activeColor the colour stays the same when active, so an action that should look
 * different must change its shape, as the feed heart and star do.
 */
const ACTION: IconLook = { color: Colors.Black };

/** The dot that says that something new waits behind a page. */
const WAITING = '#FFB140';

/** These stand in rows of text: their frame is lower than their drawing surface. */
const LOW_FRAME: IconLook = { frame: [1, 19 / 22], surface: [1, 1] };
/**
 * At the default size of 18 the frame is 18 wide and 18 × 19 / 22 ≈ 15.5 high, while the surface
 * stays 18 by 18. With the 23 box units spread over a surface of 22, the disc centre at 9.95 lands
 * at about 9.5, half of the 19 high frame.
 */
const BADGE: IconLook = { size: 18, box: [22, 23], ...LOW_FRAME };
/**
 * In box units, so the ring gets thicker as the icon grows. The feed boost badge uses the same
 * width.
 */
const RING_WIDTH = 0.371976;

/** The ground of a member's badge, placed so that it stands in the middle of the lower frame. */
const badgeDisc = (ring: string) => (
  <Circle cx={11} cy={9.95} r={9.6} fill={Colors.White} stroke={ring} strokeWidth={RING_WIDTH} />
);

/** A heart with a star cut out of it. */
const SUPER_LIKE =
  'M10.61 21.35L2.74 12.93A5.9 5.9 0 1 1 12 5.69 5.9 5.9 0 1 1 21.26 12.93L13.39 21.35A1.9 1.9 0 0 1 10.61 21.35ZM11.36 7.59A.7 .7 0 0 1 12.64 7.59L13.3 9.11A.35 .35 0 0 0 13.59 9.32L15.24 9.47A.7 .7 0 0 1 15.63 10.7L14.39 11.79A.35 .35 0 0 0 14.28 12.13L14.64 13.74A.7 .7 0 0 1 13.6 14.5L12.18 13.66A.35 .35 0 0 0 11.82 13.66L10.4 14.5A.7 .7 0 0 1 9.36 13.74L9.72 12.13A.35 .35 0 0 0 9.61 11.79L8.37 10.7A.7 .7 0 0 1 8.76 9.47L10.41 9.32A.35 .35 0 0 0 10.7 9.11Z';

/**
 * The centre line of the outlined star, shared by the feed action and the favourites page, which
 * strokes it with the default width.
 */
const STAR =
  'M11.525 2.295a.53.53 0 0 1 .95 0l2.31 4.679a2.12 2.12 0 0 0 1.595 1.16l5.166.756a.53.53 0 0 1 .294.904l-3.736 3.638a2.12 2.12 0 0 0-.611 1.878l.882 5.14a.53.53 0 0 1-.771.56l-4.618-2.428a2.12 2.12 0 0 0-1.973 0L6.396 21.01a.53.53 0 0 1-.77-.56l.881-5.139a2.12 2.12 0 0 0-.611-1.879L2.16 9.795a.53.53 0 0 1 .294-.906l5.165-.755a2.12 2.12 0 0 0 1.597-1.16zZ';
const outlinedStar = stroked(STAR, 1.25);
/**
 * Not the STAR path: a filled shape has no line around it, so this star is drawn larger by about
 * half of the 1.25 line. Its tip reaches y ≈ 1.5, close to the outer edge of the outline at about
 * 1.4, and the star hardly changes size when it is switched on.
 */
const filledStar = filled(
  'M10.71 2.3A1.45 1.45 0 0 1 13.29 2.3L15.64 6.92A.83 .83 0 0 0 16.25 7.37L21.37 8.16A1.45 1.45 0 0 1 22.17 10.63L18.49 14.28A.83 .83 0 0 0 18.26 15L19.08 20.12A1.45 1.45 0 0 1 16.99 21.63L12.38 19.27A.83 .83 0 0 0 11.62 19.27L7.01 21.63A1.45 1.45 0 0 1 4.91 20.12L5.74 15A.83 .83 0 0 0 5.51 14.28L1.83 10.63A1.45 1.45 0 0 1 2.64 8.16L7.75 7.37A.83 .83 0 0 0 8.36 6.92Z',
);

/**
 * The box is 25 units while the default size is 24, which puts the middle at 12.5. The other page
 * icons with this box count from the same middle.
 */
export const NewIconHomePage = drawIcon(
  { ...PAGE_ICON, box: [25, 25] },
  layered(
    stroked(
      'M3.5 10.5a2 2 0 0 1 .71-1.53l7-6a2 2 0 0 1 2.58 0l7 6A2 2 0 0 1 21.5 10.5v9a2 2 0 0 1-2 2H5.5a2 2 0 0 1-2-2z',
      1.6,
    ),
    filled(
      'M8.95 16.25h7.1a.95 .95 0 0 1 .95 .95a.95 .95 0 0 1-.95 .95h-7.1a.95 .95 0 0 1-.95-.95a.95 .95 0 0 1 .95-.95Z',
    ),
  ),
);

/**
 * The three dots have a radius of 1.1 and stand 4.25 apart, at 8.25, 12.5 and 16.75, so the middle
 * one is on the centre of the box.
 */
export const NewIconMessagesPage = drawIcon(
  { ...PAGE_ICON, box: [25, 25] },
  layered(
    stroked(
      'M3.49 16.84a2 2 0 0 1 .1 1.17l-1.07 3.29a1 1 0 0 0 1.24 1.17l3.41-1a2 2 0 0 1 1.1 .09 10 10 0 1 0-4.78-4.72Z',
      1.6,
    ),
    filled(
      'M7.15 12.5a1.1 1.1 0 1 0 2.2 0a1.1 1.1 0 1 0 -2.2 0ZM11.4 12.5a1.1 1.1 0 1 0 2.2 0a1.1 1.1 0 1 0 -2.2 0ZM15.65 12.5a1.1 1.1 0 1 0 2.2 0a1.1 1.1 0 1 0 -2.2 0Z',
    ),
  ),
);

/**
 * The handle is a layer of its own because its line is thicker. It starts about 9.5 units from the
 * centre of the lens, roughly one unit outside the ring, so it takes a round end, 1.375 units
 * long, to close the gap.
 */
export const NewIconSearchPage = drawIcon(
  { ...PAGE_ICON, box: [25, 25] },
  layered(
    stroked('M3.25 11a7.75 7.75 0 1 0 15.5 0a7.75 7.75 0 1 0 -15.5 0Z', 1.6),
    stroked('M17.75 17.75l3.75 3.75', 2.75),
  ),
);

/**
 * The second figure is left open on the side of the first, which makes it seem to stand behind
 * without any part being covered.
 */
export const NewIconVisitsPage = drawIcon(
  { ...PAGE_ICON, box: [25, 25] },
  stroked(
    'M5.25 8.25a4.25 4.25 0 1 0 8.5 0a4.25 4.25 0 1 0 -8.5 0ZM1.75 21.75c.2-3.9 3.45-6.25 7.75-6.25s7.55 2.35 7.75 6.25ZM17 5.9a3.1 3.1 0 1 1-.35 6M18.75 15.4c2.8.2 4.6 2 4.75 4.85h-3',
    1.6,
  ),
);

export const NewIconLikesPage = drawIcon(
  { ...PAGE_ICON, box: [25, 25] },
  stroked(
    'M2.5 10a5.5 5.5 0 0 1 9.59-3.68 .56 .56 0 0 0 .82 0A5.49 5.49 0 0 1 22.5 10c0 2.29-1.5 4-3 5.5l-5.49 5.31a2 2 0 0 1-3 .02L5.5 15.5c-1.5-1.5-3-3.2-3-5.5Z',
    1.6,
  ),
);

/**
 * This page and the swipe page set their own dot colour; the other looks here leave it to
 * drawIcon.
 */
export const NewIconNotificationsPage = drawIcon(
  { ...PAGE_ICON, box: [25, 25], indicatorColor: WAITING },
  stroked(
    'M10.77 21.75a2 2 0 0 0 3.46 0M3.76 16.08A1 1 0 0 0 4.5 17.75h16a1 1 0 0 0 .74-1.67C19.91 14.71 18.5 13.25 18.5 8.75A6 6 0 0 0 6.5 8.75c0 4.5-1.41 5.96-2.74 7.33',
    1.6,
  ),
);

/**
 * The disc has to be the first layer, since its white ground would hide the figure. It is written
 * out by hand because it needs a fixed fill together with a stroke that follows the paint. The
 * shoulders end on a radius of about 8.5, inside the ring's inner edge at 9.2, so a thin white gap
 * remains.
 */
export const NewIconAccountMenuPage = drawIcon(
  { ...PAGE_ICON, box: [25, 24] },
  layered(
    ({ color }) => (
      <Circle cx={12.5} cy={12} r={10} fill={Colors.White} stroke={color} strokeWidth={1.6} />
    ),
    filled(
      'M9.25 9.25a3.25 3.25 0 1 0 6.5 0a3.25 3.25 0 1 0 -6.5 0ZM12.5 14.25c2.9 0 5.4 1.35 6.5 3.3a8.5 8.5 0 0 1-13 0c1.1-1.95 3.6-3.3 6.5-3.3Z',
    ),
  ),
);

/**
 * The card behind is just an open line along its top, right side and bottom corner. Closing that
 * path would draw an edge across the filled card.
 */
export const NewIconSwipePage = drawIcon(
  { ...PAGE_ICON, box: [25, 24], indicatorColor: WAITING },
  layered(
    filled(
      'M4.45 5.39l5.91-1.04a2.25 2.25 0 0 1 2.61 1.82l1.91 10.83a2.25 2.25 0 0 1-1.83 2.61l-5.91 1.04a2.25 2.25 0 0 1-2.61-1.82l-1.91-10.83a2.25 2.25 0 0 1 1.83-2.61Z',
    ),
    stroked('M14.68 3.72l4.93 .87a2 2 0 0 1 1.62 2.31l-2 11.33a2 2 0 0 1-2.31 1.62l-1.58-.28', 1.6),
  ),
);

/**
 * The sheet is open at its upper right corner, from x = 12 on the top edge to y = 12 on the right
 * one, to leave room for the pencil.
 */
export const NewIconProfileEditPage = drawIcon(
  { ...PAGE_ICON, box: [24, 24] },
  layered(
    stroked('M12 3.5H5.5a2 2 0 0 0-2 2v13a2 2 0 0 0 2 2h13a2 2 0 0 0 2-2V12'),
    filled(
      'M17.85 2.1a2.35 2.35 0 0 1 3.35 0l.7.7a2.35 2.35 0 0 1 0 3.35l-8.95 8.95a2 2 0 0 1-.95.53l-3.3.8a.75.75 0 0 1-.9-.9l.8-3.3a2 2 0 0 1 .53-.95Z',
    ),
  ),
);

export const NewIconProfilePreviewPage = drawIcon(
  { ...PAGE_ICON, box: [24, 24] },
  layered(
    filled(
      'M1.75 14.75a4.5 4.5 0 1 0 9 0a4.5 4.5 0 1 0 -9 0ZM13.25 14.75a4.5 4.5 0 1 0 9 0a4.5 4.5 0 1 0 -9 0Z',
    ),
    stroked(
      'M10.5 13.9a2 2 0 0 1 3 0M2 13.5l2.6-6.4A2 2 0 0 1 6.5 5.75M22 13.5l-2.6-6.4a2 2 0 0 0-1.9-1.35',
    ),
  ),
);

/**
 * The lower two lines stop at 9.5 instead of 21 so that they end before the heart.
 */
export const NewIconPreferencesPage = drawIcon(
  { ...PAGE_ICON, box: [24, 24] },
  layered(
    stroked('M3 5.75h18M3 12h6.5M3 18.25h6.5', 1.75),
    filled(
      'M16.61 18.86L12.98 14.98A2.72 2.72 0 1 1 17.25 11.64 2.72 2.72 0 1 1 21.52 14.98L17.89 18.86A.88 .88 0 0 1 16.61 18.86Z',
    ),
  ),
);

export const NewIconFavoritesPage = drawIcon({ ...PAGE_ICON, box: [24, 24] }, stroked(STAR));

/**
 * The eye and the circle of radius 3.4 run in the same direction, so the clear ring around the
 * pupil needs an even-odd fill rule; with nonzero winding the eye would be one solid shape. The
 * last layer is a fixed white glint, which stays white in the active look.
 */
export const NewIconWinksPage = drawIcon(
  { ...PAGE_ICON, box: [24, 24] },
  layered(
    stroked('M2 12a10 10 0 1 0 20 0a10 10 0 1 0 -20 0Z'),
    filled(
      'M12 7.75c3.3 0 5.5 2.1 6.45 3.75a1 1 0 0 1 0 1c-.95 1.65-3.15 3.75-6.45 3.75s-5.5-2.1-6.45-3.75a1 1 0 0 1 0-1C6.5 9.85 8.7 7.75 12 7.75ZM8.6 12A3.4 3.4 0 1 1 15.4 12A3.4 3.4 0 1 1 8.6 12ZM9.5 12A2.5 2.5 0 1 0 14.5 12A2.5 2.5 0 1 0 9.5 12Z',
    ),
    filled('M12.05 11.1a.85 .85 0 1 0 1.7 0a.85 .85 0 1 0 -1.7 0Z', Colors.White),
  ),
);

export const NewIconAccountPage = drawIcon(
  { ...PAGE_ICON, box: [24, 24] },
  stroked(
    'M9.671 4.136a2.34 2.34 0 0 1 4.659 0 2.34 2.34 0 0 0 3.319 1.915 2.34 2.34 0 0 1 2.33 4.033 2.34 2.34 0 0 0 0 3.831 2.34 2.34 0 0 1-2.33 4.033 2.34 2.34 0 0 0-3.319 1.915 2.34 2.34 0 0 1-4.659 0 2.34 2.34 0 0 0-3.32-1.915 2.34 2.34 0 0 1-2.33-4.033 2.34 2.34 0 0 0 0-3.831A2.34 2.34 0 0 1 6.35 6.051a2.34 2.34 0 0 0 3.319-1.915M9 12a3 3 0 1 0 6 0a3 3 0 1 0 -6 0Z',
  ),
);

/**
 * The band ends at y = 13, inside the ear pads that begin at 11.75, so the pads hide the joints.
 * The arm of the microphone starts inside the right pad in the same way.
 */
export const NewIconHelpPage = drawIcon(
  { ...PAGE_ICON, box: [24, 24] },
  layered(
    stroked('M4 13v-1.5a8 8 0 0 1 16 0V13M20 17v.75A3.25 3.25 0 0 1 16.75 21H14', 1.75),
    filled(
      'M4.25 11.75h1.5a2 2 0 0 1 2 2v3.25a2 2 0 0 1-2 2h-1.5a2 2 0 0 1-2-2v-3.25a2 2 0 0 1 2-2ZM18.25 11.75h1.5a2 2 0 0 1 2 2v3.25a2 2 0 0 1-2 2h-1.5a2 2 0 0 1-2-2v-3.25a2 2 0 0 1 2-2ZM12.1 19.4h1.3a1.6 1.6 0 0 1 1.6 1.6a1.6 1.6 0 0 1-1.6 1.6h-1.3a1.6 1.6 0 0 1-1.6-1.6a1.6 1.6 0 0 1 1.6-1.6Z',
    ),
  ),
);

export const NewIconBack = drawIcon(
  { ...ACTION, box: [25, 24] },
  stroked('M12.5 19l-7-7 7-7M5.5 12h14', 1.75),
);

/**
 * The line width counts in box units: 1 in a box of 16 looks as heavy as 1.5 would in a box of 24
 * at the same size.
 */
export const NewIconEdit = drawIcon(
  { ...ACTION, box: [16, 16] },
  stroked(
    'M10.4 2.65a1.5 1.5 0 0 1 2.12 0l.33.33a1.5 1.5 0 0 1 0 2.12L6.1 11.85a1 1 0 0 1-.45.26L3 12.75l.65-2.9a1 1 0 0 1 .26-.45ZM9.1 4l2.4 2.4M3 14.75h10',
    1,
  ),
);

/**
 * The lens runs against the direction of the body, so it is a hole under either fill rule, and the
 * background shows through it.
 */
export const NewIconCamera = drawIcon(
  ACTION,
  filled(
    'M9.9 4h4.2a2 2 0 0 1 1.75 1.03L16.9 7H20a2 2 0 0 1 2 2v9a2 2 0 0 1-2 2H4a2 2 0 0 1-2-2V9a2 2 0 0 1 2-2h3.1l1.05-1.97A2 2 0 0 1 9.9 4ZM8.4 13a3.6 3.6 0 1 0 7.2 0a3.6 3.6 0 1 0 -7.2 0Z',
  ),
);

/**
 * The disc follows the caller's colour and the plane on it stays white. The chat send icon differs
 * here: both of its colours are fixed.
 */
export const NewIconSend = drawIcon(
  { box: [41, 40], color: Colors.BrandColor },
  layered(
    filled('M.5 20a20 20 0 1 0 40 0a20 20 0 1 0 -40 0Z'),
    filled(
      'M11.71 13.07a1.05 1.05 0 0 1 1.34-1.42l17.92 7.38a1.05 1.05 0 0 1 0 1.94l-17.92 7.38a1.05 1.05 0 0 1-1.34-1.42L14.66 20.79H20.03a.79 .79 0 0 0 0-1.58H14.66Z',
      Colors.White,
    ),
  ),
);

/**
 * The outline is drawn in both states and active just adds the fill, so the heart keeps its outer
 * size. Written by hand because one path needs both a stroke and a fill that depends on the state.
 */
export const NewIconFeedLike = drawIcon(ACTION, ({ color, active }) => (
  <Path
    d="M2 9.5a5.5 5.5 0 0 1 9.591-3.676.56.56 0 0 0 .818 0A5.49 5.49 0 0 1 22 9.5c0 2.29-1.5 4-3 5.5l-5.492 5.313a2 2 0 0 1-3 .019L5 15c-1.5-1.5-3-3.2-3-5.5Z"
    stroke={color}
    strokeWidth={1.25}
    fill={active ? color : 'none'}
  />
));

/**
 * Both draw functions take the same paint, so the star keeps its colour and swaps its shape.
 */
export const NewIconFeedFavorite = drawIcon(ACTION, (paint) =>
  paint.active ? filledStar(paint) : outlinedStar(paint),
);

export const NewIconFeedMessage = drawIcon(
  ACTION,
  layered(
    stroked(
      'M2.992 16.342a2 2 0 0 1 .094 1.167l-1.065 3.29a1 1 0 0 0 1.236 1.168l3.413-.998a2 2 0 0 1 1.099.092 10 10 0 1 0-4.777-4.719Z',
      1.25,
    ),
    filled(
      'M6.9 12a1.1 1.1 0 1 0 2.2 0a1.1 1.1 0 1 0 -2.2 0ZM10.9 12a1.1 1.1 0 1 0 2.2 0a1.1 1.1 0 1 0 -2.2 0ZM14.9 12a1.1 1.1 0 1 0 2.2 0a1.1 1.1 0 1 0 -2.2 0Z',
    ),
  ),
);

/**
 * The star inside the heart runs clockwise like the heart itself, so it is cut out under an
 * even-odd rule and would vanish into the fill under nonzero winding.
 */
export const NewIconFeedSuperLike = drawIcon({ color: Colors.SuperLike }, filled(SUPER_LIKE));

export const NewIconFeedThreeDot = drawIcon(
  ACTION,
  stroked(
    'M20 4.4a.6.6 0 1 0 0 1.2.6.6 0 1 0 0-1.2M20 11.4a.6.6 0 1 0 0 1.2.6.6 0 1 0 0-1.2M20 18.4a.6.6 0 1 0 0 1.2.6.6 0 1 0 0-1.2',
    2,
  ),
);

export const NewIconMessagesThreeDot = drawIcon(
  { ...ACTION, box: [25, 24] },
  stroked(
    'M5.5 2.4a.6.6 0 1 0 0 1.2.6.6 0 1 0 0-1.2M12.5 2.4a.6.6 0 1 0 0 1.2.6.6 0 1 0 0-1.2M19.5 2.4a.6.6 0 1 0 0 1.2.6.6 0 1 0 0-1.2',
    2,
  ),
);

/**
 * Both layers have fixed colours, so neither a caller's colour nor the active state changes them.
 * The star is a hole in the white heart and shows the square below it.
 */
export const NewIconMessagesSuperLike = drawIcon(
  { box: [21, 20] },
  layered(
    filled(
      'M6.5 0h8a6 6 0 0 1 6 6v8a6 6 0 0 1-6 6h-8a6 6 0 0 1-6-6v-8a6 6 0 0 1 6-6Z',
      Colors.SuperLike,
    ),
    filled(
      'M9.67 15.75L4.95 10.71A3.53 3.53 0 1 1 10.5 6.37 3.53 3.53 0 1 1 16.05 10.71L11.33 15.75A1.14 1.14 0 0 1 9.67 15.75ZM10.12 7.51A.42 .42 0 0 1 10.88 7.51L11.28 8.42A.21 .21 0 0 0 11.45 8.54L12.44 8.63A.42 .42 0 0 1 12.67 9.37L11.93 10.02A.21 .21 0 0 0 11.87 10.23L12.08 11.19A.42 .42 0 0 1 11.46 11.65L10.61 11.14A.21 .21 0 0 0 10.39 11.14L9.54 11.65A.42 .42 0 0 1 8.92 11.19L9.13 10.23A.21 .21 0 0 0 9.07 10.02L8.33 9.37A.42 .42 0 0 1 8.56 8.63L9.55 8.54A.21 .21 0 0 0 9.72 8.42Z',
      Colors.White,
    ),
  ),
);

/**
 * This draw function ignores the paint it is given, so colour and active have no effect.
 */
export const NewIconFeedBoostBadge = drawIcon({ box: [27, 27] }, () => {
  // The id goes on the gradient definition and paint is what the shapes refer to. The two colours
  // are repeated in the stops below, so change them in both places. Each gradient icon here passes
  // a different name, which keeps their ids apart. Because of userSpaceOnUse the gradient is
  // measured in box units, and ring and bolt share one sweep instead of each starting it afresh.
  const { id, paint } = gradient('NewIconFeedBoostBadge', '#FA03FF', '#1510FF');
  return (
    <>
      <Defs>
        <LinearGradient id={id} x1={3} y1={3} x2={24} y2={24} gradientUnits="userSpaceOnUse">
          <Stop stopColor="#FA03FF" stopOpacity={0.6} />
          <Stop offset={1} stopColor="#1510FF" stopOpacity={0.7} />
        </LinearGradient>
      </Defs>
      <Circle
        cx={13.5}
        cy={13.5}
        r={12.5}
        fill={Colors.White}
        stroke={paint}
        strokeWidth={RING_WIDTH}
      />
      <Path
        d="M16.34 7.7a1.09 1.09 0 0 0-1.8-1.13l-6.52 6.52A1.09 1.09 0 0 0 8.79 14.95h2.9a.36 .36 0 0 1 .34 .48L10.66 19.3a1.09 1.09 0 0 0 1.8 1.13l6.52-6.52A1.09 1.09 0 0 0 18.21 12.05h-2.9a.36 .36 0 0 1-.34-.48zZ"
        fill={paint}
      />
    </>
  );
});

export const NewIconRightAngle = drawIcon(
  ACTION,
  filled(
    'M8.47 6.53a.75.75 0 0 1 1.06-1.06l6 6a.75.75 0 0 1 0 1.06l-6 6a.75.75 0 0 1-1.06-1.06L13.94 12Z',
  ),
);

export const NewIconProfileStar = drawIcon(
  { color: Colors.BorderDarkGrey, activeColor: Colors.BrandColor },
  filled(
    'M10.54 1.42A1.64 1.64 0 0 1 13.46 1.42L16.12 6.66A.94 .94 0 0 0 16.81 7.16L22.61 8.06A1.64 1.64 0 0 1 23.51 10.85L19.35 14.99A.94 .94 0 0 0 19.09 15.8L20.01 21.6A1.64 1.64 0 0 1 17.65 23.31L12.43 20.64A.94 .94 0 0 0 11.57 20.64L6.35 23.31A1.64 1.64 0 0 1 3.98 21.6L4.91 15.8A.94 .94 0 0 0 4.65 14.99L.49 10.85A1.64 1.64 0 0 1 1.4 8.06L7.19 7.16A.94 .94 0 0 0 7.88 6.66Z',
  ),
);

/**
 * The bubble reaches all four edges of a 24 unit square, so nothing may be added around it without
 * a larger box. Its three dots run against the outline and are holes.
 */
export const NewIconProfileMessage = drawIcon(
  { color: Colors.BorderDarkGrey, activeColor: Colors.BrandColor },
  filled(
    'M12 0a12 12 0 0 1 0 24H1a1 1 0 0 1-1-1V12A12 12 0 0 1 12 0ZM5.25 12a1.5 1.5 0 1 0 3 0a1.5 1.5 0 1 0 -3 0ZM10.5 12a1.5 1.5 0 1 0 3 0a1.5 1.5 0 1 0 -3 0ZM15.75 12a1.5 1.5 0 1 0 3 0a1.5 1.5 0 1 0 -3 0Z',
  ),
);

/**
 * The heart is white when active, so it needs a darker ground to be seen, and the star lets that
 * ground through.
 */
export const NewIconProfileSuperLike = drawIcon(
  { box: [44, 44], color: Colors.SuperLike, activeColor: Colors.White },
  filled(
    'M19.18 41.26L3.22 24.19A11.96 11.96 0 1 1 22 9.51 11.96 11.96 0 1 1 40.78 24.19L24.82 41.26A3.85 3.85 0 0 1 19.18 41.26ZM20.7 13.36A1.42 1.42 0 0 1 23.3 13.36L24.64 16.44A.71 .71 0 0 0 25.22 16.87L28.57 17.17A1.42 1.42 0 0 1 29.36 19.66L26.85 21.87A.71 .71 0 0 0 26.62 22.56L27.35 25.83A1.42 1.42 0 0 1 25.24 27.37L22.36 25.67A.71 .71 0 0 0 21.64 25.67L18.76 27.37A1.42 1.42 0 0 1 16.65 25.83L17.38 22.56A.71 .71 0 0 0 17.15 21.87L14.64 19.66A1.42 1.42 0 0 1 15.43 17.17L18.78 16.87A.71 .71 0 0 0 19.36 16.44Z',
  ),
);

export const NewIconChatSend = drawIcon(
  { box: [24, 25] },
  layered(
    filled('M0 12.5a12 12 0 1 0 24 0a12 12 0 1 0 -24 0Z', Colors.BrandColor),
    filled(
      'M6.76 8.34a.63 .63 0 0 1 .81-.85l10.75 4.43a.63 .63 0 0 1 0 1.16l-10.75 4.43a.63 .63 0 0 1-.81-.85L8.53 12.97H11.76a.47 .47 0 0 0 0-.94H8.53Z',
      Colors.White,
    ),
  ),
);

/**
 * The camera's lens is a hole, so it shows the square below and follows the caller's colour along
 * with it.
 */
export const NewIconChatPhotoUpload = drawIcon(
  { box: [24, 25], color: Colors.BorderBlackColor },
  layered(
    filled('M7 1.5h10a6 6 0 0 1 6 6v10a6 6 0 0 1-6 6h-10a6 6 0 0 1-6-6v-10a6 6 0 0 1 6-6Z'),
    filled(
      'M10.64 7.3h2.73a1.3 1.3 0 0 1 1.13 .67L15.18 9.25H17.2a1.3 1.3 0 0 1 1.3 1.3v5.85a1.3 1.3 0 0 1-1.3 1.3H6.8a1.3 1.3 0 0 1-1.3-1.3V10.55a1.3 1.3 0 0 1 1.3-1.3h2.02l.68-1.28A1.3 1.3 0 0 1 10.64 7.3ZM9.66 13.15a2.34 2.34 0 1 0 4.68 0 2.34 2.34 0 1 0-4.68 0Z',
      Colors.White,
    ),
  ),
);

/**
 * The second tick has a shortened left arm that starts at 9.7, where the long arm of the first one
 * passes, so the two lines don't cross.
 */
export const NewIconChatTicks = drawIcon(
  { size: 20, box: [20, 21], color: '#c6c6c6', activeColor: Colors.BrandColor },
  stroked('M1.4 11.25 5.15 15 12.7 6.5M9.7 13.9l1.1 1.1 7.8-8.5', 2),
);

/**
 * Disc and bolt are those of the feed boost badge moved by 1 and 0.5 units: the centre goes from
 * 13.5, 13.5 to 14.5, 14 and the bolt's start from 16.34, 7.7 to 17.34, 8.2. Move them together,
 * or the bolt leaves the middle of the ring.
 */
export const NewIconHeaderBoost = drawIcon({ size: 28, box: [29, 28] }, () => {
  const { id, paint } = gradient('NewIconHeaderBoost', '#6A7AF9', '#A67CFF');
  return (
    <>
      <Defs>
        <RadialGradient id={id} cx={8} cy={6} r={22} gradientUnits="userSpaceOnUse">
          <Stop offset={0.19529} stopColor="#6A7AF9" />
          <Stop offset={0.963151} stopColor="#A67CFF" />
        </RadialGradient>
      </Defs>
      <Circle cx={14.5} cy={14} r={12.5} fill={Colors.White} stroke={paint} strokeWidth={2} />
      <Path
        d="M17.34 8.2a1.09 1.09 0 0 0-1.8-1.13l-6.52 6.52A1.09 1.09 0 0 0 9.79 15.45h2.9a.36 .36 0 0 1 .34 .48L11.66 19.8a1.09 1.09 0 0 0 1.8 1.13l6.52-6.52A1.09 1.09 0 0 0 19.21 12.55h-2.9a.36 .36 0 0 1-.34-.48zZ"
        fill={paint}
      />
    </>
  );
});

/**
 * A white heart lies below a smaller golden one and shows as a rim of about 0.75 units, so their
 * order matters. At size 44 the frame is 44 by 38 while the surface stays 44 by 44.
 */
export const NewIconGoldenHeart = drawIcon({ size: 22, box: [22, 19], ...LOW_FRAME }, () => {
  const { id, paint } = gradient('NewIconGoldenHeart', '#FFE092', '#E3A302');
  return (
    <>
      <Defs>
        <LinearGradient id={id} x1={3} y1={1} x2={19} y2={16} gradientUnits="userSpaceOnUse">
          <Stop stopColor="#FFE092" />
          <Stop offset={1} stopColor="#E3A302" />
        </LinearGradient>
      </Defs>
      <Path
        d="M9.72 16.18L2.46 8.42A5.44 5.44 0 1 1 11 1.74 5.44 5.44 0 1 1 19.54 8.42L12.28 16.18A1.75 1.75 0 0 1 9.72 16.18Z"
        fill={Colors.White}
      />
      <Path
        d="M9.9 15.03L3.66 8.36A4.68 4.68 0 1 1 11 2.62 4.68 4.68 0 1 1 18.34 8.36L12.1 15.03A1.51 1.51 0 0 1 9.9 15.03Z"
        fill={paint}
      />
    </>
  );
});

/**
 * The disc is opaque and comes first; the sign would be hidden if it were drawn before it. The
 * same order holds in the other badges.
 */
export const NewIconBadgeFacebook = drawIcon(BADGE, () => (
  <>
    {badgeDisc('#1877F2')}
    <Path
      d="M9.22 15.65v-4.74H7.75v-2.18H9.22v-.93c0-2.43 1.1-3.55 3.48-3.55 .24 0 .57 .02 .87 .06a5.15 5.15 0 0 1 .68 .12v1.97a5.1 5.1 0 0 0-.39-.02 15.9 15.9 0 0 0-.43-.01c-.42 0-.75 .06-1 .19a1 1 0 0 0-.4 .36c-.15 .25-.22 .59-.22 1.04v.77h2.32l-.23 1.25-.17 .93h-1.92v4.74Z"
      fill="#1877F2"
    />
  </>
));

/**
 * The ring takes the gradient through badgeDisc(), which accepts any stroke value, while the
 * camera inside has a plain colour.
 */
export const NewIconBadgeInstagram = drawIcon(BADGE, () => {
  const { id, paint } = gradient('NewIconBadgeInstagram', '#FA03FF', '#C623B6');
  return (
    <>
      <Defs>
        <LinearGradient id={id} x1={4} y1={3} x2={18} y2={17} gradientUnits="userSpaceOnUse">
          <Stop stopColor="#FA03FF" stopOpacity={0.6} />
          <Stop offset={1} stopColor="#C623B6" />
        </LinearGradient>
      </Defs>
      {badgeDisc(paint)}
      <Path
        d="M8.85 4.9h4.3a2.9 2.9 0 0 1 2.9 2.9v4.3a2.9 2.9 0 0 1-2.9 2.9h-4.3a2.9 2.9 0 0 1-2.9-2.9v-4.3a2.9 2.9 0 0 1 2.9-2.9ZM8.6 9.95a2.4 2.4 0 1 0 4.8 0a2.4 2.4 0 1 0 -4.8 0Z"
        stroke="#C623B6"
        strokeWidth={1.1}
      />
      <Circle cx={13.75} cy={7.2} r={0.65} fill="#C623B6" />
    </>
  );
});

export const NewIconBadgePhone = drawIcon(BADGE, () => (
  <>
    {badgeDisc('#A96707')}
    <Path
      d="M9.05 4.2h3.9a1.5 1.5 0 0 1 1.5 1.5v8.5a1.5 1.5 0 0 1-1.5 1.5h-3.9a1.5 1.5 0 0 1-1.5-1.5v-8.5a1.5 1.5 0 0 1 1.5-1.5ZM10.2 13.75h1.6"
      stroke="#A96707"
      strokeWidth={1.1}
      strokeLinecap="round"
    />
  </>
));
