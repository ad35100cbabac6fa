import { useLayoutEffect } from 'react';
import { reportErrorToBackend } from '@/api/ErrorCodeSystem';
import { connectionWatcher } from '@/member/connectionWatcher';
import { authLoginFacebook, classicLogin } from '@/member/logins';
import { authLogin } from '@/member/storedLogin';
import { storage } from '@/platform/storage/storage';
import { IsUserHasSession } from '@/store/session';
import { store } from '@/store/store';
import { Splash } from './Splash';
import { startUp } from './startUp';

const watchdogPause = 10_000;

function publishLogins() {
  store.dispatch({ type: 'FunctionsAuthLogin', object: authLogin });
  store.dispatch({ type: 'FunctionsClassicLogin', object: classicLogin });
  store.dispatch({ type: 'FunctionsAuthLoginFacebook', object: authLoginFacebook });
}

/** Tells the server of a start that got nowhere. */
async function reportSlowStart() {
  if (IsUserHasSession()) return;
  const { pushDeviceToken, deviceInfo } = store.getState().persisted;
  const identifier = await storage.get('identifier').catch(() => null);
  const report = {
    identifier,
    deviceToken: pushDeviceToken,
    isSimulator: deviceInfo.getIsEmulator,
  };
  reportErrorToBackend('react_native_authLoadingScreen', JSON.stringify(report));
}

/** The first thing on screen: stands until the start-up has decided where to go. */
export function AuthLoadingScreen() {
  // Before the screen is painted: the server's answer is on its way meanwhile.
  useLayoutEffect(() => {
    const isFirstMount = !store.getState().persisted.rehydrateComplete;
    if (isFirstMount) {
      connectionWatcher();
      publishLogins();
    }
    void startUp();
    if (!isFirstMount) return;
    const watchdog = setTimeout(() => void reportSlowStart(), watchdogPause);
    return () => clearTimeout(watchdog);
  }, []);

  return <Splash />;
}
