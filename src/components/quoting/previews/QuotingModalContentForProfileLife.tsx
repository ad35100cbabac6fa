/*
 * Previews a life trait through ItemPreview, with the payload's icon and the same title key that
 * the chat's block uses.
 */
import type { QuotePayload } from '@/components/chat/QuoteObject';
import { Colors } from '@/components/user-interface/Colors';
import { Language } from '@/localization/Language';
import { ItemPreview } from './ItemPreview';

export const QuotingModalContentForProfileLife = ({ payload }: { payload: QuotePayload }) => (
  <ItemPreview
    colors={[Colors.PinkFill]}
    icon={payload.quotedIcon}
    iconSize={32}
    title={Language('quote_life')}
    text={payload.quotedText}
  />
);
