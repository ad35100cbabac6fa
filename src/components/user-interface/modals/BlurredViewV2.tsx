import type { BlurTint, BlurViewProps } from 'expo-blur';
import { StyleSheet, View } from 'react-native';
import { isAndroid, isBrowser } from '@/platform/platform';
import { useReducedTransparency } from '@/platform/screen/reducedTransparency';
import { Colors } from '../Colors';
import { BlurFill } from './BlurFill';

type Props = Omit<BlurViewProps, 'tint' | 'intensity'> & {
  blurType?: BlurTint;
  blurAmount?: number;
  /** Drawn in place of the blur where the system shows no see-through surfaces. */
  reducedTransparencyFallbackColor?: string;
};

/** Blurs what lies beneath it. Android phones have to be told what that is: `blurTarget`. */
export function BlurredViewV2({
  blurType = 'light',
  blurAmount = 10,
  reducedTransparencyFallbackColor = Colors.White,
  blurTarget,
  blurMethod = 'dimezisBlurView',
  style,
  children,
  ...rest
}: Props) {
  const isReduced = useReducedTransparency();
  // Without a target those phones draw a faint tint that hides nothing.
  const cannotBlur = isAndroid() && !isBrowser() && !blurTarget;
  if (isReduced || cannotBlur) {
    return (
      <View {...rest} style={[style, { backgroundColor: reducedTransparencyFallbackColor }]}>
        {children}
      </View>
    );
  }
  return (
    <View {...rest} style={[style, styles.surface]}>
      <BlurFill
        tint={blurType}
        radius={blurAmount}
        blurTarget={blurTarget}
        blurMethod={blurMethod}
      />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  surface: { overflow: 'hidden' },
});
