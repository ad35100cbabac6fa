import type { ConversationListItem } from '../ConversationObject';

/** A row of the inbox, for tests: the conversation with this member. */
export const conversationRow = (
  userId: number,
  change: Partial<ConversationListItem> = {},
): ConversationListItem => ({
  conversation_id: 50_000 + userId,
  receiver_user: {
    user_id: userId,
    name: `Member ${userId}`,
    age: 31,
    profile_picture_url: '',
    profile_picture_url_retina: '',
    online_status: 'offline',
    is_muted: false,
  },
  message_text_short: 'Merhaba',
  unread_message_count: 0,
  is_superliked: false,
  formatted_label_timestamp_for_desktop: '12:30',
  get_message_pointer: 'message',
  get_profile_pointer: 'profile',
  ...change,
});
