/*
 * Previews a profile photo by handing the payload to PhotoPreview.
 */
import type { QuotePayload } from '@/components/chat/QuoteObject';
import { PhotoPreview } from './PhotoPreview';

export const QuotingModalContentForProfileImage = ({ payload }: { payload: QuotePayload }) => (
  <PhotoPreview payload={payload} />
);
