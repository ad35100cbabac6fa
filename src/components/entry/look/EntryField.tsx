/*
 * Wraps the shared text input with defaults for names and passwords, marks the field in use with a
 * coloured border and reports typing to laterLogin.
 */
import { type ComponentProps, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { fieldStyle } from '@/components/user-interface/inputs/fieldStyle';
import { VVCustomTextInput } from '@/components/user-interface/inputs/VVCustomTextInput';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { noteTyping } from '@/member/laterLogin';

/**
 * The focus handlers are left out because the field sets its own to track the border.
 */
type Props = Omit<ComponentProps<typeof VVCustomTextInput>, 'onFocus' | 'onBlur'>;

/** A text field of the pages before the login: what is typed there are names and secrets, never prose. */
export function EntryField({ style, onChangeText, ...rest }: Props) {
  const [hasFocus, setHasFocus] = useState(false);
  return (
    <VVCustomTextInput
      autoCapitalize="none"
      autoCorrect={false}
      spellCheck={false}
      placeholderTextColor="#666666"
      accessibilityLabel={rest.placeholder}
      {...rest}
      onChangeText={(text) => {
        // Runs on each change, before the caller's handler and even without one.
        noteTyping();
        onChangeText?.(text);
      }}
      onFocus={() => setHasFocus(true)}
      onBlur={() => setHasFocus(false)}
      style={[fieldStyle, isNarrow && styles.narrow, hasFocus && styles.inUse, style]}
    />
  );
}

/**
 * Measured once at import: 349 is narrow, 350 is not.
 */
const isNarrow = VVStyle.deviceWidth < 350;

const styles = StyleSheet.create({
  // The longest placeholder is whole.
  narrow: { paddingHorizontal: VVStyle.responsiveSize(8) },
  inUse: { borderColor: Colors.BrandColor },
});
