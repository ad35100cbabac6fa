import { isIOS } from '@/platform/platform';
import { advertising } from '@/platform/services/advertising';

/** On iPhones Facebook gives no access to whoever has refused to be tracked, although they agree there. */
export const lacksTracking = async (): Promise<boolean> =>
  isIOS() && (await advertising.status()) !== 'authorized';
