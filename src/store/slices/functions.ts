/*
 * Lets mounted screens publish operations in the store so that code elsewhere can call them. A
 * publishing action finds its field through the publications table, and the reducer's default
 * branch stores the payload there, so a single operation needs no case of its own. Header loading,
 * which publishes two operations at once, and the list of names to call later have their own
 * cases. The payload types are derived from the same table, so an action and its field can't drift
 * apart.
 */
import type { Reducer } from 'redux';
import type { PushData } from '@/platform/services/pushMessages';
import type { Action } from '../actions';

export type Credentials = { email: string; password: string };
/** What a login may do with the screen that asked for it. */
export type LoginCaller = { setBusy: (busy: boolean) => void };
export type FacebookCredentials = {
  source: string;
  facebook_user_id: string;
  facebook_access_token: string;
};
export type HeaderAndTabMode = 'showBoth' | 'hideBoth' | 'hideTop' | 'hideBottom';
/** The id is unique within its list. */
export type GalleryPhoto = { id: number; url: string };
export type GalleryRequest = {
  type: 'regularImageGallery';
  imageList: GalleryPhoto[];
  /** The photo to show first, counted from 1; the first one when absent or 0. */
  currentImage?: number;
};

/**
 * Operations that mounted screens offer to code elsewhere. An entry keeps its last operation after its
 * screen has gone; callers test it, and call it once. No view selects from this record.
 */
export type Functions = {
  /**
   * Optional entries are absent until they are published, so callers must test them. The required
   * ones have harmless defaults and can be called from the start.
   */
  authLogin?: () => void;
  classicLogin?: (credentials: Credentials, caller: LoginCaller) => void;
  authLoginFacebook?: (credentials: FacebookCredentials, caller: LoginCaller) => void;
  loadMoreNewsFeed?: () => void;
  refreshNewsFeed?: (withSpinner?: boolean) => void;
  isNewsFeedEmpty: () => boolean;
  refreshHomeSearch: () => void;
  toggleSideMenu?: () => void;
  blockClickToggle: (blocked: boolean) => void;
  changeSideMenuEdgeHitWidth?: (width: number) => void;
  forceCloseSideMenu?: () => void;
  toggleHeaderAndTabParts?: (mode: HeaderAndTabMode, keepInsets?: boolean) => void;
  refreshCounts?: (force: boolean, counts?: { messages: number; notifications: number }) => void;
  refreshSession?: () => void;
  openFullScreenImageGallery?: (request: GalleryRequest) => void;
  homeScrollViewRef?: { scrollToOffset: (to: { offset: number; animated: boolean }) => void };
  addNewNotificationFromPushNotification?: (data: PushData, mode?: string) => void;
  finishRefreshingStateNewsFeed?: () => void;
  startRefreshingNewsFeedAndSpotlight?: () => void;
  checkBackendForPopUps?: () => void;
  profilePictureChangerShareUpdate?: () => void;
  shareUpdateFocus?: () => void;
  createFeedOverPopUp?: (popupName: string) => void;
  showHeaderLoading?: (loadingId: string) => void;
  hideHeaderLoading?: (loadingId: string) => void;
  getLocalNotificationSettings?: () => void;
  systemWideModalOpen: (modalName: string) => void;
  /**
   * Holds names, not functions, in the order they were added. A name added twice stands in it
   * twice.
   */
  functionsToCallAfterScreenVisible: string[];
};

/** Which action publishes which single operation. */
const publications = {
  FunctionsAuthLogin: 'authLogin',
  FunctionsClassicLogin: 'classicLogin',
  FunctionsAuthLoginFacebook: 'authLoginFacebook',
  FunctionsLoadMoreNewsFeed: 'loadMoreNewsFeed',
  FunctionsRefreshNewsFeed: 'refreshNewsFeed',
  FunctionsIsNewsFeedEmpty: 'isNewsFeedEmpty',
  FunctionsRefreshHomeSearch: 'refreshHomeSearch',
  FunctionsToggleSideMenu: 'toggleSideMenu',
  FunctionsBlockClickToggle: 'blockClickToggle',
  FunctionsChangeSideMenuEdgeHitWidth: 'changeSideMenuEdgeHitWidth',
  FunctionsForceCloseSideMenu: 'forceCloseSideMenu',
  FunctionsToggleHeaderAndTabParts: 'toggleHeaderAndTabParts',
  FunctionsRefreshCounts: 'refreshCounts',
  FunctionsRefreshSession: 'refreshSession',
  FunctionsFullScreenImageGalleryOpen: 'openFullScreenImageGallery',
  HomeScrollView: 'homeScrollViewRef',
  AddNewNotificationFromPushNotification: 'addNewNotificationFromPushNotification',
  FunctionsFinishRefreshingStateNewsFeed: 'finishRefreshingStateNewsFeed',
  FunctionsStartRefreshingNewsFeedAndSpotlight: 'startRefreshingNewsFeedAndSpotlight',
  CheckBackendForPopUps: 'checkBackendForPopUps',
  AddProfilePictureChangerShareUpdate: 'profilePictureChangerShareUpdate',
  FunctionsShareUpdateFocus: 'shareUpdateFocus',
  FunctionsCreateFeedOverPopUp: 'createFeedOverPopUp',
  SaveGetLocalNotificationSettingsFunction: 'getLocalNotificationSettings',
  AddSystemWideModalOpenFunction: 'systemWideModalOpen',
} as const satisfies Record<string, keyof Functions>;

type Publications = typeof publications;
/**
 * The payload of a publishing action has the type of the field it fills, without undefined:
 * FunctionsRefreshCounts must carry a refreshCounts function. An entry therefore can't be
 * withdrawn by publishing undefined.
 */
export type FunctionPayloads = {
  [Type in keyof Publications]: NonNullable<Functions[Publications[Type]]>;
} & {
  FunctionsHeaderLoading: {
    showLoading: NonNullable<Functions['showHeaderLoading']>;
    hideLoading: NonNullable<Functions['hideHeaderLoading']>;
  };
  AddToFunctionsToCallAfterScreenVisible: string;
  ClearFunctionsToCallAfterScreenVisible: undefined;
};

/**
 * isNewsFeedEmpty answers true until a real check is published, and the other three do nothing.
 */
const defaults = (): Functions => ({
  isNewsFeedEmpty: () => true,
  refreshHomeSearch: () => {},
  blockClickToggle: () => {},
  systemWideModalOpen: () => {},
  functionsToCallAfterScreenVisible: [],
});

/**
 * Only the table's own keys count, so an action type such as 'toString' is not taken for a
 * publication. The type guard is what lets the reducer index the table.
 */
const isPublication = (type: string): type is keyof Publications =>
  Object.hasOwn(publications, type);

export const functions: Reducer<Functions, Action> = (state = defaults(), action) => {
  switch (action.type) {
    case 'FunctionsHeaderLoading':
      // Both operations are stored in one step, so a reader can't find a new show beside an old
      // hide.
      return {
        ...state,
        showHeaderLoading: action.object.showLoading,
        hideHeaderLoading: action.object.hideLoading,
      };
    case 'AddToFunctionsToCallAfterScreenVisible':
      // The list is copied and not pushed to, so the earlier state stays as it was and a
      // comparison by identity shows the addition.
      return {
        ...state,
        functionsToCallAfterScreenVisible: [
          ...state.functionsToCallAfterScreenVisible,
          action.object,
        ],
      };
    case 'ClearFunctionsToCallAfterScreenVisible':
      return { ...state, functionsToCallAfterScreenVisible: [] };
    default:
      // For 'HomeScrollView' the table gives 'homeScrollViewRef', and the payload lands in that
      // field. Actions meant for other slices come through here too; they get the same state
      // object back, which tells Redux that nothing changed here.
      return isPublication(action.type)
        ? { ...state, [publications[action.type]]: action.object }
        : state;
  }
};
