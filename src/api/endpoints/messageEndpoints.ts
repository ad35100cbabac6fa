/*
 * Declares the areas for conversations, counters, the news feed and notifications as tables that
 * `endpointLayers` expands into their four exports. Path values normally lead the argument list in
 * path order, but a row that repeats a path name among its columns moves that value to the
 * column's position. Argument order therefore differs between rows on the same path, and
 * reordering columns changes the signature that callers see.
 */
import { endpointLayers } from './endpointLayers';
import { field, file, get, inWireOrder, json, post, put, remove } from './endpointTable';

/**
 * The GET of one conversation names `otherUserId` last, so ("abc", 7) requests
 * `me/conversations/7?get_profile_pointer=abc`; the DELETE and POST on that path take the id
 * first. Posting a photo takes the receiver, the file, then `auth_code` twice: the first goes to
 * the query, the second into the form, where the wire order puts it ahead of the file. In the
 * DELETE, `conversation_id_array_json` may be an array, sent as a repeated key, or a string, sent
 * as one value. The suggestions path starts with a slash and so keeps its own version, v10.
 */
export const {
  ConversationsApiParamCreator,
  ConversationsApiFp,
  ConversationsApiFactory,
  ConversationsApi,
} = endpointLayers('Conversations', {
  apiUserV102MeConversationsArchivedGet: inWireOrder(
    ['get_archived_conversations_pointer', 'page', 'search_name'],
    get('me/conversations/archived', 'page', 'get_archived_conversations_pointer?', 'search_name?'),
  ),
  apiUserV102MeConversationsGet: get(
    'me/conversations',
    'page?',
    'search_name?',
    'only_favored_user?',
  ),
  apiUserV102MeConversationsInboxDelete: remove('me/conversations/inbox'),
  apiUserV102MeConversationsNewGet: get(
    'me/conversations/new',
    'page?',
    'search_name?',
    'only_favored_user?',
  ),
  apiUserV102MeConversationsOtherUserIdDelete: remove(
    'me/conversations/{otherUserId}',
    'conversation_id_array_json?',
    'delete_from_archive?',
    'mark_as_read?',
  ),
  apiUserV102MeConversationsOtherUserIdGet: get(
    'me/conversations/{otherUserId}',
    'get_profile_pointer',
    'otherUserId',
  ),
  apiUserV102MeConversationsOtherUserIdPost: post(
    'me/conversations/{otherUserId}',
    json<{
      message_text: string;
      send_message_pointer: string;
      quote: string;
      is_superlike: boolean;
    }>(),
  ),
  apiUserV102MeConversationsReceiverUserIdEmojiDelete: remove(
    'me/conversations/{receiverUserId}/emoji',
    'conversation_id?',
    'conversation_message_id?',
  ),
  apiUserV102MeConversationsReceiverUserIdEmojiPost: post(
    'me/conversations/{receiverUserId}/emoji',
    json(),
  ),
  apiUserV102MeConversationsReceiverUserIdIsTypingPut: put(
    'me/conversations/{receiverUserId}/is_typing',
  ),
  apiUserV102MeConversationsReceiverUserIdPhotosConversationMessageIdDelete: remove(
    'me/conversations/{receiverUserId}/photos/{conversationMessageId}',
    'receiver_user_id?',
    'conversation_message_id?',
    'conversation_id?',
    'pictures_in_message_id?',
    'auth_code?',
  ),
  apiUserV102MeConversationsReceiverUserIdPhotosPost: inWireOrder(
    ['auth_code', 'FileData'],
    post(
      'me/conversations/{receiverUserId}/photos',
      file('FileData'),
      'auth_code?',
      field('auth_code'),
    ),
  ),
  apiUserV102MeConversationsRestoreOtherUserIdPut: put('me/conversations/restore/{otherUserId}'),
  apiUserV102MeConversationsSentDelete: remove('me/conversations/sent'),
  apiUserV102MeConversationsSentGet: get(
    'me/conversations/sent',
    'page?',
    'search_name?',
    'only_favored_user?',
  ),
  apiUserV10MessageSuggestionsPost: post(
    '/api/user/v10/message/suggestions',
    'other_user_id?',
    json(),
  ),
});

/**
 * None of these takes a value, so the options of the call are the first argument.
 */
export const { CountApiParamCreator, CountApiFp, CountApiFactory, CountApi } = endpointLayers(
  'Count',
  {
    apiUserV102MeAvailableBoostsSuperlikesGet: get('me/available-boosts-superlikes'),
    apiUserV102MeCountsBadgeGet: get('me/counts/badge'),
    apiUserV102MeCountsGet: get('me/counts'),
  },
);

/**
 * Liking takes the id and then a body, but removing a like takes the pointer first: ("abc", 5)
 * gives `DELETE news_feed/5/likes?news_feed_like_pointer=abc`. Listing likes has two separate
 * required ids, `newsfeed_id` for the query and `newsFeedId` for the path: (5, 5) gives
 * `news_feed/5/likes?newsfeed_id=5`. Swapping the two columns would swap where the values go.
 */
export const { NewsFeedsApiParamCreator, NewsFeedsApiFp, NewsFeedsApiFactory, NewsFeedsApi } =
  endpointLayers('NewsFeeds', {
    apiUserV102MeNewsFeedNewsFeedIdDelete: remove('me/news_feed/{newsFeedId}'),
    apiUserV102MeNewsFeedPost: post(
      'me/news_feed',
      json<{ user_status_text: string; send_post_boost: number }>(),
    ),
    apiUserV102NewsFeedGet: get('news_feed', 'get_news_feed_core_pointer'),
    apiUserV102NewsFeedNewsFeedIdComplaintPost: post(
      'news_feed/{newsFeedId}/complaint',
      json<{
        textbox_input: string;
        complained_user_id: number;
        complaint_type_id: number;
        block_user: number;
        /**
         * Undefined leaves the member out of the JSON text; unlike the complaint body of the
         * `Report` area, the type doesn't admit null.
         */
        block_user_auth_code: string;
      }>(),
    ),
    apiUserV102NewsFeedNewsFeedIdGet: get('news_feed/{newsFeedId}', 'post_user_id?'),
    apiUserV102NewsFeedNewsFeedIdLikesDelete: remove(
      'news_feed/{newsFeedId}/likes',
      'news_feed_like_pointer',
      'newsFeedId',
    ),
    apiUserV102NewsFeedNewsFeedIdLikesGet: get(
      'news_feed/{newsFeedId}/likes',
      'newsfeed_id',
      'newsFeedId',
    ),
    apiUserV102NewsFeedNewsFeedIdLikesPost: post(
      'news_feed/{newsFeedId}/likes',
      json<{ news_feed_like_pointer: string }>(),
    ),
    apiUserV102UsersViewedUserIdNewsFeedGet: get(
      'users/{viewedUserId}/news_feed',
      'get_profile_pointer',
      'viewedUserId',
    ),
  });

/**
 * The tracking PUT takes type, track id and event in path order, then a body: ("a", 9, "b",
 * undefined) gives `me/notifications/a/9/b` with "{}". The PUT under `frontend_notifications` has
 * no body, so its third argument is already the options. Deleting requires `notification_id`, and
 * a null one stops the call before it is sent. In `view/left_bottom` a start of 0 is kept: (0, 10)
 * gives `?start=0&limit=10`.
 */
export const {
  NotificationsApiParamCreator,
  NotificationsApiFp,
  NotificationsApiFactory,
  NotificationsApi,
} = endpointLayers('Notifications', {
  apiUserV102FrontendNotificationsFrontendNotificationLogIdEventPut: put(
    'frontend_notifications/{frontendNotificationLogId}/{event}',
  ),
  apiUserV102FrontendNotificationsPost: post(
    'frontend_notifications',
    json<{ frontend_notification_type: string }>(),
  ),
  apiUserV102LogsNotificationPermissionPut: put(
    'logs/notification_permission',
    json<{ answer: boolean; device_token: string }>(),
  ),
  apiUserV102MeNotificationsDelete: remove('me/notifications', 'notification_id'),
  apiUserV102MeNotificationsGet: get('me/notifications', 'page?'),
  apiUserV102MeNotificationsSeenPut: put(
    'me/notifications/seen',
    json<{ last_seen_notification: number }>(),
  ),
  apiUserV102MeNotificationsTypePushNotificationTrackIdEventPut: put(
    'me/notifications/{type}/{pushNotificationTrackId}/{event}',
    json(),
  ),
  apiUserV102MeNotificationsViewLeftBottomGet: get(
    'me/notifications/view/left_bottom',
    'start?',
    'limit?',
  ),
  apiUserV102MeSettingsNotificationsGet: get('me/settings/notifications'),
  apiUserV102MeSettingsNotificationsPut: put(
    'me/settings/notifications',
    json<{ notification_value: string; notification_field: string }>(),
  ),
  apiUserV102NotificationsSoundDisablePut: put('notifications/sound/disable'),
  apiUserV102NotificationsSoundEnablePut: put(
    'notifications/sound/enable',
    json<{ profile_sound_type: number | string }>(),
  ),
  apiUserV102NotifyCompletedPersonalityReportPost: post('notify_completed_personality_report'),
});
