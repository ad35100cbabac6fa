/*
 * Draws a pressable field that opens an action sheet with the option names and reports the whole
 * chosen option, not just its value. The index of selectedValue in options decides both what the
 * sheet is told is selected and what the field shows. The field keeps no state, so a new choice
 * shows once the owner passes its value back.
 */
import { StyleSheet, Text } from 'react-native';
import { Language } from '@/localization/Language';
import { showActionSheet } from '@/platform/screen/dialogs';
import { Colors } from '../Colors';
import { VVButton } from '../VVButton';
import { VVStyle } from '../VVStyle';
import type { ActionSheetPickerOption } from './ActionSheetPicker';

type Props<Value> = {
  options?: ActionSheetPickerOption<Value>[];
  /** "" means that nothing is chosen. */
  selectedValue?: Value | '';
  placeholder?: string;
  onChange?: (option: ActionSheetPickerOption<Value>) => void;
};

/** A select field whose placeholder rises to its border once a value is chosen. */
export function VVCustomSelectBox<Value>({
  options = [],
  selectedValue = '',
  placeholder = '',
  onChange,
}: Props<Value>) {
  // The first match counts: with 20, 30, 30 and a value of 30 this is 1. Without a match it is -1,
  // and shown is undefined.
  const selectedIndex = options.findIndex(({ value }) => value === selectedValue);
  const shown = options[selectedIndex];
  // A choice without a value leaves the label where the text would stand.
  const isFilled = shown !== undefined && shown.value !== '';

  const open = () =>
    showActionSheet({
      title: placeholder,
      options: options.map(({ name }) => String(name)),
      cancelText: Language('acc_quit'),
      selectedIndex,
      // An index without an option, such as -1 on dismissal, calls nothing, so the owner keeps his
      // value.
      onSelect: (index) => {
        const option = options[index];
        if (option) onChange?.(option);
      },
    });

  // The label uses shown even where isFilled is false, so a choice whose value is "" is still
  // named to screen readers although its text isn't drawn.
  return (
    <VVButton
      onPress={open}
      style={styles.box}
      accessibilityLabel={[placeholder, shown?.name].filter(Boolean).join(', ')}
    >
      <Text style={[styles.label, isFilled && styles.raised]} numberOfLines={1}>
        {placeholder}
      </Text>
      <Text style={styles.text} numberOfLines={1}>
        {isFilled && shown.name}
      </Text>
    </VVButton>
  );
}

/**
 * Label and text both lie absolutely in the box. Raised, the label moves from 16 to the top edge
 * and shrinks from 14 to about 11, which clears the place of the text.
 */
const styles = StyleSheet.create({
  box: {
    width: '100%',
    height: VVStyle.responsiveSize(60),
    borderWidth: 1,
    borderColor: '#E1E2E5',
    borderRadius: VVStyle.responsiveSize(4),
  },
  label: {
    // A long label keeps its place too when it shrinks.
    transformOrigin: 'left',
    position: 'absolute',
    top: VVStyle.responsiveSize(16),
    left: VVStyle.responsiveSize(16),
    maxWidth: '90%',
    fontSize: VVStyle.responsiveSize(14),
    lineHeight: VVStyle.responsiveSize(24),
    color: Colors.VVText2,
    ...VVStyle.fontWeights.fontRegular,
  },
  raised: {
    top: 0,
    transform: [{ scale: 0.8 }],
  },
  text: {
    position: 'absolute',
    top: VVStyle.responsiveSize(22),
    bottom: 0,
    left: VVStyle.responsiveSize(16),
    right: VVStyle.responsiveSize(16),
    lineHeight: VVStyle.responsiveSize(30),
    fontSize: VVStyle.responsiveSize(14),
    color: Colors.VVText1,
    ...VVStyle.fontWeights.fontMedium,
  },
});
