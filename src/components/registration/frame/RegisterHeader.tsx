/*
 * Draws the bar at the top of a registration step: a button to leave the step, a progress bar and
 * the progress as a figure. The question decides how the button looks and is named, while the
 * functions from the props decide what it does. The bar and the figure both come from
 * progressPercent, so they agree.
 */
import { StyleSheet, Text, View } from 'react-native';
import { IconBack, IconClose } from '@/components/icons/Icons';
import { Colors } from '@/components/user-interface/Colors';
import { IconButton } from '@/components/user-interface/IconButton';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { useSafeArea } from '@/store/useSafeArea';
import type { RegistrationQuestionState } from '../questions/RegistrationQuestionState';

type Props = {
  /**
   * progressPercent is used as it is for the width, the figure and the screen reader's value, so
   * it should lie between 0 and 100.
   */
  questionState: RegistrationQuestionState;
  /**
   * Runs on a press whether the button shows an arrow or a cross.
   */
  backFunction: () => void;
  /** The way out of a step that answers nothing else. */
  longPressFunction?: () => void;
};

/**
 * In milliseconds: long enough that a slow tap does not set off longPressFunction.
 */
const longPress = 3000;

/** The way back, and how far the new member has come. */
export function RegisterHeader({ questionState, backFunction, longPressFunction }: Props) {
  const { top } = useSafeArea();
  const { question, progressPercent } = questionState;
  // Only an explicit false turns the arrow into a cross. While there is no question, or it does
  // not say, the arrow stays.
  const isClosing = question?.show_back_button === false;
  const Icon = isClosing ? IconClose : IconBack;
  // The safe area's inset is padding on the outer view, so the white background reaches up behind
  // the status bar while the row keeps its height.
  return (
    <View style={[styles.header, { paddingTop: top }]}>
      <View style={styles.row}>
        <IconButton
          testID="register_header_back_button"
          label={Language(isClosing ? 'ui_close' : 'profile_return')}
          onPress={backFunction}
          onLongPress={longPressFunction}
          delayLongPress={longPress}
        >
          <Icon color={Colors.IconBlack} />
        </IconButton>
        <View
          role="progressbar"
          aria-valuemin={0}
          aria-valuemax={100}
          aria-valuenow={progressPercent}
          style={styles.track}
        >
          <View style={[styles.fill, { width: `${progressPercent}%` }]} />
        </View>
        <Text testID="register_header_progress_text" style={styles.figure}>
          %{progressPercent}
        </Text>
      </View>
    </View>
  );
}

/**
 * The minimum width of the figure keeps the track from changing its length when the number gains a
 * digit, as from %9 to %10. overflow cuts the fill to the track's rounded ends.
 */
const styles = StyleSheet.create({
  header: {
    borderBottomWidth: 1,
    borderBottomColor: Colors.VVStroke1,
    backgroundColor: Colors.White,
  },
  row: {
    height: VVStyle.responsiveSize(44),
    flexDirection: 'row',
    alignItems: 'center',
    gap: VVStyle.responsiveSize(8),
    paddingLeft: VVStyle.responsiveSize(4),
    paddingRight: VVStyle.responsiveSize(16),
  },
  track: {
    flex: 1,
    height: VVStyle.responsiveSize(4),
    borderRadius: VVStyle.responsiveSize(2),
    overflow: 'hidden',
    backgroundColor: Colors.VVStroke1,
  },
  fill: {
    height: '100%',
    borderRadius: VVStyle.responsiveSize(2),
    backgroundColor: Colors.BrandPink,
  },
  figure: {
    ...textStyles.note,
    minWidth: VVStyle.responsiveSize(36),
    textAlign: 'right',
    color: Colors.VVText2,
  },
});
