/*
 * Previews a profile text as a CardPreview, with a quotation mark before the name to set it apart
 * from a feed post.
 */
import type { QuotePayload } from '@/components/chat/QuoteObject';
import { IconDoubleQuote } from '@/components/icons/Icons';
import { Colors } from '@/components/user-interface/Colors';
import { CardPreview } from './CardPreview';

export const QuotingModalContentForProfileText = ({ payload }: { payload: QuotePayload }) => (
  <CardPreview payload={payload} mark={<IconDoubleQuote size={20} color={Colors.BrandPink} />} />
);
