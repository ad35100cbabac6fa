/*
 * Draws a label above a text input and marks the input's border while it has focus. Whether
 * `onHide` is given decides between the plain input and the one with an eye. Both get the same set
 * of props, built once from defaults and the caller's own.
 */
import { useState } from 'react';
import { StyleSheet, Text, type TextInputProps, View } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { fieldStyle } from '@/components/user-interface/inputs/fieldStyle';
import { VVCustomTextInput } from '@/components/user-interface/inputs/VVCustomTextInput';
import { VVCustomTextInputWithSecureTextEntry } from '@/components/user-interface/inputs/VVCustomTextInputWithSecureTextEntry';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVStyle } from '@/components/user-interface/VVStyle';

/**
 * Style and focus handlers are taken out of the props because the field needs them itself: a
 * caller's `onFocus` or `onBlur` would replace the ones that track the focus.
 */
type Props = Omit<TextInputProps, 'style' | 'onFocus' | 'onBlur'> & {
  /**
   * Used twice, as the visible text and as the input's accessibility label.
   */
  label: string;
  /** Makes it a field for a password, with an eye that asks for this. */
  onHide?: (isHidden: boolean) => void;
};

/** A field of the account pages under its label. What is typed there are names and secrets, never prose. */
export function AccountField({ label, onHide, secureTextEntry = false, ...rest }: Props) {
  const [hasFocus, setHasFocus] = useState(false);
  const style = hasFocus ? styles.inUse : fieldStyle;
  // `rest` comes last, so a caller can override the defaults. The user name page does so with
  // `autoCapitalize="words"`, which replaces "none", while `autoCorrect` and `spellCheck` stay off
  // there.
  const input = {
    autoCapitalize: 'none' as const,
    autoCorrect: false,
    spellCheck: false,
    placeholderTextColor: Colors.VVText3,
    accessibilityLabel: label,
    onFocus: () => setHasFocus(true),
    onBlur: () => setHasFocus(false),
    ...rest,
  };
  return (
    <View style={styles.area}>
      <Text style={styles.label}>{label}</Text>
      {onHide ? (
        <VVCustomTextInputWithSecureTextEntry
          {...input}
          style={style}
          secureTextEntry={secureTextEntry}
          setSecureTextEntryStatus={onHide}
        />
      ) : (
        <VVCustomTextInput {...input} style={style} />
      )}
    </View>
  );
}

/**
 * `inUse` repeats the whole of `fieldStyle` because it replaces that style during focus and isn't
 * laid over it; the border colour must come after the spread to win.
 */
const styles = StyleSheet.create({
  area: { width: '100%', gap: VVStyle.responsiveSize(6) },
  label: { ...textStyles.small, color: Colors.VVText2 },
  inUse: { ...fieldStyle, borderColor: Colors.BrandColor },
});
