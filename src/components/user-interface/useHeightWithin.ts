import { useStore } from '@/store/store';
import { VVStyle } from './VVStyle';

/** The height that the phone's own bars and the app's surroundings leave of the window. */
export const useHeightWithin = (surroundings: number): number =>
  useStore(({ temporaryAppState }) => {
    const { top, bottom } = temporaryAppState.safeAreaInsets;
    return VVStyle.deviceHeight - top - bottom - surroundings;
  });
