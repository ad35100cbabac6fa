/*
 * Draws a track with a knob whose side, colour and icon follow `isActive`. It keeps no state: a
 * press reports the opposite value, and the drawing changes only when the owner passes that value
 * back.
 */
import { StyleSheet, View } from 'react-native';
import { IconBasicCheck, IconClose } from '@/components/icons/controlIcons';
import { Colors } from './Colors';
import { VVButton } from './VVButton';
import { VVStyle } from './VVStyle';

type Props = {
  isActive?: boolean;
  /**
   * Gets the wanted state, not the current one: false when the switch is on. Without it a press
   * does nothing.
   */
  onChange?: (isActive: boolean) => void;
  testID?: string;
  /** What the switch turns on and off, for screen readers. */
  accessibilityLabel?: string;
};

/** The on/off switch. It shows what it is told; a press only asks its owner for the other state. */
export function VVSwitch({ isActive = false, onChange, testID = '', accessibilityLabel }: Props) {
  // The role given here replaces the 'button' role of VVButton, which spreads the caller's props
  // last; `aria-checked` tells screen readers the state.
  return (
    <VVButton
      onPress={() => onChange?.(!isActive)}
      style={styles.box}
      testID={testID}
      accessibilityRole="switch"
      accessibilityLabel={accessibilityLabel}
      aria-checked={isActive}
    >
      <View style={[styles.box, styles.track, isActive && styles.trackOn]}>
        <View style={[styles.knob, !isActive && VVStyle.defaultSoftShadow]}>
          {isActive ? (
            <IconBasicCheck size={VVStyle.responsiveSize(18)} color={Colors.BrandColor} />
          ) : (
            <IconClose size={VVStyle.responsiveSize(18)} color={Colors.VVText3} />
          )}
        </View>
      </View>
    </VVButton>
  );
}

/**
 * Turning on reverses the row, which puts the knob at the other end. It moves 40 - 2 * 2 - 20 =
 * 16, so a change of width, padding or knob changes the travel.
 */
const styles = StyleSheet.create({
  box: {
    width: VVStyle.responsiveSize(40),
    height: VVStyle.responsiveSize(24),
    borderRadius: VVStyle.responsiveSize(12),
  },
  track: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-start',
    paddingHorizontal: VVStyle.responsiveSize(2),
    backgroundColor: Colors.VVText3,
  },
  trackOn: {
    flexDirection: 'row-reverse',
    backgroundColor: Colors.BrandPink,
  },
  knob: {
    width: VVStyle.responsiveSize(20),
    height: VVStyle.responsiveSize(20),
    borderRadius: VVStyle.responsiveSize(10),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.White,
  },
});
