import type * as phone from './startApp';

/**
 * Starts once the bundle has run. React Native Web's style sheet runs into errors that it catches, and a
 * browser that is watched (developer tools, test runners) keeps the whole stack of each: one that reaches
 * down to the bundle's own run makes it read the whole bundle again.
 */
export const startApp: typeof phone.startApp = (start) => queueMicrotask(start);
