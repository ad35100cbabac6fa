/*
 * Shows three dots in a bubble that hop one after another for as long as it is mounted. One
 * looping animation is copied for each dot with a delay of its own.
 */
import { StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { type CSSStyle } from 'react-native-reanimated';
import { Colors } from '@/components/user-interface/Colors';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';

/**
 * Stands at 0%, 60% and 100%, so a dot is still for the last 40% of a round, 480 of 1200 ms.
 */
const rest = { opacity: 0.35, transform: [{ translateY: 0 }] };
const bounce: CSSStyle<ViewStyle> = {
  animationName: {
    '0%': rest,
    '30%': { opacity: 1, transform: [{ translateY: -4 }] },
    '60%': rest,
    '100%': rest,
  },
  animationDuration: 1200,
  animationIterationCount: 'infinite',
  animationTimingFunction: 'ease-in-out',
};
/**
 * Equal rounds keep the dots apart: they peak at 360, 520 and 680 ms in the first one. The delays
 * are also the React keys, so no two may be the same.
 */
const dots = [0, 160, 320].map((animationDelay) => ({ ...bounce, animationDelay }));

/** The other member is writing. */
export function TypingDots() {
  return (
    <View
      testID="chat_typing_indicator"
      accessible
      accessibilityLabel={Language('mobile_msg_status_writing')}
      style={styles.bubble}
    >
      {dots.map((moving) => (
        <Animated.View key={moving.animationDelay} style={[styles.dot, moving]} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  bubble: {
    alignSelf: 'flex-start',
    flexDirection: 'row',
    gap: VVStyle.responsiveSize(5),
    marginLeft: VVStyle.responsiveSize(9),
    marginBottom: VVStyle.responsiveSize(12),
    paddingHorizontal: VVStyle.responsiveSize(14),
    paddingVertical: VVStyle.responsiveSize(14),
    borderRadius: VVStyle.responsiveSize(12),
    borderBottomLeftRadius: 0,
    backgroundColor: Colors.ShareUpdateBackground,
  },
  dot: {
    width: VVStyle.responsiveSize(7),
    height: VVStyle.responsiveSize(7),
    borderRadius: VVStyle.responsiveSize(4),
    backgroundColor: Colors.VVText3,
  },
});
