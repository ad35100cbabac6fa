import type { Ref } from 'react';
import { View, type ViewProps } from 'react-native';

type Props = ViewProps & {
  /** While true, nothing in it can be touched, focused or read out. */
  isCovered: boolean;
  ref?: Ref<View>;
};

/** A layer of the app that keeps its state while another one lies above it. */
export function CoverableLayer({ isCovered, ...rest }: Props) {
  return (
    <View
      // React Native's types don't know `inert`, which browsers need to keep the Tab key out.
      {...{ inert: isCovered }}
      aria-hidden={isCovered}
      // A busy phone hands over a second tap only after the first has closed or covered the layer.
      onStartShouldSetResponderCapture={() => isCovered}
      {...rest}
    />
  );
}
