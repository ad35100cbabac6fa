import { UserObject } from '@/components/profile/record/UserModels';
import { loadAhead } from '@/components/user-interface/photosAhead';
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

/** Milliseconds that a photo may hold up its person. */
const patience = 800;

/** A person appears with their face, unless the line is too weak for it. */
async function faceIsHere(user: UserObject | undefined): Promise<void> {
  const photo = user?.Pictures[0]?.url;
  if (!photo) return;
  await Promise.race([loadAhead(photo), pause(patience)]);
}

/**
 * The people of the deck, one at a time. Of several loads the last one counts; what comes for a deck that has
 * gone, or for a member who has left, changes nothing.
 */
export function createDeck(draw: (state: DeckState) => void) {
  let state = newDeck;
  let lastLoad = 0;
  let isOpen = false;

  function change(next: DeckState) {
    state = next;
    draw(next);
  }

  async function getItems(batch: Batch = 'first'): Promise<void> {
    if (!isOpen) return;
    lastLoad += 1;
    const load = lastLoad;
    const member = GetUserId();
    const isLate = () => !isOpen || load !== lastLoad || member !== GetUserId();
    const { cards, index } = state;
    change({ cards, index, awaited: batch });
    try {
      const { items } = await GetSwipeCandidates(true);
      const came = items.map(
        (item) => new UserObject(ConvertUserDataForSwipeToUserDataForProfile(item)),
      );
      await faceIsHere(came[0]);
      if (isLate()) return;
      const goesOn = batch === 'more' && came.length > 0;
      change(goesOn ? { cards: [...cards, ...came], index } : { cards: came, index: 0 });
    } catch (error) {
      if (!isLate()) change({ cards, index, failed: { batch, error } });
    }
  }

  return {
    getItems,
    /** Moves on from a member, unless somebody else is shown by now. */
    nextSwipe(decided: Pick<UserObject, 'UserId'>): void {
      if (shownCard(state)?.UserId !== decided.UserId) return;
      const index = state.index + 1;
      change({ ...state, index });
      if (index === state.cards.length) void getItems('more');
    },
    /** The card that was left last. */
    previousCard: () => state.cards[state.index - 1],
    /** Everybody has been seen. */
    isOver: () => state.cards.length === 0 && !state.awaited && !state.failed,
    /** Whether anything was ever asked for. */
    hasBegun: () => lastLoad > 0,
    open() {
      isOpen = true;
    },
    close() {
      isOpen = false;
    },
  };
}

export type Deck = ReturnType<typeof createDeck>;
