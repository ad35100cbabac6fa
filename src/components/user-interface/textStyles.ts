import type { TextStyle } from 'react-native';
import { Colors } from './Colors';
import { VVStyle } from './VVStyle';

const { fontRegular, fontMedium, fontSemiBold } = VVStyle.fontWeights;
const text = (fontSize: number, lineHeight: number, weight: TextStyle): TextStyle => ({
  fontSize: VVStyle.responsiveSize(fontSize),
  lineHeight: VVStyle.responsiveSize(lineHeight),
  color: Colors.VVText1,
  ...weight,
});

/**
 * The text sizes of the app by what they are for. A style takes one over and adds what is its own:
 * `name: { ...textStyles.strong, color: Colors.VVText2 }`
 */
export const textStyles = {
  /** The title of a page that has one of its own, below the header. */
  page: text(22, 32, fontSemiBold),
  /** A sheet, a card, a section of a page. */
  title: text(20, 28, fontSemiBold),
  /** A group within a section; the question of an editor. */
  heading: text(16, 24, fontSemiBold),
  /** A name or a value among body text. */
  strong: text(16, 24, fontMedium),
  /** What is read: messages, answers, explanations. */
  body: text(16, 24, fontRegular),
  /** Buttons, tabs and links. */
  label: text(14, 20, fontSemiBold),
  /** Second lines and previews. */
  small: text(14, 20, fontRegular),
  /** Hints, dates, captions. */
  note: text(12, 18, fontRegular),
  /** Counts and marks. */
  badge: text(11, 16, fontMedium),
} as const;
