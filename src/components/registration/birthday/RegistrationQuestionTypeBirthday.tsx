/*
 * Asks for a date of birth with three wheels and shows the age it makes. The question itself holds
 * the days, and its first two sub-questions the months and years; each wheel reports its value
 * under its own field name. Every report changes the answer, from which calculateAgeWithAnswer
 * works out the age again, while the wheels keep their starting rows so that these renders do not
 * disturb them.
 */
import { useMemo, useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { WheelPicker } from '@/components/user-interface/selects/WheelPicker';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language, type TextKey } from '@/localization/Language';
import type { RegistrationQuestion } from '../questions/RegistrationQuestion';
import type {
  QuestionProps,
  RegistrationQuestionState,
} from '../questions/RegistrationQuestionState';
import { calculateAgeWithAnswer } from './calculateAgeWithAnswer';

/**
 * Below this age the line changes its colour, so 17 is marked and 18 is not. Nothing is blocked
 * here.
 */
const legalAge = 18;
/**
 * The order must match that of the fields, as both are read by the same index. The shares are flex
 * values: of the width left after the gaps, the month gets 4 of 9 parts.
 */
const columns: { title: TextKey; share: number }[] = [
  { title: 'ui_day', share: 2 },
  { title: 'ui_month', share: 4 },
  { title: 'ui_year', share: 3 },
];

/**
 * Finds the row of the stored answer. Without a match findLastIndex gives -1, which is raised to
 * 0, so the wheel starts on its first row; the answer itself stays unset.
 */
const rowOf = (question: RegistrationQuestion, { answer }: RegistrationQuestionState) =>
  Math.max(
    0,
    (question.answers ?? []).findLastIndex(({ value }) => value === answer[question.field_name]),
  );

/** The date of birth on three wheels, and the age that it makes. */
export function RegistrationQuestionTypeBirthday({ questionState, answerSetter }: QuestionProps) {
  const { question, answer, isWaiting } = questionState;
  const fields = question ? [question, ...(question.sub_question ?? []).slice(0, 2)] : [];
  // A wheel draws all its rows anew when it gets others, and turning one changes the answer at every row.
  const texts = useMemo(
    () =>
      [question, ...(question?.sub_question ?? [])].map((field) =>
        (field?.answers ?? []).map(({ text_value }) => text_value),
      ),
    [question],
  );
  // A ref and not state, since it is written during the render and must not cause another one.
  const rows = useRef<number[]>(undefined);
  // A wheel keeps the row that its member leaves it on. Only what is being sent stops one that still turns.
  if (!rows.current || isWaiting) rows.current = fields.map((field) => rowOf(field, questionState));
  if (!question) return null;

  // NaN, for an incomplete date, fails the test age > 0 below just as 0 and negative ages do, so
  // no line is shown for them.
  const age = calculateAgeWithAnswer(answer, question);
  return (
    <View style={styles.area}>
      <View style={styles.wheels}>
        {columns.map(({ title, share }, index) => {
          // With fewer than two sub-questions a column has no field; its wheel then stands empty
          // and reports nothing.
          const field = fields[index];
          return (
            <View key={title} style={{ flex: share }}>
              <Text style={styles.title}>{Language(title)}</Text>
              <WheelPicker
                testID={field && `registration_question_wheel_${field.field_name}`}
                accessibilityLabel={Language(title)}
                rows={texts[index] ?? []}
                startIndex={rows.current?.[index]}
                isLocked={isWaiting}
                onPass={(row) => {
                  // A row without an answer behind it is ignored. The wheel knows only texts and
                  // row numbers, so the value to store is looked up here.
                  const chosen = field?.answers?.[row];
                  if (chosen) answerSetter(field.field_name, chosen.value);
                }}
              />
            </View>
          );
        })}
      </View>
      {age > 0 && (
        <Text
          testID="reqigstarion_birthday_calculated_age"
          role="status"
          style={[styles.age, age < legalAge && styles.tooYoung]}
        >
          <Text style={styles.years}>{age}</Text> {Language('register_you_are_years_old')}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { gap: VVStyle.responsiveSize(16) },
  wheels: { flexDirection: 'row', gap: VVStyle.responsiveSize(8) },
  title: {
    ...textStyles.note,
    textAlign: 'center',
    marginBottom: VVStyle.responsiveSize(8),
    color: Colors.VVText2,
  },
  age: { ...textStyles.body, textAlign: 'center', color: '#292929' },
  years: VVStyle.fontWeights.fontSemiBold,
  tooYoung: { color: '#E25C5C' },
});
