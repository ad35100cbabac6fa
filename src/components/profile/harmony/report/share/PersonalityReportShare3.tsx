import { Language } from '@/localization/Language';
import type { SlideProps } from './ShareSlide';
import { SlideText } from './SlideText';
import { slideLooks } from './slideLooks';

/** Who suits the member. */
export const PersonalityReportShare3 = (props: SlideProps) => (
  <SlideText
    {...props}
    look={slideLooks.partner}
    title={Language('character_analysis_detailed_partner_analysis')}
    text={props.personalityReport.PotentialMatchPersonalityText}
    lines={14}
  />
);
