import { createNativeStackNavigator } from '@react-navigation/native-stack';

/** Gives a stack whose layers the phone itself draws. */
export const createStackNavigator = () => createNativeStackNavigator();
