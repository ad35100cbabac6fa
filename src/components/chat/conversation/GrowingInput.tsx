import type { TextInputProps } from 'react-native';
import { VVCustomTextInput } from '@/components/user-interface/inputs/VVCustomTextInput';

/** Grows with its text up to the height that its style allows, then scrolls. */
export function GrowingInput(props: TextInputProps) {
  return <VVCustomTextInput multiline {...props} />;
}
