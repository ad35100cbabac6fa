import { useLayoutEffect } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DeletedUserSuccessPageComp } from '@/components/entry/DeletedUserSuccessPageComp';
import { ForgetPasswordComp } from '@/components/entry/ForgetPasswordComp';
import { LandingComp } from '@/components/entry/LandingComp';
import { LoginComp } from '@/components/entry/LoginComp';
import { ResetPasswordComp } from '@/components/entry/ResetPasswordComp';
import { UpdateRequiredPage } from '@/components/entry/UpdateRequiredPage';
import { RegisterNavigationComp } from '@/components/registration/RegisterNavigationComp';
import { createStack, stackOptions } from '@/navigation/createStack';
import { store } from '@/store/store';
import { AuthLoadingScreen } from './AuthLoadingScreen';
import { LoggedInArea } from './LoggedInArea';

const Root = createStack();
const noBackSwipe = { ...stackOptions, gestureEnabled: false };
const noUpdate = { latestRelease: false, allReleases: false, isRequired: false, storeLink: false };

/** The top-level routes; also keeps the screen's insets in the store. */
export function NavigationHandlerComp() {
  const { top, bottom } = useSafeAreaInsets();
  useLayoutEffect(() => {
    store.dispatch({ type: 'SetSafeAreaInsets', object: { top, bottom } });
  }, [top, bottom]);

  return (
    <Root.Navigator initialRouteName="AuthLoading" screenOptions={noBackSwipe}>
      <Root.Screen
        name="AuthLoading"
        component={AuthLoadingScreen}
        options={{ animation: 'none' }}
      />
      {/* The code of these pages first runs when they open: `component` would run it at the start. */}
      <Root.Screen name="Login" getComponent={() => LoginComp} />
      <Root.Screen name="Landing" getComponent={() => LandingComp} />
      <Root.Screen name="ForgetPassword" getComponent={() => ForgetPasswordComp} />
      <Root.Screen name="ResetPassword" getComponent={() => ResetPasswordComp} />
      <Root.Screen name="DeletedUserSuccessPage" getComponent={() => DeletedUserSuccessPageComp} />
      <Root.Screen name="Register" getComponent={() => RegisterNavigationComp} />
      <Root.Screen
        name="UpdateRequired"
        getComponent={() => UpdateRequiredPage}
        initialParams={noUpdate}
      />
      <Root.Screen name="App" getComponent={() => LoggedInArea} />
    </Root.Navigator>
  );
}
