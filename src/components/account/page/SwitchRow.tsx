import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { VVSwitch } from '@/components/user-interface/VVSwitch';
import { accountRowStyles } from './accountRowStyles';

type Props = {
  testID: string;
  title: string;
  isOn: boolean;
  /** The server hasn't taken the last press yet. */
  isBusy?: boolean;
  /** Can't be pressed yet. */
  isDisabled?: boolean;
  onPress: () => void;
};

/** A line with a switch; the whole line can be pressed. */
export const SwitchRow = ({ testID, title, isOn, isBusy, isDisabled, onPress }: Props) => (
  <VVButton
    testID={testID}
    accessibilityRole="switch"
    accessibilityLabel={title}
    aria-checked={isOn}
    aria-busy={isBusy}
    disabled={isDisabled}
    onPress={onPress}
    style={[styles.row, isDisabled && styles.disabled]}
  >
    <Text style={styles.title}>{title}</Text>
    {isBusy && <ActivityIndicator color={Colors.BrandColor} />}
    {/* React Native's types don't know `inert`, which keeps a browser's Tab key out. */}
    <View {...{ inert: true }} aria-hidden style={styles.switch}>
      <VVSwitch isActive={isOn} />
    </View>
  </VVButton>
);

const styles = StyleSheet.create({
  row: { ...accountRowStyles.row, paddingVertical: VVStyle.responsiveSize(8) },
  disabled: { opacity: 0.5 },
  title: { ...textStyles.body, flex: 1 },
  switch: { pointerEvents: 'none' },
});
