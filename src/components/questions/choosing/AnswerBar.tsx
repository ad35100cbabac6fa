/*
 * Draws one answer by passing its props on to OptionBar, with pink for the chosen state and a mark
 * that goes by role: a tick for a checkbox, a white dot for a radio. It holds no choice itself;
 * the question around it gives isSelected and changes it in onPress.
 */
import { StyleSheet, View } from 'react-native';
import { IconCheck } from '@/components/icons/Icons';
import { Colors } from '@/components/user-interface/Colors';
import { OptionBar, type OptionBarProps } from '@/components/user-interface/selects/OptionBar';
import { VVStyle } from '@/components/user-interface/VVStyle';

type Props = OptionBarProps & { role: 'radio' | 'checkbox' };

/** An answer to choose, as a bar with its mark. */
export const AnswerBar = (props: Props) => (
  <OptionBar selected={selected} {...props}>
    {props.role === 'checkbox' ? (
      <IconCheck size={VVStyle.responsiveSize(14)} />
    ) : (
      <View style={styles.dot} />
    )}
  </OptionBar>
);

/**
 * Stands before the props in the call, so a selected among them would win over this one.
 */
const selected = {
  bar: { borderColor: Colors.BrandPink },
  mark: { borderColor: Colors.BrandPink, backgroundColor: Colors.BrandPink },
  text: { color: Colors.BrandPink },
};

const styles = StyleSheet.create({
  dot: {
    width: VVStyle.responsiveSize(8),
    height: VVStyle.responsiveSize(8),
    borderRadius: VVStyle.responsiveSize(4),
    backgroundColor: Colors.White,
  },
});
