/*
 * Draws the cake and its flames as separate pieces, so that the flames can move while the cake
 * stands still. Both take the candle positions from one list and have to be drawn in the same view
 * box. Shapes that come later cover earlier ones: the candles reach down to 184 but the upper
 * layer starts at 178, so their feet disappear in it.
 */
import { Mark } from '@/components/user-interface/pictures/Mark';
import { Ellipse, Path, Rect } from '@/platform/svg';

/**
 * The middle of each candle: 130 gives a candle from 126 to 134. Its flame is centred on the same
 * x and ends at 148.5, just above the candle's top at 150.
 */
const candles = [130, 160, 190];

/** A cake of two layers with three candles. */
export const Cake = () => (
  <>
    <Ellipse cx="160" cy="288" rx="118" ry="14" fill="#FFE1EA" />
    {candles.map((x) => (
      <Rect key={x} x={x - 4} y="150" width="8" height="34" rx="3" fill="#8FCBCC" />
    ))}
    <Path d="M110 190a12 12 0 0 1 12 -12H198a12 12 0 0 1 12 12V232H110Z" fill="#FFD9B8" />
    <Path
      d="M110 190a12 12 0 0 1 12 -12H198a12 12 0 0 1 12 12V202a10 10 0 0 1 -20 0a10 10 0 0 1 -20 0a10 10 0 0 1 -20 0a10 10 0 0 1 -20 0a10 10 0 0 1 -20 0Z"
      fill="#FFFFFF"
      stroke="#FFE1EA"
      strokeWidth="1.5"
    />
    <Path d="M80 240a14 14 0 0 1 14 -14H226a14 14 0 0 1 14 14V284H80Z" fill="#FF8FA3" />
    <Path
      d="M80 240a14 14 0 0 1 14 -14H226a14 14 0 0 1 14 14V248a10 10 0 0 1 -20 0 10 10 0 0 1 -20 5 10 10 0 0 1 -20 -5 10 10 0 0 1 -20 5 10 10 0 0 1 -20 -5 10 10 0 0 1 -20 5 10 10 0 0 1 -20 -5 10 10 0 0 1 -20 0Z"
      fill="#FFF1F6"
    />
    <Rect x="64" y="281" width="192" height="9" rx="4.5" fill="#4B2A3C" />
    <Mark shape="heart" x={160} y={269} size={15} color="#FFFFFF" />
    <Mark shape="heart" x={120} y={271} size={11} color="#FFE1EA" />
    <Mark shape="heart" x={200} y={271} size={11} color="#FFE1EA" />
  </>
);

/** What burns on the candles. */
export const Flames = () => (
  <>
    {candles.map((x) => (
      <Path
        key={x}
        transform={`translate(${x} 139)`}
        d="M0 -13C5 -6 7 -2 7 2.5A7 7 0 0 1 -7 2.5C-7 -2 -4 -5 0 -13Z"
        fill="#FFC250"
      />
    ))}
    {candles.map((x) => (
      <Path
        key={x}
        transform={`translate(${x} 141)`}
        d="M0 -6C2.5 -2.5 3.5 -1 3.5 1.5A3.5 3.5 0 0 1 -3.5 1.5C-3.5 -1 -2 -2.5 0 -6Z"
        fill="#F2762E"
      />
    ))}
  </>
);
