/*
 * Shows the icon that belongs to a question, in a thin ring. The icon is looked up by the
 * question's field name and hidden from screen readers, as it only decorates the question.
 */
import { StyleSheet, View } from 'react-native';
import { VVStyle } from '@/components/user-interface/VVStyle';
import type { RegistrationQuestionState } from '../questions/RegistrationQuestionState';
import { questionIcons } from './questionIcons';

type Props = { questionState: RegistrationQuestionState };

export function RegisterQuestionIcon({ questionState: { question } }: Props) {
  if (!question) return null;
  // A field name without an entry gives undefined; the ring is then drawn empty and the layout
  // below keeps its place.
  const Icon = questionIcons.get(question.field_name);
  // The logo is drawn larger than the family of the others.
  const size = question.field_name === 'instagram' ? { size: VVStyle.responsiveSize(20) } : {};
  // For the other questions the spread object is empty, so no size is passed and each icon falls
  // back on its own.
  return (
    <View testID="registration_question_icon_area" aria-hidden style={styles.row}>
      <View style={styles.ring}>{Icon && <Icon {...size} />}</View>
    </View>
  );
}

/**
 * The ring's radius is half its side, 20 of 40, which makes it a circle.
 */
const styles = StyleSheet.create({
  row: { height: VVStyle.responsiveSize(40), flexDirection: 'row' },
  ring: {
    width: VVStyle.responsiveSize(40),
    height: VVStyle.responsiveSize(40),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: '#FFA9CA',
    borderRadius: VVStyle.responsiveSize(20),
  },
});
