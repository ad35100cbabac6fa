import type * as phone from './httpCookies';

/** A browser's cookies belong to the site, and the app sends none. */
export const clearHttpCookies: typeof phone.clearHttpCookies = async () => {};
