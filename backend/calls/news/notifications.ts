import type {
  NotificationItem,
  NotificationSettings,
  ShowPopupAnswer,
} from '../../../src/api/records';
import type { Calls } from '../../callTable';
import { pageOf } from '../../pages';
import { ageOf } from '../../world/answers';
import { inLanguage } from '../../world/language';
import { isBlocked, portraitUrl } from '../../world/members';
import { noticeKinds, noticeSetting, noticeTexts } from '../../world/notices';
import { onlineStatusOf, prettyDate } from '../../world/times';

export function addNotifications(calls: Calls) {
  calls.get('me/notifications', ({ world, viewer, query }) => {
    const shown = world.notifications
      .filter(({ userId }) => userId === viewer.id)
      .sort((one, other) => other.id - one.id)
      .flatMap((notification): NotificationItem[] => {
        const sender = world.members.get(notification.senderId);
        if (!sender || isBlocked(world, viewer, sender)) return [];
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
            notification_message_text: inLanguage(viewer.language, noticeTexts[notification.type]),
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
      noticeKinds.map((kind) => [kind, noticeSetting(viewer, kind)]),
    );
    return { data };
  });
  calls.put('me/settings/notifications', ({ viewer, body }) => {
    const kind = noticeKinds.find((name) => `${name}_json` === body.notification_field);
    if (kind) viewer.notificationSettings[kind] = JSON.parse(String(body.notification_value));
    return {};
  });

  calls.get('me/show_popup', ({ viewer }) => {
    const data: ShowPopupAnswer = { popup_name: viewer.popupName };
    return { data };
  });
}
