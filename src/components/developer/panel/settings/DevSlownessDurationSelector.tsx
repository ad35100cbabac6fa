/*
 * Lets a developer type the length of the slowness or switch it on and off with a box beside the
 * field. Both controls write the same stored value, a text of digits or null for off, and both are
 * drawn from it, so they cannot disagree.
 */
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { VVCustomTextInput } from '@/components/user-interface/inputs/VVCustomTextInput';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { DevSettingsClass } from '../../DevSettingsClass';
import { errorSystemOf, type StoredSettings } from './errorSystemOf';
import { OptionBox } from './OptionBox';
import { SettingsPart } from './SettingsPart';

/** The whole number at the start of a text. */
function secondsIn(text: string): string | null {
  // parseInt stops at the first character that does not fit: "12s" gives "12", "007" gives "7",
  // and "2.5" gives "2". An empty text or "abc" gives NaN and so null.
  const seconds = Number.parseInt(text, 10);
  return Number.isNaN(seconds) ? null : String(seconds);
}

export function DevSlownessDurationSelector({ settings }: { settings: StoredSettings }) {
  const { slownessDuration } = errorSystemOf(settings);
  // Only null means off; "0" still counts as on.
  const isOn = slownessDuration !== null;
  // Each keystroke is cleaned and stored at once, so the field shows the stored number, not the
  // raw text. Emptying it stores null and turns the box to Disabled; pressing the box then stores
  // '60', which appears in the field.
  return (
    <SettingsPart title="Slowness Duration:" subtitle="Give duration for slowness in seconds.">
      <View style={styles.row}>
        <VVCustomTextInput
          value={slownessDuration ?? ''}
          onChangeText={(text) => DevSettingsClass.setSlownessDuration(secondsIn(text))}
          placeholder="Enter here in seconds"
          placeholderTextColor={Colors.VVText3}
          accessibilityLabel="Slowness Duration"
          inputMode="numeric"
          style={styles.input}
        />
        <OptionBox
          title={isOn ? 'Enabled' : 'Disabled'}
          isSelected={isOn}
          onPress={() => DevSettingsClass.setSlownessDuration(isOn ? null : '60')}
        />
      </View>
    </SettingsPart>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: VVStyle.responsiveSize(8) },
  input: {
    ...textStyles.small,
    flex: 1,
    minWidth: 0,
    paddingHorizontal: VVStyle.responsiveSize(12),
    borderWidth: 1,
    borderColor: Colors.BorderBlackColor,
    borderRadius: VVStyle.responsiveSize(6),
  },
});
