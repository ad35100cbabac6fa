import { GetSession } from '@/member/sessionActions';
import { storage } from '@/platform/storage/storage';
import { GetUserId } from '@/store/session';

const mostAttempts = 5;

/** Asks for the session up to five times; only the last failure is told. */
export async function refreshSession(): Promise<void> {
  const memberId = GetUserId();
  for (let attempt = 1; attempt <= mostAttempts; attempt++) {
    try {
      await GetSession(attempt < mostAttempts);
      await storage.set('sessionId', '').catch(() => {});
      return;
    } catch {
      if (GetUserId() !== memberId) return;
    }
  }
}
