import { NavigateToAccount } from '@/navigation/NavigationFunctions';
import { router } from '@/navigation/router';

/** Back to the account's main page, unless the member has left the page by themselves meanwhile. */
export function backFrom(routeName: string): void {
  if (router.currentRoute() === routeName) NavigateToAccount();
}
