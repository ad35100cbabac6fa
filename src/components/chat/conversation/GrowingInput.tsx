import type { Ref } from 'react';
import {
  type StyleProp,
  type TextInput,
  type TextInputProps,
  View,
  type ViewStyle,
} from 'react-native';
import { VVCustomTextInput } from '@/components/user-interface/inputs/VVCustomTextInput';

type Props = TextInputProps & {
  ref?: Ref<TextInput>;
  /** The looks of the field around the text; a touch anywhere in it starts the writing. */
  fieldStyle?: StyleProp<ViewStyle>;
};

const reach = 16;

/** Grows with its text up to the height that its style allows, then scrolls. */
export function GrowingInput({ fieldStyle, ...input }: Props) {
  return (
    <View style={fieldStyle}>
      <VVCustomTextInput multiline hitSlop={reach} {...input} />
    </View>
  );
}
