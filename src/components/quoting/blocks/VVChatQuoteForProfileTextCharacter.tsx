/*
 * Draws a quoted character trait through ItemQuote, under a title that is the same for all traits.
 */
import type { QuoteObject } from '@/components/chat/QuoteObject';
import { ProfileCharacterFeatureExporter } from '@/components/facts/features';
import { Colors } from '@/components/user-interface/Colors';
import { Language } from '@/localization/Language';
import { ItemQuote } from './ItemQuote';

/**
 * The icon keyword chooses only the drawing; the words come from the quote's own text, so they
 * show for an unknown keyword too.
 */
export function VVChatQuoteForProfileTextCharacter({ quoteObject }: { quoteObject: QuoteObject }) {
  return (
    <ItemQuote
      colors={[Colors.PinkFill]}
      icon={ProfileCharacterFeatureExporter(quoteObject.GetQuotedIconKeyword ?? '')}
      iconSize={22}
      title={Language('quote_character')}
      text={quoteObject.GetQuotedText}
    />
  );
}
