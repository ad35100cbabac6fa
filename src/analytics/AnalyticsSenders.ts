/*
 * Sends analytics events to the attribution service, Firebase and Facebook. A milestone goes
 * through `send`, which looks up the attribution token and the Firebase name by the same key;
 * grouped milestones pass through `sendGrouped` first, which completes the key from the member in
 * the session and adds the Facebook event. Interface events go to Firebase alone. The calls to the
 * services run inside `quietly`, so an exception from one neither stops the next nor reaches the
 * caller.
 */
import { attribution } from '@/platform/services/attribution';
import { type FacebookEvent, facebook } from '@/platform/services/facebook';
import { firebaseAnalytics } from '@/platform/services/firebaseAnalytics';
import { GetUserAge, IsUserMale } from '@/store/session';
import {
  AdjustSettings,
  FacebookSDKSettings,
  FireBaseSettings,
  type GroupedPrefix,
  type InterfaceEventKey,
  type MemberGroup,
  type MilestoneKey,
} from './trackerSettings';

/** The attribution service holds its first report back for at most this long, in seconds. */
const consentWaitingInterval = 30;

export const adjustConfig = {
  appToken: AdjustSettings.appToken,
  environment: AdjustSettings.environment,
  consentWaitingInterval,
};

/** A login or a message that went well stays so, whatever a service makes of the news. */
function quietly(tell: () => void): void {
  try {
    tell();
  } catch {
    // Nobody waits for it.
  }
}

export const SendAdjustEvent = (token: string, parameters: { key: string; value: string }[] = []) =>
  quietly(() => attribution.sendEvent(token, parameters));

export const SendFirebaseEvent = (name: string) => quietly(() => firebaseAnalytics.logEvent(name));

export function SendFacebookEvent(
  name: FacebookEvent | '',
  parameters?: Record<string, string>,
): void {
  // An empty name means that the milestone has no Facebook event, so nothing is sent.
  if (name !== '') quietly(() => facebook.logEvent(name, parameters));
}

/**
 * Age matters for men only. The age is parsed from text: "25" gives 'male_25andover', while "24"
 * and text without a number give 'male_under25', since NaN > 24 is false.
 */
export function DecideUserAnalyticsGroup(): MemberGroup {
  if (!IsUserMale()) return 'female';
  return Number.parseInt(GetUserAge(), 10) > 24 ? 'male_25andover' : 'male_under25';
}

/**
 * Compares the id with undefined, not by truthiness, so an id of 0 is still sent as "0".
 */
function send(key: MilestoneKey, userId?: number): void {
  SendAdjustEvent(
    AdjustSettings.events.get(key) ?? '',
    userId === undefined ? [] : [{ key: 'user_id', value: String(userId) }],
  );
  SendFirebaseEvent(FireBaseSettings.events[key]);
}

function sendGrouped(prefix: GroupedPrefix, userId?: number): void {
  // The group is decided at the moment of sending, so the session must already hold the member's
  // gender and age. 'ev_first_swipe_' for a woman becomes 'ev_first_swipe_female'.
  const key: MilestoneKey = `${prefix}${DecideUserAnalyticsGroup()}`;
  send(key, userId);
  SendFacebookEvent(FacebookSDKSettings.events[key] ?? '', { Level: key });
}

/** Milestones, each sent to every service that knows it. */
export const SendEvent = {
  login(userId: number) {
    // Login has no group in its key, so it bypasses `sendGrouped` and names its Facebook event
    // itself.
    send('ev_login', userId);
    SendFacebookEvent('ViewedContent', { ContentType: '', ContentID: '', Currency: '' });
  },
  registrationStart: (userId: number) => send('ev_registration_start', userId),
  signUp: (userId: number) => sendGrouped('ev_signup_', userId),
  firstMessageSent: () => sendGrouped('ev_first_message_sent_'),
  firstPhotoUpload: () => sendGrouped('ev_first_photo_upload_'),
  firstProfileVisit: () => sendGrouped('ev_first_profile_visit_'),
  firstSwipe: () => sendGrouped('ev_first_swipe_'),
  tenthSwipe: () => sendGrouped('ev_tenth_swipe_'),
  secondUniqueLogin: () => sendGrouped('ev_second_unique_login_'),
};

/**
 * Both sets are merged into one object, so a key must not occur in both: the quote entry would
 * replace the profile one.
 */
const interfaceEvents = { ...FireBaseSettings.profileEvents, ...FireBaseSettings.quoteEvents };

/** Interface events of the profile, harmony and quoting screens: `SendAnalyticalEvent.profile_fav_user()`. */
export const SendAnalyticalEvent = Object.fromEntries(
  Object.entries(interfaceEvents).map(([key, name]) => [key, () => SendFirebaseEvent(name)]),
) as Record<InterfaceEventKey, () => void>;
