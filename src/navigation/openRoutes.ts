import { router } from './router';

let waiting: (() => void) | undefined;

/** Goes at once, or as soon as the first screen stands; of several wishes until then the last one counts. */
export function whenNavigationStands(go: () => void): void {
  if (router.isReady()) go();
  else waiting = go;
}

/** The navigation's own word that it stands. */
export function navigationStands(): void {
  waiting?.();
  waiting = undefined;
}

const loggedInArea = () =>
  router.isReady() ? router.outerRoutes().find(({ name }) => name === 'App') : undefined;

/** True once the logged-in area is in the history, open or covered. */
export const isLoggedInAreaOpen = () => loggedInArea() !== undefined;

/** True once the logged-in area has drawn its own stack, so that a screen can be put above its first one. */
export const isLoggedInAreaReady = () => loggedInArea()?.isDrawn === true;
