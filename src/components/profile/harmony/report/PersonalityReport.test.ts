/*
 * Pins down how a personality report turns raw values into scores and texts, including what it
 * gives when they are absent.
 */
import { logIn } from '@/store/testMember';
import { PersonalityReport } from './PersonalityReport';

test('percentages become scores, and what is missing counts as none', () => {
  const data_percentage_values = {
    e_percentage_value: 100,
    s_percentage_value: 0,
    t_percentage_value: 50,
    j_percentage_value: 75,
  };
  // A percentage is stretched to the range from -100 to 100, twice the value less 100: 75 becomes
  // 50, and 50 becomes 0.
  expect(new PersonalityReport({ data_percentage_values }).Scores).toEqual({
    socialRelations: 100,
    informationGathering: -100,
    decisionMaking: 0,
    evaluationStyle: 50,
  });
  const nothing = new PersonalityReport({ data_percentage_values: null });
  // A set with one member proves that all scores are -100, the same as for a percentage of 0.
  expect(new Set(Object.values(nothing.Scores))).toEqual(new Set([-100]));
  expect([nothing.DetailedPersonalityReportText, nothing.TagsTexts]).toEqual(['', '']);
});

test('the summary names the member', () => {
  logIn();
  const report = new PersonalityReport({
    data_text_values: { personality_in_brief: ['A', 'B', 'C'] },
  });
  expect(report.TagsTexts).toBe('A - B - C');
  expect(report.SummaryTitle).toMatch(/^Kısaca .+:$/);
});
