/*
 * Draws the bar above the deck filter, with a close button, the title and a clear button. It keeps
 * no state of its own: closing calls the navigation directly without telling the caller, so
 * nothing is saved on the way out, while clearing is handed to `onClear`. `hasChanged` only
 * changes the colour of the clear text and doesn't block the button.
 */
import { StyleSheet, Text, View } from 'react-native';
import { IconClose } from '@/components/icons/Icons';
import { Colors } from '@/components/user-interface/Colors';
import { IconButton } from '@/components/user-interface/IconButton';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { NavigateBack } from '@/navigation/NavigationFunctions';

type Props = {
  /** The member has chosen something that can be cleared. */
  hasChanged: boolean;
  /**
   * Runs on every press, also while `hasChanged` is false, so the caller has to cope with a press
   * when there is nothing to clear.
   */
  onClear: () => void;
};

/** Leaves the filter as it is, or clears it. */
export const PreferencesHeader = ({ hasChanged, onClear }: Props) => (
  <View style={styles.header}>
    <View style={styles.side}>
      <IconButton
        testID="preferences_close_button"
        label={Language('ui_close')}
        onPress={NavigateBack}
      >
        <IconClose color={Colors.VVText1} />
      </IconButton>
    </View>
    <Text role="heading" numberOfLines={1} style={styles.title}>
      {Language('account_menu_preferences')}
    </Text>
    <View style={[styles.side, styles.end]}>
      <VVButton testID="preferences_clear_button" onPress={onClear} style={styles.clear}>
        <Text numberOfLines={1} style={[styles.clearText, hasChanged && styles.active]}>
          {Language('ui_clear')}
        </Text>
      </VVButton>
    </View>
  </View>
);

/**
 * Shared by the bar's minimum height and the clear button, so that the button can be pressed over
 * the full height of the bar.
 */
const height = VVStyle.responsiveSize(44);

const styles = StyleSheet.create({
  header: {
    minHeight: height,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: VVStyle.responsiveSize(6),
    borderBottomWidth: 1,
    borderBottomColor: Colors.VVStroke1,
  },
  // Both sides are as wide, so that the title stands in the middle.
  side: { flex: 1 },
  end: { alignItems: 'flex-end' },
  title: textStyles.heading,
  clear: { height, justifyContent: 'center', paddingHorizontal: VVStyle.responsiveSize(8) },
  clearText: { ...textStyles.small, color: Colors.VVText4 },
  active: { color: Colors.VVText1 },
});
