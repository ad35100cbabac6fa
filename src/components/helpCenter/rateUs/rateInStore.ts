import { openStore } from '@/member/openStore';
import { askForReview } from '@/platform/services/storeReview';
import { settings } from '@/platform/settings';

type RatingResult = { success: boolean; errorMessage?: string };

const attempt = async (ask: () => Promise<unknown>): Promise<RatingResult> => {
  try {
    await ask();
    return { success: true };
  } catch (error) {
    return { success: false, errorMessage: String(error) };
  }
};

/** Lets the member rate the app: inside it when that is preferred and possible, else on its page in the store. */
export async function rateInStore(preferInApp: boolean): Promise<RatingResult> {
  const openPage = () => attempt(() => openStore(settings.storePage));
  if (!preferInApp) return openPage();
  const inApp = await attempt(askForReview);
  if (inApp.success) return inApp;
  return { ...inApp, ...(await openPage()) };
}
