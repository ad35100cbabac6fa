import { ErrorSystemShowErrorWithErrorCode } from '@/api/ErrorCodeSystem';
import { EAppErrorID } from '@/api/errorIds';
import { GetSession } from '@/member/sessionActions';
import { showSuccess } from '@/member/showSuccess';
import { GetUserId } from '@/store/session';
import { type MeAccountRecord, OfflineAPI_Fetch_MeAccount } from '../record/accountRecord';

async function look(): Promise<void> {
  const memberId = GetUserId();
  let record: Partial<MeAccountRecord>;
  try {
    record = await OfflineAPI_Fetch_MeAccount();
  } catch {
    if (GetUserId() === memberId)
      ErrorSystemShowErrorWithErrorCode(EAppErrorID.INSTAGRAM_LOGIN_ACCOUNT_FAIL);
    return;
  }
  if (GetUserId() !== memberId) return;
  if (!record.social_connections) {
    ErrorSystemShowErrorWithErrorCode(EAppErrorID.INSTAGRAM_LOGIN_ACCOUNT_CATCH);
  } else if (record.social_connections.instagram_confirmation) {
    GetSession(true).catch(() => {});
    showSuccess('account_social_media_connections_connect_success');
  }
}

/**
 * Looks whether Instagram is linked now that the member is back from the server's page for it, and says so. For
 * the overlay that opens that page; `hide` ends its waiting.
 */
export const successCheck = (hide: () => void): Promise<void> => look().finally(hide);
