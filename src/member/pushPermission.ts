/*
 * Decides when the member is asked for push messages, and keeps the outcome in the persisted
 * store. CheckNotificationPermissions compares the system's answer with that record: a refusal may
 * lead to the app's own question, whose yes leads on to the system's request, while a permission
 * without a token goes straight to that request. Outcomes are written through keep, and those of
 * the system's request are then reported to the server after a short delay. The record must be
 * restored before it is judged or changed, which is why the entry points that may run early wait
 * for whenRestored.
 */
import { PushNotificationTokenIsAvailable } from '@/analytics/milestones';
import { api } from '@/api/api';
import { Language } from '@/localization/Language';
import { openAppSettings } from '@/platform/device/links';
import { isIOS } from '@/platform/platform';
import { showAlert } from '@/platform/screen/dialogs';
import { notifyBugsnagAboutError } from '@/platform/services/crashReports';
import { pushMessages } from '@/platform/services/pushMessages';
import { changePersisted } from '@/store/changePersisted';
import type { Persisted } from '@/store/persistedRecords';
import { whenRestored } from '@/store/persistence';
import { GetUserId } from '@/store/session';
import { store } from '@/store/store';
import { consoleLogPushNotification } from './pushLog';

type PushRecord = Pick<
  Persisted,
  'pushIsRequested' | 'pushPermissionAskNextTime' | 'pushPermissionStatus' | 'pushDeviceToken'
>;

const twoDays = 48 * 60 * 60 * 1_000;
/** Milliseconds: until a request counts as unanswered, and until the server hears of an outcome. */
const longestRequest = 10_000;
const reportDelay = 500;

/**
 * The delay is the wait in milliseconds before the question shows: a member who comes from the
 * side menu gets it without one.
 */
const questions = {
  default: {
    delay: 4_000,
    title: 'push_notification_title_1',
    message: 'push_notification_message_1',
    allow: 'push_notification_allow_1',
  },
  chat: {
    delay: 4_000,
    title: 'push_notification_title_2',
    message: 'push_notification_message_2',
    allow: 'push_notification_allow_2',
  },
  sideMenu: {
    delay: 0,
    title: 'push_notification_title_1',
    message: 'push_notification_message_1',
    allow: 'push_notification_allow_1',
  },
} as const;

function storedPermission(): PushRecord {
  const { pushIsRequested, pushPermissionAskNextTime, pushPermissionStatus, pushDeviceToken } =
    store.getState().persisted;
  return { pushIsRequested, pushPermissionAskNextTime, pushPermissionStatus, pushDeviceToken };
}

/**
 * Writes all four fields each time, so whatever a caller leaves out is cleared: keep('softDeny', {
 * askNextTime }) also empties the token, and keep('given', { token }) sets the time back to 0.
 * Even the member's no to the app's own question sets pushIsRequested.
 */
function keep(
  pushPermissionStatus: PushRecord['pushPermissionStatus'],
  { askNextTime = 0, token = '' } = {},
): void {
  changePersisted({
    pushIsRequested: true,
    pushPermissionAskNextTime: askNextTime,
    pushPermissionStatus,
    pushDeviceToken: token,
  });
}

/** Tells the server whether this device takes push messages. */
export function LogNotificationPermission(): void {
  // Without a logged-in member there is nobody to report for.
  if (GetUserId() < 1) return;
  const { pushPermissionStatus, pushDeviceToken } = storedPermission();
  consoleLogPushNotification('log_018', { currentPushNotificationStatus: pushPermissionStatus });
  api.notifications.put
    .LogsNotificationPermission(pushDeviceToken, pushPermissionStatus === 'given')
    .catch(() => {});
}
/**
 * The record is read when the timer fires, not when it is set: of two outcomes within 500 ms, both
 * reports carry the later one.
 */
const reportSoon = () => setTimeout(LogNotificationPermission, reportDelay);

export async function RegisterRemoteNotificationSuccess(token: string): Promise<void> {
  // Waiting first keeps the restored record from being laid over this newer outcome.
  await whenRestored();
  keep('given', { token });
  PushNotificationTokenIsAvailable(token);
  reportSoon();
}

export async function RegisterRemoteNotificationFail(): Promise<void> {
  await whenRestored();
  keep('hardDeny', { askNextTime: Date.now() + twoDays });
  reportSoon();
}

/**
 * Ends in one of three ways: a token is kept, a refusal or an empty token is kept as 'hardDeny',
 * or a failure to get the token is dealt with by platform.
 */
async function requestToken(): Promise<void> {
  if (!(await pushMessages.ask(Language('page_title_notifications')))) {
    consoleLogPushNotification('log_015');
    await RegisterRemoteNotificationFail();
    return;
  }
  consoleLogPushNotification('log_014');
  let token: string;
  try {
    token = await pushMessages.getToken();
  } catch (error) {
    // On iOS the failure goes on to the catch in PushNotificationHardRequest, which records
    // 'hardDeny'. Elsewhere it is reported here and the record stays as it was; if that is still
    // 'firstOpen', the ten-second timer turns it into 'hardDeny'.
    if (isIOS()) throw error;
    consoleLogPushNotification('log_016_e', { message: String(error) });
    notifyBugsnagAboutError(error, 'messaging_getToken_error', { errorPayload: error });
    return;
  }
  consoleLogPushNotification(isIOS() ? 'log_017' : 'log_016');
  await (token ? RegisterRemoteNotificationSuccess(token) : RegisterRemoteNotificationFail());
}

/** The system's question for the permission, and the token that comes with a yes. */
export function PushNotificationHardRequest(): void {
  // This timer is not cancelled by an answer. It looks at the record instead: any status but
  // 'firstOpen' means that there is an outcome already, and nothing is changed.
  setTimeout(() => {
    const { pushPermissionStatus } = storedPermission();
    if (pushPermissionStatus !== 'firstOpen') {
      consoleLogPushNotification('log_013', { pushPermissionStatus });
      return;
    }
    // An answer that comes later still counts.
    keep('hardDeny');
    reportSoon();
  }, longestRequest);
  requestToken().catch((error: unknown) => {
    consoleLogPushNotification('log_015');
    notifyBugsnagAboutError(error, 'push_permission_request_error', {
      customError: error,
      status: storedPermission(),
    });
    void RegisterRemoteNotificationFail();
  });
}

/**
 * Set before the delay begins, so a second call during the four seconds of waiting is dropped too.
 * A button or a dismissal sets it free.
 */
let isAsking = false;

/** The app's own question before the system's, which can be asked only once. Never two of them at a time. */
export function PushNotificationSoftRequest(source: keyof typeof questions = 'default'): void {
  if (isAsking || !pushMessages.isAvailable()) return;
  isAsking = true;
  const { delay, title, message, allow } = questions[source];
  // Wraps each way out of the alert, so that the flag is cleared before the answer is acted on.
  const answered = (act: () => void) => () => {
    isAsking = false;
    act();
  };
  setTimeout(() => {
    // Counted from the moment the question shows, not from the answer.
    const askNextTime = Date.now() + twoDays;
    consoleLogPushNotification('log_010');
    showAlert({
      title: Language(title),
      message: Language(message),
      isForAnybody: true,
      buttons: [
        {
          text: Language('push_notification_deny_1'),
          style: 'cancel',
          onPress: answered(() => {
            consoleLogPushNotification('log_011');
            keep('softDeny', { askNextTime });
          }),
        },
        {
          text: Language(allow),
          onPress: answered(() => {
            consoleLogPushNotification('log_012');
            PushNotificationHardRequest();
          }),
        },
      ],
      onDismiss: answered(() => {}),
    });
  }, delay);
}

/**
 * Handles a system that doesn't allow messages. A member who was never asked gets the app's own
 * question at once; after that, 'softDeny' is the one status that can lead to another.
 */
function checkRefused(): void {
  const { pushIsRequested, pushPermissionStatus, pushPermissionAskNextTime } = storedPermission();
  if (!pushIsRequested) {
    PushNotificationSoftRequest();
    return;
  }
  consoleLogPushNotification('log_005');
  // The record says yes but the system says no, so the permission has been withdrawn. The new
  // record drops the token; the local status stays 'given', so the function ends at the 'softDeny'
  // test below.
  if (pushPermissionStatus === 'given') {
    consoleLogPushNotification('log_006');
    keep('hardDeny', { askNextTime: Date.now() + twoDays });
  }
  if (pushPermissionStatus === 'hardDeny') consoleLogPushNotification('log_007');
  if (pushPermissionStatus !== 'softDeny') return;
  consoleLogPushNotification('log_008');
  // The stored time lies two days after the refusal already: a launch asks again after four.
  if (Date.now() - twoDays <= pushPermissionAskNextTime) return;
  consoleLogPushNotification('log_009');
  PushNotificationSoftRequest();
}

/** The stored token may be another phone's, which a backup has brought along: pushes would never come here. */
async function followToken(): Promise<void> {
  // A failure is treated like an empty token, so a phone that can't tell its token now keeps the
  // stored one. An unchanged token causes neither a write nor a report.
  const token = await pushMessages.getToken().catch(() => '');
  if (token && token !== storedPermission().pushDeviceToken)
    await RegisterRemoteNotificationSuccess(token);
}

/** Compares the system's push permission with what the app knows, and asks for it when it is time. */
export async function CheckNotificationPermissions(): Promise<void> {
  if (!pushMessages.isAvailable()) return;
  consoleLogPushNotification('log_001');
  if (!store.getState().persisted.rehydrateComplete) consoleLogPushNotification('log_002');
  await whenRestored();
  try {
    // The system's answer comes before the record, since the member can change the permission
    // outside the app.
    if (!(await pushMessages.isAllowed())) {
      checkRefused();
    } else if (storedPermission().pushDeviceToken === '') {
      consoleLogPushNotification('log_004');
      PushNotificationHardRequest();
    } else {
      consoleLogPushNotification('log_003');
      // Awaited so that a failure in here still reaches the catch below.
      await followToken();
    }
  } catch (error) {
    notifyBugsnagAboutError(error, 'push_permission_check_error', {});
  }
}

/** Takes the member to where the permission can be changed. */
export function RedirectToSettingsForNotificationChange(): void {
  const { pushPermissionStatus } = storedPermission();
  // After a soft no the system may not have been asked yet, so the app's own question comes again
  // instead of the settings, whatever time is stored. The next line then returns.
  if (pushPermissionStatus === 'softDeny') PushNotificationSoftRequest('sideMenu');
  if (pushPermissionStatus !== 'hardDeny') return;
  // Queued before the settings open, so that the entry is already in the store when the member
  // comes back.
  store.dispatch({
    type: 'AddToFunctionsToCallAfterScreenVisible',
    object: 'CheckNotificationPermission',
  });
  openAppSettings().catch(() => {});
}

/** The number on the app's icon. */
export const SetBadgeCountForNotifications = (count = 0): void => pushMessages.setBadge(count);
