/*
 * Wraps the endpoints for conversations, counters, the news feed and notifications into objects
 * grouped by HTTP verb. A method fills in defaults, turns its arguments into the operation's order
 * or a request body, and picks the helper and options that decide what the caller gets back.
 * Background calls such as counters, typing signals and event logs run with `quiet`, so that they
 * don't interrupt the member. Posts and photo uploads, which would leave a second copy when
 * repeated, carry a wasDone check. The module itself holds only its operation callers and a page
 * size.
 */
import type { LocalFile } from '@/platform/device/fileUpload';
import {
  ConversationsApi,
  CountApi,
  NewsFeedsApi,
  NotificationsApi,
} from '../endpoints/messageEndpoints';
import {
  unknownConversation,
  unknownFeedPost,
  unknownMemberPost,
  unknownMessage,
  unknownNotification,
  unknownThread,
} from '../examples';
import type {
  ConversationRow,
  CountsRecord,
  EmptyRecord,
  FeedItemFlat,
  FeedItemNested,
  Flag,
  InventoryRecord,
  NewsFeedAnswer,
  NotificationItem,
  NotificationSettings,
  PaginationAnswer,
  Thread,
  ThreadMessage,
} from '../records';
import type { WasDone } from './onceOnly';
import {
  dataAndItemsOf,
  dataOf,
  envelopeOf,
  itemsOf,
  operationsOf,
  quiet,
  successOf,
  type Unread,
} from './serviceCall';

/**
 * Operation arguments are positional and follow the endpoint's order, which isn't always the order
 * of the method around them.
 */
const conversationsApi = operationsOf(ConversationsApi);
const countApi = operationsOf(CountApi);
const feedApi = operationsOf(NewsFeedsApi);
const notificationsApi = operationsOf(NotificationsApi);

/**
 * In the photo upload a missing receiver becomes -1 for the operation but stays undefined in
 * `contents`, where the file is represented by its uri. The auth code fills two places of that
 * operation. Its wasDone is optional, so a caller without a way to look can still send.
 */
export const conversations = {
  get: {
    // The id comes first for callers, but the operation takes the pointer first:
    // MeConversationsOtherUserId(7, 'abc') calls it with 'abc', 7. The options have two defaults,
    // one for the object and one for the field, so leaving them out and passing {} both give
    // isSilenced false.
    MeConversationsOtherUserId: (
      otherUserId = -1,
      getProfilePointer = '',
      { isSilenced = false } = {},
    ) =>
      envelopeOf<Thread, ThreadMessage>(
        'ServiceGetMeConversationsOtherUserId',
        conversationsApi('MeConversationsOtherUserIdGet', getProfilePointer, otherUserId),
        { isSilenced, data: unknownThread, item: unknownMessage },
      ),
    // The sent, general and new lists take the same three arguments and give the same kind of
    // rows, so a caller can switch between them by method alone.
    MeConversationsSent: (page = 1, search_name?: string, only_favored_user?: Flag) =>
      envelopeOf<PaginationAnswer, ConversationRow>(
        'ServiceGetMeConversationsSent',
        conversationsApi('MeConversationsSentGet', page, search_name, only_favored_user),
        { item: unknownConversation },
      ),
    // Differs from the other lists: the archive pointer is second, the search name moves to third
    // place, and there is no filter for favored members. Both are strings, so a call copied from
    // another list would compile with the search text taken as the pointer.
    MeConversationsArchived: (page = 1, archivePointer = '', search_name?: string) =>
      envelopeOf<PaginationAnswer, ConversationRow>(
        'ServiceGetMeConversationsArchived',
        conversationsApi('MeConversationsArchivedGet', page, archivePointer, search_name),
        { item: unknownConversation },
      ),
    MeConversations: (page = 1, search_name?: string, only_favored_user?: Flag) =>
      envelopeOf<PaginationAnswer, ConversationRow>(
        'ServiceGetMeConversations',
        conversationsApi('MeConversationsGet', page, search_name, only_favored_user),
        { item: unknownConversation },
      ),
    MeConversationsNew: (page = 1, search_name?: string, only_favored_user?: Flag) =>
      envelopeOf<PaginationAnswer, ConversationRow>(
        'ServiceGetMeConversationsNew',
        conversationsApi('MeConversationsNewGet', page, search_name, only_favored_user),
        { item: unknownConversation },
      ),
  },
  post: {
    // An ordinary message gets no `contents` key at all, because spreading false adds nothing.
    // MeConversations(42, 'hi', 'p', '', { isSuperLike: true }) adds contents [42, 'hi']. The body
    // carries is_superlike in both cases. A requestId is passed on as given and stays undefined
    // unless the caller sets one.
    MeConversations: (
      receiverUserId = -1,
      message_text = '',
      send_message_pointer = '',
      quote = '',
      {
        isSilenced = false,
        isSuperLike = false,
        requestId,
      }: { isSilenced?: boolean; isSuperLike?: boolean; requestId?: string } = {},
    ) =>
      envelopeOf<EmptyRecord>(
        'ServicePostMeConversations',
        conversationsApi('MeConversationsOtherUserIdPost', receiverUserId, {
          message_text,
          send_message_pointer,
          quote,
          is_superlike: isSuperLike,
        }),
        // The chat names its messages itself.
        { isSilenced, requestId, ...(isSuperLike && { contents: [receiverUserId, message_text] }) },
      ),
    /** The auth code is the `show_profile_auth_code` of the thread. */
    MeConversationsReceiverUserIdPhotos: (
      receiverUserId: number | undefined,
      file: LocalFile,
      authCode: string | undefined,
      /** Looks for one more photo in the conversation. */
      wasDone?: WasDone,
    ) =>
      successOf(
        'ServicePostMeConversationsReceiverUserIdPhotos',
        conversationsApi(
          'MeConversationsReceiverUserIdPhotosPost',
          receiverUserId ?? -1,
          file,
          authCode,
          authCode,
        ),
        { wasDone, contents: [receiverUserId, file.uri] },
      ),
  },
  put: {
    MeConversationsRestore: (otherUserId = -1) =>
      successOf(
        'ServicePutMeConversationsRestore',
        conversationsApi('MeConversationsRestoreOtherUserIdPut', otherUserId),
      ),
    MeConversationsIsTyping: (receiverUserId = -1) =>
      successOf(
        'ServicePutMeConversationsIsTyping',
        conversationsApi('MeConversationsReceiverUserIdIsTypingPut', receiverUserId),
        // An alert would come between the member and what they are writing.
        quiet,
      ),
  },
  delete: {
    // Only the id has a default: MeConversations(7) calls the operation with 7 and three times
    // undefined. To set mark_as_read alone, a caller still has to pass undefined for the two
    // arguments before it. The list of conversation ids has to arrive as finished JSON text.
    MeConversations: (
      otherUserId = -1,
      conversation_id_array_json?: string,
      delete_from_archive?: Flag,
      mark_as_read?: Flag,
    ) =>
      successOf(
        'ServiceDeleteMeConversations',
        conversationsApi(
          'MeConversationsOtherUserIdDelete',
          otherUserId,
          conversation_id_array_json,
          delete_from_archive,
          mark_as_read,
        ),
      ),
    MeConversationsInbox: () =>
      successOf(
        'ServiceDeleteMeConversationsInbox',
        conversationsApi('MeConversationsInboxDelete'),
      ),
    // The operation has two places for each of the first two ids, and both pairs are filled from
    // the same parameters so that they can't differ. The three optional values follow in places
    // five to seven.
    MeConversationsReceiverUserIdPhotos: (
      receiverUserId = -1,
      messageId = -1,
      conversation_id?: number,
      pictures_in_message_id?: number,
      auth_code?: string,
    ) =>
      successOf(
        'ServiceDeleteMeConversationsReceiverUserIdPhotos',
        conversationsApi(
          'MeConversationsReceiverUserIdPhotosConversationMessageIdDelete',
          receiverUserId,
          messageId,
          receiverUserId,
          messageId,
          conversation_id,
          pictures_in_message_id,
          auth_code,
        ),
      ),
    MeConversationsSent: () =>
      successOf('ServiceDeleteMeConversationsSent', conversationsApi('MeConversationsSentDelete')),
  },
};

export const count = {
  get: {
    // Passes `quiet`, as the other counters do, so a failed refresh doesn't disturb the member.
    MeCounts: () => envelopeOf<CountsRecord>('ServiceGetMeCounts', countApi('MeCountsGet'), quiet),
    MeCountsBadge: () => envelopeOf('ServiceGetMeCountsBadge', countApi('MeCountsBadgeGet'), quiet),
    // `needs` stands after the spread, so it holds even if `quiet` has one of its own. Being
    // empty, it demands no data, and the result type says so with undefined.
    MeAvailableBoostsSuperlikes: () =>
      dataOf<InventoryRecord | undefined>(
        'ServiceGetMeAvailableBoostsSuperlikes',
        countApi('MeAvailableBoostsSuperlikesGet'),
        { ...quiet, needs: [] },
      ),
  },
};

/**
 * Repeats are treated in two ways here. Likes and their removal are marked isInsistent, while
 * MeNewsFeed has a required wasDone, because a post that is sent twice would appear twice.
 */
export const newsFeeds = {
  get: {
    NewsFeedNewsFeedId: (newsFeedId = -1, post_user_id?: number) =>
      dataOf(
        'ServiceGetNewsFeedNewsFeedId',
        feedApi('NewsFeedNewsFeedIdGet', newsFeedId, post_user_id),
      ),
    // The operation wants the pointer before the id, the reverse of this method. The items are of
    // the nested kind, while NewsFeed gives flat ones, so code for one list doesn't fit the other
    // as it stands.
    UsersUserIdNewsFeed: (viewedUserId = -1, getProfilePointer = '') =>
      envelopeOf<EmptyRecord, FeedItemNested>(
        'ServiceGetUsersUserIdNewsFeed',
        feedApi('UsersViewedUserIdNewsFeedGet', getProfilePointer, viewedUserId),
        { item: unknownMemberPost },
      ),
    // Demands both parts of the answer, unlike the feed of a single member.
    NewsFeed: (feedPointer = '') =>
      envelopeOf<NewsFeedAnswer, FeedItemFlat>(
        'ServiceGetNewsFeed',
        feedApi('NewsFeedGet', feedPointer),
        { needs: ['data', 'items'], item: unknownFeedPost },
      ),
    // The operation has two places for the post's id, and both get the same value.
    NewsFeedNewsFeedIdLikes: (newsFeedId = -1) =>
      itemsOf(
        'ServiceGetNewsFeedNewsFeedIdLikes',
        feedApi('NewsFeedNewsFeedIdLikesGet', newsFeedId, newsFeedId),
      ),
  },
  post: {
    /** `wasDone` looks for the post in the list. */
    MeNewsFeed: (
      user_status_text: string,
      send_post_boost: number,
      isSilenced: boolean,
      wasDone: WasDone,
    ) =>
      successOf(
        'ServicePostMeNewsFeed',
        feedApi('MeNewsFeedPost', { user_status_text, send_post_boost }),
        { isSilenced, wasDone },
      ),
    // Here the id is followed by a body with the pointer. The delete takes the pointer as a plain
    // argument, and before the id.
    NewsFeedNewsFeedIdLikes: (newsFeedId = -1, news_feed_like_pointer = '') =>
      successOf(
        'ServicePostNewsFeedNewsFeedIdLikes',
        feedApi('NewsFeedNewsFeedIdLikesPost', newsFeedId, { news_feed_like_pointer }),
        { isInsistent: true },
      ),
    // `contents` holds four of the six values: complained_user_id and the auth code go into the
    // body only.
    NewsFeedNewsFeedIdComplaint: (
      newsFeedId = -1,
      textbox_input = '',
      complained_user_id = -1,
      complaint_type_id = -1,
      block_user = -1,
      block_user_auth_code = '',
    ) => {
      // Only a notice: the complaint is still sent after it.
      console.log('POST: news_feed/{newsFeedId}/complaint is deprecated');
      // The method has a block body because of the log line, so without this return the caller
      // would get undefined and couldn't wait for the outcome.
      return successOf(
        'ServicePostNewsFeedNewsFeedIdComplaint',
        feedApi('NewsFeedNewsFeedIdComplaintPost', newsFeedId, {
          textbox_input,
          complained_user_id,
          complaint_type_id,
          block_user,
          block_user_auth_code,
        }),
        { contents: [newsFeedId, textbox_input, complaint_type_id, block_user] },
      );
    },
  },
  delete: {
    MeNewsFeedNewsFeedId: (newsFeedId = -1) =>
      successOf(
        'ServiceDeleteMeNewsFeedNEwsFeedId',
        feedApi('MeNewsFeedNewsFeedIdDelete', newsFeedId),
      ),
    NewsFeedNewsFeedIdLikes: (newsFeedId = -1, news_feed_like_pointer = '') =>
      successOf(
        'ServiceNewsFeedNewsFeedIdLikes',
        feedApi('NewsFeedNewsFeedIdLikesDelete', news_feed_like_pointer, newsFeedId),
        { isInsistent: true },
      ),
  },
};

/**
 * Enters the request twice, as the step between pages and as the number of entries. Pages follow
 * each other without gap or overlap only while both use the same value.
 */
const LEFT_BOTTOM_PAGE = 20;

export const notifications = {
  get: {
    // The operation gets a start position and a count in place of a page. Page 1 gives 1 and 20,
    // page 2 gives (2 - 1) * 20 + 1 = 21 and 20, page 3 starts at 41. Callers must count pages
    // from 1, as page 0 would give -19.
    MeNotificationsViewLeftBottom: (page = 1) =>
      envelopeOf<Unread, NotificationItem>(
        'ServiceGetMeNotificationsViewLeftBottom',
        notificationsApi(
          'MeNotificationsViewLeftBottomGet',
          (page - 1) * LEFT_BOTTOM_PAGE + 1,
          LEFT_BOTTOM_PAGE,
        ),
        { item: unknownNotification },
      ),
    // Hands over the page number itself, so no position has to be worked out and the page size
    // isn't chosen here.
    MeNotifications: (page = 1) =>
      envelopeOf<Unread, NotificationItem>(
        'ServiceGetMeNotification',
        notificationsApi('MeNotificationsGet', page),
        { item: unknownNotification },
      ),
    MeSettingsNotifications: () =>
      dataAndItemsOf<NotificationSettings, Unread>(
        'ServiceGetMeSettingsNotification',
        notificationsApi('MeSettingsNotificationsGet'),
      ),
  },
  put: {
    // The answer is a boolean, so a refusal is logged as well as a consent.
    LogsNotificationPermission: (device_token: string, answer: boolean) =>
      successOf(
        'ServicePutLogsNotificationPermission',
        notificationsApi('LogsNotificationPermissionPut', { answer, device_token }),
        quiet,
      ),
    // The event is free text, so the compiler doesn't catch a misspelt one.
    FrontendNotificationsLogIdEvent: (logId: number | string, event: string) =>
      successOf(
        'ServicePutFrontendNotificationsLogIdEvent',
        notificationsApi('FrontendNotificationsFrontendNotificationLogIdEventPut', logId, event),
        quiet,
      ),
    // The one method here that sets requireAuth to false. `quiet` is spread after it and would win
    // if it had the same key. The optional body goes through unchanged.
    MeNotificationsTypeTrackIdEvent: (
      type: string,
      trackId: number | string,
      event: string,
      body?: Record<string, unknown>,
    ) =>
      successOf(
        'ServicePutMeNotificationsTypeTrackIdEvent',
        notificationsApi(
          'MeNotificationsTypePushNotificationTrackIdEventPut',
          type,
          trackId,
          event,
          body,
        ),
        { requireAuth: false, ...quiet },
      ),
    // Sends a body only when field and value are both nonempty, never a half-filled one. ('a',
    // '0') is sent, as '0' is a nonempty string, while ('a', '') passes undefined as the body.
    MeSettingsNotifications: (notification_field = '', notification_value = '') =>
      successOf(
        'ServicePutMeSettingsNotifications',
        notificationsApi(
          'MeSettingsNotificationsPut',
          notification_field && notification_value
            ? { notification_value, notification_field }
            : undefined,
        ),
      ),
    // -1 means that no notification was named, and undefined then takes the place of the body. The
    // comparison is exact, so 0 still counts as an id and gives { last_seen_notification: 0 }.
    MeNotificationsSeen: (last_seen_notification = -1) =>
      successOf(
        'ServicePutMeNotificationsSeen',
        notificationsApi(
          'MeNotificationsSeenPut',
          last_seen_notification === -1 ? undefined : { last_seen_notification },
        ),
      ),
    NotificationsSoundDisable: () =>
      successOf(
        'ServicePutNotificationsSoundDisable',
        notificationsApi('NotificationsSoundDisablePut'),
      ),
    // -1 stands for no choice of sound and leaves the body undefined; 3 gives {
    // profile_sound_type: 3 }.
    NotificationsSoundEnable: (profile_sound_type = -1) =>
      successOf(
        'ServicePutNotificationsSoundEnable',
        notificationsApi(
          'NotificationsSoundEnablePut',
          profile_sound_type === -1 ? undefined : { profile_sound_type },
        ),
      ),
  },
  post: {
    // An empty type leaves the body undefined, so no object with an empty field goes out.
    FrontEndNotifications: (frontend_notification_type = '') =>
      successOf(
        'ServicePostFrontEndNotifications',
        notificationsApi(
          'FrontendNotificationsPost',
          frontend_notification_type ? { frontend_notification_type } : undefined,
        ),
      ),
    // Silenced unless the caller passes false, the reverse of the default for sending a message.
    NotifyCompletedPersonalityReport: (isSilenced = true) =>
      successOf(
        'ServicePostNotifyCompletedPersonalityReport',
        notificationsApi('NotifyCompletedPersonalityReportPost'),
        { isSilenced },
      ),
  },
  delete: {
    MeNotifications: (notificationId: number) =>
      successOf(
        'ServiceDeleteMeNotifications',
        notificationsApi('MeNotificationsDelete', notificationId),
      ),
  },
};
