import { AppState } from 'react-native';
import { type SecureKey, secureStorage } from '@/platform/storage/secureStorage';
import { GetUserId } from '@/store/session';
import { store } from '@/store/store';

type Kept<Value> = Readonly<Record<string, Value>>;

type Room<Value> = {
  /** What the member would lose with the app. */
  collect: () => Kept<Value>;
  /** Takes it in again. */
  restore: (kept: Kept<Value>) => void;
  /** Forgets all of it: somebody else has come, or nobody. */
  clear: () => void;
};

const writePause = 300;

/**
 * What members were writing when their login ended, by key and member: a server may end it in the middle of a word.
 * It waits for the same member's next login, in the app's memory alone, so that the phone keeps nothing of them.
 */
export const interrupted = new Map<string, unknown>();

/**
 * Keeps what the logged-in member writes over a restart: in the device's encrypted storage, as long as the login.
 * Nobody else sees any of it. Gives the function to call after each change.
 */
export function keepForMember<Value>(
  key: SecureKey,
  { collect, restore, clear }: Room<Value>,
): () => void {
  let owner = 0;
  let writeTimer: ReturnType<typeof setTimeout> | undefined;
  /** Writes and removals one after another, so that the last one holds. */
  let storing: Promise<unknown> = Promise.resolve();
  const inTurn = (run: () => Promise<unknown>) => {
    storing = storing.then(run).catch(() => {});
  };
  const stopWriting = () => {
    clearTimeout(writeTimer);
    writeTimer = undefined;
  };

  function write() {
    stopWriting();
    const kept = collect();
    const text = Object.keys(kept).length > 0 ? JSON.stringify({ owner, kept }) : undefined;
    inTurn(() => (text === undefined ? secureStorage.remove(key) : secureStorage.set(key, text)));
  }

  /** What the phone keeps for the logged-in member; what somebody else has left there goes. */
  async function stored(reader: number): Promise<unknown> {
    const found: unknown = JSON.parse((await secureStorage.get(key)) ?? 'null');
    if (typeof found !== 'object' || found === null || owner !== reader) return undefined;
    const { owner: writer, kept } = found as { owner?: unknown; kept?: unknown };
    if (writer === reader) return kept;
    await secureStorage.remove(key);
    return undefined;
  }

  async function bringBack(reader: number) {
    const found = await stored(reader).catch(() => undefined);
    if (owner !== reader) return;
    const place = `${key} ${reader}`;
    restore((found ?? interrupted.get(place) ?? {}) as Kept<Value>);
    interrupted.delete(place);
  }

  function followOwner() {
    const userId = GetUserId();
    if (userId === owner) return;
    if (owner > 0) interrupted.set(`${key} ${owner}`, collect());
    owner = userId;
    clear();
    stopWriting();
    inTurn(() => (userId > 0 ? bringBack(userId) : secureStorage.remove(key)));
  }
  followOwner();
  store.subscribe(followOwner);

  // An app that is left, or a page that is loaded again, may never come to it.
  AppState.addEventListener('change', (state) => {
    if (state !== 'active' && writeTimer !== undefined) write();
  });
  return () => {
    if (owner > 0) writeTimer ??= setTimeout(write, writePause);
  };
}
