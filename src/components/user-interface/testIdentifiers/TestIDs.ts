/** Identifiers by which interface tests find the elements of the other screens. */
export const TestIDs = {
  NEWS_FEED: {
    INPUTS: {
      HOME_STATUS_SHARE: 'news_feed_status_share_input_005',
    },
    BUTTONS: {
      HOME_STATUS_SHARE_BUTTON: 'news_feed_status_share_send_button_005',
      HOME_STATUS_SHARE_PICTURE_BUTTON: 'news_feed_status_share_select_photo_009',
      HOME_STATUS_SHARE_PICTURE_INPUT_BUTTON: 'news_feed_status_share_photo_009',
    },
  },
  USER_ACTIONS: {
    BUTTONS: {
      NAVIGATE_PROFILE: 'navigate_profile',
      PROFILE_THREE_DOTS: 'profile_three_dots',
      FAVORITE: 'favorite_button_013',
      VISIT_PROFILE: 'visit_profile_013',
      LIKE_PROFILE: 'like_profile_13',
      SEND_MESSAGE: 'send_message',
      THREE_DOTS: 'feed_three_dots',
      CHAT_THREE_DOTS: 'chat_three_dots',
      SEND_REPORT_BUTTON: 'send_report_button',
      SEND_REPORT_BUTTON_FEED: 'send_report_button_nf',
      SEND_REPORT_BUTTON_PROFILE: 'send_report_button_profile',
      MESSAGE: 'chat_button_nf',
    },
    INPUTS: {
      USER_REPORT_REASON_FEED: 'user_report_reason_nf',
      USER_REPORT_REASON_PROFILE: 'user_report_reason_profile',
      USER_REPORT_REASON: 'user_report_reason',
      USER_REPORT_SELECT_REASON: 'user_report_select_reason',
    },
  },
  LISTING: {
    MESSAGES_THREE_DOTS: 'messages_list_three_dots',
  },
  BOTTOM_MENU: {
    MESSAGES: 'messages_button',
    NOTIFICATIONS: 'notifications_button',
  },
  CHAT: {
    HEADER: 'chat_header',
    SENT_MESSAGES_TAB: 'sent_messages_tab',
    ARCHIVED_MESSAGES_TAB: 'archived_messages_tab',
  },
} as const;
