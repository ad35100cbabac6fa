/*
 * Turns the static groups into sections, each with a heading, one row per kind and the group's
 * description below. A press hands the kind's key to `onSelect`; no selection is kept here, and
 * the rows need no loaded settings.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { AccountRow } from '../page/AccountRow';
import { NotificationSettingsGroups } from './NotificationSettingsGroups';

/** All kinds of notifications in their groups. */
export const KindList = ({ onSelect }: { onSelect: (kind: string) => void }) => (
  <View style={styles.groups}>
    {NotificationSettingsGroups.map(({ key, title, description, kinds }) => (
      <View key={key}>
        <Text role="heading" style={styles.title}>
          {Language(title)}
        </Text>
        {kinds.map((kind) => (
          <AccountRow
            key={kind.key}
            testID={`notification_kind_${kind.key}`}
            title={Language(kind.title)}
            arrowColor="#B3BACC"
            onPress={() => onSelect(kind.key)}
          />
        ))}
        <Text style={styles.description}>{Language(description)}</Text>
      </View>
    ))}
  </View>
);

/**
 * The gap parts the groups from each other, while the smaller paddings hold a heading close to its
 * first row and a description close to its last.
 */
const styles = StyleSheet.create({
  groups: { gap: VVStyle.responsiveSize(28), paddingVertical: VVStyle.responsiveSize(24) },
  title: {
    ...textStyles.heading,
    paddingHorizontal: VVStyle.responsiveSize(20),
    paddingBottom: VVStyle.responsiveSize(4),
  },
  description: {
    ...textStyles.note,
    color: Colors.VVText2,
    paddingHorizontal: VVStyle.responsiveSize(20),
    paddingTop: VVStyle.responsiveSize(10),
  },
});
