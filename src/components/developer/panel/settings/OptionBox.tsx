/*
 * Draws the box that the settings use for a choice, alone or as one of several in a row. It holds
 * no state: the caller says whether it is selected and has to pass a new value after a press.
 */
import { StyleSheet, Text } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';

type Props = {
  title: string;
  /** In small letters above the title. */
  id?: string;
  /**
   * Affects only the looks and aria-pressed; a selected box can still be pressed, and what that
   * means is up to onPress.
   */
  isSelected: boolean;
  onPress: () => void;
  /** One of several beside each other. */
  isInRow?: boolean;
};

/** A value that can be chosen, filled while it is. */
export const OptionBox = ({ title, id, isSelected, onPress, isInRow }: Props) => (
  <VVButton
    onPress={onPress}
    accessibilityLabel={title}
    aria-pressed={isSelected}
    style={[styles.box, isInRow && styles.inRow, isSelected && styles.selected]}
  >
    {id && <Text style={[styles.id, isSelected && styles.onFill]}>{id}</Text>}
    <Text style={[styles.title, isInRow && styles.short, isSelected && styles.onFill]}>
      {title}
    </Text>
  </VVButton>
);

/**
 * Later styles win, so the order in the style arrays matters: inRow takes away the side padding of
 * box, which leaves narrow boxes room for their text, and selected replaces the border colour.
 */
const styles = StyleSheet.create({
  box: {
    minHeight: VVStyle.responsiveSize(44),
    justifyContent: 'center',
    paddingHorizontal: VVStyle.responsiveSize(12),
    paddingVertical: VVStyle.responsiveSize(6),
    borderWidth: 1,
    borderColor: Colors.BorderBlackColor,
    borderRadius: VVStyle.responsiveSize(6),
  },
  inRow: { flex: 1, alignItems: 'center', paddingHorizontal: 0 },
  selected: { borderColor: '#de0179', backgroundColor: '#de0179' },
  id: textStyles.note,
  title: textStyles.label,
  short: textStyles.note,
  onFill: { color: Colors.White },
});
