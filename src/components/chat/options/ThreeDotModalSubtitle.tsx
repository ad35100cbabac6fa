/*
 * Draws a heading that separates one group of options from the group above it.
 */
import { StyleSheet, Text } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVStyle } from '@/components/user-interface/VVStyle';

/** The title of a further group of options, below a line. */
export function ThreeDotModalSubtitle({ title }: { title: string }) {
  return (
    <Text role="heading" testID="three_dot_modal_subtitle_text" style={styles.title}>
      {title}
    </Text>
  );
}

/**
 * The border lies between margin and padding: 8 keeps the line off the row above, 20 keeps the
 * text off the line.
 */
const styles = StyleSheet.create({
  title: {
    ...textStyles.heading,
    marginTop: VVStyle.responsiveSize(8),
    paddingHorizontal: VVStyle.responsiveSize(24),
    paddingTop: VVStyle.responsiveSize(20),
    paddingBottom: VVStyle.responsiveSize(8),
    borderTopWidth: 1,
    borderTopColor: Colors.VVStroke1,
  },
});
