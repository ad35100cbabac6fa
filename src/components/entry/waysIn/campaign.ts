import { storage } from '@/platform/storage/storage';

type Campaign = { utm_source?: string; utm_medium?: string; utm_campaign?: string };

/** The campaign that a stored text names: all three of its values or none. */
export function readCampaign(stored: string | null): Campaign {
  try {
    const { utm_source, utm_medium, utm_campaign } = JSON.parse(stored || '{}') ?? {};
    const isWhole = [utm_source, utm_medium, utm_campaign].every(
      (value) => typeof value === 'string' && value !== '',
    );
    return isWhole ? { utm_source, utm_medium, utm_campaign } : {};
  } catch {
    return {};
  }
}

/** The campaign whose link brought this phone's member here; storage that fails knows of none. */
export const storedCampaign = async (): Promise<Campaign> =>
  readCampaign(await storage.get('utmSourceJSON').catch(() => null));
