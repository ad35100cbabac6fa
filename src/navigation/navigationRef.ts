import { createNavigationContainerRef } from '@react-navigation/native';

type Params = Record<string, unknown>;

/** The app's one navigation container. */
export const navigationRef = createNavigationContainerRef<Record<string, Params | undefined>>();

let waiting: (() => void) | undefined;

/** Goes at once, or as soon as the container stands; of several wishes until then the last one counts. */
export function whenNavigationStands(go: () => void): void {
  if (navigationRef.isReady()) go();
  else waiting = go;
}

/** The container's own word that it stands. */
export function navigationStands(): void {
  waiting?.();
  waiting = undefined;
}

const loggedInArea = () =>
  navigationRef.isReady()
    ? navigationRef.getRootState()?.routes.find(({ name }) => name === 'App')
    : undefined;

/** True once the logged-in area is in the history, open or covered. */
export const isLoggedInAreaOpen = () => loggedInArea() !== undefined;

/** True once the logged-in area has drawn its own stack, so that a screen can be put above its first one. */
export const isLoggedInAreaReady = () => loggedInArea()?.state !== undefined;
