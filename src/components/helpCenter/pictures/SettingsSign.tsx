/*
 * Holds a table of small signs and draws the one asked for at a given place and size. Each entry
 * pairs a ground colour with a drawing around 0, 0; SettingsSign paints the ground as a rounded
 * square, puts the drawing on it, and moves and scales both as one. The drawings are elements
 * created once, when the module loads, and reused by each sign that shows them.
 */
import type { ReactNode } from 'react';
import { BRAND_MARK } from '@/components/icons/brandMark';
import { Circle, Ellipse, G, Path, Rect } from '@/platform/svg';

/**
 * A prop written after this spread wins, as strokeWidth 2.5 does in the privacy sign. The const
 * assertion keeps 'round' a literal type instead of widening it to string.
 */
const line = { stroke: '#FFFFFF', strokeWidth: 2, strokeLinecap: 'round' } as const;

type Sign = { ground: string; drawing: ReactNode };

/**
 * Six colours at steps of 60 degrees close the ring, from 0 to 300; another number of colours
 * needs another step. They also serve as React keys, so no colour may occur twice.
 */
const petals = ['#F2A35E', '#FFC250', '#52B3B3', '#6C9FE8', '#9B7FE0', '#FF427A'];

/** In a square of 26 units around 0, 0. */
const signs = {
  settings: {
    ground: '#8A8F9E',
    drawing: (
      <>
        <Circle r="7.5" stroke="#FFFFFF" strokeWidth="3" strokeDasharray="2.95 2.94" />
        <Circle r="5.4" stroke="#FFFFFF" strokeWidth="2.6" />
        <Circle r="1.4" fill="#FFFFFF" />
      </>
    ),
  },
  privacy: {
    ground: '#4C8DF0',
    drawing: (
      <>
        <Path d="M-4.6 0V-4.6M-1.5 -1V-7M1.7 -1V-7M4.9 0V-5" {...line} strokeWidth={2.5} />
        <Path d="M-5.85 -1H6.15V3.5A6 5.5 0 0 1 -5.85 3.5Z" fill="#FFFFFF" />
        <Path d="M-5 4L-8 0.5" {...line} strokeWidth={2.5} />
      </>
    ),
  },
  photos: {
    ground: '#FFFFFF',
    drawing: petals.map((color, index) => (
      <Ellipse
        key={color}
        transform={`rotate(${index * 60})`}
        cy="-5.2"
        rx="3"
        ry="4.2"
        fill={color}
        opacity="0.9"
      />
    )),
  },
  camera: {
    ground: '#555964',
    drawing: (
      <>
        <Path
          d="M-6.5 -4H-4L-2.7 -6.2H2.7L4 -4H6.5A2 2 0 0 1 8.5 -2V4A2 2 0 0 1 6.5 6H-6.5A2 2 0 0 1 -8.5 4V-2A2 2 0 0 1 -6.5 -4Z"
          fill="#FFFFFF"
        />
        <Circle cy="0.8" r="2.9" fill="#555964" />
      </>
    ),
  },
  places: { ground: '#4C8DF0', drawing: <Path d="M7 -7L2 7 -0.8 0.8 -7 -2Z" fill="#FFFFFF" /> },
  bell: {
    ground: '#E8505B',
    drawing: (
      <Path
        d="M-6.5 4C-4.5 2 -5 -1 -4.5 -3A4.6 4.6 0 0 1 4.5 -3C5 -1 4.5 2 6.5 4ZM-1.8 5.8H1.8A1.8 1.8 0 0 1 -1.8 5.8Z"
        fill="#FFFFFF"
      />
    ),
  },
  screen: {
    ground: '#6C7BEA',
    drawing: (
      <>
        <Circle r="3.6" fill="#FFFFFF" />
        <Circle r="7" stroke="#FFFFFF" strokeWidth="2.2" strokeDasharray="2 3.498" />
      </>
    ),
  },
  message: {
    ground: '#45C36B',
    drawing: (
      <Path
        d="M0 -6.5C5 -6.5 8 -3.8 8 -0.6S5 5.3 0 5.3C-1 5.3 -2 5.2 -2.9 5L-6.5 6.8 -5.8 3.6C-7.2 2.5 -8 1.1 -8 -0.6 -8 -3.8 -5 -6.5 0 -6.5Z"
        fill="#FFFFFF"
      />
    ),
  },
  person: {
    ground: '#F2A35E',
    drawing: (
      <>
        <Circle cy="-3" r="3.6" fill="#FFFFFF" />
        <Path d="M-7 7C-7 3.5 -4 2 0 2S7 3.5 7 7Z" fill="#FFFFFF" />
      </>
    ),
  },
  music: {
    ground: '#9B7FE0',
    drawing: (
      <>
        <Path d="M-3 4.5V-5L5 -6.5V3" {...line} strokeLinejoin="round" />
        <Circle cx="-4.8" cy="4.5" r="2.3" fill="#FFFFFF" />
        <Circle cx="3.2" cy="3" r="2.3" fill="#FFFFFF" />
      </>
    ),
  },
  app: {
    ground: '#FF427A',
    drawing: <Path transform="scale(0.19) translate(-50 -51)" d={BRAND_MARK} fill="#FFFFFF" />,
  },
} satisfies Record<string, Sign>;

/**
 * Because the table uses satisfies, its entries are checked while their keys stay literal.
 * Annotated as Record<string, Sign>, it would let any string pass as a name. A new entry becomes a
 * valid name by itself.
 */
export type SignName = keyof typeof signs;

type Props = { name: SignName; x: number; y: number; size?: number };

/** The sign of an app or of a settings page, as phones draw them. */
export function SettingsSign({ name, x, y, size = 26 }: Props) {
  // A ground of exactly '#FFFFFF' gets a grey outline below, as it would otherwise vanish on a
  // white card. The strings are compared, so white in another spelling gets none.
  const { ground, drawing } = signs[name];
  // The translation stands first, so the scale works around the sign's own centre and leaves x and
  // y alone. A size of 48 scales by 48 / 26, and the square then reaches 24 units to each side.
  return (
    <G transform={`translate(${x} ${y}) scale(${size / 26})`}>
      <Rect
        x="-13"
        y="-13"
        width="26"
        height="26"
        rx="6.5"
        fill={ground}
        stroke={ground === '#FFFFFF' ? '#E4E4E4' : 'none'}
      />
      {drawing}
    </G>
  );
}
