/*
 * Passes on the browser's connection state, at once and at each change, until the returned
 * function is called.
 */
import type * as phone from './network';

export const onNetworkChange: typeof phone.onNetworkChange = (listener) => {
  const tell = () =>
    listener({
      isConnected: navigator.onLine,
      connectionType: navigator.onLine ? 'wifi' : 'none',
    });
  // The events tell of changes alone, so the present state has to go out first.
  tell();
  window.addEventListener('online', tell);
  window.addEventListener('offline', tell);
  return () => {
    window.removeEventListener('online', tell);
    window.removeEventListener('offline', tell);
  };
};
