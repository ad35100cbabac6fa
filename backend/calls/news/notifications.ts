/*
 * Registers the calls through which a member reads notifications, marks them as seen, and reads or
 * changes the settings for each kind of notice. All of them work on state in memory: the list call
 * turns the world's records into items for the viewer, and the seen call sets a flag on those same
 * records, so the next list reports it. Settings live on the viewer, keyed by kind, and each write
 * replaces the whole entry of one kind.
 */
import type {
  Flag,
  NotificationItem,
  NotificationSetting,
  NotificationSettings,
} from '../../../src/api/records';
import type { Calls } from '../../callTable';
import { pageOf } from '../../pages';
import { ageOf } from '../../world/facts/answers';
import { onlineStatusOf, prettyDate } from '../../world/facts/times';
import { inLanguage } from '../../world/language';
import { noticeKinds, noticeSetting, noticeTexts } from '../../world/life/notices';
import { isBlocked, portraitUrl } from '../../world/members';
import { readRecord } from '../../world/world';

export function addNotifications(calls: Calls) {
  calls.get('me/notifications', ({ world, viewer, query }) => {
    // The filter yields a new array, so sorting by falling id leaves the world's own list in its
    // order.
    const shown = world.notifications
      .filter(({ userId }) => userId === viewer.id)
      .sort((one, other) => other.id - one.id)
      .flatMap((notification): NotificationItem[] => {
        const sender = world.members.get(notification.senderId);
        // An empty array drops the item. This happens before paging, so a missing or blocked
        // sender leaves no gap on a page.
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
    // Everything up to this id counts as seen: 7 marks ids 3 and 7 but not 9. A missing value
    // becomes NaN, and no id compares as less than or equal to that, so nothing is marked.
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
    // The app sends the kind with `_json` at its end. An unknown name changes nothing and still
    // gets an empty answer.
    const kind = noticeKinds.find((name) => `${name}_json` === body.notification_field);
    if (!kind) return {};
    const given = readRecord(body.notification_value);
    // Only the number 1 switches a channel on. A channel left out, `true` or the text "1" gives 0,
    // so a caller has to send all three channels each time.
    const isOn = (channel: keyof NotificationSetting): Flag => (given[channel] === 1 ? 1 : 0);
    viewer.notificationSettings[kind] = {
      allow_app_open: isOn('allow_app_open'),
      allow_app_closed: isOn('allow_app_closed'),
      allow_email: isOn('allow_email'),
    };
    return {};
  });
}
