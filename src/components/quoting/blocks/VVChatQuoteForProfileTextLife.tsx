/*
 * Draws a quoted life trait through ItemQuote, with a fixed title.
 */
import type { QuoteObject } from '@/components/chat/QuoteObject';
import { ProfilePersonalityExporter } from '@/components/facts/features';
import { Colors } from '@/components/user-interface/Colors';
import { Language } from '@/localization/Language';
import { ItemQuote } from './ItemQuote';

/**
 * The icon is looked up by keyword, apart from the text, so an unknown keyword costs the drawing
 * but not the words.
 */
export function VVChatQuoteForProfileTextLife({ quoteObject }: { quoteObject: QuoteObject }) {
  return (
    <ItemQuote
      colors={[Colors.PinkFill]}
      icon={ProfilePersonalityExporter(quoteObject.GetQuotedIconKeyword ?? '')}
      iconSize={22}
      title={Language('quote_life')}
      text={quoteObject.GetQuotedText}
    />
  );
}
