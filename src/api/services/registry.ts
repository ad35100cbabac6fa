import type * as account from './accountServices';
import type * as app from './appServices';
import type * as encounters from './encounterServices';
import type * as messages from './messageServices';
import type * as profiles from './profileServices';

type Registry = typeof account & typeof app & typeof encounters & typeof messages & typeof profiles;
type Area = keyof Registry;

/** In the order in which a start needs them: the first screen waits for the first file only. */
const files: (() => Partial<Registry>)[] = [
  () => require('./appServices'),
  () => require('./accountServices'),
  () => require('./messageServices'),
  () => require('./encounterServices'),
  () => require('./profileServices'),
];

/**
 * All calls of the backend, by area, method and key: `api.swipe.post.SwipeRight(pointer)`. A file of calls
 * is set up when one of its areas is first used.
 */
export const registry = new Proxy({} as Registry, {
  get: (_, area) => files.find((file) => area in file())?.()[area as Area],
});
