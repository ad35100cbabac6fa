import { Adjust, AdjustConfig, AdjustEvent } from 'react-native-adjust';

export type AttributionSettings = {
  appToken: string;
  environment: 'production' | 'sandbox';
  /** Seconds for which the first report waits for the member's answer on tracking. */
  consentWaitingInterval: number;
};

let running = false;

/** The attribution service; without an app token it stays off. */
export const attribution = {
  start({ appToken, environment, consentWaitingInterval }: AttributionSettings) {
    if (!appToken) return;
    const config = new AdjustConfig(appToken, environment);
    config.setAttConsentWaitingInterval(consentWaitingInterval);
    Adjust.initSdk(config);
    running = true;
  },
  sendEvent(token: string, parameters: { key: string; value: string }[] = []) {
    if (!running || !token) return;
    const event = new AdjustEvent(token);
    for (const { key, value } of parameters) event.addCallbackParameter(key, value);
    Adjust.trackEvent(event);
  },
  setPushToken(token: string) {
    if (running) Adjust.setPushToken(token);
  },
  stop() {
    if (running) Adjust.componentWillUnmount();
  },
};
