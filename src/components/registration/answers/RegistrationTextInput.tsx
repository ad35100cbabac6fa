/*
 * Gives VVCustomTextInput the common look of the registration's fields and passes all other props
 * through unchanged. The caller's style comes last, so it can replace single values, such as the
 * height for a longer text.
 */
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { VVCustomTextInput } from '@/components/user-interface/inputs/VVCustomTextInput';
import { VVStyle } from '@/components/user-interface/VVStyle';

/** The text field of all questions. */
export const RegistrationTextInput = ({
  style,
  ...rest
}: ComponentProps<typeof VVCustomTextInput>) => (
  <VVCustomTextInput {...rest} style={[styles.input, style]} />
);

/**
 * The fixed height suits one line; a field of several lines has to bring its own.
 */
const styles = StyleSheet.create({
  input: {
    width: '100%',
    height: VVStyle.responsiveSize(48),
    paddingHorizontal: VVStyle.responsiveSize(16),
    borderWidth: 1,
    borderColor: '#EBECF0',
    borderRadius: VVStyle.responsiveSize(8),
    backgroundColor: Colors.White,
    fontSize: VVStyle.responsiveSize(14),
    color: Colors.VVText1,
    ...VVStyle.fontWeights.fontRegular,
  },
});
