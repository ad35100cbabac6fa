import {
  HandleUrlCallbacksFromLinking,
  NavigationDeciderForUniversalLinks,
  parseLink,
} from '@/navigation/deepLinks';
import { getLaunchLink, onLink } from '@/platform/links';
import { settings } from '@/platform/settings';
import { GetSelfProfilePointer } from '@/store/session';

/** Keeps the navigation that the launch link asks for until the first screen stands. */
export async function initialUrlHandle(): Promise<void> {
  const link = parseLink((await getLaunchLink()) ?? '');
  if (link) NavigationDeciderForUniversalLinks(link);
}

/** Links that arrive later are followed at once, for as long as the app runs. */
export async function followLinks(): Promise<void> {
  onLink((url) => HandleUrlCallbacksFromLinking({ url }));
  await initialUrlHandle();
}

/** The page on which a member connects Instagram. It knows the member by their own profile's pointer. */
export const GenerateInstagramVerifyURL = async (): Promise<string> => {
  const query = new URLSearchParams([[settings.instagramQueryName, GetSelfProfilePointer()]]);
  return `${settings.apiBaseUrl}/registration/instagram/?${query}`;
};
