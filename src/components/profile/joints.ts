import type { ComponentType } from 'react';
import type { FeedItemNested } from '@/api/records';
import type { EQuotingSource, QuotedItem, QuoteTarget } from '@/components/chat/QuoteObject';
import { MemberPost } from '@/components/posts/MemberPost';
import { ShowGlobalModalProfileEditQuestions } from '@/components/questions/ShowGlobalModalProfileEditQuestions';
import {
  StartQuotingForProfileCharacter,
  StartQuotingForProfileGeneralInformation,
  StartQuotingForProfileHobbies,
  StartQuotingForProfileImage,
  StartQuotingForProfileLife,
  StartQuotingForProfileText,
  StartQuotingForProfileTextArea,
} from '@/components/quoting/StartQuoting';

export type { QuotedItem } from '@/components/chat/QuoteObject';

type Joints = {
  /** Starts a message about an item of the profile. */
  quotes: Partial<Record<EQuotingSource, (item: QuotedItem, target: QuoteTarget) => void>>;
  /** Lets the viewer answer a question of the profile; `onSaved` follows the saved answer. */
  editQuestion?: (editKey: string, onSaved: () => void) => void;
  /** Draws one of the member's own posts. */
  Post?: ComponentType<{ post: FeedItemNested; refreshNewsFeed: () => void }>;
};

/** The ways out of a profile into other rooms. What has no line here isn't offered on the page. */
export const joints: Joints = {
  quotes: {
    profileImage: StartQuotingForProfileImage,
    profileText: StartQuotingForProfileText,
    profileTextArea: StartQuotingForProfileTextArea,
    profileGeneralInformation: StartQuotingForProfileGeneralInformation,
    profileHobbies: StartQuotingForProfileHobbies,
    profileLife: StartQuotingForProfileLife,
    profileCharacter: StartQuotingForProfileCharacter,
  },
  editQuestion: ShowGlobalModalProfileEditQuestions,
  Post: MemberPost,
};
