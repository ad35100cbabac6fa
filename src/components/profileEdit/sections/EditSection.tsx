/*
 * Gives the sections of the profile a common frame: a heading line with room for an action, and
 * the content below it. The title is passed as a key and looked up here, so callers don't
 * translate it themselves.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language, type TextKey } from '@/localization/Language';

type Props = {
  title: TextKey;
  /** Stands at the end of the title's line. */
  action?: ReactNode;
  children: ReactNode;
  testID: string;
};

/** One section of the own profile under its title. */
export const EditSection = ({ title, action, children, testID }: Props) => (
  <View testID={testID} style={styles.section}>
    <View style={styles.head}>
      <Text role="heading" aria-level={2} style={styles.title}>
        {Language(title)}
      </Text>
      {action}
    </View>
    {children}
  </View>
);

/**
 * The heading line has a minimum height, so a small action or none doesn't make it lower. The
 * title takes the free width, which pushes the action to the end.
 */
const styles = StyleSheet.create({
  section: {
    paddingHorizontal: VVStyle.responsiveSize(16),
    paddingTop: VVStyle.responsiveSize(12),
    paddingBottom: VVStyle.responsiveSize(16),
  },
  head: {
    minHeight: VVStyle.responsiveSize(44),
    flexDirection: 'row',
    alignItems: 'center',
    gap: VVStyle.responsiveSize(12),
  },
  title: { ...textStyles.heading, flex: 1 },
});
