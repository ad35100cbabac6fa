import { readJson } from '@/platform/readJson';
import { notifyBugsnagAboutError } from '@/platform/services/crashReports';
import { secureStorage } from '@/platform/storage/secureStorage';
import { storage } from '@/platform/storage/storage';
import { type State, store } from './store';
import { isRecord } from './storedRecord';

const jwtKey = 'jwt';

const slices = [
  {
    name: 'persisted',
    storageKey: 'persistedReduxState',
    restore: 'RehydratePersistedStore',
    failure: 'persistedStoreDiskWrite',
  },
  {
    name: 'persistedCookie',
    storageKey: 'persistedCookieReduxState',
    restore: 'RehydratePersistedCookieStore',
    failure: 'persistedCookieStoreDiskWrite',
  },
  {
    name: 'persistedRate',
    storageKey: 'persistedRateReduxState',
    restore: 'RehydratePersistedRateStore',
    failure: 'persistedRateStoreDiskWrite',
  },
] as const;

/** What goes to the device's ordinary storage: the whole slice, without the secret. */
const storedText = (slice: object) =>
  JSON.stringify(slice, (key, value: unknown) => (key === 'jwt' ? undefined : value));

/** Writes one after another, so that the last one holds the present record. */
let writes: Promise<void> = Promise.resolve();
function write(identifier: string, record: object, run: () => Promise<void>) {
  writes = writes.then(run).catch((error: unknown) => {
    const fields = Object.keys(record);
    notifyBugsnagAboutError(error, identifier, { errorObject: error, fields });
  });
}
/** Resolves once everything handed over so far is written or has failed. */
export const whenWritten = () => writes;

function writeChanges(previous: State, next: State) {
  for (const { name, storageKey, failure } of slices) {
    if (previous[name] === next[name] || !next[name].rehydrateComplete) continue;
    const text = storedText(next[name]);
    write(failure, next[name], () => storage.set(storageKey, text));
  }
  const { jwt, rehydrateComplete } = next.persisted;
  if (rehydrateComplete && jwt !== previous.persisted.jwt) {
    write('persistedStoreDiskWrite', { jwt }, () =>
      // One that can't be removed is emptied: it would let the next start in.
      jwt === ''
        ? secureStorage.remove(jwtKey).catch(() => secureStorage.set(jwtKey, ''))
        : secureStorage.set(jwtKey, jwt),
    );
  }
}

async function readRecord(storageKey: string): Promise<Record<string, unknown>> {
  const record = readJson(await storage.get(storageKey).catch(() => null));
  return isRecord(record) ? record : {};
}

let restoring: Promise<void> | undefined;

/** Nothing was ever written here. A storage that can't be read is no sign of that. */
const isFreshInstall = () =>
  storage.get(slices[0].storageKey).then(
    (text) => text === null,
    () => false,
  );

async function restore() {
  if (await isFreshInstall()) await secureStorage.forgetEarlierInstall().catch(() => {});
  const records: Record<string, unknown>[] = [];
  for (const { storageKey } of slices) records.push(await readRecord(storageKey));
  const jwt = await secureStorage.get(jwtKey).catch(() => null);
  let previous = store.getState();
  store.subscribe(() => {
    const next = store.getState();
    const before = previous;
    previous = next;
    writeChanges(before, next);
  });
  slices.forEach(({ restore: type }, index) => {
    const record = records[index];
    store.dispatch({
      type,
      object: type === 'RehydratePersistedStore' && jwt ? { ...record, jwt } : record,
    });
  });
}

/** Reads the persisted slices back, once in a run, and from then on writes every change of them. */
export function restorePersistedSlices(): Promise<void> {
  restoring ??= restore();
  return restoring;
}

/** Resolves once the persisted record is restored; whoever may run earlier waits for it before writing. */
export function whenRestored(): Promise<void> {
  if (store.getState().persisted.rehydrateComplete) return Promise.resolve();
  return new Promise((resolve) => {
    const stop = store.subscribe(() => {
      if (!store.getState().persisted.rehydrateComplete) return;
      stop();
      resolve();
    });
  });
}
