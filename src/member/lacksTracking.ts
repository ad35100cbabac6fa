import { advertising } from '@/platform/services/advertising';

/** On iPhones Facebook gives no access to whoever has refused to be tracked, although they agree there. */
export async function lacksTracking(): Promise<boolean> {
  const status = await advertising.status();
  return status === 'denied' || status === 'not-determined';
}
