/*
 * Copies the remote layout flag into the store, once on mounting and again whenever the flag
 * service reports a change. The subscription ends with the component.
 */
import { useEffect } from 'react';
import { growthbook } from '@/platform/services/featureFlags';
import { SetTemporaryAppSettingsForGrowthBook } from '@/store/appSettingsInForce';
import { store } from '@/store/store';

function applyFlags() {
  const layout = growthbook.getText('navigation-six-buttons', 'five-buttons');
  const sixButtonBottomNavigationBar = layout === 'six-buttons';
  const { growthBookAppSettings } = store.getState().temporaryAppState;
  // An unchanged value stops here, so a flag change that leaves the layout alone causes no
  // dispatch and no new settings.
  if (growthBookAppSettings.sixButtonBottomNavigationBar === sixButtonBottomNavigationBar) return;
  store.dispatch({
    type: 'SET_GROWTHBOOK_APP_SETTINGS',
    object: { sixButtonBottomNavigationBar },
  });
  SetTemporaryAppSettingsForGrowthBook();
}

/** Keeps the switches as the remote flags have them; draws nothing. */
export function GrowthBookComponent() {
  useEffect(() => {
    applyFlags();
    return growthbook.onChange(applyFlags);
  }, []);
  return null;
}
