import { type BlurTint, BlurView, type BlurViewProps } from 'expo-blur';
import { View } from 'react-native';
import { isAndroid, isBrowser } from '@/platform/platform';
import { useReducedTransparency } from '@/platform/screen/reducedTransparency';
import { Colors } from '../Colors';
import { blurIntensity } from './blurIntensity';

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
  style,
  ...rest
}: Props) {
  const isReduced = useReducedTransparency();
  // Without a target those phones draw a faint tint that hides nothing.
  const cannotBlur = isAndroid() && !isBrowser() && !rest.blurTarget;
  if (isReduced || cannotBlur) {
    return (
      <View {...rest} style={[style, { backgroundColor: reducedTransparencyFallbackColor }]} />
    );
  }
  return (
    <BlurView
      tint={blurType}
      intensity={blurIntensity(blurAmount)}
      blurMethod="dimezisBlurView"
      {...rest}
      style={style}
    />
  );
}
