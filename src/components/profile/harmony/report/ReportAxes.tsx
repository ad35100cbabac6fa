import { Language } from '@/localization/Language';
import { characterAxes } from '../axes/characterAxes';
import { noMarker } from '../axes/generateAvatarLeft';
import { ProfileHarmonyCharacterCharts } from '../axes/ProfileHarmonyCharacterCharts';
import type { PersonalityReport } from './PersonalityReport';

/** Where the member stands on the four sides of a character. */
export const ReportAxes = ({ report }: { report: PersonalityReport }) =>
  characterAxes.map(({ inReport, title, leftText, rightText, color }) => (
    <ProfileHarmonyCharacterCharts
      key={inReport}
      title={Language(title)}
      leftText={Language(leftText)}
      rightText={Language(rightText)}
      color={color}
      me={{ avatar: report.AvatarUrl, value: report.Scores[inReport] }}
      them={{ avatar: report.AvatarUrl, value: noMarker }}
    />
  ));
