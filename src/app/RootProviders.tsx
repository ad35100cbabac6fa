/*
 * Wraps the app in the providers that gestures, safe area and keyboard handling need, and removes
 * the native splash once the tree has mounted.
 */
import * as SplashScreen from 'expo-splash-screen';
import { StatusBar } from 'expo-status-bar';
import { type ReactNode, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { KeyboardProvider } from 'react-native-keyboard-controller';
import { SafeAreaProvider } from 'react-native-safe-area-context';

/** What the phone needs around the app: gestures, keyboard, edges, status bar and its own splash. */
export function RootProviders({ children }: { children: ReactNode }) {
  useEffect(() => {
    // An effect runs after the first commit, so the native splash gives way to content that is
    // already there and not to an empty window.
    void SplashScreen.hideAsync();
  }, []);
  return (
    <GestureHandlerRootView style={styles.root}>
      <SafeAreaProvider>
        <StatusBar style="dark" />
        <KeyboardProvider>{children}</KeyboardProvider>
      </SafeAreaProvider>
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({ root: { flex: 1 } });
