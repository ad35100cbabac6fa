import { getCurrentSessionId, initialize, setCustomUserId } from '@microsoft/react-native-clarity';
import { isAndroid } from './platform';
import { settings } from './settings';

const on = () => isAndroid() && settings.clarityId !== '';

/** Session replay, on Android only; without a project id it stays off. */
export const sessionReplay = {
  async start(): Promise<string | undefined> {
    if (!on()) return undefined;
    initialize(settings.clarityId);
    return getCurrentSessionId();
  },
  setUserId(id: string) {
    if (on()) setCustomUserId(id).catch(() => {});
  },
};
