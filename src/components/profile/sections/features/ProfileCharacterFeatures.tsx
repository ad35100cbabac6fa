import { EQuotingSource } from '@/components/chat/QuoteObject';
import type { UserObject } from '../../record/UserModels';
import { FeatureChips } from './FeatureChips';

/** How members see their own character. */
export const ProfileCharacterFeatures = ({ userData }: { userData: UserObject }) => (
  <FeatureChips
    userData={userData}
    features={userData.CharacterFeatues}
    title="about_details_character_featues"
    source={EQuotingSource.profileCharacter}
    titleKeyword="about_details_character_featues"
    testID="profile_character_features_"
    sharedTestID="_matching_feature"
  />
);
