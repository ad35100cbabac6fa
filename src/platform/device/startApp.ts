/** Phones want the app's root registered before the bundle has run to its end. */
export const startApp = (start: () => void): void => start();
