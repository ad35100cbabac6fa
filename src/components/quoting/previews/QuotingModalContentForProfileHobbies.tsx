/*
 * Previews a hobby through ItemPreview, under the fixed hobby title.
 */
import type { QuotePayload } from '@/components/chat/QuoteObject';
import { Colors } from '@/components/user-interface/Colors';
import { Language } from '@/localization/Language';
import { ItemPreview } from './ItemPreview';

/**
 * The ring of 0 replaces ItemPreview's default of 4, so the white disc has no ring width.
 */
export const QuotingModalContentForProfileHobbies = ({ payload }: { payload: QuotePayload }) => (
  <ItemPreview
    colors={[Colors.White]}
    ring={0}
    icon={payload.quotedIcon}
    iconSize={32}
    title={Language('quote_hobbies')}
    text={payload.quotedText}
  />
);
