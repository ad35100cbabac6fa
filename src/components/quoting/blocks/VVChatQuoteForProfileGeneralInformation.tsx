/*
 * Draws a quoted fact from the profile through ItemQuote, with an icon and a title that belong to
 * the fact's key.
 */
import type { QuoteObject } from '@/components/chat/QuoteObject';
import {
  PersonalInformationIcons,
  ReturnReadableStringForProfilePersonalInformationKey,
} from '@/components/facts/personalInformation';
import { Colors } from '@/components/user-interface/Colors';
import { ItemQuote } from './ItemQuote';

export function VVChatQuoteForProfileGeneralInformation({
  quoteObject,
}: {
  quoteObject: QuoteObject;
}) {
  // One key picks both icon and title, so they can't disagree. A missing key becomes ''.
  const key = quoteObject.GetQuotedTitleKeyword ?? '';
  return (
    <ItemQuote
      colors={[Colors.PinkFill]}
      icon={PersonalInformationIcons[key]}
      iconSize={20}
      title={ReturnReadableStringForProfilePersonalInformationKey(key)}
      text={quoteObject.GetQuotedText}
    />
  );
}
