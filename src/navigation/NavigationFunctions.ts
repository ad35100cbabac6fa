/*
 * Turns a request for a screen into one call of a navigation primitive, which either opens above
 * the history or resets it. Screens of a nested stack are wrapped on the way: a profile page
 * becomes a `User` route inside `App`, so callers name only the innermost screen. Several
 * functions that put up a first screen also look after start-up state kept elsewhere, namely the
 * link that was kept waiting and the `AppIsInitialized` flag. They ask for the screen first, so
 * that a kept link finds something to open above.
 */
import { loginIsCompleted } from '@/analytics/milestones';
import { serviceAccountId } from '@/api/serviceAccount';
import { GetRandomUUID } from '@/platform/device/random';
import { GetUserId, GetUserPointers, IsUserHasSession } from '@/store/session';
import type { HeaderAndTabMode } from '@/store/slices/functions';
import { store } from '@/store/store';
import { isLoggedInAreaOpen } from './openRoutes';
import { NavigateBack, NavigateTo, NavigateWithReset } from './primitives';
import type {
  AccountRoutes,
  FeatureRoutes,
  HarmonyRoutes,
  HelpRoutes,
  ListRoutes,
  ParamsFor,
  ProfileRoutes,
  RegistrationRoutes,
  RouteName,
} from './routes';
import { ExecuteAndClearInitialURLWaitingAction } from './waitingAction';

export { NavigateBack, NavigateTo, NavigateWithReset };

/**
 * Opens a screen of the stack that a route holds. That the parameters are that very screen's is checked where this
 * is called: inside, the compiler can't follow it.
 */
type OpenOneOf<Screens> = <Screen extends keyof Screens & RouteName>(
  screen: Screen,
  params?: ParamsFor<Screen>,
) => void;

/**
 * Hands back the function without calling it, so the route and its parameters follow in a second
 * pair of brackets: `go(true)('Landing', …)` resets, `go(false)('Landing', …)` opens.
 */
const go = (reset: boolean): typeof NavigateWithReset => (reset ? NavigateWithReset : NavigateTo);
/**
 * The link handler reads the flag that this sets: until then, even a link that needs no login is
 * kept instead of followed.
 */
const markInitialized = () => store.dispatch({ type: 'AppIsInitialized' });

// Before the login

export const NavigateToAppInit = () => NavigateTo('AuthLoading');
/**
 * Only a reset makes this a first screen, so only then is the start-up declared over; opening it
 * above another screen leaves the flag alone.
 */
export function NavigateToLanding(reset = false) {
  go(reset)('Landing', { params: {} });
  if (reset) markInitialized();
}
/**
 * `preFillInput` is left out of the parameters altogether while it has its default, so the screen
 * sees a missing key and not a blank value.
 */
export const NavigateToLogin = (reset = false, isInputTypeMail = false, preFillInput = '') =>
  go(reset)('Login', { isInputTypeMail, ...(preFillInput === '' ? {} : { preFillInput }) });
/**
 * The first screen for somebody without a session: a device that has been logged in before gets
 * the login, any other the landing page. Both are resets.
 */
export function NavigateToLandingOrLogin() {
  if (store.getState().persisted.loggedInBefore) NavigateToLogin(true);
  else NavigateToLanding(true);
  // Must follow the reset above, so that the page of a kept link opens on the new first screen and
  // is not replaced by it.
  ExecuteAndClearInitialURLWaitingAction();
  // `NavigateToLanding(true)` has dispatched this already; the login path depends on this call.
  markInitialized();
}
export const NavigateToForgotPassword = () => NavigateTo('ForgetPassword');
/**
 * Does nothing for a member who is logged in: a user id above 0 means there is a session, and the
 * code is then dropped.
 */
export function NavigateToResetPassword(code: string) {
  if (GetUserId() <= 0) NavigateTo('ResetPassword', { code });
}
export const NavigateToDeletedUserSuccessPage = (reset = false) =>
  go(reset)('DeletedUserSuccessPage');
export const NavigateToUpdateRequired = (params: ParamsFor<'UpdateRequired'> = {}) =>
  NavigateTo('UpdateRequired', params);

// Registration

export const NavigateToRegisterSubPages: OpenOneOf<RegistrationRoutes> = (screen, params = {}) =>
  NavigateTo('Register', { screen, params } as ParamsFor<'Register'>);
/**
 * Counts as a first screen too, so the flag is set here, but a kept link is left waiting: the
 * questions are not interrupted by it.
 */
export function NavigateToRegistration(returnedRegistar = false) {
  NavigateToRegisterSubPages('RegistrationQuestions', { returnedRegistar });
  markInitialized();
}
export const NavigateToRegistrationStarter = (
  gender = 'man',
  mailOrPhone = '',
  commingFrom = 'standard_registratgion',
) => NavigateToRegisterSubPages('RegistrationStarter', { gender, mailOrPhone, commingFrom });
/**
 * `destination` has the last word over `extra`: with 'homeShare', `isHomeShare` is true even if
 * `extra` says false. An unknown destination adds nothing, because spreading `false` into an
 * object has no effect, and the flags stay as `extra` or the defaults set them.
 */
export function NavigateToPhotoUpload(destination = '', extra: ParamsFor<'PhotoUpload'> = {}) {
  const params: ParamsFor<'PhotoUpload'> = {
    isRegistration: false,
    isProfileEdit: false,
    isHomeShare: false,
    returnBackPrams: false,
    ...extra,
  };
  // Registration has a route of its own outside the logged-in area, so it returns before the
  // general one is opened.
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

export function NavigateAfterLogin(params: ParamsFor<'Home'> = {}) {
  // The setting picks the first screen, and both ways reset the history. `params` are meant for
  // Home and don't reach Swipe.
  if (store.getState().temporaryAppState.temporaryAppSettings.isHomePageSwipe) {
    NavigateToSwipe({}, true);
  } else {
    NavigateToHome([], params, true);
  }
  // `NavigateToSwipe` does neither of these two steps, so they are needed here. After Home both
  // have been done already, and the kept link has been cleared, so it is not followed twice.
  ExecuteAndClearInitialURLWaitingAction();
  markInitialized();
}
/**
 * The way in for a session that is still there: it goes to Home whatever the swipe setting says,
 * and reports the login as automatic. The kept link comes last, above the area that has just been
 * opened.
 */
export function NavigateForLoggedInUser() {
  NavigateWithReset('App', { screen: 'Home', params: {} });
  loginIsCompleted({ autoLogin: true, userId: GetUserId() });
  ExecuteAndClearInitialURLWaitingAction();
}

// The logged-in area

const inside = <Screen extends keyof FeatureRoutes>(
  screen: Screen,
  params: ParamsFor<Screen> = {},
  reset = false,
) => go(reset)('App', { screen, params } as ParamsFor<'App'>);

export function NavigateToHome(
  extraFunctions: string[] = [],
  params: ParamsFor<'Home'> = {},
  reset = false,
) {
  const { temporaryAppState, functions } = store.getState();
  // Asking for Home while on Home scrolls its list back to the top. The name compared here is the
  // one that screens report through `SetCurrentRouteIdentifier`.
  if (!reset && temporaryAppState.currentRouteIdentifier.name === 'Home') {
    try {
      functions.homeScrollViewRef?.scrollToOffset({ offset: 0, animated: true });
    } catch {
      // A list that has gone can't scroll; Home opens all the same.
    }
  }
  // The end of a registration opens the area with this alone.
  const isEntry = reset || (IsUserHasSession() && !isLoggedInAreaOpen());
  // `isEntry` is settled before this line, since afterwards the area counts as open. With a
  // session and only `Register` in the history it is true and the history is reset; with `App`
  // already there it is false and Home is just opened. Without a session only an explicit `reset`
  // makes it true. `params` are spread last, so an `extraFunctions` in them replaces the argument.
  inside('Home', { extraFunctions, ...params }, isEntry);
  if (isEntry) ExecuteAndClearInitialURLWaitingAction();
  markInitialized();
}
export const NavigateToSwipe = (params: ParamsFor<'Swipe'> = {}, reset = false) =>
  inside('Swipe', { ...params }, reset);
export const NavigateToSwipeMatches = (params: ParamsFor<'SwipeMatches'> = {}) =>
  inside('SwipeMatches', { ...params });
export const NavigateToSwipeMatchesMutual = (params: ParamsFor<'SwipeMatchesMutual'> = {}) =>
  inside('SwipeMatchesMutual', { ...params });
export const NavigateToPreferencesPage = (params: ParamsFor<'Preferences'> = {}) =>
  inside('Preferences', { ...params });
export const NavigateToAccountMenu = () => inside('AccountMenu');
export const NavigateToNotifications = () => inside('Notifications');
export const NavigateToGiveFeedBack = () => inside('GiveFeedback');
export const NavigateToChat = (userId = 0, getMessagePointer = '', getProfilePointer = '') =>
  inside('Chat', { userId, getMessagePointer, getProfilePointer });
export const NavigateToProfileEdit = (tab = 'about', openEditFieldName = '') =>
  inside('ProfileEdit', { tab, openEditFieldName });
/**
 * The default action 'none' opens nothing, so a caller may pass on an action that turned out to be
 * absent.
 */
export function NavigateToDetailedAction(
  content: ParamsFor<'DetailedAction'>['content'] = {},
  action = 'none',
) {
  if (action !== 'none') inside('DetailedAction', { content, action });
}
export const NavigateToHappyBirthday = () => NavigateToDetailedAction({}, 'HappyBirthday');
export const NavigateToHelpPages: OpenOneOf<HelpRoutes> = (screen, params = {}) =>
  inside('HelpCenter', { screen, params } as ParamsFor<'HelpCenter'>);
export const NavigateToCharacterAnalysisPage = (fromWhere: string) =>
  inside('PersonalityReport', { screen: 'PersonalityReportSummary', params: { fromWhere } });
export const NavigateToCharacterAnalysisSharePage = () =>
  inside('PersonalityReport', { screen: 'PersonalityReportShare' });

// Member lists

const list =
  (route: keyof ListRoutes, defaultTab: string) =>
  (tab = defaultTab, page = 1, isRefresh = false) =>
    inside(route, { tab, page, isRefresh });

/**
 * Each of these has its route and first tab bound by `list`. `NavigateToMessages()` opens
 * `Message` with tab 'received', page 1; `NavigateToMessages('sent', 2)` changes only tab and
 * page. Pages count from 1.
 */
export const NavigateToMessages = list('Message', 'received');
export const NavigateToMatches = list('Match', 'matches');
export const NavigateToBlockedUsers = list('Blocked', 'blocked');
export const NavigateToNotInterestedUsers = list('NotInterested', 'notinterested');
export const NavigateToFavorites = list('Favorite', 'myFavorites');
export const NavigateToWinks = list('Wink', 'incomingWinks');
export const NavigateToVisits = list('Visits', 'byThem');
export const NavigateToSearch = list('Search', 'search');

/**
 * The tabs that may be paged through, by route. The `Record` type makes the compiler ask for an
 * entry when a list route is added.
 */
const pagedLists: Record<keyof ListRoutes, { tabs: string[]; open: ReturnType<typeof list> }> = {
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
  // Looks at own keys only: a route such as 'toString' would otherwise find a method that every
  // object inherits, and reading its tabs would throw.
  const paged = Object.hasOwn(pagedLists, route)
    ? pagedLists[route as keyof ListRoutes]
    : undefined;
  // ('Message', 'sent', 3) opens page 3 of the sent messages with `isRefresh` true; ('Match',
  // 'sent') fails the tab check and does nothing.
  if (paged?.tabs.includes(tab)) paged.open(tab, page, true);
}

// Profile pages

export const NavigateToProfileSubPages: OpenOneOf<ProfileRoutes> = (screen, params = {}) =>
  inside('User', { screen, params } as ParamsFor<'User'>);
/** Opens a member's profile; the service's own account has a page that tells how to reach it. */
export function NavigateToProfile(
  userId: number,
  getProfilePointer: string,
  forceRefresh = false,
  prefetchedData: ParamsFor<'Detail'>['prefetchedData'] = null,
) {
  // Events may bring the id as a text.
  if (Number(userId) === serviceAccountId) {
    // Only the pointer goes along: a forced refresh and prefetched data have no place on this
    // page.
    NavigateToProfileForApp(getProfilePointer);
    return;
  }
  // A forced refresh is sent as a fresh random id, because a plain `true` would look unchanged the
  // second time. Without it the key is absent.
  NavigateToProfileSubPages('Detail', {
    userId,
    getProfilePointer,
    prefetchedData,
    ...(forceRefresh && { forceRefresh: GetRandomUUID() }),
  });
}
/**
 * Shows members their own profile by the same road as anybody else's, with id and pointer read
 * from the session at the moment of the call.
 */
export const NavigateToProfilePreview = () =>
  NavigateToProfile(GetUserId(), GetUserPointers().profile);
export const NavigateToProfileForApp = (getProfilePointer = '') =>
  NavigateToProfileSubPages('AppProfile', {
    userId: serviceAccountId,
    getProfilePointer,
    prefetchedData: null,
  });

/**
 * The harmony pages take the same three parameters, so only the screen name differs;
 * `prefetchedData` is always null here.
 */
const harmonyPage = (screen: keyof HarmonyRoutes) => (userId: number, getProfilePointer: string) =>
  NavigateToProfileSubPages(screen, { userId, getProfilePointer, prefetchedData: null });

export const NavigateToProfileHarmonyPage = harmonyPage('Harmony');
export const NavigateToProfileZodiacHarmonyPage = harmonyPage('ZodiacHarmony');
export const NavigateToProfileCharacterHarmonyPage = harmonyPage('CharacterHarmony');
export const NavigateToProfileLifeStylePage = harmonyPage('LifeStyleHarmony');
export const NavigateToProfileHobbyPage = harmonyPage('HobbyHarmony');

// Account pages

/** The account's main page lies below the others, wherever they are opened from: their way back leads there. */
export const NavigateToAccountSubPage: OpenOneOf<AccountRoutes> = (screen, params = {}) =>
  inside('Account', { screen, params, initial: screen === 'AccountMain' } as ParamsFor<'Account'>);
/**
 * The one account screen opened with `initial` true; `AccountDelete`, for example, gets false,
 * which makes the navigator put the main page beneath it.
 */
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
export const NavigateToAccountLegalInfo = () => NavigateToAccountSubPage('AccountLegalInfo');
export const NavigateToAccountNotificationSettings = () =>
  NavigateToAccountSubPage('AccountNotifications');
export const NavigateToAccountSocialMedia = (params: ParamsFor<'AccountSocialMedia'> = {}) =>
  NavigateToAccountSubPage('AccountSocialMedia', params);
/**
 * The order matters: the wish for a refresh has to be in the store before the account page comes
 * back to the front.
 */
export function NavigateBackToAccountPageWithRefresh() {
  store.dispatch({ type: 'RefreshAccountMainNextTime' });
  NavigateBack();
}

// No stack has the routes that these name, and nobody calls them

export const NavigateToSignUp = (isInputTypeMail = false) =>
  NavigateTo('OuterPages', { screen: 'SignUp', params: { isInputTypeMail } });
export const NavigateToIntroduceYourselfQuestions = () => inside('IntroduceYourselfQuestions');
export const NavigateToPersonalityQuestion = () => inside('PersonalityQuestion');
export const NavigateToAccountInAppNotificationSettings = () =>
  NavigateToAccountSubPage('AccountInAppNotSettings');
export const NavigateToAccountRenewMatches = () => NavigateToAccountSubPage('AccountRenewMatches');
export const NavigateToAccountVisibilityChanger = () =>
  NavigateToAccountSubPage('AccountVisibility');

// What screens tell the logged-in container

export const SetCurrentRouteIdentifier = (name = '', subName = '') =>
  store.dispatch({ type: 'SetCurrentRouteIdentifier', object: { name, subName } });
/**
 * The container puts its function into the store; as long as it has not, the call does nothing and
 * returns undefined.
 */
export const NavigationHeaderAndFooterStatusChange = (
  mode: HeaderAndTabMode = 'showBoth',
  keepInsets = true,
) => store.getState().functions.toggleHeaderAndTabParts?.(mode, keepInsets);
export const ForceCloseSideMenu = () => store.getState().functions.forceCloseSideMenu?.();
