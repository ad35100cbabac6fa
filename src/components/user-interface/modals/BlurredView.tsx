import type { BlurTint } from 'expo-blur';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { isAndroid } from '@/platform/platform';
import { useReducedTransparency } from '@/platform/screen/reducedTransparency';
import { Colors } from '../Colors';
import { BlurFill } from './BlurFill';

type Props = {
  style?: StyleProp<ViewStyle>;
  blurType?: BlurTint;
  /** The blur's radius. */
  blurAmount?: number;
  children?: ReactNode;
};

/** The surface that nearly every modal stands on: a veil on Android, a blur on iOS. */
export function BlurredView({ style, blurType, blurAmount, children }: Props) {
  const isReduced = useReducedTransparency();
  if (isAndroid()) {
    return <View style={[style, blurType === 'dark' ? styles.dark : styles.grey]}>{children}</View>;
  }
  if (isReduced) return <View style={[style, styles.opaque]}>{children}</View>;
  return (
    <View style={[style, styles.surface]}>
      <BlurFill tint={blurType || 'light'} radius={blurAmount || 40} />
      {/* A slight blur darkens too little for the white texts on it. */}
      {blurType === 'dark' && <View style={[StyleSheet.absoluteFill, styles.shade]} />}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  dark: { backgroundColor: 'rgba(25,25,25,0.95)' },
  grey: { backgroundColor: 'rgba(117,117,117,0.95)' },
  surface: { overflow: 'hidden' },
  opaque: { backgroundColor: Colors.Black },
  shade: { backgroundColor: 'rgba(25,25,25,0.6)' },
});
