/*
 * Shows the deck: a header, and below it one of five views chosen from the deck's state. The
 * request holder lives here and is handed to each card, so a decision can outlast the card it was
 * made on. Undo is carried out here because it needs both the deck and the server, while the other
 * decisions are sent from the card.
 */
import { StyleSheet, View } from 'react-native';
import { api } from '@/api/api';
import { QuillhavenError } from '@/api/errors';
import { GenerateQuillhavenErrorFromClientFunctions } from '@/api/QuillhavenAPISetup';
import { LoadFailed } from '@/components/lists/LoadFailed';
import { useHasMoved } from '@/components/lists/useHasMoved';
import { Colors } from '@/components/user-interface/Colors';
import { LoadingIndicatorComp } from '@/components/user-interface/header/LoadingIndicatorComp';
import { VVGenericHeaderV2 } from '@/components/user-interface/header/VVGenericHeaderV2';
import { StillWaiting } from '@/components/user-interface/StillWaiting';
import { useOneRequest } from '@/components/user-interface/useOneRequest';
import { Language } from '@/localization/Language';
import { markLater } from '@/member/marks';
import { stringCastForAlertBox } from '@/member/stringCastForAlertBox';
import { useIsInFront } from '@/navigation/useIsInFront';
import { useAppSettings } from '@/store/appSettingsInForce';
import { SwipeCard } from '../card/SwipeCard';
import { SwipeHeaderBoostIndicator } from '../SwipeHeaderBoostIndicator';
import { shownCard } from './createDeck';
import { SwipeScreenLoadingState } from './SwipeScreenLoadingState';
import { SwipeScreenNoMoreSwipeState } from './SwipeScreenNoMoreSwipeState';
import { useDeck } from './useDeck';
import { useDeckFocus } from './useDeckFocus';

/** One suggested member at a time, to pass, like or super-like. */
export function SwipeScreen() {
  const { state, deck } = useDeck();
  const isInFront = useIsInFront();
  useDeckFocus(deck);
  const decision = useOneRequest();
  const { showPreferences, showBoost } = useAppSettings();
  const { cards, index, awaited, failed } = state;
  const card = shownCard(state);
  // Without a card this is the text "undefined", so going from a card to none changes the value as
  // well.
  const hasMoved = useHasMoved(String(card?.UserId));

  // Takes back the last swipe at the server and then loads the first batch anew. Without a
  // previous card it ends quietly. A QuillhavenError is shown to the member and ends the undo
  // normally; any other error is thrown on to the caller.
  async function previousSwipe() {
    const left = deck.previousCard();
    if (!left) return;
    // Obtained before the request but used only after its success, so a failed undo leaves the
    // mark as it was.
    const mark = markLater();
    try {
      await api.swipe.post.SwipeUndo(left.Pointers.swipe);
    } catch (failure) {
      if (!(failure instanceof QuillhavenError)) throw failure;
      // Used only if the error brings no message: status 0 gives the text about the connection, a
      // status such as 500 the general one.
      const unanswered = failure.status === 0 ? 'generic_error_no_connection' : 'fav_error_text';
      GenerateQuillhavenErrorFromClientFunctions(
        stringCastForAlertBox(failure.message || Language(unanswered)),
      );
      return;
    }
    // The card's actions read this mark to see whether a super like is already spent. Left at
    // true, the next super like for this member would send only the swipe.
    mark('superliked', left.UserId, false);
    await deck.getItems('first');
  }

  // The order of the questions matters. A failure and the wait for the first batch come before the
  // card, so a card still held in the state is not shown during either.
  function content() {
    if (failed) {
      // Asks again for the batch that failed, which need not be the first.
      const tryAgain = () => deck.getItems(failed.batch);
      return <LoadFailed testID="swipe_load_failed" error={failed.error} onTryAgain={tryAgain} />;
    }
    if (awaited === 'first') return <SwipeScreenLoadingState />;
    if (card) {
      // Both indexes are the same here, so the card on screen counts as active.
      return (
        <SwipeCard
          userObject={card}
          currentSwipeIndex={index}
          index={index}
          functions={{ nextSwipe: deck.nextSwipe, previousSwipe, isInFront }}
          decision={decision}
          isTouchable={!hasMoved}
        />
      );
    }
    // There are cards in the deck, but none to show at the moment, so this waits. Only a deck
    // without any cards gets the final state below.
    if (cards.length > 0) {
      return (
        <View style={styles.waiting}>
          <LoadingIndicatorComp />
          <StillWaiting text="swipe_loading_description" />
        </View>
      );
    }
    return <SwipeScreenNoMoreSwipeState />;
  }

  return (
    <View testID="swipe_screen" style={styles.screen}>
      <VVGenericHeaderV2
        title={Language('navigation_bar_explore')}
        preferredOptions={{
          preferencesButton: showPreferences,
          boostIndicator: showBoost ? <SwipeHeaderBoostIndicator /> : undefined,
        }}
      />
      {content()}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.White },
  waiting: { flex: 1, justifyContent: 'center' },
});
