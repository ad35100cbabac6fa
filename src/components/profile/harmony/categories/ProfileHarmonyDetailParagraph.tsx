/*
 * Draws a grey strip, a title with an optional icon and a text below. The last paragraph of a page
 * also adds the space that keeps it clear of the phone's edge.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { BottomSpace } from './BottomSpace';

type Props = {
  title: string;
  /**
   * Only the first line break is doubled, since replace with a string changes one match: "A\nB\nC"
   * becomes "A\n\nB\nC". A text without a break stays as it is.
   */
  content: string;
  /**
   * Belongs on one paragraph per page; on several, the space would open up in between.
   */
  isLast?: boolean;
  /** Null keeps its place, beside others that have one. */
  icon?: ReactNode;
};

/** A titled text. Its first line stands apart from the rest. */
export const ProfileHarmonyDetailParagraph = ({ title, content, isLast, icon }: Props) => (
  <View>
    <View style={styles.strip} />
    <View style={styles.block}>
      <View style={styles.head}>
        {icon !== undefined && <View style={styles.icon}>{icon}</View>}
        <Text style={styles.title}>{title}</Text>
      </View>
      <Text style={styles.content}>{content.replace('\n', '\n\n')}</Text>
    </View>
    {isLast && <BottomSpace />}
  </View>
);

/**
 * The icon's box has a fixed size, so titles line up even where it is empty, and the title's flex
 * lets a long one wrap beside it.
 */
const styles = StyleSheet.create({
  strip: { height: VVStyle.responsiveSize(3), backgroundColor: Colors.GreyFill },
  block: { gap: VVStyle.responsiveSize(8), padding: VVStyle.responsiveSize(20) },
  head: { flexDirection: 'row', alignItems: 'center', gap: VVStyle.responsiveSize(8) },
  icon: { width: VVStyle.responsiveSize(20), height: VVStyle.responsiveSize(20) },
  title: { ...textStyles.heading, flex: 1 },
  content: { ...textStyles.body, color: Colors.VVText2 },
});
