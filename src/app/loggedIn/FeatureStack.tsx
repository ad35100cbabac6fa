import { memo } from 'react';
import { createStack, stackOptions } from '@/navigation/createStack';
import { isIOS } from '@/platform/platform';
import { GetTemporaryAppSettings } from '@/store/appSettingsInForce';
import { featureRoutes } from './featureRoutes';
import { PlaceholderRoute } from './PlaceholderRoute';

const Feature = createStack();

/** The screens behind the login. A switch that goes off takes its routes away at once. */
export const FeatureStack = memo(function FeatureStack() {
  const settings = GetTemporaryAppSettings();
  const options = {
    ...stackOptions,
    gestureEnabled: false,
    animation: isIOS() ? 'default' : 'none',
  } as const;
  return (
    <Feature.Navigator initialRouteName="AccountMenu" screenOptions={options}>
      {featureRoutes
        .filter(({ setting }) => !setting || settings[setting])
        .map(({ name, component = PlaceholderRoute, initialParams }) => (
          <Feature.Screen
            key={name}
            name={name}
            component={component}
            initialParams={initialParams}
          />
        ))}
    </Feature.Navigator>
  );
});
