import { EQuotingSource } from '@/components/chat/QuoteObject';
import type { UserObject } from '../../record/UserModels';
import { FeatureChips } from './FeatureChips';

/** What a member likes to do. */
export const ProfileHobbies = ({ userData }: { userData: UserObject }) => (
  <FeatureChips
    userData={userData}
    features={userData.Hobbies}
    title="about_details_hobbies"
    source={EQuotingSource.profileHobbies}
    titleKeyword="hobbies"
    testID="profile_hobbies_"
    sharedTestID="_matching_hobby"
  />
);
