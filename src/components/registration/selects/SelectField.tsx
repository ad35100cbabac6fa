/*
 * Draws a button with the chosen text or a placeholder, and on a press opens the sheet that its
 * caller hands in as `open`. The sheet gets the options, the present choice and `onChange`. The
 * field keeps no state, so a new text appears only when the parent passes another
 * `selectedOption`.
 */
import { StyleSheet, Text } from 'react-native';
import { IconDownArrow } from '@/components/icons/Icons';
import { Colors } from '@/components/user-interface/Colors';
import type { SelectOption } from '@/components/user-interface/selects/SelectOption';
import type { ShowGlobalModalSelect } from '@/components/user-interface/selects/ShowGlobalModalSelect';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';

export type SelectFieldProps = {
  options: SelectOption[];
  selectedOption?: SelectOption | null;
  placeholder: string;
  /** The heading of the sheet that opens. */
  title: string;
  testID?: string;
  onChange: (option: SelectOption) => void;
};
/**
 * Both ways to open a sheet, the wheel and the list with a search, have to take the same
 * arguments.
 */
type Props = SelectFieldProps & { open: typeof ShowGlobalModalSelect };

const visibleRest = 3;

/** A field that opens a sheet to choose from; with nothing to choose it stays closed. */
export function SelectField({
  options,
  selectedOption,
  placeholder,
  title,
  testID,
  onChange,
  open,
}: Props) {
  // Only a missing option brings the placeholder. An option whose text is '' shows an empty field.
  const text = selectedOption?.text ?? placeholder;
  // The label joins title and text, as in "City, Izmir". An empty title is dropped, so no comma
  // stands at the front.
  return (
    <VVButton
      testID={testID}
      accessibilityLabel={[title, text].filter(Boolean).join(', ')}
      onPress={() => {
        if (options.length > 0) open(options, selectedOption, title, onChange, visibleRest);
      }}
      style={styles.field}
    >
      <Text numberOfLines={1} style={styles.text}>
        {text}
      </Text>
      <IconDownArrow size={VVStyle.responsiveSize(20)} color="#98A2B3" />
    </VVButton>
  );
}

const styles = StyleSheet.create({
  field: {
    width: '100%',
    height: VVStyle.responsiveSize(48),
    flexDirection: 'row',
    alignItems: 'center',
    gap: VVStyle.responsiveSize(8),
    paddingHorizontal: VVStyle.responsiveSize(16),
    borderWidth: 1,
    borderColor: '#EBECF0',
    borderRadius: VVStyle.responsiveSize(8),
    backgroundColor: Colors.White,
  },
  text: { ...textStyles.small, flex: 1 },
});
