/*
 * Puts a text and two buttons at the bottom of a dark surface. A tap beside them counts as the
 * second answer, as it runs the same handler as the cancel button. Closing the modal is left to
 * the handlers of the answers.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { Colors } from '../Colors';
import { EVVGenericButtonStyle, VVGenericButton } from '../VVGenericButton';
import { VVStyle } from '../VVStyle';
import { DarkSurface } from './DarkSurface';
import { TapOutsideArea } from './TapOutsideArea';

export type Confirmation = { text: string; onPress: () => void };
type Props = { text?: string; success?: Confirmation; cancel?: Confirmation };

/**
 * For an answer that was left out: its button is still drawn, with an empty title, and does
 * nothing.
 */
const unset: Confirmation = { text: '', onPress: () => {} };

/** A question at the bottom of the screen with a button for each answer. */
export function GlobalModalAreYouSure({ text = '', success = unset, cancel = unset }: Props) {
  // The tap area comes before the group and so lies beneath it, which leaves the buttons their own
  // taps.
  return (
    <DarkSurface atBottom>
      <TapOutsideArea onPress={cancel.onPress} />
      <View style={styles.group}>
        <ScrollView style={styles.textArea} alwaysBounceVertical={false}>
          <Text style={styles.text}>{text}</Text>
        </ScrollView>
        <VVGenericButton
          title={success.text}
          style={EVVGenericButtonStyle.destructive}
          onPress={success.onPress}
        />
        <VVGenericButton
          title={cancel.text}
          style={EVVGenericButtonStyle.default}
          onPress={cancel.onPress}
        />
      </View>
    </DarkSurface>
  );
}

/**
 * `group` is at most as high as the room it has and only `textArea` may shrink, so a long text
 * scrolls while the buttons keep their height.
 */
const styles = StyleSheet.create({
  group: {
    alignSelf: 'stretch',
    maxHeight: '100%',
    marginHorizontal: VVStyle.responsiveSize(16),
    // The last button doesn't stand on the very edge of a phone without a bottom inset.
    marginBottom: VVStyle.responsiveSize(16),
    alignItems: 'center',
    gap: VVStyle.responsiveSize(16),
    paddingHorizontal: VVStyle.responsiveSize(16),
  },
  textArea: {
    width: '100%',
    flexGrow: 0,
    flexShrink: 1,
    marginBottom: VVStyle.responsiveSize(16),
  },
  text: {
    textAlign: 'center',
    fontSize: VVStyle.responsiveSize(18),
    lineHeight: VVStyle.responsiveSize(27),
    color: Colors.White,
    ...VVStyle.fontSetter('500', 'Montserrat'),
  },
});
