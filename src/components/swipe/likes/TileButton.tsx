import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { VVButton } from '@/components/user-interface/VVButton';

type Props = {
  testID: string;
  label: string;
  isBusy?: boolean;
  onPress: () => void;
  children: ReactNode;
};

/** The row is lower than a fingertip. */
const touchMargin = { top: 8 };

/** One of the buttons along the lower edge of a tile. */
export const TileButton = ({ testID, label, isBusy = false, onPress, children }: Props) => (
  <VVButton
    testID={testID}
    accessibilityLabel={label}
    aria-busy={isBusy}
    onPress={onPress}
    hitSlop={touchMargin}
    style={styles.button}
  >
    {isBusy ? <ActivityIndicator size="small" color={Colors.VVText3} /> : children}
  </VVButton>
);

const styles = StyleSheet.create({
  button: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
