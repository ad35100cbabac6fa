/*
 * Draws one answer of a multiple choice as a full row, by giving OptionBar the checkbox role, the
 * colours of a chosen row and a tick as its child.
 */
import { IconBasicCheck } from '@/components/icons/Icons';
import { Colors } from '@/components/user-interface/Colors';
import { OptionBar, type OptionBarProps } from '@/components/user-interface/selects/OptionBar';
import { VVStyle } from '@/components/user-interface/VVStyle';

/**
 * OptionBar's own text prop is taken out and added again as optional, so an answer without a text
 * can be passed on; it becomes an empty string.
 */
export type CheckboxOptionProps = Omit<OptionBarProps, 'text'> & { text?: string };

const selected = {
  mark: { borderColor: Colors.BrandPink },
  text: { color: Colors.BrandColor },
};

/** A row with a box to tick: one of several answers. */
export const RegistrationCheckboxOption = ({ text = '', ...rest }: CheckboxOptionProps) => (
  <OptionBar role="checkbox" selected={selected} text={text} {...rest}>
    <IconBasicCheck size={VVStyle.responsiveSize(20)} color={Colors.BrandPink} />
  </OptionBar>
);
