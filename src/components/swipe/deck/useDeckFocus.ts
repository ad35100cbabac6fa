import { useCallback, useEffect } from 'react';
import { SetCurrentRouteIdentifier } from '@/navigation/NavigationFunctions';
import { useFocusEffect, useRoute } from '@/navigation/router';
import { useScreenInFront } from '@/navigation/useScreenInFront';
import { store } from '@/store/store';
import { announceMissedMatches } from '../match/missedMatches';
import type { Deck } from './createDeck';

/**
 * Loads the deck anew when the member comes from another screen, when the route asks for it, and when they press its
 * tab after everybody had been seen.
 */
export function useDeckFocus(deck: Deck): void {
  const { params } = useRoute<'Swipe'>();

  // Every opening brings parameters of its own, so that the same wish counts again.
  useEffect(() => {
    if (params?.forceRefresh !== true && !deck.isOver()) return;
    void deck.getItems('first');
    // The focus, which follows, has nothing left to load.
    SetCurrentRouteIdentifier('Swipe', '');
  }, [deck, params]);

  useFocusEffect(
    useCallback(() => {
      const { name } = store.getState().temporaryAppState.currentRouteIdentifier;
      if (name !== 'Swipe' || !deck.hasBegun()) void deck.askAnew();
    }, [deck]),
  );
  useFocusEffect(announceMissedMatches);
  useScreenInFront('Swipe', '', 'hideTop');
}
