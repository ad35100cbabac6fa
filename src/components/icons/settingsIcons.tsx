/*
 * Builds the icons when the module loads, by handing drawIcon the common ROW look and a drawing
 * made of SVG path strings. Closed outlines with loose lines go through figure, while icons that
 * need a dot or other line ends combine layered, stroked and filled themselves. Where a drawing
 * uses the full extent its lines lie at 5.75 and 24.25: half of the 1.5 stroke falls outside them,
 * which gives the 5 and 25 of the row.
 */
import { drawIcon, filled, type IconLook, layered, ORANGE_DOT, stroked } from './drawing';

/** Outlines for the rows of settings, drawn smaller than the other icons: from 5 to 25 of 30 units. */
const ROW: IconLook = { ...ORANGE_DOT, box: [30, 30], color: '#B3BACC' };

/** A figure's body keeps flat ends and sharp joins; only its free lines end round. */
const figure = (body: string, freeLines: string) =>
  layered(stroked(body, 1.5, 'none'), stroked(freeLines, 1.5, 'ends'));

/**
 * Head and closed shoulders, shared by three icons. The shoulders end at x 19.25, left of the
 * middle of the free space, so that a small sign fits beside them up to 24.25.
 */
const PERSON =
  'M8.5 9.75a4 4 0 1 0 8 0a4 4 0 1 0 -8 0ZM12.5 16.75c-3.9 0-6.75 1.75-6.75 4.15 0 2 1.5 3.35 3.75 3.35h6c2.25 0 3.75-1.35 3.75-3.35 0-2.4-2.85-4.15-6.75-4.15Z';

export const IconIdentity = drawIcon(
  ROW,
  figure(
    'M8.75 7.75h12.5a3 3 0 0 1 3 3v8.5a3 3 0 0 1 -3 3h-12.5a3 3 0 0 1 -3 -3v-8.5a3 3 0 0 1 3 -3ZM9.299999999999999 13a1.9 1.9 0 1 0 3.8 0a1.9 1.9 0 1 0 -3.8 0ZM7.9 18.9c.35-1.6 1.6-2.5 3.3-2.5s2.95.9 3.3 2.5',
    'M17.5 12h3.5M17.5 15h3.5M17.5 18h2',
  ),
);

export const IconEnvelope = drawIcon(
  ROW,
  figure(
    'M8.75 7.25h12.5a3 3 0 0 1 3 3v9.5a3 3 0 0 1 -3 3h-12.5a3 3 0 0 1 -3 -3v-9.5a3 3 0 0 1 3 -3Z',
    'M9.5 12l3.9 2.95a2.7 2.7 0 0 0 3.2 0L20.5 12',
  ),
);

export const IconIPhone = drawIcon(
  ROW,
  figure(
    'M12 5.75h6a3 3 0 0 1 3 3v12.5a3 3 0 0 1 -3 3h-6a3 3 0 0 1 -3 -3v-12.5a3 3 0 0 1 3 -3Z',
    'M13.5 21.25h3M13.5 7h3',
  ),
);

/**
 * The left leg of the bow meets the body at y 13.25, while its right end stops in the air at 8.85
 * and needs the round end that figure gives to free lines.
 */
export const IconLockThin = drawIcon(
  ROW,
  layered(
    figure(
      'M10 13.25h10a3 3 0 0 1 3 3v5a3 3 0 0 1 -3 3h-10a3 3 0 0 1 -3 -3v-5a3 3 0 0 1 3 -3Z',
      'M10.25 13.25V10.55a4.75 4.75 0 0 1 9.2-1.7',
    ),
    filled(
      'M10.5 18.75a1 1 0 1 0 2 0a1 1 0 1 0 -2 0ZM14 18.75a1 1 0 1 0 2 0a1 1 0 1 0 -2 0ZM17.5 18.75a1 1 0 1 0 2 0a1 1 0 1 0 -2 0Z',
    ),
  ),
);

export const IconGear = drawIcon(
  ROW,
  stroked(
    'M12.86 7.77a2.15 2.15 0 0 1 4.28 0 2.15 2.15 0 0 0 3.06 1.76 2.15 2.15 0 0 1 2.14 3.71 2.15 2.15 0 0 0 0 3.52 2.15 2.15 0 0 1-2.14 3.71 2.15 2.15 0 0 0-3.06 1.76 2.15 2.15 0 0 1-4.28 0 2.15 2.15 0 0 0-3.06-1.76 2.15 2.15 0 0 1-2.14-3.71 2.15 2.15 0 0 0 0-3.52A2.15 2.15 0 0 1 9.8 9.53a2.15 2.15 0 0 0 3.06-1.76ZM12.2 15a2.8 2.8 0 1 0 5.6 0a2.8 2.8 0 1 0 -5.6 0Z',
    1.5,
    'none',
  ),
);

/**
 * The knobs are hollow, so the rails are cut around them: the left knob covers y 15.75 to 20.75,
 * and its rail stops and starts again at just these heights. Moving a knob means moving both cuts.
 */
export const IconFineTuning = drawIcon(
  ROW,
  figure(
    'M8 18.25a2.5 2.5 0 1 0 5 0a2.5 2.5 0 1 0 -5 0ZM17 11.75a2.5 2.5 0 1 0 5 0a2.5 2.5 0 1 0 -5 0Z',
    'M10.5 5.75v10M10.5 20.75v3.5M19.5 5.75v3.5M19.5 14.25v10',
  ),
);

export const IconPersonDelete = drawIcon(ROW, figure(PERSON, 'M20.2 8.2l4 4M24.2 8.2l-4 4'));

export const IconPersonApprove = drawIcon(
  ROW,
  layered(stroked(PERSON, 1.5, 'none'), stroked('M19.4 10.6l1.75 1.75 3.1-3.5')),
);

/**
 * The frame is left open between y 9.75 and 20.25 for the arrow at y 15 to pass through, which is
 * why this outline has ends to round.
 */
export const IconLogout = drawIcon(
  ROW,
  layered(
    stroked(
      'M11.25 9.75V8.75a3 3 0 0 1 3-3h7a3 3 0 0 1 3 3v12.5a3 3 0 0 1-3 3h-7a3 3 0 0 1-3-3v-1',
      1.5,
      'ends',
    ),
    stroked('M5.75 15h11.5M13.75 11.25L17.5 15l-3.75 3.75'),
  ),
);

/**
 * PERSON doesn't fit here: its shoulders reach x 19.25, but the ring begins at 16.45. These
 * shoulders are an open line that stops at 14.9.
 */
export const IconUserBlock = drawIcon(
  ROW,
  figure(
    'M8.5 9.75a4 4 0 1 0 8 0a4 4 0 1 0 -8 0ZM16.450000000000003 20.25a3.9 3.9 0 1 0 7.8 0a3.9 3.9 0 1 0 -7.8 0Z',
    'M5.75 23.5c.3-3.9 3-6.5 6.75-6.5.85 0 1.65.13 2.4.38M17.75 17.6l5.3 5.3',
  ),
);

export const IconUserNotInterested = drawIcon(ROW, figure(PERSON, 'M19.75 10.25h4.5'));

/**
 * The three arcs lie on one circle of radius 7.5 around (15, 16.25), which also runs through the
 * centres of the small circles.
 */
export const IconCircleConnections = drawIcon(
  ROW,
  figure(
    'M12.35 8.75a2.65 2.65 0 1 0 5.3 0a2.65 2.65 0 1 0 -5.3 0ZM5.85 20a2.65 2.65 0 1 0 5.3 0a2.65 2.65 0 1 0 -5.3 0ZM18.85 20a2.65 2.65 0 1 0 5.3 0a2.65 2.65 0 1 0 -5.3 0Z',
    'M7.6 15.01A7.5 7.5 0 0 1 10.23 10.46M19.77 10.46A7.5 7.5 0 0 1 22.4 15.01M17.63 23.28A7.5 7.5 0 0 1 12.37 23.28',
  ),
);

export const IconWallet = drawIcon(
  ROW,
  layered(
    stroked(
      'M8.75 7.25h12.5a3 3 0 0 1 3 3v9.5a3 3 0 0 1 -3 3h-12.5a3 3 0 0 1 -3 -3v-9.5a3 3 0 0 1 3 -3ZM24.25 12.25h-4.25a2.75 2.75 0 0 0 0 5.5h4.25',
      1.5,
      'none',
    ),
    stroked('M9.5 11.25h4.5'),
    filled('M19.25 15a1 1 0 1 0 2 0a1 1 0 1 0 -2 0Z', '#1C274C'),
  ),
);

export const IconFileFolder = drawIcon(
  ROW,
  figure(
    'M5.75 20.25V9.25a3 3 0 0 1 3-3h2.6a3 3 0 0 1 2.3 1.1l.9 1.05a3 3 0 0 0 2.3 1.1h4.4a3 3 0 0 1 3 3v7.75a3 3 0 0 1-3 3H8.75a3 3 0 0 1-3-3Z',
    'M15.75 18.75h4.5',
  ),
);
