/*
 * Previews a profile fact through ItemPreview, titled by the fact's key.
 */
import type { QuotePayload } from '@/components/chat/QuoteObject';
import { ReturnReadableStringForProfilePersonalInformationKey } from '@/components/facts/personalInformation';
import { Colors } from '@/components/user-interface/Colors';
import { ItemPreview } from './ItemPreview';

/**
 * The icon is taken from the payload as it was given at the start, while the block in the chat has
 * to find it by key.
 */
export const QuotingModalContentForProfileGeneralInformation = ({
  payload,
}: {
  payload: QuotePayload;
}) => (
  <ItemPreview
    colors={[Colors.PinkFill]}
    icon={payload.quotedIcon}
    iconSize={32}
    title={ReturnReadableStringForProfilePersonalInformationKey(payload.quotedTitleKeyword)}
    text={payload.quotedText}
  />
);
