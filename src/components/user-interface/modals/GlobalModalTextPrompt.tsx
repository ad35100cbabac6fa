/*
 * Shows a bottom sheet with one text field and one button, and hands the entered text to its
 * owner. The field starts from `defaultValue` and reports each change into state, which decides
 * whether the button confirms or only closes. The button and the keyboard's done key both end in
 * `submit`; the sheet's own closing goes straight to `hideMe`, so no text is passed on.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Language } from '@/localization/Language';
import { Colors } from '../Colors';
import { fieldStyle } from '../inputs/fieldStyle';
import { VVCustomTextInput } from '../inputs/VVCustomTextInput';
import { textStyles } from '../textStyles';
import { EVVGenericButtonStyle, VVGenericButton } from '../VVGenericButton';
import { VVStyle } from '../VVStyle';
import { BottomSheet } from './BottomSheet';

type Props = {
  isSecure: boolean;
  title?: string;
  description?: string;
  placeholder?: string;
  defaultValue: string;
  buttonText: string;
  /** Shorter texts aren't taken: the button then only closes. */
  minLength: number;
  callback: (text: string) => void;
  hideMe: () => void;
};

/** A sheet with one line to fill in and one button. */
export function GlobalModalTextPrompt({
  isSecure,
  title,
  description,
  placeholder,
  defaultValue,
  buttonText,
  minLength,
  callback,
  hideMe,
}: Props) {
  const [text, setText] = useState(defaultValue);
  // An empty text is never ready, even with a `minLength` of 0. With 3, "ab" isn't ready and "abc"
  // is; spaces count, as nothing is trimmed.
  const isReady = text !== '' && text.length >= minLength;
  // The text must go out before `hideMe`: ShowGlobalModalTextPrompt drops a text that arrives once
  // it has closed. The done key gets here only with a ready text, while the button closes in
  // either case.
  const submit = () => {
    if (isReady) callback(text);
    hideMe();
  };
  return (
    <BottomSheet
      title={title}
      onClose={hideMe}
      testIDs={{ outside: 'text_prompt_outside', close: 'text_prompt_close' }}
    >
      <View style={styles.content}>
        {description && <Text style={styles.description}>{description}</Text>}
        <VVCustomTextInput
          testID="text_prompt_input"
          autoFocus
          secureTextEntry={isSecure}
          autoCapitalize={isSecure ? 'none' : undefined}
          autoCorrect={!isSecure}
          defaultValue={defaultValue}
          onChangeText={setText}
          placeholder={placeholder}
          placeholderTextColor={Colors.VVText3}
          accessibilityLabel={placeholder || title}
          returnKeyType="done"
          onSubmitEditing={() => isReady && submit()}
          style={fieldStyle}
        />
        <VVGenericButton
          testID="text_prompt_button"
          title={isReady ? buttonText : Language('acc_quit')}
          style={isReady ? EVVGenericButtonStyle.primary : EVVGenericButtonStyle.disabled}
          onPress={submit}
        />
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  content: { gap: VVStyle.responsiveSize(16), padding: VVStyle.responsiveSize(24) },
  description: { ...textStyles.small, color: Colors.VVText2 },
});
