/*
 * Draws the icons of the registration steps, mostly thin line drawings in a single colour. Each
 * one is built when the module loads: registrationIcon() hands a draw function to drawIcon and
 * wraps the result, so that size and colour are the only props that get through. A drawing is
 * split into layers where its parts need different line widths, different line ends, or a fill
 * beside a stroke. Apart from the two eyes, which name a box of 20, the paths are laid out on 24
 * units.
 */
import type { ReactElement, ReactNode } from 'react';
import { Path } from '@/platform/svg';
import {
  drawIcon,
  filled,
  type IconLook,
  type IconProps,
  layered,
  type Paint,
  stroked,
} from './drawing';

/**
 * Narrows what callers may write, but a spread object can still carry more props past the
 * compiler; the wrapper below is what drops them at run time.
 */
type RegistrationIconProps = Pick<IconProps, 'size' | 'color'>;

/** Registration icons heed size and colour only, and never show the dot. */
function registrationIcon(
  draw: (paint: Paint) => ReactNode,
  box?: IconLook['box'],
): (props: RegistrationIconProps) => ReactElement {
  // Built once for each icon and not on each call, so the component keeps its identity between
  // renders.
  const icon = drawIcon({ box }, draw);
  // Passing the whole props object on would let indicator and active through. A missing size or
  // colour arrives in drawIcon as an explicit undefined.
  return ({ size, color }) => icon({ size, color });
}

/**
 * The shoulder line starts and ends on the outer circle: 5.8, 19.85 is 6.2 across and 7.85 down
 * from the centre at 12, 12, which makes the radius of 10.
 */
export const RegisterIconAvatar = registrationIcon(
  stroked(
    'M2 12a10 10 0 1 0 20 0a10 10 0 1 0 -20 0ZM8.75 9.5a3.25 3.25 0 1 0 6.5 0a3.25 3.25 0 1 0 -6.5 0ZM5.8 19.85a6.6 6.6 0 0 1 12.4 0',
  ),
);

export const RegisterIconBody = registrationIcon(
  stroked(
    'M10 4a2 2 0 1 0 4 0a2 2 0 1 0 -4 0ZM9.5 8.5h5A2.5 2.5 0 0 1 17 11v3.5a1 1 0 0 1-1 1h-.75V21a1 1 0 0 1-1 1h-4.5a1 1 0 0 1-1-1v-5.5H8a1 1 0 0 1-1-1V11a2.5 2.5 0 0 1 2.5-2.5ZM12 15.5V22',
  ),
);

export const RegisterIconPhone = registrationIcon(
  stroked(
    'M8.5 2h7a2.5 2.5 0 0 1 2.5 2.5v15a2.5 2.5 0 0 1-2.5 2.5h-7a2.5 2.5 0 0 1-2.5-2.5v-15a2.5 2.5 0 0 1 2.5-2.5ZM10.5 18.5h3',
  ),
);

/**
 * The three dots are lines just 0.01 long, so what shows is their round ends, 2 units across. With
 * flat ends they would be hairlines. They are a layer of their own because of the wider stroke.
 */
export const RegisterIconLock = registrationIcon(
  layered(
    stroked(
      'M5.5 10.5h13a2.5 2.5 0 0 1 2.5 2.5v6.5a2.5 2.5 0 0 1-2.5 2.5h-13a2.5 2.5 0 0 1-2.5-2.5v-6.5a2.5 2.5 0 0 1 2.5-2.5ZM7.25 10.5V6.75a4.75 4.75 0 0 1 9.5 0v3.75',
    ),
    stroked('M8 16.25v.01M12 16.25v.01M16 16.25v.01', 2),
  ),
);

/**
 * The lids and the pupil are open arcs that leave room for the slash from corner to corner. The
 * box of 20 makes a line look 1.2 times as heavy as the same width does on 24 units.
 */
export const RegisterIconEyeClosed = registrationIcon(
  stroked(
    'M8.94 4.23a8.95 8.95 0 0 1 9.34 5.48 .83 .83 0 0 1 0 .58 9 9 0 0 1-1.2 2.07M11.74 11.8a2.5 2.5 0 0 1-3.54-3.54M14.57 14.58a8.96 8.96 0 0 1-12.85-4.29 .83 .83 0 0 1 0-.58 8.96 8.96 0 0 1 3.7-4.29M1.67 1.67L18.33 18.33',
  ),
  [20, 20],
);

/**
 * Has the same box and lid corners as the closed eye, so the two can be swapped in place without a
 * jump.
 */
export const RegisterIconEyeOpened = registrationIcon(
  stroked(
    'M1.72 10.29a.83 .83 0 0 1 0-.58 8.96 8.96 0 0 1 16.56 0 .83 .83 0 0 1 0 .58 8.96 8.96 0 0 1-16.56 0M7.5 10a2.5 2.5 0 1 0 5 0 2.5 2.5 0 1 0-5 0Z',
  ),
  [20, 20],
);

export const RegisterIconCake = registrationIcon(
  stroked(
    'M20 21v-7.5a2 2 0 0 0-2-2H6a2 2 0 0 0-2 2V21M4 16.5s.5-1 2-1 2.5 2 4 2 2.5-2 4-2 2.5 2 4 2 2-1 2-1M2 21h20M12 11.5V8M12 2c1.05 1.05 1.6 1.95 1.6 2.65a1.6 1.6 0 0 1-3.2 0C10.4 3.95 10.95 3.05 12 2Z',
  ),
);

/**
 * The 'none' given to stroked() leaves the line ends and corners unrounded. Pin and ring are
 * closed shapes, so they have no ends to round.
 */
export const RegisterIconLocationPin = registrationIcon(
  layered(
    stroked(
      'M20 10c0 5-5.54 10.2-7.4 11.8a1 1 0 0 1-1.2 0C9.54 20.2 4 15 4 10a8 8 0 0 1 16 0Z',
      1.5,
      'none',
    ),
    stroked('M9 10a3 3 0 1 0 6 0a3 3 0 1 0 -6 0Z', 1.5, 'none'),
  ),
);

/**
 * The lines are drawn as filled strips, such as the equator, which is 1.3 units high. All strips
 * run clockwise, so under SVG's default nonzero rule their crossings stay solid, while an even-odd
 * rule would open a hole at each one. The inner circle of the magnifier runs the other way and so
 * cuts out the lens. The globe's ring is left open at the lower right to make room for it.
 */
export const RegisterIconGlobeAndMagnifier = registrationIcon(({ color }) => (
  <Path
    d="M11.18 18.99A.75 .75 0 0 1 11.26 20.49 9.75 9.75 0 1 1 20.49 11.26 .75 .75 0 0 1 18.99 11.18 8.25 8.25 0 1 0 11.18 18.99ZM10.43 20.38A4.65 9.65 0 0 1 10.43 1.12L10.52 2.42A3.35 8.35 0 0 0 10.52 19.08ZM11.07 1.12A4.65 9.65 0 0 1 15.4 10.75L14.1 10.75A3.35 8.35 0 0 0 10.98 2.42ZM2.25 10.1h17v1.3h-17ZM12.4 16.75A4.35 4.35 0 1 1 21.1 16.75 4.35 4.35 0 1 1 12.4 16.75ZM13.9 16.75A2.85 2.85 0 1 0 19.6 16.75 2.85 2.85 0 1 0 13.9 16.75ZM18.97 20.03A.75 .75 0 0 1 20.03 18.97L22.28 21.22A.75 .75 0 0 1 21.22 22.28Z"
    fill={color}
  />
));

export const RegisterIconMoney = registrationIcon(
  stroked(
    'M4 5.5h16a2 2 0 0 1 2 2v9a2 2 0 0 1-2 2h-16a2 2 0 0 1-2-2v-9a2 2 0 0 1 2-2ZM9 12a3 3 0 1 0 6 0a3 3 0 1 0 -6 0ZM2 9.5a4 4 0 0 0 4-4M18 5.5a4 4 0 0 0 4 4M22 14.5a4 4 0 0 0-4 4M6 18.5a4 4 0 0 0-4-4',
    1.2,
  ),
);

/**
 * The heart is a filled band between radii of 5.45 and 3.95, so it is 1.5 units wide and matches
 * the stroked shackle. Both outlines run in the same direction, so the inside stays empty under an
 * even-odd rule alone.
 */
export const RegisterIconHeartLock = registrationIcon(
  layered(
    stroked('M8.15 8V5.4a3.75 3.75 0 0 1 7.4-.85M12 14.6v2.2', 1.5, 'ends'),
    filled(
      'M10.68 21.99L4.79 17.39A5.45 5.45 0 1 1 12 9.24 5.45 5.45 0 1 1 19.21 17.39L13.32 21.99A2.15 2.15 0 0 1 10.68 21.99ZM11.6 20.81L5.72 16.21A3.95 3.95 0 1 1 12 12.22 3.95 3.95 0 1 1 18.28 16.21L12.4 20.81A.65 .65 0 0 1 11.6 20.81Z',
    ),
  ),
);

/**
 * The clasp is separate because it has round ends while the case has none. The curve across the
 * case begins at x = 2 and ends at x = 22, right on its side edges.
 */
export const RegisterIconBriefCase = registrationIcon(
  layered(
    stroked(
      'M4.5 7h15a2.5 2.5 0 0 1 2.5 2.5v9a2.5 2.5 0 0 1-2.5 2.5h-15a2.5 2.5 0 0 1-2.5-2.5v-9a2.5 2.5 0 0 1 2.5-2.5ZM8 7V5.25A2.25 2.25 0 0 1 10.25 3h3.5A2.25 2.25 0 0 1 16 5.25V7M2 12.25a24 24 0 0 0 20 0',
      1.5,
      'none',
    ),
    stroked('M12 13v2.75', 1.5, 'ends'),
  ),
);

/**
 * The eyes are filled circles with a radius of 1; as outlines with this line width they would
 * nearly close up.
 */
export const RegisterIconChildFace = registrationIcon(
  layered(
    stroked(
      'M10 16c.5.3 1.2.5 2 .5s1.5-.2 2-.5M19.38 6.813A9 9 0 0 1 20.8 10.2a2 2 0 0 1 0 3.6 9 9 0 0 1-17.6 0 2 2 0 0 1 0-3.6A9 9 0 0 1 12 3c2 0 3.5 1.1 3.5 2.5s-.9 2.5-2 2.5c-.8 0-1.5-.4-1.5-1',
      1.3,
    ),
    filled('M8 12a1 1 0 1 0 2 0a1 1 0 1 0 -2 0ZM14 12a1 1 0 1 0 2 0a1 1 0 1 0 -2 0Z'),
  ),
);

export const RegisterIconBabyCloth = registrationIcon(
  layered(
    stroked(
      'M8.25 3 5 4.5a2 2 0 0 0-1 1.05L2.5 9.25l3.25 1.9L7 9.9v5.35c2.3.3 3.25 2 3.25 4.25v.5a1 1 0 0 0 1 1h1.5a1 1 0 0 0 1-1v-.5c0-2.25.95-3.95 3.25-4.25V9.9l1.25 1.25 3.25-1.9L20 5.55a2 2 0 0 0-1-1.05L15.75 3c-.35 1.75-1.75 2.9-3.75 2.9S8.6 4.75 8.25 3Z',
      1.3,
      'ends',
    ),
    filled(
      'M11.76 13.15L10.04 11.5A1.25 1.25 0 1 1 12 10.01 1.25 1.25 0 1 1 13.96 11.5L12.24 13.15A.35 .35 0 0 1 11.76 13.15Z',
    ),
  ),
);

export const RegisterIconRuler = registrationIcon(
  stroked(
    'M21.3 15.3a2.4 2.4 0 0 1 0 3.4l-2.6 2.6a2.4 2.4 0 0 1-3.4 0L2.7 8.7a2.41 2.41 0 0 1 0-3.4l2.6-2.6a2.41 2.41 0 0 1 3.4 0ZM11 5 9.25 6.75M15 9l-3 3M19 13l-1.75 1.75',
  ),
);

export const RegisterIconScale = registrationIcon(
  stroked(
    'M7.5 3h9a4.5 4.5 0 0 1 4.5 4.5v9a4.5 4.5 0 0 1-4.5 4.5h-9a4.5 4.5 0 0 1-4.5-4.5v-9a4.5 4.5 0 0 1 4.5-4.5ZM7 11.25a5 5 0 0 1 10 0 1 1 0 0 1-1 1H8a1 1 0 0 1-1-1ZM12 12.25l1.75-2.75',
  ),
);

/**
 * Each sparkle has four curves that bend in towards its centre. The first has its centre at 6.5,
 * 6.5, points 4 units out and control points just 0.72 away, which gives the narrow tips. The
 * sparkles have thinner lines than the wand, or their tips would fill up.
 */
export const RegisterIconMagicWand = registrationIcon(
  layered(
    stroked(
      'M16.62 8.39l.29 .29a1.1 1.1 0 0 1 0 1.55l-11.18 11.18a1.1 1.1 0 0 1-1.55 0l-.29-.29a1.1 1.1 0 0 1 0-1.55l11.18-11.18a1.1 1.1 0 0 1 1.55 0Z',
      1.3,
      'none',
    ),
    stroked('M12.95 10.52l1.83 1.83', 1.3, 'ends'),
    stroked(
      'M6.5 2.5Q7.22 5.78 10.5 6.5 7.22 7.22 6.5 10.5 5.78 7.22 2.5 6.5 5.78 5.78 6.5 2.5Z',
      0.72,
      'none',
    ),
    stroked(
      'M14 1.5Q14.38 3.22 16.1 3.6 14.38 3.98 14 5.7 13.62 3.98 11.9 3.6 13.62 3.22 14 1.5Z',
      0.7,
      'none',
    ),
    stroked(
      'M19.25 14Q19.79 16.46 22.25 17 19.79 17.54 19.25 20 18.71 17.54 16.25 17 18.71 16.46 19.25 14Z',
      0.72,
      'none',
    ),
  ),
);

/**
 * The knobs at both ends have a thinner line than the bar and plates, so they form their own
 * layer.
 */
export const RegisterIconLiftWeight = registrationIcon(
  layered(
    stroked(
      'M3.3 12.07l.71-.71a1.2 1.2 0 0 1 1.7 0l6.93 6.93a1.2 1.2 0 0 1 0 1.7l-.71 .71a1.2 1.2 0 0 1-1.7 0l-6.93-6.93a1.2 1.2 0 0 1 0-1.7ZM11.36 4.01l.71-.71a1.2 1.2 0 0 1 1.7 0l6.93 6.93a1.2 1.2 0 0 1 0 1.7l-.71 .71a1.2 1.2 0 0 1-1.7 0l-6.93-6.93a1.2 1.2 0 0 1 0-1.7ZM4.22 14.69L3.02 15.89a1 1 0 0 0 0 1.41l3.68 3.68a1 1 0 0 0 1.41 0l1.2-1.2M14.69 4.22l1.2-1.2a1 1 0 0 1 1.41 0l3.68 3.68a1 1 0 0 1 0 1.41l-1.2 1.2M9.17 14.83l5.66-5.66',
      1.3,
      'none',
    ),
    stroked('M4.86 19.14L3.59 20.41M19.14 4.86l1.27-1.27', 1),
  ),
);

export const RegisterIconJacket = registrationIcon(
  stroked(
    'M9 3 5.4 4.35A3 3 0 0 0 3.5 6.6L2 17.25l3.5.75L7 11v9a1 1 0 0 0 1 1h8a1 1 0 0 0 1-1v-9l1.5 7 3.5-.75L20.5 6.6a3 3 0 0 0-1.9-2.25L15 3H9ZM9 3l3 5.5L15 3M12 8.5V21',
    1.3,
  ),
);

export const RegisterIconGraduationHat = registrationIcon(
  stroked(
    'M12 2 2.75 5.75 12 9.5l9.25-3.75L12 2ZM7.75 7.75V10a4.25 4.25 0 0 0 8.5 0V7.75M21.25 5.75v5M4 22c.5-3 3.75-5 8-5s7.5 2 8 5',
  ),
);

/**
 * The two windows on the right are lines of 0.01 and appear as dots thanks to the round ends. They
 * share a layer with the ground line and the dashes, which need the same ends, while the walls
 * have none.
 */
export const RegisterIconBuildings = registrationIcon(
  layered(
    stroked('M4 21V5a2 2 0 0 1 2-2h5.5a2 2 0 0 1 2 2v16M13.5 9.5H18a2 2 0 0 1 2 2V21', 1.5, 'none'),
    stroked(
      'M2 21h20M8.75 21v-3.5M7.5 7.25h2.5M7.5 11h2.5M16.75 13.25v.01M16.75 17v.01',
      1.5,
      'ends',
    ),
  ),
);

export const RegisterIconBook = registrationIcon(
  layered(
    stroked(
      'M20 17V3a1 1 0 0 0-1-1H6.5A2.5 2.5 0 0 0 4 4.5v15A2.5 2.5 0 0 0 6.5 22H19a1 1 0 0 0 1-1v-4H6.5A2.5 2.5 0 0 0 4 19.5',
      1.5,
      'none',
    ),
    stroked('M8 7h8M8 11h5', 1.5, 'ends'),
  ),
);

export const RegisterIconCigarette = registrationIcon(
  stroked(
    'M3 14h18a1 1 0 0 1 1 1v3a1 1 0 0 1-1 1H3a1 1 0 0 1-1-1v-3a1 1 0 0 1 1-1ZM8 14v5M20.5 11c0-2.4-3.75-2.1-3.75-4.5 0-1.75 1.5-2 1.5-3.5',
    1.3,
  ),
);

export const RegisterIconWine = registrationIcon(
  stroked(
    'M8 22h8M7 10h10M12 15v7M12 15a5 5 0 0 0 5-5c0-2-.5-4-2-8H9c-1.5 4-2 6-2 8a5 5 0 0 0 5 5',
    1.3,
  ),
);

export const RegisterIconSofa = registrationIcon(
  layered(
    stroked(
      'M20 9V6a2 2 0 0 0-2-2H6a2 2 0 0 0-2 2v3M2 16a2 2 0 0 0 2 2h16a2 2 0 0 0 2-2v-5a2 2 0 0 0-4 0v1.5a.5.5 0 0 1-.5.5h-11a.5.5 0 0 1-.5-.5V11a2 2 0 0 0-4 0z',
      1.5,
      'none',
    ),
    stroked('M4 18v2M20 18v2', 1.5, 'ends'),
  ),
);

/**
 * The chimney's feet follow the slope of the roof, which falls 8.75 over 10 units: at x = 16.25
 * the roof is at about 7 and at x = 19 at about 9.4, where the two lines stop. Move the roof and
 * both numbers have to follow.
 */
export const RegisterIconHome = registrationIcon(
  layered(
    stroked('M5 9.75V21M19 9.75V21M2 21h20M2 12l10-8.75L22 12M16.25 7V3.5H19v5.9', 1.3, 'ends'),
    stroked(
      'M10.4 10.25a1.6 1.6 0 1 0 3.2 0a1.6 1.6 0 1 0 -3.2 0ZM9.5 21v-5.5a1 1 0 0 1 1-1h3a1 1 0 0 1 1 1V21',
      1.3,
      'none',
    ),
  ),
);

/**
 * The strap's four open ends lie on the case: 16.13, 7.66 is 4.13 across and 4.34 up from the
 * centre, which is the case's radius of 6. Changing that radius leaves gaps or lines across the
 * dial.
 */
export const RegisterIconWristWatch = registrationIcon(
  layered(
    stroked(
      'M16.13 7.66L15.32 3.61A2 2 0 0 0 13.32 2H10.64A2 2 0 0 0 8.64 3.61L7.86 7.66M7.88 16.36L8.68 20.36A2 2 0 0 0 10.68 21.97H13.4A2 2 0 0 0 15.4 20.36L16.21 16.31M6 12a6 6 0 1 0 12 0a6 6 0 1 0 -12 0Z',
      1.3,
      'none',
    ),
    stroked('M12 9v3l1.75 1.25', 1.3),
  ),
);

export const RegisterIconIDCard = registrationIcon(
  stroked(
    'M4.5 4.5h15a2.5 2.5 0 0 1 2.5 2.5v10a2.5 2.5 0 0 1-2.5 2.5h-15a2.5 2.5 0 0 1-2.5-2.5v-10a2.5 2.5 0 0 1 2.5-2.5ZM6 10.25a2.25 2.25 0 1 0 4.5 0a2.25 2.25 0 1 0 -4.5 0ZM4.75 16.25a3.6 3.6 0 0 1 7 0M15 9.75h4M15 13.75h4',
    1.3,
  ),
);

export const RegisterIconLanguageSign = registrationIcon(
  stroked('M5 8L11 14M4 14L10 8 12 5M2 5h12M7 2h1M22 22L17 12 12 22M14 18h6'),
);

/**
 * The board's line starts at x = 16 and ends at x = 8 on the top edge, so it stops at both sides
 * of the clip instead of running through it.
 */
export const RegisterIconTaskList = registrationIcon(
  layered(
    stroked(
      'M9 2h6a1 1 0 0 1 1 1v2a1 1 0 0 1-1 1h-6a1 1 0 0 1-1-1v-2a1 1 0 0 1 1-1ZM16 4h2a2 2 0 0 1 2 2v14a2 2 0 0 1-2 2H6a2 2 0 0 1-2-2V6a2 2 0 0 1 2-2h2',
      1.5,
      'none',
    ),
    stroked('m9 14 2 2 4-4'),
  ),
);

/**
 * The face has its centre at 10, 14 and not in the middle of the box, which frees the upper right
 * corner for the three rays. Mouth and rays share a layer because both have round ends.
 */
export const RegisterIconFaceAndSpark = registrationIcon(
  layered(
    stroked('M2 14a8 8 0 1 0 16 0a8 8 0 1 0 -16 0Z', 1.5, 'none'),
    stroked('M6.75 16.25a4 4 0 0 0 6.5 0M16.5 4.75V2.25M18.75 5.25l2-2M19.25 7.5h2.5', 1.5, 'ends'),
    filled('M6.25 12.5a1 1 0 1 0 2 0a1 1 0 1 0 -2 0ZM11.75 12.5a1 1 0 1 0 2 0a1 1 0 1 0 -2 0Z'),
  ),
);

export const RegisterIconPopcorn = registrationIcon(
  stroked(
    'M18 8a2 2 0 0 0 0-4 2 2 0 0 0-4 0 2 2 0 0 0-4 0 2 2 0 0 0-4 0 2 2 0 0 0 0 4M10 22 9 8M14 22L15 8M20 8c.5 0 .9.4.8 1l-2.6 12c-.1.5-.7 1-1.2 1H7c-.6 0-1.1-.4-1.2-1L3.2 9c-.1-.6.3-1 .8-1Z',
  ),
);

/**
 * The heart's outline stops at 10.25, 20.1 on the left and begins at 21.9, 8.75 on the right; the
 * pencil stands in the opening. The pencil's path sets its own caps and joins, since it doesn't go
 * through stroked().
 */
export const RegisterIconHeartAndPencil = registrationIcon(
  layered(
    stroked(
      'M21.9 8.75A5.5 5.5 0 0 0 12.4 5.82a.55.55 0 0 1-.8 0A5.5 5.5 0 0 0 2 9.5c0 2.3 1.5 4 3 5.5l5.25 5.1',
    ),
    ({ color }) => (
      <Path
        d="m13.25 21.75.6-2.85 6.2-6.2a1.6 1.6 0 0 1 2.25 2.25l-6.2 6.2-2.85.6Z"
        stroke={color}
        strokeWidth={1.5}
        strokeLinecap="round"
        strokeLinejoin="round"
        strokeMiterlimit={10}
      />
    ),
  ),
);

/**
 * The second mark is the first one moved 10.5 units to the right, so a change of shape has to be
 * made in both halves.
 */
export const RegisterIconQuote = registrationIcon(
  filled(
    'M4.5 4.5H9a2 2 0 0 1 2 2v6.25c0 3.9-2.1 6.25-5.6 6.7A1.25 1.25 0 0 1 4 18.2v-.55c0-.6.4-1.1 1-1.25 1.35-.35 2-1.2 2-2.65h-2.5a2 2 0 0 1-2-2V6.5a2 2 0 0 1 2-2ZM15 4.5H19.5a2 2 0 0 1 2 2v6.25c0 3.9-2.1 6.25-5.6 6.7A1.25 1.25 0 0 1 14.5 18.2v-.55c0-.6 .4-1.1 1-1.25 1.35-.35 2-1.2 2-2.65h-2.5a2 2 0 0 1-2-2V6.5a2 2 0 0 1 2-2Z',
  ),
);

export const RegisterIconCamera = registrationIcon(
  stroked(
    'M13.997 4a2 2 0 0 1 1.76 1.05l.486.9A2 2 0 0 0 18.003 7H20a2 2 0 0 1 2 2v9a2 2 0 0 1-2 2H4a2 2 0 0 1-2-2V9a2 2 0 0 1 2-2h1.997a2 2 0 0 0 1.759-1.048l.489-.904A2 2 0 0 1 10.004 4zM8.5 13a3.5 3.5 0 1 0 7 0a3.5 3.5 0 1 0 -7 0Z',
  ),
);
