import type { ComponentType } from 'react';

let loading: Promise<ComponentType> | undefined;

/**
 * Everything behind the login is loaded when it is first needed, so that the first screen doesn't wait for
 * it. A load that has failed can be tried again.
 */
export function loadLoggedInArea(): Promise<ComponentType> {
  loading ??= import('./MainContainerComp').then(
    ({ MainContainerComp }) => MainContainerComp,
    (error) => {
      loading = undefined;
      throw error;
    },
  );
  return loading;
}
