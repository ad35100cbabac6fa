import type { ComponentType } from 'react';
import { Stack, StackScreen } from '@/navigation/router';
import { RegistrationStarterComp } from './RegistrationStarterComp';

const noBackSwipe = { gestureEnabled: false };
/** The steps after the starter. They are loaded later than the stack. */
type Props = {
  steps: Record<
    'RegistrationQuestions' | 'RegistrationInstagramVerify' | 'RegistrationPhotoUpload',
    ComponentType
  >;
};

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
