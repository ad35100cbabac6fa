import { EQuotingSource } from '@/components/chat/QuoteObject';
import type { UserObject } from '../../record/UserModels';
import { FeatureChips } from './FeatureChips';

/** The statements in which members recognise themselves. */
export const ProfileDefinesYou = ({ userData }: { userData: UserObject }) => (
  <FeatureChips
    userData={userData}
    features={userData.LifeStyle}
    title="about_details_defines_you"
    source={EQuotingSource.profileLife}
    titleKeyword="about_details_defines_you"
    testID="profile_defines_you_"
    sharedTestID="_matching_definition"
    hasOwnLines
  />
);
