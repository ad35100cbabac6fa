/*
 * Shows the current question with its choices as a group of radio buttons, and reports a press
 * through setAnswer. It keeps no state: which choice is marked, which question is shown and
 * whether presses count all come from questionState. The mark therefore moves only when the owner
 * passes in a new state.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { LoadingIndicatorComp } from '@/components/user-interface/header/LoadingIndicatorComp';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import type {
  CharacterAnalysisQuestionState,
  CharacterAnswer,
} from './CharacterAnalysisQuestionState';

type Props = {
  questionState: CharacterAnalysisQuestionState;
  /**
   * Gets the field name along with the value, because answers are stored by field name and not by
   * index.
   */
  setAnswer: (fieldName: string, value: CharacterAnswer) => void;
};

/** The question on screen; a press on a choice answers it. */
export function CharacterAnalysisQuestion({ questionState, setAnswer }: Props) {
  const { loading, questionList, currentQuestionIndex, answers } = questionState;
  // There is no question at this index while the list is empty or once the index has passed the
  // last one; both show the loading indicator.
  const question = questionList[currentQuestionIndex];
  if (!question) return <LoadingIndicatorComp />;
  // Renamed, because answers already stands for what the member has chosen so far.
  const { field_name, question_text, answers: choices } = question;
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <Text role="heading" testID="character_question" style={styles.question}>
        {question_text}
      </Text>
      <View role="radiogroup" style={choices.length > 2 ? styles.column : styles.row}>
        {choices.map(({ value, text_value }) => {
          // Compares strictly, so a stored 1 doesn't mark a choice whose value is "1".
          const isChosen = value === answers[field_name];
          return (
            <VVButton
              key={String(value)}
              role="radio"
              aria-checked={isChosen}
              onPress={() => {
                // Presses during loading are dropped, and so are choices without a value. The
                // explicit comparisons let 0 and an empty string through, which a plain truth test
                // would drop.
                if (!loading && value !== undefined && value !== null) setAnswer(field_name, value);
              }}
              style={[
                styles.choice,
                choices.length <= 2 && styles.equal,
                isChosen && styles.chosen,
              ]}
            >
              <Text style={styles.text}>{text_value}</Text>
            </VVButton>
          );
        })}
      </View>
      <View style={styles.saving}>{loading && <LoadingIndicatorComp size="small" />}</View>
    </ScrollView>
  );
}

/**
 * Up to two choices share a row in equal widths; three or more are stacked. The place of the small
 * indicator has a fixed height, so the centred content doesn't shift when saving starts or ends.
 */
const styles = StyleSheet.create({
  content: {
    flexGrow: 1,
    justifyContent: 'center',
    gap: VVStyle.responsiveSize(28),
    padding: VVStyle.responsiveSize(16),
  },
  question: { ...textStyles.page, textAlign: 'center' },
  row: { flexDirection: 'row', gap: VVStyle.responsiveSize(12) },
  column: { gap: VVStyle.responsiveSize(12) },
  choice: {
    minHeight: VVStyle.responsiveSize(64),
    alignItems: 'center',
    justifyContent: 'center',
    padding: VVStyle.responsiveSize(12),
    borderWidth: 1,
    borderColor: Colors.VVStroke1,
    borderRadius: VVStyle.responsiveSize(12),
    backgroundColor: Colors.White,
  },
  equal: { flex: 1 },
  chosen: { borderColor: '#FFA9CB', backgroundColor: '#FFFAFC' },
  text: { ...textStyles.strong, textAlign: 'center' },
  saving: { height: VVStyle.responsiveSize(50) },
});
