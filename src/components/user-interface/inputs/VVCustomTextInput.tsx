import { type Ref, useEffect, useState } from 'react';
import { TextInput, type TextInputProps } from 'react-native';
import { sessionReplay } from '@/platform/services/sessionReplay';
import { useCaretHidden } from './useCaretHidden';

type Props = TextInputProps & { ref?: Ref<TextInput> };

/** The plain one-line input; its screen gives it its looks. Nobody records a page that asks for a password. */
export function VVCustomTextInput(props: Props) {
  const [isPassword] = useState(props.secureTextEntry);
  useEffect(() => (isPassword ? sessionReplay.pause() : undefined), [isPassword]);
  return <TextInput {...props} caretHidden={useCaretHidden()} />;
}
