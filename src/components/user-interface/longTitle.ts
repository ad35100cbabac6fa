import type { TextStyle } from 'react-native';
import { clamp } from './clamp';
import { VVStyle } from './VVStyle';

const usual = 14;
const smallest = 11;
/** Width of an average letter of the button's font, in parts of its size. */
const letter = 0.63;

/** How a button's title that is too long for one line fits into two without breaking a word. */
export function longTitle(title: string, width: number): TextStyle | undefined {
  if (title.length * letter * usual <= width) return undefined;
  const longestWord = Math.max(...title.split(/[\s-]/).map((word) => word.length));
  // A line that wraps between words leaves up to a fifth of it empty.
  const fitting = Math.floor(width / (Math.max(longestWord, title.length * 0.6) * letter));
  return {
    fontSize: VVStyle.responsiveSize(clamp(fitting, smallest, usual)),
    lineHeight: VVStyle.responsiveSize(17),
  };
}
