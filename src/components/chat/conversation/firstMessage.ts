/*
 * Logs an analytics event only for a user id that the list in device storage doesn't hold with
 * this type yet.
 */
import { firebaseAnalytics } from '@/platform/services/firebaseAnalytics';
import { storage } from '@/platform/storage/storage';
import { GetUserId } from '@/store/session';

const storageKey = 'uniqueHolders';
const type = 'first_message';
type Holder = { user_id?: unknown; type?: unknown };

/** Tells the analytics service of each member's first message from this device. */
export async function noteFirstMessage(): Promise<void> {
  const user_id = GetUserId();
  const kept: unknown = JSON.parse((await storage.get(storageKey)) || '[]') || [];
  const holders = Array.isArray(kept) ? (kept as (Holder | null)[]) : [];
  if (holders.some((holder) => holder?.user_id === user_id && holder.type === type)) return;
  // Stored before the event is logged: if the write fails, nothing is logged and a later call
  // tries again.
  await storage.set(storageKey, JSON.stringify([...holders, { user_id, type }]));
  firebaseAnalytics.logEvent(type, { user_id: String(user_id) });
}
