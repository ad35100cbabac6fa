import { askOutside, testControl } from '../services/recorder';
import type * as phone from './links';

/**
 * The address that opened the page. It leaves the address bar, with the pointers and codes that it holds, and
 * does so before the browser's history gets its next entry: no "Back" leads to it again.
 */
function takeAddress(): string | null {
  const { pathname, search, href } = window.location;
  if (pathname === '/' && search === '') return null;
  history.replaceState(history.state, '', '/');
  return href;
}
const launchLink = takeAddress();

export const getLaunchLink: typeof phone.getLaunchLink = async () => launchLink;

export const onLink: typeof phone.onLink = (listener) => {
  const control = testControl();
  if (!control) return () => {};
  control.openLink = listener;
  return () => {
    control.openLink = undefined;
  };
};

export const openLink: typeof phone.openLink = async (url) => {
  const isOpened = askOutside('links.open', [url], true);
  const opened = testControl() ? isOpened : window.open(url, '_blank');
  // Browsers keep back windows that no press has asked for.
  if (!opened) throw new Error('The browser has blocked the window.');
  if (typeof opened === 'object') opened.opener = null;
};

export const openAppSettings: typeof phone.openAppSettings = async () => {
  askOutside('links.openAppSettings', [], undefined);
};
