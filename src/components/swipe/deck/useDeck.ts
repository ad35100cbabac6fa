import { useEffect, useState } from 'react';
import { loadAhead } from '@/components/user-interface/photosAhead';
import { createDeck, newDeck } from './createDeck';

/** The deck of a screen, for as long as the screen is there. */
export function useDeck() {
  const [state, draw] = useState(newDeck);
  const [deck] = useState(() => createDeck(draw));
  useEffect(() => {
    deck.open();
    return deck.close;
  }, [deck]);

  const nextPhoto = state.cards[state.index + 1]?.Pictures[0]?.url;
  useEffect(() => {
    // Who is next appears with their face.
    if (nextPhoto) void loadAhead(nextPhoto);
  }, [nextPhoto]);
  return { state, deck };
}
