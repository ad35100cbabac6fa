/*
 * Lists the sections of the edit tab as data for a FlatList, from the photos down to Instagram.
 * Each row has a key and a draw function, which gets the profile and the two callbacks and passes
 * them all on to its section. The order of the array is the order on the screen.
 */
import type { ReactElement } from 'react';
import type { RefreshProfile } from '../model/RefreshProfile';
import type { UserEditObject } from '../model/UserEditObject';
import { ProfileEditPhotoArea } from '../photos/ProfileEditPhotoArea';
import { ProfileEditInstagramArea } from '../sections/instagram/ProfileEditInstagramArea';
import { ProfileEditCharacterFeaturesArea } from '../sections/options/ProfileEditCharacterFeaturesArea';
import { ProfileEditHobbiesArea } from '../sections/options/ProfileEditHobbiesArea';
import { ProfileEditLifeStyleArea } from '../sections/options/ProfileEditLifeStyleArea';
import { ProfileEditAboutArea } from '../sections/ProfileEditAboutArea';
import { ProfileEditAboutTextsArea } from '../sections/ProfileEditAboutTextsArea';
import { ProfileEditApproveArea } from '../sections/ProfileEditApproveArea';
import { ProfileEditPersonalInformationArea } from '../sections/ProfileEditPersonalInformationArea';
import { ProfileEditCompletePercent } from './ProfileEditCompletePercent';

/**
 * What the screen hands to each row. It calls draw only when a profile is there, so sections
 * needn't handle a missing one.
 */
type Given = {
  userEditObject: UserEditObject;
  /**
   * Opens the question that belongs to the field name.
   */
  openEditPanelFunction: (fieldName: string) => void;
  refreshFunction: RefreshProfile;
};
/**
 * The key serves as the list's key, so it has to be unique among the rows. Drawing is a function
 * because the profile isn't known when this array is made.
 */
export type ProfileEditRow = { key: string; draw: (given: Given) => ReactElement };

/** The profile, section by section. */
export const profileEditRows: readonly ProfileEditRow[] = [
  {
    key: 'ProfileEditPhotoArea',
    // Two parts in one row: the list puts its separator between rows, so none comes between the
    // percentage and the photos.
    draw: (given) => (
      <>
        <ProfileEditCompletePercent {...given} />
        <ProfileEditPhotoArea {...given} />
      </>
    ),
  },
  { key: 'ProfileEditApproveArea', draw: (given) => <ProfileEditApproveArea {...given} /> },
  { key: 'ProfileEditAboutArea', draw: (given) => <ProfileEditAboutArea {...given} /> },
  {
    key: 'ProfileEditPersonalInformationArea',
    draw: (given) => <ProfileEditPersonalInformationArea {...given} />,
  },
  { key: 'ProfileEditHobbiesArea', draw: (given) => <ProfileEditHobbiesArea {...given} /> },
  {
    key: 'ProfileEditCharacterFeaturesArea',
    draw: (given) => <ProfileEditCharacterFeaturesArea {...given} />,
  },
  { key: 'ProfileEditLifeStyleArea', draw: (given) => <ProfileEditLifeStyleArea {...given} /> },
  { key: 'ProfileEditAboutTextsArea', draw: (given) => <ProfileEditAboutTextsArea {...given} /> },
  { key: 'ProfileEditInstagramArea', draw: (given) => <ProfileEditInstagramArea {...given} /> },
];
