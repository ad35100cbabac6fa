import type { FeaturesInside } from '@/components/developer/featuresInside';
import { ShowRateUsPopUp } from '@/components/helpCenter/rateUs/RateUsPopUpHelpers';
import { ShowFraudWarningPopup } from '@/components/notifications/ShowFraudWarningPopup';
import { RegistrationInstagramVerify } from '@/components/registration/instagram/RegistrationInstagramVerify';
import { RegistrationPhotoUpload } from '@/components/registration/photos/RegistrationPhotoUpload';
import { RegistrationQuestions } from '@/components/registration/questions/RegistrationQuestions';
import { ShowGlobalModalTextPrompt } from '@/components/user-interface/modals/ShowGlobalModalTextPrompt';
import { copyText } from '@/platform/device/clipboard';
import { MainContainerComp } from './MainContainerComp';

/** What the first screen does without. It is loaded as one: what two such parts share would load with the start. */
export const inside = {
  MainContainerComp,
  RegistrationInstagramVerify,
  RegistrationPhotoUpload,
  RegistrationQuestions,
};

/** What the developer panel calls in here. */
export const forDevelopers: FeaturesInside = {
  ShowFraudWarningPopup,
  ShowRateUsPopUp,
  ShowGlobalModalTextPrompt,
  copyText,
};
