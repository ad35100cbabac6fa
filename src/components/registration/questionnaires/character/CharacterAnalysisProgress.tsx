/*
 * Shows the progress through the questions as a bar and as a label, both derived from the current
 * index and the number of questions.
 */
import { StyleSheet, Text, View } from 'react-native';
import { IconSlidingCardPuzzle } from '@/components/icons/Icons';
import { Colors } from '@/components/user-interface/Colors';
import { clamp } from '@/components/user-interface/clamp';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVStyle } from '@/components/user-interface/VVStyle';
import type { CharacterAnalysisQuestionState } from './CharacterAnalysisQuestionState';

type Props = { questionState: CharacterAnalysisQuestionState };

/** How far the member has come. */
export function CharacterAnalysisProgress({
  questionState: { currentQuestionIndex, questionCount },
}: Props) {
  // The current question counts as reached: index 2 of 8 gives 37.5. After the last answer the
  // index can equal the count, which gives 112.5 here and is cut to 100 for the width. Zero
  // questions are handled apart to avoid dividing by zero, and fill the bar.
  const share = questionCount === 0 ? 100 : ((currentQuestionIndex + 1) / questionCount) * 100;
  // Turns the index into a place that starts at 1 and stops at the count: index 8 of 8 still reads
  // 8/8. Without questions the label is 0/0.
  const place = questionCount === 0 ? 0 : clamp(currentQuestionIndex, 0, questionCount - 1) + 1;
  return (
    <View style={styles.pill}>
      <View style={styles.track}>
        <View style={[styles.fill, { width: `${clamp(share, 0, 100)}%` }]} />
      </View>
      <IconSlidingCardPuzzle size={VVStyle.responsiveSize(20)} color="#FF647C" />
      <Text testID="character_progress" style={styles.label}>
        {`${place}/${questionCount}`}
      </Text>
    </View>
  );
}

const thickness = VVStyle.responsiveSize(6);

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: VVStyle.responsiveSize(8),
    margin: VVStyle.responsiveSize(16),
    paddingVertical: VVStyle.responsiveSize(10),
    paddingHorizontal: VVStyle.responsiveSize(16),
    borderRadius: VVStyle.responsiveSize(22),
    backgroundColor: Colors.GreyFill,
  },
  track: {
    flex: 1,
    height: thickness,
    overflow: 'hidden',
    borderRadius: thickness / 2,
    backgroundColor: Colors.White,
  },
  fill: { height: thickness, borderRadius: thickness / 2, backgroundColor: '#FF647C' },
  label: textStyles.label,
});
