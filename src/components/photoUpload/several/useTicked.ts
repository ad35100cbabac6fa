import { useState } from 'react';
import { showUploadLimit } from './showUploadLimit';

type Looks = { id: string; picture: string };
export type Cell = Looks & { isTicked: boolean; onPress: () => void };

/** The photos that the member has ticked, in the order of the ticks, and each photo as a cell of the `TickGrid`. */
export function useTicked<Item>(looksOf: (item: Item) => Looks, allowed: number) {
  const [ticked, setTicked] = useState<readonly Item[]>([]);
  return {
    ticked,
    cellOf(item: Item): Cell {
      const looks = looksOf(item);
      const others = ticked.filter((other) => looksOf(other).id !== looks.id);
      const isTicked = others.length < ticked.length;
      return {
        ...looks,
        isTicked,
        onPress() {
          if (isTicked) setTicked(others);
          else if (ticked.length >= allowed) showUploadLimit();
          else setTicked([...ticked, item]);
        },
      };
    },
  };
}
