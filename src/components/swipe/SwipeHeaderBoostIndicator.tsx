/*
 * Shows one of two buttons in a header, depending on whether the stored expiry of the member's
 * boost still lies ahead. Both open the boost sheet, which finds out for itself what to show. The
 * pill hands the same expiry to its counter, so the choice of button and the countdown rest on one
 * value.
 */
import { StyleSheet } from 'react-native';
import { IconSlidingCardBoost } from '@/components/icons/Icons';
import { NewIconHeaderBoost } from '@/components/icons/NewIcons';
import { Colors } from '@/components/user-interface/Colors';
import { useTimeLeft } from '@/components/user-interface/useTimeLeft';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { useStore } from '@/store/store';
import { BoostCounterForSwipeHeader } from './boost/BoostCounterForSwipeHeader';
import { ShowBoostModal } from './ShowBoostModal';

/** The boost element of the headers: the running boost's countdown, or the way to start one. */
export function SwipeHeaderBoostIndicator() {
  const expiresAt = useStore(
    ({ temporaryAppState }) => temporaryAppState.userCurrentBoostStatus.expiresAt,
  );
  // Comes from the time left and not from a stored flag: once `useTimeLeft` gives 0, the pill
  // makes way for the plain button without any change in the store.
  const isBoosted = useTimeLeft(expiresAt) > 0;
  // Neither button has a text that names it, so both carry this label for screen readers.
  const label = Language('payment_purchase_type_boost');
  return isBoosted ? (
    <VVButton
      testID="swipe_header_boost_button_active"
      accessibilityLabel={label}
      onPress={ShowBoostModal}
      style={styles.pill}
    >
      <IconSlidingCardBoost size={VVStyle.responsiveSize(16)} color={Colors.White} />
      <BoostCounterForSwipeHeader expiresAt={expiresAt} />
    </VVButton>
  ) : (
    <VVButton
      testID="swipe_header_boost_button"
      accessibilityLabel={label}
      onPress={ShowBoostModal}
      style={styles.button}
    >
      <NewIconHeaderBoost size={VVStyle.responsiveSize(28)} />
    </VVButton>
  );
}

/**
 * Shared by both buttons, so the header keeps its height when one replaces the other. Half of it
 * as the radius makes the pill's ends full half circles.
 */
const height = VVStyle.responsiveSize(28);

const styles = StyleSheet.create({
  button: { width: height, height },
  pill: {
    height,
    minWidth: VVStyle.responsiveSize(80),
    // Wider than its place in the header, it keeps clear of the window's edge.
    marginHorizontal: VVStyle.responsiveSize(6),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: VVStyle.responsiveSize(4),
    paddingHorizontal: VVStyle.responsiveSize(10),
    borderRadius: height / 2,
    backgroundColor: '#6A7AF9',
  },
});
