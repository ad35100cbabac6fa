import { useCallback, useRef } from 'react';
import { NavigateToAccount } from '@/navigation/NavigationFunctions';
import { useFocusEffect } from '@/navigation/router';

/**
 * Leads from a page back to the account's main page, unless the member has left it by themselves meanwhile. Opened
 * again it is another page, and keeps what is being typed there.
 */
export function useBackToAccount(): () => void {
  const isInFront = useRef(false);
  useFocusEffect(
    useCallback(() => {
      isInFront.current = true;
      return () => {
        isInFront.current = false;
      };
    }, []),
  );
  return () => {
    if (isInFront.current) NavigateToAccount();
  };
}
