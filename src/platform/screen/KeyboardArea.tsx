import type { ReactNode } from 'react';
import type { ViewStyle } from 'react-native';
import { KeyboardAvoidingView } from 'react-native-keyboard-controller';

type Props = { style?: ViewStyle; children: ReactNode };

/** An area that ends where the on-screen keyboard begins. */
export function KeyboardArea({ style, children }: Props) {
  return (
    <KeyboardAvoidingView automaticOffset behavior="padding" style={style}>
      {children}
    </KeyboardAvoidingView>
  );
}
