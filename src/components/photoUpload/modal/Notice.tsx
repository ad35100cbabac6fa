/*
 * Lays out an optional title and text above whatever buttons the caller passes as children. The
 * look of the text depends on the title: alone it is the main message, under a title it becomes
 * the smaller reason.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVStyle } from '@/components/user-interface/VVStyle';

type Props = { testID?: string; title?: string; text?: string; children?: ReactNode };

/** Words in the middle of the sheet, and the buttons that answer them. */
export function Notice({ testID, title, text, children }: Props) {
  return (
    <View testID={testID} style={styles.notice}>
      <View style={styles.texts}>
        {title && <Text style={styles.title}>{title}</Text>}
        {text && <Text style={[styles.text, title && styles.reason]}>{text}</Text>}
      </View>
      {children}
    </View>
  );
}

/**
 * In the style array reason comes after text, so under a title its size and colour win over the
 * body style.
 */
const styles = StyleSheet.create({
  notice: { width: '100%', gap: VVStyle.responsiveSize(12) },
  texts: {
    gap: VVStyle.responsiveSize(6),
    paddingTop: VVStyle.responsiveSize(12),
    paddingBottom: VVStyle.responsiveSize(16),
  },
  title: { ...textStyles.heading, textAlign: 'center' },
  text: { ...textStyles.body, textAlign: 'center' },
  reason: { ...textStyles.small, color: Colors.VVText2 },
});
