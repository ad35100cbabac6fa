import { useLayoutEffect, useRef } from 'react';
import type { TextInput } from 'react-native';
import { VVCustomTextInput } from '@/components/user-interface/inputs/VVCustomTextInput';
import type * as phone from './GrowingInput';

/** Browsers keep the height of a text area whatever it holds. */
export const GrowingInput: typeof phone.GrowingInput = (props) => {
  const input = useRef<TextInput>(null);
  const { value } = props;
  useLayoutEffect(() => {
    if (value === undefined) return;
    const area = input.current as unknown as HTMLTextAreaElement | null;
    if (!area) return;
    area.style.height = 'auto';
    area.style.height = `${area.scrollHeight}px`;
  }, [value]);
  return <VVCustomTextInput ref={input} multiline numberOfLines={1} {...props} />;
};
