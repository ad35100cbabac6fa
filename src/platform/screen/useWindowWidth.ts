import { useSyncExternalStore } from 'react';
import { Dimensions } from 'react-native';

function follow(tell: () => void) {
  const listener = Dimensions.addEventListener('change', tell);
  return () => listener.remove();
}
const read = () => Dimensions.get('window').width;

/** The window's width. Unlike the window's size it draws nothing a second time when a view appears. */
export const useWindowWidth = () => useSyncExternalStore(follow, read);
