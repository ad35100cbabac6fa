/*
 * Gives each setting the same frame: a heading, a note if there is a subtitle, and then the
 * controls.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVStyle } from '@/components/user-interface/VVStyle';

type Props = { title: string; subtitle?: string; children: ReactNode };

/** A title and the controls below it. */
export const SettingsPart = ({ title, subtitle, children }: Props) => (
  <View style={styles.part}>
    <Text role="heading" style={textStyles.heading}>
      {title}
    </Text>
    {subtitle && <Text style={textStyles.note}>{subtitle}</Text>}
    {children}
  </View>
);

/**
 * The children lie directly in this view, so the gap also separates several controls from each
 * other, such as the environment boxes.
 */
const styles = StyleSheet.create({
  part: { gap: VVStyle.responsiveSize(8), paddingHorizontal: VVStyle.responsiveSize(16) },
});
