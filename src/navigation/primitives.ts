import { FirebaseLogScreenView } from '@/analytics/screenViews';
import { IsUserHasSession } from '@/store/session';
import { isLoggedInAreaOpen, whenNavigationStands } from './openRoutes';
import { router } from './router';
import type { OuterRoutes, ParamsFor, RouteName } from './routes';

/**
 * Opens a route: an entry that the stack already holds comes back to the front with the new parameters,
 * without what lay above it. The logged-in area is opened by a reset after a login, never by this.
 */
export function NavigateTo<Name extends RouteName>(name: Name, params: ParamsFor<Name> = {}): void {
  FirebaseLogScreenView(name, params);
  whenNavigationStands(() => {
    if (name !== 'App' || isLoggedInAreaOpen()) router.open(name, params);
  });
}

/** Opens a route with nothing behind it. */
export function NavigateWithReset<Name extends keyof OuterRoutes>(
  name: Name,
  params: ParamsFor<Name> = {},
): void {
  FirebaseLogScreenView(name, params);
  whenNavigationStands(() => {
    if (name !== 'App' || IsUserHasSession()) router.reset(name, params);
  });
}

export function NavigateBack(): void {
  if (router.isReady() && router.canGoBack()) router.goBack();
}
