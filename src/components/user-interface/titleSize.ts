const usual = 14;
const smallest = 11;
/** Width of an average letter of the button's font, in parts of its size. */
const letter = 0.63;

/** The font size at which a button's title fits into two lines without breaking a word. */
export function titleSize(title: string, width: number): number {
  const longestWord = Math.max(...title.split(/[\s-]/).map((word) => word.length));
  // A line that wraps between words leaves up to a fifth of it empty.
  const lineLength = title.length * letter * usual <= width ? title.length : title.length * 0.6;
  const fitting = Math.floor(width / (Math.max(longestWord, lineLength) * letter));
  return Math.min(usual, Math.max(smallest, fitting));
}
