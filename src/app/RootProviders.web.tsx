import type { ReactNode } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { windowSize } from '@/platform/windowSize';

/** Nearly all windows have none; without a first guess the first frame stays empty. */
const noInsets = {
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
  frame: { x: 0, y: 0, ...windowSize() },
};

/** Browsers need no roots for gestures and the keyboard, and the first screen doesn't wait for them. */
export function RootProviders({ children }: { children: ReactNode }) {
  return <SafeAreaProvider initialMetrics={noInsets}>{children}</SafeAreaProvider>;
}
