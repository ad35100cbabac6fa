import { useMemo, useSyncExternalStore } from 'react';
import { createListeners } from '@/platform/listeners';
import { GetUserId } from '@/store/session';

/** What can be marked: a post's like by the post's id, the others by the member's. Who likes the viewer is "answered". */
export type MarkKind =
  'like' | 'favorite' | 'blocked' | 'unmatched' | 'unread' | 'superliked' | 'answered';
type Mark = {
  isOn: boolean;
  /** When it was last changed, in changes of all marks. */
  at: number;
  /** The server doesn't know it yet. */
  isPending: boolean;
};

/**
 * What the member has done about others and their posts. The records that screens hold are older: a mark counts
 * in all of them until the server's next word.
 */
const marks = new Map<string, Mark>();
let owner = 0;
const changesOf = new Map<MarkKind, number>();
const listeners = createListeners();
let changes = 0;

/** The next member on the phone begins without any. */
function ownMarks() {
  if (GetUserId() !== owner) marks.clear();
  owner = GetUserId();
  return marks;
}
const keyOf = (kind: MarkKind, id: number) => `${kind} ${id}`;
const find = (kind: MarkKind, id: number) => ownMarks().get(keyOf(kind, id));

export function setMark(kind: MarkKind, id: number, isOn: boolean, isPending = false): void {
  changes += 1;
  ownMarks().set(keyOf(kind, id), { isOn, at: changes, isPending });
  changesOf.set(kind, changes);
  listeners.tell();
}

/**
 * For a mark that follows an answer. Call it before asking: what it gives marks nothing once the member has left,
 * or it would be the next one's mark.
 */
export function markLater(): typeof setMark {
  const memberId = GetUserId();
  return (...mark) => {
    if (GetUserId() === memberId) setMark(...mark);
  };
}

/** Nothing when only records say it. */
export const markOf = (kind: MarkKind, id: number): boolean | undefined => find(kind, id)?.isOn;
export const isMarkPending = (kind: MarkKind, id: number): boolean =>
  find(kind, id)?.isPending === true;

/**
 * Call it before records are asked for: what it gives takes the server's word from them, unless the member has
 * changed the mark since.
 */
export function followRecords() {
  const asked = changes;
  return (kind: MarkKind, id: number, isOn: boolean): void => {
    const mark = find(kind, id);
    if (mark && mark.isOn !== isOn && !mark.isPending && mark.at <= asked) setMark(kind, id, isOn);
  };
}

/** Whether it is marked now, where a record says `recorded`. */
export const useMarked = (kind: MarkKind, id: number, recorded: boolean): boolean =>
  useSyncExternalStore(listeners.add, () => markOf(kind, id) ?? recorded);

/** With which marks members leave a list: `{ blocked: true }`. */
export type Leaving = { readonly [Kind in MarkKind]?: boolean };
type OfMember = { user_id: number };

const kindsOf = (leaving: Leaving) => Object.keys(leaving) as MarkKind[];

/** Loads a list of members, who are all on it by the server's word; each is taken once, where they come first. */
export async function loadMembers<Answer extends { items: readonly OfMember[] }>(
  leaving: Leaving,
  load: () => Promise<Answer>,
): Promise<Answer> {
  const note = followRecords();
  const answer = await load();
  const known = new Set<number>();
  const items = answer.items?.filter(({ user_id }) => {
    const isNew = !known.has(user_id);
    known.add(user_id);
    return isNew;
  });
  for (const id of known) for (const kind of kindsOf(leaving)) note(kind, id, !leaving[kind]);
  return { ...answer, items };
}

/** The server doesn't know of all changes yet that the member has made to the rows. */
export const useHasPending = (rows: readonly OfMember[], leaving: Leaving): boolean =>
  useSyncExternalStore(listeners.add, () =>
    rows.some(({ user_id }) => kindsOf(leaving).some((kind) => isMarkPending(kind, user_id))),
  );

/** The rows without those of members who have left since. */
export function useRemaining<Row extends OfMember>(
  rows: readonly Row[],
  leaving: Leaving,
): readonly Row[] {
  const latest = useSyncExternalStore(listeners.add, () =>
    Math.max(0, ...kindsOf(leaving).map((kind) => changesOf.get(kind) ?? 0)),
  );
  // biome-ignore lint/correctness/useExhaustiveDependencies: who has left differs only after a change
  return useMemo(() => {
    const hasLeft = ({ user_id }: Row) =>
      kindsOf(leaving).some((kind) => markOf(kind, user_id) === leaving[kind]);
    return rows.some(hasLeft) ? rows.filter((row) => !hasLeft(row)) : rows;
  }, [rows, leaving, latest]);
}
