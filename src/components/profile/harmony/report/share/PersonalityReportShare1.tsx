import { Language } from '@/localization/Language';
import { ShareSlide, type SlideProps } from './ShareSlide';
import { SlideText } from './SlideText';
import { slideLooks } from './slideLooks';

/** The detailed analysis. */
export const PersonalityReportShare1 = (props: SlideProps) => (
  <ShareSlide {...props} look={slideLooks.detailed}>
    <SlideText
      look={slideLooks.detailed}
      title={Language('character_analysis_detailed_analysis')}
      text={props.personalityReport.DetailedPersonalityReportText}
      lines={27}
    />
  </ShareSlide>
);
