import * as Notifications from 'expo-notifications';
import { AppState } from 'react-native';
import { isAndroid, isIOS } from '../platform';
import { settings } from '../settings';
import { storage } from '../storage/storage';

/** What the server has put into a message. Android brings every value as a text. */
export type PushData = Record<string, unknown>;
type Listener = (data: PushData) => void;

const followedKey = 'followedPush';

const launch: { press?: Notifications.NotificationResponse | null } = {};

function dataOf({ request }: Notifications.Notification): PushData {
  const { trigger, content } = request;
  const payload = trigger && 'payload' in trigger ? trigger.payload : undefined;
  return payload ?? content.data ?? {};
}

/** The messages that come while the app is open count, not those that the system has shown by itself. */
const isInFront = () => AppState.currentState === 'active';

/**
 * Runs before anything is drawn. The iPhone shows messages while the app is open, for the member to press them;
 * on Android the app acts on them itself. What launched the app is kept before another press takes its place.
 */
export function startPushMessages(): void {
  Notifications.setNotificationHandler({
    handleNotification: async () => ({
      shouldShowBanner: isIOS(),
      shouldShowList: isIOS(),
      shouldPlaySound: isIOS(),
      shouldSetBadge: isIOS(),
    }),
  });
  launch.press = Notifications.getLastNotificationResponse();
}

/** The system's push messages. */
export const pushMessages = {
  /** False in a build that can't get any: Android needs the operator's Firebase files. */
  isAvailable: (): boolean => isIOS() || Boolean(settings.firebase),
  async isAllowed(): Promise<boolean> {
    const { granted, ios } = await Notifications.getPermissionsAsync();
    return granted || ios?.status === Notifications.IosAuthorizationStatus.PROVISIONAL;
  },
  /** The system's own question; resolves with the answer. */
  async ask(channelName: string): Promise<boolean> {
    // Android asks nobody, and shows nothing, before the app has a channel.
    if (isAndroid())
      await Notifications.setNotificationChannelAsync('default', {
        name: channelName,
        importance: Notifications.AndroidImportance.HIGH,
      });
    const { granted } = await Notifications.requestPermissionsAsync({
      ios: { allowAlert: true, allowSound: true, allowBadge: true },
    });
    return granted;
  },
  /** Under which the server reaches this device: Apple's token, or Firebase's on Android. */
  async getToken(): Promise<string> {
    const { data } = await Notifications.getDevicePushTokenAsync();
    return typeof data === 'string' ? data : '';
  },
  /** Follows the messages that come while the app is open; gives the operation that stops it. */
  onMessage(listener: Listener): () => void {
    const subscription = Notifications.addNotificationReceivedListener((notification) => {
      if (isInFront()) listener(dataOf(notification));
    });
    return () => subscription.remove();
  },
  /** Follows the presses on messages while the app is open; gives the operation that stops it. */
  onPress(listener: Listener): () => void {
    const launchId = launch.press?.notification.request.identifier;
    const subscription = Notifications.addNotificationResponseReceivedListener(
      ({ notification }) => {
        if (isInFront() && notification.request.identifier !== launchId)
          listener(dataOf(notification));
      },
    );
    return () => subscription.remove();
  },
  /**
   * The message whose press launched the app, given out once. Android hands it over again when the app is opened
   * from the list of recent ones.
   */
  async takeLaunchMessage(): Promise<PushData | undefined> {
    const { press } = launch;
    if (!press) return undefined;
    if (isAndroid()) {
      launch.press = undefined;
      const { identifier } = press.notification.request;
      if ((await storage.get(followedKey).catch(() => null)) === identifier) return undefined;
      await storage.set(followedKey, identifier).catch(() => {});
    }
    return dataOf(press.notification);
  },
  setBadge(count: number): void {
    Notifications.setBadgeCountAsync(count).catch(() => {});
  },
  /** Takes the app's messages from the system's list, and the number from its icon. */
  clear(): void {
    Notifications.dismissAllNotificationsAsync().catch(() => {});
    Notifications.setBadgeCountAsync(0).catch(() => {});
  },
};
