/*
 * Builds the tables that translate a milestone key into the token or name each service expects.
 * The keys come from combining prefixes with member groups, and the Firebase and Facebook tables
 * are derived from that one list when the module loads. The attribution tokens come from the
 * settings instead, chosen by platform. The push token is passed on to the attribution service
 * from here too.
 */
import { isIOS } from '@/platform/platform';
import { attribution } from '@/platform/services/attribution';
import type { FacebookEvent } from '@/platform/services/facebook';
import { settings } from '@/platform/settings';

export type MemberGroup = 'female' | 'male_25andover' | 'male_under25';
/**
 * `MemberGroup` and this list must name the same groups. The compiler rejects an unknown one here
 * but doesn't notice one left out, whose milestones would then be missing from the tables.
 */
const groups: MemberGroup[] = ['female', 'male_25andover', 'male_under25'];

const groupedPrefixes = [
  'ev_signup_',
  'ev_first_message_sent_',
  'ev_first_photo_upload_',
  'ev_first_profile_visit_',
  'ev_first_swipe_',
  'ev_tenth_swipe_',
  'ev_second_unique_login_',
] as const;
export type GroupedPrefix = (typeof groupedPrefixes)[number];
/**
 * Spelled out by the compiler as each prefix joined to each group, so a new prefix in
 * `groupedPrefixes` extends this type and `milestoneKeys` together.
 */
export type MilestoneKey = 'ev_login' | 'ev_registration_start' | `${GroupedPrefix}${MemberGroup}`;

export const milestoneKeys: MilestoneKey[] = [
  'ev_login',
  'ev_registration_start',
  ...groupedPrefixes.flatMap((prefix) => groups.map((group): MilestoneKey => `${prefix}${group}`)),
];

/** The attribution service's app token and event tokens, "key:token" pairs that the operator supplies. */
export const AdjustSettings = {
  environment: 'production' as const,
  appToken: isIOS() ? settings.adjust.iosAppToken : settings.adjust.androidAppToken,
  events: new Map(
    (isIOS() ? settings.adjust.iosEvents : settings.adjust.androidEvents)
      .split(' ')
      .map((pair): [string, string] => {
        // The defaults cover a pair without a colon, which gets an empty token. Anything after a
        // second colon is dropped.
        const [key = '', token = ''] = pair.split(':');
        return [key, token];
      }),
  ),
};

/**
 * Some milestones go to Firebase without their "ev_": 'ev_signup_female' becomes 'signup_female',
 * while 'ev_login' and 'ev_first_swipe_female' don't match and stay as they are.
 */
const firebaseName = (key: MilestoneKey): string =>
  key.replace(/^ev_(registration_start|signup_|second_unique_login_)/, '$1');

const profileKeys = [
  'profile_prev_profile_click',
  'profile_next_profile_click',
  'profile_fav_user',
  'profile_unfav_user',
  'profile_send_message_click',
  'profile_photos_like',
  'profile_about_like',
  'profile_traits_like',
  'profile_questions_like',
  'profile_detailed_review',
  'profile_detailed_review_horoscope',
  'profile_detailed_review_hobbies',
  'profile_detailed_review_character',
  'profile_detailed_review_life',
  'profile_like_send_message',
  'profile_like_send_message_give_up',
  'profile_like_user',
  'profile_wink_user',
  'profile_about_tab_click',
  'profile_sharings_tab_click',
  'profile_photos_tab_click',
  'profile_lock_click',
  'profile_lock_give_up',
  'profile_lock_answer',
  'profile_detailed_review_give_up',
  'profile_detailed_review_send_request',
] as const;
const quoteKeys = [
  'feed_quot',
  'feed_photo_quot',
  'profile_photo_quot',
  'profile_text_quot',
  'personal_info_quot',
  'open_ended_quot',
  'hobbies_quot',
  'defining_quot',
  'character_quot',
] as const;
export type InterfaceEventKey = (typeof profileKeys)[number] | (typeof quoteKeys)[number];

/**
 * Puts "ev_" before each key: 'feed_quot' is sent as 'ev_feed_quot'. The cast restores the exact
 * keys, which `Object.fromEntries` widens to string.
 */
const named = <Key extends string>(keys: readonly Key[]) =>
  Object.fromEntries(keys.map((key) => [key, `ev_${key}`])) as Record<Key, string>;

export const FireBaseSettings = {
  events: Object.fromEntries(milestoneKeys.map((key) => [key, firebaseName(key)])) as Record<
    MilestoneKey,
    string
  >,
  profileEvents: named(profileKeys),
  quoteEvents: named(quoteKeys),
};

/** Which standard event a milestone is for Facebook; "" and no entry send none. */
function facebookEvent(key: MilestoneKey): FacebookEvent | '' | undefined {
  if (key === 'ev_login') return 'ViewedContent';
  // Must stand before the general sign-up rule, which would match this key as well.
  if (key === 'ev_signup_male_under25') return '';
  if (key.startsWith('ev_signup_')) return 'CompletedRegistration';
  // 'ev_tenth_swipe_female' matches; the start of registration and the second unique login don't,
  // and get undefined.
  return /^ev_(first|tenth)_/.test(key) ? 'AchievedLevel' : undefined;
}
export const FacebookSDKSettings = {
  events: Object.fromEntries(milestoneKeys.map((key) => [key, facebookEvent(key)])) as Record<
    MilestoneKey,
    ReturnType<typeof facebookEvent>
  >,
};

export function AdjustSetPushToken(token: unknown): void {
  // The token arrives as unknown, so anything but non-empty text is ignored.
  if (typeof token === 'string' && token !== '') attribution.setPushToken(token);
}
