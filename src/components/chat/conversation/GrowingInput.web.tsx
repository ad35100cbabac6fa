import { type RefObject, useImperativeHandle, useLayoutEffect, useRef } from 'react';
import { type TextInput, View } from 'react-native';
import { VVCustomTextInput } from '@/components/user-interface/inputs/VVCustomTextInput';
import type * as phone from './GrowingInput';

const areaOf = ({ current }: RefObject<TextInput | null>) =>
  current as unknown as HTMLTextAreaElement | null;

/** Browsers keep the height of a text area whatever it holds. */
export const GrowingInput: typeof phone.GrowingInput = ({ fieldStyle, ref, ...props }) => {
  const input = useRef<TextInput>(null);
  useImperativeHandle(ref, () => input.current as TextInput);
  const { value } = props;
  useLayoutEffect(() => {
    if (value === undefined) return;
    const area = areaOf(input);
    if (!area) return;
    area.style.height = 'auto';
    area.style.height = `${area.scrollHeight}px`;
  }, [value]);
  /** A text that was there before is gone on with; browsers would begin before it. */
  const continueText = () => {
    const area = areaOf(input);
    area?.setSelectionRange(area.value.length, area.value.length);
  };
  const touches = {
    // Or a field that is being written in would lose the focus for a moment, and the phone's keyboard with it.
    onMouseDown: (event: Event) => event.target === event.currentTarget && event.preventDefault(),
    onClick: () => input.current?.focus(),
  } as object;
  return (
    <View {...touches} style={[fieldStyle, { cursor: 'text' } as object]}>
      <VVCustomTextInput
        ref={input}
        multiline
        numberOfLines={1}
        onFocus={continueText}
        {...props}
      />
    </View>
  );
};
