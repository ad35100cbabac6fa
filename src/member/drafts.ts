import { useSyncExternalStore } from 'react';
import { AppState } from 'react-native';
import { createListeners } from '@/platform/listeners';
import { readJson } from '@/platform/readJson';
import { secureStorage } from '@/platform/storage/secureStorage';
import { GetUserId } from '@/store/session';
import { store } from '@/store/store';

/** What was typed, and the saved text that it was begun from. */
type Draft = { text: string; saved: string };
type Drafts = (readonly [place: string, draft: Draft])[];

const writePause = 300;

/** The logged-in member's, by the name of what is written: "complaint profile 1002". */
const drafts = new Map<string, Draft>();
let owner = 0;
const onTheirWay = new Map<string, Draft | undefined>();
const listeners = createListeners();
export const onDraftChange = listeners.add;
const turnover = createListeners();
/** Tells when all drafts have changed at once, with a login or its end. */
export const onNewDrafts = turnover.add;

// They outlive the app in the device's encrypted storage, as long as the login

/** Writes and removals one after another, so that the last one holds. */
let storing: Promise<unknown> = Promise.resolve();
const inTurn = (run: () => Promise<unknown>) => {
  storing = storing.then(run).catch(() => {});
};
let writeTimer: ReturnType<typeof setTimeout> | undefined;

function write() {
  clearTimeout(writeTimer);
  writeTimer = undefined;
  const text = owner > 0 && drafts.size > 0 && JSON.stringify({ owner, drafts: [...drafts] });
  inTurn(() => (text ? secureStorage.set('drafts', text) : secureStorage.remove('drafts')));
}

// An app that is left, or a page that is loaded again, may never come to it.
AppState.addEventListener('change', (state) => {
  if (state !== 'active' && writeTimer !== undefined) write();
});

/**
 * What members were writing when their login ended, by member: a server may end it in the middle of a word. It
 * waits for the same member's next login, in the app's memory alone, so that the phone keeps nothing of them.
 */
export const interruptedDrafts = new Map<number, Drafts>();

async function restore(reader: number) {
  const found = readJson(await secureStorage.get('drafts'));
  if (owner !== reader) return;
  const stored = found as { owner?: unknown; drafts: Drafts } | null | undefined;
  const kept = stored?.owner === reader ? stored.drafts : interruptedDrafts.get(reader);
  interruptedDrafts.delete(reader);
  for (const [place, draft] of kept ?? []) drafts.set(place, drafts.get(place) ?? draft);
  turnover.tell();
  listeners.tell();
  // What somebody else has left there goes.
  write();
}

/** Nobody but the member who wrote it sees any of it. */
function followOwner() {
  const userId = GetUserId();
  if (userId === owner) return;
  if (owner > 0) interruptedDrafts.set(owner, [...drafts]);
  owner = userId;
  drafts.clear();
  onTheirWay.clear();
  turnover.tell();
  listeners.tell();
  if (userId > 0) inTurn(() => restore(userId));
  else write();
}
followOwner();
store.subscribe(followOwner);

// The fields

function put(place: string, draft: Draft | undefined) {
  if (draft) drafts.set(place, draft);
  else drafts.delete(place);
  listeners.tell();
  writeTimer ??= setTimeout(write, writePause);
}

/** What stands in a field: the saved text, unless the member has begun to change just that. */
export function draftTo(place: string, saved = ''): string {
  const draft = drafts.get(place);
  return draft?.saved === saved ? draft.text : saved;
}

export const allDrafts = (): Drafts => [...drafts];

export const useDraft = (place: string): string =>
  useSyncExternalStore(listeners.add, () => draftTo(place));

export const changeDraft = (place: string, text: string, saved = ''): void =>
  put(place, text === saved ? undefined : { text, saved });

/** Goes with the request that sends the text: once the server has it, it is gone. What was typed since stays. */
export async function sendDraft<Answer>(
  place: string,
  request: () => Promise<Answer>,
): Promise<Answer> {
  const draft = drafts.get(place);
  onTheirWay.set(place, draft);
  try {
    const answer = await request();
    if (drafts.get(place) === draft) put(place, undefined);
    return answer;
  } finally {
    onTheirWay.delete(place);
  }
}

/** The member has closed the field: the text is thrown away, unless it is on its way. */
export const dropDraft = (place: string): void => put(place, onTheirWay.get(place));
