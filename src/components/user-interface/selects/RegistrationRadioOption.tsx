/*
 * Fills in OptionBar as a radio row whose mark holds a brand-coloured dot while selected, and
 * passes the caller's props through.
 */
import { StyleSheet, View } from 'react-native';
import { Colors } from '../Colors';
import { VVStyle } from '../VVStyle';
import { OptionBar, type OptionBarProps } from './OptionBar';

/** A row with a round bullet: one choice of several. */
export const RegistrationRadioOption = (props: OptionBarProps) => (
  <OptionBar role="radio" selected={selected} {...props}>
    <View style={styles.dot} />
  </OptionBar>
);

/**
 * Declared below the component but read only when it renders, after the module has loaded.
 */
const selected = {
  mark: { borderColor: Colors.BrandBackgroundColor },
  text: { color: Colors.BrandColor },
};

const styles = StyleSheet.create({
  dot: {
    width: VVStyle.responsiveSize(10),
    height: VVStyle.responsiveSize(10),
    borderRadius: VVStyle.responsiveSize(5),
    backgroundColor: Colors.BrandBackgroundColor,
  },
});
