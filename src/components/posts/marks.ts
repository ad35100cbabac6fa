import { useSyncExternalStore } from 'react';
import { GetUserId } from '@/store/session';

/** What the member sees, what the server knows, and what the list's record said when it was last pressed. */
type Mark = { isOn: boolean; confirmed: boolean; recorded: boolean; isSending: boolean };

const marks = new Map<string, Mark>();
const listeners = new Set<() => void>();

function change(key: string, mark: Mark) {
  marks.set(key, mark);
  for (const tell of listeners) tell();
}
function follow(tell: () => void) {
  listeners.add(tell);
  return () => listeners.delete(tell);
}

/** A newer record counts, unless a change is still on its way. */
function isOn(key: string, recorded: boolean): boolean {
  const mark = marks.get(key);
  return mark && (mark.isSending || mark.recorded === recorded) ? mark.isOn : recorded;
}

/** Sends one change after the other until the server knows what is shown; after a failure it shows what that knows. */
async function send(key: string, tell: (isMarked: boolean) => Promise<unknown>) {
  const memberId = GetUserId();
  for (;;) {
    const mark = marks.get(key);
    if (!mark) return;
    // Or it would be the next member's like.
    if (GetUserId() !== memberId) {
      marks.delete(key);
      return;
    }
    const { isOn: wanted, confirmed } = mark;
    if (wanted === confirmed) {
      change(key, { ...mark, isSending: false });
      return;
    }
    const isDone = await tell(wanted).then(
      () => true,
      () => false,
    );
    const now = marks.get(key) ?? mark;
    change(key, isDone ? { ...now, confirmed: wanted } : { ...now, isOn: confirmed });
  }
}

/**
 * A like or a favorite. It belongs to what is marked, not to the row that shows it: it is still there when the
 * row comes back, and a late answer changes no other row.
 */
export function useMark(
  name: string,
  recorded: boolean,
  tell: (isMarked: boolean) => Promise<unknown>,
) {
  const key = `${GetUserId()} ${name}`;
  const isMarked = useSyncExternalStore(follow, () => isOn(key, recorded));
  const toggle = () => {
    const held = marks.get(key);
    const isSending = held?.isSending ?? false;
    const confirmed = held && isSending ? held.confirmed : isOn(key, recorded);
    change(key, { isOn: !isOn(key, recorded), confirmed, recorded, isSending: true });
    if (!isSending) void send(key, tell);
  };
  return { isMarked, toggle };
}
