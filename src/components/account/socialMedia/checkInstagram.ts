import { ErrorSystemShowErrorWithErrorCode } from '@/api/ErrorCodeSystem';
import { EAppErrorID } from '@/api/errorIds';
import { GetSession } from '@/member/sessionActions';
import { type MeAccountRecord, OfflineAPI_Fetch_MeAccount } from '../record/accountRecord';

/** Asks the server whether Instagram is linked, once the member is back from its page. */
export async function checkInstagram(): Promise<boolean> {
  let record: Partial<MeAccountRecord>;
  try {
    record = await OfflineAPI_Fetch_MeAccount();
  } catch {
    ErrorSystemShowErrorWithErrorCode(EAppErrorID.INSTAGRAM_LOGIN_ACCOUNT_FAIL);
    return false;
  }
  if (!record.social_connections) {
    ErrorSystemShowErrorWithErrorCode(EAppErrorID.INSTAGRAM_LOGIN_ACCOUNT_CATCH);
    return false;
  }
  const { instagram_confirmation } = record.social_connections;
  // The member's photos there are offered by what the session knows.
  if (instagram_confirmation) GetSession(true).catch(() => {});
  return instagram_confirmation;
}
