import type { Ref } from 'react';
import { TextInput, type TextInputProps } from 'react-native';
import { useCaretHidden } from './useCaretHidden';

type Props = TextInputProps & { ref?: Ref<TextInput> };

/** The plain one-line input; its screen gives it its looks. */
export function VVCustomTextInput(props: Props) {
  return <TextInput {...props} caretHidden={useCaretHidden()} />;
}
