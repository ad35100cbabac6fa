/*
 * Lists the app settings in force with a switch for each, so that a developer can override them.
 * The rows come from the keys of the settings object, so a new setting appears without a change
 * here. A switch hands a complete changed set to both the override and the store.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVGenericButton } from '@/components/user-interface/VVGenericButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { VVSwitch } from '@/components/user-interface/VVSwitch';
import type { AppSettings } from '@/store/appSettings';
import { GetTemporaryAppSettings } from '@/store/appSettingsInForce';
import { store } from '@/store/store';
import {
  ClearDeveloperSettingsOverrideAppSettings,
  SetDeveloperSettingsOverrideAppSettings,
} from './appSettingsOverride';

/** Switches the app's features on and off by hand. */
export function DeveloperSettingsAppSettingsSelector() {
  // Serves both as the source of the rows and as the base of each change.
  const inForce = GetTemporaryAppSettings();
  // Writes twice with the same object: once as the developer's override and once into the store as
  // the temporary settings. Leaving out either call would let the two differ.
  const change = (key: keyof AppSettings, isOn: boolean) => {
    // Copies the set instead of changing it in place, so the object in force stays untouched. The
    // override thus holds all settings, also those that were never switched by hand.
    const settings = { ...inForce, [key]: isOn };
    SetDeveloperSettingsOverrideAppSettings(settings);
    store.dispatch({ type: 'SET_TEMPORARY_APP_SETTINGS', object: settings });
  };
  return (
    <ScrollView keyboardDismissMode="on-drag" contentContainerStyle={styles.content}>
      <VVGenericButton title="Reset" onPress={ClearDeveloperSettingsOverrideAppSettings} />
      {(Object.keys(inForce) as (keyof AppSettings)[]).map((key) => (
        <View key={key} style={styles.row}>
          <Text style={styles.name}>{key}</Text>
          <VVSwitch
            isActive={inForce[key]}
            onChange={(isOn) => change(key, isOn)}
            accessibilityLabel={key}
          />
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { padding: VVStyle.responsiveSize(16) },
  row: {
    minHeight: VVStyle.responsiveSize(52),
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 1,
    borderBottomColor: Colors.VVStroke1,
  },
  name: { ...textStyles.small, flex: 1 },
});
