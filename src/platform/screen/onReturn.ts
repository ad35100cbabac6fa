import { AppState, Platform } from 'react-native';

/**
 * Tells each time the member comes back to the app. In Android's split screen it stays in front while they are busy
 * in the other half; there it tells when the app is touched again. Gives the operation that stops it.
 */
export function onReturn(listener: () => void): () => void {
  let isAway = false;
  const leave = () => {
    isAway = true;
  };
  const comeBack = () => {
    if (!isAway) return;
    isAway = false;
    listener();
  };
  const subscriptions = [
    AppState.addEventListener('change', (state) => (state === 'active' ? comeBack() : leave())),
    // Other systems have no such events, and complain when asked for them.
    ...(Platform.OS === 'android'
      ? [AppState.addEventListener('blur', leave), AppState.addEventListener('focus', comeBack)]
      : []),
  ];
  return () => {
    for (const subscription of subscriptions) subscription.remove();
  };
}
