import { api } from '@/api/api';
import { Language, type TextKey } from '@/localization/Language';
import { showQuestion } from '@/localization/showQuestion';
import { type MarkKind, setMark } from '@/member/marks';
import { showSuccess } from '@/member/showSuccess';
import { GetUserId } from '@/store/session';
import type { ProfileListContent } from './ProfileListContent';

type RowAction = {
  send: (member: ProfileListContent) => Promise<unknown>;
  /** What other screens show of it at once. */
  mark?: { kind: MarkKind; isOn: boolean };
  /** What is asked before; without it the action follows the press at once. */
  question?: { title: TextKey; message: TextKey };
  /** What the member is told afterwards. */
  success?: TextKey;
};

/** Shows the list without the member. */
export type RefreshList = () => unknown;

const unmatch: RowAction = {
  send: ({ user_id }) => api.match.delete.MeMatches(user_id),
  mark: { kind: 'unmatched', isOn: true },
  question: {
    title: 'ui_edit_dropdown_unmatch_selected',
    message: 'page_title_sms_notifications_text_9',
  },
};
const unfavorite: RowAction = {
  send: ({ user_id }) => api.favorites.delete.MeFavorites(user_id),
  mark: { kind: 'favorite', isOn: false },
  question: {
    title: 'ui_edit_dropdown_unfav_selected',
    message: 'page_title_sms_notifications_text_9',
  },
};
const rematch: RowAction = {
  send: ({ user_id, pointers }) => api.match.put.MeMatches(user_id, pointers.remakematch_pointer),
  mark: { kind: 'unmatched', isOn: false },
  success: 'not_interested_successfuly_removed_from_list',
};
const unblock: RowAction = {
  send: ({ user_id }) => api.block.delete.MeBlocks(user_id),
  mark: { kind: 'blocked', isOn: false },
  success: 'blocked_successfuly_removed_from_list',
};

const areYouSure = 'account_terminate_recurring_alert_berfore_title';

/** What a long press offers, by the list and its tab. */
export const longPressAction = (listingType: string, tab: string): RowAction | undefined => {
  if (listingType === 'match') return unmatch;
  return listingType === 'favorite' && tab === 'myFavorites' ? unfavorite : undefined;
};

/** What takes a member off the lists of those set aside. */
export const removeAction = (listingType: string): RowAction | undefined =>
  ({ notinterested: rematch, blocked: unblock })[listingType];

/** The same, asking first. */
export const approveAction = (listingType: string): RowAction | undefined =>
  ({
    notinterested: {
      ...rematch,
      question: { title: areYouSure, message: 'are_you_sure_rematch_user' },
    } as const,
    blocked: {
      ...unblock,
      question: { title: areYouSure, message: 'are_you_sure_unblock_user' },
    } as const,
  })[listingType];

const isSure = ({ title, message }: NonNullable<RowAction['question']>) =>
  new Promise<boolean>((resolve) =>
    showQuestion(
      Language(title),
      Language(message),
      () => resolve(true),
      () => resolve(false),
    ),
  );

/** From the question to the list that shows the result. A failed call has told the member and rejects. */
export async function act(
  { send, mark, question, success }: RowAction,
  member: ProfileListContent,
  refreshList: RefreshList,
): Promise<void> {
  if (question && !(await isSure(question))) return;
  const viewer = GetUserId();
  await send(member);
  if (GetUserId() !== viewer) return;
  if (mark) setMark(mark.kind, member.user_id, mark.isOn);
  const refreshed = refreshList();
  if (success) showSuccess(success);
  await refreshed;
}
