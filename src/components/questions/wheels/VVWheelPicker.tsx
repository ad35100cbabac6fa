/*
 * Draws a field with its title and the chosen text, and opens a sheet with a wheel when pressed.
 * The choice itself belongs to the parent: it comes in as defaultOption and a new one goes out
 * through newSelection. Only the place of a wheel left without choosing is kept here, between one
 * sheet and the next.
 */
import { useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { IconDownArrow } from '@/components/icons/Icons';
import { Colors } from '@/components/user-interface/Colors';
import { showModal } from '@/components/user-interface/modals/showGlobalModal';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { type WheelPickerOption, WheelSheet } from './WheelSheet';

type Props = {
  /** What is chosen, or what stands for nothing. */
  defaultOption: WheelPickerOption;
  options?: readonly WheelPickerOption[];
  newSelection?: (option: WheelPickerOption) => void;
  /** The system's way back closed the sheet. */
  closeAction?: () => void;
  title: string;
  testID: string;
};

/** A field that opens a wheel. It remembers the row of a sheet that was closed without a choice. */
export function VVWheelPicker({
  defaultOption,
  options = [],
  newSelection,
  closeAction,
  title,
  testID,
}: Props) {
  // Where the wheel was left, and the value that the field had then. A ref will do, as nothing
  // drawn by the field depends on it.
  const left = useRef<{ from: WheelPickerOption['value']; at: WheelPickerOption }>(undefined);
  const open = () => {
    const { value } = defaultOption;
    // The row left counts only while the field still has the same value. Turned from 3 to 5 and
    // closed, the sheet opens on 5 again, though the field shows 3; if the field has become 8
    // meanwhile, it opens on 8.
    const start = left.current?.from === value ? left.current.at : defaultOption;
    const draw = (close: () => void) => (
      <WheelSheet
        title={title}
        options={options}
        start={start}
        onTurn={(at) => {
          left.current = { from: value, at };
        }}
        onChoose={(option) => {
          // Once something is chosen there is no left row to return to, so it is forgotten before
          // the parent hears of the choice.
          left.current = undefined;
          newSelection?.(option);
          close();
        }}
        onClose={close}
      />
    );
    showModal(title, draw, true, closeAction);
  };
  return (
    <View style={styles.area}>
      <Text style={styles.title}>{title}</Text>
      <VVButton
        testID={testID}
        accessibilityLabel={`${title}, ${defaultOption.text}`}
        onPress={open}
        style={styles.field}
      >
        <Text numberOfLines={1} style={styles.text}>
          {defaultOption.text}
        </Text>
        <IconDownArrow size={VVStyle.responsiveSize(20)} color={Colors.LightIconGrey} />
      </VVButton>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { gap: VVStyle.responsiveSize(6) },
  title: { ...textStyles.note, color: Colors.VVText3 },
  field: {
    width: '100%',
    height: VVStyle.responsiveSize(48),
    flexDirection: 'row',
    alignItems: 'center',
    gap: VVStyle.responsiveSize(4),
    paddingLeft: VVStyle.responsiveSize(14),
    paddingRight: VVStyle.responsiveSize(10),
    borderWidth: 1,
    borderColor: Colors.GreyStroke,
    borderRadius: VVStyle.responsiveSize(8),
    backgroundColor: Colors.White,
  },
  text: { ...textStyles.small, flex: 1 },
});
