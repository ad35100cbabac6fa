import type { ComponentType } from 'react';
import type { EQuotingSource, QuotePayload } from '@/components/chat/QuoteObject';
import { QuotingModalContentForFeedImage } from './QuotingModalContentForFeedImage';
import { QuotingModalContentForFeedText } from './QuotingModalContentForFeedText';
import { QuotingModalContentForProfileCharacter } from './QuotingModalContentForProfileCharacter';
import { QuotingModalContentForProfileGeneralInformation } from './QuotingModalContentForProfileGeneralInformation';
import { QuotingModalContentForProfileHobbies } from './QuotingModalContentForProfileHobbies';
import { QuotingModalContentForProfileImage } from './QuotingModalContentForProfileImage';
import { QuotingModalContentForProfileLife } from './QuotingModalContentForProfileLife';
import { QuotingModalContentForProfileText } from './QuotingModalContentForProfileText';
import { QuotingModalContentForProfileTextArea } from './QuotingModalContentForProfileTextArea';

/** What is quoted, as it is shown to who writes about it. */
export const quotePreviews: Partial<
  Record<EQuotingSource, ComponentType<{ payload: QuotePayload }>>
> = {
  feedText: QuotingModalContentForFeedText,
  feedImage: QuotingModalContentForFeedImage,
  profileImage: QuotingModalContentForProfileImage,
  profileText: QuotingModalContentForProfileText,
  profileGeneralInformation: QuotingModalContentForProfileGeneralInformation,
  profileTextArea: QuotingModalContentForProfileTextArea,
  profileHobbies: QuotingModalContentForProfileHobbies,
  profileLife: QuotingModalContentForProfileLife,
  profileCharacter: QuotingModalContentForProfileCharacter,
};
