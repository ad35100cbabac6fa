import { useCallback } from 'react';
import {
  NavigationHeaderAndFooterStatusChange,
  SetCurrentRouteIdentifier,
} from '@/navigation/NavigationFunctions';
import { useFocusEffect } from '@/navigation/router';

/** The pages about a member reach to the window's edges. */
export const useProfileFocus = (identifier = 'ProfileDetail') =>
  useFocusEffect(
    useCallback(() => {
      SetCurrentRouteIdentifier(identifier, '');
      NavigationHeaderAndFooterStatusChange('hideBoth', false);
    }, [identifier]),
  );
