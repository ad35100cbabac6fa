/*
 * Draws a white card with rows of settings, in the 318 by 190 units that SettingsPage sets up.
 * Each row's parts hang on the y of its middle, while their x places are mostly fixed. SVG paints
 * in order, so the finger comes after all rows in order to lie on top.
 */
import { Mark } from '@/components/user-interface/pictures/Mark';
import { Circle, G, Path, Rect } from '@/platform/svg';
import { SettingsSign, type SignName } from './SettingsSign';
import { Touch } from './Touch';

type Row = {
  sign?: SignName;
  /** How long the written words are. */
  words: number;
  end?: 'arrow' | 'on' | 'off' | 'tick';
  /** A frame around the row, with or without a finger that presses it. */
  mark?: 'framed' | 'pressed';
};

type Props = { rows: readonly Row[] };

/**
 * Four rows of 40 end at 14 + 160 = 174, inside the 190 units; a fifth would end at 214 and be cut
 * off.
 */
const top = 14;
const height = 40;

const End = ({ end, y }: { end: Row['end']; y: number }) => {
  if (end === 'arrow') {
    return (
      <Path
        d={`M280 ${y - 5}L285 ${y} 280 ${y + 5}`}
        stroke="#C3C7D3"
        strokeWidth="2.4"
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    );
  }
  if (end === 'tick') return <Mark shape="tick" x={279} y={y} size={20} color="#4C8DF0" />;
  // Only 'on' and 'off' get this far. The knob, with radius 9, reaches from 267 to 285 or from 252
  // to 270, which leaves 2 units to either end of the track.
  if (end) {
    const isOn = end === 'on';
    return (
      <>
        <Rect
          x="250"
          y={y - 11}
          width="37"
          height="22"
          rx="11"
          fill={isOn ? '#34C759' : '#E4E4E4'}
        />
        <Circle cx={isOn ? 276 : 261} cy={y} r="9" fill="#FFFFFF" />
      </>
    );
  }
  return null;
};

/** A list of a phone's settings, its words as bars: it looks the same in every language. */
export function SettingsRows({ rows }: Props) {
  // Row 0 has its middle at 14 + 20 = 34, row 2 at 114.
  const middleOf = (row: number) => top + height * (row + 0.5);
  // This is -1 when no row is pressed, and then no finger is drawn. Of several pressed rows, only
  // the first gets one.
  const pressed = rows.findIndex(({ mark }) => mark === 'pressed');
  return (
    <>
      <Rect x="16" y={top} width="286" height={rows.length * height} rx="12" fill="#FFFFFF" />
      {rows.map(({ sign, words, end, mark }, index) => {
        const y = middleOf(index);
        const left = sign ? 62 : 32;
        return (
          <G key={y}>
            {index > 0 && <Path d={`M${left} ${y - height / 2}H302`} stroke="#EBEDF0" />}
            {mark && (
              <Rect
                x="20"
                y={y - 17}
                width="278"
                height="34"
                rx="9"
                fill="#FFF1F6"
                stroke="#FF427A"
                strokeWidth="2"
              />
            )}
            {sign && <SettingsSign name={sign} x={41} y={y} />}
            <Rect
              x={left}
              y={y - 4}
              width={words}
              height="8"
              rx="4"
              fill={mark ? '#4B2A3C' : '#C3C7D3'}
            />
            <End end={end} y={y} />
          </G>
        );
      })}
      {pressed >= 0 && (
        <Touch x={rows[pressed]?.end === 'on' ? 270 : 226} y={middleOf(pressed) + 6} />
      )}
    </>
  );
}
