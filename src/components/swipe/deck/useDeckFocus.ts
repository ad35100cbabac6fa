import { useCallback, useEffect, useRef } from 'react';
import {
  NavigationHeaderAndFooterStatusChange,
  SetCurrentRouteIdentifier,
} from '@/navigation/NavigationFunctions';
import { useFocusEffect, useRoute } from '@/navigation/router';
import { store } from '@/store/store';
import type { Deck } from './createDeck';

/**
 * Loads the deck anew when the member comes from another screen, or when the route asks for it. Gives a function
 * that tells whether the deck is in front.
 */
export function useDeckFocus(deck: Deck): () => boolean {
  const { params } = useRoute();
  const isInFront = useRef(false);

  // Every opening brings parameters of its own, so that the same wish counts again.
  useEffect(() => {
    if (params?.forceRefresh !== true) return;
    void deck.getItems('first');
    // The focus, which follows, has nothing left to load.
    SetCurrentRouteIdentifier('Swipe', '');
  }, [deck, params]);

  useFocusEffect(
    useCallback(() => {
      isInFront.current = true;
      const { name } = store.getState().temporaryAppState.currentRouteIdentifier;
      if (name !== 'Swipe' || !deck.hasBegun()) void deck.getItems('first');
      SetCurrentRouteIdentifier('Swipe', '');
      NavigationHeaderAndFooterStatusChange('showBoth');
      NavigationHeaderAndFooterStatusChange('hideTop');
      return () => {
        isInFront.current = false;
      };
    }, [deck]),
  );
  return useCallback(() => isInFront.current, []);
}
