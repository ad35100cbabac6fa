import { createContext, useContext } from 'react';

/** What the gallery's search field holds, in lower case. */
export const Searched = createContext('');

/** Whether a piece with these words is looked for; every word of the search has to be found. */
export function useIsSearched(...words: string[]): boolean {
  const text = words.join(' ').toLowerCase();
  return useContext(Searched)
    .split(/\s+/)
    .every((word) => text.includes(word));
}
