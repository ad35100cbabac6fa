/*
 * Draws a quoted hobby through ItemQuote, on a white disc and under one fixed title.
 */
import type { QuoteObject } from '@/components/chat/QuoteObject';
import { ProfileHobbyExporter } from '@/components/facts/features';
import { Colors } from '@/components/user-interface/Colors';
import { Language } from '@/localization/Language';
import { ItemQuote } from './ItemQuote';

/**
 * A keyword that the app doesn't know still gets a drawing, the one for hobbies not found.
 */
export function VVChatQuoteForProfileTextHobbies({ quoteObject }: { quoteObject: QuoteObject }) {
  return (
    <ItemQuote
      colors={[Colors.White]}
      icon={ProfileHobbyExporter(quoteObject.GetQuotedIconKeyword)}
      iconSize={22}
      title={Language('quote_hobbies')}
      text={quoteObject.GetQuotedText}
    />
  );
}
