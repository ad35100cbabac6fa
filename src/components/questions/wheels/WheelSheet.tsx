/*
 * Shows options on a wheel in a bottom sheet, with a button that hands one back. Each row that
 * passes is noted as the choice and reported through onTurn, so the opener knows the place even if
 * the sheet is closed without the button. Only the button calls onChoose.
 */
import { useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { BottomSheet } from '@/components/user-interface/modals/BottomSheet';
import type { SelectOption } from '@/components/user-interface/selects/SelectOption';
import { WheelPicker } from '@/components/user-interface/selects/WheelPicker';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { ProfileEditQuestionsFooter } from '../frame/ProfileEditQuestionsFooter';
import { nothingChosen, startRow } from './wheelRow';

export type WheelPickerOption = Pick<SelectOption, 'text' | 'value'> & {
  /** The city in which a district lies. */
  extra?: SelectOption['value'];
};

type Props = {
  title: string;
  options: readonly WheelPickerOption[];
  start: WheelPickerOption;
  onTurn: (option: WheelPickerOption) => void;
  onChoose: (option: WheelPickerOption) => void;
  onClose: () => void;
};

/** The sheet with the wheel of a field; its button chooses the row under the band. */
export function WheelSheet({ title, options, start, onTurn, onChoose, onClose }: Props) {
  const [startIndex] = useState(() => startRow(options, start.value));
  const rows = useMemo(() => options.map(({ text }) => text), [options]);
  // Where nothing is chosen yet, the row that shows counts.
  const choice = useRef(start.value === nothingChosen ? options[startIndex] : start);
  return (
    <BottomSheet title={title} onClose={onClose} testIDs={{ close: 'wheel_picker_close' }}>
      <View style={styles.wheel}>
        <WheelPicker
          testID="wheel_picker_wheel"
          accessibilityLabel={title}
          rows={rows}
          startIndex={startIndex}
          lineColor={Colors.BrandPink}
          onPass={(row) => {
            const option = options[row];
            // A row outside the options leaves the last choice as it is.
            if (!option) return;
            choice.current = option;
            onTurn(option);
          }}
        />
      </View>
      <ProfileEditQuestionsFooter
        typeOfButton="select"
        isThereScrollView={false}
        clickFunction={() => (choice.current ? onChoose(choice.current) : onClose())}
      />
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  wheel: {
    paddingHorizontal: VVStyle.responsiveSize(24),
    paddingTop: VVStyle.responsiveSize(12),
  },
});
