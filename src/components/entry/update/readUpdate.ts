import type { AppReleaseItem } from '@/api/records';
import type { FoundParams } from '@/navigation/routes';
import { settings } from '@/platform/settings';

/**
 * What the page shows. Only `false` means that it was opened without release information; then nothing is
 * required either. Without an address the app's own page of the store opens.
 */
export function readUpdate({
  latestRelease,
  allReleases,
  isRequired,
  storeLink,
}: FoundParams<'UpdateRequired'> = {}) {
  const hasReleases = latestRelease !== false;
  return {
    releases: hasReleases
      ? Array.isArray(allReleases)
        ? (allReleases as AppReleaseItem[])
        : []
      : undefined,
    link: (hasReleases && typeof storeLink === 'string' && storeLink) || settings.storePage,
    isRequired: hasReleases && isRequired === true,
  };
}
