/*
 * Flattens a notification from the server into the plain values that a row draws and opens, so the
 * row needn't know the record's nested shape.
 */
import type { NotificationItem } from '@/api/records';

/** One row of the notifications. */
export type NotificationItemObject = {
  userId: number;
  name: string;
  age: number;
  thumbnailURL: string;
  onlineStatus: string;
  notificationText: string;
  timeText: string;
  pointers: { getProfile: string; getMessage: string };
  /**
   * 'ntf_new_message' leads the row to a chat, any other value to a profile.
   */
  notificationType: string;
  /**
   * Turned round from the record's is_shown: what has not been shown yet is new.
   */
  isNew: boolean;
};

export const GenerateNotificationItemObjectForNotificationItemV2 = ({
  sender_info: sender,
  ...record
}: NotificationItem): NotificationItemObject => ({
  userId: sender.user_id,
  name: sender.name,
  age: sender.age,
  thumbnailURL: sender.profile_picture,
  onlineStatus: sender.online_status,
  notificationText: record.notification_message_text,
  timeText: record.timestamp.notification_pretty_date,
  pointers: { getProfile: record.get_profile_pointer, getMessage: record.get_message_pointer },
  notificationType: record.notification_type,
  isNew: !record.is_shown,
});
