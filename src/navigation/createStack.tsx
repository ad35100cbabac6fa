import { createNativeStackNavigator } from '@react-navigation/native-stack';

/** A stack of full screens without headers of its own. */
export const createStack = () => createNativeStackNavigator();
export const stackOptions = { headerShown: false } as const;
