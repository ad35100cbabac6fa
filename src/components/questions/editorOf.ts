/*
 * Finds the component with which a question is answered, by its field_type. The pair of
 * multi-checkbox and hobbies is tested before the map is asked, so hobbies gets its own editor
 * while other multi-checkbox questions share the common one. A type without an entry gives
 * undefined, which the caller has to deal with.
 */
import type { ComponentType } from 'react';
import { ProfileEditQuestionTypeHobbies } from './choosing/ProfileEditQuestionTypeHobbies';
import { ProfileEditQuestionTypeMultiCheckbox } from './choosing/ProfileEditQuestionTypeMultiCheckbox';
import { ProfileEditQuestionTypeRadio } from './choosing/ProfileEditQuestionTypeRadio';
import type { QuestionDefinition, QuestionEditorProps } from './frame/QuestionEditorProps';
import { ProfileEditQuestionTypeDistrict } from './wheels/ProfileEditQuestionTypeDistrict';
import { ProfileEditQuestionTypeSelect } from './wheels/ProfileEditQuestionTypeSelect';
import { ProfileEditQuestionTypeSelectBirthday } from './wheels/ProfileEditQuestionTypeSelectBirthday';
import { ProfileEditQuestionTypeText } from './writing/ProfileEditQuestionTypeText';
import { ProfileEditQuestionTypeTextArea } from './writing/ProfileEditQuestionTypeTextArea';

/**
 * Each editor here must manage with QuestionEditorProps alone. That is why textarea has a
 * component of its own, which adds isLong to the one for text.
 */
const editors = new Map<string, ComponentType<QuestionEditorProps>>([
  ['textarea', ProfileEditQuestionTypeTextArea],
  ['text', ProfileEditQuestionTypeText],
  ['radio', ProfileEditQuestionTypeRadio],
  ['radio-full', ProfileEditQuestionTypeRadio],
  ['birthday', ProfileEditQuestionTypeSelectBirthday],
  ['select-district', ProfileEditQuestionTypeDistrict],
  ['select', ProfileEditQuestionTypeSelect],
  ['multi-checkbox', ProfileEditQuestionTypeMultiCheckbox],
]);

/** What a question is answered with; nothing for a type that the app doesn't know yet. */
export const editorOf = ({ field_type, field_name }: QuestionDefinition) =>
  field_type === 'multi-checkbox' && field_name === 'hobbies'
    ? ProfileEditQuestionTypeHobbies
    : editors.get(field_type);
