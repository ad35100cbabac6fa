/*
 * Draws a label and two answers, female before male, as a radio group. The row keeps no state:
 * isMale from the parent decides which answer is coloured, and a press reports the pressed answer,
 * even one that is chosen already.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { entryLook } from '../look/entryLook';

type Props = {
  /**
   * Shown beside the answers and also read out as the name of the group.
   */
  label: string;
  isMale: boolean;
  onChange: (isMale: boolean) => void;
  /** Followed by "_female" and "_male". */
  testID: string;
};

/** The answers are lower than a fingertip. */
const fingertip = { top: 4, bottom: 4 };

/** A question with two answers, one of which is always chosen. */
export function GenderRow({ label, isMale, onChange, testID }: Props) {
  // Called as a function and not used as a component; a component defined in here would be a new
  // type at each render, and its buttons would be mounted anew.
  const answer = (male: boolean) => {
    // With isMale false, answer(false) is chosen and answer(true) is not.
    const isChosen = male === isMale;
    return (
      <VVButton
        testID={`${testID}_${male ? 'male' : 'female'}`}
        accessibilityRole="radio"
        aria-checked={isChosen}
        hitSlop={fingertip}
        onPress={() => onChange(male)}
        style={[styles.answer, isChosen && (male ? styles.chosenMale : styles.chosenFemale)]}
      >
        <Text style={[styles.title, isChosen && styles.chosenTitle]} numberOfLines={1}>
          {Language(male ? 'landing_mobile_page_male' : 'landing_mobile_page_female')}
        </Text>
      </VVButton>
    );
  };
  return (
    <View accessibilityRole="radiogroup" aria-label={label} style={styles.row}>
      <Text style={styles.label} numberOfLines={2}>
        {label}
      </Text>
      <View style={styles.answers}>
        {answer(false)}
        {answer(true)}
      </View>
    </View>
  );
}

/**
 * Label and answers share the width 2 to 3, so rows below each other line up whatever their
 * labels. Unscaled, the height of 44 less a border of 1 and a padding of 3 on either side leaves
 * 36 for an answer, and the hitSlop of 4 above and below brings that back to 44.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  label: { ...entryLook.text, flex: 2, paddingRight: VVStyle.responsiveSize(8) },
  answers: {
    flex: 3,
    flexDirection: 'row',
    height: VVStyle.responsiveSize(44),
    borderWidth: 1,
    borderColor: '#DDDDDD',
    borderRadius: entryLook.radius,
    padding: VVStyle.responsiveSize(3),
  },
  answer: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: VVStyle.responsiveSize(8),
  },
  chosenFemale: { backgroundColor: '#ec008c' },
  chosenMale: { backgroundColor: '#48a9d7' },
  title: {
    fontSize: VVStyle.responsiveSize(14),
    color: '#666666',
    ...VVStyle.fontWeights.fontMedium,
  },
  chosenTitle: { color: Colors.White, ...VVStyle.fontWeights.fontBold },
});
