import { Stack, StackScreen } from '@/navigation/router';
import { RegistrationInstagramVerify } from './instagram/RegistrationInstagramVerify';
import { RegistrationPhotoUpload } from './photos/RegistrationPhotoUpload';
import { RegistrationQuestions } from './questions/RegistrationQuestions';
import { RegistrationStarterComp } from './RegistrationStarterComp';

const noBackSwipe = { gestureEnabled: false };
const steps = {
  RegistrationQuestions,
  RegistrationInstagramVerify,
  RegistrationPhotoUpload,
};

/** A new member's way from the sign-up to the first photo. */
export function RegisterNavigationComp() {
  return (
    <Stack screenOptions={noBackSwipe}>
      <StackScreen
        name="RegistrationStarter"
        component={RegistrationStarterComp}
        initialParams={{
          mailOrPhone: false,
          gender: false,
          commingFrom: 'standard_registratgion',
        }}
      />
      {Object.entries(steps).map(([name, component]) => (
        <StackScreen
          key={name}
          name={name}
          component={component}
          initialParams={{ returnedRegistar: false }}
        />
      ))}
    </Stack>
  );
}
