import { useRecord } from '@/components/lists/useRecord';
import { OfflineAPI_Fetch_MeAccount, OfflineAPI_Select_GetMeAccount } from './accountRecord';

/** The account record for a page, which loads it anew when it opens. */
export function useAccountRecord() {
  const { phase, error, reload } = useRecord('account', OfflineAPI_Fetch_MeAccount);
  const record = OfflineAPI_Select_GetMeAccount();
  return { record, hasFailed: record === null && phase === 'failed', error, reload };
}
export type LoadedAccount = ReturnType<typeof useAccountRecord>;
