import { testControl } from '@/platform/services/recorder';
import { store } from '@/store/store';
import { isLoggedInAreaReady } from './openRoutes';
import { NavigateTo } from './primitives';
import { type Params, router } from './router';

/** Lets a browser test open any route, also one that no button leads to yet. Does nothing without a test. */
export function offerRoutesToTests(): void {
  const control = testControl();
  if (!control) return;
  control.currentRoute = () => (router.isReady() ? router.currentRoute() : undefined);
  control.openRoute = (name: string, params?: Params) => {
    const { isAppInitialized } = store.getState().temporaryAppState;
    const stands = name === 'App' ? isLoggedInAreaReady() : isAppInitialized;
    if (stands) (NavigateTo as (name: string, params?: Params) => void)(name, params);
    return stands;
  };
}
