import {
  HandleUrlCallbacksFromLinking,
  NavigationDeciderForUniversalLinks,
  parseLink,
} from '@/navigation/deepLinks';
import { getLaunchLink, onLink } from '@/platform/device/links';

/** Keeps the navigation that the launch link asks for until the first screen stands. */
export async function initialUrlHandle(): Promise<void> {
  const url = await getLaunchLink();
  if (url) NavigationDeciderForUniversalLinks(parseLink(url));
}

let isFollowing = false;

/** Links that arrive later are followed at once, for as long as the app runs. */
export async function StartURLCatcher(): Promise<void> {
  if (!isFollowing) onLink((url) => HandleUrlCallbacksFromLinking({ url }));
  isFollowing = true;
  await initialUrlHandle();
}
