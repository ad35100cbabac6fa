import { type Ref, useLayoutEffect, useRef } from 'react';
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
/** By then even a slow phone has taken in the text that the app gave it. */
const longestCrossing = 1_000;

/**
 * A phone refuses a text from the app that crosses a letter on its way, and goes on with the one that it has. A message
 * that came back meanwhile, in front of what is being typed, would be gone with that letter.
 */
function useCrossing({ value = '', onChangeText }: TextInputProps) {
  /** What the phone has there, as far as anybody knows. */
  const held = useRef(value);
  const front = useRef({ text: '', time: 0 });
  useLayoutEffect(() => {
    const added = value.endsWith(held.current) ? value.length - held.current.length : 0;
    if (added > 0) front.current = { text: value.slice(0, added), time: Date.now() };
    else held.current = value;
  }, [value]);
  return (text: string) => {
    const { text: added, time } = front.current;
    const isBegun = held.current === '';
    // One who shortens the text that came back has it, too.
    const lacksFront = !text.startsWith(added) && !(isBegun && added.startsWith(text));
    const isCrossing =
      lacksFront && text.length <= value.length && Date.now() - time < longestCrossing;
    held.current = text;
    if (!isCrossing) front.current = { text: '', time: 0 };
    onChangeText?.(isCrossing ? added + text : text);
  };
}

/** Grows with its text up to the height that its style allows, then scrolls. */
export function GrowingInput({ fieldStyle, ...input }: Props) {
  const onChangeText = useCrossing(input);
  return (
    <View style={fieldStyle}>
      <VVCustomTextInput multiline hitSlop={reach} {...input} onChangeText={onChangeText} />
    </View>
  );
}
