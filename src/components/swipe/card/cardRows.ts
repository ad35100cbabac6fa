import { profileRows } from '@/components/profile/page/profileRows';
import { EProfileTabs } from '@/components/profile/sections/EProfileTabs';

/** On the deck one decides first and writes later. */
const onlyOnProfiles = ['sendMessageButton', 'characterAnalysisReport'];

/** What a card tells below the photo: the same as the profile. */
export const cardRows = profileRows[EProfileTabs.about].filter(
  ({ key }) => !onlyOnProfiles.includes(key),
);
