/*
 * Supplies the icons of the navigation and the account menu from three shared looks. All of them
 * spread `ORANGE_DOT`, so the dot a screen asks for with `indicator` gets that colour. No look has
 * an active colour and no drawing reads `active`, so `color` is what can tell states apart. Some
 * paths are drawn twice, filled and then stroked, to give them more weight.
 */
import { Circle, Path } from '@/platform/svg';
import { drawIcon, filled, type IconLook, layered, ORANGE_DOT, stroked } from './drawing';

const MENU: IconLook = { ...ORANGE_DOT, color: '#B3BACC' };
const NAVIGATION: IconLook = { ...MENU, box: [25, 25] };
const THIN: IconLook = { ...ORANGE_DOT, color: '#4F525F' };

export const IconNavigationHome = drawIcon(
  NAVIGATION,
  filled(
    'M3 10.5a2.5 2.5 0 0 1 .89-1.91l7-6a2.5 2.5 0 0 1 3.22 0l7 6A2.5 2.5 0 0 1 22 10.5v9a2.5 2.5 0 0 1-2.5 2.5h-14A2.5 2.5 0 0 1 3 19.5zm6.25 7.88h6.5a.87.87 0 1 0 0-1.75h-6.5a.87.87 0 1 0 0 1.75',
  ),
);

export const IconNavigationMessages = drawIcon(
  NAVIGATION,
  filled(
    'M3.59 18a2 2 0 0 0-.1-1.16 10 10 0 1 1 4.78 4.72 2 2 0 0 0-1.1-.1l-3.41 1a1 1 0 0 1-1.24-1.16zm3.66-5.5a1.25 1.25 0 1 0 2.5 0 1.25 1.25 0 0 0-2.5 0m4 0a1.25 1.25 0 1 0 2.5 0 1.25 1.25 0 0 0-2.5 0m4 0a1.25 1.25 0 1 0 2.5 0 1.25 1.25 0 0 0-2.5 0',
  ),
);

/**
 * Only the rear card's free strip is drawn, since an overlap would be cut out as a hole. Its inner
 * edge keeps about 1.5 units from the front card, as 17.22 against 15.74 near the bottom.
 */
export const IconNavigationExplore = drawIcon(
  NAVIGATION,
  filled(
    'm5.02 5.78 6.12-.97a2.6 2.6 0 0 1 2.98 2.16l1.62 10.27a2.6 2.6 0 0 1-2.16 2.98l-6.12.97a2.6 2.6 0 0 1-2.98-2.16L2.86 8.76a2.6 2.6 0 0 1 2.16-2.98m9.01-2.08 6.05 1.4a2.6 2.6 0 0 1 1.94 3.12l-2.34 10.13a2.6 2.6 0 0 1-3.11 1.95l-.22-.05A4 4 0 0 0 17.22 17L15.6 6.74a4.1 4.1 0 0 0-2.36-3.1 3 3 0 0 1 .8.06',
  ),
);

const NAVIGATION_HEART =
  'M3.2 12.07a5.57 5.57 0 0 1 9.3-5.86q.02 0 .04-.02a5.56 5.56 0 0 1 9.26 5.87 8 8 0 0 1-1.1 1.79 18 18 0 0 1-1.38 1.51l-5.08 4.92a2.32 2.32 0 0 1-3.46.02l-5.1-4.94a18 18 0 0 1-1.38-1.51 8 8 0 0 1-1.1-1.78';

/**
 * The line over the same path adds half its width, about 0.47, on all sides and rounds the
 * corners. Its inner half lies on the fill, so a translucent colour would look denser there.
 */
export const IconNavigationLikes = drawIcon(
  NAVIGATION,
  layered(filled(NAVIGATION_HEART), stroked(NAVIGATION_HEART, 0.947368)),
);

export const IconAccountMenuProfileEdit = drawIcon(
  MENU,
  filled(
    'M6.5 3.5H12A.75.75 0 0 1 12 5H6.5a2 2 0 0 0-2 2v10.5a2 2 0 0 0 2 2H17a2 2 0 0 0 2-2V12a.75.75 0 0 1 1.5 0v5.5A3.5 3.5 0 0 1 17 21H6.5A3.5 3.5 0 0 1 3 17.5V7a3.5 3.5 0 0 1 3.5-3.5m14.46 2.15-8.28 8.28a1.3 1.3 0 0 1-.56.33l-2.7.82a.4.4 0 0 1-.5-.5l.82-2.7a1.3 1.3 0 0 1 .33-.55l8.28-8.29a1.84 1.84 0 1 1 2.61 2.6',
  ),
);

/**
 * The lower two lines end at 9.5 to leave the right side to the heart. With round ends they reach
 * 10.4 at a width of 1.8, which limits how thick they may get.
 */
const LIST_LINES = 'M3 5.75h18M3 12h6.5M3 18.25h6.5';

export const IconAccountMenuPreferences = drawIcon(
  MENU,
  layered(
    stroked(LIST_LINES, 1.8),
    filled(
      'M12.14 15.07A2.91 2.91 0 0 1 17 12.01L17.02 12a2.9 2.9 0 0 1 4.84 3.07A4 4 0 0 1 21.3 16a9 9 0 0 1-.72.8l-2.66 2.57a1.2 1.2 0 0 1-1.81 0l-2.67-2.58A9 9 0 0 1 12.7 16a4 4 0 0 1-.57-.93',
    ),
  ),
);

/**
 * The heart is two outlines, the inner one a hole in the outer, so it is a contour where the icon
 * above has a solid heart.
 */
export const IconAccountMenuPreferencesThin = drawIcon(
  THIN,
  layered(
    stroked(LIST_LINES, 1.28571),
    filled(
      'M14.32 12.34a1.83 1.83 0 0 0-1.03 2.41 3 3 0 0 0 .41.67 8 8 0 0 0 .6.65l2.48 2.4.03.03a.26.26 0 0 0 .38 0l.04-.04 2.47-2.39a8 8 0 0 0 .6-.65 3 3 0 0 0 .4-.67 1.83 1.83 0 0 0-3.06-1.91.9.9 0 0 1-1.3-.01 1.8 1.8 0 0 0-2.02-.49m-2.21 2.92A3.12 3.12 0 0 1 17 11.68a3.11 3.11 0 0 1 4.9 3.58 4 4 0 0 1-.6.96 9 9 0 0 1-.7.77l-2.46 2.38a1.54 1.54 0 0 1-2.27 0L13.4 17a9 9 0 0 1-.7-.77 4 4 0 0 1-.6-.96',
    ),
  ),
);

/**
 * The bell's body comes back to its start, 4.26, 16.33, without being closed; the round ends cover
 * the seam.
 */
export const IconNotificationBell = drawIcon(
  THIN,
  stroked(
    'M10 20.25a2.2 2.2 0 0 0 4 0M12 2.5v2.6M4.26 16.33A1 1 0 0 0 5 18h14a1 1 0 0 0 .74-1.67C18.41 14.95 17 13.5 17 10.1A5 5 0 0 0 7 10.1c0 3.4-1.41 4.85-2.74 6.23',
  ),
);

/**
 * The white circle has to come last, or the disc would cover it. It is painted, not cut out, so
 * the glass is white on any background. Half its line lies inside, which leaves a white radius of
 * 4.75 and a rim from there to 9.
 */
export const IconAccountMenuSearch = drawIcon(NAVIGATION, ({ color }) => (
  <>
    <Path
      d="M17.5 17.5l4 4"
      stroke={color}
      strokeWidth={3}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
    <Circle cx={11} cy={11} r={8.25} fill={color} stroke={color} strokeWidth={1.5} />
    <Circle cx={11} cy={11} r={5.5} fill="#fff" stroke={color} strokeWidth={1.5} />
  </>
));

export const IconAccountMenuMatches = drawIcon(
  MENU,
  filled(
    'M8.6 11.97a3.47 3.47 0 1 1 0-6.93 3.47 3.47 0 0 1 0 6.93m-7.1 6.52c.33-3.05 3.14-5.2 7.1-5.2s6.77 2.15 7.1 5.2a1 1 0 0 1-1 1.07H2.5a1 1 0 0 1-1-1.07m15.4-7.18a3.03 3.03 0 1 1 0-6.05 3.03 3.03 0 0 1 0 6.05m-3.4 1.88a8 8 0 0 1 3.4-.73c3.46 0 5.9 1.88 6.2 4.54a.86.86 0 0 1-.87.94h-5.3a6.5 6.5 0 0 0-1.32-2.96 7 7 0 0 0-2.1-1.79',
  ),
);

export const IconAccountMenuVisits = drawIcon(
  MENU,
  filled(
    'M12 11.57a4.53 4.53 0 1 1 0-9.07 4.53 4.53 0 0 1 0 9.07M2.72 20.1c.43-4 4.1-6.8 9.28-6.8s8.85 2.8 9.28 6.8a1.3 1.3 0 0 1-1.3 1.4H4.02a1.3 1.3 0 0 1-1.3-1.4',
  ),
);

export const IconAccountMenuFavorites = drawIcon(
  MENU,
  filled(
    'm7.96 7.21 1.81-3.56a2.5 2.5 0 0 1 4.46 0l1.81 3.56 3.93.6a2.5 2.5 0 0 1 1.38 4.27l-2.82 2.8.63 3.94v.01a2.5 2.5 0 0 1-3.6 2.6h-.01L12 19.63l-3.55 1.82a2.5 2.5 0 0 1-3.62-2.62l.64-3.94-2.82-2.8a2.5 2.5 0 0 1 1.39-4.26z',
  ),
);

/**
 * The crossing plaster is two separate ends, because a whole one would be cut out where it
 * overlaps the other. The four dots are such holes, each 2.1 from the centre 12, 12.
 */
export const IconAccountMenuHelp = drawIcon(
  MENU,
  filled(
    'm10.02 4.36 9.62 9.62a4 4 0 1 1-5.66 5.66l-9.62-9.62a4 4 0 1 1 5.66-5.66M11.2 9.9a.8.8 0 1 0 1.6 0 .8.8 0 0 0-1.6 0m2.1 2.1a.8.8 0 1 0 1.6 0 .8.8 0 0 0-1.6 0m-2.1 2.1a.8.8 0 1 0 1.6 0 .8.8 0 0 0-1.6 0M9.1 12a.8.8 0 1 0 1.6 0 .8.8 0 0 0-1.6 0m-4.74 1.98 1.06-1.06 5.66 5.66-1.06 1.06a4 4 0 1 1-5.66-5.66m8.56-8.56 1.06-1.06a4 4 0 1 1 5.66 5.66l-1.06 1.06z',
  ),
);

export const IconAccountMenuNotifications = drawIcon(
  MENU,
  filled(
    'M2.72 16.56a1.4 1.4 0 0 1 .25-1.51q.66-.64 1.26-1.46a7 7 0 0 0 .97-2.1C5.45 10.59 5.6 9.46 5.6 8a6.4 6.4 0 0 1 12.8 0c0 1.46.15 2.58.4 3.49a7 7 0 0 0 .97 2.1c.39.57.83 1.02 1.26 1.46A1.4 1.4 0 0 1 20 17.4H4a1.4 1.4 0 0 1-1.28-.84M12 22.9a2.9 2.9 0 0 1-2.56-1.54.75.75 0 1 1 1.32-.7 1.4 1.4 0 0 0 2.48 0 .75.75 0 1 1 1.32.7A2.9 2.9 0 0 1 12 22.9',
  ),
);

const PEOPLE =
  'M5.6 9a2 2 0 1 1 0-4 2 2 0 0 1 0 4m-4.1 3.77c.2-1.76 1.81-3 4.1-3q.75 0 1.4.17a5 5 0 0 0 .4 3.45H2.08a.57.57 0 0 1-.57-.62m16.9-3.76a2 2 0 1 1 0-4 2 2 0 0 1 0 4M17 9.94a6 6 0 0 1 1.4-.17c2.29 0 3.9 1.24 4.1 3a.57.57 0 0 1-.57.62h-5.34A5 5 0 0 0 17 9.94M12 13.93a2.83 2.83 0 1 1 0-5.66 2.83 2.83 0 0 1 0 5.66m-5.8 5.33C6.47 16.76 8.76 15 12 15s5.53 1.75 5.8 4.25a.8.8 0 0 1-.81.87H7a.8.8 0 0 1-.8-.87';

/**
 * The default line of 1.5 adds 0.75 all round, so the outer heads of radius 2 become 2.75 and the
 * gaps between the figures shrink by 1.5.
 */
export const IconAccountMenuVisitsNew = drawIcon(MENU, layered(filled(PEOPLE), stroked(PEOPLE)));

/**
 * Two entries of the menu draw this wheel, so a change reaches both. The hub is a hole of radius
 * 3.3 around 12, 12.
 */
const gearWheel = filled(
  'M9.72 20.89 9.49 19.7a8 8 0 0 1-1.16-.48l-1 .68a1 1 0 0 1-1.27-.12l-1.84-1.84a1 1 0 0 1-.12-1.27l.68-1a8 8 0 0 1-.48-1.16L3.1 14.28A1 1 0 0 1 2.3 13.3v-2.6a1 1 0 0 1 .81-.98L4.3 9.49a8 8 0 0 1 .48-1.16l-.68-1a1 1 0 0 1 .12-1.27l1.84-1.84A1 1 0 0 1 7.33 4.1l1 .68A8 8 0 0 1 9.49 4.3L9.72 3.1A1 1 0 0 1 10.7 2.3h2.6a1 1 0 0 1 .98.81l.23 1.19a8 8 0 0 1 1.16.48l1-.68a1 1 0 0 1 1.27.12l1.84 1.84a1 1 0 0 1 .12 1.27l-.68 1a8 8 0 0 1 .48 1.16l1.19.23a1 1 0 0 1 .81.98v2.6a1 1 0 0 1-.81.98l-1.19.23a8 8 0 0 1-.48 1.16l.68 1a1 1 0 0 1-.12 1.27l-1.84 1.84a1 1 0 0 1-1.27.12l-1-.68a8 8 0 0 1-1.16.48l-.23 1.19a1 1 0 0 1-.98.81h-2.6a1 1 0 0 1-.98-.81M8.7 12a3.3 3.3 0 1 0 6.6 0 3.3 3.3 0 0 0-6.6 0',
);

export const IconAccountMenuInvite = drawIcon(MENU, gearWheel);

export const IconAccountMenuAccount = drawIcon(MENU, gearWheel);
