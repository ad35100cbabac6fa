/*
 * Shows the options' texts on a wheel and hands the option under the band to answer when the
 * button is pressed. The wheel reports rows by index through onPass, and the latest index waits in
 * a ref until the press looks it up in options. Closing the sheet calls answer without an option,
 * so nothing is chosen.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Language } from '@/localization/Language';
import { EVVGenericButtonStyle, VVGenericButton } from '../VVGenericButton';
import { VVStyle } from '../VVStyle';
import type { SelectModalProps } from './SelectOption';
import { SelectSheet } from './SelectSheet';
import { useSelectAnswer } from './useSelectAnswer';
import { WheelPicker } from './WheelPicker';

type Props = SelectModalProps & { visibleRest?: number };

/** A sheet with a wheel; its button chooses the row under the band. */
export function GlobalModalSelect({
  title,
  options = [],
  selectedOption,
  onClose,
  refreshFunction,
  visibleRest = 2,
}: Props) {
  // No match gives -1, which is raised to row 0. Of repeated values the last counts, so 8 at rows
  // 2 and 3 starts on 3.
  const startIndex = Math.max(
    0,
    options.findLastIndex(({ value }) => value === selectedOption?.value),
  );
  // A ref, since a passing row needs no new render. It begins at startIndex so that a press before
  // any turn chooses the row on show.
  const index = useRef(startIndex);
  const answer = useSelectAnswer(refreshFunction, onClose);
  return (
    <SelectSheet title={title} onClose={() => answer()}>
      <View style={styles.content}>
        <WheelPicker
          rows={options.map(({ text }) => text)}
          startIndex={startIndex}
          onPass={(row) => {
            index.current = row;
          }}
          visibleRest={visibleRest}
          accessibilityLabel={title}
        />
        <VVGenericButton
          title={Language('ui_select')}
          style={EVVGenericButtonStyle.primary}
          onPress={() => answer(options[index.current])}
        />
      </View>
    </SelectSheet>
  );
}

const styles = StyleSheet.create({
  content: {
    gap: VVStyle.responsiveSize(16),
    padding: VVStyle.responsiveSize(24),
    paddingTop: VVStyle.responsiveSize(16),
  },
});
