/*
 * Words moments and activity for a reader, in their language and relative to the world's clock.
 * lastActivityText combines the online status with prettyDate.
 */
import type { OnlineStatus } from '../../../src/api/records';
import { inLanguage, type Text } from '../language';
import { type Member, now } from '../world';

/**
 * In milliseconds, like the moments it is compared with.
 */
export const minute = 60_000;

export function onlineStatusOf(member: Member): OnlineStatus {
  // The limits belong to the later state: exactly 5 minutes idle is 'recently_online', exactly 60
  // is 'offline'.
  const idle = now() - member.lastActiveAt;
  if (idle < 5 * minute) return 'online';
  return idle < 60 * minute ? 'recently_online' : 'offline';
}

/** "3 dk önce" and its like, for a moment in the past. */
export function prettyDate(viewer: Member, at: number): string {
  // A moment slightly in the future counts as 0 minutes and reads 'just now'.
  const minutes = Math.max(0, Math.floor((now() - at) / minute));
  if (minutes < 1) return inLanguage(viewer.language, ['az önce', 'just now', 'gerade eben']);
  const days = Math.floor(minutes / 60 / 24);
  // Rounds down: 1,439 minutes are 23 hours, 1,500 are one day. German needs 'Tag' for one and
  // 'Tagen' for more, and gets its 'vor' in front below.
  const [count, unit]: [number, Text] =
    minutes < 60
      ? [minutes, ['dk önce', 'min ago', 'Min.']]
      : minutes < 24 * 60
        ? [Math.floor(minutes / 60), ['saat önce', 'h ago', 'Std.']]
        : [days, ['gün önce', 'd ago', days === 1 ? 'Tag' : 'Tagen']];
  const text = `${count} ${inLanguage(viewer.language, unit)}`;
  return viewer.language === 'german' ? `vor ${text}` : text;
}

const locales = { turkish: 'tr-TR', english: 'en-US', german: 'de-DE' } as const;

/** The time today, else the day: how an inbox labels its rows. */
export function shortDate(viewer: Member, at: number): string {
  const moment = new Date(at);
  const locale = locales[viewer.language];
  // Compares calendar days, so yesterday evening shows as a date even shortly after midnight.
  if (moment.toDateString() === new Date(now()).toDateString())
    return moment.toLocaleTimeString(locale, {
      hour: '2-digit',
      minute: '2-digit',
      hourCycle: 'h23',
    });
  return moment.toLocaleDateString(locale, { day: 'numeric', month: 'short' });
}

export function lastActivityText(viewer: Member, member: Member): string {
  if (onlineStatusOf(member) === 'online')
    return inLanguage(viewer.language, ['Çevrimiçi', 'Online', 'Online']);
  // Whoever is online has been dealt with, so this is at least five minutes ago.
  const ago = prettyDate(viewer, member.lastActiveAt);
  return inLanguage(viewer.language, [`${ago} aktifti`, `Active ${ago}`, `${ago} aktiv`]);
}
