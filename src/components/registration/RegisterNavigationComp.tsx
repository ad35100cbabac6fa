import type { ComponentType } from 'react';
import { Stack, StackScreen } from '@/navigation/router';
import { RegistrationStarterComp } from './RegistrationStarterComp';

const noBackSwipe = { gestureEnabled: false };
/** The steps after the starter. They are loaded later than the stack. */
const stepNames = [
  'RegistrationQuestions',
  'RegistrationInstagramVerify',
  'RegistrationPhotoUpload',
] as const;
type Props = { steps: Record<(typeof stepNames)[number], ComponentType> };

/** A new member's way from the sign-up to the first photo. */
export function RegisterNavigationComp({ steps }: Props) {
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
      {stepNames.map((name) => (
        <StackScreen
          key={name}
          name={name}
          component={steps[name]}
          initialParams={{ returnedRegistar: false }}
        />
      ))}
    </Stack>
  );
}
