/*
 * Shows the member's own report as a scrolling page under a header that stays. useReport loads it,
 * and once the answer is there the card, the sections and the share button are all drawn from that
 * one object. The button in the header and the one at the end lead to the same share page, while
 * going back runs through leaveReport.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { IconBack, IconShare } from '@/components/icons/Icons';
import { NotLoaded } from '@/components/lists/NotLoaded';
import { Colors } from '@/components/user-interface/Colors';
import { VVGenericNavHeader } from '@/components/user-interface/header/VVGenericNavHeader';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { NavigateToCharacterAnalysisSharePage } from '@/navigation/NavigationFunctions';
import { useRoute } from '@/navigation/router';
import { useSafeArea } from '@/store/useSafeArea';
import { leaveReport } from './leaveReport';
import { PersonalityReportAxisArea } from './PersonalityReportAxisArea';
import { PersonalityReportSummaryHeader } from './PersonalityReportSummaryHeader';
import { useReport } from './useReport';

/** The member's report on their own character. */
export function PersonalityReportSummary() {
  // The params may be missing as a whole; the empty object keeps the destructuring from throwing,
  // and leaveReport takes an undefined fromWhere as a plain step back.
  const { fromWhere } = useRoute<'PersonalityReportSummary'>().params ?? {};
  // Goes into the padding of the scrolled content, not of the screen, so the content can pass
  // under the bottom inset and the share button still scrolls clear of it.
  const { bottom } = useSafeArea();
  const loading = useReport();
  // Only the scroll view depends on the answer. The header is drawn without it, so the page can be
  // left while loading or after a failure.
  const report = loading.answer;
  return (
    <View testID="report_screen" style={styles.screen}>
      <VVGenericNavHeader
        title={Language('character_analysis_title')}
        leftButton={<IconBack size={VVStyle.responsiveSize(24)} />}
        leftButtonPress={() => leaveReport(fromWhere)}
        rightButton={<IconShare size={VVStyle.responsiveSize(20)} />}
        rightButtonPress={NavigateToCharacterAnalysisSharePage}
        rightButtonLabel={Language('ui_share')}
      />
      <NotLoaded testID="report" of={loading} text="error_tryagain_later" />
      {report && (
        <ScrollView
          contentContainerStyle={[
            styles.content,
            { paddingBottom: bottom + VVStyle.responsiveSize(24) },
          ]}
        >
          <PersonalityReportSummaryHeader report={report} />
          <PersonalityReportAxisArea report={report} />
          <VVButton
            testID="report_share_button"
            onPress={NavigateToCharacterAnalysisSharePage}
            style={styles.share}
          >
            <IconShare size={VVStyle.responsiveSize(20)} color={Colors.White} />
            <Text style={styles.shareText}>{Language('ui_share')}</Text>
          </VVButton>
        </ScrollView>
      )}
    </View>
  );
}

/**
 * PersonalityReportAxisArea returns a fragment, so its sections are direct children of the content
 * and get the same gap as the card and the button.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.White },
  content: { gap: VVStyle.responsiveSize(28), padding: VVStyle.responsiveSize(16) },
  share: {
    height: VVStyle.responsiveSize(44),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: VVStyle.responsiveSize(8),
    borderRadius: VVStyle.responsiveSize(8),
    backgroundColor: Colors.BrandColor,
  },
  shareText: { ...textStyles.label, color: Colors.White },
});
