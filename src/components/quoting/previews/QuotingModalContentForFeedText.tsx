/*
 * Previews a feed post as a CardPreview without a mark.
 */
import type { QuotePayload } from '@/components/chat/QuoteObject';
import { CardPreview } from './CardPreview';

export const QuotingModalContentForFeedText = ({ payload }: { payload: QuotePayload }) => (
  <CardPreview payload={payload} />
);
