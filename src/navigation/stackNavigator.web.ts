import { createNavigatorFactory } from '@react-navigation/native';
import { LayeredStack } from './LayeredStack';
import type * as phone from './stackNavigator';

/** The same stack in a browser: only its layers are drawn by other means. */
export const createStackNavigator: typeof phone.createStackNavigator =
  createNavigatorFactory(LayeredStack);
