/*
 * Holds the passing state of the running app: facts about the phone, the settings in force, the
 * developer log and the figures of the logged-in member. Most actions replace one field with their
 * payload and share the rest. SaveSession and ClearStorage mark the start and end of a login, and
 * the second lays a new memberState over the state while route, insets and network stay. The root
 * reducer in store.ts then rebuilds temporaryAppSettings, so a logout is complete only with both
 * reducers.
 */
import type { Reducer } from 'redux';
import type { CountsRecord, InventoryRecord } from '@/api/records';
import type { Action } from '../actions';
import {
  type AppSettings,
  DefaultGrowthBookAppSettings,
  DefaultTemporaryAppSettings,
  type GrowthBookAppSettings,
} from '../appSettings';

export type RouteIdentifier = { name: string; subName: string };
/** A request as the developer panel may show it: without secrets. */
export type DeveloperRequest = {
  /** With the query. */
  url: string;
  /** In small letters. */
  method: string;
  baseURL: string;
  headers: Record<string, string>;
  data?: string;
};
/** What came of a request, named by its "x-uuid"; also without secrets. */
export type DeveloperResponse = { uuid: string; status: 'success' | 'error'; response: unknown };

/** A link's navigation that waits for the first screen, or for a login when it leads into the app. */
export type WaitingAction = { needsLogin: boolean; run: () => void };

export type TemporaryAppState = {
  isRateUsPopUpOpen: boolean;
  currentRouteIdentifier: RouteIdentifier;
  isAppInitialized: boolean;
  safeAreaInsets: { top: number; bottom: number };
  isSessionExist: boolean;
  /**
   * Absent until a link has to wait. ClearStorage leaves it alone, so a link that waits for a
   * login is still there after the state was cleared.
   */
  initialURLWaitingAction?: WaitingAction;
  developerRequests: DeveloperRequest[];
  developerResponses: Record<string, DeveloperResponse>;
  active_ab_test: string;
  temporaryAppSettings: AppSettings;
  growthBookAppSettings: GrowthBookAppSettings;
  userInventory: InventoryRecord;
  userCurrentBoostStatus: { expiresAt: Date; isExtendedBoost: boolean };
  counts: Partial<CountsRecord>;
  networkStatus: { isConnected: boolean | null; connectionType: string | null };
};

/**
 * The fields that end with a membership session. It is a function because expiresAt has to be the
 * moment of the call, which means a boost that has already run out.
 */
const memberState = () => ({
  isRateUsPopUpOpen: false,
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

/**
 * Used at the start and at a logout, with new containers each time.
 */
const emptyLog = () => ({ developerRequests: [], developerResponses: {} });

/**
 * The two spreads let the start and the logout share one set of values. A new field that must not
 * outlive a member belongs in memberState, not here.
 */
const temporaryDefaults = (): TemporaryAppState => ({
  currentRouteIdentifier: { name: '', subName: '' },
  isAppInitialized: false,
  safeAreaInsets: { top: 0, bottom: 0 },
  isSessionExist: false,
  ...emptyLog(),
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
      // The order counts: memberState wins because it follows the old state. The last condition
      // reads the old state too, where isSessionExist is still true at a real logout; when it is
      // false, spreading it adds nothing.
      return {
        ...state,
        isSessionExist: false,
        ...memberState(),
        // The panel outlives a logout, and answers hold messages: the next one to open it finds none of them.
        // Without a member it holds the request by which the next one has just come in.
        ...(state.isSessionExist && emptyLog()),
      };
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
      // The whole object is replaced: after { count_unread_messages: 3 } the other seven counts
      // are missing, which is why the type is Partial.
      return { ...state, counts: action.object };
    default:
      return state;
  }
};
