/*
 * Supplies the icons of buttons, inputs and states as components that are built once, when the
 * module loads. Each pairs a look, its fixed size, box and colours, with a drawing that runs at
 * each render and gets the colour `drawIcon` has settled on. That is the screen's `color` before
 * the look's own, and `Colors.IconBlack` where both are absent, since no look here names an active
 * colour. Parts with a fixed colour keep it whatever the screen asks for.
 */
import { Colors } from '@/components/user-interface/Colors';
import { Circle, Path, Rect } from '@/platform/svg';
import { drawIcon, filled, type IconLook, layered, ORANGE_DOT, stroked } from './drawing';

/**
 * Drawing units only fix proportions: without a size of its own, an icon in this box is still 24
 * wide, so a unit becomes 1.5 and a line of 1.5 comes out 2.25 thick.
 */
const BOX_16: IconLook = { box: [16, 16] };
const BOX_20: IconLook = { box: [20, 20] };

export const IconBack = drawIcon(
  {},
  filled(
    'M6.81 11.25H19a.75.75 0 0 1 0 1.5H6.81l5.22 5.22a.75.75 0 0 1-1.06 1.06l-6.5-6.5a.75.75 0 0 1 0-1.06l6.5-6.5a.75.75 0 0 1 1.06 1.06z',
  ),
);

export const IconShare = drawIcon(
  { ...BOX_20, size: 20 },
  filled(
    'M10.75 4.31v7.94a.75.75 0 0 1-1.5 0V4.31L6.78 6.78a.75.75 0 0 1-1.06-1.06l3.75-3.75a.75.75 0 0 1 1.06 0l3.75 3.75a.75.75 0 0 1-1.06 1.06zM2.25 14.5v-2.25a.75.75 0 0 1 1.5 0v2.25a2 2 0 0 0 2 2h8.5a2 2 0 0 0 2-2v-2.25a.75.75 0 0 1 1.5 0v2.25a3.5 3.5 0 0 1-3.5 3.5h-8.5a3.5 3.5 0 0 1-3.5-3.5',
  ),
);

/**
 * Both eyes are drawing functions, not elements, so that `IconHide` can hand its paint on to one
 * of them. They share its box of 16 × 17, which a new path has to fit.
 */
const closedEye = filled(
  'M2.6 8.37a10 10 0 0 1-1.9-2.5.57.57 0 1 1 1-.55A9 9 0 0 0 3.4 7.53a6.6 6.6 0 0 0 7.1 1.37 7 7 0 0 0 2.12-1.37 9 9 0 0 0 1.69-2.2.57.57 0 1 1 1 .55 10 10 0 0 1-1.9 2.49l1.32 1.44a.58.58 0 0 1-.84.78l-1.38-1.5a8 8 0 0 1-2.34 1.13l.4 2.02a.57.57 0 1 1-1.12.22l-.4-2a8 8 0 0 1-2.08 0l-.4 2a.57.57 0 1 1-1.12-.22l.4-2.02A8 8 0 0 1 3.5 9.1l-1.38 1.49A.58.58 0 0 1 1.28 9.8z',
);
const openEye = filled(
  'M3.3 6.67A8 8 0 0 0 1.81 8.5a8 8 0 0 0 1.5 1.83 6.85 6.85 0 0 0 7.25 1.36 7 7 0 0 0 2.14-1.36 8 8 0 0 0 1.49-1.83 8 8 0 0 0-1.5-1.83A6.85 6.85 0 0 0 5.45 5.3 7 7 0 0 0 3.3 6.67m-.77 4.51a10 10 0 0 1-1.88-2.4.6.6 0 0 1 0-.56 10 10 0 0 1 1.88-2.4 8 8 0 0 1 8.45-1.58 8 8 0 0 1 2.5 1.58 10 10 0 0 1 1.87 2.4.6.6 0 0 1 0 .56 10 10 0 0 1-1.88 2.4 8 8 0 0 1-8.45 1.58 8 8 0 0 1-2.5-1.58M8 10.4a1.9 1.9 0 1 1 0-3.8 1.9 1.9 0 0 1 0 3.8',
);

/** The eye of a value that is hidden, and open while `active`: the value is shown. */
export const IconHide = drawIcon({ box: [16, 17], color: '#B3BACC' }, (paint) =>
  paint.active ? openEye(paint) : closedEye(paint),
);

export const IconThreeDot = drawIcon(
  {},
  filled(
    'M12 6.6a1.6 1.6 0 1 1 0-3.2 1.6 1.6 0 0 1 0 3.2m0 7a1.6 1.6 0 1 1 0-3.2 1.6 1.6 0 0 1 0 3.2m0 7a1.6 1.6 0 1 1 0-3.2 1.6 1.6 0 0 1 0 3.2',
  ),
);

export const IconLeftArrow = drawIcon(
  { color: Colors.Black },
  filled(
    'm8.47 11.47 6-6a.75.75 0 0 1 1.06 1.06L10.06 12l5.47 5.47a.75.75 0 0 1-1.06 1.06l-6-6a.75.75 0 0 1 0-1.06',
  ),
);

export const IconRightArrow = drawIcon(
  { color: Colors.Black },
  filled(
    'M13.94 12 8.47 6.53a.75.75 0 0 1 1.06-1.06l6 6a.75.75 0 0 1 0 1.06l-6 6a.75.75 0 0 1-1.06-1.06z',
  ),
);

export const IconDownArrow = drawIcon(
  { color: '#B3BACC' },
  filled(
    'm11.47 15.53-6-6a.75.75 0 0 1 1.06-1.06L12 13.94l5.47-5.47a.75.75 0 0 1 1.06 1.06l-6 6a.75.75 0 0 1-1.06 0',
  ),
);

/**
 * The tick is a hole in the disc, so what lies behind the icon shows through it and `color`
 * changes the disc alone.
 */
export const IconCircleCheck = drawIcon(
  { ...BOX_16, color: '#18D14D' },
  filled(
    'M8 14.67A6.67 6.67 0 1 1 8 1.33a6.67 6.67 0 0 1 0 13.34M4.82 8.65l1.87 1.86A.63.63 0 0 0 7.6 10.5l3.6-3.93a.63.63 0 1 0-.93-.85L7.1 9.15l-1.4-1.4a.63.63 0 0 0-.9.9',
  ),
);

/**
 * The line scales with the icon: 5.55556 of 100 units is about 1 at size 18. The ring's radius of
 * 44.4 plus half the line reaches 47.2, inside the box's 50.
 */
export const IconEmptyCircleCheck = drawIcon(
  { size: 100, box: [100, 100], color: Colors.BrandColor },
  stroked(
    'M5.6 50a44.4 44.4 0 1 0 88.8 0a44.4 44.4 0 1 0-88.8 0ZM32 51.5l12.5 12.5 24-26.5',
    5.55556,
  ),
);

/**
 * `color` reaches the tick alone. The square has no fill of its own and inherits `none` from the
 * surface. Its inset of 0.5 leaves room for the outer half of its 1-unit outline, which would
 * otherwise be cut off.
 */
export const IconCheck = drawIcon({ ...BOX_20, color: '#FFFFFF' }, ({ color }) => (
  <>
    <Rect x={0.5} y={0.5} width={19} height={19} rx={3.5} stroke={Colors.BrandColor} />
    <Path
      d="m7.98 13.92-3-3a.88.88 0 1 1 1.24-1.24l2.35 2.35 5.18-5.72a.87.87 0 1 1 1.3 1.18l-5.8 6.4a.9.9 0 0 1-1.27.03"
      fill={color}
    />
  </>
));

export const IconBasicCheck = drawIcon(
  { ...BOX_16, color: '#FFFFFF' },
  stroked('M3.1 8.6l3.2 3.2 6.6-7.3'),
);

export const IconCircleAdd = drawIcon(
  { box: [20, 21], color: '#18D14D' },
  filled(
    'M10 18.83a8.33 8.33 0 1 1 0-16.66 8.33 8.33 0 0 1 0 16.66m.75-7.58h3a.75.75 0 0 0 0-1.5h-3v-3a.75.75 0 0 0-1.5 0v3h-3a.75.75 0 0 0 0 1.5h3v3a.75.75 0 0 0 1.5 0z',
  ),
);

export const IconClose = drawIcon(
  { ...ORANGE_DOT, color: '#ABB3C8' },
  filled(
    'M17.43 18.57 12 13.13l-5.43 5.44a.8.8 0 1 1-1.14-1.14L10.87 12 5.43 6.57a.8.8 0 1 1 1.14-1.14L12 10.87l5.43-5.44a.8.8 0 1 1 1.14 1.14L13.13 12l5.44 5.43a.8.8 0 1 1-1.14 1.14',
  ),
);

/**
 * Radius 27.1875 and half the line, 1.8125, make 29, half of the box's height, so a wider line
 * needs a smaller radius. The drawing takes no paint: `color` has no effect.
 */
export const IconError = drawIcon({ ...ORANGE_DOT, size: 59, box: [59, 58] }, () => (
  <>
    <Circle
      cx={29.5}
      cy={29}
      r={27.1875}
      fill={Colors.BrandColor}
      stroke="#FFE6E6"
      strokeWidth={3.625}
    />
    <Path
      d="M21.5 21l16 16M37.5 21l-16 16"
      stroke={Colors.White}
      strokeWidth={3.625}
      strokeLinecap="round"
    />
  </>
));

export const IconAdd = drawIcon(
  { color: Colors.Black },
  filled(
    'M11.2 19v-6.2H5a.8.8 0 1 1 0-1.6h6.2V5a.8.8 0 1 1 1.6 0v6.2H19a.8.8 0 1 1 0 1.6h-6.2V19a.8.8 0 1 1-1.6 0',
  ),
);

export const IconCamera = drawIcon(
  { box: [18, 18], color: Colors.Black },
  filled(
    'M7.43 3h3.15a1.5 1.5 0 0 1 1.3.77l.8 1.48H15a1.5 1.5 0 0 1 1.5 1.5v6.75A1.5 1.5 0 0 1 15 15H3a1.5 1.5 0 0 1-1.5-1.5V6.75A1.5 1.5 0 0 1 3 5.25h2.33L6.1 3.77A1.5 1.5 0 0 1 7.42 3M6.3 9.75a2.7 2.7 0 1 0 5.4 0 2.7 2.7 0 0 0-5.4 0',
  ),
);

export const IconPencil = drawIcon(
  { ...BOX_20, color: '#B3BACC' },
  filled(
    'M17.3 6.04 15.36 8 12 4.66l1.96-1.97a2.37 2.37 0 1 1 3.35 3.35m-2.79 2.8L6.84 16.5a2 2 0 0 1-.72.43l-3.41 1.04a.55.55 0 0 1-.69-.69l1.04-3.41a2 2 0 0 1 .43-.72l7.67-7.67z',
  ),
);

export const IconMagnifier = drawIcon(
  { ...BOX_20, color: '#979DB2' },
  filled(
    'M8.9 15.75a6.85 6.85 0 1 1 5.35-2.57l3.78 3.79a.75.75 0 0 1-1.06 1.06l-3.79-3.78a6.8 6.8 0 0 1-4.28 1.5m0-12.2a5.35 5.35 0 1 0 0 10.7 5.35 5.35 0 0 0 0-10.7',
  ),
);

/**
 * The small ring and the waves share the centre 15, 12, with radii 2.2, 5.9 and 9.6, so they have
 * to move together. In a box of 30 at size 24 the lines are 1.2 thick.
 */
export const IconOffline = drawIcon(
  { ...ORANGE_DOT, box: [30, 30], color: '#FFFFFF' },
  layered(
    stroked(
      'M15 14.4L10.75 25M15 14.4L19.25 25M12.4 21h5.2M12.8 12a2.2 2.2 0 1 0 4.4 0a2.2 2.2 0 1 0 -4.4 0Z',
    ),
    stroked(
      'M10.48 15.79A5.9 5.9 0 0 1 10.48 8.21M19.52 8.21A5.9 5.9 0 0 1 19.52 15.79M7.65 18.17A9.6 9.6 0 0 1 7.65 5.83M22.35 5.83A9.6 9.6 0 0 1 22.35 18.17',
    ),
  ),
);

/**
 * The second outline stays open where the front sheet lies over it. Nothing is filled here, so a
 * closed one would show through the front sheet.
 */
export const IconClone = drawIcon(
  { ...ORANGE_DOT, color: '#B3BACC' },
  stroked(
    'M11 8.25h7a2.75 2.75 0 0 1 2.75 2.75v7a2.75 2.75 0 0 1 -2.75 2.75h-7a2.75 2.75 0 0 1 -2.75 -2.75v-7a2.75 2.75 0 0 1 2.75 -2.75ZM5 15.75a1.75 1.75 0 0 1-1.75-1.75V6a2.75 2.75 0 0 1 2.75-2.75h8a1.75 1.75 0 0 1 1.75 1.75',
  ),
);

export const IconFilter = drawIcon(
  { ...BOX_20, ...ORANGE_DOT, size: 20, color: '#555964' },
  filled(
    'M17.25 5.8H2.75a.8.8 0 1 1 0-1.6h14.5a.8.8 0 1 1 0 1.6m-2.5 5h-9.5a.8.8 0 1 1 0-1.6h9.5a.8.8 0 1 1 0 1.6m-2.5 5h-4.5a.8.8 0 1 1 0-1.6h4.5a.8.8 0 1 1 0 1.6',
  ),
);
