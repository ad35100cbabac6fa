import { RegistrationInstagramVerify } from '@/components/registration/instagram/RegistrationInstagramVerify';
import { RegistrationPhotoUpload } from '@/components/registration/photos/RegistrationPhotoUpload';
import { RegistrationQuestions } from '@/components/registration/questions/RegistrationQuestions';
import { MainContainerComp } from './MainContainerComp';

/** What the first screen does without. It is loaded as one: what two such parts share would load with the start. */
export const inside = {
  MainContainerComp,
  RegistrationInstagramVerify,
  RegistrationPhotoUpload,
  RegistrationQuestions,
};
