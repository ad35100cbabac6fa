import { Dimensions } from 'react-native';

/** The window's present size in layout units. */
export const windowSize = () => {
  const { width, height } = Dimensions.get('window');
  return { width, height };
};
