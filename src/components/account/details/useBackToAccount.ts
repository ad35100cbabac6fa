import { NavigateToAccount } from '@/navigation/NavigationFunctions';
import { useIsInFront } from '@/navigation/useIsInFront';

/**
 * Leads from a page back to the account's main page, unless the member has left it by themselves meanwhile. Opened
 * again it is another page, and keeps what is being typed there.
 */
export function useBackToAccount(): () => void {
  const isInFront = useIsInFront();
  return () => {
    if (isInFront()) NavigateToAccount();
  };
}
