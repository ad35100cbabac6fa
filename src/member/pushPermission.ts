/** Compares the system's push permission with what the app knows; comes with push messages. */
export async function CheckNotificationPermissions(): Promise<void> {}

/** Tells the server whether this device takes push messages; comes with push messages. */
export function LogNotificationPermission(): void {}

/** Acts on the push message that launched the app; comes with push messages. */
export async function CheckInitialNotification(): Promise<void> {}

/** The app's own question before the system's; comes with push messages. */
export function PushNotificationSoftRequest(_source = 'default'): void {}
