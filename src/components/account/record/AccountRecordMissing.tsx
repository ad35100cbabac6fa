import { LoadFailed } from '@/components/lists/LoadFailed';
import { LoadingArea } from '@/components/lists/LoadingArea';
import type { LoadedAccount } from './useAccountRecord';

/** Stands in the place of what needs the account record while there is none. */
export function AccountRecordMissing({ hasFailed, error, reload }: LoadedAccount) {
  return hasFailed ? (
    <LoadFailed testID="account_load_failed" error={error} onTryAgain={reload} />
  ) : (
    <LoadingArea testID="account_loading_area" />
  );
}
