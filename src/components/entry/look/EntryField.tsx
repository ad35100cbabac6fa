import { type ComponentProps, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { VVCustomTextInput } from '@/components/user-interface/inputs/VVCustomTextInput';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { noteTyping } from '@/member/laterLogin';
import { entryLook } from './entryLook';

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
        noteTyping();
        onChangeText?.(text);
      }}
      onFocus={() => setHasFocus(true)}
      onBlur={() => setHasFocus(false)}
      style={[styles.field, hasFocus && styles.inUse, style]}
    />
  );
}

const styles = StyleSheet.create({
  field: {
    width: '100%',
    height: entryLook.height,
    paddingHorizontal: VVStyle.responsiveSize(16),
    borderWidth: 1,
    borderColor: Colors.BorderBlackColor,
    borderRadius: entryLook.radius,
    backgroundColor: Colors.White,
    // Smaller, and phones' browsers would zoom into the page.
    fontSize: VVStyle.responsiveSize(16),
    color: Colors.VVText1,
    ...VVStyle.fontWeights.fontRegular,
  },
  inUse: { borderColor: Colors.BrandColor },
});
