/*
 * Draws a quoted profile text through ItemQuote, under a quotation mark that is the same for all
 * of them.
 */
import type { QuoteObject } from '@/components/chat/QuoteObject';
import { IconDoubleQuote } from '@/components/icons/Icons';
import { Colors } from '@/components/user-interface/Colors';
import { LanguageForBuiltKey } from '@/localization/Language';
import { ItemQuote } from './ItemQuote';

/**
 * The title's key is built from the keyword: "lookingfor" asks for "quote_lookingfor".
 */
export function VVChatQuoteForProfileText({ quoteObject }: { quoteObject: QuoteObject }) {
  return (
    <ItemQuote
      colors={['#F7921F', '#FFD6A6']}
      icon={<IconDoubleQuote color={Colors.White} />}
      iconSize={20}
      title={LanguageForBuiltKey(`quote_${quoteObject.GetQuotedTitleKeyword}`)}
      text={quoteObject.GetQuotedText}
    />
  );
}
