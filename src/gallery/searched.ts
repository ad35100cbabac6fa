import { createContext, useContext } from 'react';

/** What the gallery's search field holds, in lower case. */
export const Searched = createContext('');

/** Tells whether something with these words is looked for: every word of the search has to be found. */
export function useSearch() {
  const wanted = useContext(Searched).split(/\s+/);
  return (...words: string[]): boolean => {
    const text = words.join(' ').toLowerCase();
    return wanted.every((word) => text.includes(word));
  };
}
