/*
 * Stacks an optional picture, the texts and the children in the middle of the space it is given.
 * It holds no state, so the caller decides through the props what is said and offered.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVStyle } from '@/components/user-interface/VVStyle';

type Props = {
  testID?: string;
  role?: 'alert';
  picture?: ReactNode;
  title: string;
  /**
   * May be missing or empty. Boolean keeps an empty string from being drawn itself, which React
   * Native refuses outside a Text.
   */
  text?: string;
  /** What the member can do about it: a button, some suggestions. */
  children?: ReactNode;
};

/** Says that a list has nothing to show, and what comes next. */
export function EmptyNotice({ testID, role, picture, title, text, children }: Props) {
  return (
    <View testID={testID} role={role} style={styles.area}>
      {picture}
      <View style={styles.texts}>
        <Text style={styles.title}>{title}</Text>
        {Boolean(text) && <Text style={styles.text}>{text}</Text>}
      </View>
      {children}
    </View>
  );
}

/**
 * The area grows to fill a taller parent, which centres the notice, and can still become higher
 * than the parent when the texts are long.
 */
const styles = StyleSheet.create({
  area: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: VVStyle.responsiveSize(16),
    padding: VVStyle.responsiveSize(24),
  },
  texts: { gap: VVStyle.responsiveSize(4) },
  title: { ...textStyles.heading, textAlign: 'center' },
  text: { ...textStyles.small, textAlign: 'center', color: Colors.VVText2 },
});
