import { VVStyle } from '@/components/user-interface/VVStyle';
import { useStore } from '@/store/store';

/** What stands above and below the large photo: the header, and the tabs that peep in. */
const surroundings = 60 + 150;

export const photoMargin = VVStyle.responsiveSize(16);
export const photoWidth = VVStyle.deviceWidth - 2 * photoMargin;

/** The height of a photo that fills the window, but for its surroundings. */
export const usePhotoHeight = (): number =>
  useStore(({ temporaryAppState }) => {
    const { top, bottom } = temporaryAppState.safeAreaInsets;
    return VVStyle.deviceHeight - top - bottom - surroundings;
  });
