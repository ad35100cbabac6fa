import type { Ref } from 'react';
import {
  type DimensionValue,
  StyleSheet,
  type TextInput,
  type TextInputProps,
  type TextStyle,
  View,
} from 'react-native';
import { RegisterIconEyeClosed, RegisterIconEyeOpened } from '@/components/icons/RegisterIcons';
import { Language } from '@/localization/Language';
import { VVButton } from '../VVButton';
import { VVCustomTextInput } from './VVCustomTextInput';

type Props = Omit<TextInputProps, 'style'> & {
  ref?: Ref<TextInput>;
  secureTextEntry: boolean;
  setSecureTextEntryStatus: (hidden: boolean) => void;
  /** Its height is the eye button's side, too. */
  style: TextStyle;
};

/** An input with an eye that hides and shows the text. Whether it's hidden belongs to the caller. */
export function VVCustomTextInputWithSecureTextEntry({ setSecureTextEntryStatus, ...rest }: Props) {
  const { secureTextEntry, style } = rest;
  const side = style.height as DimensionValue | undefined;
  return (
    <View style={styles.row}>
      {/* Keeps a long password out from under the eye. */}
      <VVCustomTextInput {...rest} style={[style, { paddingRight: side }]} />
      <VVButton
        onPress={() => setSecureTextEntryStatus(!secureTextEntry)}
        style={[styles.eye, { width: side, height: side }]}
        accessibilityLabel={Language(secureTextEntry ? 'show_password' : 'hide_password')}
      >
        {secureTextEntry ? <RegisterIconEyeOpened /> : <RegisterIconEyeClosed />}
      </VVButton>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
  },
  eye: {
    position: 'absolute',
    right: 0,
    justifyContent: 'center',
    alignItems: 'center',
  },
});
