import type { FlashListRef } from '@shopify/flash-list';
import { isAtTop } from './rowAtTop';

/** Milliseconds without a movement after which the list has been stopped. */
const stillness = 200;
/** Who hasn't arrived by then has turned round. */
const longestWay = 10_000;

/**
 * Leads a list to its top. Rows that come in on the way, or turn out higher than expected, stop it: then it jumps the
 * rest, unless the member has taken hold of the list.
 */
export function createWayUp<Item>(list: FlashListRef<Item>) {
  let endsAt = 0;
  let timer: ReturnType<typeof setTimeout> | undefined;

  function stop() {
    endsAt = 0;
    clearTimeout(timer);
  }
  function go(animated: boolean) {
    void list.scrollToOffset({ offset: 0, animated });
    hasMoved();
  }
  function hasMoved() {
    if (endsAt === 0) return;
    if (isAtTop(list) || Date.now() > endsAt) {
      stop();
      return;
    }
    clearTimeout(timer);
    timer = setTimeout(() => go(false), stillness);
  }
  return {
    begin() {
      endsAt = Date.now() + longestWay;
      go(true);
    },
    isGoing: () => endsAt > 0,
    /** The list tells each movement. */
    hasMoved,
    stop,
  };
}
