import { SetTemporaryAppSettings } from '@/store/appSettingsInForce';
import { dispatchWithPromise, store } from '@/store/store';

/** Applies the member's A/B test to the switches and keeps it. */
export function SetABTest(abTest?: string | null): Promise<true> {
  SetTemporaryAppSettings(abTest ?? '');
  return dispatchWithPromise({ type: 'SET_AB_TEST', object: abTest ?? '' });
}
export const GetActiveABTest = () => store.getState().temporaryAppState.active_ab_test;
