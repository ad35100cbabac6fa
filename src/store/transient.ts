/*
 * Gathers reducers for state that lives as long as the app runs, from the open chat and the news
 * feed to the connection and waiting links. Each looks after its own slice, starts from its
 * defaults when the state is undefined and returns the same object for an action it does not know,
 * so their order is of no account. Those that answer ClearStorage drop the member's data there;
 * the others keep theirs through a logout. Some slices hold functions, so the state cannot go
 * through JSON and come back whole.
 */
import type { Reducer } from 'redux';
import type { ConversationRow, CountsRecord, InventoryRecord } from '@/api/records';
import type { Action } from './actions';
import {
  type AppSettings,
  DefaultGrowthBookAppSettings,
  DefaultTemporaryAppSettings,
  type GrowthBookAppSettings,
} from './appSettings';

export type RouteIdentifier = { name: string; subName: string };
/** The developer panel's request log. */
export type DeveloperRequest = { id: string } & Record<string, unknown>;

/** A link's navigation that waits for the first screen, or for a login when it leads into the app. */
export type WaitingAction = { needsLogin: boolean; run: () => void };

/**
 * What memberState returns starts afresh at a logout, and isSessionExist turns false. The other
 * fields stay until an action of their own changes them.
 */
export type TemporaryAppState = {
  isRateUsPopUpOpen: boolean;
  currentRouteIdentifier: RouteIdentifier;
  isAppInitialized: boolean;
  safeAreaInsets: { top: number; bottom: number };
  isSessionExist: boolean;
  /**
   * Holds a function to run later, so it makes sense only within the running app.
   */
  initialURLWaitingAction?: WaitingAction;
  developerRequests: DeveloperRequest[];
  developerResponses: Record<string, unknown>;
  active_ab_test: string;
  temporaryAppSettings: AppSettings;
  growthBookAppSettings: GrowthBookAppSettings;
  userInventory: InventoryRecord;
  userCurrentBoostStatus: { expiresAt: Date; isExtendedBoost: boolean };
  counts: Partial<CountsRecord>;
  networkStatus: { isConnected: boolean | null; connectionType: string | null };
};

/**
 * Called anew for the start and for each ClearStorage, so that expiresAt is the present moment and
 * no boost is left running.
 */
const memberState = () => ({
  active_ab_test: '',
  userInventory: {
    remaining_superlikes: 0,
    remaining_boosts: 0,
    remaining_boost_seconds: 0,
    is_extended_boost: false,
  },
  userCurrentBoostStatus: { expiresAt: new Date(), isExtendedBoost: false },
  counts: {
    count_unread_messages: 0,
    count_all_unseen_matches: 0,
    count_new_profile_visitors: 0,
    count_notseen_favoredby: 0,
    count_unseen_winks: 0,
    count_unseen_notifications: 0,
    count_unseen_swipe_likes: 0,
    count_swipe_candidates: 0,
  },
});

const temporaryDefaults = (): TemporaryAppState => ({
  isRateUsPopUpOpen: false,
  currentRouteIdentifier: { name: '', subName: '' },
  isAppInitialized: false,
  safeAreaInsets: { top: 0, bottom: 0 },
  isSessionExist: false,
  developerRequests: [],
  developerResponses: {},
  temporaryAppSettings: DefaultTemporaryAppSettings,
  growthBookAppSettings: DefaultGrowthBookAppSettings,
  networkStatus: { isConnected: null, connectionType: null },
  ...memberState(),
});

export const temporaryAppState: Reducer<TemporaryAppState, Action> = (
  state = temporaryDefaults(),
  action,
) => {
  switch (action.type) {
    case 'SetSafeAreaInsets':
      return { ...state, safeAreaInsets: action.object };
    case 'SetAppNetworkStatus':
      return { ...state, networkStatus: action.object };
    case 'ChangeIsRateUsPopUpOpenStatus':
      return { ...state, isRateUsPopUpOpen: action.object };
    case 'SetCurrentRouteIdentifier':
      return { ...state, currentRouteIdentifier: action.object };
    case 'AppIsInitialized':
      return { ...state, isAppInitialized: true };
    case 'SaveSession':
      return { ...state, isSessionExist: true };
    case 'ClearStorage':
      // memberState has to follow the old state, or the last member's values would win. Insets,
      // route and network describe the phone and stay.
      return { ...state, isSessionExist: false, ...memberState() };
    case 'SetInitialURLWaitingAction':
      return { ...state, initialURLWaitingAction: action.object };
    case 'ChangeDeveloperRequestList':
      return { ...state, developerRequests: action.object };
    case 'ChangeDeveloperResponseList':
      return { ...state, developerResponses: action.object };
    case 'SET_AB_TEST':
      return { ...state, active_ab_test: action.object };
    case 'SET_TEMPORARY_APP_SETTINGS':
      return { ...state, temporaryAppSettings: action.object };
    case 'SET_GROWTHBOOK_APP_SETTINGS':
      return { ...state, growthBookAppSettings: action.object };
    case 'SET_USER_INVENTORY_STATUS':
      return { ...state, userInventory: action.object };
    case 'SET_USER_CURRENT_BOOST_STATUS':
      return { ...state, userCurrentBoostStatus: action.object };
    case 'SET_USER_COUNTS':
      // Replaces all counts at once; one that the payload lacks is missing afterwards, not zero.
      return { ...state, counts: action.object };
    default:
      return state;
  }
};

/** The inbox's present list and the operation that takes a changed copy of it. */
export type InboxMessages = {
  /**
   * Missing until an inbox has handed over its list. It comes in the same action as the function
   * below, so the two belong together.
   */
  array?: ConversationRow[];
  /**
   * Turns true with the first list and stays so when a chat or the inbox opens or closes;
   * ClearStorage sets it back.
   */
  isActivePageInbox: boolean;
  function?: (changed: ConversationRow[]) => void;
};
/**
 * Which of chat and inbox is open, with the functions through which other code can reach the open
 * screen. The functions are optional because they exist only while their screen has registered
 * them.
 */
export type ChatStore = {
  isChatOpen: boolean;
  isInboxOpen: boolean;
  /**
   * 0 while no chat is open.
   */
  otherUserId: number;
  getMessagesFunction?: () => void;
  triggerOtherUserIsTypingFunction?: () => void;
  refreshInboxFunction?: () => void;
  messages: InboxMessages;
};
/**
 * One shared object, which the reducer copies and does not change, so it can serve as the cleared
 * state again and again.
 */
const chatDefaults: ChatStore = {
  isChatOpen: false,
  isInboxOpen: false,
  otherUserId: 0,
  messages: { isActivePageInbox: false },
};

export const chatStore: Reducer<ChatStore, Action> = (state = chatDefaults, action) => {
  // Taken out first because three of the cases reset everything except the messages.
  const { messages } = state;
  switch (action.type) {
    case 'StoredChatOpened':
      // Starting from the defaults drops the functions of the chat before. The payload comes last
      // and brings the new ones; what it leaves out stays unset instead of pointing at the former
      // chat.
      return { ...chatDefaults, isChatOpen: true, messages, ...action.object };
    case 'StoredChatClosed':
      // Closing also forgets the other user and the inbox's refresh function, so nothing can call
      // into a screen that has gone.
      return { ...chatDefaults, messages };
    case 'StoredInboxOpened':
      // Opening the inbox counts as leaving the chat: isChatOpen is false and otherUserId 0 again,
      // while the list from an earlier visit stays.
      return {
        ...chatDefaults,
        isInboxOpen: true,
        messages,
        refreshInboxFunction: action.object.function,
      };
    case 'StoredInboxOpenedPutMessages':
      // Built on the present state, unlike the other cases, because a new list does not change
      // which screen is open.
      return {
        ...state,
        messages: {
          array: action.object.messagesArray,
          isActivePageInbox: true,
          function: action.object.function,
        },
      };
    case 'ClearStorage':
      // Here the messages go as well, since they belong to the member who leaves.
      return chatDefaults;
    default:
      return state;
  }
};

/**
 * False stands for a value not yet given, so an empty feed and an id of 0 remain values of their
 * own.
 */
export type NewsFeedStore = {
  newsFeedList: unknown[] | false;
  reservedFeed: unknown[] | false;
  topRowItemNewsFeedId: number | false;
};
const newsFeedDefaults: NewsFeedStore = {
  newsFeedList: false,
  reservedFeed: false,
  topRowItemNewsFeedId: false,
};

export const newsFeed: Reducer<NewsFeedStore, Action> = (state = newsFeedDefaults, action) => {
  switch (action.type) {
    case 'AddToNewsFeedList':
      // Both lists are replaced, not added to, so the caller passes the complete feed. The
      // remembered position stays.
      return {
        ...state,
        newsFeedList: action.object.feedList,
        reservedFeed: action.object.reservedFeed,
      };
    case 'AddLastPositionOfNewsFeed':
      return { ...state, topRowItemNewsFeedId: action.object };
    case 'ClearNewsFeedStore':
    case 'ClearStorage':
      return newsFeedDefaults;
    default:
      return state;
  }
};

export type SearchParameters = { order_by_string?: string } & Record<string, unknown>;
/**
 * Both fields are false until a search is saved, and ClearSearchStorage makes them so again
 * without a logout.
 */
export type SearchStore = {
  lastSearchType: 'search' | 'search/name' | 'search/word' | false;
  lastSearchParameters: SearchParameters | false;
};
const searchDefaults: SearchStore = { lastSearchType: false, lastSearchParameters: false };

export const searchStore: Reducer<SearchStore, Action> = (state = searchDefaults, action) => {
  switch (action.type) {
    case 'SaveLastSearch':
      // The payload becomes the whole slice, so it has to bring both the type and the parameters.
      return action.object;
    case 'ClearSearchStorage':
    case 'ClearStorage':
      return searchDefaults;
    case 'ChangeSearchOrder':
      // With no saved search the state stays the same object, so views are not told of a change.
      // Otherwise the parameters are copied before order_by_string is set, and the saved type is
      // kept.
      return state.lastSearchParameters === false
        ? state
        : {
            ...state,
            lastSearchParameters: {
              ...state.lastSearchParameters,
              order_by_string: action.object.newOrder,
            },
          };
    default:
      return state;
  }
};

/** Action types of the last account-settings answer. */
export const EOfflineAPIActions = { SetGetMeAccount: 'SetGetMeAccount' } as const;
/**
 * The answer is unknown to the type system, so a reader has to check its shape. It is missing
 * until the first answer and after a logout.
 */
export type OfflineAPI = { getMeAccount?: unknown };
const offlineDefaults: OfflineAPI = {};

export const offlineAPI: Reducer<OfflineAPI, Action> = (state = offlineDefaults, action) => {
  switch (action.type) {
    case 'SetGetMeAccount':
      return { ...state, getMeAccount: action.object };
    case 'ClearStorage':
      return offlineDefaults;
    default:
      return state;
  }
};

export type ConnectionType = 'notSetYet' | 'WiFi' | 'Mobile' | 'Other';
/**
 * The connection is the phone's, not the member's, so ClearStorage has no effect here and
 * 'notSetYet' does not come back.
 */
export const connectionStatus: Reducer<{ currentConnectionType: ConnectionType }, Action> = (
  state = { currentConnectionType: 'notSetYet' },
  action,
) =>
  action.type === 'ChangeCurrentConnectionType' ? { currentConnectionType: action.object } : state;

export type NavigationStore = {
  currentScreenName: string | false;
  previousScreenName: string | false;
  refreshAccountMain: boolean;
};
/**
 * Screen names are false until the first ChangeScene.
 */
export const navigationStore: Reducer<NavigationStore, Action> = (
  state = { currentScreenName: false, previousScreenName: false, refreshAccountMain: false },
  action,
) => {
  switch (action.type) {
    case 'ChangeScene':
      // Fields that the payload leaves out keep their value, so a scene change need not touch
      // refreshAccountMain.
      return { ...state, ...action.object };
    case 'RefreshAccountMainNextTime':
      // A request that waits: it stays true until RefreshAccountMainClear, however often it is
      // made.
      return { ...state, refreshAccountMain: true };
    case 'RefreshAccountMainClear':
      return { ...state, refreshAccountMain: false };
    default:
      return state;
  }
};

/**
 * Counts as granted until an action says otherwise, and a logout does not change it.
 */
export const notificationStore: Reducer<{ iOSNotificationPermission: boolean }, Action> = (
  state = { iOSNotificationPermission: true },
  action,
) =>
  action.type === 'ChangePermissionForIOSNotifications'
    ? { iOSNotificationPermission: action.object }
    : state;

export type DeepLinkStore = { registerDeepLink: unknown; deepLinks: unknown[] };
export const deepLink: Reducer<DeepLinkStore, Action> = (
  state = { registerDeepLink: false, deepLinks: [] },
  action,
) => {
  switch (action.type) {
    case 'AddDeepLink':
      // The payload is the complete list; links already held are lost unless the caller includes
      // them.
      return { ...state, deepLinks: action.object };
    case 'AddRegisterDeepLink':
      return { ...state, registerDeepLink: action.object };
    case 'RemoveDeepLink':
      return { registerDeepLink: [], deepLinks: [] };
    default:
      return state;
  }
};
