import * as account from './accountServices';
import * as app from './appServices';
import * as encounters from './encounterServices';
import * as messages from './messageServices';
import * as profiles from './profileServices';

/** All calls of the backend, by area, method and key: `api.swipe.post.SwipeRight(pointer)`. */
export const registry = { ...account, ...app, ...encounters, ...messages, ...profiles };
