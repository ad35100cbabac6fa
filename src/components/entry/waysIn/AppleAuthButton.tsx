import { AppleSignInButton } from '@/platform/services/AppleSignInButton';
import { entryLook } from '../look/entryLook';
import { logInWithApple, signUpWithApple } from './appleEntry';

type Props = {
  /** Logs in; otherwise signs up, which needs the member's consent. */
  isLogin?: boolean;
  isAgreed: boolean;
  /** The member's own choice, for a sign-up: 0 man, 1 woman. */
  gender?: 0 | 1;
  isBusy: boolean;
  /** Runs what it is given unless the page is busy. */
  whenFree: (start: () => unknown) => void;
  /** Told true when a request begins and false when it has ended, however it ended. */
  pendingFunction: (isPending: boolean) => void;
};

/** Sign in with Apple, for phones that have it: see `hasAppleSignIn`. */
export function AppleAuthButton({
  isLogin = false,
  isAgreed,
  gender = 1,
  isBusy,
  whenFree,
  pendingFunction,
}: Props) {
  const enter = async () => {
    pendingFunction(true);
    try {
      await (isLogin ? logInWithApple() : signUpWithApple({ isAgreed, gender }));
    } finally {
      pendingFunction(false);
    }
  };
  return (
    <AppleSignInButton
      isLogin={isLogin}
      cornerRadius={entryLook.radius}
      onPress={() => whenFree(enter)}
      style={{ width: '100%', height: entryLook.height, ...(isBusy && entryLook.busy) }}
    />
  );
}
