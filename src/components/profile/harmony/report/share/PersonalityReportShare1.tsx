import { Language } from '@/localization/Language';
import type { SlideProps } from './ShareSlide';
import { SlideText } from './SlideText';
import { slideLooks } from './slideLooks';

/** The detailed analysis. */
export const PersonalityReportShare1 = (props: SlideProps) => (
  <SlideText
    {...props}
    look={slideLooks.detailed}
    title={Language('character_analysis_detailed_analysis')}
    text={props.personalityReport.DetailedPersonalityReportText}
    lines={27}
  />
);
