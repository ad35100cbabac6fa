import { CommonActions } from '@react-navigation/native';
import { FirebaseLogScreenView } from '@/analytics/screenViews';
import { IsUserHasSession } from '@/store/session';
import { isLoggedInAreaOpen, navigationRef, whenNavigationStands } from './navigationRef';

export type Params = Record<string, unknown>;

/**
 * A destination inside a nested stack names it at every level, and every level has to be told to return to
 * an entry that it already holds.
 */
function returning(params: Params): Params {
  if (typeof params.screen !== 'string') return params;
  return { ...params, params: returning((params.params as Params) ?? {}), pop: true };
}

/**
 * Opens a route: an entry that the stack already holds comes back to the front with the new parameters,
 * without what lay above it. The logged-in area is opened by a reset after a login, never by this.
 */
export function NavigateTo(name: string, params: Params = {}): void {
  FirebaseLogScreenView(name, params);
  whenNavigationStands(() => {
    if (name === 'App' && !isLoggedInAreaOpen()) return;
    navigationRef.dispatch(
      CommonActions.navigate(name, returning(params), { pop: true, merge: false }),
    );
  });
}

/** Opens a route with nothing behind it. */
export function NavigateWithReset(name: string, params: Params = {}): void {
  FirebaseLogScreenView(name, params);
  whenNavigationStands(() => {
    if (name === 'App' && !IsUserHasSession()) return;
    navigationRef.reset({ index: 0, routes: [{ name, params }] });
  });
}

export function NavigateBack(): void {
  if (navigationRef.isReady() && navigationRef.canGoBack()) navigationRef.goBack();
}
