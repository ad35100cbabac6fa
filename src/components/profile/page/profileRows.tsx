/*
 * Defines, for each tab, which sections a profile shows and in what order. A row is a key and a
 * draw function; ProfileSections walks the chosen tab's rows and calls draw with the profile, the
 * refresh callback and the picture flag. Nothing is drawn when the table is built, so the rows can
 * be shared by all profiles.
 */
import type { ReactElement } from 'react';
import { Language } from '@/localization/Language';
import { IsCharacterAnalysisReady } from '@/store/session';
import { ProfileTextQuestions } from '../answers/ProfileTextQuestions';
import { ProfileInstagramGrid } from '../photos/grids/ProfileInstagramGrid';
import { ProfilePhotsGrid } from '../photos/grids/ProfilePhotsGrid';
import { ProfileInlinePhoto } from '../photos/ProfileInlinePhoto';
import { isOwnProfile } from '../record/isOwnProfile';
import type { UserObject } from '../record/UserModels';
import { EProfileTabs } from '../sections/EProfileTabs';
import { ProfileCharacterFeatures } from '../sections/features/ProfileCharacterFeatures';
import { ProfileDefinesYou } from '../sections/features/ProfileDefinesYou';
import { ProfileHobbies } from '../sections/features/ProfileHobbies';
import { ProfileMatchArea } from '../sections/match/ProfileMatchArea';
import { ProfileBigTextArea } from '../sections/ProfileBigTextArea';
import { ProfileCharacterAnalysisReportIsReady } from '../sections/ProfileCharacterAnalysisReportIsReady';
import { ProfileFeedList } from '../sections/ProfileFeedList';
import { ProfilePersonalInformation } from '../sections/ProfilePersonalInformation';
import { ProfileSendMessageButton } from '../sections/ProfileSendMessageButton';
import { ProfileTags } from '../sections/ProfileTags';
import { ProfileVerification } from '../sections/ProfileVerification';

/**
 * Every row is handed all three values and takes what it needs: only the inline photos read the
 * picture flag, only the text questions and the feed use the refresh callback.
 */
type Given = {
  profile: UserObject;
  refreshFunction: () => void;
  isFirstPictureLoaded: boolean;
};
/**
 * The key becomes the React key, so it has to be unique within its tab. A row with nothing to show
 * may return null.
 */
export type ProfileRow = { key: string; draw: (given: Given) => ReactElement | null };

/**
 * Builds the row for one photo further down the page, counted from 0: inlinePhoto(1) has the key
 * inlinePhoto1 and shows the second photo. A member with three photos fills rows 1 and 2, while
 * rows 3 and 4 stay empty.
 */
const inlinePhoto = (photoIndex: number): ProfileRow => ({
  key: `inlinePhoto${photoIndex}`,
  draw: ({ profile, isFirstPictureLoaded }) => (
    <ProfileInlinePhoto
      userData={profile}
      photoIndex={photoIndex}
      isFirstPictureLoaded={isFirstPictureLoaded}
    />
  ),
});

/** What stands below the tabs, by the tab that is chosen. */
export const profileRows: Record<EProfileTabs, readonly ProfileRow[]> = {
  [EProfileTabs.about]: [
    { key: 'tags', draw: ({ profile }) => <ProfileTags user={profile} /> },
    {
      key: 'sendMessageButton',
      draw: ({ profile }) => <ProfileSendMessageButton user={profile} />,
    },
    {
      key: 'bigTextAreaAboutYourself',
      // The title is looked up while drawing, not when the module loads, so it follows the
      // language in force at that moment.
      draw: ({ profile }) => (
        <ProfileBigTextArea
          user={profile}
          fieldName="aboutyourself"
          title={Language('showprofile_aboutyourself')}
        />
      ),
    },
    {
      key: 'characterAnalysisReport',
      // The readiness check takes no member and speaks only for the session, so it must be paired
      // with the test for one's own profile. Otherwise the viewer's report would be announced on
      // other members' pages.
      draw: ({ profile }) =>
        isOwnProfile(profile) && IsCharacterAnalysisReady() ? (
          <ProfileCharacterAnalysisReportIsReady />
        ) : null,
    },
    {
      key: 'personalInformation',
      draw: ({ profile }) => <ProfilePersonalInformation user={profile} />,
    },
    inlinePhoto(1),
    { key: 'matchArea', draw: ({ profile }) => <ProfileMatchArea user={profile} /> },
    inlinePhoto(2),
    {
      key: 'bigTextAreaLookingFor',
      draw: ({ profile }) => (
        <ProfileBigTextArea
          user={profile}
          fieldName="lookingfor"
          title={Language('showprofile_lookingfor')}
        />
      ),
    },
    { key: 'hobbies', draw: ({ profile }) => <ProfileHobbies userData={profile} /> },
    inlinePhoto(3),
    {
      key: 'characterFeatures',
      draw: ({ profile }) => <ProfileCharacterFeatures userData={profile} />,
    },
    { key: 'definesYou', draw: ({ profile }) => <ProfileDefinesYou userData={profile} /> },
    inlinePhoto(4),
    {
      key: 'textQuestions',
      // Gets the refresh callback so that the section can have the whole profile loaded again.
      draw: ({ profile, refreshFunction }) => (
        <ProfileTextQuestions userData={profile} refreshFunction={refreshFunction} />
      ),
    },
    { key: 'instagramGrid', draw: ({ profile }) => <ProfileInstagramGrid user={profile} /> },
    { key: 'verification', draw: ({ profile }) => <ProfileVerification userData={profile} /> },
  ],
  [EProfileTabs.photos]: [
    { key: 'photosGrid', draw: ({ profile }) => <ProfilePhotsGrid userData={profile} /> },
  ],
  [EProfileTabs.feed]: [
    {
      key: 'feedList',
      // The feed takes the same callback under another prop name.
      draw: ({ profile, refreshFunction }) => (
        <ProfileFeedList user={profile} refreshPageFunction={refreshFunction} />
      ),
    },
  ],
};
