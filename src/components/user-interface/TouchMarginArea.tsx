import type { ReactNode } from 'react';
import type { Insets } from 'react-native';

type Props = { margin: Insets };

/** Nothing to draw: the phone takes touches beside a view by itself. */
export function TouchMarginArea(_: Props): ReactNode {
  return null;
}
