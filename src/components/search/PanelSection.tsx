/*
 * Puts a heading over whatever children it is given and sets the side padding for both, so that
 * the parts of a panel line up without spacing of their own.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVStyle } from '@/components/user-interface/VVStyle';

/** A titled part of a panel. */
export const PanelSection = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.section}>
    <Text role="heading" style={styles.title}>
      {title}
    </Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  section: {
    paddingTop: VVStyle.responsiveSize(20),
    paddingHorizontal: VVStyle.responsiveSize(16),
  },
  title: { ...textStyles.heading, marginBottom: VVStyle.responsiveSize(6) },
});
