import { useState } from 'react';
import { showUploadLimit } from './showUploadLimit';

/** The photos that the member has ticked, in the order of the ticks. */
export function useTicked<Item>(idOf: (item: Item) => string, allowed: number) {
  const [ticked, setTicked] = useState<readonly Item[]>([]);
  const isTicked = (item: Item) => ticked.some((other) => idOf(other) === idOf(item));
  return {
    ticked,
    isTicked,
    toggle(item: Item) {
      if (isTicked(item)) setTicked(ticked.filter((other) => idOf(other) !== idOf(item)));
      else if (ticked.length >= allowed) showUploadLimit();
      else setTicked([...ticked, item]);
    },
  };
}
