import { BackHandler } from 'react-native';

/**
 * Calls the newest handler when the member asks the system to go back; a handler that answers false
 * leaves it to the one before it. Gives the operation that removes the handler.
 */
export function onSystemBack(handler: () => boolean): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
  return () => subscription.remove();
}
