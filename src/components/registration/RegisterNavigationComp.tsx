import { Stack, StackScreen } from '@/navigation/router';
import { NextStepComp } from './NextStepComp';
import { RegistrationStarterComp } from './RegistrationStarterComp';

const noBackSwipe = { gestureEnabled: false };
const laterSteps = [
  'RegistrationQuestions',
  'RegistrationInstagramVerify',
  'RegistrationPhotoUpload',
];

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
      {laterSteps.map((name) => (
        <StackScreen
          key={name}
          name={name}
          component={NextStepComp}
          initialParams={{ returnedRegistar: false }}
        />
      ))}
    </Stack>
  );
}
