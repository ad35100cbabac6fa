import { openLink } from '@/platform/device/links';
import { isAndroid } from '@/platform/platform';

const isLink = (text: string) => /^[a-z][a-z0-9+.-]*:\/\//i.test(text);

/** The page of the store that offers an update; the server names it by a link or by a bare package name. */
export function storePage(linkOrPackageName: string): string {
  if (isLink(linkOrPackageName)) return linkOrPackageName;
  const name = encodeURIComponent(linkOrPackageName);
  return isAndroid()
    ? `https://play.google.com/store/apps/details?id=${name}`
    : `https://apps.apple.com/app/${name}`;
}

export const openStore = (linkOrPackageName: string) => openLink(storePage(linkOrPackageName));
