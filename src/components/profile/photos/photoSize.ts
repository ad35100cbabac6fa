import { useHeightWithin } from '@/components/user-interface/useHeightWithin';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { useWindowWidth } from '@/platform/screen/useWindowWidth';

/** What stands above and below the large photo: the header, and the tabs that peep in. */
const surroundings = 60 + 150;

export const photoMargin = VVStyle.responsiveSize(16);

export const usePhotoWidth = (): number => useWindowWidth() - 2 * photoMargin;

/** The height of a photo that fills the window, but for its surroundings. */
export const usePhotoHeight = (): number => useHeightWithin(surroundings);
