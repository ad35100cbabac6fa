import { AccessibilityInfo } from 'react-native';

/** A screen reader says what has come by itself; everybody else notices nothing. */
export function announce(text: string): void {
  AccessibilityInfo.announceForAccessibility(text);
}
