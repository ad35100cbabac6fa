/*
 * Describes the menu of developer functions as plain data: groups hold further entries under
 * actions, and leaves name the function to run under trigger. DeveloperFunctions walks this tree,
 * draws one level of it and passes the chosen trigger on. The names are checked against the
 * functions that exist, so renaming one there without changing it here fails at compile time, not
 * at a press.
 */
import type { DeveloperFunctionName } from './developerFunctions';

/**
 * An entry is meant to have either actions or trigger. With both, the actions are opened and the
 * trigger is never reached.
 */
export type MenuItem = {
  /**
   * Shown on the button, and above the entries once the group is open. The title "separator" is
   * special: such an entry is drawn as a thin line and cannot be pressed.
   */
  title: string;
  /**
   * Fill of the button; without it usualColor is taken. A group does not pass its colour on to the
   * entries inside.
   */
  color?: string;
  actions?: Menu;
  /**
   * Only a type is imported for this, so the menu does not pull in the functions at run time.
   */
  trigger?: DeveloperFunctionName;
};
/**
 * The keys form the path that DeveloperFunctions remembers, and serve as React keys within a
 * level. Entries are drawn in the order in which they are written, as long as no key looks like a
 * whole number: JavaScript would put a key such as "2" before all the others.
 */
export type Menu = Record<string, MenuItem>;

/**
 * The fill for entries and groups without a colour of their own, such as "Rate Us".
 */
export const usualColor = '#65ae43';
/** Entries that only show a value. */
const amber = '#d29a10';
/**
 * Entries that put counters or rating data back to their starting values.
 */
const red = '#cd0000';
/**
 * Shared by the Session Launch group and the entries of the backend and client groups.
 */
const blue = '#1e80d5';
/**
 * One object stands under both separator keys. That works because the item is only read, and the
 * keys tell the two lines apart.
 */
const separator: MenuItem = { title: 'separator' };

/** The functions of the panel in groups, in the order in which they are drawn. */
export const DeveloperFunctionsMenu: Menu = {
  helpers: {
    title: 'Yardımcı Fonksiyonlar',
    actions: {
      clearPersistedNotification: {
        title: 'Bildirim Durumunu Temizle',
        trigger: 'devClearPersistedNotification',
      },
      clearKeyValueStorage: { title: 'AsyncStorage Temizle', trigger: 'devClearKeyValueStorage' },
    },
  },
  firstOpen: {
    title: 'First Open',
    actions: {
      clearFirstOpen: { title: 'Clear First Open', trigger: 'devClearFirstOpen' },
      setFirstOpenTime: { title: 'Set First Open Time', trigger: 'devSetFirstOpenTime' },
    },
  },
  separator1: separator,
  appLaunch: {
    title: 'App Launch',
    color: '#1e5bd5',
    actions: {
      showAppLaunchCount: {
        title: 'Show App Launch Count',
        color: amber,
        trigger: 'devShowAppLaunchCount',
      },
      increaseAppLaunchCount: {
        title: 'Increase App Launch Count',
        trigger: 'devIncreaseAppLaunchCount',
      },
      resetAppLaunchCounter: {
        title: 'Reset App Launch Counter',
        color: red,
        trigger: 'devResetAppLaunchCounter',
      },
      setLastAppLaunchTime: {
        title: 'Set Last App Launch Time',
        trigger: 'devSetLastAppLaunchTime',
      },
    },
  },
  sessionLaunch: {
    title: 'Session Launch',
    color: blue,
    actions: {
      showSessionLaunchCount: {
        title: 'Show Session Launch Count',
        color: amber,
        trigger: 'devShowSessionLaunchCount',
      },
      increaseSessionLaunchCount: {
        title: 'Increase Session Launch Count',
        trigger: 'devIncreaseSessionLaunchCount',
      },
      resetSessionLaunchCounter: {
        title: 'Reset Session Launch Counter',
        color: red,
        trigger: 'devResetSessionLaunchCounter',
      },
      setLastSessionLaunchTime: {
        title: 'Set Last Session Launch Time',
        trigger: 'devSetLastSessionLaunchTime',
      },
    },
  },
  separator2: separator,
  rateUs: {
    title: 'Rate Us',
    actions: {
      showRateUsDecision: {
        title: 'Show Rate Us Decision',
        color: amber,
        trigger: 'devShowRateUsDecision',
      },
      resetRateUsData: { title: 'Reset Rate Us Data', color: red, trigger: 'devResetRateUsData' },
      setRateUsDecision: { title: 'Set Rate Us Decision', trigger: 'devSetRateUsDecision' },
      setLastRateUsTime: { title: 'Set Last Rate Us Time', trigger: 'devSetLatRateUsTime' },
      showManualRateUs: { title: 'Show Rate Us Popup Now', trigger: 'devShowManualRateUs' },
    },
  },
  backendTriggeredFunctions: {
    title: 'Backend Triggered Functions',
    actions: {
      checkBackendForPopUps: {
        title: 'Check Backend Popups',
        color: blue,
        trigger: 'devBackendTriggerCheckBackendForPopUps',
      },
    },
  },
  clientFunctions: {
    title: 'Client Functions',
    actions: {
      refreshSession: { title: 'Refresh Session', color: blue, trigger: 'devClientRefreshSession' },
      logNotificationPermission: {
        title: 'Send Notification Permission',
        color: blue,
        trigger: 'devClientLogNotificationPermission',
      },
      openFraudWarningPopup: {
        title: 'Open Fraud Warning Popup',
        color: blue,
        trigger: 'devOpenFraudWarningPopup',
      },
      openPrivacyPolicyPopup: {
        title: 'Open Privacy Policy Popup',
        color: blue,
        trigger: 'devOpenPrivacyPolicyPopup',
      },
      clearAllCookies: { title: 'Clear All Cookies', color: blue, trigger: 'devClearAllCookies' },
      clearJWT: { title: 'Clear JWT', color: blue, trigger: 'devClearJWT' },
    },
  },
};
