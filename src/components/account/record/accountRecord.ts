import { api } from '@/api/api';
import type { AccountAnswer } from '@/api/records';
import { toldByCaller } from '@/api/services/serviceCall';
import { GetSession } from '@/member/sessionActions';
import { GetUserId } from '@/store/session';
import { EOfflineAPIActions } from '@/store/slices/offlineAPI';
import { store, useStore } from '@/store/store';
import { createAnswerOrder } from './answerOrder';

/** What the server holds of the member's account. */
export type MeAccountRecord = AccountAnswer;

const answers = createAnswerOrder();

export const OfflineAPI_Set_GetMeAccount = (record: MeAccountRecord | null) =>
  store.dispatch({ type: EOfflineAPIActions.SetGetMeAccount, object: record });

/** The record for all account pages; nothing until it has been loaded. */
export const OfflineAPI_Select_GetMeAccount = () =>
  useStore(({ offlineAPI }) => offlineAPI.getMeAccount ?? null);

/** Loads the record for all account pages. A failure leaves them the last one. */
export async function OfflineAPI_Fetch_MeAccount(): Promise<MeAccountRecord> {
  const memberId = GetUserId();
  const counts = answers.ask();
  const record = await api.settings.get.MeAccount();
  if (GetUserId() === memberId && counts()) OfflineAPI_Set_GetMeAccount(record);
  return record;
}

type Changed = (record: MeAccountRecord) => Partial<MeAccountRecord>;

/** Shows on all account pages what the server has accepted, whatever becomes of the reload that follows. */
export function accountHasChanged(changed: Changed): void {
  answers.change();
  const record = store.getState().offlineAPI.getMeAccount;
  if (record) OfflineAPI_Set_GetMeAccount({ ...record, ...changed(record) });
  toldByCaller(OfflineAPI_Fetch_MeAccount).catch(() => {});
}

/**
 * Sends a change of the account. Answers whether it still concerns anybody: the member may have left until the
 * server has accepted it.
 */
export async function changeAccount(
  send: () => Promise<unknown>,
  changed: Changed = () => ({}),
): Promise<boolean> {
  const memberId = GetUserId();
  try {
    await send();
  } catch (failure) {
    // Without an answer the server may have taken it all the same.
    if (GetUserId() === memberId) {
      toldByCaller(OfflineAPI_Fetch_MeAccount).catch(() => {});
      GetSession(true).catch(() => {});
    }
    throw failure;
  }
  if (GetUserId() !== memberId) return false;
  accountHasChanged(changed);
  return true;
}
