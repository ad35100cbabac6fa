import { hasNoAnswer } from '@/api/errors';
import { createOwnRetries } from '@/components/lists/createOwnRetries';
import { UserObject } from '@/components/profile/record/UserModels';
import { loadAhead } from '@/components/user-interface/photosAhead';
import { markOf } from '@/member/marks';
import { pause } from '@/platform/pause';
import { GetUserId } from '@/store/session';
import { ConvertUserDataForSwipeToUserDataForProfile, GetSwipeCandidates } from '../SwipeServices';

/** The deck begins anew with a first batch; another one follows when its last card has been left. */
type Batch = 'first' | 'more';

export type DeckState = {
  /** With those that have been left. */
  cards: readonly UserObject[];
  /** Of the card that is shown; behind the last one while more are on their way. */
  index: number;
  /** The batch that is on its way. */
  awaited?: Batch;
  /** The batch that didn't come. */
  failed?: { batch: Batch; error: unknown };
};

export const newDeck: DeckState = { cards: [], index: 0, awaited: 'first' };

/** The card that can be decided about. */
export const shownCard = ({ cards, index, awaited, failed }: DeckState): UserObject | undefined =>
  awaited || failed ? undefined : cards[index];

/** Whom the member has blocked or removed elsewhere isn't shown again, whatever becomes of the next load. */
function stayingCard(state: DeckState): UserObject | undefined {
  const card = shownCard(state);
  const hasLeft = card && (markOf('blocked', card.UserId) || markOf('unmatched', card.UserId));
  return hasLeft ? undefined : card;
}

/** Milliseconds that a photo may hold up its person. */
const patience = 800;

/** A person appears with their face, unless the line is too weak for it. */
async function faceIsHere(user: UserObject | undefined): Promise<void> {
  const photo = user?.Pictures[0]?.url;
  if (!photo) return;
  await Promise.race([loadAhead(photo), pause(patience)]);
}

/**
 * The people of the deck, one at a time. Of several loads the last one counts; what comes while no screen shows the
 * deck, or for a member who has left, changes nothing.
 */
export function createDeck() {
  let state = newDeck;
  let lastLoad = 0;
  let hasBegun = false;
  let draw: ((state: DeckState) => void) | undefined;
  const retries = createOwnRetries(() => state.failed && load(state.failed.batch, undefined, true));

  function change(next: DeckState) {
    state = next;
    draw?.(next);
  }

  /**
   * With `shown` the batch loads behind that card, which stays if it is still the first or nothing comes; what the app
   * tries again by itself (`isOwn`) loads behind the failure.
   */
  async function load(batch: Batch, shown?: UserObject, isOwn = false): Promise<void> {
    if (!draw) return;
    hasBegun = true;
    lastLoad += 1;
    const own = lastLoad;
    const member = GetUserId();
    const isLate = () => !draw || own !== lastLoad || member !== GetUserId();
    const { cards, index } = state;
    if (!shown && !isOwn) change({ cards, index, awaited: batch });
    try {
      const { items } = await GetSwipeCandidates(true);
      const came = items.map(
        (item) => new UserObject(ConvertUserDataForSwipeToUserDataForProfile(item)),
      );
      await faceIsHere(came[0]);
      if (isLate()) return;
      retries.stop();
      const goesOn = batch === 'more' ? came.length > 0 : shown && came[0]?.UserId === shown.UserId;
      change(
        goesOn ? { cards: [...cards.slice(0, index), ...came], index } : { cards: came, index: 0 },
      );
    } catch (error) {
      if (shown || isLate()) return;
      change({ cards, index, failed: { batch, error } });
      if (hasNoAnswer(error)) retries.later();
      else retries.whenOnline();
    }
  }

  return {
    getItems: (batch: Batch = 'first') => load(batch),
    /** The member is back: what they were looking at stays until something else is known. */
    askAnew: () => load('first', stayingCard(state)),
    /** Moves on from a member, unless somebody else is shown by now. */
    nextSwipe(decided: Pick<UserObject, 'UserId'>): void {
      if (shownCard(state)?.UserId !== decided.UserId) return;
      // What is still loading behind the card was asked for before this decision.
      lastLoad += 1;
      const index = state.index + 1;
      change({ ...state, index });
      if (index === state.cards.length) void load('more');
    },
    /** The card that was left last. */
    previousCard: () => state.cards[state.index - 1],
    /** Everybody has been seen. */
    isOver: () => state.cards.length === 0 && !state.awaited && !state.failed,
    /** Whether anything was asked for since it is on screen. */
    hasBegun: () => hasBegun,
    state: () => state,
    /** A screen shows the deck, until it calls what this returns. */
    open(drawer: (state: DeckState) => void) {
      draw = drawer;
      hasBegun = false;
      drawer(state);
      return () => {
        if (draw !== drawer) return;
        draw = undefined;
        retries.stop();
      };
    },
  };
}

export type Deck = ReturnType<typeof createDeck>;
