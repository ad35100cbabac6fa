/*
 * Draws a pressable field and, on a press, hands showActionSheet the option names with the index
 * of the present choice. The sheet answers with a row index, which is turned back into an option's
 * value and passed to onChange. The field keeps no state: text and title follow the props, so a
 * new choice shows only once the owner passes it back as selectedValue. Null means nothing chosen;
 * another value counts as a choice even if it is no option.
 */
import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { IconDownArrow } from '@/components/icons/Icons';
import { Language } from '@/localization/Language';
import { showActionSheet } from '@/platform/screen/dialogs';
import { Colors } from '../Colors';
import { VVButton } from '../VVButton';
import { VVStyle } from '../VVStyle';

export type ActionSheetPickerOption<Value> = {
  /** What the row and the field show. */
  name: string | number;
  /** What the field reports; 7 and "7" are two values. */
  value: Value;
};

type Props<Value> = {
  options?: ActionSheetPickerOption<Value>[];
  /**
   * Compared with ===, so an object must be the very one that stands in options. Left out or
   * undefined, it becomes null.
   */
  selectedValue?: Value | null;
  /** The floating title over the border and the sheet's title. */
  selectedTitle?: string | null;
  /** What screen readers call the field, where its title stands elsewhere. */
  label?: string | null;
  placeholder?: string;
  disableIt?: boolean;
  /** Without it, leaving the sheet confirms the present choice. */
  canCancel?: boolean;
  /**
   * Also called when the sheet is left without a row, unless canCancel is set; it then gets the
   * present value, or null if nothing is chosen.
   */
  onChange?: (value: Value | null) => void;
  testID?: string;
  containerStyle?: StyleProp<ViewStyle>;
  selectedTitleStyle?: StyleProp<TextStyle>;
  textStyle?: StyleProp<TextStyle>;
  placeholderStyle?: StyleProp<TextStyle>;
  arrowStyle?: StyleProp<ViewStyle>;
};

/** A field that lets the member choose from an action sheet; it shows what it is told. */
export function ActionSheetPicker<Value>({
  options = [],
  selectedValue = null,
  selectedTitle = null,
  label = selectedTitle,
  placeholder = '',
  disableIt = false,
  canCancel = false,
  onChange,
  testID = '',
  containerStyle,
  selectedTitleStyle,
  textStyle,
  placeholderStyle,
  arrowStyle,
}: Props<Value>) {
  // Tests for null and not for falsiness, so 0, false and '' count as choices.
  const hasValue = selectedValue !== null;
  // The last match wins where values repeat: with 20, 30, 30 and a selectedValue of 30 this is 2.
  // Without a match it is -1, for which options holds nothing, and the text becomes empty.
  const selectedIndex = options.findLastIndex(({ value }) => value === selectedValue);
  const selectedText = hasValue ? String(options[selectedIndex]?.name ?? '') : '';
  const shownText = hasValue ? selectedText : placeholder;

  // The names keep the order of options, so the index that comes back can be looked up in the same
  // array.
  const open = () =>
    showActionSheet({
      title: selectedTitle ?? undefined,
      options: options.map(({ name }) => String(name)),
      cancelText: Language('acc_quit'),
      selectedIndex,
      // An index outside the list, such as -1, finds no option. A present choice of 30 is then
      // reported again as 30, unless canCancel suppresses the call.
      onSelect: (index) => {
        const option = options[index];
        if (option) onChange?.(option.value);
        else if (!canCancel) onChange?.(selectedValue);
      },
    });

  return (
    <View style={styles.frame}>
      <VVButton
        onPress={open}
        disabled={disableIt}
        style={[styles.box, containerStyle]}
        testID={testID}
        accessibilityLabel={[label, shownText].filter(Boolean).join(', ')}
      >
        <Text
          style={[styles.text, textStyle, !hasValue && [styles.placeholder, placeholderStyle]]}
          numberOfLines={1}
        >
          {shownText}
        </Text>
        {!disableIt && (
          <View style={[styles.arrow, arrowStyle]}>
            <IconDownArrow size={20} color="#98A2B3" />
          </View>
        )}
      </VVButton>
      {hasValue && selectedTitle && (
        <View style={styles.titleRow}>
          <Text style={[styles.title, selectedTitleStyle]} numberOfLines={1}>
            {selectedTitle}
          </Text>
        </View>
      )}
    </View>
  );
}

/**
 * Worked out once when the module loads; the box's paddings below depend on it.
 */
const isNarrow = VVStyle.deviceWidth < 350;

/**
 * titleRow is pulled up by 6 and the title is 13 high, so it straddles the top border, and its
 * white background hides the line behind the letters. pointerEvents 'none' lets a press on it
 * through to the button beneath.
 */
const styles = StyleSheet.create({
  frame: {
    width: '100%',
  },
  box: {
    width: '100%',
    height: VVStyle.responsiveSize(50),
    justifyContent: 'center',
    paddingLeft: VVStyle.responsiveSize(isNarrow ? 12 : 20),
    paddingRight: VVStyle.responsiveSize(isNarrow ? 34 : 40),
    borderWidth: 1,
    borderColor: '#DDDDDD',
    borderRadius: VVStyle.responsiveSize(5),
    backgroundColor: Colors.White,
  },
  text: {
    height: VVStyle.responsiveSize(40),
    lineHeight: VVStyle.responsiveSize(40),
    fontSize: VVStyle.responsiveSize(16),
    color: Colors.Black,
    ...VVStyle.fontSetter('400'),
  },
  placeholder: {
    color: '#999999',
  },
  titleRow: {
    position: 'absolute',
    top: VVStyle.responsiveSize(-6),
    left: VVStyle.responsiveSize(10),
    right: VVStyle.responsiveSize(10),
    flexDirection: 'row',
    pointerEvents: 'none',
  },
  title: {
    height: VVStyle.responsiveSize(13),
    paddingHorizontal: VVStyle.responsiveSize(10),
    lineHeight: VVStyle.responsiveSize(13),
    fontSize: VVStyle.responsiveSize(11),
    color: '#999999',
    backgroundColor: Colors.White,
    ...VVStyle.fontSetter('700'),
  },
  arrow: {
    position: 'absolute',
    top: VVStyle.responsiveSize(14),
    right: VVStyle.responsiveSize(10),
    width: VVStyle.responsiveSize(20),
    height: VVStyle.responsiveSize(20),
  },
});
