/*
 * Joins the summary and the share page in a stack of their own, which opens on the summary.
 */
import { Stack, StackScreen } from '@/navigation/router';
import { PersonalityReportSummary } from './PersonalityReportSummary';
import { PersonalityReportShare } from './share/PersonalityReportShare';

/**
 * The value for a summary opened without a fromWhere of its own: leaveReport then goes home rather
 * than one step back.
 */
const initialParams = { fromWhere: 'home' };

/** The report on the member's character, and the pictures of it. */
export const PersonalityReportNavigation = () => (
  <Stack initialRouteName="PersonalityReportSummary">
    <StackScreen
      name="PersonalityReportSummary"
      component={PersonalityReportSummary}
      initialParams={initialParams}
    />
    <StackScreen
      name="PersonalityReportShare"
      component={PersonalityReportShare}
      initialParams={initialParams}
    />
  </Stack>
);
