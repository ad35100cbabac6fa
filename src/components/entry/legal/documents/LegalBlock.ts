type Item = { marker: string; text: string };

/**
 * One block of a legal document. Texts mark their bold runs with double asterisks; numbers and letters
 * are part of what is written and are never counted out.
 */
export type LegalBlock =
  | { type: 'heading' | 'subheading' | 'paragraph' | 'boldParagraph' | 'signature'; text: string }
  /** Indented lines under the words that lead to them. */
  | { type: 'list'; leadIn: string; items: readonly string[] }
  | (Item & { type: 'item'; subItems?: readonly Item[] })
  /** Grey boxes above the text of a popup. */
  | { type: 'note' | 'boldNote' | 'titleNote'; text: string }
  /**
   * A popup's paragraph, beside a column for its marker where it has one, even an empty one; level 2
   * stands further in. A heading differs for screen readers only.
   */
  | { type: 'entry'; text: string; marker?: string; level?: 2; isHeading?: true };

export const withoutBoldRuns = (text: string): string => text.replaceAll('**', '');
