import type { UserObject } from '@/components/profile/record/UserModels';
import type { Superlike } from './createSuperlike';

/** What each state of the super-like sheet gets. */
export type SuperlikeViewProps = {
  userObject: UserObject;
  superlike: Superlike;
  /** Says whether a super like was tried, as far as it isn't known. */
  closeIt: (isSendTried?: boolean) => void;
};
