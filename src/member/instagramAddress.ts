import { GetBaseUrl } from '@/api/platformConfig';
import { settings } from '@/platform/settings';
import { GetSelfProfilePointer } from '@/store/session';

/** The page on which a member connects Instagram. It knows the member by their own profile's pointer. */
export async function GenerateInstagramVerifyURL(): Promise<string> {
  const query = new URLSearchParams([[settings.instagramQueryName, GetSelfProfilePointer()]]);
  return `${GetBaseUrl()}/registration/instagram/?${query}`;
}
