/*
 * Stacks the texts and then the children in one grey box, with the same gap between them.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVStyle } from '@/components/user-interface/VVStyle';

type Props = {
  /**
   * Each text is a paragraph of its own and also its React key, so the same text must not come
   * twice in one box. An empty array leaves only the children.
   */
  texts: string[];
  /** What the member can do about it. */
  children?: ReactNode;
};

/** Something to know on an account page. */
export const InformationBox = ({ texts, children }: Props) => (
  <View style={styles.box}>
    {texts.map((text) => (
      <Text key={text} style={styles.text}>
        {text}
      </Text>
    ))}
    {children}
  </View>
);

const styles = StyleSheet.create({
  box: {
    gap: VVStyle.responsiveSize(12),
    padding: VVStyle.responsiveSize(16),
    borderRadius: VVStyle.responsiveSize(12),
    backgroundColor: Colors.GreyFill,
  },
  text: { ...textStyles.small, color: Colors.VVText2 },
});
