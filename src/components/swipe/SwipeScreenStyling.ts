import { useHeightWithin } from '@/components/user-interface/useHeightWithin';
import { VVStyle } from '@/components/user-interface/VVStyle';

/** What stands above and below a card: the deck's header and the tab bar. */
const surroundings = VVStyle.responsiveSize(60 + 60);

/** The measures that the parts of a card share. */
export const SwipeScreenStyling = {
  RS: VVStyle.responsiveSize,
  /** Of the card's first view. */
  CORNER: VVStyle.responsiveSize(16),
  /** Of the super like's bar that peeps in below the photo. */
  SUPERLIKE_BAR_HEIGHT: VVStyle.responsiveSize(62),
  SUPERLIKE_BAR_HEIGHT_WITH_PADDING: VVStyle.responsiveSize(78),
};

/** The height of a card's first view. */
export const useCardHeight = (): number => useHeightWithin(surroundings);
