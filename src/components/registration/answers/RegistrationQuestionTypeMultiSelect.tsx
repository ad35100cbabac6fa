/*
 * Lists the answers of a question that allows several, as tags for hobbies and as rows for
 * everything else. It keeps no selection of its own: the chosen values are read from
 * questionState, and each press reports one value through answerSetter.
 */
import { StyleSheet, View } from 'react-native';
import { VVStyle } from '@/components/user-interface/VVStyle';
import type { QuestionProps } from '../questions/RegistrationQuestionState';
import { RegistrationCheckboxOption } from './RegistrationCheckboxOption';
import { RegistrationCheckboxOptionForHobbies } from './RegistrationCheckboxOptionForHobbies';

/** A question with as many answers as the member likes. */
export function RegistrationQuestionTypeMultiSelect({
  questionState,
  answerSetter,
}: QuestionProps) {
  const { question, answer } = questionState;
  if (!question) return null;
  const name = question.field_name;
  // The stored answer may be missing, a single value or a list, and flat makes a list of each:
  // nothing gives [], 3 gives [3], and [3, 5] stays [3, 5].
  const chosen = [answer[name] ?? []].flat();
  const areHobbies = name === 'hobbies';
  const Option = areHobbies ? RegistrationCheckboxOptionForHobbies : RegistrationCheckboxOption;
  // A press sends just the value that was pressed, not the new list, so adding or removing it is
  // up to answerSetter. includes compares without conversion: a stored '3' does not tick the
  // answer 3.
  return (
    <View style={areHobbies ? styles.tags : styles.rows}>
      {question.answers?.map(({ value, text_value, image_keyword }) => (
        <Option
          key={value}
          testID={`checkbox_option_${name}_${value}`}
          text={text_value}
          iconKeyword={image_keyword}
          isSelected={chosen.includes(value)}
          onPress={() => answerSetter(name, value)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  rows: { gap: VVStyle.responsiveSize(8) },
  // Far enough apart for a fingertip each.
  tags: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: VVStyle.responsiveSize(8),
    rowGap: VVStyle.responsiveSize(14),
  },
});
