/** What the service's staff can approve, and how the member hears of it. */
export const approvalTexts = {
  ntf_profile_approval: {
    title: 'modal_popup_notification_profile_approval_title',
    body: 'modal_popup_notification_profile_approval_body',
  },
  ntf_first_profile_approval: {
    title: 'modal_popup_notification_first_profile_approval_title',
    body: 'modal_popup_notification_first_profile_approval_body',
  },
  ntf_picture_approval: {
    title: 'modal_popup_notification_picture_approval_title',
    body: 'modal_popup_notification_picture_approval_body',
  },
} as const;
export type ApprovalKey = keyof typeof approvalTexts;
