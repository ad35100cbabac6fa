/*
 * Turns the answers of a question into select options and draws one field for them, a searchable
 * list for the occupation and a wheel for the rest. The shown option is looked up by its value
 * among the answers of the state, and a new choice goes back through `answerSetter` under the
 * question's field name.
 */
import type { SelectOption } from '@/components/user-interface/selects/SelectOption';
import { Language } from '@/localization/Language';
import { otherOccupation } from '../questions/questionRules';
import type { QuestionProps } from '../questions/RegistrationQuestionState';
import { RegistrationSelectInput } from './RegistrationSelectInput';
import { RegistrationSelectInputWithSearch } from './RegistrationSelectInputWithSearch';

/** The server's own "please select" among the occupations. It has this text in every language. */
const isPlaceholder = ({ value, text }: SelectOption) =>
  (value === 81 || value === 9998) && text === 'Seçiniz';

/** A question with one answer of many. */
export function RegistrationQuestionTypeSelect({ questionState, answerSetter }: QuestionProps) {
  const { question, answer } = questionState;
  if (!question) return null;
  const name = question.field_name;
  const isOccupation = name === 'occupation_id';
  // A value of 0, null or '' becomes -1 too. For a select, `isAnswered` takes -1 as an answer only
  // in minimum_education_requirement.
  const all = (question.answers ?? []).map(({ value, text_value }) => ({
    // -1 stands for no choice.
    value: value || -1,
    text: text_value || '',
    isOther: isOccupation && value === otherOccupation,
  }));
  // Number and text must both match, so an occupation numbered 81 with another text stays.
  const options = isOccupation ? all.filter((option) => !isPlaceholder(option)) : all;
  const Field = isOccupation ? RegistrationSelectInputWithSearch : RegistrationSelectInput;
  return (
    <Field
      testID={`registration_select_${name}`}
      options={options}
      selectedOption={options.find(({ value }) => value === answer[name])}
      placeholder={Language('ui_please_select')}
      title={question.question_text ?? ''}
      onChange={({ value }) => answerSetter(name, value)}
    />
  );
}
