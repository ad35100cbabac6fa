/*
 * Turns the buttons of a card into requests that run through the deck's shared decision. A like
 * and a super like meet in one function, which sends the swipe and then shows the match, the
 * finished super like or simply the next card. The deck moves on only after the swipe has
 * succeeded, so a rejected request leaves the card where it is.
 */
import type { UserObject } from '@/components/profile/record/UserModels';
import type { useOneRequest } from '@/components/user-interface/useOneRequest';
import { markOf } from '@/member/marks';
import { GetUserId } from '@/store/session';
import { keepMissedMatch } from '../match/missedMatches';
import { ShowSwipeMatchModal } from '../match/ShowSwipeMatchModal';
import { SwipeACardToLeft, SwipeACardToRight } from '../SwipeServices';
import { EGlobalModalSuperlikeStates } from '../superlike/EGlobalModalSuperlikeStates';
import { ShowSuperlikeModal } from '../superlike/ShowSuperlikeModal';
import type { CardActions, CardFunctions, Decision } from './CardFunctions';

type Given = {
  user: UserObject;
  index: number;
  functions: CardFunctions;
  /** The deck's: a decision lasts until its answer is there, whoever is shown by then. */
  decision: ReturnType<typeof useOneRequest>;
  scrollToTop: () => void;
};

/** What can be decided about the member of a card, one decision at a time. */
export function useCardActions({ user, index, functions, decision, scrollToTop }: Given) {
  const { nextSwipe, previousSwipe, isInFront } = functions;
  // A pass on member 17 is named "swipeLeft 17". With the id in it, the next card does not show
  // its own button as busy for a request made on the card before.
  const nameOf = (kind: Decision) => `${kind} ${user.UserId}`;
  const decide = (kind: Decision, request: () => Promise<unknown>) =>
    decision.run(nameOf(kind), request);

  function finishSwipe() {
    scrollToTop();
    nextSwipe(user);
  }
  /** A super like whose swipe got lost is spent all the same: then only that is missing. */
  const isSuperliked = () => markOf('superliked', user.UserId) === true;
  // The id is read before the wait, so a missed match is kept for the member who swiped, even if
  // the session changes meanwhile. With the deck in front, a match holds the card until its modal
  // calls finishSwipe; otherwise the deck moves on at once and the match is kept for later.
  async function like(superLiked = isSuperliked()) {
    const memberId = GetUserId();
    const isMatch = await SwipeACardToRight(user);
    if (isMatch && isInFront()) {
      ShowSwipeMatchModal(user, finishSwipe, superLiked);
      return;
    }
    finishSwipe();
    if (isMatch) keepMissedMatch(memberId, () => ShowSwipeMatchModal(user, () => {}, superLiked));
    else if (superLiked && isInFront())
      ShowSuperlikeModal(user, EGlobalModalSuperlikeStates.FINISHED);
  }
  // The promise settles only through the sheet's callbacks, so the decision counts as running
  // while the sheet is open. The last callback resolves it without any swipe.
  const spendSuperLike = () =>
    new Promise<void>((resolve, reject) =>
      ShowSuperlikeModal(
        user,
        EGlobalModalSuperlikeStates.LOADING,
        scrollToTop,
        () => like(true).then(resolve, reject),
        resolve,
      ),
    );

  const actions: CardActions = {
    undo: () => index > 0 && decide('undo', previousSwipe),
    swipeLeft: () =>
      decide('swipeLeft', async () => {
        await SwipeACardToLeft(user);
        finishSwipe();
      }),
    // Called without an argument, so the default applies and a member already marked as superliked
    // is treated as such here too.
    swipeRight: () => decide('swipeRight', () => like()),
    superLike: () => decide('superLike', () => (isSuperliked() ? like() : spendSuperLike())),
  };
  const isRunning = (kind: Decision) => decision.running === nameOf(kind);
  return { actions, isRunning };
}
