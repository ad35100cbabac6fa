/*
 * Shows the age range and the distance of a deck filter and lets the member change them with three
 * pickers. It keeps no state: a choice goes out through onChange as a whole new filter, and the
 * form shows it once the owner passes that filter back in.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { ActionSheetPicker } from '@/components/user-interface/selects/ActionSheetPicker';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { arrayRange } from '../arrayRange';
import { type DeckFilter, distanceOptions, oldest, youngest } from './deckFilter';

type Props = { filter: DeckFilter; onChange: (filter: DeckFilter) => void };

/**
 * Name and value are the same number, so the picker shows exactly what it returns.
 */
const ages = (from: number, to: number) =>
  arrayRange(from, to, 1).map((age) => ({ name: age, value: age }));

/** The age range and the distance. */
export function PreferencesForm({ filter, onChange }: Props) {
  const { minAge, maxAge, distance } = filter;
  // Both ends have to be at their limits for the placeholder; if just one is, the numbers are
  // shown.
  const isAnyAge = minAge === youngest && maxAge === oldest;
  // Makes the handler for one field. The other two are copied, so with 25, 40 and a distance of
  // 50, change('maxAge')(35) sends 25, 35 and 50. A null from the picker changes nothing.
  const change = (part: keyof DeckFilter) => (value: number | null) =>
    value !== null && onChange({ ...filter, [part]: value });
  // Each age picker is bounded by the other's value, which keeps the minimum from passing the
  // maximum. With 25 to 40 chosen, the first is built from youngest to 40 and the second from 25
  // to oldest.
  return (
    <View testID="preferences_form" style={styles.form}>
      <Text role="heading" style={styles.section}>
        {Language('basic_preferences')}
      </Text>
      <View style={styles.option}>
        <View style={styles.line}>
          <Text style={styles.title}>{Language('age')}</Text>
          <Text testID="preferences_age_range" style={styles.value}>
            {isAnyAge ? Language('basic_preferences_age_placeholder') : `${minAge} - ${maxAge}`}
          </Text>
        </View>
        <View style={styles.pickers}>
          <View style={styles.picker}>
            <ActionSheetPicker
              testID="preferences_min_age"
              options={ages(youngest, maxAge)}
              selectedValue={minAge}
              selectedTitle={Language('picker_title_minimum')}
              onChange={change('minAge')}
            />
          </View>
          <View style={styles.picker}>
            <ActionSheetPicker
              testID="preferences_max_age"
              options={ages(minAge, oldest)}
              selectedValue={maxAge}
              selectedTitle={Language('picker_title_maximum')}
              onChange={change('maxAge')}
            />
          </View>
        </View>
      </View>
      <View style={styles.option}>
        <Text style={styles.title}>{Language('ui_distance')}</Text>
        <ActionSheetPicker
          testID="preferences_distance"
          options={distanceOptions(distance)}
          selectedValue={distance}
          selectedTitle=""
          label={Language('ui_distance')}
          onChange={change('distance')}
        />
      </View>
    </View>
  );
}

/**
 * flexShrink lets a long age text give way to its title, and the two pickers share the row
 * equally.
 */
const styles = StyleSheet.create({
  form: { gap: VVStyle.responsiveSize(28) },
  section: textStyles.title,
  option: { gap: VVStyle.responsiveSize(16) },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: VVStyle.responsiveSize(12),
  },
  title: textStyles.heading,
  value: { ...textStyles.small, flexShrink: 1, textAlign: 'right', color: Colors.VVText2 },
  pickers: { flexDirection: 'row', gap: VVStyle.responsiveSize(12) },
  picker: { flex: 1 },
});
