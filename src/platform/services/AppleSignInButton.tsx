import {
  AppleAuthenticationButton,
  AppleAuthenticationButtonStyle,
  AppleAuthenticationButtonType,
} from 'expo-apple-authentication';
import type { StyleProp, ViewStyle } from 'react-native';

export type AppleSignInButtonProps = {
  /** Reads "Sign in with Apple", otherwise "Continue with Apple". */
  isLogin: boolean;
  cornerRadius: number;
  onPress: () => void;
  style: StyleProp<ViewStyle>;
};

/** Apple's own button, which the system draws and translates. */
export function AppleSignInButton({ isLogin, ...rest }: AppleSignInButtonProps) {
  const { SIGN_IN, CONTINUE } = AppleAuthenticationButtonType;
  return (
    <AppleAuthenticationButton
      {...rest}
      buttonType={isLogin ? SIGN_IN : CONTINUE}
      buttonStyle={AppleAuthenticationButtonStyle.BLACK}
    />
  );
}
