/*
 * Draws a yes/no setting as two boxes side by side, of which exactly one is filled, because both
 * are drawn from the same flag.
 */
import { StyleSheet, View } from 'react-native';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { OptionBox } from './OptionBox';
import { SettingsPart } from './SettingsPart';

type Props = {
  title: string;
  subtitle: string;
  isOn: boolean;
  /**
   * Gets the wanted state, not a toggle, so pressing the box that is already filled sends the same
   * value again.
   */
  onChange: (isOn: boolean) => void;
};

/** A setting with "Disable" and "Enable". */
export const OnOffSetting = ({ title, subtitle, isOn, onChange }: Props) => (
  <SettingsPart title={title} subtitle={subtitle}>
    <View style={styles.row}>
      <OptionBox isInRow title="Disable" isSelected={!isOn} onPress={() => onChange(false)} />
      <OptionBox isInRow title="Enable" isSelected={isOn} onPress={() => onChange(true)} />
    </View>
  </SettingsPart>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: VVStyle.responsiveSize(8) },
});
