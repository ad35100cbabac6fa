import type { AppReleaseItem } from '@/api/records';

type NoParameters = Record<string, never>;
/** What a route takes that holds a stack: one of the screens in it, and that screen's own parameters. */
type OneOf<Screens> = {
  [Name in keyof Screens]: { screen: Name; params?: Partial<Screens[Name]>; initial?: boolean };
}[keyof Screens];

type Somebody<Known = null> = { userId: number; getProfilePointer: string; prefetchedData: Known };
type PhotoUpload = {
  isRegistration: boolean;
  isProfileEdit: boolean;
  isHomeShare: boolean;
  returnBackPrams: object | false;
  returnBack: string | false;
  fromWhere: string;
};

export type OuterRoutes = {
  AuthLoading: NoParameters;
  Login: { isInputTypeMail: boolean; preFillInput: string };
  Landing: { params: NoParameters };
  ForgetPassword: NoParameters;
  ResetPassword: { code: string };
  DeletedUserSuccessPage: NoParameters;
  Register: OneOf<RegistrationRoutes>;
  UpdateRequired: {
    latestRelease: AppReleaseItem | undefined;
    allReleases: AppReleaseItem[];
    isRequired: boolean;
    storeLink: string;
  };
  App: OneOf<FeatureRoutes>;
  // No stack has this one.
  OuterPages: OneOf<{ SignUp: { isInputTypeMail: boolean } }>;
};

export type RegistrationRoutes = {
  RegistrationStarter: { gender: string; mailOrPhone: string; commingFrom: string };
  RegistrationQuestions: { returnedRegistar: boolean };
  RegistrationInstagramVerify: { returnedRegistar: boolean };
  RegistrationPhotoUpload: { returnedRegistar: boolean } & PhotoUpload;
};

export type ListRoutes = Record<
  'Message' | 'Search' | 'Visits' | 'Match' | 'Favorite' | 'Wink' | 'NotInterested' | 'Blocked',
  { tab: string; page: number; isRefresh: boolean }
>;

export type FeatureRoutes = ListRoutes & {
  Home: { extraFunctions: string[]; showPhotoApproveWarning: boolean };
  AccountMenu: NoParameters;
  Swipe: { forceRefresh: boolean };
  Preferences: NoParameters;
  SwipeMatches: NoParameters;
  SwipeMatchesMutual: NoParameters;
  Chat: { userId: number; getMessagePointer: string; getProfilePointer: string };
  ProfileEdit: { tab: string; openEditFieldName: string; openPhotoUpload: boolean };
  Account: OneOf<AccountRoutes>;
  Notifications: NoParameters;
  User: OneOf<ProfileRoutes>;
  DetailedAction: {
    action: string;
    content: Partial<{
      userId: number;
      userName: string;
      userPhoto: string;
      feedItemId: number;
      fromWhere: string;
    }>;
  };
  GiveFeedback: NoParameters;
  PersonalityReport: OneOf<ReportRoutes>;
  HelpCenter: OneOf<HelpRoutes>;
  PhotoUpload: PhotoUpload;
  // No stack has these.
  IntroduceYourselfQuestions: NoParameters;
  PersonalityQuestion: NoParameters;
};

export type HarmonyRoutes = Record<
  'Harmony' | 'ZodiacHarmony' | 'CharacterHarmony' | 'LifeStyleHarmony' | 'HobbyHarmony',
  Somebody & { harmonyData: object }
>;

export type ProfileRoutes = HarmonyRoutes & {
  Detail: Somebody<{
    name: string;
    age?: string | number | null;
    profilePictureUrl?: string | null;
  } | null> & {
    /** Another text asks for the same member anew. */
    forceRefresh: string;
  };
  AppProfile: Somebody;
};

export type AccountRoutes = {
  AccountMain: NoParameters;
  AccountNotifications: NoParameters;
  AccountChangeUserName: NoParameters;
  AccountChangeEmail: NoParameters;
  AccountChangePassword: NoParameters;
  AccountChangePhoneNumber: NoParameters;
  AccountLegalInfo: NoParameters;
  AccountSocialMedia: { startWithPhoneModalVisible: boolean };
  AccountDelete: { gdpr: number };
  // No stack has these.
  AccountInAppNotSettings: NoParameters;
  AccountRenewMatches: NoParameters;
  AccountVisibility: NoParameters;
};

type ReportRoutes = {
  PersonalityReportSummary: { fromWhere: string };
  PersonalityReportShare: { fromWhere: string };
};

export type HelpRoutes = { HelpCenterMain: NoParameters; GalleryOrCameraAccess: NoParameters };

/** Every route of the app by its name, which no other has, with the parameters that it may be opened with. */
type Routes = OuterRoutes &
  RegistrationRoutes &
  FeatureRoutes &
  ProfileRoutes &
  AccountRoutes &
  ReportRoutes &
  HelpRoutes;

export type RouteName = keyof Routes;
/** Each parameter may be left out. */
export type ParamsFor<Name extends RouteName> = Partial<Routes[Name]>;
/** As a screen finds them: links, pushes and defaults bring values of any kind, so each is checked as it is read. */
export type FoundParams<Name extends RouteName> = {
  [Key in keyof Routes[Name] as string extends Key ? never : Key]?: unknown;
};
