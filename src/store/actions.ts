/*
 * Defines, as types only, which actions the store accepts. `Payloads` maps each action's name to
 * what it carries, and `Action` turns that map into a union told apart by `type`, so checking
 * `type` also settles the type of `object`. A new action begins with an entry in the map.
 */
import type {
  AccountAnswer,
  ConversationRow,
  CountsRecord,
  FeedItemFlat,
  InventoryRecord,
  SessionObject,
} from '@/api/records';
import type { AppSettings, GrowthBookAppSettings } from './appSettings';
import type { Persisted, PersistedCookie, PersistedRate } from './persistedRecords';
import type { ConnectionType } from './slices/connectionStatus';
import type { FunctionPayloads } from './slices/functions';
import type { SearchStore } from './slices/searchStore';
import type {
  DeveloperRequest,
  DeveloperResponse,
  RouteIdentifier,
  TemporaryAppState,
  WaitingAction,
} from './slices/temporaryAppState';

/** Pairs of a key and its value; a wrong pair does not compile. */
type Changes<Slice> = {
  /**
   * For a slice `{ a: boolean; b: string }` this gives a list of `{ key: 'a'; value: boolean }` or
   * `{ key: 'b'; value: string }`, so one list may mix keys. Without `-?`, an optional key would
   * let undefined in as an entry.
   */
  [Key in keyof Slice]-?: { key: Key; value: Slice[Key] };
}[keyof Slice][];

/**
 * Joined by intersection: a name that stood in both parts would have to satisfy both payload types
 * at once.
 */
type Payloads = FunctionPayloads & {
  SaveSession: SessionObject;
  /**
   * Only the literal `false` compiles here, and it can't be left out.
   */
  ClearStorage: false;

  SetSafeAreaInsets: TemporaryAppState['safeAreaInsets'];
  SetAppNetworkStatus: TemporaryAppState['networkStatus'];
  ChangeIsRateUsPopUpOpenStatus: boolean;
  SetCurrentRouteIdentifier: RouteIdentifier;
  AppIsInitialized: undefined;
  SetInitialURLWaitingAction: WaitingAction | undefined;
  ChangeDeveloperRequestList: DeveloperRequest[];
  ChangeDeveloperResponseList: Record<string, DeveloperResponse>;
  SET_AB_TEST: string;
  SET_TEMPORARY_APP_SETTINGS: AppSettings;
  SET_GROWTHBOOK_APP_SETTINGS: GrowthBookAppSettings;
  SET_USER_INVENTORY_STATUS: InventoryRecord;
  SET_USER_CURRENT_BOOST_STATUS: TemporaryAppState['userCurrentBoostStatus'];
  /**
   * One update may carry just some of the counts.
   */
  SET_USER_COUNTS: Partial<CountsRecord>;

  /**
   * Carries functions, which would be lost if the action were written out as JSON.
   */
  StoredChatOpened: {
    otherUserId: number;
    getMessagesFunction: () => void;
    triggerOtherUserIsTypingFunction: () => void;
  };
  /**
   * An object without entries, yet still required: `{ type: 'StoredChatClosed', object: {} }`.
   */
  StoredChatClosed: Record<string, never>;
  StoredInboxOpened: { function: () => void };
  StoredInboxOpenedPutMessages: {
    messagesArray: ConversationRow[];
    function: (changed: ConversationRow[]) => void;
  };

  AddToNewsFeedList: { feedList: FeedItemFlat[]; reservedFeed: FeedItemFlat[] };
  AddLastPositionOfNewsFeed: number;
  ClearNewsFeedStore: undefined;

  SaveLastSearch: SearchStore;
  ClearSearchStorage: undefined;
  ChangeSearchOrder: { newOrder: string };

  SetGetMeAccount: AccountAnswer | null;
  ChangeCurrentConnectionType: ConnectionType;
  ChangeScene: { currentScreenName: string; previousScreenName: string };
  RefreshAccountMainNextTime: undefined;
  RefreshAccountMainClear: undefined;
  ChangePermissionForIOSNotifications: boolean;
  AddDeepLink: unknown[];
  AddRegisterDeepLink: unknown;
  RemoveDeepLink: undefined;

  /**
   * As `unknown`, the value has to be narrowed before it can be used.
   */
  RehydratePersistedStore: unknown;
  ChangePersistedValue: Changes<Persisted>;
  RehydratePersistedRateStore: unknown;
  ChangePersistedRateValue: Changes<PersistedRate>;
  RehydratePersistedCookieStore: unknown;
  ChangePersistedCookieValue: Changes<PersistedCookie>;
};

/** Every change of the store: a type and, under `object`, its payload. */
export type Action = {
  /**
   * Where the payload admits undefined, `object` may be left out: `{ type: 'AppIsInitialized' }`
   * is complete. That also goes for `unknown` payloads such as `AddRegisterDeepLink`, but not for
   * `SetGetMeAccount`, whose null has to be passed.
   */
  [Type in keyof Payloads]: undefined extends Payloads[Type]
    ? { type: Type; object?: Payloads[Type] }
    : { type: Type; object: Payloads[Type] };
}[keyof Payloads];
