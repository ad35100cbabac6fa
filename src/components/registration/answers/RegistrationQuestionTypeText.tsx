/*
 * Draws a question that is answered in a single line and adapts the field to what is asked. The
 * field name picks the keyboard and autofill hints, the field type decides whether the text is
 * hidden behind an eye button, and the contact question gets a note on privacy below. Typed text
 * goes out through answerSetter at every change; the only state kept here is whether a password is
 * hidden.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { RegisterIconEyeClosed, RegisterIconEyeOpened } from '@/components/icons/RegisterIcons';
import { Colors } from '@/components/user-interface/Colors';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import type { QuestionProps } from '../questions/RegistrationQuestionState';
import { RegistrationTextInput } from './RegistrationTextInput';

/** What the phone's keyboard and its memory can do for the member. */
const help = {
  email_or_phone_number: { autoComplete: 'username', keyboardType: 'email-address' },
  password: { autoComplete: 'new-password' },
  name: { autoComplete: 'given-name' },
} as const;

/** A question that is answered in one line, or with a password. */
export function RegistrationQuestionTypeText({ questionState, answerSetter }: QuestionProps) {
  const { question, answer, isWaiting } = questionState;
  // question may still be undefined here, because the hook below has to run before the early
  // return.
  const isPassword = question?.field_type === 'password';
  // isPassword counts at the first render only; after that the eye button alone changes the state.
  // A field that is no password starts with false and has no button to change it.
  const [isHidden, setIsHidden] = useState(isPassword);
  if (!question) return null;
  const name = question.field_name;
  const isContact = name === 'email_or_phone_number';
  // The icon shows the present state, a closed eye for hidden text, while the button's label names
  // what a press will do.
  const Eye = isHidden ? RegisterIconEyeClosed : RegisterIconEyeOpened;
  // Object.hasOwn keeps a field name such as 'toString' from finding something inherited by the
  // help object, and spreading false adds no props. The hints come first, so the props below would
  // win over them. The keyboard opens by itself only for an answer that is exactly an empty
  // string, not for one that is missing or already filled in.
  return (
    <View style={isContact && styles.tall}>
      <View>
        <RegistrationTextInput
          {...(Object.hasOwn(help, name) && help[name as keyof typeof help])}
          testID={`registration_question_text_input_${name}`}
          accessibilityLabel={question.question_text ?? ''}
          defaultValue={String(answer[name] ?? '')}
          onChangeText={(text) => answerSetter(name, text)}
          // There is nothing else to do here: the keyboard saves the member a tap.
          autoFocus={answer[name] === ''}
          editable={!isWaiting}
          secureTextEntry={isHidden}
          autoCapitalize={isContact || name === 'password' ? 'none' : 'sentences'}
          autoCorrect={!isContact && !isPassword}
          style={isPassword && styles.besideEye}
        />
        {isPassword && (
          <VVButton
            testID="registration_question_secure_button"
            accessibilityLabel={Language(isHidden ? 'show_password' : 'hide_password')}
            onPress={() => setIsHidden(!isHidden)}
            style={styles.eye}
          >
            <Eye size={VVStyle.responsiveSize(20)} />
          </VVButton>
        )}
      </View>
      {isContact && (
        <View style={styles.note}>
          <Text style={styles.noteText}>{Language('register_phone_we_not_share')}</Text>
        </View>
      )}
    </View>
  );
}

/**
 * The padding of besideEye equals the width of the eye button, so a long password ends before the
 * button instead of running under it. tall lets the contact question fill the height, with the
 * field at the top and the note at the bottom.
 */
const styles = StyleSheet.create({
  tall: { flexGrow: 1, justifyContent: 'space-between', gap: VVStyle.responsiveSize(24) },
  besideEye: { paddingRight: VVStyle.responsiveSize(48) },
  eye: {
    position: 'absolute',
    right: 0,
    width: VVStyle.responsiveSize(48),
    height: VVStyle.responsiveSize(48),
    alignItems: 'center',
    justifyContent: 'center',
  },
  note: {
    padding: VVStyle.responsiveSize(12),
    borderRadius: VVStyle.responsiveSize(8),
    backgroundColor: Colors.GreyFill,
  },
  noteText: { ...textStyles.note, textAlign: 'center', color: Colors.VVText2 },
});
