import { useLayoutEffect, useRef, useState } from 'react';
import { createLoader, type Loaded } from './loader';

type Rules<Place, Answer> = Omit<Parameters<typeof createLoader<Place, Answer>>[1], 'draw'>;

/** The loader of a screen, for as long as the screen is there. What the others in this room are made of. */
export function useLoader<Place, Answer>(first: Place, rules: Rules<Place, Answer>) {
  const latest = useRef(rules);
  const [state, draw] = useState<Loaded<Place, Answer>>({ place: first, phase: 'loading' });
  const [loader] = useState(() =>
    createLoader<Place, Answer>(first, {
      ...rules,
      load: (place) => latest.current.load(place),
      draw,
    }),
  );
  useLayoutEffect(() => {
    latest.current = rules;
  });
  useLayoutEffect(() => loader.close, [loader]);
  return { state, loader };
}
