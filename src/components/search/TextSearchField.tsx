/*
 * Draws a titled text field with a button below it. The text belongs to the caller: each change
 * goes out through `onChange` and returns as `value`. The button and the keyboard's search key
 * both call `onSubmit`.
 */
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { VVCustomTextInput } from '@/components/user-interface/inputs/VVCustomTextInput';
import { textStyles } from '@/components/user-interface/textStyles';
import {
  EVVGenericButtonStyle,
  VVGenericButton,
} from '@/components/user-interface/VVGenericButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { PanelSection } from './PanelSection';

type Props = {
  title: string;
  placeholder?: string;
  button: string;
  /**
   * Changes the look of the button only. The field stays editable and the keyboard's key still
   * calls `onSubmit` while a search runs.
   */
  isRunning?: boolean;
  testID: string;
  value: string;
  onChange: (text: string) => void;
  /**
   * Carries no text, so the caller submits the `value` it holds; empty or blank input is passed on
   * unchecked.
   */
  onSubmit: () => void;
};

/** A field with the button that sends what is typed; the keyboard's own key does the same. */
export const TextSearchField = ({
  title,
  placeholder,
  button,
  isRunning = false,
  testID,
  value,
  onChange,
  onSubmit,
}: Props) => (
  <PanelSection title={title}>
    <VVCustomTextInput
      testID={testID}
      accessibilityLabel={title}
      placeholder={placeholder}
      placeholderTextColor={Colors.VVText3}
      returnKeyType="search"
      value={value}
      onChangeText={onChange}
      onSubmitEditing={onSubmit}
      style={styles.input}
    />
    <View style={styles.button}>
      <VVGenericButton
        title={button}
        style={isRunning ? EVVGenericButtonStyle.loading : EVVGenericButtonStyle.primary}
        onPress={onSubmit}
        testID={`${testID}_button`}
      />
    </View>
  </PanelSection>
);

/**
 * In `input` the order counts: `lineHeight` has to follow the spread of the text style to override
 * it.
 */
const styles = StyleSheet.create({
  input: {
    ...textStyles.body,
    // A line height would cut letters in the field of an iPhone.
    lineHeight: undefined,
    height: VVStyle.responsiveSize(50),
    marginTop: VVStyle.responsiveSize(6),
    paddingHorizontal: VVStyle.responsiveSize(16),
    borderWidth: 1,
    borderColor: Colors.BorderBlackColor,
    borderRadius: VVStyle.responsiveSize(8),
    backgroundColor: Colors.White,
  },
  button: { marginTop: VVStyle.responsiveSize(12) },
});
