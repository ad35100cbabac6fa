/*
 * Lays out the body of the report as numbered sections: the axis charts first, then the two long
 * texts, each under a gradient badge and a translated heading. Everything shown comes from the
 * report handed in; nothing is loaded or kept here, and without a report nothing is drawn.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language, type TextKey } from '@/localization/Language';
import type { PersonalityReport } from './PersonalityReport';
import { ReportAxes } from './ReportAxes';

/**
 * The title is a key of the translations, not a finished text; Section looks it up itself.
 */
type SectionProps = { number: number; title: TextKey; children: ReactNode };
const Section = ({ number, title, children }: SectionProps) => (
  <View style={styles.section}>
    <View style={styles.head}>
      <LinearGradient colors={['#FF7AA2', Colors.BrandPink]} style={styles.badge}>
        <Text style={styles.number}>{number}</Text>
      </LinearGradient>
      <Text role="heading" style={styles.title}>
        {Language(title)}
      </Text>
    </View>
    {children}
  </View>
);

/** The three sections of the report. */
export function PersonalityReportAxisArea({ report }: { report?: PersonalityReport }) {
  if (!report) return null;
  // ReportAxes returns a list of charts, so the plain View around it makes them one child. Without
  // it the section's gap would also come between the charts.
  return (
    <>
      <Section number={1} title="character_analysis_according_to_axis">
        <View>
          <ReportAxes report={report} />
        </View>
      </Section>
      <Section number={2} title="character_analysis_detailed_analysis">
        <Text style={styles.text}>{report.DetailedPersonalityReportText}</Text>
      </Section>
      <Section number={3} title="character_analysis_detailed_partner_analysis">
        <Text style={styles.text}>{report.PotentialMatchPersonalityText}</Text>
      </Section>
    </>
  );
}

/**
 * Half of it is the radius, which makes the badge a circle. It has to stand above the styles,
 * which read it as soon as the module loads.
 */
const badgeSize = VVStyle.responsiveSize(24);

const styles = StyleSheet.create({
  section: { gap: VVStyle.responsiveSize(16) },
  head: { flexDirection: 'row', alignItems: 'center', gap: VVStyle.responsiveSize(10) },
  badge: {
    width: badgeSize,
    height: badgeSize,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: badgeSize / 2,
  },
  number: { ...textStyles.label, color: Colors.White },
  title: { ...textStyles.heading, flex: 1 },
  text: { ...textStyles.body, color: Colors.VVText2 },
});
