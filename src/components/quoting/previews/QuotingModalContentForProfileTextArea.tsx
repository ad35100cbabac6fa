/*
 * Previews an answer to a profile question through ItemPreview. Colours and icon come from the
 * payload, and only the title is looked up by key.
 */
import type { QuotePayload } from '@/components/chat/QuoteObject';
import { ReturnReadableStringForProfileTextQuestionsKey } from '@/components/facts/textQuestions';
import { ItemPreview } from './ItemPreview';

export const QuotingModalContentForProfileTextArea = ({ payload }: { payload: QuotePayload }) => (
  <ItemPreview
    colors={payload.quotedIconBackgroundColors}
    icon={payload.quotedIcon}
    iconSize={31}
    title={ReturnReadableStringForProfileTextQuestionsKey(payload.quotedTitleKeyword)}
    text={payload.quotedText}
  />
);
