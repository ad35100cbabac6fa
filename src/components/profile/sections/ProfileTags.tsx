/*
 * Draws the record's tags as rounded labels with an icon and a text, in the order in which the
 * record lists them. The key of a tag serves both React and the test identifier, so it must be
 * unique within one profile.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVStyle } from '@/components/user-interface/VVStyle';
import type { UserObject } from '../record/UserModels';

/** What a member does, how they live and their sign, at a glance. */
export function ProfileTags({ user }: { user: UserObject }) {
  return (
    <View style={styles.tags}>
      {user.Tags.map(({ key, text, icon }) => (
        <View key={key} testID={`profile_tags_${key}`} style={styles.tag}>
          {icon}
          <Text style={styles.text}>{text}</Text>
        </View>
      ))}
    </View>
  );
}

/**
 * Tags wrap onto new lines, and none grows wider than the strip. The text may shrink below its
 * natural width, so a long one breaks inside its tag instead of running past the edge.
 */
const styles = StyleSheet.create({
  tags: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: VVStyle.responsiveSize(8),
    marginTop: VVStyle.responsiveSize(16),
    marginHorizontal: VVStyle.responsiveSize(16),
  },
  tag: {
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: VVStyle.responsiveSize(6),
    paddingVertical: VVStyle.responsiveSize(6),
    paddingHorizontal: VVStyle.responsiveSize(12),
    borderRadius: VVStyle.responsiveSize(16),
    backgroundColor: Colors.GreyFill,
  },
  text: { ...textStyles.small, flexShrink: 1, minWidth: 0 },
});
