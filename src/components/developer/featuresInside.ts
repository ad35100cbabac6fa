/*
 * Gives the panel a promise of features from the logged-in area, through a loader that is set from
 * outside. The imports are types only and vanish at build time, so naming the features here does
 * not load them.
 */
import type { ShowRateUsPopUp } from '@/components/helpCenter/rateUs/RateUsPopUpHelpers';
import type { ShowFraudWarningPopup } from '@/components/notifications/ShowFraudWarningPopup';
import type { ShowGlobalModalTextPrompt } from '@/components/user-interface/modals/ShowGlobalModalTextPrompt';
import type { copyText } from '@/platform/device/clipboard';

/** What the developer panel calls of the logged-in area, which is loaded on its own. */
export type FeaturesInside = {
  ShowFraudWarningPopup: typeof ShowFraudWarningPopup;
  ShowRateUsPopUp: typeof ShowRateUsPopUp;
  ShowGlobalModalTextPrompt: typeof ShowGlobalModalTextPrompt;
  copyText: typeof copyText;
};

/**
 * Until setFeaturesInside has been called, every request is rejected with this message.
 */
let load: () => Promise<FeaturesInside> = () =>
  Promise.reject(new Error('Function is not loaded!'));

export const setFeaturesInside = (loader: typeof load) => {
  load = loader;
};
export const featuresInside = (): Promise<FeaturesInside> => load();
