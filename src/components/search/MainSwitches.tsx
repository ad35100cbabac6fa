/*
 * Draws the switches of one group from the filter form as rows under the group's title. It holds
 * no state: the values come in with the group, and a flip goes out as the variable's name, so a
 * switch shows its new value once the caller passes a changed group.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { FilterMainCheckboxes } from '@/api/records';
import { Colors } from '@/components/user-interface/Colors';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVSwitch } from '@/components/user-interface/VVSwitch';
import { PanelSection } from './PanelSection';
import { panelRow } from './panelRow';

/**
 * `onFlip` gets no new value; whoever handles it works that out from the form.
 */
type Props = { group: FilterMainCheckboxes; onFlip: (name: string) => void };

/** The filters that are on or off, in every kind of search. */
export const MainSwitches = ({ group, onFlip }: Props) => (
  <PanelSection title={group.category_name_text}>
    {group.variables.map(({ variable_name, variable_name_text, preselected_value }) => (
      <View key={variable_name} style={panelRow}>
        <Text style={styles.label}>{variable_name_text}</Text>
        <VVSwitch
          testID={`search_switch_${variable_name}`}
          accessibilityLabel={variable_name_text}
          isActive={preselected_value === 1}
          onChange={() => onFlip(variable_name)}
        />
      </View>
    ))}
  </PanelSection>
);

const styles = StyleSheet.create({
  label: { ...textStyles.small, flex: 1, color: Colors.VVText1 },
});
