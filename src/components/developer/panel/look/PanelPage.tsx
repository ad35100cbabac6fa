/*
 * Lays out a page of the panel as a head with a title and optional buttons, and the content below
 * it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVStyle } from '@/components/user-interface/VVStyle';

type Props = {
  title: string;
  /**
   * Added as padding above and below, so that head and content keep clear of the covered edges of
   * the screen.
   */
  insets: { top: number; bottom: number };
  /** Before the title. */
  back?: ReactNode;
  /** After it. */
  buttons?: ReactNode;
  /**
   * Not scrolled here; a page with a long list brings its own ScrollView, as DeveloperFunctions
   * does.
   */
  children: ReactNode;
};

/** A page of the panel: its head, and what stands below. */
export const PanelPage = ({ title, insets, back, buttons, children }: Props) => (
  <View style={[styles.page, { paddingTop: insets.top, paddingBottom: insets.bottom }]}>
    <View style={styles.head}>
      {back}
      <Text role="heading" numberOfLines={1} style={styles.title}>
        {title}
      </Text>
      {buttons}
    </View>
    {children}
  </View>
);

/**
 * The title takes all the width that is left, which pushes the buttons to the far end.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.White },
  head: {
    minHeight: VVStyle.responsiveSize(52),
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: VVStyle.responsiveSize(6),
    borderBottomWidth: 1,
    borderBottomColor: Colors.VVStroke1,
  },
  title: { ...textStyles.heading, flex: 1, paddingHorizontal: VVStyle.responsiveSize(10) },
});
