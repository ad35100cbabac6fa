import type * as phone from './secureStorage';

/** Browsers have no encrypted storage: secrets live as long as the tab, so a new tab asks for the login. */
export const secureStorage: typeof phone.secureStorage = {
  get: async (key) => sessionStorage.getItem(key),
  set: async (key, value) => sessionStorage.setItem(key, value),
  remove: async (key) => sessionStorage.removeItem(key),
  clear: async () => sessionStorage.clear(),
  // They go with the tab.
  forgetEarlierInstall: async () => {},
};
