/*
 * Draws one release as a bordered card: version and date in a row, and below it the changes as one
 * text with a dash before each. A release without changes shows the row alone, without the line
 * under it.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { AppReleaseItem } from '@/api/records';
import { Colors } from '@/components/user-interface/Colors';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { entryLook } from '../look/entryLook';

/** One version and what it changed. */
export function ReleaseCard({ release }: { release: AppReleaseItem }) {
  // A missing or null list counts as empty, so both length checks hold. Two changes, 'Faster' and
  // 'New look', become the lines '- Faster' and '- New look'.
  const changes = release.change_log ?? [];
  return (
    <View style={styles.card}>
      <View style={[styles.titleRow, changes.length > 0 && styles.ruled]}>
        <Text style={styles.version}>{release.version_number}</Text>
        <Text style={styles.date}>{release.release_date}</Text>
      </View>
      {changes.length > 0 && (
        <Text style={entryLook.text}>{changes.map((change) => `- ${change}`).join('\n')}</Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    padding: VVStyle.responsiveSize(16),
    gap: VVStyle.responsiveSize(8),
    borderWidth: 1,
    borderColor: Colors.GreyStroke,
    borderRadius: entryLook.radius,
  },
  titleRow: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between' },
  ruled: {
    paddingBottom: VVStyle.responsiveSize(8),
    borderBottomWidth: 1,
    borderBottomColor: Colors.GreyStroke,
  },
  version: {
    fontSize: VVStyle.responsiveSize(20),
    lineHeight: VVStyle.responsiveSize(30),
    color: Colors.VVText1,
    ...VVStyle.fontWeights.fontBold,
  },
  date: entryLook.text,
});
