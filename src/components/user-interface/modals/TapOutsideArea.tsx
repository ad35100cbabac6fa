import { StyleSheet } from 'react-native';
import { VVButton } from '../VVButton';

/**
 * The clear area behind a card or sheet that closes it. Keyboards and screen readers have the Escape key
 * and the back gesture for that, and skip it.
 */
export function TapOutsideArea({ onPress, testID }: { onPress: () => void; testID?: string }) {
  return (
    <VVButton
      onPress={onPress}
      testID={testID}
      activeOpacity={1}
      accessible={false}
      focusable={false}
      aria-hidden
      style={StyleSheet.absoluteFill}
    />
  );
}
