/*
 * Shows the registration and starts loading the logged-in area on mounting, because three of its
 * steps are parts of that area.
 */
import { useEffect } from 'react';
import { RegisterNavigationComp } from '@/components/registration/RegisterNavigationComp';
import { LoggedInArea } from './LoggedInArea';
import { loadLoggedInArea } from './loadLoggedInArea';

/**
 * Kept outside the component so that each step stays the same component type between redraws; a
 * new function each time would make React remount it and lose its state.
 */
const steps = {
  RegistrationQuestions: () => <LoggedInArea part="RegistrationQuestions" />,
  RegistrationInstagramVerify: () => <LoggedInArea part="RegistrationInstagramVerify" />,
  RegistrationPhotoUpload: () => <LoggedInArea part="RegistrationPhotoUpload" />,
};

/** The registration; its questions come while the server opens the membership. */
export function RegistrationArea() {
  useEffect(() => {
    loadLoggedInArea().catch(() => {});
  }, []);
  return <RegisterNavigationComp steps={steps} />;
}
