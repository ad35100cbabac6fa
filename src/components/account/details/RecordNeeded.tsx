import type { ReactNode } from 'react';
import { AccountRecordMissing } from '../record/AccountRecordMissing';
import type { LoadedAccount } from '../record/useAccountRecord';

/** The button of a form that can be filled in before the account record is there, but not sent. */
export const RecordNeeded = ({
  account,
  children,
}: {
  account: LoadedAccount;
  children: ReactNode;
}) => (account.hasFailed ? <AccountRecordMissing {...account} /> : children);
