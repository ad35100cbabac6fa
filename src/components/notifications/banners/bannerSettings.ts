import { storage } from '@/platform/storage/storage';
import type { InAppNotification } from './InAppNotification';

const storageKey = 'inAppNotificationSettings';
const defaults = { chat: 2, wink: 2, favorite: 2, visit: 2, like: 2 };
/** 0 switches a kind off. */
export type InAppNotificationSettings = typeof defaults;

export const defaultBannerSettings: InAppNotificationSettings = defaults;

/** Which banners this device is to show. */
export async function readBannerSettings(): Promise<InAppNotificationSettings> {
  try {
    const text = await storage.get(storageKey);
    if (text) {
      const stored: unknown = JSON.parse(text);
      return typeof stored === 'object' ? { ...defaults, ...stored } : defaults;
    }
    await storage.set(storageKey, JSON.stringify(defaults));
  } catch {
    // What can't be read leaves all of them on.
  }
  return defaults;
}

export function isKindOn(
  settings: InAppNotificationSettings,
  kind: InAppNotification['notificationType'],
): boolean {
  if (kind === 'forced') return true;
  return settings[kind === 'message' ? 'chat' : kind] !== 0;
}
