/*
 * Lays out one option: a round icon, a title that takes the width left over, a spinner while busy,
 * and then the control passed as children. With onPress the whole row is a button; without it the
 * same content sits in a plain View, and the control inside takes the touches.
 */
import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';

type Props = {
  Icon: (props: { size?: number }) => ReactNode;
  title: string;
  /** Without it the row itself can't be pressed. */
  onPress?: () => void;
  testID?: string;
  /** Its request is on the way. */
  isBusy?: boolean;
  /** A control at the row's end. */
  children?: ReactNode;
};

/** One option of the sheet. */
export function ThreeDotModalRow({
  Icon,
  title,
  onPress,
  testID,
  isBusy = false,
  children,
}: Props) {
  const content = (
    <>
      <View style={styles.icon}>
        <Icon size={VVStyle.responsiveSize(22)} />
      </View>
      <Text style={styles.title} numberOfLines={2}>
        {title}
      </Text>
      {isBusy && <ActivityIndicator color={Colors.BrandColor} />}
      {children}
    </>
  );
  // The testID isn't used here, so a row without onPress is found by its control, as the mute row
  // is by its switch.
  if (!onPress) return <View style={styles.row}>{content}</View>;
  // isBusy shows the spinner and sets aria-busy but doesn't hold back presses; the caller's
  // onPress has to do that.
  return (
    <VVButton onPress={onPress} testID={testID} aria-busy={isBusy} style={styles.row}>
      {content}
    </VVButton>
  );
}

const styles = StyleSheet.create({
  row: {
    width: '100%',
    minHeight: VVStyle.responsiveSize(56),
    flexDirection: 'row',
    alignItems: 'center',
    gap: VVStyle.responsiveSize(14),
    paddingHorizontal: VVStyle.responsiveSize(24),
    paddingVertical: VVStyle.responsiveSize(6),
  },
  icon: {
    width: VVStyle.responsiveSize(40),
    height: VVStyle.responsiveSize(40),
    borderRadius: VVStyle.responsiveSize(20),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.PinkFill,
  },
  title: {
    flex: 1,
    fontSize: VVStyle.responsiveSize(15),
    lineHeight: VVStyle.responsiveSize(22),
    color: Colors.VVText1,
    ...VVStyle.fontWeights.fontMedium,
  },
});
