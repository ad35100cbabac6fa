import {
  EVVGenericButtonStyle,
  VVGenericButton,
} from '@/components/user-interface/VVGenericButton';

type Props = {
  testID: string;
  title: string;
  /** There is something to send. */
  isReady: boolean;
  /** It is on its way. */
  isBusy: boolean;
  onPress: () => void;
};

/** Sends what an account page's fields hold. A press always reaches the page, which has its own rule. */
export const ChangeButton = ({ isReady, isBusy, ...rest }: Props) => (
  <VVGenericButton
    {...rest}
    style={
      isBusy
        ? EVVGenericButtonStyle.loading
        : isReady
          ? EVVGenericButtonStyle.primary
          : EVVGenericButtonStyle.disabled
    }
  />
);
