import { useCallback } from 'react';
import type { HeaderAndTabMode } from '@/store/slices/functions';
import {
  NavigationHeaderAndFooterStatusChange,
  SetCurrentRouteIdentifier,
} from './NavigationFunctions';
import { useFocusEffect } from './router';

/** Whenever the screen comes to the front, it says who it is and which of the app's bars stand around it. */
export const useScreenInFront = (
  name: string,
  subName = '',
  bars: HeaderAndTabMode = 'showBoth',
  keepInsets = true,
): void =>
  useFocusEffect(
    useCallback(() => {
      SetCurrentRouteIdentifier(name, subName);
      // Alone, it would leave the tab bar as the last screen had it.
      if (bars === 'hideTop') NavigationHeaderAndFooterStatusChange('showBoth', keepInsets);
      NavigationHeaderAndFooterStatusChange(bars, keepInsets);
    }, [name, subName, bars, keepInsets]),
  );
