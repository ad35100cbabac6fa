import { StyleSheet, Text } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { VVStyle } from '@/components/user-interface/VVStyle';

/** The title of a group of options. */
export function ThreeDotModalSubtitle({ title }: { title: string }) {
  return (
    <Text role="heading" testID="three_dot_modal_subtitle_text" style={styles.title}>
      {title}
    </Text>
  );
}

const styles = StyleSheet.create({
  title: {
    flex: 1,
    fontSize: VVStyle.responsiveSize(16),
    lineHeight: VVStyle.responsiveSize(24),
    color: Colors.VVText1,
    ...VVStyle.fontWeights.fontSemiBold,
  },
});
