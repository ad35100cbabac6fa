import { useEffect, useState } from 'react';
import { AccessibilityInfo } from 'react-native';

/** Whether the member told the system to draw no see-through surfaces. */
export function useReducedTransparency(): boolean {
  const [isReduced, setIsReduced] = useState(false);
  useEffect(() => {
    const subscription = AccessibilityInfo.addEventListener(
      'reduceTransparencyChanged',
      setIsReduced,
    );
    AccessibilityInfo.isReduceTransparencyEnabled().then(setIsReduced, () => {});
    return () => subscription.remove();
  }, []);
  return isReduced;
}
