import { loginIsCompleted } from '@/analytics/milestones';
import { serviceAccountId } from '@/api/serviceAccount';
import { GetRandomUUID } from '@/platform/device/random';
import { GetUserId, GetUserPointers, IsUserHasSession } from '@/store/session';
import type { HeaderAndTabMode } from '@/store/slices/functions';
import { store } from '@/store/store';
import { isLoggedInAreaOpen } from './openRoutes';
import { NavigateBack, NavigateTo, NavigateWithReset, type Params } from './primitives';
import { ExecuteAndClearInitialURLWaitingAction } from './waitingAction';

export { NavigateBack, NavigateTo, NavigateWithReset };

const go = (reset: boolean, name: string, params: Params = {}) =>
  (reset ? NavigateWithReset : NavigateTo)(name, params);
const markInitialized = () => store.dispatch({ type: 'AppIsInitialized' });

// Before the login

export const NavigateToAppInit = () => NavigateTo('AuthLoading');
export function NavigateToLanding(reset = false) {
  go(reset, 'Landing', { params: {} });
  if (reset) markInitialized();
}
export const NavigateToLogin = (reset = false, isInputTypeMail = false, preFillInput = '') =>
  go(reset, 'Login', { isInputTypeMail, ...(preFillInput === '' ? {} : { preFillInput }) });
export function NavigateToLandingOrLogin() {
  if (store.getState().persisted.loggedInBefore) NavigateToLogin(true);
  else NavigateToLanding(true);
  ExecuteAndClearInitialURLWaitingAction();
  markInitialized();
}
export const NavigateToForgotPassword = () => NavigateTo('ForgetPassword');
export function NavigateToResetPassword(code: string) {
  if (GetUserId() <= 0) NavigateTo('ResetPassword', { code });
}
export const NavigateToDeletedUserSuccessPage = (reset = false) =>
  go(reset, 'DeletedUserSuccessPage');
export const NavigateToUpdateRequired = (params: Params = {}) =>
  NavigateTo('UpdateRequired', params);
export const NavigateToSignUp = (isInputTypeMail = false) =>
  NavigateTo('OuterPages', { screen: 'SignUp', params: { isInputTypeMail } });

// Registration

export const NavigateToRegisterSubPages = (screen: string, params: Params = {}) =>
  NavigateTo('Register', { screen, params });
export function NavigateToRegistration(returnedRegistar = false) {
  NavigateToRegisterSubPages('RegistrationQuestions', { returnedRegistar });
  markInitialized();
}
export const NavigateToRegistrationStarter = (
  gender = 'man',
  mailOrPhone = '',
  commingFrom = 'standard_registratgion',
) => NavigateToRegisterSubPages('RegistrationStarter', { gender, mailOrPhone, commingFrom });
export function NavigateToPhotoUpload(destination = '', extra: Params = {}) {
  const params = {
    isRegistration: false,
    isProfileEdit: false,
    isHomeShare: false,
    returnBackPrams: false,
    ...extra,
  };
  if (destination === 'registration') {
    NavigateTo('RegistrationPhotoUpload', { ...params, isRegistration: true });
    return;
  }
  NavigateTo('PhotoUpload', {
    ...params,
    ...(destination === 'profileEdit' && { isProfileEdit: true }),
    ...(destination === 'homeShare' && { isHomeShare: true }),
  });
}

// The first screen after a login

export function NavigateAfterLogin(params: Params = {}) {
  if (store.getState().temporaryAppState.temporaryAppSettings.isHomePageSwipe) {
    NavigateToSwipe({}, true);
  } else {
    NavigateToHome([], params, true);
  }
  ExecuteAndClearInitialURLWaitingAction();
  markInitialized();
}
export function NavigateForLoggedInUser() {
  NavigateWithReset('App', { screen: 'Home', params: {} });
  loginIsCompleted({ autoLogin: true, userId: GetUserId() });
  ExecuteAndClearInitialURLWaitingAction();
}

// The logged-in area

const inside = (screen: string, params: Params = {}, reset = false) =>
  go(reset, 'App', { screen, params });

export function NavigateToHome(extraFunctions: string[] = [], params: Params = {}, reset = false) {
  const { temporaryAppState, functions } = store.getState();
  if (!reset && temporaryAppState.currentRouteIdentifier.name === 'Home') {
    try {
      functions.homeScrollViewRef?.scrollToOffset({ offset: 0, animated: true });
    } catch {
      // A list that has gone can't scroll; Home opens all the same.
    }
  }
  // The end of a registration opens the area with this alone.
  const isEntry = reset || (IsUserHasSession() && !isLoggedInAreaOpen());
  inside('Home', { extraFunctions, ...params }, isEntry);
  if (isEntry) ExecuteAndClearInitialURLWaitingAction();
  markInitialized();
}
export const NavigateToSwipe = (params: Params = {}, reset = false) =>
  inside('Swipe', { ...params }, reset);
export const NavigateToSwipeMatches = (params: Params = {}) =>
  inside('SwipeMatches', { ...params });
export const NavigateToSwipeMatchesMutual = (params: Params = {}) =>
  inside('SwipeMatchesMutual', { ...params });
export const NavigateToPreferencesPage = (params: Params = {}) =>
  inside('Preferences', { ...params });
export const NavigateToAccountMenu = () => inside('AccountMenu');
export const NavigateToNotifications = () => inside('Notifications');
export const NavigateToGiveFeedBack = () => inside('GiveFeedback');
export const NavigateToIntroduceYourselfQuestions = () => inside('IntroduceYourselfQuestions');
export const NavigateToPersonalityQuestion = () => inside('PersonalityQuestion');
export const NavigateToChat = (userId = 0, getMessagePointer = '', getProfilePointer = '') =>
  inside('Chat', { userId, getMessagePointer, getProfilePointer });
export const NavigateToProfileEdit = (tab = 'about', openEditFieldName = '') =>
  inside('ProfileEdit', { tab, openEditFieldName });
export function NavigateToDetailedAction(content: Params = {}, action = 'none') {
  if (action !== 'none') inside('DetailedAction', { content, action });
}
export const NavigateToHappyBirthday = () => NavigateToDetailedAction({}, 'HappyBirthday');
export const NavigateToHelpPages = (screen: string, params: Params = {}) =>
  inside('HelpCenter', { screen, params });
export const NavigateToCharacterAnalysisPage = (fromWhere: string) =>
  inside('PersonalityReport', { screen: 'PersonalityReportSummary', params: { fromWhere } });
export const NavigateToCharacterAnalysisSharePage = () =>
  inside('PersonalityReport', { screen: 'PersonalityReportShare' });

// Member lists

const list =
  (route: string, defaultTab: string) =>
  (tab = defaultTab, page = 1, isRefresh = false) =>
    inside(route, { tab, page, isRefresh });

export const NavigateToMessages = list('Message', 'received');
export const NavigateToMatches = list('Match', 'matches');
export const NavigateToBlockedUsers = list('Blocked', 'blocked');
export const NavigateToNotInterestedUsers = list('NotInterested', 'notinterested');
export const NavigateToFavorites = list('Favorite', 'myFavorites');
export const NavigateToWinks = list('Wink', 'incomingWinks');
export const NavigateToVisits = list('Visits', 'byThem');
export const NavigateToSearch = list('Search', 'search');

const pagedLists: Record<string, { tabs: string[]; open: ReturnType<typeof list> }> = {
  Message: { tabs: ['received', 'sent', 'new', 'archieved'], open: NavigateToMessages },
  Match: { tabs: ['matches'], open: NavigateToMatches },
  Blocked: { tabs: ['blocked'], open: NavigateToBlockedUsers },
  NotInterested: { tabs: ['notinterested'], open: NavigateToNotInterestedUsers },
  Favorite: { tabs: ['myFavorites', 'favoriteBy'], open: NavigateToFavorites },
  Wink: { tabs: ['incomingWinks', 'sentWinks'], open: NavigateToWinks },
  Visits: { tabs: ['byThem', 'byMe'], open: NavigateToVisits },
  Search: { tabs: ['search'], open: NavigateToSearch },
};

/** Opens another page of a list; any other pair of route and tab does nothing. */
export function HandleNavigationForPagination(route = '', tab = '', page = 1) {
  const paged = Object.hasOwn(pagedLists, route) ? pagedLists[route] : undefined;
  if (paged?.tabs.includes(tab)) paged.open(tab, page, true);
}

// Profile pages

export const NavigateToProfileSubPages = (screen: string, params: Params = {}) =>
  inside('User', { screen, params });
/** Opens a member's profile; the service's own account has a page that tells how to reach it. */
export function NavigateToProfile(
  userId: number,
  getProfilePointer: string,
  forceRefresh = false,
  prefetchedData: unknown = null,
) {
  // Events may bring the id as a text.
  if (Number(userId) === serviceAccountId) {
    NavigateToProfileForApp(getProfilePointer);
    return;
  }
  NavigateToProfileSubPages('Detail', {
    userId,
    getProfilePointer,
    prefetchedData,
    ...(forceRefresh && { forceRefresh: GetRandomUUID() }),
  });
}
export const NavigateToProfilePreview = () =>
  NavigateToProfile(GetUserId(), GetUserPointers().profile);
export const NavigateToProfileForApp = (getProfilePointer = '') =>
  NavigateToProfileSubPages('AppProfile', {
    userId: serviceAccountId,
    getProfilePointer,
    prefetchedData: null,
  });

const harmonyPage = (screen: string) => (userId: number, getProfilePointer: string) =>
  NavigateToProfileSubPages(screen, { userId, getProfilePointer, prefetchedData: null });

export const NavigateToProfileHarmonyPage = harmonyPage('Harmony');
export const NavigateToProfileZodiacHarmonyPage = harmonyPage('ZodiacHarmony');
export const NavigateToProfileCharacterHarmonyPage = harmonyPage('CharacterHarmony');
export const NavigateToProfileLifeStylePage = harmonyPage('LifeStyleHarmony');
export const NavigateToProfileHobbyPage = harmonyPage('HobbyHarmony');

// Account pages

/** The account's main page lies below the others, wherever they are opened from: their way back leads there. */
export const NavigateToAccountSubPage = (screen: string, params: Params = {}) =>
  inside('Account', { screen, params, initial: screen === 'AccountMain' });
export const NavigateToAccount = () => NavigateToAccountSubPage('AccountMain');
export const NavigateToAccountChangeEmail = () => NavigateToAccountSubPage('AccountChangeEmail');
export const NavigateToAccountChangePassword = () =>
  NavigateToAccountSubPage('AccountChangePassword');
export const NavigateToAccountChangePhoneNumber = () =>
  NavigateToAccountSubPage('AccountChangePhoneNumber');
export const NavigateToAccountChangeUserName = () =>
  NavigateToAccountSubPage('AccountChangeUserName');
export const NavigateToAccountDeactivateOrDelete = (gdpr = 0) =>
  NavigateToAccountSubPage('AccountDelete', { gdpr });
export const NavigateToAccountInAppNotificationSettings = () =>
  NavigateToAccountSubPage('AccountInAppNotSettings');
export const NavigateToAccountLegalInfo = () => NavigateToAccountSubPage('AccountLegalInfo');
export const NavigateToAccountNotificationSettings = () =>
  NavigateToAccountSubPage('AccountNotifications');
export const NavigateToAccountRenewMatches = () => NavigateToAccountSubPage('AccountRenewMatches');
export const NavigateToAccountSocialMedia = (params: Params = {}) =>
  NavigateToAccountSubPage('AccountSocialMedia', params);
export const NavigateToAccountVisibilityChanger = () =>
  NavigateToAccountSubPage('AccountVisibility');
export function NavigateBackToAccountPageWithRefresh() {
  store.dispatch({ type: 'RefreshAccountMainNextTime' });
  NavigateBack();
}

// What screens tell the logged-in container

export const SetCurrentRouteIdentifier = (name = '', subName = '') =>
  store.dispatch({ type: 'SetCurrentRouteIdentifier', object: { name, subName } });
export const NavigationHeaderAndFooterStatusChange = (
  mode: HeaderAndTabMode = 'showBoth',
  keepInsets = true,
) => store.getState().functions.toggleHeaderAndTabParts?.(mode, keepInsets);
export const ForceCloseSideMenu = () => store.getState().functions.forceCloseSideMenu?.();
