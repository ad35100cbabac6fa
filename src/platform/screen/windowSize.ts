import { Dimensions } from 'react-native';

/** The window's present size in layout units. */
export const windowSize = () => {
  const { width, height } = Dimensions.get('window');
  return { width, height };
};

/** Tells when a phone is folded or turned; gives the operation that stops it. */
export function onWindowChange(tell: () => void): () => void {
  const listener = Dimensions.addEventListener('change', tell);
  return () => listener.remove();
}
