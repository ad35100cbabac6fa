/*
 * Declares the top-level stack, which begins at AuthLoading and leaves it to the start-up to move
 * on from there. It also copies the safe area into the store, so that code outside the component
 * tree can read it. The App route gives LoggedInArea no part, which makes it fall back to the main
 * container.
 */
import { useLayoutEffect } from 'react';
import { DeletedUserSuccessPageComp } from '@/components/entry/DeletedUserSuccessPageComp';
import { LandingComp } from '@/components/entry/landing/LandingComp';
import { ForgetPasswordComp } from '@/components/entry/password/ForgetPasswordComp';
import { ResetPasswordComp } from '@/components/entry/password/ResetPasswordComp';
import { UpdateRequiredPage } from '@/components/entry/update/UpdateRequiredPage';
import { Stack, StackScreen } from '@/navigation/router';
import { useSafeArea } from '@/platform/screen/safeArea';
import { store } from '@/store/store';
import { AuthLoadingScreen } from './AuthLoadingScreen';
import { LoggedInArea } from './LoggedInArea';
import { LoginScreen } from './LoginScreen';
import { RegistrationArea } from './RegistrationArea';

/**
 * Applies to the whole stack: a swipe back could otherwise return the member to a screen that the
 * flow has already left, such as the splash.
 */
const noBackSwipe = { gestureEnabled: false };
/**
 * The same four fields that checkUpdates sends with this route, so the page finds each of them
 * even when it is opened without parameters.
 */
const noUpdate = { latestRelease: false, allReleases: false, isRequired: false, storeLink: false };

/** The top-level routes; also keeps the screen's insets in the store. */
export function NavigationHandlerComp() {
  const { top, bottom } = useSafeArea();
  // A layout effect, so the store has the insets before the frame is painted. It dispatches again
  // only when top or bottom changes.
  useLayoutEffect(() => {
    store.dispatch({ type: 'SetSafeAreaInsets', object: { top, bottom } });
  }, [top, bottom]);

  return (
    <Stack initialRouteName="AuthLoading" screenOptions={noBackSwipe}>
      <StackScreen
        name="AuthLoading"
        component={AuthLoadingScreen}
        options={{ animation: 'none' }}
      />
      {/* The code of these pages first runs when they open: `component` would run it at the start. */}
      <StackScreen name="Login" getComponent={() => LoginScreen} />
      <StackScreen name="Landing" getComponent={() => LandingComp} />
      <StackScreen name="ForgetPassword" getComponent={() => ForgetPasswordComp} />
      <StackScreen name="ResetPassword" getComponent={() => ResetPasswordComp} />
      <StackScreen name="DeletedUserSuccessPage" getComponent={() => DeletedUserSuccessPageComp} />
      <StackScreen name="Register" getComponent={() => RegistrationArea} />
      <StackScreen
        name="UpdateRequired"
        getComponent={() => UpdateRequiredPage}
        initialParams={noUpdate}
      />
      <StackScreen name="App" getComponent={() => LoggedInArea} />
    </Stack>
  );
}
