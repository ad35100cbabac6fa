import type * as phone from './defaultOrigin';

/** The page's own server is the backend, unless a setting says otherwise. */
export const defaultOrigin: typeof phone.defaultOrigin = window.location.origin;
export const liveChannelOrigin: typeof phone.liveChannelOrigin = defaultOrigin;
