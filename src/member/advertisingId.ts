import { advertising } from '@/platform/services/advertising';
import { changePersisted } from '@/store/changePersisted';

const keep = (id: string, isLimited: boolean) =>
  changePersisted({ advertisingID: id, isLimitAdTrackingEnabled: isLimited });

/** Asks the member about tracking where the system wants that; fails with false. */
export async function GetAndSetAdvertisingID(): Promise<true> {
  try {
    const { id, isLimited } = await advertising.askAndRead();
    keep(id, isLimited);
    return true;
  } catch {
    throw false;
  }
}

/** Keeps what the member allows at present, without asking. */
export async function SetAdvertisingIdByTrackingStatus(): Promise<void> {
  const status = await advertising.status().catch(() => 'unavailable' as const);
  if (status === 'denied') {
    keep('', true);
    return;
  }
  const info = await advertising.read().catch(() => ({ id: '', isLimited: false }));
  keep(info.id, info.isLimited);
}
