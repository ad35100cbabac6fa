import * as Linking from 'expo-linking';

/** The link that launched the app, if one did. */
export const getLaunchLink = (): Promise<string | null> => Linking.getInitialURL();

/** Follows the links that arrive while the app runs; gives the operation that stops it. */
export function onLink(listener: (url: string) => void): () => void {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
}

/** Hands a link to the system; fails when nothing on the phone can open it. */
export async function openLink(url: string): Promise<void> {
  await Linking.openURL(url);
}

/** The system's settings page of this app. */
export const openAppSettings = (): Promise<void> => Linking.openSettings();
