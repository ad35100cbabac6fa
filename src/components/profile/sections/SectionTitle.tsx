/*
 * Draws the heading shared by the sections of a profile, announced to screen readers as a
 * second-level heading. Spaces around the text are cut off, so they can't shift it from the left
 * margin.
 */
import { StyleSheet, Text } from 'react-native';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVStyle } from '@/components/user-interface/VVStyle';

/** Heads a section of a profile. */
export function SectionTitle({ title, testID }: { title: string; testID?: string }) {
  return (
    <Text testID={testID} role="heading" aria-level={2} style={styles.title}>
      {title.trim()}
    </Text>
  );
}

const styles = StyleSheet.create({
  title: {
    ...textStyles.heading,
    marginTop: VVStyle.responsiveSize(20),
    marginBottom: VVStyle.responsiveSize(12),
    marginHorizontal: VVStyle.responsiveSize(16),
  },
});
