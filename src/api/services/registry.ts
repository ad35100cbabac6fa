import * as account from './accountServices';
import * as app from './appServices';
import * as encounters from './encounterServices';
import * as messages from './messageServices';
import * as profiles from './profileServices';

type Registry = typeof account & typeof app & typeof encounters & typeof messages & typeof profiles;
type Area = keyof Registry;

/** In the order in which a start needs them; the first screen waits for the first file only. */
const files: (() => Partial<Registry>)[] = [
  () => app,
  () => account,
  () => messages,
  () => encounters,
  () => profiles,
];

/**
 * All calls of the backend, by area, method and key: `api.swipe.post.SwipeRight(pointer)`. A file of calls
 * is set up when an area of it is first used.
 */
export const registry = new Proxy({} as Registry, {
  get: (_, area) => files.find((file) => area in file())?.()[area as Area],
});
