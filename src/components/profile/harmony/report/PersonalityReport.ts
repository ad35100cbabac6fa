/*
 * Wraps the raw answer of the report request and turns it into what the pages show: four scores
 * and some texts, with a title and picture that come from the session instead. Nothing is stored
 * besides the answer; each getter works its value out anew when read, and a missing text becomes
 * an empty one.
 */
import type { PersonalityReportAnswer } from '@/api/records';
import { Language } from '@/localization/Language';
import { GetUserName, GetUserProfilePicture } from '@/store/session';

type Missing<Whole> = { [Key in keyof Whole]?: Whole[Key] | null };
/**
 * Missing is applied twice, to the groups and to the fields in each, so a whole group or a single
 * field may be absent or null.
 */
type ReportRecord = Missing<{
  [Part in keyof PersonalityReportAnswer]: Missing<PersonalityReportAnswer[Part]>;
}>;

/** Reads the member's report on their own character. */
export class PersonalityReport {
  constructor(readonly rawData?: ReportRecord) {}

  /** From -100 to 100. */
  private score(key: keyof PersonalityReportAnswer['data_percentage_values']): number {
    // Stretches a percentage around its middle: 50 gives 0, 75 gives 50 and 20 gives -60. Number
    // also accepts a percentage that arrives as text.
    return (Number(this.rawData?.data_percentage_values?.[key] || 0) - 50) * 2;
  }

  get SocialRelationsScore(): number {
    return this.score('e_percentage_value');
  }

  get DecisionMakingScore(): number {
    return this.score('t_percentage_value');
  }

  get InformationGatheringScore(): number {
    return this.score('s_percentage_value');
  }

  get EvaluationStyleScore(): number {
    return this.score('j_percentage_value');
  }

  get Scores() {
    return {
      socialRelations: this.SocialRelationsScore,
      decisionMaking: this.DecisionMakingScore,
      informationGathering: this.InformationGatheringScore,
      evaluationStyle: this.EvaluationStyleScore,
    };
  }

  get DetailedPersonalityReportText(): string {
    return this.rawData?.data_text_values?.your_detailed_personality_report_text ?? '';
  }

  get PotentialMatchPersonalityText(): string {
    return this.rawData?.data_text_values?.your_potential_match_personality_text ?? '';
  }

  get AvatarUrl(): string {
    return GetUserProfilePicture();
  }

  get SummaryTitle(): string {
    return `${Language('character_analysis_summary_title')} ${GetUserName()}:`;
  }

  /** The character in a few words. */
  get TagsTexts(): string {
    return (this.rawData?.data_text_values?.personality_in_brief ?? []).join(' - ');
  }
}
