/*
 * Draws the card at the top of the report: the title with the member's name, the round photo and
 * the tags, all read from the report's getters. Without a report the card is still drawn, with
 * empty texts and no photo address.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { Photo } from '@/components/user-interface/Photo';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVStyle } from '@/components/user-interface/VVStyle';
import type { PersonalityReport } from './PersonalityReport';

/** The member in a few words. */
export const PersonalityReportSummaryHeader = ({ report }: { report?: PersonalityReport }) => (
  <View style={styles.card}>
    <Text style={styles.title}>{report?.SummaryTitle ?? ''}</Text>
    <View style={styles.holder}>
      <Photo source={report?.AvatarUrl ?? ''} style={styles.photo} />
    </View>
    <Text testID="report_tags" style={styles.tags}>
      {report?.TagsTexts ?? ''}
    </Text>
  </View>
);

/**
 * The photo is 10 smaller than its holder, which leaves a white ring of (90 - 80) / 2 = 5 around
 * it, before scaling to the phone.
 */
const photoSize = VVStyle.responsiveSize(80);
const holderSize = VVStyle.responsiveSize(90);

/**
 * The photo has a radius of its own, so the holder needn't clip it; hiding the overflow there
 * would cut off the holder's shadow on iOS.
 */
const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    gap: VVStyle.responsiveSize(12),
    padding: VVStyle.responsiveSize(20),
    borderRadius: VVStyle.responsiveSize(12),
    backgroundColor: Colors.PinkFill,
  },
  title: { ...textStyles.title, textAlign: 'center' },
  holder: {
    width: holderSize,
    height: holderSize,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: holderSize / 2,
    backgroundColor: Colors.White,
    ...VVStyle.defaultSoftShadow,
  },
  photo: { width: photoSize, height: photoSize, borderRadius: photoSize / 2 },
  tags: { ...textStyles.strong, textAlign: 'center', color: Colors.BrandColor },
});
