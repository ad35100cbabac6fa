import { Language } from '@/localization/Language';
import { HarmonyCategoryPage } from './HarmonyCategoryPage';
import { TraitsCompared } from './TraitsCompared';

/** How two members live. */
export const ProfileLifeStyleHarmonyDetail = () => (
  <HarmonyCategoryPage title="profile_life_style" type="lifestyle">
    {({ LifeStyleDetails, Users }) => (
      <TraitsCompared
        title={Language('harmony_lifestyle_shared')}
        traits={LifeStyleDetails}
        users={Users}
        iconType="lifestyle"
      />
    )}
  </HarmonyCategoryPage>
);
