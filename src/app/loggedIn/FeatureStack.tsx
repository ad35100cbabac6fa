/*
 * Turns the route table into the navigator behind the login: each render filters the table by the
 * settings in force and makes a screen of what is left. The start route, AccountMenu, has no
 * switch in that table, so no setting can take it away.
 */
import { memo, type ReactElement } from 'react';
import { ScreenGuard } from '@/components/lists/ScreenGuard';
import { Stack, StackScreen } from '@/navigation/router';
import { isIOS } from '@/platform/platform';
import { GetTemporaryAppSettings } from '@/store/appSettingsInForce';
import { featureRoutes } from './featureRoutes';

/**
 * Stands outside the component so that the navigator gets the same function at each render.
 */
const guarded = ({ children }: { children: ReactElement }) => <ScreenGuard>{children}</ScreenGuard>;

/** The screens behind the login. A switch that goes off takes its routes away at once. */
export const FeatureStack = memo(function FeatureStack() {
  const settings = GetTemporaryAppSettings();
  const options = {
    gestureEnabled: false,
    animation: isIOS() ? 'default' : 'none',
  } as const;
  return (
    <Stack initialRouteName="AccountMenu" screenOptions={options} screenLayout={guarded}>
      {featureRoutes
        .filter(({ setting }) => !setting || settings[setting])
        .map(({ name, component, initialParams }) => (
          <StackScreen key={name} name={name} component={component} initialParams={initialParams} />
        ))}
    </Stack>
  );
});
