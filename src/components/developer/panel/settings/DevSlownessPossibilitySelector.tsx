/*
 * Shows the chance of slowness as two rows of boxes, from off through 0 to 100 percent. The box
 * equal to the stored value is filled, and a press stores its value.
 */
import { StyleSheet, View } from 'react-native';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { DevSettingsClass } from '../../DevSettingsClass';
import { errorSystemOf, type StoredSettings } from './errorSystemOf';
import { OptionBox } from './OptionBox';
import { SettingsPart } from './SettingsPart';

/** In tenths. */
const rows = [
  [null, '0', '1', '2', '3', '4'],
  ['5', '6', '7', '8', '9', '10'],
];

export function DevSlownessPossibilitySelector({ settings }: { settings: StoredSettings }) {
  // Stored values are texts or null and are compared strictly, so a number 3 would match no box.
  // For '3' the title is "%30". Null has to be tested before Number is used, since Number(null) is
  // 0 and the first box would read "%0" like the second.
  const { slownessPossibility } = errorSystemOf(settings);
  return (
    <SettingsPart title="Slowness Possibility:" subtitle="Enables/disables random errors.">
      {rows.map((values) => (
        <View key={values.join()} style={styles.row}>
          {values.map((value) => (
            <OptionBox
              key={value}
              isInRow
              title={value === null ? 'Disable' : `%${10 * Number(value)}`}
              isSelected={value === slownessPossibility}
              onPress={() => DevSettingsClass.setSlownessPossibility(value)}
            />
          ))}
        </View>
      ))}
    </SettingsPart>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: VVStyle.responsiveSize(4) },
});
