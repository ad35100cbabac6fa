/*
 * Draws a quoted answer to a profile question through ItemQuote.
 */
import type { QuoteObject } from '@/components/chat/QuoteObject';
import { GetTextQuestionInsideByKey } from '@/components/facts/textQuestions';
import { ItemQuote } from './ItemQuote';

export function VVChatQuoteForProfileTextArea({ quoteObject }: { quoteObject: QuoteObject }) {
  // Colours, icon and title come from one lookup by the question's key, so they belong together.
  const { color, icon, title } = GetTextQuestionInsideByKey(
    quoteObject.GetQuotedTitleKeyword ?? '',
  );
  return (
    <ItemQuote
      colors={color}
      icon={icon}
      iconSize={24}
      title={title}
      text={quoteObject.GetQuotedText}
    />
  );
}
