import { Path } from '@/platform/svg';

/** Where the member's photo is seen through the drawing, with soft corners. */
const hole =
  'M74 32H158A16 16 0 0 1 174 48V132A16 16 0 0 1 158 148H74A16 16 0 0 1 58 132V48A16 16 0 0 1 74 32Z';

type Props = { ground: string; line: string };

/**
 * The ground of the pictures that lie over the member's photo, and a card around the photo. The
 * photo is a square of 120 units, 56 from the left and 30 from the top.
 */
export const OwnCard = ({ ground, line }: Props) => (
  <>
    <Path
      d={`M48 2H324A36 36 0 0 1 360 38V168A36 36 0 0 1 324 204H48A36 36 0 0 1 12 168V38A36 36 0 0 1 48 2Z${hole}`}
      fill={ground}
      fillRule="evenodd"
    />
    <Path
      d={`M64 20H168A20 20 0 0 1 188 40V176A20 20 0 0 1 168 196H64A20 20 0 0 1 44 176V40A20 20 0 0 1 64 20Z${hole}`}
      fill="#FFFFFF"
      fillRule="evenodd"
    />
    <Path d="M66 164H112" stroke={line} strokeWidth="8" strokeLinecap="round" />
    <Path d="M66 180H138" stroke={ground} strokeWidth="7" strokeLinecap="round" />
  </>
);
