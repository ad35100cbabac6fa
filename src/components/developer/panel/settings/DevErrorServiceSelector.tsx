/*
 * Shows a checkbox row for each service that can be made to fail. What is ticked is read from the
 * stored settings through errorSystemOf, and a press goes to DevSettingsClass; the component keeps
 * no copy, so a tick changes only when new settings come in as a prop.
 */
import { StyleSheet, Text, View } from 'react-native';
import { IconBasicCheck } from '@/components/icons/controlIcons';
import { Colors } from '@/components/user-interface/Colors';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { DevSettingsClass } from '../../DevSettingsClass';
import { errorSystemOf, type StoredSettings } from './errorSystemOf';
import { SettingsPart } from './SettingsPart';

/**
 * These texts are at once the label, the key and the value that is stored and compared, so
 * rewording one also changes what a press sends.
 */
const offered = ['login/session', 'login/access_token', 'access_token', 'all'];

/**
 * A press sends only the name, not whether the row is to be ticked or cleared; that choice is left
 * to changeErrorGivingServices.
 */
export function DevErrorServiceSelector({ settings }: { settings: StoredSettings }) {
  const { services } = errorSystemOf(settings);
  return (
    <SettingsPart title="Error Services:" subtitle="Select services that will show random errors.">
      {offered.map((service) => {
        // 'all' gets no special treatment here: with services equal to ['all'], just the last row
        // is ticked, not the three above it.
        const isSelected = services.includes(service);
        return (
          <VVButton
            key={service}
            onPress={() => DevSettingsClass.changeErrorGivingServices(service)}
            accessibilityRole="checkbox"
            aria-checked={isSelected}
            style={styles.row}
          >
            <Text style={styles.name}>{service}</Text>
            <View style={[styles.mark, isSelected && styles.selected]}>
              {isSelected && (
                <IconBasicCheck size={VVStyle.responsiveSize(18)} color={Colors.White} />
              )}
            </View>
          </VVButton>
        );
      })}
    </SettingsPart>
  );
}

/**
 * Kept apart from the styles because it is used three times: equal width and height with half of
 * it as radius make the mark a circle.
 */
const mark = VVStyle.responsiveSize(26);

const styles = StyleSheet.create({
  row: { minHeight: VVStyle.responsiveSize(48), flexDirection: 'row', alignItems: 'center' },
  name: { ...textStyles.small, flex: 1 },
  mark: {
    width: mark,
    height: mark,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: Colors.BorderBlackColor,
    borderRadius: mark / 2,
  },
  selected: { borderColor: '#de0179', backgroundColor: '#de0179' },
});
