/*
 * Static tables that drive the notification settings: the groups and their kinds fill the list,
 * and the channels become the switches of each kind. Array order is display order. Titles and
 * descriptions are only looked up as texts, but the keys of kinds and channels are also the names
 * used in the data exchanged with the server, so they can't be renamed here alone.
 */
import type { NotificationSetting } from '@/api/records';
import type { TextKey } from '@/localization/Language';

/**
 * `key` finds the kind's loaded setting and gets `_json` added when a change is sent:
 * `ntf_new_wink` goes out as `ntf_new_wink_json`. It must be unique across all groups, as the
 * switches take the first group that holds it.
 */
type NotificationKind = { title: TextKey; key: string };
type NotificationGroup = {
  /**
   * Serves as the React key of the group's section, so no two groups may share one.
   */
  key: string;
  title: TextKey;
  /**
   * Shown in two places: below the group's rows in the list, and above the switches of each of its
   * kinds.
   */
  description: TextKey;
  kinds: readonly NotificationKind[];
};

/** What a member can be told of, in the order of the page. */
export const NotificationSettingsGroups: readonly NotificationGroup[] = [
  {
    key: 'message',
    title: 'notification_settings_message_title',
    description: 'notification_settings_message_description',
    kinds: [
      { title: 'notification_settings_message_item_new_message', key: 'ntf_new_message' },
      { title: 'notification_settings_message_item_message_read', key: 'ntf_read_message' },
    ],
  },
  {
    key: 'match',
    title: 'notification_settings_match_title',
    description: 'notification_settings_match_description',
    kinds: [
      { title: 'notification_settings_match_item_new_match', key: 'ntf_new_match' },
      { title: 'notification_settings_match_item_new_swipe_match', key: 'ntf_new_swipe_match' },
      {
        title: 'notification_settings_match_item_new_swipe_likes_waiting',
        key: 'ntf_new_swipe_likes_waiting',
      },
    ],
  },
  {
    key: 'interactions',
    title: 'notification_settings_interactions_title',
    description: 'notification_settings_interactions_description',
    kinds: [
      { title: 'notification_settings_interactions_item_new_visit', key: 'ntf_new_visit' },
      { title: 'notification_settings_interactions_item_new_wink', key: 'ntf_new_wink' },
      { title: 'notification_settings_interactions_item_new_favorite', key: 'ntf_new_favorite' },
      { title: 'notification_settings_interactions_item_new_like', key: 'ntf_new_like' },
    ],
  },
  {
    key: 'system',
    title: 'notification_settings_system_title',
    description: 'notification_settings_system_description',
    kinds: [
      { title: 'notification_settings_system_item_suggested_user', key: 'ntf_suggested_user' },
      {
        title: 'notification_settings_system_item_new_swipe_candidates',
        key: 'ntf_new_swipe_candidates',
      },
      { title: 'notification_settings_system_item_new_picture', key: 'ntf_new_picture' },
      { title: 'notification_settings_system_item_online_user', key: 'ntf_new_online_user' },
      { title: 'notification_settings_system_item_new_users', key: 'ntf_new_users' },
    ],
  },
];

/** The ways in which a notification can reach a member. */
export const notificationChannels: readonly {
  /**
   * Tied to the fields of the setting, so a misspelt channel doesn't compile. A further channel
   * also needs its line in `changedSetting`, which builds the setting field by field.
   */
  key: keyof NotificationSetting;
  title: TextKey;
}[] = [
  { key: 'allow_app_open', title: 'notification_settings_switch_title_app_open' },
  { key: 'allow_app_closed', title: 'notification_settings_switch_title_app_closed' },
  { key: 'allow_email', title: 'notification_settings_switch_title_email' },
];
