import { useSelector } from 'react-redux';
import { combineReducers, legacy_createStore, type Reducer } from 'redux';
import type { Action } from './actions';
import { DefaultTemporaryAppSettings } from './appSettings';
import { chatStore } from './slices/chatStore';
import { connectionStatus } from './slices/connectionStatus';
import { deepLink } from './slices/deepLink';
import { functions } from './slices/functions';
import { navigationStore } from './slices/navigationStore';
import { newsFeed } from './slices/newsFeed';
import { notificationStore } from './slices/notificationStore';
import { offlineAPI } from './slices/offlineAPI';
import { persisted } from './slices/persisted';
import { persistedCookie } from './slices/persistedCookie';
import { persistedRate } from './slices/persistedRate';
import { searchStore } from './slices/searchStore';
import { session } from './slices/session';
import { temporaryAppState } from './slices/temporaryAppState';

const slices = combineReducers({
  session,
  functions,
  chatStore,
  searchStore,
  notificationStore,
  deepLink,
  connectionStatus,
  navigationStore,
  newsFeed,
  temporaryAppState,
  persisted,
  persistedRate,
  persistedCookie,
  offlineAPI,
});
type Slices = ReturnType<typeof slices>;

type ReadOnly<Value> = Value extends Date | ((...given: never[]) => unknown)
  ? Value
  : Value extends object
    ? { readonly [Key in keyof Value]: ReadOnly<Value[Key]> }
    : Value;
/** What the store holds. Only a reducer makes new records of it; nobody changes one in place. */
export type State = ReadOnly<Slices>;

/** The next member starts from the switches of this phone, not from the last member's A/B test. */
const root: Reducer<Slices, Action> = (state, action) => {
  const next = slices(state, action);
  if (action.type !== 'ClearStorage') return next;
  return {
    ...next,
    temporaryAppState: {
      ...next.temporaryAppState,
      temporaryAppSettings: {
        ...DefaultTemporaryAppSettings,
        ...next.temporaryAppState.growthBookAppSettings,
        ...next.persisted.developerSettingsOverrideAppSettings,
      },
    },
  };
};

const created = legacy_createStore(root);

/** The single store. Read it when you need a value; keep no record of it. */
export const store: Pick<typeof created, 'subscribe'> & {
  getState: () => State;
  dispatch: (action: Action) => void;
} = created;
/** The same store for the provider of the views. */
export const providedStore = created;

export const getStoreState = (): State => store.getState();

/** The state has changed when this returns; the result is there to chain on. */
export async function dispatchWithPromise(action: Action): Promise<true> {
  store.dispatch(action);
  return true;
}

/** Binds a view to one value of the store. */
export const useStore = useSelector.withTypes<State>();
