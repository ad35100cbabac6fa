import type { UserObject } from '@/components/profile/record/UserModels';

/** What a card may ask of its deck. */
export type CardFunctions = {
  nextSwipe: (decided: UserObject) => void;
  previousSwipe: () => Promise<void>;
  /** Whether the deck is on screen: news about a card has no place on another one. */
  isInFront: () => boolean;
};

/** What the buttons on the photo do. */
export type CardActions = Record<Decision, () => void>;
export type Decision = 'undo' | 'swipeLeft' | 'swipeRight' | 'superLike';
