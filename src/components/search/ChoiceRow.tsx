/*
 * Draws one row with a text and a box, and tells screen readers whether it is a checkbox or a
 * radio button and whether it is checked. It keeps no state: a press only calls `onPress`, and the
 * check mark follows when the parent passes a new `isChosen`.
 */
import { StyleSheet, Text, View } from 'react-native';
import { IconBasicCheck } from '@/components/icons/Icons';
import { Colors } from '@/components/user-interface/Colors';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { panelRow } from './panelRow';

type Props = {
  text: string;
  isChosen: boolean;
  /** Several of the rows can be chosen. */
  isOneOfMany?: boolean;
  testID?: string;
  onPress: () => void;
};

/** A row with a green check mark while it is chosen. */
export const ChoiceRow = ({ text, isChosen, isOneOfMany = false, testID, onPress }: Props) => (
  <VVButton
    role={isOneOfMany ? 'checkbox' : 'radio'}
    aria-checked={isChosen}
    testID={testID}
    onPress={onPress}
    style={panelRow}
  >
    <Text style={[styles.text, isChosen && styles.chosenText]}>{text}</Text>
    <View style={[styles.box, isChosen && styles.chosenBox]}>
      {isChosen && <IconBasicCheck size={VVStyle.responsiveSize(16)} color={Colors.White} />}
    </View>
  </VVButton>
);

/**
 * Width and height share this value, which keeps the box square.
 */
const boxSize = VVStyle.responsiveSize(24);

/**
 * The chosen styles come second in their arrays and override only weight and colours. Size and
 * border width stay the same, so the box doesn't jump when it is chosen.
 */
const styles = StyleSheet.create({
  text: { ...textStyles.small, flex: 1, color: Colors.VVText1 },
  chosenText: { ...VVStyle.fontWeights.fontSemiBold },
  box: {
    width: boxSize,
    height: boxSize,
    borderRadius: VVStyle.responsiveSize(7),
    borderWidth: 1,
    borderColor: Colors.BorderBlackColor,
    alignItems: 'center',
    justifyContent: 'center',
  },
  chosenBox: { borderColor: Colors.OnlineStatus, backgroundColor: Colors.OnlineStatus },
});
