import type { AppReleaseItem } from '@/api/records';
import { settings } from '@/platform/settings';

export type UpdateParameters = {
  latestRelease?: AppReleaseItem | false;
  allReleases?: AppReleaseItem[] | false;
  isRequired?: boolean;
  storeLink?: string | false;
};

/**
 * What the page shows. Only `false` means that it was opened without release information; then nothing is
 * required either. Without an address the app's own page of the store opens.
 */
export function readUpdate({
  latestRelease,
  allReleases,
  isRequired,
  storeLink,
}: UpdateParameters = {}) {
  const hasReleases = latestRelease !== false;
  return {
    releases: hasReleases ? (Array.isArray(allReleases) ? allReleases : []) : undefined,
    link: (hasReleases && storeLink) || settings.storePage,
    isRequired: hasReleases && isRequired === true,
  };
}
