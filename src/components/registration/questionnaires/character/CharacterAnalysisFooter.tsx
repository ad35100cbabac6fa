/*
 * Shows a round back button below the questions when there is an earlier one to return to.
 */
import { StyleSheet, View } from 'react-native';
import { IconBack } from '@/components/icons/Icons';
import { Colors } from '@/components/user-interface/Colors';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import type { CharacterAnalysisQuestionState } from './CharacterAnalysisQuestionState';

/**
 * The button is missing on the first question, at index 0, and while loading, so no step back can
 * be started from here during a save.
 */
type Props = { questionState: CharacterAnalysisQuestionState; prevQuestion: () => void };

/** The way to the question before. */
export const CharacterAnalysisFooter = ({
  questionState: { loading, currentQuestionIndex },
  prevQuestion,
}: Props) => (
  <View style={styles.area}>
    {!loading && currentQuestionIndex > 0 && (
      <VVButton
        testID="character_previous_button"
        accessibilityLabel={Language('mobile_reg_previous')}
        onPress={prevQuestion}
        style={styles.button}
      >
        <IconBack />
      </VVButton>
    )}
  </View>
);

/**
 * Shared by the area and the button, so the row keeps its height when the button is hidden and the
 * content above doesn't jump. Half of it as the radius makes the button a circle.
 */
const size = VVStyle.responsiveSize(48);

const styles = StyleSheet.create({
  area: { height: size, margin: VVStyle.responsiveSize(16) },
  button: {
    width: size,
    height: size,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: size / 2,
    backgroundColor: Colors.GreyFill,
    opacity: 0.5,
  },
});
