import { Language } from '@/localization/Language';
import { HarmonyCategoryPage } from './HarmonyCategoryPage';
import { TraitsCompared } from './TraitsCompared';

/** What two members like to do. */
export const ProfileHobbyHarmonyDetail = () => (
  <HarmonyCategoryPage title="profile_hobies" type="hobby">
    {({ HobbiesDetails, Users }) => (
      <TraitsCompared
        title={Language('harmony_hobby_shared')}
        traits={HobbiesDetails}
        users={Users}
        iconType="hobby"
      />
    )}
  </HarmonyCategoryPage>
);
