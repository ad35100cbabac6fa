/*
 * Offers the hobbies as wrapping chips and keeps the chosen values in local state until
 * QuestionFrame asks for the answer. That answer is one pair, the field_name with the whole list,
 * which is empty when nothing is chosen.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { RegistrationCheckboxOptionForHobbies } from '@/components/registration/answers/RegistrationCheckboxOptionForHobbies';
import { toggled } from '@/components/registration/questions/toggled';
import { VVStyle } from '@/components/user-interface/VVStyle';
import type { QuestionEditorProps } from '../frame/QuestionEditorProps';
import { QuestionFrame } from '../frame/QuestionFrame';

/** The hobbies, as many as the member likes. */
export function ProfileEditQuestionTypeHobbies(editor: QuestionEditorProps) {
  const { field_name, answers, pre_selected_answer } = editor.question;
  // The preselection is read on the first render only. GlobalModalProfileEditQuestions clears its
  // question before it loads another, which unmounts the editor, so each question starts with its
  // own.
  const [chosen, setChosen] = useState(pre_selected_answer ?? []);
  // Answers without a truthy value are left out, a 0 among them, unlike in the question with
  // checkboxes, which shows every row.
  return (
    <QuestionFrame {...editor} isList answer={() => [{ key: field_name, value: chosen }]}>
      <View style={styles.chips}>
        {answers
          ?.filter(({ value }) => value)
          .map(({ value, text_value, image_keyword }) => (
            <RegistrationCheckboxOptionForHobbies
              key={value}
              testID={`profile_edit_answer_${field_name}_${value}`}
              text={text_value ?? ''}
              iconKeyword={image_keyword ?? ''}
              isSelected={chosen.includes(value)}
              onPress={() => setChosen(toggled(chosen, value))}
            />
          ))}
      </View>
    </QuestionFrame>
  );
}

const styles = StyleSheet.create({
  // Far enough apart for a fingertip each.
  chips: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: VVStyle.responsiveSize(8),
    rowGap: VVStyle.responsiveSize(14),
  },
});
