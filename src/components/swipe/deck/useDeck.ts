import { Image } from 'expo-image';
import { useEffect, useState } from 'react';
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
    // Who is next appears with their face. A photo that can't be had now comes with the card.
    if (nextPhoto) Image.prefetch(nextPhoto).catch(() => {});
  }, [nextPhoto]);
  return { state, deck };
}
