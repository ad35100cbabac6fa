import { useEffect, useState } from 'react';
import { loadAhead } from '@/components/user-interface/photosAhead';
import { GetUserId } from '@/store/session';
import { createDeck, type Deck } from './createDeck';

/** Outlives the screen, which another tab may close. */
let held: { member: number; deck: Deck } | undefined;

function deckOfMember(): Deck {
  const member = GetUserId();
  if (held?.member !== member) held = { member, deck: createDeck() };
  return held.deck;
}

/** The member's deck, as they left it. */
export function useDeck() {
  const [deck] = useState(deckOfMember);
  const [state, draw] = useState(deck.state);
  useEffect(() => deck.open(draw), [deck]);

  const nextPhoto = state.cards[state.index + 1]?.Pictures[0]?.url;
  useEffect(() => {
    // Who is next appears with their face.
    if (nextPhoto) void loadAhead(nextPhoto);
  }, [nextPhoto]);
  return { state, deck };
}
