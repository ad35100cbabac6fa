import { createRetries } from '@/platform/retries';
import { GetUserId } from '@/store/session';

/** Tries that end with the login of the member for whom they were begun. */
export function createOwnRetries(...[run, longestPause]: Parameters<typeof createRetries>) {
  const memberId = GetUserId();
  return createRetries(() => GetUserId() === memberId && run(), longestPause);
}
