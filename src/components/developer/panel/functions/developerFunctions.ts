/*
 * Holds the functions that the developer menu runs by name, and tells what came of each.
 * triggerFunction passes the name to callDeveloperFunction, which runs the function and turns its
 * result or its error into one text; that text decides between a success notice, an error notice
 * and silence. Most of the functions change the persisted store directly, while others open a
 * sheet or a popup, or call into the running app. Those that open a sheet return at once, and the
 * sheet confirms the choice later.
 */
import { ShowPrivacyPolicyPopup } from '@/components/entry/legal/ShowPrivacyPolicyPopup';
import { showNotice } from '@/localization/showNotice';
import { ClearJWT } from '@/member/jwtStorage';
import { LogNotificationPermission } from '@/member/pushPermission';
import { RefreshSession } from '@/member/sessionActions';
import { secureStorage } from '@/platform/storage/secureStorage';
import { storage } from '@/platform/storage/storage';
import type { Action } from '@/store/actions';
import { changePersisted } from '@/store/changePersisted';
import { CookieStore } from '@/store/cookies';
import type { PersistedRate } from '@/store/persistedRecords';
import { getStoreState, store } from '@/store/store';
import { featuresInside } from '../../featuresInside';
import { ChangeApiEndPoint } from '../requests/DeveloperGetRequestsAndResponses';
import { chooseFrom, chooseTime } from './sheets';

/**
 * Picks the one action with this type out of the union and takes its object, so keepRate accepts
 * just what the store's action does.
 */
type ObjectOf<Type extends Action['type']> = Extract<Action, { type: Type }>['object'];

/**
 * The rating data lies in a record of its own, persistedRate, which is changed by pairs of key and
 * value and not through changePersisted.
 */
const keepRate = (object: ObjectOf<'ChangePersistedRateValue'>) =>
  store.dispatch({ type: 'ChangePersistedRateValue', object });

/**
 * A function and not a constant, so that each use reads the state of that moment.
 */
const persisted = () => getStoreState().persisted;
/**
 * Spreads the current values in first, so that setting only the time keeps the count.
 */
const keepAppLaunch = (changes: Partial<ReturnType<typeof persisted>['appLaunch']>) =>
  changePersisted({ appLaunch: { ...persisted().appLaunch, ...changes } });
const keepSessionLaunch = (changes: Partial<ReturnType<typeof persisted>['sessionLaunch']>) =>
  changePersisted({ sessionLaunch: { ...persisted().sessionLaunch, ...changes } });

/**
 * The type rejects a text that is no valid decision, but it does not notice when one is missing
 * from the list.
 */
const rateDecisions: PersistedRate['rateUsDecision'][] = [
  'notShown',
  'yes_yes',
  'yes_no',
  'no_yes',
  'no_no',
];

/** The function has shown by itself what there is to say. */
const doNotPrompt = 'doNotPrompt';

/** Each gives its result as text; without one it has done what it is for. */
const functions = {
  devClearPersistedNotification() {
    changePersisted({
      pushIsRequested: false,
      pushPermissionAskNextTime: 0,
      pushPermissionStatus: 'firstOpen',
      pushDeviceToken: '',
    });
  },
  async devClearKeyValueStorage() {
    // Both stores are cleared side by side. If either fails, its error becomes the notice, while
    // the other clearing still runs on.
    await Promise.all([storage.clear(), secureStorage.clear()]);
  },
  devClearFirstOpen() {
    changePersisted({ firstOpen: true, firstOpenTime: 0 });
  },
  devSetFirstOpenTime() {
    chooseTime(
      'First Open Time ne zamana ayarlansın?',
      (value) => changePersisted({ firstOpenTime: value }),
      'Uygulamanın ilk açılış zamanı ayarlandı.',
    );
    // The sheet is still open at this point. Without this value a success would be told before
    // anything was chosen, and even after a cancel.
    return doNotPrompt;
  },
  devShowAppLaunchCount() {
    showNotice('App Launch Count', String(persisted().appLaunch.appLaunchCount));
    return doNotPrompt;
  },
  devIncreaseAppLaunchCount() {
    // Raises the count alone, say from 4 to 5; the time of the last launch stays as it was.
    keepAppLaunch({ appLaunchCount: persisted().appLaunch.appLaunchCount + 1 });
  },
  devResetAppLaunchCounter() {
    keepAppLaunch({ appLaunchCount: 0, lastAppLaunchTime: 0 });
  },
  devSetLastAppLaunchTime() {
    chooseTime(
      'Son App Launch ne zamana ayarlansın?',
      (lastAppLaunchTime) => keepAppLaunch({ lastAppLaunchTime }),
      'Uygulamanın son açılış zamanı ayarlandı.',
    );
    return doNotPrompt;
  },
  devShowSessionLaunchCount() {
    showNotice('Session Launch Count', String(persisted().sessionLaunch.sessionLaunchCount));
    return doNotPrompt;
  },
  devIncreaseSessionLaunchCount() {
    keepSessionLaunch({ sessionLaunchCount: persisted().sessionLaunch.sessionLaunchCount + 1 });
  },
  devResetSessionLaunchCounter() {
    keepSessionLaunch({ sessionLaunchCount: 0, lastSessionLaunchTime: 0 });
  },
  devSetLastSessionLaunchTime() {
    chooseTime(
      'Son Session Launch ne zamana ayarlansın?',
      (lastSessionLaunchTime) => keepSessionLaunch({ lastSessionLaunchTime }),
      'Son session açılış zamanı ayarlandı.',
    );
    return doNotPrompt;
  },
  devShowRateUsDecision() {
    showNotice('Rate Us Decision', getStoreState().persistedRate.rateUsDecision);
    return doNotPrompt;
  },
  devResetRateUsData() {
    // All three values go into a single action, so no state in between is seen.
    keepRate([
      { key: 'rateUsDecision', value: 'notShown' },
      { key: 'lastRateUsTime', value: 0 },
      { key: 'inAppShownCount', value: 0 },
    ]);
  },
  devSetRateUsDecision() {
    chooseFrom(
      'Rate Us kararı ne olarak ayarlansın?',
      rateDecisions,
      (value) => keepRate([{ key: 'rateUsDecision', value }]),
      'Rate Us kararı ayarlandı.',
    );
    return doNotPrompt;
  },
  // The menu entry setLastRateUsTime refers to this name letter for letter.
  devSetLatRateUsTime() {
    chooseTime(
      'Son Rate Us ne zamana ayarlansın?',
      (value) => keepRate([{ key: 'lastRateUsTime', value }]),
      'Son Rate Us zamanı ayarlandı.',
    );
    return doNotPrompt;
  },
  async devShowManualRateUs() {
    // Rejected as long as no loader has been set; the message of that error is then shown as the
    // notice.
    const { ShowRateUsPopUp } = await featuresInside();
    ShowRateUsPopUp();
    return doNotPrompt;
  },
  devBackendTriggerCheckBackendForPopUps() {
    const { checkBackendForPopUps } = getStoreState().functions;
    // Any text other than the two markers is shown as an error, so this one appears under "HATA!".
    if (!checkBackendForPopUps) return 'Function is not loaded!';
    checkBackendForPopUps();
    return undefined;
  },
  devClientRefreshSession() {
    // The result is not handed back, so the notice that follows says that the call was made, not
    // how it ended.
    RefreshSession();
  },
  devClientLogNotificationPermission() {
    LogNotificationPermission();
  },
  async devOpenFraudWarningPopup() {
    const { ShowFraudWarningPopup } = await featuresInside();
    // Returns nothing, unlike devShowManualRateUs, so a success notice comes in addition to the
    // popup.
    ShowFraudWarningPopup();
  },
  devOpenPrivacyPolicyPopup() {
    ShowPrivacyPolicyPopup();
  },
  devClearAllCookies() {
    CookieStore.clearAll();
  },
  devClearJWT() {
    ClearJWT();
  },
  /** No entry of the menu leads here. An address that is no environment's name counts as production. */
  async changeAPIEndpoint() {
    const { ShowGlobalModalTextPrompt } = await featuresInside();
    ShowGlobalModalTextPrompt(
      false,
      'API Endpoint',
      'Please enter an address',
      '',
      '',
      ChangeApiEndPoint,
      () => {},
      'Set',
    );
    return doNotPrompt;
  },
};

export type DeveloperFunctionName = keyof typeof functions;

/** Runs one of the functions: "success", "doNotPrompt", or what went wrong. */
async function callDeveloperFunction(name: DeveloperFunctionName): Promise<string> {
  // The functions differ in what they return, some of them a promise; as "() => unknown" they can
  // all be called alike.
  const run: () => unknown = functions[name];
  try {
    // Awaiting inside the try catches both an error thrown at once and a promise that is rejected
    // later.
    const result = await run();
    // Most functions return undefined, which counts as success.
    return typeof result === 'string' ? result : 'success';
  } catch (error) {
    return error instanceof Error ? error.message : String(error);
  }
}

/**
 * Puts the whole sentence into the title: "devClearJWT" gives "devClearJWT(); fonksiyonu başarıyla
 * çalıştırıldı."
 */
export const successMessage = (name: string): void =>
  showNotice(`${name}(); fonksiyonu başarıyla çalıştırıldı.`);

/** Runs a function and says what came of it, unless the function has done so. */
export async function triggerFunction(name: DeveloperFunctionName): Promise<void> {
  const result = await callDeveloperFunction(name);
  if (result === 'success') successMessage(name);
  else if (result !== doNotPrompt) showNotice('HATA!', result);
}
