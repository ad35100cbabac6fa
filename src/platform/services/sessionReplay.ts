import { initialize, setCustomUserId } from '@microsoft/react-native-clarity';
import { isAndroid } from '../platform';
import { settings } from '../settings';

const on = () => isAndroid() && settings.clarityId !== '';

/** Session replay, on Android only; without a project id it stays off. */
export const sessionReplay = {
  async start(): Promise<void> {
    if (on()) initialize(settings.clarityId);
  },
  setUserId(id: string) {
    if (on()) setCustomUserId(id).catch(() => {});
  },
};
