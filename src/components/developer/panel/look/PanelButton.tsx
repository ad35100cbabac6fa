/*
 * Draws a filled button with a centred title that grows with the space it is given, in the look
 * that the panel's pages share.
 */
import { StyleSheet, Text } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';

type Props = {
  title: string;
  /** Its fill; white text stands on it, unless it is a light one. */
  color?: string;
  /**
   * Turns the title from white to VVText1. It needs a color as well, because the default fill is
   * that same VVText1 and the title would not be seen.
   */
  isLight?: boolean;
  onPress: () => void;
};

/** A button as wide as its surroundings. */
export const PanelButton = ({ title, color = Colors.VVText1, isLight, onPress }: Props) => (
  <VVButton onPress={onPress} style={[styles.button, { backgroundColor: color }]}>
    <Text style={[styles.title, isLight && styles.dark]}>{title}</Text>
  </VVButton>
);

/**
 * In a row, flexGrow lets the buttons take up the free width between them. The height is a
 * minimum, so a title of several lines makes the button taller.
 */
const styles = StyleSheet.create({
  button: {
    flexGrow: 1,
    minHeight: VVStyle.responsiveSize(48),
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: VVStyle.responsiveSize(12),
    borderWidth: 1,
    borderColor: Colors.VVStroke1,
    borderRadius: VVStyle.responsiveSize(8),
  },
  title: { ...textStyles.label, textAlign: 'center', color: Colors.White },
  dark: { color: Colors.VVText1 },
});
