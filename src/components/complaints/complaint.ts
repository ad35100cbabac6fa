import { api } from '@/api/api';
import { TestIDs } from '@/components/user-interface/testIdentifiers/TestIDs';
import { Language, type TextKey } from '@/localization/Language';
import { GetBlockUserAuthCode } from '@/store/session';

/** Whom a complaint is about, as the page that opens the form knows them. */
export type Complained = {
  userId: number;
  userPhoto?: string;
  userName?: string;
  /** The post that is complained about. */
  feedItemId?: number;
};

export type Complaint = { reason: number; text: string; isBlocking: boolean };

/** The server's number of each reason, in the order of the list. */
export const reasons: readonly (readonly [id: number, title: TextKey])[] = [
  [7, 'popup_report_reason_7'],
  [12, 'popup_report_reason_12'],
  [2, 'popup_report_reason_2'],
  [4, 'popup_report_reason_4'],
  [5, 'popup_report_reason_5'],
  [14, 'popup_report_reason_14'],
  [9, 'popup_report_reason_9'],
];

/** What is still missing before the complaint can be sent. */
export function missingIn({ reason, text }: Complaint): TextKey | undefined {
  if (reason === 0) return 'mobile_profile_reason';
  return text.replaceAll(' ', '').length < 3 ? 'popup_report_textarea_placeholder' : undefined;
}

const sendAbout =
  (about: 'profile' | 'message') =>
  async ({ userId }: Complained, { reason, text, isBlocking }: Complaint) => {
    const block = isBlocking ? 1 : 0;
    const answer = await api.report.post.MeComplaints(
      text,
      userId,
      about,
      0,
      reason,
      block,
      GetBlockUserAuthCode(),
    );
    return answer.error_detail_message ?? '';
  };

/** What a complaint is about: who takes it, what the member reads then, and the name of the text field. */
export const kinds = {
  profile: {
    send: sendAbout('profile'),
    fieldId: TestIDs.USER_ACTIONS.INPUTS.USER_REPORT_REASON_PROFILE,
  },
  message: { send: sendAbout('message'), fieldId: TestIDs.USER_ACTIONS.INPUTS.USER_REPORT_REASON },
  post: {
    send: async ({ userId, feedItemId }: Complained, { reason, text, isBlocking }: Complaint) => {
      await api.newsFeeds.post.NewsFeedNewsFeedIdComplaint(
        feedItemId,
        text,
        userId,
        reason,
        isBlocking ? 1 : 0,
        GetBlockUserAuthCode(),
      );
      return Language('remove_from_match_success_title');
    },
    fieldId: TestIDs.USER_ACTIONS.INPUTS.USER_REPORT_REASON_FEED,
  },
};
