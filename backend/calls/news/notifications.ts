import type {
  NotificationItem,
  NotificationSettings,
  ShowPopupAnswer,
} from '../../../src/api/records';
import type { Calls } from '../../callTable';
import { pageOf } from '../../pages';
import { ageOf } from '../../world/answers';
import { notificationTexts } from '../../world/events';
import { inLanguage } from '../../world/language';
import { isBlocked, portraitUrl } from '../../world/members';
import { onlineStatusOf, prettyDate } from '../../world/times';

const kinds = [
  'ntf_new_message',
  'ntf_read_message',
  'ntf_new_match',
  'ntf_new_swipe_match',
  'ntf_new_swipe_likes_waiting',
  'ntf_new_visit',
  'ntf_new_wink',
  'ntf_new_favorite',
  'ntf_new_like',
  'ntf_suggested_user',
  'ntf_new_swipe_candidates',
  'ntf_new_picture',
  'ntf_new_online_user',
  'ntf_new_users',
];

export function addNotifications(calls: Calls) {
  calls.get('me/notifications', ({ world, viewer, query }) => {
    const shown = world.notifications
      .filter(({ userId }) => userId === viewer.id)
      .sort((one, other) => other.id - one.id)
      .flatMap((notification): NotificationItem[] => {
        const sender = world.members.get(notification.senderId);
        if (!sender || isBlocked(world, viewer, sender)) return [];
        const text = notificationTexts[notification.type] ?? ['', '', ''];
        return [
          {
            notifications_id: notification.id,
            sender_info: {
              user_id: sender.id,
              name: sender.name,
              age: ageOf(sender),
              profile_picture: portraitUrl(viewer, sender, 140),
              online_status: onlineStatusOf(sender),
            },
            notification_message_text: inLanguage(viewer.language, text),
            timestamp: { notification_pretty_date: prettyDate(viewer, notification.at) },
            get_profile_pointer: world.pointers.make('get_profile', viewer.id, sender.id),
            get_message_pointer: world.pointers.make('get_message', viewer.id, sender.id),
            notification_type: notification.type,
            is_shown: notification.isShown,
          },
        ];
      });
    return { items: pageOf(world, viewer, shown, query).items };
  });
  calls.put('me/notifications/seen', ({ world, viewer, body }) => {
    const last = Number(body.last_seen_notification);
    for (const notification of world.notifications)
      if (notification.userId === viewer.id && notification.id <= last) notification.isShown = true;
    return {};
  });

  calls.get('me/settings/notifications', ({ viewer }) => {
    const data: NotificationSettings = Object.fromEntries(
      kinds.map((kind) => [
        kind,
        viewer.notificationSettings[kind] ?? {
          allow_app_open: 1,
          allow_app_closed: 1,
          allow_email: 0,
        },
      ]),
    );
    return { data };
  });
  calls.put('me/settings/notifications', ({ viewer, body }) => {
    const kind = String(body.notification_field).replace(/_json$/, '');
    if (kinds.includes(kind))
      viewer.notificationSettings[kind] = JSON.parse(String(body.notification_value));
    return {};
  });

  calls.get('me/show_popup', ({ viewer }) => {
    const data: ShowPopupAnswer = { popup_name: viewer.popupName };
    return { data };
  });
}
