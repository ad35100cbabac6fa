import type { ComponentType } from 'react';
import type { FeedItemNested } from '@/api/records';
import type { EQuotingSource, QuotePayload } from '@/components/chat/QuoteObject';

/** The member whose item is quoted. */
export type QuoteTarget = Pick<
  QuotePayload,
  'userId' | 'name' | 'age' | 'getProfilePointer' | 'sendMessagePointer'
>;
export type QuotedItem = Partial<Omit<QuotePayload, keyof QuoteTarget>>;

type Joints = {
  /** Starts a message about an item of the profile. */
  quotes: Partial<Record<EQuotingSource, (item: QuotedItem, target: QuoteTarget) => void>>;
  /** Lets the viewer answer a question of the profile; `onSaved` follows the saved answer. */
  editQuestion?: (editKey: string, onSaved: () => void) => void;
  /** Draws one of the member's own posts. */
  Post?: ComponentType<{ post: FeedItemNested; refreshNewsFeed: () => void }>;
  hasComplaints: boolean;
  hasHarmonyPages: boolean;
  hasPersonalityReport: boolean;
  hasProfileEditing: boolean;
};

/** The ways out of a profile into other rooms. What has no line here isn't offered on the page. */
export const joints: Joints = {
  quotes: {},
  editQuestion: undefined,
  Post: undefined,
  hasComplaints: false,
  hasHarmonyPages: false,
  hasPersonalityReport: false,
  hasProfileEditing: false,
};
