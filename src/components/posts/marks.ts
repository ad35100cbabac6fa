import { isMarkPending, type MarkKind, markOf, setMark, useMarked } from '@/member/marks';
import { GetUserId } from '@/store/session';

type Tell = (isMarked: boolean) => Promise<unknown>;

/** Sends one change after the other until the server knows what is shown; after a failure it shows what that knows. */
async function send(kind: MarkKind, id: number, known: boolean, tell: Tell) {
  const memberId = GetUserId();
  let confirmed = known;
  for (;;) {
    const wanted = markOf(kind, id) ?? confirmed;
    const isDone = await tell(wanted).then(
      () => true,
      () => false,
    );
    // Or it would be the next member's like.
    if (GetUserId() !== memberId) return;
    if (isDone) confirmed = wanted;
    else setMark(kind, id, confirmed, true);
    if ((markOf(kind, id) ?? confirmed) === confirmed) {
      setMark(kind, id, confirmed);
      return;
    }
  }
}

/**
 * A like or a favorite. It belongs to what is marked, not to the row that shows it: it is still there when the
 * row comes back, and a late answer changes no other row.
 */
export function useMark(kind: MarkKind, id: number, recorded: boolean, tell: Tell) {
  const isMarked = useMarked(kind, id, recorded);
  const toggle = () => {
    const shown = markOf(kind, id) ?? recorded;
    const isSending = isMarkPending(kind, id);
    setMark(kind, id, !shown, true);
    if (!isSending) void send(kind, id, shown, tell);
  };
  return { isMarked, toggle };
}
