/*
 * Shows day, month and year of birth as three wheels side by side, of which the first two can be
 * turned. Day and month each keep their own state, filled from the held answer; the year is read
 * from the question and goes back unchanged. The button gives all three under fixed names,
 * whatever the question's own field is called.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { heldAnswer } from '@/components/registration/questions/RegistrationQuestion';
import { Colors } from '@/components/user-interface/Colors';
import { WheelPicker } from '@/components/user-interface/selects/WheelPicker';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language, type TextKey } from '@/localization/Language';
import type { QuestionDefinition, QuestionEditorProps } from '../frame/QuestionEditorProps';
import { QuestionFrame } from '../frame/QuestionFrame';
import { AnswerWheel } from './AnswerWheel';
import { answerShown } from './wheelRow';

/**
 * The rows to either side of the held year. It is also the index of that year, so the wheel has to
 * start on it: 1990 gives 1985 to 1995, eleven rows with 1990 on row 5. Without a year there are
 * no rows.
 */
const yearsAround = 5;
const years = (year: unknown) =>
  year === undefined
    ? []
    : Array.from({ length: 2 * yearsAround + 1 }, (_, row) =>
        String(Number(year) - yearsAround + row),
      );

/**
 * A hook, so it must be called unconditionally and in the same order. The names it returns are
 * those of AnswerWheel's props, as the result is spread into it.
 */
const usePart = (question: QuestionDefinition | undefined) => {
  const answers = question?.answers ?? [];
  const [answer, setAnswer] = useState(() => answerShown(answers, heldAnswer(question)));
  return { answers, answer, onChange: setAnswer };
};

/** The day and the month of birth. The year was settled at the registration, and only shows. */
export function ProfileEditQuestionTypeSelectBirthday(editor: QuestionEditorProps) {
  const { question } = editor;
  const day = usePart(question);
  // The sub-questions are told apart by position: the month is first, the year second.
  const month = usePart(question.sub_question?.[0]);
  const year = heldAnswer(question.sub_question?.[1]);
  // Built once, so that the rows stay the same array while turning the other wheels renders this
  // again.
  const [yearRows] = useState(() => years(year));
  const column = (title: TextKey, share: number) => ({ title: Language(title), share });
  // The shares divide the width 2 to 4 to 3. The title is also the key of its column, so no two
  // may be the same.
  const columns = [
    {
      ...column('ui_day', 2),
      wheel: <AnswerWheel {...day} testID="profile_edit_wheel_day" label={Language('ui_day')} />,
    },
    {
      ...column('ui_month', 4),
      wheel: (
        <AnswerWheel {...month} testID="profile_edit_wheel_month" label={Language('ui_month')} />
      ),
    },
    {
      ...column('ui_year', 3),
      wheel: (
        <WheelPicker
          testID="profile_edit_wheel_year"
          accessibilityLabel={Language('ui_year')}
          rows={yearRows}
          startIndex={yearsAround}
          lineColor={Colors.GreyStroke}
          isLocked
        />
      ),
    },
  ];
  return (
    <QuestionFrame
      {...editor}
      answer={() => [
        { key: 'birthday_day', value: day.answer },
        { key: 'birthday_month', value: month.answer },
        { key: 'birthday_year', value: year },
      ]}
    >
      <View style={styles.wheels}>
        {columns.map(({ title, share, wheel }) => (
          <View key={title} style={{ flex: share }}>
            <Text style={styles.title}>{title}</Text>
            {wheel}
          </View>
        ))}
      </View>
    </QuestionFrame>
  );
}

const styles = StyleSheet.create({
  wheels: { flexDirection: 'row', gap: VVStyle.responsiveSize(8) },
  title: {
    ...textStyles.note,
    marginBottom: VVStyle.responsiveSize(8),
    textAlign: 'center',
    color: Colors.VVText2,
  },
});
