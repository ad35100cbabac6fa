import { createStack, stackOptions } from '@/navigation/createStack';
import { NextStepComp } from './NextStepComp';
import { RegistrationStarterComp } from './RegistrationStarterComp';

const Register = createStack();
const noBackSwipe = { ...stackOptions, gestureEnabled: false };
const laterSteps = [
  'RegistrationQuestions',
  'RegistrationInstagramVerify',
  'RegistrationPhotoUpload',
];

/** A new member's way from the sign-up to the first photo. */
export function RegisterNavigationComp() {
  return (
    <Register.Navigator screenOptions={noBackSwipe}>
      <Register.Screen
        name="RegistrationStarter"
        component={RegistrationStarterComp}
        initialParams={{
          mailOrPhone: false,
          gender: false,
          commingFrom: 'standard_registratgion',
        }}
      />
      {laterSteps.map((name) => (
        <Register.Screen
          key={name}
          name={name}
          component={NextStepComp}
          initialParams={{ returnedRegistar: false }}
        />
      ))}
    </Register.Navigator>
  );
}
