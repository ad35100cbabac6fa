/*
 * Draws a quoted feed photo by handing the quote to PhotoQuote.
 */
import type { QuoteObject } from '@/components/chat/QuoteObject';
import { PhotoQuote } from './PhotoQuote';

export const VVChatQuoteForFeedImage = ({ quoteObject }: { quoteObject: QuoteObject }) => (
  <PhotoQuote quoteObject={quoteObject} />
);
